/*
 * Describes the Father's Day party in shapes, colours and emoji: the room and the work top by
 * hand, then a look for each food and for each row of stations. The value is built afresh at every
 * call and returned, with nothing kept between calls.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/t18_fathersday/truck.h"

Looks fathersday::looks() {
    Looks looks;
    looks.byHand = {
        withBunting(
            backdrop("T18N_BG.png", Shape::Room, {176, 206, 226}, {168, 128, 96}, "🎁 🛋️ 🏆 ⛳ 🧰", "👔 🎩"),
            {52, 84, 150}),
        workTop("T18N_BaseUP.png", {568, 425}, Shape::Checks, {96, 132, 184}),
    };
    // The first four can meet on one cake, so they are set apart: cake and cream at 0.5 across,
    // the bow at 0.18 and the mustache at 0.86. With the same place they would cover each other
    // and an order for the combo would be hard to read.
    looks.foods = {
        asPiece(cake, "🎂").raw(paint::dough).at(0.5f, 0.58f, 0.62f, 0.82f),
        asPiece(bow, "🎀").at(0.18f, 0.4f, 0.36f, 0.52f),
        asPiece(mustache, "🥸").at(0.86f, 0.52f, 0.38f, 0.54f),
        asSauce(cream, {150, 214, 250}, "🍦").at(0.5f, 0.78f, 0.5f, 0.44f),
        asPiece(meat, "🍖").raw("🥩"),
        asDip(greenSauce, paint::green, "🌿"),
        asPiece(pineapple, "🍍"),
        asPiece(orange, "🍊"),
        asPiece(kiwi, "🥝"),
        asPiece(blueberry, "🫐"),
        asDrink(juice, {206, 36, 72}, "🍒"),
    };
    looks.rows = {
        {Kiwi, Shape::Bowl, paint::dough},
        {Orange, Shape::Bowl, paint::green},
        {Blueberry, Shape::Bowl, paint::china},
        {FruitPlate, Shape::Plate, Colour{214, 240, 214}},
        {MeatPans, Shape::Pan},
        {MeatPlates, Shape::Plate},
        {RawMeat, Shape::Board},
        {GreenSauce, Shape::Bowl, paint::china},
        {Pineapple, Shape::Basket},
        {RawCake, Shape::Bowl, paint::wood},
        {Ovens, Shape::Oven, paint::red, Size{118, 92}},
        {CakePlates, Shape::Plate, Colour{255, 226, 232}},
        {Mustache, Shape::Tray, paint::wood, Size{112, 70}},
        {Bow, Shape::Tray},
        {Cream, Shape::Bowl, paint::china},
        // Beside the last order, which it would hide while it is lifted.
        RowLook{DrinkJug, Shape::Jug, {}, Size{240, 110}}.within({{{0.6f, 0}, {0.36f, 0.88f}}}),
        {Glasses, Shape::Glass},
    };
    looks.unseen = {"T18N_*"};
    return looks;
}
