/*
 * Describes how the Kite party looks when its pictures are drawn from shapes, paints and emoji.
 * Single pictures are described by file name, foods by the layer they add to a dish, and whole
 * rows by station id. Those names, layers and ids are the ones the plan in stations.cpp uses, so a
 * picture or row renamed or added there needs its match here. The result is built anew on each
 * call and shares no state.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/t09_kite/truck.h"

// Defined with its qualified name, so the body finds Kadai, roti and the other names of the
// namespace without a prefix. The local variable hides the function's own name from here on.
Looks kite::looks() {
    // The rectangle is a corner and a size in fractions of the picture: 0.46 + 0.54 = 1 reaches
    // the top edge. For the kadai, 170 high, it starts at about 78 and is about 92 high.
    constexpr Rect upperHalf{{0, 0.46f}, {1, 0.54f}};  // for what stands on the lower edge of the stage
    Looks looks;
    // Names with a wildcard cover a numbered set, such as both butter pictures or all the frames
    // of the laddoo spoon. The dough board's rectangle runs from 706 to 822 across and from 10 to
    // 98 up, and the plan puts the pins, the dough and the flour at points inside it; move them
    // together.
    looks.byHand = {
        withBunting(
            backdrop("T9N_BG.png", Shape::Town, {150, 212, 250}, {236, 196, 150}, "🌳 🪁 🛕 🌼", "🪁"),
            paint::orange),
        workTop("T9N_BGTree.png", middle, Shape::Checks, {244, 176, 110}),
        dustbin("T9N_Dustbin1.png", {1045, 18}, paint::green),
        prop("T9N_SCSugurcan1.png", "🎋", 70, {10, 6}),
        fixture("T9N_PPRotiRaw1.png", {830, 58}, Shape::Board, paint::wood, {{706, 10}, {116, 88}}),
        {board::restingPin, {70, 12}, Shape::Slab, paint::cocoa},
        {board::rollingPin, {70, 12}, Shape::Slab, paint::cocoa},
        {board::flatDough, {48, 32}, Shape::Pool, paint::dough},
        {"T9KP_PPRotiRaw*", {38, 32}, Shape::Blob, paint::dough},
        {"T9KP_PPTawaBUtter#.png", {26, 18}, Shape::Blob, paint::yellow},
        {"T9N_PPTawaSpoon.png", {64, 12}, Shape::Slab, paint::steel},
        character("T9N_LDLaddooSpoon#.png", {120, 70}, "🥄", 0.6f, {0.85f, 0.6f}),
    };
    // One entry for each of the eight layers that the plan's rows add. Roti and laddoo also get a
    // raw look, since they are the two foods that come from pans fed with something uncooked.
    looks.foods = {
        asPiece(sweetRice, "🍚"),
        asDrink(caneJuice, {186, 216, 96}, "🎋"),
        asPiece(roti, "🫓").raw(paint::dough),
        asDip(dal, {250, 190, 40}),
        asPiece(undhiyu, "🥗"),
        asPiece(laddoo, "🧆").raw("🍿"),
        asPiece(paperKite, "🪁").soldAs("T9N_M_MamraKite.png"),
        asPiece(firki, "🧵"),
    };
    // One entry for each of the fourteen rows in the plan's four lines. Where a rectangle follows,
    // the shape fills just that part of the size: the dough bowl starts 0.48 × 240 = 115 from the
    // left and is 120 wide, which leaves the left side to the board. The tawa's starts at a
    // negative fraction, so it reaches out past the left edge.
    looks.rows = {
        RowLook{Kadai, Shape::Pot, paint::crust, Size{124, 170}}.within({upperHalf}),
        {PongalPlates, Shape::Plate, paint::green, Size{112, 80}},
        {JuiceMaker, Shape::Machine, paint::green, Size{124, 116}},
        {Glasses, Shape::Glass},
        RowLook{DoughBoard, Shape::Bowl, paint::blue, Size{240, 90}}.within({{{0.48f, 0}, {0.5f, 0.96f}}}),
        {Dal, Shape::Pot, paint::steel, Size{88, 76}},
        {Undhiyu, Shape::Bowl, paint::red, Size{100, 84}},
        RowLook{Tawas, Shape::Pan, {}, Size{160, 96}}.within({{{-0.14f, 0}, {0.94f, 1}}}),
        {PuranpoliPlates, Shape::Plate, paint::steel},
        RowLook{Murmura, Shape::Basket, {}, Size{124, 180}}.within({upperHalf}),
        RowLook{Kites, Shape::Tray, paint::blue, Size{112, 150}}.within({{{0, 0.38f}, {1, 0.56f}}}),
        RowLook{Firkis, Shape::Tray, paint::pink, Size{112, 150}}.within({{{0, 0.36f}, {1, 0.56f}}}),
        {LaddooPans, Shape::Pot, {}, Size{116, 88}},
        {LaddooPlates, Shape::Plate, paint::pink},
    };
    // The pattern takes in every name with this prefix, also those described above; the butter and
    // the dough pieces, which begin with T9KP_, fall outside it.
    looks.unseen = {"T9N_*"};
    return looks;
}
