/*
 * Holds the names that the pool tables share: ids that tell stations apart, bits that tell foods
 * apart, and the finished tables themselves. Rows in stations.cpp point at one another through the
 * ids and describe the contents of a plate through the bits. The scene takes the tables from here
 * to build its stations.
 */
#pragma once

#include "trucks/kitchen/plan.h"

namespace pool {
// An id stands for one place, not one row. Rows with three places use the id given and the next
// two, so Glasses takes 5, 6 and 7 and RawSausages can only begin at 8. Baskets, SausagePlates,
// Ovens, BreadPlates and DonutPlates work the same way. Giving a row one more place means moving
// the ids after it, or two stations would share a number.
enum Id {
    DrinkMaker = 4, Glasses = 5,
    RawSausages = 8, Tomato = 9, Spinach = 10, Baskets = 11, SausagePlates = 14,
    RawBread = 17, Meat = 18, Cheese = 19, Ovens = 20, BreadPlates = 23,
    DonutFryer = 26, Strawberries = 27, DonutPlates = 28,
};
// Every food has a bit of its own, so the contents of a plate are an or of these values and the
// order of adding is lost. A donut with strawberry is 128 | 256 = 384, which the donut recipes map
// to dish 511. A new food must take the next unused power of two, and Layers must be wide enough
// for it: 256 already needs more than eight bits.
enum Layer : Layers {
    smoothie = 1,
    sausage = 2, tomato = 4, spinach = 8,
    bread = 16, meat = 32, cheese = 64,
    doughRing = 128, strawberry = 256,
};

// A const object at namespace scope is private to its own source file unless declared extern
// first. These declarations, included by stations.cpp, are what let other files link to the
// tables.
extern const Plan plan;
extern const Line drink;
extern const Line potatoSausage;
extern const Line donut;
extern const Line meatBread;
}  // namespace pool
