#pragma once

#include <string>
#include <vector>

// Every truck has the same 22 achievements (0 to 21). What the player does counts for the running one, and each pays a
// few diamonds once.
constexpr int achievementCount = 22;

struct AchievementGoal {
    enum class Counts { Customers, Boosts, Dishes, Videos, BoosterKinds, Appliances, BestAppliances, Recipes, Levels };

    const char* title;
    const char* description;
    Counts counts;
    int target;  // for the kitchen, in percent of what it has
    int diamonds;
};
const AchievementGoal& achievementGoal(int achievement);

void addAchievementServeCustomer();
void addAchievementPrepareDish();
void addAchievementWatchAds();
void addAchievementUseAllBoosters(int booster);
// Appliances, recipes and levels aren't counted as they come, but when the player looks at the list.
void takeStockOfTruck();
void resetAllAchievement();
// The settings keys of what is counted, for all trucks. The cloud only has the percentages.
std::vector<std::string> achievementCounters();

int getAchievementPercentage(int achievement);  // 0 to 100
void setAchievementPercentage(int achievement, int percent);

bool isClaimed(int truck, int achievement);
void setClaimed(int truck, int achievement);
void resetClaimed(int truck, int achievement);
bool isAchievementReady(int achievement);   // reached, and not claimed yet
bool isShowExclamatorySignInAchievement();  // any is
bool takeAchievementOccasion();             // one more is than when the player last saw the list
void claimAchievement(int achievement);     // pays one that is ready

// Those that can be reached on this truck: the nearest to their goal first, the claimed ones last.
std::vector<int> achievementsInOrder();
