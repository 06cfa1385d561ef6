#pragma once

#include "trucks/kitchen/plan.h"

namespace beach {
enum Id {
    Jug = 4, Glasses = 5,
    Oven = 8, MoonFillPlates = 9,
    RawMarsh = 12, Biscuits = 13, Chocolate = 14, MarshGrills = 15, MarshPlates = 18,
    RawSausages = 21, Buns = 22, Cheese = 23, Cabbage = 24, MeatGrills = 25, HotDogPlates = 28,
};
enum Layer : Layers {
    juice = 1,
    pastry = 2,
    marshmallow = 4, biscuit = 8, chocolate = 16,
    bun = 32, sausage = 64, cheese = 128, cabbage = 256,
};

// The jug while it pours.
constexpr Vec2 jugLifted{1056, 385};
constexpr float jugTilted = -80;
constexpr Vec2 moonFillTray{1006, 165};
constexpr Vec2 marshGrill{201, 194};  // its locks and backs are pictures of the whole grill

extern const Plan plan;
extern const Line drink;
extern const Line moonFill;
extern const Line marsh;
extern const Line hotDog;
}  // namespace beach
