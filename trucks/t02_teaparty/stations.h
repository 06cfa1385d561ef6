/*
 * Names the stations and food layers of the tea party and declares its plan and lines, which
 * stations.cpp defines.
 */
#pragma once

#include "trucks/kitchen/plan.h"

namespace teaparty {
// Gaps leave room for rows with several places: Cups is 5 and its places are 5, 6 and 7, so the
// next id is 8.
enum Id {
    TeaPot = 4, Cups = 5, Oven = 8, SandwichPlates = 9,
    Meat = 12, Cabbage = 13, BurgerBread = 14, BurgerPans = 15, BurgerPlates = 18,
    Sausages = 21, Buns = 22, Pickles = 23, Cream = 24, HotDogPans = 25, HotDogPlates = 28,
};
// Each layer is one bit, so a plate's content is a sum: bread, patty and cabbage give 4 + 8 + 16 =
// 28. A new layer must take the next free power of two.
enum Layer : Layers {
    drink = 1, toast = 2,
    bread = 4, patty = 8, cabbage = 16,
    bun = 32, sausage = 64, cream = 128, pickle = 256,
};

// These extern declarations also give the constants external linkage. Without them, a const in
// stations.cpp would be visible in that file alone.
extern const Plan plan;
extern const Line tea;
extern const Line sandwich;
extern const Line burger;
extern const Line hotDog;
}  // namespace teaparty
