/*
 * Names the stations and food layers shared by the unicorn truck's scene, lines and looks.
 */
#pragma once

#include "trucks/kitchen/plan.h"

namespace unicorn {
// Gaps are reserved for further places of a station: Pans = 13 also uses 14 and 15, so the next
// free id is 16.
enum Id {
    DonutFryer = 4, Rainbows = 5, Horns = 6, DonutPlates = 7,
    RawNoodles = 10, Sausages = 11, Narutomaki = 12, Pans = 13, NoodlePlates = 16,
    RawRice = 19, Tikkis = 20, Eggs = 21, Cabbage = 22, TikkiFryer = 23, Makers = 24, BentoPlates = 27,
    Pot = 30, Glasses = 31,
};
enum Layer : Layers {
    ring = 1, rainbow = 2, horn = 4,
    noodles = 8, sausage = 16, narutomaki = 32,
    rice = 64, tikki = 128, egg = 256, cabbage = 512,
    lemonade = 1024,
};

extern const Plan plan;
extern const Line juice;
extern const Line noodle;
extern const Line donut;
extern const Line bento;
}  // namespace unicorn
