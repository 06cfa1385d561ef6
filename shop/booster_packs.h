#pragma once

#include <span>

// Boosters are sold three at a time, for diamonds. Of most kinds the first three are a present.
struct BoosterPack {
    static constexpr int size = 3;

    int booster;
    const char* title;
    const char* description;
    int price;
    bool firstIsFree = false;
    int identity = 0;  // of its button, for the tutorial
};

std::span<const BoosterPack> boosterPacks();

bool isFree(const BoosterPack&);
// False when the diamonds don't suffice.
bool buy(const BoosterPack&);
