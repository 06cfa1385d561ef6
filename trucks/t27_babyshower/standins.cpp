/*
 * Describes the Baby shower's room, foods and station rows as shapes, colours and emoji, collected
 * in one Looks value. Foods go by layer flag and rows by station id, the same names that the
 * truck's lines use, so a renamed or added station or layer has to be followed here.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/t27_babyshower/truck.h"

Looks babyshower::looks() {
    Looks looks;
    looks.byHand = {
        hungAt({568, 498}, withBunting(backdrop("T27N_BG.png", Shape::Room, {214, 234, 252}, {252, 222, 232},
                                                "🧸 🎁 🍼 🦆 🎠", "🎈 ⭐ 🌙"),
                                       paint::pink)),
        workTop("T27N_Base1.png", middle, Shape::Checks, {140, 190, 226}),
    };
    // The names given to soldAs are the item pictures of Waffle Raw and Tiki Raw in config.cpp and
    // must match them. The two creams sit at 0.36 and 0.66 across, at the same height, so both can
    // be seen on a donut that has both.
    looks.foods = {
        asDrink(drink, paint::orange, "🍊"),
        asPiece(jelly, "🍮"),
        asPiece(pineapple, "🍍"),
        asPiece(grapes, "🍇"),
        asPiece(halves, "🧇").soldAs("T27N_I_WFRaw.png"),
        asPatty(tiki, {150, 88, 48})
            .raw(Colour{240, 150, 140})
            .at(0.5f, 0.6f, 0.42f, 0.4f)
            .soldAs("T27N_I_WFTikkiRaw.png"),
        asPiece(iceCream, "🍨"),
        asBits(blueberries, "🫐"),
        asPiece(strawberries, "🍓"),
        asPiece(fried, "🥯"),
        asSauce(cream1, paint::cocoa, "🍫").at(0.36f, 0.72f, 0.38f, 0.44f),
        asSauce(cream2, {250, 120, 176}, "🍬").at(0.66f, 0.72f, 0.38f, 0.44f),
    };
    // A row is listed once, by its first id; Makers + 1 and Makers + 2, for example, have no
    // entries of their own.
    looks.rows = {
        {JuiceMachine, Shape::Machine, paint::orange},
        {Glasses, Shape::Glass},
        {Makers, Shape::Grill, {}, Size{76, 76}},
        {WafflePlates, Shape::Plate},
        {RawTiki, Shape::Tray},
        {Strawberries, Shape::Bowl, paint::green},
        {Waffles, Shape::Board},
        {IceCream, Shape::Bowl, paint::violet},
        {Blueberries, Shape::Bowl, paint::china},
        {Fryers, Shape::Fryer},
        {DonutPlates, Shape::Plate, Colour{255, 220, 230}},
        {RawDonuts, Shape::Board},
        {Cream1, Shape::Bowl, paint::china},
        {Cream2, Shape::Bowl, paint::china},
        {Jelly, Shape::Bowl, paint::pink},
        {Pineapple, Shape::Basket},
        {Grapes, Shape::Basket},
        {FruitPlate, Shape::Plate, Colour{214, 240, 214}},
    };
    looks.unseen = {"T27N_*"};
    return looks;
}
