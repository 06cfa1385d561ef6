/*
 * Names the Carnival's places, foods and lines for its other files.
 */
#pragma once

#include "trucks/kitchen/plan.h"

namespace carnival {
// A row's places count up from its id: four sticks take 14 to 17, so BbqPlates starts at 18.
enum Id {
    Jug = 4, Glasses = 5,
    Fryer = 8, CornDogs = 9,
    Paneer = 12, Veg = 13, Sticks = 14, BbqPlates = 18,
    Beef = 21, Shells = 22, Chana = 23, Cabbage = 24, Pans = 25, TacosPlates = 28,
};
// One bit each, so that any mix of foods fits in one number.
enum Layer : Layers {
    lemonade = 1, cornDog = 2, paneer = 4, veg = 8,
    shell = 16, beef = 32, chana = 64, cabbage = 128,
};

extern const Plan plan;
extern const Line drink;
extern const Line cornDogs;
extern const Line tacos;
extern const Line kebab;
}  // namespace carnival
