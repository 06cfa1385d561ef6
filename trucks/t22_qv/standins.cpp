/*
 * Describes how the QV truck's pictures can be drawn from plain shapes, colours and emoji. looks()
 * collects pictures named by hand, foods keyed by layer, rows keyed by station, and a name
 * pattern, and returns them as one value.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/t22_qv/truck.h"

Looks qv::looks() {
    constexpr Colour berry{222, 48, 110}, ice{96, 206, 236};
    Looks looks;
    looks.byHand = {
        withBunting(backdrop("T22N_MainBG.png", Shape::Town, {74, 48, 132}, {120, 92, 160}, "🔊 🎸 🎤 🥁 🎹",
                             "🪩 🎶"),
                    paint::yellow),
        workTop("T22N_BaseParty1.png", middle, Shape::Tiles, {86, 150, 172}),
        {"T22N_ChocoMaker3.png", {10, 10}, Shape::Nothing},  // the bars would sink through a stand-in pot
        {"T22N_ChocoMaker4.png", {10, 10}, Shape::Nothing},
        {"T22N_ChocoMaker2.png", {84, 30}, Shape::Blob, {96, 102, 122}},  // the inside of the pot, and its stencil
        {"T22N_ChocoFrm#.png", {84, 30}, Shape::Blob, paint::cocoa},
        character("T22N_M_Milk.png", {100, 100}, "🥛"),
    };
    // The keys are the layers that the recipes combine. Patty and fries also get a raw look
    // because they are seen before they are cooked; chocolate names the picture it is sold as.
    looks.foods = {
        asDrink(slushIce, ice, "🧊"),
        asDrink(milk, paint::milk, "🥛"),
        asSauce(chocolate, paint::cocoa, "🍫").soldAs("T22N_CP_Chocolate.png"),
        asDrink(juice, paint::orange, "🍊"),
        asPiece(patty, "🍔").raw("🥩"),
        asPiece(fries, "🍟").raw("🥔"),
        asDip(redSauce, {226, 52, 44}, "🍅"),
        asDip(greenSauce, paint::green, "🌿"),
        asDrink(mocktail, berry, "🍓"),
        asPiece(kiwi, "🥝"),
    };
    // There is one entry for each row of the five lines in stations.cpp. RowLook is written out
    // where within() or sign() follows or a size is given. The empty braces hold the place of the
    // colour, so that the size can come after it.
    looks.rows = {
        {Jug, Shape::Jug},
        {MocktailGlasses, Shape::Goblet},
        {Kiwi, Shape::Bowl, paint::dough},
        RowLook{SlushMaker, Shape::Blender, {}, Size{100, 220}}.within({{{0, 0.42f}, {1, 0.58f}}}),
        {SlushGlasses, Shape::Goblet},
        {Fridge, Shape::Fridge},
        {SmoothieGlasses, Shape::Glass},
        RowLook{Milk, Shape::Bottle}.sign("Milk"),
        RowLook{ChocoMaker, Shape::Pot, paint::steel, Size{138, 100}}.sign("🍫"),
        RowLook{Juicer, Shape::Blender, {}, Size{104, 170}}.within({{{0, 0.25f}, {1, 0.75f}}}),
        {OrangeGlasses, Shape::Glass},
        {Grill, Shape::Grill},
        {BurgerPlates, Shape::Plate},
        {Fryer, Shape::Fryer},
        {Fries, Shape::Tray, paint::red},
        {RedSauce, Shape::Bowl, paint::china},
        {GreenSauce, Shape::Bowl, paint::china},
    };
    looks.unseen = {"T22N_*"};
    return looks;
}
