/*
 * Works out how the player can pay for an upgrade, covering missing coins with diamonds.
 */
#include "levelscreen/upgrade_price.h"

#include "foundation/progress/currencies.h"
#include "leveldata/item.h"
#include "leveldata/progress.h"

#include <algorithm>

UpgradePrice upgradePrice(const Item& item) {
    const int full = item.nextUpgradeCost();
    const int diamonds = getDiamondsForMissingCoins(full);
    // Too few diamonds for the shortfall leaves payable false.
    if (diamonds > getDiamond()) return {.coins = full};
    // With 300 coins for a price of 500, coins is 300.
    return {.coins = std::min(full, getCoin()), .diamonds = diamonds, .payable = true};
}
