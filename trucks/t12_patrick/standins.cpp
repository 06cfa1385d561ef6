/*
 * Describes how the St Patrick kitchen is drawn from shapes, colours and emoji. The same Looks is
 * filled from three sides: single pictures by file name, foods by their layer and stations by
 * their row. It is built afresh on each call and returned by value, so no state is kept between
 * calls.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/t12_patrick/truck.h"

Looks patrick::looks() {
    // Shamrock colours the checks of the work top and mint the shake; the other colours are
    // written out or taken from paint.
    constexpr Colour shamrock{44, 150, 84}, mint{132, 222, 150};
    Looks looks;
    // For pictures that belong to no food or row, such as the background, the work top and the
    // ornaments. The names must match the picture files exactly, since they are the only link.
    looks.byHand = {
        withBunting(backdrop("T12N_BG.png", Shape::Scene, {190, 232, 236}, {96, 186, 104}, "🌈 🎩 🏰 💰 🍀", "☘️"),
                    paint::orange),
        workTop("T12N_Base0.png", {568, 129}, Shape::Checks, shamrock),
        character("T12N_Deco7.png", {380, 200}, "💰", 0.4f, {0.45f, 0.4f}),
        prop("T12N_RollPanStove.png", "🫔", 40, {-44, 84}),
        character("T12N_DecoFlame.png", {34, 44}, "🕯️", 1.1f),
        character("T12N_StoveEgg1.png", {30, 36}, "🥚", 1),
        character("T12N_StoveEgg2.png", {30, 36}, "🥚", 1),
    };
    // Each entry is tied to a layer, not to a picture name. The egg is the only food given a
    // separate raw look: an egg in its shell before cooking, and a milky sauce with a yolk after.
    looks.foods = {
        asDrink(drink, mint, "☘️"),
        asPiece(cream, "🍦"),
        asPiece(rolls, "🫔"),
        asSauce(egg, paint::milk, "🟡").raw("🥚"),
        asPiece(bread, "🍞"),
        asPiece(olives, "🫒"),
        asPiece(bun, "🍍"),
        asPiece(onion, "🧅"),
        asPiece(tikki, "🧆"),
    };
    // The first two entries spell out RowLook because they call a method on it, which a bare brace
    // list can't do. They are also the only ones with a size of their own. Rows without a colour
    // keep the default of the type.
    looks.rows = {
        RowLook{Mixer, Shape::Blender, {}, Size{84, 150}}.within({{{0, 0.24f}, {1, 0.76f}}}),
        RowLook{CreamCone, Shape::Nothing, {}, Size{64, 68}}.sign("🍦"),
        {Glasses, Shape::Glass},
        {RollPan, Shape::Pan},
        {RollPlates, Shape::Plate, paint::red},
        {Akuri, Shape::Basket},
        {Pineapple, Shape::Tray, paint::wood},
        {Onions, Shape::Bowl, paint::violet},
        {Tikkis, Shape::Tray},
        {Bread, Shape::Board},
        {Olives, Shape::Bowl, paint::china},
        {Stoves, Shape::Pan},
        {BreakfastPlates, Shape::Plate, paint::blue},
    };
    // The star takes in every name with this truck's prefix, including those listed in byHand,
    // such as T12N_BG.png.
    looks.unseen = {"T12N_*"};
    return looks;
}
