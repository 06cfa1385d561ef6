#pragma once

#include "trucks/kitchen/plan.h"

namespace easter {
enum Id {
    Chocolate = 4, Meat = 5, CarrotGrill = 6, CarrotPlates = 7,
    RawFish = 10, Egg = 11, Cabbage = 12, Rice = 13, RiceCooker = 14, FishGrills = 15, FishPlates = 18,
    Oven = 24, Cream = 25, CakePlates = 26,
    CoffeeMaker = 29, Cups = 30, Marshmallows = 33,
};
enum Layer : Layers {
    carrots = 1, chocolate = 2, meat = 4,
    grilled = 8, egg = 16, cabbage = 32, rice = 64,
    baked = 128, cream = 256,
    drink = 512, marshmallows = 1024,
};

constexpr const char* carrotFlames = "T28N_CarrotGrill4.png";
constexpr const char* fishFlames = "T28N_FishGrill3.png";
constexpr const char* pourCup = "T28N_CoffeeActionCup1.png";

// They die down to `dim` and flare up again, at a pace that is drawn from these seconds.
Act flames(int dim, float least, float most);

extern const Plan plan;
extern const Line cake;
extern const Line carrot;
extern const Line coffee;
extern const Line fish;
}  // namespace easter
