#include "results/after_level.h"

#include "engine/engine.h"
#include "foundation/effects/sound.h"
#include "foundation/globals.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/upward.h"
#include "foundation/windows/ms_sprite.h"
#include "leveldata/trucks.h"
#include "trucks/all_trucks.h"

#include <algorithm>

namespace {

// The first part of the level that isn't won yet.
void playAtOnce(int level) {
    IsExtraShiftEnable = false;
    WhichSubLevel = std::min(getNumberOfStar(RunningTruck, level) + 1, 3);
    CMNCfgOnLevelScreen(RunningTruck);
    GenerateOrderAndTargetGlobal(RunningTruck, level, WhichSubLevel);
    stage().fadeTo(createTruckScene(RunningTruck), 0.5f);
}

}  // namespace

void goToLevel(int level) {
    WhichLevel = level;
    isSecondChanceWatchAdDone = false;
    settings().setBool("isLevelAutoOpenComplete", true);  // the map opens the truck's levels by itself
    settings().flush();
    if (upward().leaveLevel) {
        upward().leaveLevel();
    } else {
        playAtOnce(level);
    }
}

float loseHeart(MSSprite* shown) {
    const int before = getHearts();
    DECHearts(1);
    if (getHearts() == before) return 0;

    playSound("HEART BREAK.mp3", false);
    constexpr float swelling = 0.4f;
    constexpr float broken = 0.7f;
    const float scale = shown->scale();
    shown->run(seq(scaleTo(1.3f * scale, swelling).eased(Ease::BackOut),
                   call([shown] { shown->setTexture("HeartBroken.png"); }),
                   repeat(2, seq(rotateTo(-12, 0.06f), rotateTo(12, 0.06f))), rotateTo(0, 0.06f)));
    return swelling + broken;
}
