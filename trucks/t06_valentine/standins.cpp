/*
 * Fills one Looks value with drawn substitutes for the truck's pictures and returns it. Single
 * pictures are keyed by file name, foods by their layer and rows by the id of their first place,
 * while two name patterns go into unseen. The layers and ids come from stations.h, so the lists
 * must follow the enums there.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/ware.h"
#include "trucks/t06_valentine/truck.h"

Looks valentine::looks() {
    // The locked oven has no picture of its own: it is the back and the shut door. So the padlock is on the back,
    // and an oven in use hides it behind its roast or its open door.
    constexpr Size oven{140, 102};
    // The whole oven spans x 0 to 140 and y 20 to 122. The window is derived from the Oven shape's
    // bed, so padlock and roast follow if oven is resized.
    const Rect whole{{0, 20}, oven}, window = partOf(whole, wareOf(Shape::Oven).bed);
    // The steel oven stays the same in each state; only the character on it and its place differ.
    const auto ovenWith = [&](const char* character, Rect where) {
        return Marks{{Shape::Oven, whole, paint::steel}, characterIn(where, character)};
    };
    Looks looks;
    looks.byHand = {
        backdrop("T6N_BG.png", Shape::Town, {244, 150, 170}, {196, 120, 140}, "🌹 ⛲ 💐 🦢 🌹", "💕 🎈 💘"),
        workTop("T6N_Base1.png", middle, Shape::Tiles, {186, 74, 104}),
        dustbin("T6N_DUSTBIN.png", {493, 2}, paint::pink),
        prop("T6N_BaseFlame.png", "🕯️", 30),
        spoon("T6N_Kheru4.png", {120, 160}, {62, 102}),
        character("VL_PC_Pan7*", {54, 54}, "🥄"),
        {"VL_PC_PanSpoonPour.png", {7, 34}, Shape::Panel, paint::dough},
        spoon("T6NDNChocoStove5.png", {120, 150}, {66, 70}),
        drawing("T6N_MeatOven1.png", oven, ovenWith("🔒", centred(window.centre(), {40, 36}))),
        drawing("T6N_MeatOven2.png", oven, moved(ovenWith("🍖", window), {-27, -6})),
        drawing("T6N_MeatOven3.png", oven, ovenWith("🍖", centred({21, 107}, {36, 30}))),
        drawing("T6N_MeatOven4.png", oven, {{Shape::Door, whole, paint::iron}}),
    };
    // One entry for each of the eight layers.
    looks.foods = {
        asDrink(drink, {236, 52, 84}, "🍒"),
        asPiece(stack, "🥞").raw(paint::dough),
        asDip(sauce, {214, 36, 64}, "🍓"),
        asPiece(berries, "🫐"),
        asPiece(roast, "🍖"),
        asPiece(ring, "🥯"),
        asSauce(chocolate, paint::cocoa, "🍫"),
        asBits(gems, "🍬"),
    };
    // Each id of the enum appears once. Second and third places, such as Pans + 1, get no entry of
    // their own.
    looks.rows = {
        {JuiceMaker, Shape::Blender, {}, Size{84, 124}},
        {Glasses, Shape::Goblet},
        RowLook{Batter, Shape::Bowl, paint::wood},
        {Sauce, Shape::Bowl, paint::china},
        {Blueberries, Shape::Bowl, paint::yellow},
        {Pans, Shape::Pan},
        {PancakePlates, Shape::Plate},
        {Oven, Shape::Oven, paint::steel, oven},
        {MeatPlates, Shape::Plate, Colour{200, 230, 214}},
        {Dough, Shape::Board},
        {Fryers, Shape::Fryer, {}, Size{116, 66}},
        {Gems, Shape::Bowl, paint::violet},
        {ChocoStorage, Shape::Tray, paint::china},
        RowLook{ChocoMaker, Shape::Pot, paint::steel}.sign("🍫"),
        {DonutPlates, Shape::Plate, Colour{255, 214, 226}},
    };
    looks.unseen = {"T6N*", "VL_PC_*"};
    return looks;
}
