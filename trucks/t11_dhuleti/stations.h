/*
 * Gives the stations, food layers and tables of this truck the names that its scene and truck
 * entry share.
 */
#pragma once

#include "trucks/kitchen/plan.h"

namespace dhuleti {
// An id marks the first place of a row, and further places count up from it, so the gaps between
// the numbers are taken.
enum Id {
    // The ghughra plates use 6, 7 and 8. KachoriPan is 9, so a fourth plate would clash with it.
    GhughraFryer = 4, Sauce = 5, GhughraPlates = 6,
    // The kachori plates fill 12 to 14, right up to VadaPans at 15.
    KachoriPan = 9, TomatoDip = 10, Dahi = 11, KachoriPlates = 12,
    // The pans take 15 to 17 and the plates 23 to 25.
    VadaPans = 15, RawVadas = 18, GreenSauce = 19, Pomegranate = 20, Tamarind = 21, Coriander = 22, VadaPlates = 23,
};
// Each layer is a separate power of two, so that any mix on a plate has its own sum. The highest
// is 512, which means Layers needs at least ten bits.
enum Layer : Layers {
    pastry = 1, sauce = 2,
    puff = 4, tomatoDip = 8, dahi = 16,
    vada = 32, greenSauce = 64, pomegranate = 128, tamarind = 256, coriander = 512,
};

// A const global is private to its source file by default. These extern declarations make the four
// tables visible elsewhere, provided the file defining them includes this header.
extern const Plan plan;
extern const Line ghughra;
extern const Line kachori;
extern const Line dahiVada;
}  // namespace dhuleti
