/*
 * Builds the table that gives each food and row of this truck a drawn look: a shape, a colour or
 * an emoji, keyed by picture name, food layer or row id. The layers and ids come from stations.h,
 * by way of truck.h, so the table has to follow any change to those enums. Pictures placed one by
 * one go into byHand, foods into foods, whole rows of places into rows, and a name pattern into
 * unseen. Each call fills a fresh table, and no state is kept between calls.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/t13_hollywood/truck.h"

// The qualified name puts the body in the scope of namespace hollywood, which is why lager,
// BeerMaker and the other enum names need no prefix and no using directive.
Looks hollywood::looks() {
    constexpr Colour carpet{170, 44, 60}, amber{246, 176, 36}, tomato{222, 48, 40};
    // From here on looks means this local table; the function of the same name is hidden.
    Looks looks;
    // The places {568, 519} and {568, 60} are the ones addScenery() gives to T13N_BG.png and
    // T13N_Base1.png. They are written out in both files, so move them together.
    looks.byHand = {
        hungAt({568, 519},
               backdrop("T13N_BG.png", Shape::Town, {58, 52, 116}, {120, 96, 160}, "🌴 🎬 🏆 🎥 🍿", "⭐")),
        workTop("T13N_Base1.png", {568, 60}, Shape::Counter, carpet),
        character("T13N_BGDecorLight1.png", {60, 60}, "🌟"),
        character("T13N_BGDecorGPhone9.png", {90, 90}, "📯"),
        character("T13N_BGBaseDecorR2.png", {80, 90}, "🏆"),
    };
    // One entry for each of the nine Layer bits; a new layer needs its own entry here. The lager
    // is also tied to T13N_Beer_Glass5.png, the first of the pictures 5 to 8 that the glasses show
    // once lager is in them.
    looks.foods = {
        asDrink(lager, amber, "🍺").on("T13N_Beer_Glass5.png"),
        asPiece(cobs, "🌽"),
        asPiece(toast, "🥪").raw("🍞"),
        asPiece(beef, "🥩").seared().at(0.5f, 0.84f, 0.44f, 0.56f),
        asPiece(mango, "🥭"),
        asPiece(broccoli, "🥦"),
        asPiece(meat, "🧆"),
        asSauce(sauce, tomato, "🍅").raw("🍅"),
        asPiece(pasta, "🍝"),
    };
    // A row is named by its first id only: Glasses stands for places 5, 6 and 7. The first entry
    // spells out RowLook because sign() is called on it, and a bare braced list has no type to
    // call a method on.
    looks.rows = {
        RowLook{BeerMaker, Shape::Machine, paint::wood, Size{104, 110}}.sign("🍺"),
        {Glasses, Shape::Glass},
        {Oven, Shape::Oven, paint::steel},
        {CornPlates, Shape::Plate, paint::green},
        {Bread, Shape::Board},
        {Beef, Shape::Tray},
        {Mango, Shape::Bowl},
        {Broccoli, Shape::Bowl, paint::dough},
        {Grills, Shape::Grill},
        {SandwichPlates, Shape::Plate, paint::yellow},
        {RawMeatballs, Shape::Tray},
        {Tomatoes, Shape::Basket},
        {Pasta, Shape::Bowl, paint::china},
        {SauceMakers, Shape::Pot, paint::steel},
        {Fryers, Shape::Fryer},
        {MeatballPlates, Shape::Plate},
    };
    // The pattern also fits the T13N_ names that are given a look in byHand above, so the two
    // lists overlap.
    looks.unseen = {"T13N_*"};
    return looks;
}
