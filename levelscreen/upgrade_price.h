#pragma once

struct Item;

// What the next upgrade costs the player now: coins as far as they go, and diamonds for the rest.
struct UpgradePrice {
    int coins = 0;
    int diamonds = 0;
    bool payable = false;  // or else `coins` is the full price
};

UpgradePrice upgradePrice(const Item&);
