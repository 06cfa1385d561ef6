/*
 * Describes how the Mother's Day kitchen can be drawn from shapes, colours and emoji. It fills
 * four lists in turn: single pictures by file name, foods by layer, stations by row, and a name
 * pattern. The function belongs to the mothersday namespace, so layers and stations are named
 * without a prefix.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/t30_mothersday/truck.h"

Looks mothersday::looks() {
    Looks looks;
    // The two soup maker pictures have the same size and differ in emoji and place, so that carrot
    // and broccoli sit side by side.
    looks.byHand = {
        withBunting(backdrop("T30N_BG.png", Shape::Room, {218, 200, 246}, {168, 140, 190}, "🪻 💐 🫖 🪴 🍰",
                             "🦋 🌸"),
                    {150, 110, 220}),
        workTop("T30N_Base1.png", middle, Shape::Dots, {206, 176, 226}),
        fixture("T30N_GrillBase1.png", {583, 305}, Shape::Grill, paint::iron, {{498, 240}, {170, 134}}),
        prop("T30N_BaseRAward.png", "🏆", 80),
        character("T30N_SoupMaker4.png", {110, 90}, "🥕", 0.3f, {0.66f, 0.74f}),
        character("T30N_SoupMaker5.png", {110, 90}, "🥦", 0.3f, {0.86f, 0.64f}),
        stack("T30N_Mixture5_1.png", {10, 10}, "T30N_Mixture5.png"),
    };
    // Steak and soup have a second look for the raw state, and the waffle is plain dough until
    // baked.
    looks.foods = {
        asDrink(mixed, {226, 80, 150}, "🍇"),
        asPiece(baked, "🧇").raw(paint::dough),
        asPiece(iceCream, "🍨"),
        asPiece(strawberry, "🍓"),
        asPiece(steak, "🍖").raw("🥩"),
        asDip(soup, {236, 120, 50}).raw("🥕"),
        asPiece(pineapple, "🍍"),
        asPiece(cheese, "🧀").at(0.84f, 0.92f, 0.4f, 0.56f),
        asPiece(toast, "🍞"),
        asPiece(beef, "🥓"),
        asSauce(cream, paint::milk, "🍦"),
    };
    // The mixer's sign is the same grape as the drink, which links the two.
    looks.rows = {
        RowLook{Mixer, Shape::Blender, {}, Size{160, 146}}.within({{{0.22f, 0.18f}, {0.56f, 0.8f}}}).sign("🍇"),
        {Glasses, Shape::Goblet},
        {WaffleMaker, Shape::Machine, paint::pink, Size{110, 90}},
        {Strawberries, Shape::Bowl, paint::green},
        {IceCream, Shape::Bowl},
        {WafflePlates, Shape::Plate},
        {RawMeat, Shape::Board},
        {RawSoup, Shape::Basket},
        {SoupPans, Shape::Pan},
        {Pineapple, Shape::Bowl, paint::red},
        {Cheese, Shape::Bowl},
        {MeatGrills, Shape::Plate, paint::steel, Size{72, 58}},
        {MeatPlates, Shape::Plate},
        {RawBread, Shape::Basket},
        {Cream, Shape::Bowl, paint::pink},
        {Beef, Shape::Tray},
        {BreadGrill, Shape::Grill},
        {BreadPlates, Shape::Plate},
    };
    looks.unseen = {"T30N_*"};
    return looks;
}
