#pragma once

#include "trucks/kitchen/plan.h"

namespace christmas {
// Each id is the first of its row, and a row with three places also uses the next two. CakeOvens
// therefore covers 7 to 9 and CakePlates starts at 10. The rows are packed without gaps, so
// another place in one of them would collide with the row that follows unless the later ids move
// up.
enum Id {
    Batter = 4, Cream = 5, Trees = 6, CakeOvens = 7, CakePlates = 10,
    CoffeeMachine = 13, Cups = 14, CupcakeOven = 17, CupcakePlates = 18,
    Dough = 21, Chips = 22, Sauce = 23, PizzaPans = 24, PizzaPlates = 27,
};
// Each food is a separate bit, so that a plate's contents fit in one number whatever order they
// came in: sponge, cream and trees are 4 + 8 + 16 = 28. A new food needs an unused power of two.
enum Layer : Layers { brew = 1, cupcakes = 2, sponge = 4, cream = 8, trees = 16, crust = 32, sauce = 64, chips = 128 };

// The extern matters: a const at namespace scope is otherwise private to its source file. As
// stations.cpp includes these declarations, its definitions become visible to the others.
extern const Plan plan;
extern const Line coffee;
extern const Line cupcake;
extern const Line cake;
extern const Line pizza;
}  // namespace christmas
