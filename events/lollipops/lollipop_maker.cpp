/*
 * Works out the wait from the saved time of lollipopSlot, shortened by a credit of seconds that
 * videos add. Asking for the time left has a side effect: once it is 0, the credit is cleared.
 */
#include "events/lollipops/lollipop_maker.h"

#include "engine/engine.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/sums.h"
#include "foundation/progress/timers.h"
#include "foundation/translation.h"
#include "foundation/windows/countdown.h"

#include <algorithm>

namespace {

constexpr auto creditKey = "VarDecrease2Hours_Lollipop";

int credit() { return std::max(settings().getInt(creditKey), 0); }

void setCredit(int seconds) {
    settings().setInt(creditKey, seconds);
    settings().flush();
}

}  // namespace

double lollipopTimeLeft() {
    const double left = timeLeft(lollipopSlot, lollipopMakingSeconds - credit());
    // Otherwise the used credit would shorten the next round too.
    if (left == 0 && credit() > 0) setCredit(0);
    return left;
}

void collectLollipops() {
    // This call also clears the credit before the slot starts its next round below.
    if (lollipopTimeLeft() > 0) return;
    const OneFlush together;
    addBooster(booster::lollipop, lollipopsMade);
    SaveTimeCommon(lollipopSlot);
}

void speedUpLollipops() { setCredit(sumOf(credit(), lollipopVideoHours * 3600)); }

std::string lollipopClock() {
    const double left = lollipopTimeLeft();
    return left > 0 ? hoursMinutesAndSeconds(left) : MultiLanguage("Collect");
}
