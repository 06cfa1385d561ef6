/*
 * Keeps the run in the settings, as a round, a sum for each gift code and the flag of the video,
 * beside a list in memory of the codes collected. A reset starts it afresh, each gift adds to its
 * sum and raises the round, and the claim grants the sums and wipes them. The free play has a flag
 * of its own, which follows the date and not the run.
 */
#include "events/pick_a_plate/plate_run.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "events/daily_tasks/daily_tasks.h"
#include "events/event_registry.h"
#include "events/gifts.h"
#include "foundation/progress/sums.h"
#include "foundation/progress/timers.h"
#include "foundation/windows/countdown.h"

#include <algorithm>

namespace {

constexpr int lastCode = gift::tickets(4);
constexpr auto roundKey = "PPEventLevel";
constexpr auto freePlayKey = "PPEventFreePlayActivate";
constexpr auto freePlayDayKey = "PPEventFreePlayDay";
constexpr auto videoKey = "IsLevelFailFreeAdPlay";

std::string amountKey(int code) { return formatted("PPEventGifts%d", code); }

void forgetGifts() {
    // Goes through all codes and not just the list: after a restart the list is empty, while sums
    // of a run that was cut off may still be stored.
    for (int code = 1; code <= lastCode; ++code) settings().setInt(amountKey(code), 0);
    settings().flush();
    PPEventGlobalRewardList.clear();
}

}  // namespace

void activatePPEvent() {
    if (isEventActive(event::pickPlate, false)) return;
    const OneFlush together;
    PPEventFreePlayEnable(true);
    introduceEventIfDue(event::pickPlate);
}

bool isPlatesFreePlayAvailable() {
    // Asking is what renews: once the wait is over, the first caller sets the flag before it is
    // read.
    if (secondsToNextTasks() == 0) renewPlatesFreePlay();
    return settings().getBool(freePlayKey);
}

void PPEventFreePlayEnable(bool available) {
    settings().setBool(freePlayKey, available);
    settings().flush();
}

void renewPlatesFreePlay() {
    if (isNewDay(freePlayDayKey)) PPEventFreePlayEnable(true);
}

// The longer of the two waits, because a renewal on asking needs both the tasks' countdown at zero
// and a new day under its own key.
double secondsToPlatesFreePlay() { return std::max(secondsToNextTasks(), secondsToNewDay(freePlayDayKey)); }

void PPEventResetValues() {
    settings().setBool(videoKey, true);
    settings().setInt(roundKey, 1);
    forgetGifts();
}

// Clamped when read, so a stored 0 counts as round 1 and nothing goes past the jackpot round.
int PPEventGetLevel() { return std::clamp(settings().getInt(roundKey), 1, platesJackpotRound); }

void PPEventINCLevel() {
    settings().setInt(roundKey, std::min(PPEventGetLevel() + 1, platesJackpotRound));
    settings().flush();
}

int PPEventGetGiftCollected(int code) { return settings().getInt(amountKey(code)); }

void PPEventINCGiftCollected(int code, int amount) {
    settings().setInt(amountKey(code), sumOf(PPEventGetGiftCollected(code), amount));
    settings().flush();
    if (std::ranges::count(PPEventGlobalRewardList, code) == 0) PPEventGlobalRewardList.push_back(code);
}

std::vector<int> PPEventGetTotalGift() {
    std::vector<int> codes;
    for (int code = 1; code <= lastCode; ++code) {
        if (PPEventGetGiftCollected(code) > 0) codes.push_back(code);
    }
    return codes;
}

// Whole-number division adds 15 for every five rounds: round 4 costs 20, round 6 costs 35 and
// round 39 costs 125.
int platesContinuePrice() { return 20 + 15 * (PPEventGetLevel() / 5); }

bool isPlatesVideoAvailable() { return settings().getBool(videoKey); }

void usePlatesVideo() {
    settings().setBool(videoKey, false);
    settings().flush();
}

void claimPlateGifts() {
    const OneFlush together;
    for (const int code : PPEventGetTotalGift()) grant({code, PPEventGetGiftCollected(code)});
    forgetGifts();
}
