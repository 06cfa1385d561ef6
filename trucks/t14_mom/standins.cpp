/*
 * Describes how the scene, the foods and the stations of truck 14 look, in plain shapes, colours
 * and emoji. The three lists have different keys: scenery goes by picture name, foods by the layer
 * they add to a plate, and rows by the first station id of a row. The layers and ids come from
 * stations.h, so a new layer or row there needs its look here too.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/t14_mom/truck.h"

Looks mom::looks() {
    // Used twice below, for the frames of the stirred batter and for the Batter row. The stirring
    // is played on that station, so with two different sizes the bowl would jump when it starts
    // and ends.
    constexpr Size batterBowl{104, 82};
    Looks looks;
    looks.byHand = {
        withBunting(backdrop("T14N_BG.png", Shape::Room, {255, 222, 226}, {214, 166, 150},
                             "💐 🛋️ 🎁 🪴 🌷", "💝 🎀"),
                    {236, 96, 140}),
        workTop("T14N_Deco.png", middle, Shape::Checks, {150, 204, 196}),
        stack("T14N_SBFrame#.png", batterBowl, "T14N_SkewerBitter1.png"),
        character("T14N_SkewerPan12*.png", {44, 44}, "🥄"),
    };
    // One entry for each of the eight layers in stations.h. The number sign and the asterisk in
    // the names above are wildcards, but the foods need none because they are found by layer.
    looks.foods = {
        asPiece(crust, "🥧"),
        asSauce(jam, {214, 36, 84}, "🍒"),
        asBits(blueberries, "🫐"),
        asPiece(pancakes, "🍡").raw(Colour{255, 238, 170}),
        asSauce(chocolate, paint::cocoa, "🍫").at(0.3f, 0.5f, 0.4f, 0.5f),
        asPiece(strawberry, "🍓"),
        asBits(wontons, "🥟"),
        asDrink(pudding, {250, 196, 84}, "🍮"),
    };
    // Ovens stands for the whole row, so Ovens + 1 and Ovens + 2 have no entries of their own.
    // ChocoPan spells out RowLook because sign can be called only on a typed object, not on a bare
    // braced list.
    looks.rows = {
        {DrinkMachine, Shape::Blender, {}, Size{88, 120}},
        {Glasses, Shape::Goblet},
        {Dough, Shape::Board},
        {Ovens, Shape::Oven, paint::pink},
        {PiePlates, Shape::Plate},
        {Blueberries, Shape::Basket},
        {Jam, Shape::Bowl, paint::china},
        {Batter, Shape::Bowl, paint::blue, batterBowl},
        RowLook{ChocoPan, Shape::Pot, paint::steel}.sign("🍫"),
        {ChocoBowls, Shape::Bowl, paint::china, Size{62, 52}},
        {Strawberries, Shape::Bowl, paint::green},
        {Pans, Shape::Pan},
        {SkewerPlates, Shape::Plate},
        {Fryer, Shape::Fryer},
        {WontonPlates, Shape::Plate},
    };
    looks.unseen = {"T14N_*"};
    return looks;
}
