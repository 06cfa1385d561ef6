/*
 * Moves on to a chosen level, or takes a heart for a lost one and shows it breaking.
 */
#include "results/after_level.h"

#include "engine/engine.h"
#include "foundation/effects/sound.h"
#include "foundation/globals.h"
#include "foundation/progress/currencies.h"
#include "foundation/upward.h"
#include "foundation/windows/ms_sprite.h"

#include <algorithm>

void goToLevel(int level) {
    WhichLevel = level;
    isSecondChanceWatchAdDone = false;
    settings().setBool("isLevelAutoOpenComplete", true);  // the map opens the truck's levels by itself
    // Written out before the level is left, so the map finds the setting.
    settings().flush();
    upward().leaveLevel();
}

float loseHeart(MSSprite* shown) {
    const int before = getHearts();
    DECHearts(1);
    // An unchanged count means that no heart was taken, so nothing breaks and there is no wait.
    if (getHearts() == before) return 0;

    playSound("HEART BREAK.mp3", false);
    constexpr float swelling = 0.4f;
    constexpr float broken = 0.7f;
    const float scale = shown->scale();
    shown->run(seq(scaleTo(1.3f * scale, swelling).eased(Ease::BackOut),
                   call([shown] { shown->setTexture("HeartBroken.png"); }),
                   repeat(2, seq(rotateTo(-12, 0.06f), rotateTo(12, 0.06f))), rotateTo(0, 0.06f)));
    // The motion takes 0.4 to swell and 0.3 to shake; the total of 1.1 leaves 0.4 to see the
    // broken heart.
    return swelling + broken;
}
