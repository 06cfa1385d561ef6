/*
 * Describes how the pool truck's pictures are drawn from plain shapes, colours and emoji. The one
 * function fills a Looks value in four parts and returns it: single pictures composed by hand,
 * foods, rows of stations, and a name pattern. It keeps no state, so each call builds the same
 * description anew.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/standins/ware.h"
#include "trucks/t10_pool/truck.h"

// Because the function is defined as pool::looks, names from that namespace can be used without a
// prefix inside it. The local variable hides the function's own name, so looks means the value
// being filled from there on.
Looks pool::looks() {
    // The bunting, the pouring drink and the smoothie share this colour, so the stream from the
    // maker matches what ends up in the glass. Change it here and all three stay in step.
    constexpr Colour berry{248, 110, 150};
    Looks looks;
    looks.byHand = {
        withBunting(backdrop("T10N_BG.png", Shape::Scene, {176, 226, 252}, {56, 190, 226}, "🦩 🛟 🏊 🌴 🤽"),
                    berry),
        workTop("T10N_Base1.png", middle, Shape::Tiles, {128, 208, 222}),
        prop("T10N_DecorationTree.png", "🌴", 170, {0, 40}),
        prop("T10N_DecorationRing#.png", "🛟", 120, {0, 80}),
        drawing("T10N_Drink_MakerPour.png", {20, 44},
                {{Shape::Panel, {{-6, 16}, {7, 40}}, berry}, characterIn({{-30, 44}, {44, 40}}, "🫗")}),
    };
    // Each food starts from a kind, drink, piece or dip, and some add to it: the smoothie is tied
    // to its glass picture, bread gets a separate emoji for its raw state, and meat is marked as
    // seared.
    looks.foods = {
        asDrink(smoothie, berry, "🍓").on("T10N_Drink_Glass2.png"),
        asPiece(sausage, "🍢"),
        asDip(tomato, paint::red, "🍅"),
        asPiece(spinach, "🥬"),
        asPiece(bread, "🍞").raw("🫓"),
        asPiece(meat, "🥩").seared(),
        asPiece(cheese, "🧀"),
        asPiece(doughRing, "🍩"),
        asPiece(strawberry, "🍓"),
    };
    // Each entry gives a station, its shape and, if wanted, a colour and a size. The fields go by
    // position, so the drink maker and the glasses need an empty {} in the colour's place before
    // their Size can follow.
    looks.rows = {
        {DrinkMaker, Shape::Blender, {}, Size{100, 128}},
        {Glasses, Shape::Goblet, {}, Size{58, 72}},
        {RawSausages, Shape::Tray, paint::yellow},
        {Baskets, Shape::Fryer},
        {Tomato, Shape::Bowl, paint::china},
        {Spinach, Shape::Bowl, paint::yellow},
        {SausagePlates, Shape::Plate, paint::yellow},
        {RawBread, Shape::Board},
        {Ovens, Shape::Oven, paint::orange, Size{136, 80}},
        {Meat, Shape::Tray},
        {Cheese, Shape::Bowl, paint::violet},
        {BreadPlates, Shape::Plate},
        {DonutFryer, Shape::Fryer, paint::pink, Size{136, 104}},
        {Strawberries, Shape::Bowl, paint::green},
        {DonutPlates, Shape::Plate, paint::pink},
    };
    // The pattern covers the whole T10N_ prefix, which the pictures composed by hand above share,
    // T10N_BG.png among them.
    looks.unseen = {"T10N_*"};
    return looks;
}
