/*
 * Builds one record of drawn looks for this truck, from shapes, colours and signs. It covers
 * single pictures by file name, foods by ingredient and station rows by slot, so a change of name
 * or slot in stations.cpp must be followed here.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/standins/ware.h"
#include "trucks/t07_newyear/truck.h"

Looks newyear::looks() {
    constexpr Colour gold{232, 186, 72};
    Looks looks;
    // The last two are loose parts of larger stations: the spoon in the sauce and the sticks over
    // a working pan.
    looks.byHand = {
        withBunting(
            backdrop("T7N_BG.png", Shape::Town, {28, 32, 84}, {78, 74, 112}, "🍾 🎉 🕛 🥂 🎊", "🎇 ✨ 🎆"),
            gold),
        workTop("T7N_Base1.png", middle, Shape::Tiles, {58, 112, 132}),
        spoon("T7N_SKSauce3.png", {120, 150}, {78, 72}),
        prop("T7N_SHPan18.png", "🥢", 44, {64, 70}),
    };
    // Keys are the ingredients that the recipes combine, not finished dishes.
    looks.foods = {
        asDrink(drink, paint::orange, "🍊"),
        asPiece(prawns, "🍤").raw("🦐"),
        asDip(mayo, {255, 214, 70}, "Mayo"),
        asPiece(cucumber, "🥒"),
        asPiece(beef, "🥩").seared(),
        asDip(sauce, {250, 176, 36}, "🧀"),
        asPiece(eggplant, "🍆"),
        asPiece(noodles, "🍜"),
    };
    // A row is named by its first slot, so one entry serves all three pans.
    looks.rows = {
        {Jug, Shape::Jug},
        {Glasses, Shape::Goblet},
        {RawShrimps, Shape::Tray, paint::blue},
        {Pans, Shape::Pot, paint::steel, Size{104, 76}},
        {Mayo, Shape::Bowl, paint::blue},
        {Cucumbers, Shape::Bowl, paint::china},
        {ShrimpPlates, Shape::Plate, Colour{196, 226, 250}},
        {RawSteaks, Shape::Board},
        {Grills, Shape::Grill, {}, Size{116, 70}},
        {Sauce, Shape::Pot, paint::red},
        {Eggplants, Shape::Basket},
        {SteakPlates, Shape::Plate},
        RowLook{NoodlePan, Shape::Pot, paint::steel}.sign("🍜"),
        {Bowls, Shape::Plate, gold},
    };
    looks.unseen = {"T7N*", "T7_*"};
    return looks;
}
