/*
 * Chooses how the Pajama truck's pictures are drawn from shapes, colours and emoji. The entries
 * meet the rest of the truck through shared keys: picture file names, the Layer bits of the foods
 * and the Ids of the rows, so a change to any of those in the stations has to be repeated here.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/t05_pajama/truck.h"

// Builds a fresh Looks on each call and returns it by value; inside the body the local variable
// hides the function of the same name.
Looks pajama::looks() {
    constexpr Colour strawberry{255, 128, 168};
    Looks looks;
    // These pictures are matched by file name. In the two fries entries the # stands where
    // fryerParts() puts the shape number 1 to 3, so one entry serves all three shapes: ending _1
    // is the raw fry in dough colour, ending _2 the golden one.
    looks.byHand = {
        withBunting(backdrop("T5_MainBG.png", Shape::Room, {74, 66, 138}, {150, 118, 176},
                             "🛏️ 🧸 ⛺ 🛋️ 🧸", "🌙 ⭐ 💤"),
                    paint::pink),
        workTop("T5_BasePart0.png", middle, Shape::Dots, {138, 160, 222}),
        dustbin("T5_Dustbin1.png", {830, 71}, paint::violet),
        prop("T5_LeftFlower.png", "🌷", 60),
        {"T5_FF_MachineFF_#_1.png", {30, 9}, Shape::Slab, paint::dough},
        {"T5_FF_MachineFF_#_2.png", {30, 9}, Shape::Slab, {255, 196, 48}},
        character("T5_M_FFPlate.png", {100, 100}, "🍽️"),
    };
    // One entry for each Layer bit. Only fries and sausage also get a raw look, and they are the
    // two foods that start in a source row, Potatoes and RawSausages.
    looks.foods = {
        asDrink(drink, strawberry, "🍓"), asPiece(fries, "🍟").raw("🥔"), asPiece(sausage, "🌮").raw("🌭"),
        asPiece(cabbage, "🥬"),        asPiece(onion, "🧅"),          asDip(sauce, {222, 48, 40}, "🍅"),
    };
    // Every Id in stations.h has one entry here, so a new station needs one too. RowLook is
    // spelled out where within() follows, because a method cannot be called on a bare brace list.
    looks.rows = {
        RowLook{ShakeMachine, Shape::Blender, {}, Size{84, 116}}.within({{{-0.8f, -0.37f}, {1, 1}}}),
        {Glasses, Shape::Glass},
        RowLook{Fryer, Shape::Fryer, {}, Size{200, 180}}.within({{{0.17f, 0.43f}, {0.7f, 0.56f}}}),
        {Potatoes, Shape::Basket},
        {FriesPlates, Shape::Plate, paint::pink},
        {Grills, Shape::Grill},
        {RawSausages, Shape::Tray},
        {Cabbage, Shape::Bowl, paint::china},
        {Onions, Shape::Bowl, paint::violet},
        {Sauce, Shape::Bowl, paint::yellow},
        {TacoPlates, Shape::Plate},
    };
    // The names listed in byHand begin with T5_ as well, so this pattern overlaps them.
    looks.unseen = {"T5_*"};
    return looks;
}
