#pragma once

#include <vector>

struct Item;

// How one part of a level went for the chef.
struct LevelPlayed {
    int level = 0;
    int subLevel = 0;
    bool won = false;
    int reached = 0;  // of the goal
    int goal = 0;
};

// Plays one part of a level from its first customer to its result, as the running game would show it.
LevelPlayed playLevel(int truck, int level, int subLevel);

// Of the upgrades that are offered, the most useful for the level that is set. Null when there is none.
const Item* bestUpgrade(int truck);
// Buys them for as long as the coins last.
void buyUpgrades(int truck);

// The truck's levels in order, with so many of their parts, buying upgrades with what they paid.
std::vector<LevelPlayed> playSeason(int truck, int parts = 3);
