/*
 * Describes how the beach kitchen looks when drawn from shapes, colours and emoji. Single pictures
 * come first, then the look of each food, then the look of each row of stations, matched by
 * picture name, food layer and station id. Sizes and colours used in several places are named once
 * so that they agree.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/standins/ware.h"
#include "trucks/t08_beach/truck.h"

Looks beach::looks() {
    // The poured glass and the row of standing glasses share this size, so a glass does not change
    // size when it is filled.
    constexpr Size glass{58, 72};
    // One colour for the stream, the filling and the drink itself, so the juice matches at each
    // stage.
    constexpr Colour sunset{255, 122, 60};
    Looks looks;
    // The moon fill board uses the same moonFillTray point as the plates in the station line, so
    // moving that point moves both.
    looks.byHand = {
        backdrop("T8N_BG.png", Shape::Shore, {120, 204, 246}, {250, 226, 166}, "🌴 ⛱️ 🐚 ⛵ 🦀", "☁️"),
        workTop("T8N_Base0.png", {568, 234}, Shape::Counter, {226, 188, 132}),
        fixture("T8N_MFPlate0.png", moonFillTray, Shape::Board, paint::wood, {{912, 130}, {200, 80}}),
        {"T8N_DrinkGlass2.png", glass, Shape::Nothing},  // is in each full glass, too
        drawing("T8N_DrinkPourIMG.png", glass,
                {{Shape::Glass, {{27, -24}, glass}, clearGlass},
                 {Shape::GlassFill, {{29, -24}, {54, 42}}, sunset},
                 {Shape::Panel, {{52, -20}, {8, 57}}, sunset}}),
    };
    // Cheese at 0.82 and cabbage at 0.18 lie equally far from the middle, so both can be seen on
    // one hot dog.
    looks.foods = {
        asDrink(juice, sunset, "🍹").on("T8N_DrinkGlass4.png"),
        asPiece(pastry, "🥟"),
        asPiece(marshmallow, "🍡"),
        asPiece(biscuit, "🍪"),
        asPiece(chocolate, "🍫"),
        asSlice(bun, paint::dough, "🥖").at(0.5f, 0.46f, 0.84f, 0.44f).soldAs("T8N_M_Bread.png"),
        asPiece(sausage, "🌭").at(0.5f, 0.6f, 0.62f, 0.78f).soldAs("T8N_M_MeatRaw.png"),
        asPiece(cheese, "🧀").at(0.82f, 0.72f, 0.4f, 0.56f),
        asPiece(cabbage, "🥬").at(0.18f, 0.72f, 0.4f, 0.56f),
    };
    // The three moon fill boxes start at 0.64, 0.34 and 0.04, so the first plate is on the right.
    // Each is 0.36 wide but only 0.3 from the next, so neighbours overlap by 0.06.
    looks.rows = {
        {Jug, Shape::Jug, {}, Size{76, 84}},
        {Glasses, Shape::Glass, {}, glass},
        RowLook{Oven, Shape::Oven, paint::blue, Size{160, 140}}.within({{{0.05f, 0.1f}, {0.9f, 0.76f}}}),
        RowLook{MoonFillPlates, Shape::Plate, paint::blue, Size{204, 76}}.within(
            {{{0.64f, 0.14f}, {0.36f, 0.8f}}, {{0.34f, 0.14f}, {0.36f, 0.8f}}, {{0.04f, 0.14f}, {0.36f, 0.8f}}}),
        RowLook{RawMarsh, Shape::Basket, {}, Size{190, 180}}.within({{{0.2f, 0.3f}, {0.62f, 0.48f}}}),
        {MarshGrills, Shape::Grill, {}, Size{116, 76}},
        {Biscuits, Shape::Bowl, paint::green},
        {Chocolate, Shape::Bowl, paint::pink},
        {MarshPlates, Shape::Plate, paint::pink},
        {RawSausages, Shape::Tray, paint::red, Size{112, 76}},
        {MeatGrills, Shape::Grill, {}, Size{112, 80}},
        {Buns, Shape::Basket},
        {Cheese, Shape::Bowl},
        {Cabbage, Shape::Bowl, paint::yellow},
        {HotDogPlates, Shape::Plate},
    };
    // A broad pattern for this truck's own prefix. Pictures borrowed under another prefix, such as
    // the T23_ sparks of the marshmallow grill, do not match it.
    looks.unseen = {"T8N_*"};
    return looks;
}
