/*
 * Describes how the Winter kitchen is drawn without its pictures. The result has four parts:
 * single pictures described by hand, a look for each food layer, a ware for each row of stations,
 * and a pattern for names left undrawn. Foods use the layer bits and rows the station ids that the
 * kitchen's lines use too, so a new layer or row needs its entry here as well.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/t01_winter/truck.h"

Looks winter::looks() {
    // Shared by the stream from the ladle and the drink in the glass, so that both have the same
    // blue.
    constexpr Colour ice{84, 182, 246};
    Looks looks;
    // T0_DecoL4.png draws nothing but keeps the 300 by 280 size of T0_DecoL2.png, because the
    // scenery puts both at the same point and the tree is already drawn by the latter. The
    // dustbin's {1022, 332} is also the point where the scenery places it.
    looks.byHand = {
        backdrop("T0_BG.png", Shape::Scene, {92, 168, 236}, {244, 249, 255}, "🌲 🏠 🌲 ⛄ 🌲", "❄️"),
        workTop("T0_Base1.png", middle, Shape::Counter, {126, 168, 206}),
        dustbin("T0_Dustbin.png", {1022, 332}, {112, 150, 176}),
        character("T0_DecoL2.png", {300, 280}, "🎄", 0.42f, {0.46f, 0.69f}),
        {"T0_DecoL4.png", {300, 280}, Shape::Nothing},
        prop("T0_DecoR2.png", "⛄", 90, {24, 90}),
        prop("T0_DecoLLamp2.png", "🏮", 66),
        // The egg's shell and what falls out of it; the ladle, its stream and the saucers.
        {"T0EggPanEgg3.png", {10, 66}, Shape::Panel, {255, 244, 214, 230}},
        prop("T0EggPanEgg#.png", "🥚", 36),
        character("T0DrinkJar3.png", {80, 80}, "🥄", 1),
        {"T0DrinkJar5.png", {10, 84}, Shape::Panel, ice},
        layer("T0DrinkGlass1.png", {110, 60}, {150, 196, 232}, {{0.06f, 0}, {0.63f, 0.48f}}, Shape::Plate),
    };
    // The egg alone has a raw look, as it is the one layer that a cooker adds.
    looks.foods = {
        asSauce(egg, paint::milk, "🟡").raw("🥚"),
        asBits(salad, "🥬").at(0.76f, 0.56f, 0.5f, 0.76f),
        asPiece(beans, "🫘"),
        asPiece(sausage, "🌭"),
        asPiece(spinach, "🌿"),
        asDrink(drink, ice, "🧊"),
    };
    // A row is named by its first station: Pans covers the four places from Pans to Pans + 3.
    looks.rows = {
        {Tray, Shape::Tray, paint::yellow, Size{158, 104}},
        {Sausages, Shape::Tray, paint::red, Size{150, 100}},
        {Salad, Shape::Bowl, paint::yellow, Size{146, 104}},
        {Beans, Shape::Pot, paint::steel, Size{152, 104}},
        {Spinach, Shape::Bowl, paint::wood, Size{146, 104}},
        {Pans, Shape::Pan, {}, Size{165, 125}},
        {Plates, Shape::Plate, Colour{206, 226, 250}, Size{160, 105}},
        {Machine, Shape::Bowl, paint::china, Size{192, 146}},
        {Glasses, Shape::Glass, {}, Size{50, 66}},
    };
    // The pattern also fits the names in byHand, so it is a catch-all for pictures that nothing
    // above describes.
    looks.unseen = {"T0*"};
    return looks;
}
