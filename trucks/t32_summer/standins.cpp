/*
 * Describes how the Summer kitchen is drawn with shapes, colours and emoji, under the names of its
 * picture files. looks() fills four lists: single pictures set by hand, a look for each food
 * layer, a look for each row of stations, and the name patterns these pictures fall under. The
 * layers and station ids are the ones stations.cpp uses, so the two have to change together.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/t32_summer/truck.h"

Looks summer::looks() {
    // Shared by the slices, pictures 6 and 7 and the Watermelon row, so that they all lie in the
    // same frame.
    constexpr Size board{126, 86};
    // Places a slice by its share of the board, so 3, 4 and 5 run from right to left. Slice 5, at
    // the left, is the first that fallsOff() takes away in stations.cpp, and 3 the last.
    const auto slice = [&](int number, float x) {
        return character(numbered("T32N_WaterMelon", number), board, "🍉", 0.62f, {x, 0.6f});
    };
    Looks looks;
    // The jug has one pattern for two pictures, because jugPours() swaps T32N_ChocoJug1.png and
    // T32N_ChocoJug.png while it works and the jug has to look the same in both.
    looks.byHand = {
        withBunting(backdrop("T32N_BG.png", Shape::Shore, {120, 206, 250}, {250, 226, 160},
                             "🌴 ⛱️ 🏐 🩴 🌴", "☀️ 🪁 ☁️"),
                    {250, 120, 60}),
        workTop("T32N_Base1.png", middle, Shape::Checks, {255, 196, 100}),
        prop("T31BgCocoTree2.png", "🌴", 220, {110, 390}),
        prop("T32N_LDeco2.png", "🍹", 64),
        {"T32N_GrillBase2.png", {350, 40}, Shape::Nothing},  // its fire burns in the middle
        slice(3, 0.7f),
        slice(4, 0.5f),
        slice(5, 0.3f),
        character("T32N_WaterMelon6.png", board, "🍉", 0.4f, {0.16f, 0.36f}),
        character("T32N_WaterMelon7.png", board, "🍉", 0.4f, {0.36f, 0.36f}),
        character("T32N_WaterMelon8.png", {56, 56}, "🔪"),
        character("T32N_ChocoJug*.png", {48, 48}, "🍫"),
    };
    // Keyed by layer. The fries also carry a potato for their raw state, which the fryer shows
    // before they are cooked.
    looks.foods = {
        asDrink(coconut, {168, 226, 170}, "🥥"),
        asPiece(lolly, "🍭"),
        asPiece(melon, "🍉"),
        asPiece(grapes, "🍇"),
        asPiece(grilled, "🐟").seared(),
        asPiece(beans, "🫘"),
        asDip(chutney, {96, 176, 70}, "🌿"),
        asPiece(fried, "🍟").raw("🥔"),
        asDip(sauce, {214, 44, 40}, "🍅"),
    };
    // Keyed by the first station id of a row: Glasses has an entry, Glasses + 1 and Glasses + 2
    // have none of their own.
    looks.rows = {
        RowLook{DrinkMachine, Shape::Machine, paint::green, Size{130, 110}}.sign("🥥"),
        {Glasses, Shape::Glass},
        {Watermelon, Shape::Board, {}, board},
        {FruitPlates, Shape::Plate},
        {Grapes, Shape::Bowl, paint::yellow},
        RowLook{Fridge, Shape::Fridge, paint::blue, Size{272, 272}}.within({{{0.22f, 0.61f}, {0.55f, 0.39f}}}),
        {CandyPlates, Shape::Plate},
        {Fryers, Shape::Fryer},
        {FriesPlates, Shape::Plate},
        {Potatoes, Shape::Basket},
        {Sauce, Shape::Bottle},
        {Grills, Shape::Grill},
        {FishPlates, Shape::Plate},
        {RawFish, Shape::Tray, paint::blue},
        {Beans, Shape::Bowl, paint::dough},
        {Chutney, Shape::Bowl, paint::pink},
    };
    // The palm's file name starts with T31, so the first pattern does not match it.
    looks.unseen = {"T32N_*", "T31BgCocoTree*"};
    return looks;
}
