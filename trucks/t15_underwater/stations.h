/*
 * Names the stations and food layers that the underwater truck's lines share. Stations are plain
 * ids, while each layer is a separate bit, so a single number can hold everything lying on one
 * plate.
 */
#pragma once

#include "trucks/kitchen/plan.h"

namespace underwater {
enum Id {
    Bread = 4, Cheese = 5, Salmon = 6, SalmonMaker = 7, Grillers = 8, ShipsPlates = 11,
    Stars = 17, Fish = 18, Octopuses = 19, MixDishPlate = 20,
    Chickpeas = 21, Makers = 22, Salad = 25, Broccoli = 26, Capsicum = 27, LemonyPlates = 28,
    MocktailMachine = 31, Glasses = 34,
};
enum Layer : Layers {
    bread = 1, salmon = 2, cheese = 4,
    star = 8, fish = 16, octopus = 32,
    hummus = 64, salad = 128, broccoli = 256, capsicum = 512,
    drink = 1024,
};

extern const Plan plan;
extern const Line mocktail;
extern const Line ships;
extern const Line shipsSalmon;
extern const Line mixDish;
extern const Line lemony;
}  // namespace underwater
