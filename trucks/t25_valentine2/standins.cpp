/*
 * Describes the Valentine kitchen's look in shapes, colours and emoji: a few pictures by file
 * name, foods by layer, rows by station id. A layer or station renamed in the kitchen has to be
 * renamed here as well.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/t25_valentine2/truck.h"

Looks valentine2::looks() {
    Looks looks;
    looks.byHand = {
        hungAt({568, 536}, withBunting(backdrop("T25N_BG1.png", Shape::Shore, {255, 190, 200}, {250, 222, 186},
                                                "🌹 🦢 🌷 🦢 🌹", "💕 🎈"),
                                       paint::red)),
        workTop("T25N_Base1.png", {568, 129}, Shape::Dots, {206, 96, 130}),
        character("HertFly.skel", {60, 60}, "💘"),
        prop("T25N_Waffle_Maker10.png", "🥄", 44, {0, 30}),
    };
    // Foods that share a plate are given places with `at` so that they don't hide each other:
    // strawberries lie at 0.18 across and cream at 0.82, and both stay visible on dish 505.
    looks.foods = {
        asPiece(cupcake, "🧁").raw(paint::dough),
        asDrink(juice, {244, 84, 120}, "🍓").at(0.84f, 0.7f, 0.42f, 0.8f),
        asPiece(waffle, "🧇").raw(paint::dough),
        asSauce(chocolate, paint::cocoa, "🍫"),
        asPiece(cream, "🍦").at(0.82f, 0.54f, 0.44f, 0.72f),
        asBits(strawberries, "🍓").at(0.18f, 0.46f, 0.4f, 0.6f),
        asPiece(pie, "🥧"),
        asDip(jam, {150, 30, 90}, "🍒"),
        asPiece(cookie, "🍪"),
    };
    // The four kinds of plate have different colours, which tells the cupcake, cookie, pie and
    // waffle plates apart while they are empty.
    looks.rows = {
        {CupcakeOven, Shape::Oven, paint::pink},
        {JuiceGlasses, Shape::Glass},
        {JuiceMachine, Shape::Blender},
        {CupcakePlates, Shape::Plate, Colour{255, 220, 230}},
        {RawCookies, Shape::Board},
        {CookiePlates, Shape::Plate, Colour{210, 230, 250}},
        {Jam, Shape::Pot, paint::steel, Size{108, 84}},
        {PieOven, Shape::Oven, paint::steel},
        {RawPies, Shape::Board},
        {PiePlates, Shape::Plate, Colour{214, 240, 214}},
        {Batter, Shape::Bowl, paint::wood},
        {Strawberries, Shape::Basket},
        {Cream, Shape::Bowl, paint::blue},
        {Chocolate, Shape::Bowl, paint::china},
        {WaffleMakers, Shape::Grill},
        {WafflePlates, Shape::Plate, paint::violet},
    };
    // The pattern also matches pictures given a look above, such as T25N_Base1.png.
    looks.unseen = {"T25N_*"};
    return looks;
}
