/*
 * Numbers the stations and food layers, and declares the plan with its four lines.
 */
#pragma once

#include "trucks/kitchen/plan.h"

namespace mothersday {
// The gaps belong to further places of a row: Glasses + 2 is 27.
enum Id {
    RawMeat = 4, RawSoup = 5, Pineapple = 6, Cheese = 7, MeatGrills = 8, SoupPans = 11, MeatPlates = 14,
    RawBread = 17, Beef = 18, Cream = 19, BreadGrill = 20, BreadPlates = 21,
    Mixer = 24, Glasses = 25,
    WaffleMaker = 28, IceCream = 29, Strawberries = 30, WafflePlates = 31,
};
// One bit a layer, so sums stay unique: steak | soup | cheese is 176.
enum Layer : Layers {
    mixed = 1,
    baked = 2, iceCream = 4, strawberry = 8,
    steak = 16, soup = 32, pineapple = 64, cheese = 128,
    toast = 256, beef = 512, cream = 1024,
};

extern const Plan plan;
extern const Line drink;
extern const Line waffle;
extern const Line meat;
extern const Line bread;
}  // namespace mothersday
