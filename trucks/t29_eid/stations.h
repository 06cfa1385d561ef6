#pragma once

#include "trucks/kitchen/plan.h"

namespace eid {
enum Id {
    Jug = 4, Glasses = 5,
    KormaMaker = 8, Roti = 9, Tomatoes = 10, KormaPlates = 11,
    RawMeat = 14, Lemons = 15, Dip = 16, Chutney = 17, Grillers = 18, BBQPlates = 21,
    RawRice = 24, Onions = 25, SpringOnions = 26, KababMakers = 27, KababPlates = 30,
};
enum Layer : Layers {
    drink = 1,
    curry = 2, roti = 4, tomato = 8,
    meat = 16, lemon = 32, dip = 64, chutney = 128,
    rice = 256, onion = 512, springOnion = 1024,
};

// The jug has no time for its show in a tutorial, or with the booster that cooks at once.
constexpr float leastSecondsForShow = 1.5f;

extern const Plan plan;
extern const Line juice;
extern const Line korma;
extern const Line bbq;
extern const Line kabab;
}  // namespace eid
