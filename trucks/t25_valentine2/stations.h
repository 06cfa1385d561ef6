/*
 * Gives the stations and food layers of this kitchen their numbers and declares its tables, so
 * that the rows, the tutorials and the scene all speak of the same things.
 */
#pragma once

#include "trucks/kitchen/plan.h"

namespace valentine2 {
// The gaps are taken: a group with several places uses the numbers after its first. CupcakePlates
// = 5 covers 5 to 7, so JuiceMachine is 8, and WaffleMakers = 16 covers 16 to 18. Adding a place
// to a group means moving the Ids that follow it.
enum Id {
    CupcakeOven = 4, CupcakePlates = 5, JuiceMachine = 8, JuiceGlasses = 9,
    Batter = 12, Strawberries = 13, Cream = 14, Chocolate = 15, WaffleMakers = 16, WafflePlates = 19,
    RawPies = 22, RawCookies = 23, PieOven = 24, Jam = 25, PiePlates = 26, CookiePlates = 28,
};
// Each value is one bit, so a plate's contents can be joined with | and compared as one number:
// waffle | chocolate | cream is 4 + 8 + 16 = 28. A new layer has to take the next free bit, 512,
// and fit into Layers.
enum Layer : Layers {
    cupcake = 1, juice = 2,
    waffle = 4, chocolate = 8, cream = 16, strawberries = 32,
    pie = 64, jam = 128, cookie = 256,
};

// Constants at namespace scope are private to their source file by default; these extern
// declarations, seen before the definitions, are what make them visible elsewhere.
extern const Plan plan;
extern const Line cupcakes;
extern const Line cookies;
extern const Line pies;
extern const Line waffles;
}  // namespace valentine2
