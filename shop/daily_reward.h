#pragma once

#include <array>

// The store's week of presents: one a day, each larger than the last, as long as the player comes by every day.

struct DayReward {
    int item;  // a booster, or diamonds
    int amount;
    int panel;  // the numbers of its pictures
    int cap;
    const char* picture;
};
extern const std::array<DayReward, 7> dayRewards;

// Whenever the store opens. On a new day there is something to claim; after a day's absence the week starts anew.
void startRewardDay();
int claimedDays();
bool canClaimToday();
int rewardDay();  // the one to be claimed next, from 0

// Uses the day up and pays it.
void claimToday();
void pay(const DayReward&);
