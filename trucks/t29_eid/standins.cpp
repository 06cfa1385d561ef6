/*
 * Describes how the Eid kitchen can be drawn from shapes, colours and emoji. Single pictures are
 * given by file name, foods by their layer and stations by the first id of their row, so a new
 * layer or row in stations.h needs an entry here as well.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/standins/ware.h"
#include "trucks/t29_eid/truck.h"

Looks eid::looks() {
    // Rose is used for both the pouring stream and the drink, so that the two match.
    constexpr Colour rose{246, 130, 170}, brass{222, 176, 70}, teal{40, 156, 150};
    Looks looks;
    looks.byHand = {
        withBunting(
            backdrop("T29N_BG.png", Shape::Scene, {44, 62, 128}, {206, 176, 128}, "🕌 🌴 🐪 🕌 🌴", "⭐ 🌙 ✨"),
            brass),
        workTop("T29N_Base1.png", middle, Shape::Tiles, {120, 190, 176}),
        prop("T29N_BaseTree2.png", "🏮", 70),
        prop("T29N_BaseDecorR2.png", "🎁", 64),
        drawing("T29N_Drink_Pour.png", {8, 44}, {{Shape::Panel, {{9, -14}, {7, 41}}, rose}}),
        prop("T29N_Korma_Maker30.png", "🥄", 48, {86, 84}),
    };
    // A second look given with raw() is for food not yet cooked, as with the meat. Each layer of
    // the truck has one entry.
    looks.foods = {
        asDrink(drink, rose, "🌹").on("T29N_Drink_Glass3.png"),
        asPiece(curry, "🥘").raw(Colour{240, 200, 130}),
        asPiece(roti, "🫓").at(0.9f, 0.36f, 0.46f, 0.6f),
        asPiece(tomato, "🍅").at(0.14f, 0.4f, 0.4f, 0.56f),
        asPiece(meat, "🍖").raw("🥩"),
        asPiece(lemon, "🍋"),
        asDip(dip, {214, 60, 40}, "🌶️"),
        asDip(chutney, {206, 232, 196}, "🥛"),
        asPiece(rice, "🧆"),
        asPiece(onion, "🧅"),
        asPiece(springOnion, "🌿"),
    };
    // The jug spells out RowLook because a method is called on it, which a bare braced list does
    // not allow.
    looks.rows = {
        RowLook{Jug, Shape::Jug, {}, Size{100, 100}}.within({{{-0.08f, 0.21f}, {0.68f, 0.78f}}}),
        {Glasses, Shape::Goblet},
        {KormaMaker, Shape::Pot, brass},
        {KormaPlates, Shape::Plate, paint::pink},
        {Roti, Shape::Basket},
        {Tomatoes, Shape::Bowl, paint::green},
        {Grillers, Shape::Grill},
        {BBQPlates, Shape::Plate},
        {RawMeat, Shape::Tray},
        {Lemons, Shape::Bowl, teal},
        {Dip, Shape::Bowl, paint::yellow},
        {Chutney, Shape::Bowl, paint::violet},
        {KababMakers, Shape::Pot},
        {KababPlates, Shape::Plate},
        {RawRice, Shape::Basket},
        {Onions, Shape::Bowl, paint::pink},
        {SpringOnions, Shape::Bowl, paint::dough},
    };
    // The pattern spans the truck's whole prefix, so it matches the names listed above too.
    looks.unseen = {"T29N_*"};
    return looks;
}
