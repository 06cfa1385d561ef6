// What the player does at a truck: it plays each level until that has given its key. At first it spends only coins;
// where it has lost, it spends diamonds and boosters too, and has its coins doubled.

#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/windows/window.h"
#include "leveldata/keys.h"
#include "leveldata/progress.h"
#include "leveldata/truck_config.h"
#include "levelplay/booster_tile.h"
#include "levelplay/counter.h"
#include "levelplay/pt_boost_top_panel.h"
#include "levelplay/pt_cust_popup.h"
#include "levelplay/pt_pa_top_panel.h"
#include "levelscreen/level_list.h"
#include "levelscreen/upgrade_list.h"
#include "levelscreen/upgrade_price.h"
#include "robot/chef.h"
#include "robot/life/diary.h"
#include "robot/life/hands.h"
#include "robot/life/life_list.h"
#include "robot/life/player.h"
#include "robot/season.h"
#include "trucks/kitchen/kitchen.h"

namespace {

constexpr int mostLosses = 5;
constexpr int chancesPerLoss = 3;
constexpr int pocketDiamonds = 500;  // for a hard level

// Names one part of a level, such as "3-4-2" for truck 3, level 4, part 2. The diary is written
// and searched with it, so both must use the same form.
std::string chosenPart() { return formatted("%d-%d-%d", RunningTruck, WhichLevel, WhichSubLevel); }

int levelToPlay() {
    // Finds the first level without its key, but goes no further than the reached one: with level
    // 5 reached and keys of 1 and 2, it is 3.
    int level = 1;
    while (level < getReachLevel(RunningTruck) && hasKeyOfLevel(RunningTruck, level)) ++level;
    return level;
}

bool tickBooster(Node& levels) {
    return press(seeOn(levels, [](const Node& node) {
        const auto* const tile = dynamic_cast<const BoosterTile*>(&node);
        return tile && !tile->ticked() && getBooster(tile->booster()) > 0 && !isBoosterLocked(tile->booster());
    }));
}

bool followHint(Chef& chef) {
    // The hand comes first. When the hint is about a kitchen station, followHand returns true even
    // while no hand is in sight, so nothing else is tapped meanwhile.
    if (chef.followHand() || tapText("Tap anywhere to continue")) return true;
    const Node* const slot = isHintAvailable ? seeIdentity(HintIdentity) : nullptr;
    if (slot) tapOn(*slot);
    return slot;
}

// With a booster, for somebody who is about to leave.
bool rescueCustomer(const Kitchen& kitchen) {
    constexpr float aboutToLeave = 20;  // percent
    const auto waiting = kitchen.panel().counter().waiting();
    // Only the customer at the front of the waiting list is looked at.
    if (waiting.empty() || waiting.front()->getCustPercentage() > aboutToLeave) return false;
    return std::ranges::any_of(PTBoostTopPanel::inLevelBoosters, [](int booster) {
        // The tap is the last condition, so a booster that is owned but not in sight is passed
        // over for the next one.
        return getBooster(booster) > 0 && !isBoosterLocked(booster) && tapPicture(getBoosterImage(booster));
    });
}

}  // namespace

// Losses count for each part separately, so a new part starts without any and is played on coins
// again.
int Player::losses() const { return diary_.times("lost " + chosenPart()); }

bool Player::needsDiamonds() const { return losses() > 0 && getDiamond() < pocketDiamonds; }

void Player::useLevels(Window& levels) {
    // Each call makes one move and returns; the next call looks at the screen afresh. The order
    // matters: reasons to leave come first, then diamonds, upgrades, the right level and boosters,
    // and Play only when nothing else is left.
    if (levelsLeft_ == 0 || hasErrand() || truckToPlay() != RunningTruck) return void(pressCross(levels));
    if (needsDiamonds()) return void(press(levels, "Shop"));
    if (upgradeKitchen(levels)) return;

    const auto* const list = dynamic_cast<LevelList*>(seeA("LevelList", levels));
    if (!list) return void(press(levels, "Levels"));
    if (WhichLevel != levelToPlay()) return void(press(list->tile(levelToPlay())));
    if (losses() > 0 && tickBooster(levels)) return;
    // Second chances are counted per attempt, so the count restarts just before Play.
    chances_ = 0;
    press(levels, "Play");
}

bool Player::upgradeKitchen(Window& levels) {
    const Item* const best = bestUpgrade(RunningTruck);
    if (!best) return false;
    const UpgradePrice price = upgradePrice(*best);
    // An upgrade that costs diamonds has to wait for a loss. False lets useLevels go on to the
    // level itself.
    if (!price.payable || (price.diamonds > 0 && losses() == 0)) return false;
    const auto* const list = dynamic_cast<UpgradeList*>(seeA("UpgradeList", levels));
    // Opening the list takes a call of its own; the card is pressed on a later one.
    if (!list) return press(levels, "Upgrade");
    return pressAny(*list->card(best->id), {"UpgradeButton.png", "UpgradeButtonDiamond.png"});
}

// Until a window covers the kitchen; a level that never ends is left to the player's patience.
void Player::cook(Kitchen& running) {
    constexpr float thought = 0.24f;  // seconds
    constexpr int mostThoughts = 2000;
    // The kitchen can go away while the game runs on, so the loop checks this reference before it
    // touches the kitchen again.
    const NodeRef kitchen(&running);
    const bool hard = losses() > 0;
    Chef chef(running);
    // At 15 frames for each thought, the limit is about 500 seconds of play.
    for (int thoughts = 0; thoughts < mostThoughts && kitchen && !Window::frontmost(); ++thoughts) {
        if (isHintAvailable || running.panel().counter().came() == 0) {
            followHint(chef);
        } else if (!hard || !rescueCustomer(running)) {
            chef.act();
        }
        watch(thought);
    }
}

// What costs nothing is always taken.
bool Player::takeSecondChance(Window& offer) {
    // The count rises with each offer, even one that isn't taken. Without losses only the first
    // offer is considered, after one loss four, after two losses seven.
    if (chances_++ > chancesPerLoss * losses()) return false;
    if (pressAny(offer, {"Use", "NW2SCPWatchAd.png"})) return true;
    constexpr int price = 50;
    return losses() > 0 && getDiamond() >= price && press(offer, std::to_string(price));
}

void Player::endLevel(bool won) {
    // Noted before losses() is asked below, so this loss counts too and the fifth one makes the
    // player give up.
    diary_.note((won ? "won " : "lost ") + chosenPart());
    --levelsLeft_;
    lastResult_ = stage().seconds();
    givesUp_ = !won && losses() >= mostLosses;
}
