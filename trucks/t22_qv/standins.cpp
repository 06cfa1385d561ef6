#include "trucks/kitchen/looks.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/t22_qv/truck.h"

Looks qv::looks() {
    constexpr Colour berry{222, 48, 110}, ice{96, 206, 236};
    Looks looks;
    looks.byHand = {
        withBunting(backdrop("T22N_MainBG.png", Shape::Town, {74, 48, 132}, {120, 92, 160}, "🔊 🎸 🎤 🥁 🎹",
                             "🪩 🎶"),
                    paint::yellow),
        workTop("T22N_BaseParty1.png", middle, Shape::Tiles, {86, 150, 172}),
        prop("T22N_PipeTop.png", "🍊", 26),
    };
    looks.foods = {
        asDrink(slushIce, ice, "🧊"),
        asDrink(milk, paint::milk, "🥛").soldAs("T22N_M_Milk.png"),
        asSauce(chocolate, paint::cocoa, "🍫").raw("🍫").soldAs("T22N_CP_Chocolate.png"),
        asDrink(juice, paint::orange, "🍊"),
        asPiece(patty, "🍔").raw("🥩"),
        asPiece(fries, "🍟").raw("🥔"),
        asDip(redSauce, {226, 52, 44}, "🍅"),
        asDip(greenSauce, paint::green, "🌿"),
        asDrink(mocktail, berry, "🍓"),
        asPiece(kiwi, "🥝"),
    };
    looks.rows = {
        {Jug, Shape::Jug},
        {MocktailGlasses, Shape::Goblet},
        {Kiwi, Shape::Bowl, paint::dough},
        RowLook{SlushMaker, Shape::Blender, {}, Size{100, 220}}.within({{{0, 0.42f}, {1, 0.58f}}}),
        {SlushGlasses, Shape::Cup},
        {Fridge, Shape::Fridge},
        {SmoothieGlasses, Shape::Glass},
        RowLook{Milk, Shape::Bottle}.sign("Milk"),
        {ChocoMaker, Shape::Pot, paint::steel},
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
