#include "results/level_fail.h"

#include "engine/system.h"
#include "foundation/effects/sound.h"
#include "foundation/globals.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"
#include "leveldata/goals.h"
#include "leveldata/progress.h"
#include "leveldata/ptglv.h"
#include "results/after_level.h"

namespace {

const char* advice() {
    constexpr float wellEquipped = 70;  // percent of what can be upgraded by now
    if (getFoodUpgradePercentage() < wellEquipped) return "Upgrade Recipes To Finish This Level";
    if (getApplienceUpgradePercentage() < wellEquipped) return "Upgrade Appliances To Finish This Level";
    return "Use Booster To Finish This Level";
}

}  // namespace

LevelFail::LevelFail() {
    playSound("level fail.mp3", false);
    frame("Sc9Pop_BG.png", {560, 430});
    title("Level Failed");
    MSSprite* const heart = picture("NWUTPHeart.png", {568, 435}, 1);
    heart->setScale(1.5f);
    loseHeart(heart);
    picture(getGoalIconImageName(LevelGoalType.at(0)), {480, 355});
    text(formatted("%d / %d", PTGLV::instance().getGoalArchieved(), LevelGoalValue.at(0)), {600, 355},
         {.size = 44, .box = {170, 50}});
    text(advice(), {568, 280}, {.size = 30, .box = {480, 74}});
    button("Sc9Pop_GreenBTN.png", {568, 190}, "Retry", [this] { close(); });
    closeButton({830, 505});
    onClosed([] { goToLevel(WhichLevel); });
}
