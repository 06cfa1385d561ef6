/*
 * Chooses the list of tips from which the loading overlay draws. The level decides first: beyond
 * the table of early levels come the general tips, with those about boosters added later on.
 * Within the early levels LoadingTextStep decides, where 0 gives tips for the way out of the main
 * menu, 2 the tip after a win and other values the plain one. Each path returns at least one tip,
 * which the overlay relies on.
 */
#include "frontend/loading_tips.h"

#include "foundation/globals.h"

#include <span>

namespace {

using Tips = std::vector<std::string>;

// The overlay passes these texts to MultiLanguage() exactly as they are written here, so a changed
// letter also changes what is asked of the translation.
constexpr const char* forEverybody[] = {
    "Upgrade items to earn more coins",
    "Upgrade items to earn more combos",
    "Upgrade items to serve customer quickly and earn more coins.",
    "Watch Double coins ads to earn more coins to upgrade items.",
    "Finish all 3 levels to earn more coins.",
    "Make item first before customer come.",
    "Follow the hint to learn how to cook recipes.",
    "Follow the hint to understand the Game Play!",
    "Great Job, Let us guide you to the next level!",
    "serve customer first who loosing patients!",
    "Upgrade items regularly to pass level easily!",
    "Hard Level ? Pause the game and select booster to pass the level!",
    "Having Problem with the game ? Connect with Support from the Setting menu for help!",
    "Sign into Google to save your game progress!",
    "Visit the world map to discover NEW cities!",
    "Get Coin by Completing Daily Challenge !",
    "Get Boosts by completing daily quests!",
    "Need Coins? Play the pink Extra Shift Levels!",
};

constexpr int boosterLevel = 21;
constexpr const char* aboutBoosters[] = {
    "Use the Price Doubler boost to double your earned coins !",
    "Use the Insta cook booster to Cook all dishes instantly !",
    "Use the booster to complete any levels without difficulty !",
};

// Five tips, so a tap on the overlay can bring another; that takes more than two.
constexpr const char* fromTheMenu[] = {
    "Make item first before customer come.",        "Sign into Google to save your game progress!",
    "serve customer first who loosing patients!",   "Finish all 3 levels to earn more coins.",
    "Follow the hint to understand the Game Play!",
};

// The first levels each have a tip of their own, after a won level another than before one.
struct EarlyTip {
    // Used when LoadingTextStep is 2.
    const char* afterWinning;
    const char* otherwise;
};
// The row is the level less one, so the order matters. The eleven rows also set the border to the
// general tips: a twelfth row would take level 12 away from them.
constexpr EarlyTip early[] = {
    {"Great Job, Let us guide you to the next level!", "Make item first before customer come."},
    {"Sign into Google to save your game progress!", "Follow the hint to learn how to cook recipes."},
    {"Upgrade items to serve customer quickly and earn more coins.", "Follow the hint to understand the Game Play!"},
    {"Great Job, Let us guide you to the next level!", "Make item first before customer come."},
    {"Finish all 3 levels to earn more coins.", "Follow the hint to learn how to cook recipes."},
    {"Great Job, Let us guide you to the next level!", "Upgrade items to earn more coins"},
    {"Focus on special target to complete the level!", "Follow the hint to understand the Game Play!"},
    {"Finish all Key levels to Complete the Food Truck !", "Follow the hint to learn how to cook recipes."},
    {"Upgrade items regularly to pass level easily!", "Follow the hint to learn how to Make a Combo."},
    {"Watch Double coins ads to earn more coins to upgrade items.", "Finish all 3 levels to earn more coins."},
    {"Finish all Key levels to Complete the Food Truck !", "Follow the hint to learn how to cook recipes."},
};

}  // namespace

std::vector<std::string> loadingTips(int level) {
    // Tested before LoadingTextStep, so from level 12 on it makes no difference where the player
    // comes from. The cast keeps the comparison signed; otherwise a negative level would count as
    // a huge one.
    if (level > static_cast<int>(std::size(early))) {
        Tips tips(std::begin(forEverybody), std::end(forEverybody));
        // Level 20 still has the 18 general tips, level 21 has 21.
        if (level >= boosterLevel) tips.insert(tips.end(), std::begin(aboutBoosters), std::end(aboutBoosters));
        return tips;
    }
    if (LoadingTextStep == 0) {
        // A single tip, so at level 1 taps on the overlay change nothing.
        if (level == 1) return {"Follow the hint to understand the Game Play!"};
        return {std::begin(fromTheMenu), std::end(fromTheMenu)};
    }
    // Keeps the index below in range, as level 0 would read the row before the first.
    if (level < 1) return {"Upgrade items regularly to pass level easily!", "Finish all 3 levels to earn more coins."};
    const EarlyTip& tip = early[level - 1];
    // At level 3 this is the third row: after a win the tip about serving quickly, otherwise the
    // one about understanding the game.
    return {LoadingTextStep == 2 ? tip.afterWinning : tip.otherwise};
}
