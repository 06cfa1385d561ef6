/*
 * Starts the day for the daily tasks and keeps their progress counts. CreateNewDailyChallange asks
 * about the new day under two separate names: one clears the counts and daily flags, the other
 * draws new rows for two lists.
 */
#include "events/daily_tasks.h"

#include "engine/engine.h"
#include "engine/random.h"
#include "engine/system.h"
#include "foundation/progress/sums.h"
#include "foundation/progress/timers.h"
#include "leveldata/progress.h"

#include <numeric>
#include <vector>

namespace {

constexpr int kinds = 8;

// Kinds run from 0 to 7 in the code, but from 1 to 8 in the saved keys.
std::string countKey(int kind) { return formatted("DailyChallange_%d_Count_", kind + 1); }

// Three different kinds out of eight for the rows of a popup, none of them done yet.
void drawRows(const char* kindKey, const char* doneKey) {
    std::vector<int> drawn(kinds);
    std::iota(drawn.begin(), drawn.end(), 0);
    // Taking the first three of a shuffled list rules out repeats within a list. The two lists are
    // drawn separately and may share kinds.
    shuffle(drawn);
    for (int row = 0; row < 3; ++row) {
        settings().setInt(kindKey + std::to_string(row), drawn[static_cast<std::size_t>(row)]);
        settings().setBool(doneKey + std::to_string(row), false);
    }
}

void startDay() {
    for (int kind = 0; kind < kinds; ++kind) settings().setInt(countKey(kind), 0);
    settings().setBool("isDailyChallangeCollectFromDiamond", false);
    setTimerStatus(spinVideoSlot, false);
    // Alternates from day to day: unset becomes 1, then 2, then 1 again.
    settings().setInt("OfferPopupCounter", settings().getInt("OfferPopupCounter") == 1 ? 2 : 1);
    settings().setBool("isOfferPopupInaapPurchased", false);
    settings().setBool("PPEventFreePlayActivate", true);

    // From the second day on.
    if (settings().getBool("IsDailyInfiniteHeart")) {
        SaveTimeCommon(dailyHeartsSlot);
        settings().setBool("WelComeScreenOpen", true);
    }
    // Set after the check above, or the first day would already count as a later one.
    settings().setBool("IsDailyInfiniteHeart", true);
}

}  // namespace

void CreateNewDailyChallange() {
    const OneFlush together;
    if (isNewDay("ResetDailyChallenge")) {
        startDay();
    } else if (getReachLevelGlobal() > 25) {
        settings().setBool("SpinWheelOpenSecondTime", true);
    }
    if (isNewDay("ChangeDailyChallenge")) {
        drawRows("HappinessGoal_", "HappinessGoalFirstTimeComplet_");
        drawRows("DailyChallenge_", "FirstTimeComplet_");
    }
    settings().flush();
}

void incDailyChallangeValue(int kind, int amount) {
    // An unknown kind is ignored here and reads as 0 below, so no stray key is written.
    if (kind < 0 || kind >= kinds) return;
    settings().setInt(countKey(kind), sumOf(getDailyChallangeValue(kind), amount));
    settings().flush();
}

int getDailyChallangeValue(int kind) { return kind < 0 || kind >= kinds ? 0 : settings().getInt(countKey(kind)); }
