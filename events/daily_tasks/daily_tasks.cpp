/*
 * Counts what the player does by kind of task, and shows it through today's three rows, which hold
 * no progress of their own. A row leads to its kind, and the kind to its counter and its entry in
 * the table. The launch clears the counters and draws the rows, play adds to the counters, and a
 * claim marks a row and pays it. All of it lives in the settings.
 */
#include "events/daily_tasks/daily_tasks.h"

#include "engine/engine.h"
#include "engine/random.h"
#include "engine/system.h"
#include "events/gift_box_draw.h"
#include "events/happiness/happiness_goals.h"
#include "events/pick_a_plate/plate_run.h"
#include "events/welcome_reward/welcome_hearts.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/sums.h"
#include "foundation/progress/timers.h"
#include "foundation/windows/countdown.h"
#include "leveldata/progress.h"

#include <algorithm>
#include <array>
#include <functional>
#include <numeric>
#include <ranges>
#include <vector>

namespace {

// The index is the kind, so the order must match the constants in task. The assert below checks
// only the number.
constexpr auto tasks = std::to_array<DailyTask>({
    {50, 300, "Serving Challenge", "Serve 50 customers", "RE_DCIcon1.png"},
    {3000, 400, "Coin Master", "Earn 3000 coins", "RE_DCIcon2.png"},
    {3, 350, "Lollipop Lover", "Use at least 3 Lollipop", "RE_DCIcon3.png"},
    {3, 300, "Boosts", "Use 3 Booster", "RE_DCIcon4.png"},
    {100, 500, "Service Star", "Serve 100 dishes", "RE_DCIcon5.png"},
    {250, 350, "Service Master", "Earn 250 coin in combo", "RE_DCIcon6.png"},
    {5000, 450, "Shopaholic", "Spend 5000 coins in kitchen upgrades", "RE_DCIcon7.png"},
    {100, 400, "Service Master", "Earn 100 coins in tip", "RE_DCIcon8.png"},
});
static_assert(tasks.size() == task::kinds);
constexpr auto resetKey = "ResetDailyChallenge";
constexpr auto paidSwapUsed = "isDailyChallangeCollectFromDiamond";

// The keys count from 1: kind 0 is stored under DailyChallange_1_Count_.
std::string countKey(int kind) { return formatted("DailyChallange_%d_Count_", kind + 1); }
bool isKind(int kind) { return kind >= 0 && kind < task::kinds; }

// Whether the player can finish such a task today.
bool isPossible(int kind) {
    switch (kind) {
        case task::lollipopsGiven:
        case task::boostersUsed:
            return !isBoosterLocked(booster::lollipop);  // the first that opens
        case task::kitchenCoins:
            return getCoinsForAllUpgrades() >= tasks[task::kitchenCoins].target;
        default:
            return true;
    }
}

void resetDay() {
    resetAllDailyChallange();
    setTimerStatus(spinVideoSlot, false);
    // Alternates from day to day: 0 becomes 1, then 2, then 1 again.
    settings().setInt("OfferPopupCounter", settings().getInt("OfferPopupCounter") == 1 ? 2 : 1);
    settings().setBool("isOfferPopupInaapPurchased", false);
    renewPlatesFreePlay();
    giveWelcomeHearts();
}

}  // namespace

const DailyTask& taskInRow(int row) { return tasks.at(static_cast<std::size_t>(todaysTasks.kind(row))); }

int taskProgress(int row) {
    // With 3400 coins earned for a target of 3000 this gives 3000, which is why isTaskReady can
    // compare with ==.
    return std::clamp(getDailyChallangeValue(todaysTasks.kind(row)), 0, taskInRow(row).target);
}

void CreateNewDailyChallange() {
    constexpr int levelsBeforeSpin = 25;
    const OneFlush together;
    if (isNewDay(resetKey)) {
        resetDay();
    } else if (getReachLevelGlobal() > levelsBeforeSpin) {
        settings().setBool("SpinWheelOpenSecondTime", true);
    }
    // Has a date key of its own, apart from the reset's. The reset comes first and clears the
    // counters of all kinds, so the draw needn't clear those it picks.
    if (isNewDay("ChangeDailyChallenge")) {
        CreateNewHappinessGoal();
        todaysTasks.draw();
    }
    settings().flush();
}

double secondsToNextTasks() { return secondsToNewDay(resetKey); }

void resetAllDailyChallange() {
    for (int kind = 0; kind < task::kinds; ++kind) settings().setInt(countKey(kind), 0);
    settings().setBool(paidSwapUsed, false);
    settings().flush();
}

// An unknown kind is ignored here and reads as 0 below, so callers needn't check it.
void incDailyChallangeValue(int kind, int amount) {
    if (!isKind(kind)) return;
    settings().setInt(countKey(kind), sumOf(getDailyChallangeValue(kind), amount));
    settings().flush();
}

int getDailyChallangeValue(int kind) { return isKind(kind) ? settings().getInt(countKey(kind)) : 0; }

bool isTaskReady(int row) { return taskProgress(row) == taskInRow(row).target && !todaysTasks.done(row); }

bool isDailyChallangeComplete() { return std::ranges::any_of(std::views::iota(0, DailyRows::count), isTaskReady); }

// An empty result doesn't mean that nothing was paid: the first two claims grant their coins and
// return nullopt as well. The row is marked before the count, so the third claim already finds
// three done and adds the booster. A row that was claimed before fails the first test and pays
// nothing.
std::optional<Gift> claimTask(int row) {
    if (!isTaskReady(row)) return std::nullopt;
    const OneFlush together;
    todaysTasks.markDone(row);
    grant({gift::coins, taskInRow(row).coins});
    if (todaysTasks.doneCount() < DailyRows::count) return std::nullopt;
    const Gift booster = drawBoxBooster();
    grant(booster);
    return booster;
}

bool isPaidSwapOffered() { return !settings().getBool(paidSwapUsed) && getDiamond() >= taskSwapPrice; }

// Only notes that the swap is used up. Taking the diamonds is left to the caller.
void usePaidSwap() {
    settings().setBool(paidSwapUsed, true);
    settings().flush();
}

// The row's present kind is among today's, so a swap can't give it back. At least two kinds remain
// to choose from: of 8, isPossible can rule out three and the rows another three, so the remainder
// never divides by 0. A new kind in switch or a higher row count changes that sum.
void RefreshDailyChallange(int row) {
    std::vector<int> others(task::kinds);
    std::iota(others.begin(), others.end(), 0);
    std::erase_if(others, std::not_fn(isPossible));
    for (int any = 0; any < DailyRows::count; ++any) std::erase(others, todaysTasks.kind(any));
    const int kind = others[random32() % others.size()];
    // Kinds outside today's rows count too. Without this, 40 customers served earlier would start
    // the new task at 40 of 50. The row's done flag stays as it is.
    settings().setInt(countKey(kind), 0);
    todaysTasks.setKind(row, kind);
}
