/*
 * Gives the New Year truck's stations, food layers, plan and four cooking lines shared names.
 */
#pragma once

#include "trucks/kitchen/plan.h"

namespace newyear {
enum Id {
    Jug = 4, Glasses = 5,
    NoodlePan = 8, Bowls = 9,
    Pans = 12, ShrimpPlates = 15, RawShrimps = 18, Mayo = 19, Cucumbers = 20,
    Grills = 21, SteakPlates = 24, RawSteaks = 27, Sauce = 28, Eggplants = 29,
};
// Each layer is its own bit, so foods combine without clashing: prawns, mayo and cucumber make 2 +
// 4 + 8 = 14.
enum Layer : Layers {
    drink = 1, prawns = 2, mayo = 4, cucumber = 8, beef = 16, sauce = 32, eggplant = 64, noodles = 128,
};

extern const Plan plan;
extern const Line juice;
extern const Line shrimp;
extern const Line steak;
extern const Line noodle;
}  // namespace newyear
