/*
 * Names the stations and food layers that the coconut truck's plan, looks and scene share.
 */
#pragma once

#include "trucks/kitchen/plan.h"

namespace coconut {
// The gaps belong to a row's further places: Glasses takes 5, 6 and 7, so a new id must not fall
// there.
enum Id {
    Maker = 4, Glasses = 5,
    RawShrimp = 8, Rice = 9, Celery = 10, ShrimpMakers = 11, ShrimpPlates = 14,
    Meat = 17, Fish = 18, Onion = 19, Mayo = 20, Grills = 21, FishMeatPlates = 25,
};
// One bit each, so that a plate can hold a set of them.
enum Layer : Layers {
    water = 1, shrimp = 2, rice = 4, celery = 8,
    fish = 16, meat = 32, mayo = 64, onion = 128,
};

constexpr const char* makerPart = "T21N_Coconut_Maker";
constexpr int knifePart = 14;

extern const Plan plan;
extern const Line coconutWater;
extern const Line shrimps;
extern const Line fishAndMeat;
}  // namespace coconut
