#pragma once

#include "trucks/kitchen/plan.h"

namespace halloween {
enum Id {
    RawSausages = 4, Dip = 5, Cheese = 6, Pans = 7, SausagePlates = 9,
    RawPumpkins = 12, Noodles = 13, Kiwi = 14, Sauce = 15, Ovens = 16, PumpkinPlates = 19,
    MocktailMachine = 22, Glasses = 23,
    Sponges = 26, CreamMachine = 28, Strawberries = 29, CakePlate = 30,
};

extern const Plan plan;
extern const Line sausage;
extern const Line cake;
extern const Line pumpkin;
extern const Line mocktail;
}  // namespace halloween
