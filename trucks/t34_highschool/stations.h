/*
 * Numbers the stations and food bits of the high-school truck and declares its plan and lines.
 */
#pragma once

#include "trucks/kitchen/plan.h"

namespace highschool {
// Further places take the numbers after a row's first: Pans are 15, 16 and 17, so HotDogPlates
// can't start before 18.
enum Id {
    Blender = 4, Glasses = 5, Lemon = 31, Straws = 32,
    RawSausages = 9, Pickles = 10, Chips = 11, Dough = 12, Oven = 13, Bread = 14, Pans = 15, HotDogPlates = 18,
    RawBagels = 21, Cheese = 22, Cabbage = 23, Steamers = 24, BagelPlates = 27,
    Sauce = 8, WaffleMachine = 30, WafflePlates = 33,
};
enum Layer : Layers {
    juice = 1, lemon = 2, straw = 4,
    bread = 8, sausage = 16, pickles = 32, chips = 64,
    bagel = 128, cheese = 256, cabbage = 512,
    waffle = 1024, sauce = 2048,
};

extern const Plan plan;
extern const Line waffleLine;
extern const Line hotDogLine;
extern const Line juiceLine;
extern const Line bagelLine;
}  // namespace highschool
