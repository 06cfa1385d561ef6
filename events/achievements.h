#pragma once

// Every truck has the same 22 achievements (0 to 21). What the player does counts for the running one.

void addAchievementServeCustomer();
void addAchievementPrepareDish();
void addAchievementWatchAds();
void addAchievementUseAllBoosters(int booster);

int getAchievementPercentage(int achievement);  // 0 to 100
void setAchievementPercentage(int achievement, int percent);
