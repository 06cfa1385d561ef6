/*
 * Gives the stations and food layers of the QV kitchen the numbers that its plan and its lines
 * share.
 */
#pragma once

#include "trucks/kitchen/plan.h"

namespace qv {
enum Id {
    Fridge = 4, SmoothieGlasses = 7, ChocoMaker = 10, Milk = 11,
    Juicer = 12, OrangeGlasses = 13,
    Grill = 16, BurgerPlates = 17, Fryer = 20, Fries = 21, RedSauce = 24, GreenSauce = 25,
    Jug = 26, Kiwi = 27, MocktailGlasses = 28,
    SlushMaker = 31, SlushGlasses = 32,
};
// Each layer is its own bit, so foods combine with |: patty | fries is 16 + 32 = 48. A new layer
// needs an unused power of two.
enum Layer : Layers {
    slushIce = 1, milk = 2, chocolate = 4, juice = 8,
    patty = 16, fries = 32, redSauce = 64, greenSauce = 128,
    mocktail = 256, kiwi = 512,
};

extern const Plan plan;
extern const Line raspberry;
extern const Line slush;
extern const Line smoothie;
extern const Line orangeJuice;
extern const Line burger;
}  // namespace qv
