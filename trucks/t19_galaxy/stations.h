/*
 * Gives the Galaxy party its station ids and food layers, and declares the plan and lines built
 * from them. Stations with several places take the ids that follow: Glasses + 2 is 7, just before
 * MeatPlate at 8, so a fourth glass would collide. Ids start with a capital and layers with a
 * small letter, which keeps Dip, the bowl, apart from dip, the food.
 */
#pragma once

#include "trucks/kitchen/plan.h"

namespace galaxy {
enum Id {
    JuiceMachine = 4, Glasses = 5,
    MeatPlate = 8, MeatStorage = 9, RiceStorage = 12, Dip = 15, Asparagus = 16, Griller = 17, RiceMaker = 18,
    RawDough = 19, Sauce = 20, Onion = 21, Fryers = 22, DoughPlates = 25,
    Oven = 28, CookiePlates = 29,
};
// Powers of two, so a plate's content is a sum without clashes: meat, rice, dip and asparagus make
// 2 + 4 + 8 + 16 = 30, which the recipes map to dish 504.
enum Layer : Layers {
    juice = 1,
    meat = 2, rice = 4, dip = 8, asparagus = 16,
    dough = 32, sauce = 64, onion = 128,
    cookie = 256,
};

// A const object in a namespace is private to its source file by default. The extern here, seen by
// the file that defines these, makes them reachable from the others.
extern const Plan plan;
extern const Line juiceLine;
extern const Line cookieLine;
extern const Line doughLine;
extern const Line meatLine;
}  // namespace galaxy
