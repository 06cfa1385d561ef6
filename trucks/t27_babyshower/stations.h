/*
 * Names the station ids and the food layers of the baby shower's lines. A layer is a single bit,
 * so what lies on a plate adds up to one number: jelly | grapes is 2 + 8 = 10.
 */
#pragma once

#include "trucks/kitchen/plan.h"

namespace babyshower {
enum Id {
    JuiceMachine = 4, Glasses = 5,
    Jelly = 8, Pineapple = 9, Grapes = 10, FruitPlate = 11,
    RawTiki = 12, Waffles = 13, IceCream = 14, Blueberries = 15, Strawberries = 16, Makers = 17, WafflePlates = 20,
    RawDonuts = 23, Cream1 = 24, Cream2 = 25, Fryers = 26, DonutPlates = 29,
};
enum Layer : Layers {
    drink = 1,
    jelly = 2, pineapple = 4, grapes = 8,
    halves = 16, tiki = 32, iceCream = 64, blueberries = 128, strawberries = 256,
    fried = 512, cream1 = 1024, cream2 = 2048,
};

extern const Plan plan;
extern const Line juice;
extern const Line waffle;
extern const Line donut;
extern const Line fruit;
}  // namespace babyshower
