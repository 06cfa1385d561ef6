/*
 * Names the stations and food layers of the Chicken party and declares the plan and lines that the
 * scene and the truck use.
 */
#pragma once

#include "trucks/kitchen/plan.h"

namespace chicken {
// A row's further places take the numbers after its first, so gaps are in use: Grills covers 9 to
// 11 and ChickenPlates starts at 12.
enum Id {
    RawChicken = 4, Lemon = 5, Potato = 6, Celery = 7, Onion = 8, Grills = 9, ChickenPlates = 12,
    MeatPan = 15, MeatStorages = 16, Rice = 19, Broccoli = 20, MeatPlates = 21,
    Fryer = 24, PopcornPlates = 25,
    SoupMaker = 28, SoupCups = 29,
};
// One bit for each food, so a plate's contents are a sum: roast with lemon is 3. A new layer needs
// the next power of two.
enum Layer : Layers {
    roast = 1, lemon = 2, potato = 4, celery = 8, onion = 16,
    meat = 32, rice = 64, broccoli = 128,
    popcorn = 256,
    soup = 512,
};

extern const Plan plan;
extern const Line soupLine;
extern const Line popcornLine;
extern const Line chickenLine;
extern const Line meatLine;
}  // namespace chicken
