/*
 * Shows a lost level: it takes the heart, names what was missed and gives one piece of advice. The
 * constructor does it all from the level's goal globals and the results in PTGLV, so both must
 * still hold the lost level's values.
 */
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

// Whether it was the level's rule that ended it: the goal was reached, or could have been.
bool brokeRule() {
    const PTGLV& results = PTGLV::instance();
    // Entry 0 is the goal and entry 2 the restriction; a level without a third entry has no rule
    // to break.
    return LevelGoalType.size() > 2 &&
           (results.getFailReason() == PTGLV::RestrictionBroken || results.getGoalArchieved() >= LevelGoalValue.at(0));
}

const char* advice() {
    constexpr float wellEquipped = 70;  // percent of what can be upgraded by now
    // Recipes come before appliances, so with both under 70 percent only recipes are advised.
    // Exactly 70 counts as well equipped.
    if (getFoodUpgradePercentage() < wellEquipped) return "Upgrade Recipes To Finish This Level";
    if (getApplienceUpgradePercentage() < wellEquipped) return "Upgrade Appliances To Finish This Level";
    return "Use Booster To Finish This Level";
}

}  // namespace

LevelFail::LevelFail() {
    playSound("level fail.mp3", false);
    frame("Sc9Pop_BG.png", {560, 430});
    title("Aww.. You Lost!");
    MSSprite* const heart = picture("NWUTPHeart.png", {568, 435}, 1);
    heart->setScale(1.5f);
    loseHeart(heart);
    // Index 2 is used only after brokeRule has found a third entry. Otherwise the goal itself was
    // missed, and the text shows progress such as "7 / 10".
    const int missed = LevelGoalType.at(brokeRule() ? 2 : 0);
    const std::string reached = formatted("%d / %d", PTGLV::instance().getGoalArchieved(), LevelGoalValue.at(0));
    Text* const what = text(brokeRule() ? getGoalText(missed, 0) : reached, {568, 355}, {.size = 44, .box = {440, 50}});
    addIcon(what, getGoalIconImageName(missed), 60);
    text(advice(), {568, 280}, {.size = 30, .box = {480, 74}});
    button("Sc9Pop_GreenBTN.png", {568, 190}, "Try Again", [this] { close(); });
    closeButton({830, 505});
    onClosed([] { goToLevel(WhichLevel); });
}
