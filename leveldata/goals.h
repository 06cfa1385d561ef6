#pragma once

#include <string>

// What a level can ask for. LevelGoalType holds a target (coins, likes or dishes), then a limit (customers or seconds),
// then at most one restriction (dustbin, lost customer or burning).
namespace Goal {
enum Kind {
    Customers = 0,
    Coins = 1,
    NoDustbin = 2,
    NoLostCustomer = 3,
    NoBurning = 4,
    Likes = 5,
    Dishes = 6,
    Seconds = 7,
    Combo = 8,
};
}

std::string getGoalIconImageName(int kind);
// "20 Coins" or "Don’t use Dustbin", in the player's language.
std::string getGoalText(int kind, int amount);
