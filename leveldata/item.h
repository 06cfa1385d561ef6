#pragma once

#include <algorithm>
#include <string>
#include <vector>

// One thing in a truck's kitchen that the player owns and improves: a pan, a plate, a topping.
struct Item {
    int id = 0;
    std::string name;
    std::string picture;
    int unlockLevel = 0;  // the level of the truck that brings it

    // One entry per upgrade level; a list that means nothing for this item is empty.
    std::vector<int> upgradeCost;  // coins to reach that level
    std::vector<int> coins;        // what it adds to the price of a dish
    std::vector<int> cookTime;     // seconds
    std::vector<int> burnTime;     // seconds that cooked food may wait
    std::vector<int> count;        // places or portions

    int level = 0;  // below 1 the player doesn't own it

    bool owned() const { return level >= 1; }
    int highestLevel() const { return static_cast<int>(upgradeCost.size()); }
    bool canBeUpgraded() const { return owned() && level < highestLevel(); }
    int nextUpgradeCost() const { return canBeUpgraded() ? upgradeCost[static_cast<std::size_t>(level)] : 0; }

    // What the lists say now: 0 for an item that isn't owned, and the last entry past a list's end.
    int price() const { return entry(coins, level); }
    int cookSeconds() const { return entry(cookTime, level); }
    int burnSeconds() const { return entry(burnTime, level); }
    int places() const { return entry(count, level); }

    static int entry(const std::vector<int>& perLevel, int atLevel) {
        if (atLevel < 1 || perLevel.empty()) return 0;
        return perLevel[std::min(static_cast<std::size_t>(atLevel), perLevel.size()) - 1];
    }
};
