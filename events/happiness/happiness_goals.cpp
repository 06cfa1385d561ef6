/*
 * Ties the rows of today's draw to the goals they show, and pays for a finished one. Which goals
 * were drawn and which are done is kept by todaysHappiness; this code only asks it and marks it.
 */
#include "events/happiness/happiness_goals.h"

#include "engine/engine.h"
#include "events/daily_tasks/daily_tasks.h"
#include "events/gifts.h"

#include <array>

namespace {

// The place in this list is the number that todaysHappiness.kind yields, so a goal added here also
// needs a higher count of kinds there.
constexpr auto goals = std::to_array<HappinessGoal>({
    {"Breathe deeply for 30 seconds", 30, "NWHPIcon_1.png"},
    {"Think 3 things you're grateful for", 10, "NWHPIcon_2.png"},
    {"Laugh for 10 seconds", 10, "NWHPIcon_3.png"},
    {"Think about 3 of your close friends", 15, "NWHPIcon_4.png"},
    {"Think about your parents", 15, "NWHPIcon_5.png"},
    {"Think about your favourite food", 10, "NWHPIcon_6.png"},
    {"Think about your loved ones", 10, "NWHPIcon_7.png"},
    {"Name 2 things that motivates you", 15, "NWHPIcon_8.png"},
});
static_assert(goals.size() == todaysHappiness.kinds);

}  // namespace

const HappinessGoal& happinessGoalInRow(int row) {
    return goals.at(static_cast<std::size_t>(todaysHappiness.kind(row)));
}

void CreateNewHappinessGoal() { todaysHappiness.draw(); }

bool isHappinessGoalAvailable() { return todaysHappiness.doneCount() < DailyRows::count; }

void finishHappinessGoal(int row) {
    if (todaysHappiness.done(row)) return;
    // The mark and the coins are saved together, so neither can be stored without the other.
    const OneFlush together;
    todaysHappiness.markDone(row);
    grant({gift::coins, happinessCoins});
    incDailyChallangeValue(task::coinsEarned, happinessCoins);
}
