/*
 * Answers questions about progress from the saved levels, coins and diamonds and keeps nothing
 * itself. Most upgrade questions combine two tests: whether the reached level offers the upgrade,
 * and whether coins, with diamonds for the missing ones, can pay for it. The functions that take
 * only an item or a food flag speak of the running truck.
 */
#include "leveldata/progress.h"

#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/items.h"
#include "foundation/progress/trucks_progress.h"
#include "leveldata/truck_config.h"
#include "leveldata/trucks.h"

#include <algorithm>

namespace {

constexpr int coinsPerDiamond = 20;

bool isUnlocked(int truck) { return getTruckStatus(truck) == 1; }

// With enough coins the need is 0 diamonds, so this also holds for a player who has none.
bool canPay(int coins) { return getDiamond() >= getDiamondsForMissingCoins(coins); }

int levelOfUpgrade(int truck, int item, int upgrade) {
    // An upgrade set for level 40 of a truck with 30 levels is offered at level 30, so none stays
    // out of reach.
    return std::min(getItemUnlockLevel(truck, item, upgrade), getTruckLevels(truck));
}

bool isOffered(const Item& item, int upgrade, int truck = RunningTruck) {
    return levelOfUpgrade(truck, item.id, upgrade) <= getReachLevel(truck);
}

int coinsForUpgrades(int truck, const Item& item) {
    // Asked for by truck and id instead of read from item.level, since these items come straight
    // from the truck's tables.
    const int owned = getItemLevel(truck, item.id);
    if (owned < 1) return 0;
    int coins = 0;
    for (int upgrade = owned + 1; upgrade <= item.highestLevel(); ++upgrade) {
        // The cost of reaching a level stands one place lower in the list: from level 2, the next
        // cost is upgradeCost[2]. Upgrades not yet offered are left out.
        if (isOffered(item, upgrade, truck)) coins += item.upgradeCost[static_cast<std::size_t>(upgrade - 1)];
    }
    return coins;
}

bool isUpgradePayable(bool food) {
    for (int id = ItemStart; id <= ItemEnd; ++id) {
        const Item& item = CMNGetItemDetails(id);
        // Availability is tested before the price, because nextUpgradeCost gives 0 for an item
        // that can't be improved, and 0 can always be paid.
        if (isFood(item) == food && isItemUpgradeAvailable(id) && canPay(item.nextUpgradeCost())) return true;
    }
    return false;
}

float percentageDone(bool food) {
    int offered = 0;
    int done = 0;
    for (int id = ItemStart; id <= ItemEnd; ++id) {
        const Item& item = CMNGetItemDetails(id);
        if (!item.owned() || isFood(item) != food) continue;
        // Starts at 2, since level 1 is just owning the item. With upgrades 2 and 3 offered and
        // the item at level 2, one of two is done: 50 percent.
        for (int upgrade = 2; upgrade <= item.highestLevel(); ++upgrade) {
            if (!isOffered(item, upgrade)) continue;
            ++offered;
            if (item.level >= upgrade) ++done;
        }
    }
    // Nothing offered counts as all done, which also avoids dividing by zero.
    return offered == 0 ? 100 : 100.0f * static_cast<float>(done) / static_cast<float>(offered);
}

}  // namespace

int getReachTruckGlobal() {
    // Stops at the first locked truck; an unlocked one behind it isn't counted here, though
    // getReachLevelGlobal adds its levels. With none locked the result is the number of trucks.
    const auto locked = std::find_if_not(TruckSequence.begin(), TruckSequence.end(), isUnlocked);
    return static_cast<int>(locked - TruckSequence.begin());
}

int getReachLevelGlobal() {
    int levels = 0;
    for (const int truck : TruckSequence) {
        if (isUnlocked(truck)) levels += getReachLevel(truck);
    }
    return levels;
}

int getTruckSubLevel(int truck, int level) { return getNumberOfStar(truck, level); }

int getBoostUnlockLevel(int booster) {
    switch (booster) {
        case booster::instaServe:
            return 20;
        case booster::calmAll:
            return 1000000;
        case booster::noBurn:
            return 15;
        case booster::instaCook:
            return 19;
        case booster::lollipop:
            return 13;
        case booster::extraTime:
        case booster::extraCustomers:
        case booster::extraChance:
            return 1;
        case booster::doubleCoins:
            return 24;
        case booster::magicServe:
            return 14;
        default:
            // Keeps an unknown booster locked below 25000 levels.
            return 25000;
    }
}

// Compares with the levels of all unlocked trucks together, not with those of the running one.
bool isBoosterLocked(int booster) { return getReachLevelGlobal() < getBoostUnlockLevel(booster); }

int getDiamondsForMissingCoins(int price) {
    const int missing = price - getCoin();
    // Division rounds down, so 50 missing coins cost 2 diamonds; max makes even 5 missing coins
    // cost 1.
    return missing <= 0 ? 0 : std::max(1, missing / coinsPerDiamond);
}

bool isUpgradeAvailable(int truck, bool withMoney) {
    CMNCfgOnLevelScreen(truck);
    for (int id = ItemStart; id <= ItemEnd; ++id) {
        const Item& item = CMNGetItemDetailsWithTruck(id, truck);
        // The reached level plays no part here: an owned item below its highest level is enough,
        // unlike in isItemUpgradeAvailable.
        if (item.canBeUpgraded() && (!withMoney || canPay(item.nextUpgradeCost()))) return true;
    }
    return false;
}

int getCoinsForAllUpgrades() {
    int coins = 0;
    for (const int truck : TruckSequence) {
        if (!isUnlocked(truck)) continue;
        for (const Item& item : truckConfig(truck).tables().items) coins += coinsForUpgrades(truck, item);
    }
    return coins;
}

int getUpgradeLevel(int item, int upgrade) { return levelOfUpgrade(RunningTruck, item, upgrade); }

bool isFood(const Item& item) { return !item.coins.empty(); }

bool isItemUpgradeAvailable(int id) {
    const Item& item = CMNGetItemDetails(id);
    // It is the next upgrade that must be offered, not the one already owned.
    return item.canBeUpgraded() && isOffered(item, item.level + 1);
}

bool isApplienceUpgradeAvailable() { return isUpgradePayable(false); }

bool isFoodUpgradeAvailable() { return isUpgradePayable(true); }

float getApplienceUpgradePercentage() { return percentageDone(false); }

float getFoodUpgradePercentage() { return percentageDone(true); }
