/*
 * Describes how to draw the Carnival from plain shapes, colours and emoji instead of picture
 * files. Single pictures are matched by file name, foods by their layer bit and rows by their
 * first id, so names and ids here have to follow the ones used by the stations and the scene. The
 * function builds the whole set afresh and returns it by value.
 */
#include "engine/system.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/standins/ware.h"
#include "trucks/t20_carnival/truck.h"

namespace {

// Their clear boxes cover the whole plate, so that its rim takes taps, too.
StandIn cornDogOnPlate(int number) {
    // Each corn dog is shifted 36 to the right of the one before: numbers 1, 2 and 3 start at 0,
    // 36 and 72. The last box ends at 72 + 78 = 150, exactly the width of the drawing, so a fourth
    // would stick out.
    const float x = 36 * static_cast<float>(number - 1);
    return drawing(formatted("T20N_CornDog%d.png", number), {150, 84},
                   {{.box = {{x, 0}, {78, 84}}}, characterIn({{x + 14, 24}, {50, 50}}, "🌭")});
}

}  // namespace

Looks carnival::looks() {
    Looks looks;
    // Positions repeat those of the scene and the lines, so move them together. The plate's box is
    // centred on its position: 999 - 150 / 2 = 924 and 170 - 84 / 2 = 128.
    looks.byHand = {
        withBunting(backdrop("T20N_CLBGBack1.png", Shape::Scene, {88, 70, 160}, {70, 130, 110}, "🎪 🎠 🎡 🎢", "⭐ 🎈"),
                    paint::red),
        workTop("T20N_BackBase.png", {568, 256}, Shape::Dots, {226, 104, 96}),
        fixture("T20N_Grill1.png", {611, 135}, Shape::Grill, paint::iron, {{446, 92}, {320, 160}}),
        fixture("T20N_GrillLock.png", {611, 244}, "🔒", {{571, 140}, {70, 70}}),
        {"T20N_M_Grill.png", {104, 76}, Shape::Grill, paint::iron, "🍢"},
        prop("T20N_CLSDBalloon2.png", "🎈", 70),
        character("Seal.skel", {100, 100}, "🦭"),
        fixture("T20N_CornDogPlate.png", {999, 170}, Shape::Plate, paint::china, {{924, 128}, {150, 84}}),
        cornDogOnPlate(1),
        cornDogOnPlate(2),
        cornDogOnPlate(3),
    };
    looks.foods = {
        asDrink(lemonade, {250, 232, 110}, "🍋"),
        asPiece(cornDog, "🌭"),
        asPiece(shell, "🫓").soldAs("T20N_M_Tacos.png"),
        asPiece(beef, "🥩").seared().soldAs("T20N_M_Beef.png"),
        asBits(chana, "🫘"),
        asPiece(cabbage, "🥬"),
        asPiece(paneer, "🧀"),
        asPiece(veg, "🫑"),
    };
    looks.rows = {
        {Jug, Shape::Jug},
        {Glasses, Shape::Glass},
        {Fryer, Shape::Fryer},
        {CornDogs, Shape::Plate, paint::china, Size{150, 84}},
        {Pans, Shape::Pan},
        {TacosPlates, Shape::Plate, paint::yellow},
        {Beef, Shape::Tray},
        {Shells, Shape::Basket},
        {Chana, Shape::Bowl, paint::blue},
        {Cabbage, Shape::Bowl, paint::china},
        {Paneer, Shape::Bowl, paint::violet, Size{84, 70}},
        {Veg, Shape::Tray, paint::green},
        RowLook{Sticks, Shape::Slab, paint::dough, Size{68, 140}}.within({{{0.45f, 0}, {0.1f, 1}}}),
        {BbqPlates, Shape::Plate},
    };
    looks.unseen = {"T20N_*"};
    return looks;
}
