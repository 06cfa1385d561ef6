/*
 * Plays levels directly on the stage, without map or windows, and spends the coins between them.
 * playSeason() sets a level, lets buyUpgrades() shop for it and hands it to playLevel(), which
 * steps the game frame by frame while a Chef acts. The level that is set lives in globals, and
 * bestUpgrade() reads them through paysTooLittle(), so a level must be generated before upgrades
 * are chosen.
 */
#include "robot/season.h"

#include "engine/engine.h"
#include "foundation/globals.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/items.h"
#include "foundation/progress/trucks_progress.h"
#include "leveldata/goals.h"
#include "leveldata/trucks.h"
#include "levelplay/counter.h"
#include "levelplay/level_score.h"
#include "levelplay/pt_pa_top_panel.h"
#include "robot/chef.h"
#include "robot/eyes.h"
#include "trucks/all_trucks.h"
#include "trucks/kitchen/kitchen.h"

namespace {
constexpr float frame = 1.0f / 60;
constexpr float longest = 600;  // seconds; a level that takes longer hangs
constexpr int framesPerThought = 15;
constexpr int combosPerDish = 4;  // coins: half of what unbroken combos pay

// Whether the level that is set asks for more coins than all its orders would bring.
bool paysTooLittle() {
    // Only the first goal is looked at, and only if it is about coins.
    if (LevelGoalType.empty() || LevelGoalType.front() != Goal::Coins) return false;
    // A dish that pays 5 coins and has 3 ingredients counts as 5 + 3 + 4 = 12.
    int coins = 0;
    for (const auto& order : CustOrder) {
        for (const int dish : order)
            coins += getActivityCoin(dish) + static_cast<int>(getIngredients(dish).size()) + combosPerDish;
    }
    return coins < LevelGoalValue.front();
}
}  // namespace

LevelPlayed playLevel(int truck, int level, int subLevel) {
    RunningTruck = truck;
    WhichLevel = level;
    WhichSubLevel = subLevel;
    CMNCfgOnLevelScreen(truck);
    GenerateOrderAndTargetGlobal(truck, level, subLevel);
    auto scene = createTruckScene(truck);
    auto& kitchen = static_cast<Kitchen&>(*scene->children().front());
    stage().show(std::move(scene));

    Chef chef(kitchen);
    const PTPATopPanel& panel = kitchen.panel();
    // At 60 frames a second the limit is 36000 frames, and the chef thinks four times a second.
    for (int frames = 0; !panel.levelIsOver() && static_cast<float>(frames) * frame < longest; ++frames) {
        stage().step(frame);
        if (frames % framesPerThought) continue;
        // Until the first customer has come, a hint may still be on its way, so the hand is looked
        // for then too.
        if (isHintAvailable || panel.counter().came() == 0) {
            if (!chef.followHand()) tapAt({900, 200});  // a hint is read and closed by a tap anywhere
        } else {
            chef.act();
        }
    }
    const int reached = panel.score().reached();
    const int goal = LevelGoalValue.front();
    // A level cut off by the time limit is lost, whatever it reached. Part 2 also needs two stars.
    const bool won = panel.levelIsOver() && reached >= goal && getNumberOfStar(truck, level) >= subLevel;
    return {level, subLevel, won, reached, goal};
}

const Item* bestUpgrade(int truck) {
    const auto offered = [truck](const Item& item) {
        return item.canBeUpgraded() && getItemUnlockLevel(truck, item.id, item.level + 1) <= getReachLevel(truck);
    };
    // What makes the kitchen faster comes first and is saved for, unless the dishes must pay better.
    const auto rank = [prices = paysTooLittle()](const Item& item) {
        // False sorts before true, so items with a count normally come first, and those without
        // one when prices matter. Within a group the cheaper wins: (false, 900) still beats (true,
        // 100).
        return std::pair(item.count.empty() != prices, item.nextUpgradeCost());
    };
    const Item* best = nullptr;
    for (int id = ItemStart; id <= ItemEnd; ++id) {
        const Item& item = CMNGetItemDetails(id);
        if (offered(item) && (!best || rank(item) < rank(*best))) best = &item;
    }
    return best;
}

void buyUpgrades(int truck) {
    while (const Item* const best = bestUpgrade(truck)) {
        // Stops at the best one even if another could be paid: with 500 coins and a best at 900,
        // nothing is bought and the coins are kept.
        if (best->nextUpgradeCost() > getCoin()) return;
        DECCoin(best->nextUpgradeCost());
        setItemLevel(truck, best->id, best->level + 1);
        // Has to follow each purchase, as the next bestUpgrade() goes by the items' levels.
        CMNUpdateItemLevel();
    }
}

std::vector<LevelPlayed> playSeason(int truck, int parts) {
    std::vector<LevelPlayed> played;
    for (int level = 1; level <= getTruckLevels(truck); ++level) {
        for (int subLevel = 1; subLevel <= parts; ++subLevel) {
            setReachLevel(truck, level);  // a lost level doesn't end the season
            CMNCfgOnLevelScreen(truck);
            // playLevel() does this again, but the upgrades are chosen by the orders and the goal
            // that are set here.
            GenerateOrderAndTargetGlobal(truck, level, subLevel);
            buyUpgrades(truck);
            played.push_back(playLevel(truck, level, subLevel));
        }
    }
    return played;
}
