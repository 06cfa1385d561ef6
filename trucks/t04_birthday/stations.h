#pragma once

#include "trucks/kitchen/plan.h"

namespace birthday {
// A row with several places uses consecutive ids from the one named here. Ovens, CakePlates,
// Glasses, MeatPans and MeatPlates have three places each, so Ovens takes 7, 8 and 9 and
// CakePlates starts at 10. A new id must not fall into such a range.
enum Id {
    Batter = 4, Strawberries = 5, Candles = 6, Ovens = 7, CakePlates = 10,
    Juicer = 13, Glasses = 14,
    RawMeat = 17, Chips = 18, Chutney = 19, MeatPans = 20, MeatPlates = 23,
};
// Each layer is a separate bit, so that a plate's content can be one number: sponge with candles
// is 2 | 8 = 10. A further layer has to be the next power of two.
enum Layer : Layers { drink = 1, sponge = 2, strawberries = 4, candles = 8, roast = 16, chips = 32, chutney = 64 };

// A const at namespace scope is private to its source file by default. These extern declarations
// are what make the definitions in stations.cpp visible to others, so that file must include this
// header.
extern const Plan plan;
extern const Line juice;
extern const Line meat;
extern const Line cake;
}  // namespace birthday
