/*
 * Names the stations and food layers shared by the tables and the scene, and declares the tables
 * themselves. Station ids are plain numbers to which a copy's index is added, while layers are
 * bits that are joined into one set.
 */
#pragma once

#include "trucks/kitchen/plan.h"

namespace patrick {
// The gaps are reserved for copies of a station, which are reached by adding an index. Three
// glasses take 6 to 8, three roll plates 10 to 12, four stoves 19 to 22 and four breakfast plates
// 23 to 26. A fourth glass would get id 9 and collide with RollPan, so later ids have to move
// before a row gets more places.
enum Id {
    Mixer = 4, CreamCone = 5, Glasses = 6,
    RollPan = 9, RollPlates = 10,
    Akuri = 13, Pineapple = 14, Onions = 15, Tikkis = 16, Bread = 17, Olives = 18, Stoves = 19, BreakfastPlates = 23,
};
// Each value is a separate bit, so a set of layers is a sum that can be read back without doubt.
// Egg with bread is 8 + 16 = 24, which is dish 502, and a bun with onion and tikki is 64 + 128 +
// 256 = 448, dish 510. A new layer takes the next power of two, 512, and Layers has to be wide
// enough for it.
enum Layer : Layers {
    drink = 1, cream = 2,
    rolls = 4,
    // Egg and bun are the two bases and exclude each other: the tray of one is refused where the
    // other already lies. Bread and olives need egg, onion and tikki need bun, so either base has
    // two optional toppings and four possible sets, which gives the eight breakfast recipes.
    egg = 8, bread = 16, olives = 32, bun = 64, onion = 128, tikki = 256,
};

// A const object at namespace scope is private to its source file unless declared extern. The
// source file includes these declarations before its definitions, and that is what makes the four
// tables visible to the scene and the truck entry.
extern const Plan plan;
extern const Line shake;
extern const Line roll;
extern const Line breakfast;
}  // namespace patrick
