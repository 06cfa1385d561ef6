#include "results/level_fail.h"

#include "engine/system.h"
#include "foundation/effects/sound.h"
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/translation.h"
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
    return LevelGoalType.size() > 2 &&
           (results.getFailReason() == PTGLV::RestrictionBroken || results.getGoalArchieved() >= LevelGoalValue.at(0));
}

// Whether the player can earn coins for an upgrade with the missing stars of another level.
bool isStarMissingElsewhere() {
    for (const int truck : TruckSequence) {
        if (getTruckStatus(truck) != 1) continue;
        for (int level = 1; level <= getReachLevel(truck); ++level) {
            const bool isThisOne = truck == RunningTruck && level == WhichLevel;
            if (!isThisOne && getNumberOfStar(truck, level) < 3) return true;
        }
    }
    return false;
}

std::string advice() {
    if (brokeRule()) return "Focus on special target to complete the level!";
    const bool hasBoosters = !isBoosterLocked(booster::lollipop);  // the first that opens
    const float wellEquipped = hasBoosters ? 70 : 100;             // percent of what can be upgraded by now
    const bool lacksRecipes = getFoodUpgradePercentage() < wellEquipped;
    const bool lacksAppliances = getApplienceUpgradePercentage() < wellEquipped;
    const std::string recipes = "Upgrade Recipes To Finish This Level";
    const std::string appliances = "Upgrade Appliances To Finish This Level";
    if (lacksRecipes && isFoodUpgradeAvailable()) return recipes;
    if (lacksAppliances && isApplienceUpgradeAvailable()) return appliances;
    if ((lacksRecipes || lacksAppliances) && isStarMissingElsewhere()) {
        return MultiLanguage(lacksRecipes ? recipes : appliances) + "\n" +
               MultiLanguage("Finish all 3 levels to earn more coins.");
    }
    return hasBoosters ? "Use Booster To Finish This Level" : "Make item first before customer come.";
}

}  // namespace

LevelFail::LevelFail() {
    playSound("level fail.mp3", false);
    frame("Sc9Pop_BG.png", {560, 430});
    title("Aww.. You Lost!");
    MSSprite* const heart = picture("NWUTPHeart.png", {568, 435}, 1);
    heart->setScale(1.5f);
    loseHeart(heart);
    const int missed = LevelGoalType.at(brokeRule() ? 2 : 0);
    const std::string reached = formatted("%d / %d", PTGLV::instance().getGoalArchieved(), LevelGoalValue.at(0));
    Text* const what = text(brokeRule() ? getGoalText(missed, 0) : reached, {568, 355}, {.size = 44, .box = {440, 50}});
    addIcon(what, getGoalIconImageName(missed), 60);
    text(advice(), {568, 268}, {.size = 26, .box = {500, 100}});
    button("Sc9Pop_GreenBTN.png", {568, 168}, "Try Again", [this] { close(); });
    closeButton({830, 505});
    onClosed([] { goToLevel(WhichLevel); });
}
