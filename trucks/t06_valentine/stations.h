#pragma once

#include "trucks/kitchen/plan.h"

namespace valentine {
enum Id {
    Batter = 4, Blueberries = 5, Sauce = 6, Pans = 7, PancakePlates = 10,
    Dough = 13, Gems = 14, ChocoStorage = 15, ChocoMaker = 16, Fryers = 17, DonutPlates = 20,
    Oven = 26, MeatPlates = 27,
    JuiceMaker = 30, Glasses = 31,
};
enum Layer : Layers { drink = 1, stack = 2, sauce = 4, berries = 8, roast = 16, ring = 32, chocolate = 64, gems = 128 };

constexpr ItemId panItem{0};

// The ladle pours three puddles into a pan. In parts of the cooking time: one of them, and the way to the next.
constexpr float pouring = 0.5f / 3, toNextPuddle = 0.05f;

// The pictures that chocolate goes through: it melts, and then it bubbles.
constexpr const char* meltingPictures = "T6NDNChocoMeltFrm%d.png";
constexpr const char* bubblingPictures = "T6NDNChocoFrm%d.png";
constexpr int meltingFrames = 44, bubblingFrames = 9;

extern const Plan plan;
extern const Line juice;
extern const Line pancake;
extern const Line meatOven;
extern const Line meat;
extern const Line donut;
extern const Line choco;
}  // namespace valentine
