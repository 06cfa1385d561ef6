/*
 * Numbers the stations and food layers of the Halloween kitchen and declares the plan and lines
 * its scene is built from.
 */
#pragma once

#include "trucks/kitchen/plan.h"

namespace halloween {
enum Id {
    RawSausages = 4, Dip = 5, Cheese = 6, Pans = 7, SausagePlates = 9,
    RawPumpkins = 12, Noodles = 13, Kiwi = 14, Sauce = 15, Ovens = 16, PumpkinPlates = 19,
    MocktailMachine = 22, Glasses = 23,
    Sponges = 26, CreamMachine = 28, Strawberries = 29, CakePlate = 30,
};
// Each layer has its own bit, so a plate's contents fit in one number: roast with cheese is 1 + 4
// = 5.
enum Layer : Layers {
    roast = 1, dip = 2, cheese = 4,
    baked = 8, noodles = 16, kiwi = 32, sauce = 64,
    drink = 128,
    bottom = 256, middle = 512, top = 1024, cream = 2048, strawberries = 4096,
};

extern const Plan plan;
extern const Line sausage;
extern const Line cake;
extern const Line pumpkin;
extern const Line mocktail;
}  // namespace halloween
