/*
 * Names the stations and food layers that the truck's lines, looks and scene code share.
 */
#pragma once

#include "trucks/kitchen/plan.h"

namespace dhuleti2 {
// The gaps leave room for rows: MisalPans covers 29 to 31, so MisalPlates starts at 32. Adding a
// place to a row must not run into the next id.
enum Id {
    Batter = 4, MalpuwaPan = 5, Rose = 6, MalpuwaPlates = 7,
    Jug = 10, Glasses = 11,
    HalwaMaker = 14, HalwaPlates = 15,
    RawGota = 18, Chutney = 19, GotaPans = 20, GotaPlates = 23,
    RawMisal = 26, SevOnion = 27, Lemon = 28, MisalPans = 29, MisalPlates = 32,
};
// Each flag is a bit of its own, so one number can hold a plate's contents: curry | lemon is 64 +
// 256 = 320.
enum Layer : Layers {
    pancake = 1, petals = 2,
    drink = 4,
    sweets = 8,
    fritters = 16, chutney = 32,
    curry = 64, sevOnion = 128, lemon = 256,
};

extern const Plan plan;
extern const Line malpuwa;
extern const Line misal;
extern const Line gota;
extern const Line halwa;
extern const Line jaljira;
}  // namespace dhuleti2
