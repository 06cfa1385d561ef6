/*
 * Gives the barbecue truck's stations their numbers and its foods their bits, and declares the
 * plan and the lines that the scene is built from.
 */
#pragma once

#include "trucks/kitchen/plan.h"

namespace bbq {
enum Id {
    RawVegetables = 4, Lemon = 5, Sauce = 6, VegGrill = 7, VegPlates = 10,
    RawChicken = 13, Mayonnaise = 14, RawBrinjal = 15, Stove = 16, ChickenGrill = 17, ChickenPlates = 20, Brinjal = 23,
    RawPizza = 26, Oven = 27, PizzaBowls = 28,
    SoupPot = 31, SoupBowls = 32,
};
// Each food has a bit of its own, so one value can hold a whole plate: chicken with mayonnaise is
// 8 + 32 = 40.
enum Layer : Layers {
    vegetables = 1, lemon = 2, sauce = 4,
    chicken = 8, brinjal = 16, mayonnaise = 32,
    pizza = 64,
    soup = 128,
};

// What the cook ladles the soup with, over the first bowl.
namespace ladle {
constexpr const char* handle = "T33N_Soup_Spoon.png";
constexpr const char* load = "T33N_Soup_SpoonPart.png";
constexpr const char* stream = "T33N_Soup_PourIMG.png";
constexpr const char* rising = "T33N_Soup_Bowl4.png";
}  // namespace ladle

constexpr Vec2 chickenGrill{422, 224}, vegGrill{985, 254};

extern const Plan plan;
extern const Line soupLine;
extern const Line chickenLine;
extern const Line vegLine;
extern const Line pizzaLine;
}  // namespace bbq
