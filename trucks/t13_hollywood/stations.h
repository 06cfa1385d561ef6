/*
 * Fixes the numbers that the truck's tables share, namely place ids and food bits, and announces
 * the tables themselves to the scene and to the truck entry.
 */
#pragma once

#include "trucks/kitchen/plan.h"

namespace hollywood {
// A name marks the first place of a row, and the further places take the numbers after it: Glasses
// is 5, 6 and 7, so Oven starts at 8. Grills, sauce makers, fryers and the three kinds of plate
// also take three numbers each. A fourth place in such a row would run into the next name, so the
// ids after it would have to move up.
enum Id {
    BeerMaker = 4, Glasses = 5,
    Oven = 8, CornPlates = 9,
    Bread = 12, Beef = 13, Mango = 14, Broccoli = 15, Grills = 16, SandwichPlates = 19,
    RawMeatballs = 22, Tomatoes = 23, Pasta = 24, SauceMakers = 25, Fryers = 28, MeatballPlates = 31,
};
// Each value is a bit of its own, so that foods can be joined with | and still be told apart. A
// new food must take the next free power of two, 512.
enum Layer : Layers {
    lager = 1,
    cobs = 2,
    toast = 4, beef = 8, mango = 16, broccoli = 32,
    // Meatballs with sauce give 64 + 128 = 192, dish 502; pasta makes it 448, dish 503.
    meat = 64, sauce = 128, pasta = 256,
};

// The extern is needed: a const object at namespace scope is otherwise private to its source file.
// stations.cpp includes this header before defining the tables, and so makes them visible to the
// scene and the truck entry.
extern const Plan plan;
extern const Line beer;
extern const Line corn;
extern const Line sandwich;
extern const Line meatball;
}  // namespace hollywood
