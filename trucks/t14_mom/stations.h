/*
 * Gives the numbers by which the truck's code names its stations and food layers, and declares the
 * plan with its four lines.
 */
#pragma once

#include "trucks/kitchen/plan.h"

namespace mom {
// The gaps are in use: a row with several places counts on from its first id, so Ovens covers 7, 8
// and 9 and PiePlates starts at 10. Adding a place to a row means there must be a free number
// after it.
enum Id {
    Dough = 4, Jam = 5, Blueberries = 6, Ovens = 7, PiePlates = 10,
    Batter = 13, Strawberries = 14, ChocoBowls = 15, ChocoPan = 18, Pans = 19, SkewerPlates = 22,
    Fryer = 25, WontonPlates = 26,
    DrinkMachine = 29, Glasses = 30,
};
// Each layer is a bit of its own, so a plate's content is a sum that shows what is on it whatever
// the order: crust, jam and blueberries give 1 + 2 + 4 = 7. A new layer needs the next power of
// two, and the type Layers must have room for it.
enum Layer : Layers {
    crust = 1, jam = 2, blueberries = 4,
    pancakes = 8, chocolate = 16, strawberry = 32,
    wontons = 64,
    pudding = 128,
};

// The extern is needed because a const object at namespace level is otherwise private to its
// source file. stations.cpp includes this header, so its definitions can be reached from the other
// files.
extern const Plan plan;
extern const Line drink;
extern const Line pie;
extern const Line skewer;
extern const Line wonton;
}  // namespace mom
