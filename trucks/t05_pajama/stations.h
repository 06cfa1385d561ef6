/*
 * Holds the numbers by which the truck's stations and foods are known, and declares the plan and
 * lines built from them. Ids tell places apart, while Layer values are bits that add up on a
 * plate, so the two kinds of number follow different rules.
 */
#pragma once

#include "trucks/kitchen/plan.h"

namespace pajama {
// Each value is the first Id of its row, and further places count up from it, so the gaps are in
// use. Grills = 13 with four places takes 13 to 16, which is why RawSausages starts at 17;
// TacoPlates runs from 21 to 24. Adding a place to a row means checking that it does not run into
// the next one.
enum Id {
    ShakeMachine = 4, Glasses = 5,
    Fryer = 8, Potatoes = 9, FriesPlates = 10,
    Grills = 13, RawSausages = 17, Cabbage = 18, Onions = 19, Sauce = 20, TacoPlates = 21,
};
// Each food is a separate power of two, so a plate's contents fit in one number and can be joined
// with |. Sausage with sauce is 4 | 32 = 36. A further food would take 64, as any value built from
// used bits would be mistaken for a mixture.
enum Layer : Layers { drink = 1, fries = 2, sausage = 4, cabbage = 8, onion = 16, sauce = 32 };

// The extern matters: a const at namespace scope is otherwise private to its own source file.
// stations.cpp has to include this header so that its definitions are visible to the other files.
extern const Plan plan;
extern const Line strawberryShake;
extern const Line frenchFries;
extern const Line tacos;
}  // namespace pajama
