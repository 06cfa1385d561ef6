/*
 * Pairs the pictures, foods and stations of the Galaxy truck with shapes, colours and emoji, and
 * returns them as one Looks value. Foods are keyed by layer bit and stations by id, both taken
 * from the truck's station header. The function belongs to the galaxy namespace, so those names
 * need no prefix in its body. A station or layer added there has no entry here until one is
 * written.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/t19_galaxy/truck.h"

Looks galaxy::looks() {
    Looks looks;
    // Both positions repeat those that the scene's addScenery gives to the same pictures, so they
    // have to be changed together.
    looks.byHand = {
        hungAt({568, 471}, backdrop("T19N_BG.png", Shape::Scene, {36, 34, 96}, {124, 112, 176},
                                    "🚀 👽 🔭 🛸 📡", "⭐ 🪐 ✨ 🌙 ☄️")),
        workTop("T19N_Base1.png", {568, 133}, Shape::Dots, {84, 78, 160}),
    };
    // One entry for each of the nine layers. Meat is the one food with a second emoji for its raw
    // state.
    looks.foods = {
        asDrink(juice, {250, 120, 200}, "🌈"), asPiece(meat, "🍖").raw("🥩"), asPiece(rice, "🍚"),
        asDip(dip, paint::yellow, "🧀"),    asPiece(asparagus, "🌿"),        asPiece(dough, "🥟"),
        asDip(sauce, paint::red, "🍅"),        asPiece(onion, "🧅"),         asPiece(cookie, "🍪"),
    };
    // One entry for each of the sixteen station ids. A station with several places is named by its
    // first id, as Fryers stands for Fryers, Fryers + 1 and Fryers + 2. Empty braces in the colour
    // column let a size follow.
    looks.rows = {
        {JuiceMachine, Shape::Blender, {}, Size{84, 136}},
        {Glasses, Shape::Glass},
        {Oven, Shape::Oven, paint::pink, Size{130, 92}},
        {CookiePlates, Shape::Plate, Colour{210, 230, 250}},
        {Fryers, Shape::Fryer},
        {DoughPlates, Shape::Plate, Colour{150, 214, 210}},
        {Onion, Shape::Basket},
        {Sauce, Shape::Bowl, paint::china},
        {RawDough, Shape::Board},
        {Griller, Shape::Grill, {}, Size{132, 90}},
        {MeatStorage, Shape::Bowl, paint::steel, Size{128, 84}},
        {RiceMaker, Shape::Pot, paint::steel},
        {RiceStorage, Shape::Tray, paint::blue},
        {Dip, Shape::Bowl},
        {Asparagus, Shape::Bowl, paint::dough},
        {MeatPlate, Shape::Plate, Colour{255, 240, 200}},
    };
    // The pattern also fits the names of the backdrop and the work top listed above.
    looks.unseen = {"T19N_*"};
    return looks;
}
