#pragma once

#include "trucks/kitchen/plan.h"

namespace honolulu {
// A row with several places uses the ids that follow its first: Griller covers 9 to 11 and
// ChickenPlates starts at 12. A fourth place would run into the next row.
enum Id {
    RawChicken = 4, RiceCooker = 5, Rice = 6, Eggs = 7, Pineapple = 8, Griller = 9, ChickenPlates = 12,
    RawNoodles = 15, Sausages = 16, Broccoli = 17, NoodlePans = 18, NoodlePlates = 21,
    Juicer = 24, Glasses = 25,
    MusubiPan = 28, MusubiPlates = 29,
};
// One bit for each food, so that a plate's contents are a sum: noodles with sausage is 48.
enum Layer : Layers {
    chicken = 1, rice = 2, egg = 4, pineapple = 8,
    noodles = 16, sausage = 32, broccoli = 64,
    juice = 128,
    musubi = 256,
};

extern const Plan plan;
extern const Line noodleLine;
extern const Line chickenLine;
extern const Line musubiLine;
extern const Line juiceLine;
}  // namespace honolulu
