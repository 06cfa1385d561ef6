#pragma once

struct Item;

// How far the player has come over all trucks.

int getReachTruckGlobal();  // trucks unlocked, from the start of the play order to the first locked one
int getReachLevelGlobal();  // levels reached on all unlocked trucks together
int getTruckSubLevel(int truck, int level);  // how many of the level's parts are won
// The number of levels that a booster waits for. One that nobody ever gets waits for a million.
int getBoostUnlockLevel(int booster);
bool isBoosterLocked(int booster);

// Diamonds can stand in for the coins that the player is short of for a price; 0 when none are missing.
int getDiamondsForMissingCoins(int price);

// Whether the kitchen has something to improve; with money: something that the player can pay.
bool isUpgradeAvailable(int truck, bool withMoney);
// What all upgrades still cost that the reached levels offer, in all kitchens that the player has seen.
int getCoinsForAllUpgrades();

// Appliances cook and hold dishes, food is what the dishes are made of.
bool isFood(const Item&);

// For the running truck, as far as the reached level offers upgrades.
bool isItemUpgradeAvailable(int item);
// The level that offers an item's upgrade; never beyond the truck's last one.
int getUpgradeLevel(int item, int upgrade);
// Whether one is offered that the player can pay.
bool isApplienceUpgradeAvailable();
bool isFoodUpgradeAvailable();
// Of the upgrades offered so far, how many are done.
float getApplienceUpgradePercentage();
float getFoodUpgradePercentage();
