/*
 * Describes how the pictures of truck 31 look when they are drawn from shapes, colours and emoji.
 * Single pictures are listed by file name, foods by their layer and rows by their first station
 * id, so the names and ids have to match those in stations.cpp.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/t31_fathersday2/truck.h"

Looks fathersday2::looks() {
    // The same point as fryer in stations.cpp; the two must move together.
    constexpr Vec2 fryer{1075, 70};
    Looks looks;
    // The boxes of the locks are centred on the baskets they cover: 1088 + 20 and 89 + 20 give
    // 1108 and 109, the place of Baskets + 1.
    looks.byHand = {
        backdrop("T31N_BG.png", Shape::Town, {128, 200, 240}, {150, 208, 122}, "🌳 👔 🎈 🌳 ⚽"),
        workTop("T31N_Base1.png", middle, Shape::Counter, {214, 166, 114}),
        fixture("T31N_Churro_Fryer2.png", fryer, Shape::Fryer, paint::steel, {{980, -22}, {190, 176}}),
        fixture("T31N_Churro_Fryer#_#.png", {}, Shape::Pool, {206, 142, 38, 40}, {{-28, -22}, {56, 44}}),
        fixture("T31N_Churro_Fryer9.png", fryer, "🔒", {{1088, 89}, {40, 40}}),
        fixture("T31N_Churro_Fryer10.png", fryer, "🔒", {{1014, 62}, {40, 40}}),
        character("T31N_Juice_Mixer7.png", {44, 44}, "🍊"),
        character("T31N_Juice_Mixer8.png", {44, 44}, "🍊"),
        character("T31N_Juice_Mixer9.png", {44, 44}, "🍊"),
    };
    // One entry for each food layer that the recipes use.
    looks.foods = {
        asDrink(drink, paint::orange),
        asPiece(cream, "🍦").at(0.42f, 0.96f, 0.8f, 0.56f),
        asPiece(strawberry, "🍓"),
        asBits(churros, "🥖"),
        asSauce(chocolate, paint::cocoa, "🍫"),
        asPiece(gems, "🍬"),
        asPiece(cheese, "🧀"),
        asPiece(tikki, "🧆"),
        asPiece(fish, "🐟").seared().at(0.5f, 0.84f, 0.62f, 0.84f),
        asPiece(rice, "🍚").raw("🌾").at(0.5f, 0.32f, 0.6f, 0.8f),
    };
    // Each raw tray or bowl has the colour of the storage its food ends up in, such as violet for
    // RawRice and Rice.
    looks.rows = {
        RowLook{Mixer, Shape::Blender, {}, Size{120, 190}}.sign("🍊"),
        {Cream, Shape::Bowl, paint::pink},
        {Strawberries, Shape::Bowl, paint::green},
        {Glasses, Shape::Glass},
        {Dough, Shape::Board},
        RowLook{Baskets, Shape::Door, paint::china, Size{66, 60}}.within({{{0, 0}, {1, 1}}}),
        {Gems, Shape::Bowl},
        {Choco, Shape::Jug},
        {ChurroPlates, Shape::Plate},
        {RawTikki, Shape::Tray, paint::orange},
        {TikkiGrill, Shape::Grill},
        {Tikki, Shape::Tray, paint::orange, Size{106, 68}},
        {RawRice, Shape::Bowl, paint::violet},
        {RicePan, Shape::Pan},
        {Rice, Shape::Tray, paint::violet, Size{106, 68}},
        {RawFish, Shape::Tray, paint::blue},
        {FishGrill, Shape::Grill},
        {Fish, Shape::Tray, paint::blue, Size{106, 68}},
        {RawCheese, Shape::Tray, paint::green},
        {CheesePan, Shape::Fryer},
        {Cheese, Shape::Tray, paint::green, Size{106, 68}},
        {SizzlerPlate, Shape::Plate, Colour{158, 172, 196}, Size{150, 104}},
    };
    looks.unseen = {"T31N_*"};
    return looks;
}
