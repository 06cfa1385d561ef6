#pragma once

#include "events/daily_tasks/daily_rows.h"

// Three short pauses a day, away from the stove. Whoever waits one out gets coins.
inline constexpr DailyRows todaysHappiness{8, "HappinessGoal_", "HappinessGoalFirstTimeComplet_"};
constexpr int happinessCoins = 100;

struct HappinessGoal {
    const char* text;
    int seconds;
    const char* icon;
};
const HappinessGoal& happinessGoalInRow(int row);

void CreateNewHappinessGoal();
bool isHappinessGoalAvailable();
void finishHappinessGoal(int row);  // pays, once a day
