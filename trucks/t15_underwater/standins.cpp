/*
 * Builds the table of shapes, colours and emoji that pictures the underwater kitchen: scenery by
 * file name, foods by flag, stations by row. Nothing is drawn here; each call fills a fresh Looks
 * and returns it by value.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/t15_underwater/truck.h"

Looks underwater::looks() {
    // One size shared by the Fish, Octopuses and Stars rows keeps the three equal; MixDishPlate,
    // which receives them, sets no size of its own.
    constexpr Size saucer{72, 56};
    Looks looks;
    looks.byHand = {
        backdrop("T15N_BGBack.png", Shape::Deep, {52, 156, 206}, {222, 200, 146}, "🪸 ⚓ 🐚 🌿 🪸",
                 "🪼 🫧"),
        workTop("T15N_Base1.png", {632, 43}, Shape::Counter, {84, 134, 150}),
        character("T15N_BGFish.png", {44, 36}, "🐠"),
        character("Crab light.skel", {80, 70}, "🦀"),
    };
    // Hummus has a second emoji for its raw state, since in stations.cpp it starts as Chickpeas
    // and becomes hummus through Makers.
    looks.foods = {
        asPiece(bread, "🥖"),
        asPiece(salmon, "🍣"),
        asPiece(cheese, "🧀"),
        asPiece(fish, "🐟"),
        asPiece(octopus, "🐙"),
        asPiece(star, "⭐"),
        asPiece(hummus, "🦀").raw("🫘"),
        asPiece(salad, "🥗"),
        asPiece(broccoli, "🥦"),
        asPiece(capsicum, "🌶️"),
        asDrink(drink, {70, 200, 240}, "🧊").on("T15N_Mocktail_Glass5.png"),
    };
    // Rows are named by their first station only: Grillers + 1 and Grillers + 2 have no entry
    // here.
    looks.rows = {
        {MocktailMachine, Shape::Machine, paint::blue},
        {Glasses, Shape::Glass},
        {Grillers, Shape::Grill},
        {ShipsPlates, Shape::Plate},
        {Bread, Shape::Basket},
        {Cheese, Shape::Bowl, paint::red},
        {Salmon, Shape::Tray},
        {SalmonMaker, Shape::Machine, paint::pink},
        {Fish, Shape::Plate, paint::dough, saucer},
        {Octopuses, Shape::Plate, paint::dough, saucer},
        {Stars, Shape::Plate, paint::dough, saucer},
        {MixDishPlate, Shape::Plate},
        {Makers, Shape::Pot, paint::steel},
        {LemonyPlates, Shape::Plate},
        {Chickpeas, Shape::Basket},
        {Salad, Shape::Bowl, paint::dough},
        {Broccoli, Shape::Bowl, paint::yellow},
        {Capsicum, Shape::Bowl, paint::green},
    };
    looks.unseen = {"T15N_*"};
    return looks;
}
