/*
 * Two settings carry the state from launch to launch: the first call only marks the player as
 * known, while a later one stamps the timer slot and leaves a note that takeWelcomeOccasion uses
 * up.
 */
#include "events/welcome_reward/welcome_hearts.h"

#include "engine/engine.h"
#include "foundation/progress/timers.h"

namespace {

constexpr auto cameBefore = "IsDailyInfiniteHeart";
constexpr auto untold = "WelComeScreenOpen";

}  // namespace

void giveWelcomeHearts() {
    if (settings().getBool(cameBefore)) {
        SaveTimeCommon(dailyHeartsSlot);
        settings().setBool(untold, true);
    }
    settings().setBool(cameBefore, true);
}

bool takeWelcomeOccasion() {
    if (!settings().getBool(untold)) return false;
    settings().setBool(untold, false);
    settings().flush();
    // The note is cleared by now, so if the hearts ran out before the map asked, they are not
    // announced later either.
    return dailyHeartsLeft() > 0;
}
