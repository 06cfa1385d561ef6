#include "trucks/kitchen/looks.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/t06_valentine/truck.h"

Looks valentine::looks() {
    constexpr Colour shutter{96, 84, 100, 120};
    Looks looks;
    looks.byHand = {
        backdrop("T6N_BG.png", Shape::Town, {244, 150, 170}, {196, 120, 140}, "🌹 ⛲ 💐 🦢 🌹", "💕 🎈 💘"),
        workTop("T6N_Base1.png", middle, Shape::Tiles, {186, 74, 104}),
        dustbin("T6N_DUSTBIN.png", {493, 2}, paint::pink),
        prop("T6N_BaseFlame.png", "🕯️", 30),
        prop("T6N_Kheru4.png", "🥄", 44, {14, 30}),
        character("VL_PC_Pan7*", {54, 54}, "🥄"),
        {"VL_PC_PanSpoonPour.png", {7, 34}, Shape::Panel, paint::dough},
        prop("T6NDNChocoStove5.png", "🥄", 46, {14, 24}),
        layer("T6N_MeatOven4.png", {140, 102}, shutter, {{0.1f, 0.3f}, {0.8f, 0.6f}}, Shape::Panel),
    };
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
    looks.rows = {
        {JuiceMaker, Shape::Blender, {}, Size{84, 124}},
        {Glasses, Shape::Goblet},
        RowLook{Batter, Shape::Bowl, paint::wood},
        {Sauce, Shape::Bowl, paint::china},
        {Blueberries, Shape::Bowl, paint::yellow},
        {Pans, Shape::Pan},
        {PancakePlates, Shape::Plate},
        {Oven, Shape::Oven, paint::steel, Size{140, 102}},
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
