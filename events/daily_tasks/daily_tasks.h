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

// At every launch, and only then. On a new date it draws new tasks, whatever is left of the old ones, and gives the
// day's presents. A further launch on the same date may show the lucky spin.
void CreateNewDailyChallange();
double secondsToNextTasks();  // 0 when the date has changed since: the next launch draws them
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
