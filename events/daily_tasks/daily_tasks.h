#pragma once

#include "events/daily_tasks/daily_rows.h"
#include "events/gifts.h"
#include "foundation/progress/task_kinds.h"

#include <optional>

// Three tasks a day. Each pays coins, and all three together a booster.
inline constexpr DailyRows todaysTasks{task::kinds, "DailyChallenge_", "FirstTimeComplet_"};
constexpr int taskSwapPrice = 5;  // diamonds

struct DailyTask {
    int target;
    int coins;
    const char* title;
    const char* description;
    const char* icon;
};
const DailyTask& taskInRow(int row);
int taskProgress(int row);  // up to its target

// Draws new tasks and gives the day's presents when the clock shows another date than last time. Whether it does.
bool startNewDay();
// The same at every launch. A further one on the same day may show the lucky spin.
void CreateNewDailyChallange();
void resetAllDailyChallange();

// Progress counts whether or not the kind is among today's tasks.
void incDailyChallangeValue(int kind, int amount);
int getDailyChallangeValue(int kind);

bool isTaskReady(int row);        // finished, and not claimed yet
bool isDailyChallangeComplete();  // any is
// Pays a task that is ready. With the third comes the day's gift, which is paid too.
std::optional<Gift> claimTask(int row);

// One swap a day can be had for diamonds, the others for a video.
bool isPaidSwapOffered();
void usePaidSwap();
// Puts a kind into the row that isn't among today's, and can be done. It starts from nothing.
void RefreshDailyChallange(int row);
