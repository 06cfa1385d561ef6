/*
 * Describes the high-school truck in shapes, colours and emoji, gathered in one Looks that is
 * returned by value. The backdrop and work top are set by hand, then come the foods by layer and
 * the rows by station id. Lower-case names such as bread are layers and capitalised ones such as
 * Bread are stations, so the two must not be mixed up.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/t34_highschool/truck.h"

Looks highschool::looks() {
    constexpr Colour melon{244, 92, 108}, bun{240, 190, 120};
    Looks looks;
    looks.byHand = {
        withBunting(backdrop("T34N_BG.png", Shape::Room, {190, 222, 200}, {206, 160, 104}, "🎒 📚 🏀 🏆 🎺", "🎓 ✏️"),
                    paint::blue),
        workTop("T34N_Base1.png", middle, Shape::Tiles, {104, 140, 196}),
    };
    // Each layer of the Layer enum has one entry here. Bread, sausage and waffle also get a raw
    // look, for the time before they are cooked.
    looks.foods = {
        asDrink(juice, melon, "🍉"),
        asStick(straw, paint::blue).at(0.36f, 0.98f, 0.2f, 0.6f),
        asPiece(lemon, "🍋"),
        asSlice(bread, bun, "🥖").raw(paint::dough).at(0.5f, 0.52f, 0.62f, 0.3f).soldAs("T34N_M_HDBread.png"),
        asPiece(sausage, "🌭").raw("🥩").at(0.5f, 0.62f, 0.66f, 0.8f).soldAs("T34N_M_HDTikkiRaw.png"),
        asPiece(chips, "🍟"),
        asPiece(pickles, "🥒"),
        asPiece(bagel, "🥯"),
        asPiece(cabbage, "🥬"),
        asPiece(cheese, "🧀"),
        asPiece(waffle, "🧇").raw(paint::dough),
        asDip(sauce, paint::cocoa, "🍫"),
    };
    // Each station id has one entry. RowLook is spelled out where .within follows, since a bare
    // brace list has no method to call.
    looks.rows = {
        {WaffleMachine, Shape::Machine, paint::pink, Size{124, 104}},
        {Sauce, Shape::Bottle},
        {WafflePlates, Shape::Plate, paint::pink},
        {RawSausages, Shape::Tray},
        {Pickles, Shape::Bowl, paint::china},
        {Chips, Shape::Basket},
        {Pans, Shape::Pan},
        {HotDogPlates, Shape::Plate},
        {Dough, Shape::Board},
        {Bread, Shape::Basket},
        RowLook{Oven, Shape::Oven, {}, Size{136, 170}}.within({{{0, 0.05f}, {1, 0.58f}}}),
        RowLook{Blender, Shape::Blender, {}, Size{190, 220}}.within({{{0.4f, 0}, {0.52f, 0.64f}}}),
        {Glasses, Shape::Goblet},  // a glass would come with a straw
        RowLook{Straws, Shape::Cup, paint::yellow},
        {Lemon, Shape::Bowl, paint::green},
        {RawBagels, Shape::Tray, paint::wood, Size{104, 84}},
        {Cheese, Shape::Bowl},
        {Cabbage, Shape::Bowl, paint::orange},
        {Steamers, Shape::Pot, paint::steel, Size{108, 80}},
        {BagelPlates, Shape::Plate, paint::yellow},
    };
    looks.unseen = {"T34N_*"};
    return looks;
}
