/*
 * Describes how to draw the truck's pictures from shapes, colours and emoji: some are given by
 * picture name, the rest by food or by station row. The grill fixtures take their place and size
 * from chickenLine and vegLine, so looks() has to run after those constants are initialised, and
 * moving a grill there moves its fixture here too.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/standins/ware.h"
#include "trucks/t33_bbq/truck.h"

Looks bbq::looks() {
    constexpr Size grate{126, 86}, board{124, 130};
    constexpr Rect whole{{0, 0}, {1, 1}}, upper{{0, 0.27f}, {1, 0.66f}};
    constexpr Colour peel{112, 58, 140}, broth{232, 110, 52};
    Looks looks;
    looks.byHand = {
        withBunting(backdrop("T33N_BG.png", Shape::Scene, {255, 190, 136}, {104, 164, 88}, "🌳 ⛺ 🌻 🌲 🏡", "🏮"),
                    paint::red),
        workTop("T33N_Base1.png", {566, 123}, Shape::Checks, {222, 128, 112}),
        prop("T33N_LD_Obj1.png", "🪵", 70, {66, 76}),
        prop("T33N_RD_Obj1.png", "🧺", 70, {0, 76}),
        // A skewer comes and goes with its glow; the grate under it stays.
        layer("T33N_*BBQFood1.png", grate, {164, 58, 30}, {{0.24f, 0.26f}, {0.52f, 0.3f}}, Shape::Pool),
        layer("T33N_CB_BrinjalRaw1.png", board, paint::wood, upper, Shape::Board),
        character("T33N_CB_BrinjalRaw2.png", board, "🍆", 0.42f, {0.3f, 0.72f}),
        character("T33N_CB_BrinjalRaw11.png", board, "🔪", 0.4f, {0.6f, 0.6f}),
        spoon(ladle::handle, {70, 60}, {28, 12}),
        layer(ladle::stream, {32, 88}, broth, {{0.75f, 0}, {0.25f, 1}}, Shape::Panel),
    };
    // Four slices from right to left: the left edge goes 0.68, 0.52, 0.36, 0.2, and with a width
    // of 0.2 neighbours overlap by 0.04. Pictures 3 to 6 and 7 to 10 share these areas, so the two
    // colours of a slice line up.
    for (int cut = 0; cut < 4; ++cut) {
        const Rect area{{0.68f - 0.16f * static_cast<float>(cut), 0.44f}, {0.2f, 0.18f}};
        looks.byHand.push_back(layer(numbered("T33N_CB_BrinjalRaw", 3 + cut), board, peel, area));
        looks.byHand.push_back(layer(numbered("T33N_CB_BrinjalRaw", 7 + cut), board, paint::violet, area));
    }
    for (const auto& [line, id, name, at] : {std::tuple{&chickenLine, ChickenGrill, "T33N_CB_Griller", chickenGrill},
                                             std::tuple{&vegLine, VegGrill, "T33N_VB_Griller", vegGrill}}) {
        // The search relies on the line having a row that begins with this id, and on the rows
        // before it having at least one place, since front() needs one.
        const Row& grill = *std::ranges::find(line->rows, id, [](const Row& row) { return row.places.front().id; });
        for (const Place& place : grill.places) {
            // The area shrinks with the place: at the scale of 0.75 of ChickenGrill + 2 it is 94.5
            // by 64.5. The same id gives picture number 3.
            const Rect area = centred(place.at, {grate.width * place.scale, grate.height * place.scale});
            looks.byHand.push_back(fixture(numbered(name, place.id - id + 1), at, Shape::Grill, paint::iron, area));
        }
    }
    looks.foods = {
        asPiece(chicken, "🍗"),    asPiece(brinjal, "🍆"),        asDip(mayonnaise, {255, 240, 176}, "Mayo"),
        asPiece(vegetables, "🍢"), asPiece(lemon, "🍋"),          asDip(sauce, {214, 40, 40}, "🍅"),
        asPiece(pizza, "🍕"),      asDrink(soup, broth, "🥕"),
    };
    // One entry for each of the 17 rows in the four lines, keyed by the id of the row's first
    // place.
    looks.rows = {
        {SoupPot, Shape::Pot},
        {SoupBowls, Shape::Bowl, paint::china, Size{82, 62}},
        {RawChicken, Shape::Tray},
        RowLook{RawBrinjal, Shape::Board, {}, board}.within({upper}),
        {Stove, Shape::Pan, {}, Size{132, 96}},
        {Brinjal, Shape::Tray, paint::dough},
        {Mayonnaise, Shape::Bowl},
        RowLook{ChickenGrill, Shape::Grill, {}, grate}.within({whole}),
        {ChickenPlates, Shape::Plate, paint::blue},
        {RawVegetables, Shape::Tray, paint::green, Size{110, 88}},
        {Lemon, Shape::Basket},
        {Sauce, Shape::Bottle},
        RowLook{VegGrill, Shape::Grill, {}, grate}.within({whole}),
        {VegPlates, Shape::Plate, paint::green},
        {Oven, Shape::Oven, paint::iron},
        {RawPizza, Shape::Board},
        {PizzaBowls, Shape::Plate, paint::yellow, Size{100, 76}},
    };
    looks.unseen = {"T33N_*"};
    return looks;
}
