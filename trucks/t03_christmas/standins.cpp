/*
 * Builds the drawn substitutes for the Christmas kitchen's pictures and hands them back as one
 * Looks value. Four lists fill it: single pictures by file name, foods by layer, stations by row
 * id, and name patterns. The ids and layers come from stations.h, so a station or food added there
 * needs its entry here as well. Positions are written out again as plain numbers and have to
 * follow those in stations.cpp and t3_christmas.cpp by hand.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/t03_christmas/truck.h"

// Defined with its qualified name, which lets the body use brew, Cups and the other names of the
// christmas namespace without a prefix. The local variable hides the function's own name from its
// declaration on.
Looks christmas::looks() {
    constexpr Colour fir{60, 140, 92};
    Looks looks;
    // The oven's point {999, 185} is pizzaOven in stations.cpp, and the dustbin's {694, 31} is the
    // one in addScenery(). Each lock is a 50 by 50 square centred on a pizza pan: 994 + 25 and 120
    // + 25 give {1019, 145}, the place of PizzaPans + 1, and 971 + 25 and 36 + 25 give {996, 61},
    // that of PizzaPans + 2. Move a pan and its lock has to move too.
    looks.byHand = {
        backdrop("T4N_BG.png", Shape::Scene, {44, 62, 128}, {226, 236, 250},
                 "⛄ 🎄 🏠 🌲 🎄 ⛄ 🎄 🏠 🌲 🪨"),
        workTop("T4NBase1.png", middle, Shape::Checks, {176, 58, 66}),
        dustbin("T4NDustbeen.png", {694, 31}, {92, 140, 120}),
        fixture("T4N_PZOvenBox1.png", {999, 185}, Shape::Machine, {120, 78, 74}, {{884, 4}, {250, 336}}),
        fixture("T4N_PZOvenLock2.png", {999, 185}, "🔒", {{994, 120}, {50, 50}}),
        fixture("T4N_PZOvenLock3.png", {999, 185}, "🔒", {{971, 36}, {50, 50}}),
        prop("T4N_Deer1_1.png", "🦌", 80),
        prop("T4N_Deer2_1.png", "🦌", 62),
        prop("T4NBGLight#.png", "🪵", 45, {-12, -100}),
    };
    // One entry for each bit of Layer. The three foods that pass through an oven or a pan,
    // cupcakes, sponge and crust, also get a raw look.
    looks.foods = {
        asDrink(brew, paint::cocoa),
        asPiece(cupcakes, "🧁").raw(paint::dough),
        asPiece(sponge, "🥮").raw(paint::dough),
        asSauce(cream, paint::milk),
        asPiece(trees, "🎄"),
        asPiece(crust, "🍕").raw("🫓"),
        asDip(sauce, {226, 62, 44}, "🍅"),
        asPiece(chips, "🍟"),
    };
    // One entry for each Id. A row is named by its first id only, so CakeOvens stands for places
    // 7, 8 and 9. The first entry spells out RowLook because sign() is called on it.
    looks.rows = {
        RowLook{CoffeeMachine, Shape::Machine, fir}.sign("☕"),
        {Cups, Shape::Cup},
        {CupcakeOven, Shape::Oven, fir},
        {CupcakePlates, Shape::Plate},
        {Batter, Shape::Bowl, paint::wood},
        {Cream, Shape::Bowl, paint::blue},
        {Trees, Shape::Tray, paint::dough},
        {CakeOvens, Shape::Oven, paint::steel},
        {CakePlates, Shape::Plate, Colour{200, 230, 214}},
        {Dough, Shape::Board},
        {Sauce, Shape::Pot, paint::steel},
        {Chips, Shape::Tray, paint::yellow},
        {PizzaPans, Shape::Tray, paint::iron, Size{152, 84}},
        {PizzaPlates, Shape::Plate},
    };
    // The underscore in the first pattern keeps it from matching T4NBase1.png, hence the second
    // one. Pictures listed by hand can fit a pattern too, as T4N_BG.png does.
    looks.unseen = {"T4N_*", "T4NBase*", "CP_BG_*"};
    return looks;
}
