/*
 * Describes how the coconut truck's pictures can be drawn from plain shapes, colours and emoji.
 * looks() fills one value with pictures named by hand, foods keyed by layer, rows keyed by their
 * first station, and a name pattern. The keys come from stations.h, so a layer or row that changes
 * there has its look here.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/t21_coconut/truck.h"

Looks coconut::looks() {
    // Shared by pictures 4 and 14 and the board of the Maker row, so that they keep one size.
    constexpr Size nut{120, 110};
    Looks looks;
    looks.byHand = {
        backdrop("T21N_BG.png", Shape::Shore, {255, 190, 130}, {244, 218, 160}, "🌴 🥥 🛖 🌺 🌴",
                 "☀️ 🦜"),
        workTop("T21N_Base1.png", {568, 128}, Shape::Counter, {150, 170, 84}),
        character("T21N_Coconut_Maker4.png", nut, "🥥", 0.7f, {0.5f, 0.6f}),
        character("T21N_Coconut_Maker14.png", nut, "🔪", 0.55f, {0.6f, 0.9f}),
        character("T21N_I_CoconutMaker.png", {104, 104}, "🥥 🔪"),
    };
    looks.foods = {
        asDrink(water, {232, 244, 226}, "🥥"),
        asPiece(shrimp, "🍤").raw("🦐"),
        asPiece(rice, "🍚"),
        asPiece(celery, "🌿"),
        asPiece(fish, "🐟").seared().at(0.36f, 0.66f, 0.5f, 0.72f),
        asPiece(meat, "🍖").raw("🥩").at(0.68f, 0.68f, 0.42f, 0.62f),
        asDip(mayo, {255, 214, 70}, "Mayo").at(0.26f, 0.3f, 0.46f, 0.56f),
        asPiece(onion, "🧅").at(0.68f, 0.34f, 0.3f, 0.44f),
    };
    // RowLook is written out where a call such as within() follows, because a bare braced list has
    // no methods.
    looks.rows = {
        RowLook{Maker, Shape::Board, paint::wood, nut}.within({{{0, 0.14f}, {1, 0.56f}}}).sign(" "),
        {Glasses, Shape::Cup, paint::cocoa},
        RowLook{RawShrimp, Shape::Tray, paint::blue, Size{130, 220}}.within({{{0, 0.62f}, {1, 0.38f}}}),
        {Celery, Shape::Bowl, paint::china},
        {Rice, Shape::Bowl, paint::red},
        {ShrimpMakers, Shape::Pan},
        {ShrimpPlates, Shape::Plate, paint::pink},
        {Meat, Shape::Board},
        {Fish, Shape::Tray, paint::blue},
        {Mayo, Shape::Bowl, paint::yellow},
        {Onion, Shape::Basket},
        {Grills, Shape::Grill},
        {FishMeatPlates, Shape::Plate, paint::blue},
    };
    looks.unseen = {"T21N_*"};
    return looks;
}
