/*
 * Describes the truck's scenery, foods and station rows as plain shapes, colours and emoji, and
 * returns them in one Looks value. Foods are keyed by the Layer flags and rows by the station ids
 * of stations.h, so both lists have to follow that header. The function itself, not its result,
 * goes into the Truck entry in truck.h, and each call builds a new value.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/t26_dhuleti2/truck.h"

Looks dhuleti2::looks() {
    constexpr Colour brass{226, 180, 84}, leaf{196, 228, 160};
    Looks looks;
    // A # in a name stands where the drawing code puts a number: T26N_BGCloud#.png is one entry
    // for the clouds that addScenery numbers 1 to 3.
    looks.byHand = {
        hungAt({568, 600}, withBunting(backdrop("T26N_BG1.png", Shape::Scene, {255, 196, 140}, {238, 200, 132},
                                                "🌴 🛕 🥁 🌵 ⛺", "🎨 🌼"),
                                       paint::violet)),
        workTop("T26N_Base1.png", middle, Shape::Dots, {40, 150, 156}),
        prop("T26N_BGCloud#.png", "☁️", 70),
        character("Camel.skel", {120, 120}, "🐪"),
        stack("T26N_M_MalpuwaPlate.png", {104, 72}, "T26N_CP_Malpuwa.png"),
        prop("T26N_BGFireWood.png", "🪵", 50),
        prop("T26N_BGFire#.png", "🔥", 70),
    };
    looks.foods = {
        asPiece(pancake, "🥞").raw(paint::dough),
        asBits(petals, "🌹"),
        asDrink(drink, {170, 200, 70}, "🌿"),
        asPiece(sweets, "🥮").raw(paint::orange),
        asPiece(fritters, "🧆"),
        asDip(chutney, {60, 160, 70}, "🌶️"),
        asPiece(curry, "🍛").raw("🫘"),
        asPiece(sevOnion, "🧅"),
        asPiece(lemon, "🍋"),
    };
    // Rows with several places are listed by their first id only: MisalPans is here, while
    // MisalPans + 1 and MisalPans + 2 have no entry of their own.
    looks.rows = {
        {MalpuwaPan, Shape::Pan},
        {MalpuwaPlates, Shape::Plate, Colour{255, 220, 230}},
        {Batter, Shape::Bowl, paint::wood},
        {Rose, Shape::Basket},
        {MisalPans, Shape::Pot, brass},
        {MisalPlates, Shape::Plate, paint::blue},
        {RawMisal, Shape::Bowl, paint::red},
        {Lemon, Shape::Bowl},
        {SevOnion, Shape::Bowl, paint::violet},
        {GotaPans, Shape::Fryer},
        {GotaPlates, Shape::Plate, leaf},
        {RawGota, Shape::Tray},
        {Chutney, Shape::Bowl, paint::china},
        {HalwaMaker, Shape::Oven, paint::orange},
        {HalwaPlates, Shape::Plate, paint::china, Size{96, 62}},
        {Jug, Shape::Jug},
        RowLook{Glasses, Shape::Glass, {}, Size{46, 60}}.within({{{0, -0.2f}, {1, 1}}}),
    };
    looks.unseen = {"T26N_*"};
    return looks;
}
