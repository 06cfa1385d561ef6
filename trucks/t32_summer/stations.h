/*
 * Gives the truck's stations their ids and its food layers their bits, and declares the plan and
 * the lines that T32_SummerParty is set up from.
 */
#pragma once

#include "trucks/kitchen/plan.h"

namespace summer {
enum Id {
    DrinkMachine = 4, Glasses = 5,
    Fridge = 8, CandyPlates = 9,
    Watermelon = 12, Grapes = 13, FruitPlates = 14,
    RawFish = 17, Beans = 18, Chutney = 19, Grills = 20, FishPlates = 23,
    Potatoes = 26, Sauce = 27, Fryers = 28, FriesPlates = 31,
};
// One bit per layer, so layers combine by or: grilled | beans is 16 | 32 = 48.
enum Layer : Layers {
    coconut = 1,
    lolly = 2,
    melon = 4, grapes = 8,
    grilled = 16, beans = 32, chutney = 64,
    fried = 128, sauce = 256,
};

extern const Plan plan;
extern const Line drink;
extern const Line fruit;
extern const Line candy;
extern const Line fries;
extern const Line fish;
}  // namespace summer
