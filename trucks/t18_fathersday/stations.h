/*
 * Gives the Father's Day party its shared numbers: an id for a station and one bit for a food
 * layer. The bits are powers of two, so several layers fit in one value, cake | bow being 3. Some
 * ids leave a gap behind them for further places: Ovens is 8 and CakePlates 11, so 9 and 10 stay
 * free. The plan and the four lines declared at the end are what the scene is built from.
 */
#pragma once

#include "trucks/kitchen/plan.h"

namespace fathersday {
enum Id {
    RawCake = 4, Bow = 5, Mustache = 6, Cream = 7, Ovens = 8, CakePlates = 11,
    RawMeat = 14, GreenSauce = 15, Pineapple = 16, MeatPans = 17, MeatPlates = 20,
    Orange = 23, Kiwi = 24, Blueberry = 25, FruitPlate = 26,
    DrinkJug = 27, Glasses = 28,
};
// A further layer needs the next free power of two, 2048. Two foods on one bit could not be told
// apart in a combined value.
enum Layer : Layers {
    cake = 1, bow = 2, mustache = 4, cream = 8,
    meat = 16, greenSauce = 32, pineapple = 64,
    orange = 128, kiwi = 256, blueberry = 512,
    juice = 1024,
};

extern const Plan plan;
extern const Line fruitLine;
extern const Line meatLine;
extern const Line cakeLine;
extern const Line drinkLine;
}  // namespace fathersday
