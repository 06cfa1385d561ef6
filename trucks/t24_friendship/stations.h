/*
 * Names the Friendship kitchen's stations and food layers. Station numbers leave gaps because a
 * row's further places use the ids after its first: WaffleIrons covers 7 to 9.
 */
#pragma once

#include "trucks/kitchen/plan.h"

namespace friendship {
enum Id {
    Dough = 4, Strawberries = 5, IceCream = 6, WaffleIrons = 7, WafflePlates = 10,
    RawTikki = 13, Mayo = 14, Spinach = 15, TikkiPans = 16, TikkiPlates = 19,
    JuiceTaps = 22, Glasses = 25, Ovens = 28, PancakePlates = 31,
};
enum Layer : Layers {
    juice = 1, cake = 2,
    patty = 4, mayo = 8, spinach = 16,
    wafer = 32, strawberry = 64, iceCream = 128,
};

extern const Plan plan;
extern const Line tikki;
extern const Line waffle;
extern const Line pancake;
extern const Line drink;
}  // namespace friendship
