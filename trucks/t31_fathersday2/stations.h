/*
 * Numbers the stations of the fathersday2 kitchen and its food layers, and declares the plan and
 * the three lines that T31_FathersDay builds from.
 */
#pragma once

#include "trucks/kitchen/plan.h"

namespace fathersday2 {
enum Id {
    Mixer = 4, Glasses = 5, Strawberries = 8, Cream = 9,
    Dough = 10, Baskets = 11, Gems = 14, Choco = 15, ChurroPlates = 16,
    RawRice = 19, RawFish = 20, RawTikki = 21, RawCheese = 22,
    RicePan = 23, FishGrill = 24, TikkiGrill = 25, CheesePan = 26,
    Rice = 27, Fish = 28, Tikki = 29, Cheese = 30, SizzlerPlate = 31,
};
// One bit per layer, so a set of layers fits in one number: rice | cheese is 64 + 128 = 192.
enum Layer : Layers {
    drink = 1, strawberry = 2, cream = 4,
    churros = 8, chocolate = 16, gems = 32,
    rice = 64, cheese = 128, tikki = 256, fish = 512,
};

extern const Plan plan;
extern const Line juice;
extern const Line churro;
extern const Line sizzler;
}  // namespace fathersday2
