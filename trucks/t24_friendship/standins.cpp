/*
 * Describes how the Friendship kitchen looks when it is drawn from shapes, colours and emoji.
 * Single pictures are matched by file name, foods by their layer and rows by their first station,
 * so the names and ids here have to agree with those in the kitchen's lines and scenery.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/t24_friendship/truck.h"

Looks friendship::looks() {
    // Shared by the poured stream and the juice in the glass, so the two match.
    constexpr Colour grape{176, 92, 214};
    // Sizes are shares of the whole picture: the first plate starts at 0.5 across and ends at 1.
    // The plates run right, left, middle, the same order as the pancakes laid on them.
    constexpr Size third{0.5f, 0.46f};  // the three pancake plates share one place
    Looks looks;
    looks.byHand = {
        backdrop("T24N_FSBGBack1.png", Shape::Scene, {150, 190, 255}, {170, 216, 128}, "🌳 🎈 🌻 🎡 🌷"),
        workTop("T24N_Base1.png", {569, 110}, Shape::Counter, {244, 196, 138}),
        prop("T24N_FSBGCloud#.png", "☁️", 84),
        // Ladles, and the juice's stream.
        character("T24N_WaffleMachine13.png", {122, 98}, "🥄", 0.62f, {0.62f, 0.72f}),
        character("T24N_OvenItem4.png", {98, 86}, "🥄", 0.62f),
        {"T24N_DrinkPourIMG.png", {6, 36}, Shape::Panel, grape},
    };
    // Cake and wafer also get a raw look, because they start as batter that is seen while it
    // cooks.
    looks.foods = {
        asDrink(juice, grape, "🍇"), asPiece(cake, "🥞").raw(paint::dough),
        asPiece(patty, "🧆"),     asDip(mayo, {255, 232, 130}),
        asPiece(spinach, "🥬"),   asPiece(wafer, "🧇").raw(paint::dough),
        asPiece(strawberry, "🍓"),   asPiece(iceCream, "🍨"),
    };
    // Each name in Id has an entry here, and a new row of stations needs one as well.
    looks.rows = {
        {RawTikki, Shape::Tray, paint::orange},
        {TikkiPans, Shape::Fryer},
        RowLook{Mayo, Shape::Bottle}.sign("Mayo"),
        {Spinach, Shape::Bowl, paint::wood},
        {TikkiPlates, Shape::Plate, Colour{190, 226, 220}},
        {Dough, Shape::Bowl},
        {WaffleIrons, Shape::Grill, paint::red},
        {Strawberries, Shape::Bowl, paint::green},
        {IceCream, Shape::Bowl, paint::pink},
        {WafflePlates, Shape::Plate},
        {Ovens, Shape::Oven, paint::blue, Size{100, 86}},
        RowLook{PancakePlates, Shape::Plate, {}, Size{174, 128}}.within(
            {{{0.5f, 0.46f}, third}, {{0, 0.46f}, third}, {{0.25f, 0.04f}, third}}),
        RowLook{JuiceTaps, Shape::Machine, paint::steel, Size{54, 92}}.within({{{0, 0.36f}, {1, 0.64f}}}).sign("🍇"),
        RowLook{Glasses, Shape::Glass, {}, Size{74, 92}}.within({{{0.12f, 0.02f}, {0.66f, 0.62f}}}),
    };
    looks.unseen = {"T24N_*"};
    return looks;
}
