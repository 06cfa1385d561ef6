/*
 * Describes drawn replacements for the truck's artwork, for when pictures are missing. looks()
 * fills one Looks in three ways: single pictures by file name, foods by their layer, and rows by
 * the id of their first place. The ids and layers come from stations.h, so a new row or food there
 * needs an entry here as well.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/t35_honolulu/truck.h"

Looks honolulu::looks() {
    // The pan size serves both the raw noodles and the pan row, and the tiki size both the face
    // and the flower, which the kitchen puts at one offset. Changing a size for one of a pair
    // would pull the two apart.
    constexpr Size pan{150, 150}, tiki{180, 220};
    Looks looks;
    looks.byHand = {
        backdrop("T35_BG.png", Shape::Shore, {168, 104, 206}, {240, 196, 170}, "🌴 🌋 🛶 🌺 🛖", "🌺"),
        workTop("T35_Base1.png", middle, Shape::Counter, {206, 172, 104}),
        character("T35_Dec_Leaf1.png", {258, 240}, "🌴", 0.8f),
        {"T35_CK_GrillerPart1.png", {272, 274}, Shape::Nothing},  // its sparks rise from the grills
        character("Parrot.skel", {70, 70}, "🦜"),
        prop("T35_Musubi_Stove.png", "🍙", 36, {-52, 44}),
        character("T35_DR_FaceObj1.png", tiki, "🗿", 0.55f, {0.42f, 0.72f}),
        character("T35_DR_Flower2.png", tiki, "🌺", 0.22f, {0.5f, 0.5f}),
        {"T35_ND_Water*", {10, 10}, Shape::Nothing},
        layer("T35_ND_NoodleRaw#.png", pan, paint::yellow, {{0.48f, 0.4f}, {0.04f, 0.3f}}, Shape::Box),
        {"CmnFryBubble#.png", {10, 10}, Shape::Nothing},
    };
    // One entry for each layer in stations.h; juice is the one that is drawn as a drink.
    looks.foods = {
        asPiece(noodles, "🍜"),   asPiece(sausage, "🌭"), asPiece(broccoli, "🥦"),
        asPiece(chicken, "🍗"),   asPiece(rice, "🍚"),       asPiece(egg, "🍳"),
        asPiece(pineapple, "🍍"), asPiece(musubi, "🍙"),     asDrink(juice, {255, 214, 64}, "🍍"),
    };
    looks.rows = {
        RowLook{NoodlePans, Shape::Pot, {}, pan}.within({{{0.12f, 0.06f}, {0.76f, 0.52f}}}),
        {NoodlePlates, Shape::Plate, paint::blue},
        {Sausages, Shape::Bowl, paint::china},
        {Broccoli, Shape::Bowl, paint::orange},
        {RawNoodles, Shape::Tray},
        {Griller, Shape::Grill},
        {ChickenPlates, Shape::Plate, paint::green},
        {RawChicken, Shape::Tray, paint::red},
        {Rice, Shape::Board},
        RowLook{RiceCooker, Shape::Machine, paint::china, Size{126, 230}}.within({{{0, 0.54f}, {1, 0.44f}}}),
        {Pineapple, Shape::Basket, {}, Size{96, 64}},
        {Eggs, Shape::Bowl, paint::pink},
        RowLook{MusubiPan, Shape::Pan, {}, Size{150, 170}}.within({{{0, 0.34f}, {1, 0.6f}}}),
        {MusubiPlates, Shape::Plate, paint::pink},
        {Glasses, Shape::Goblet},
        RowLook{Juicer, Shape::Blender, {}, Size{100, 180}}.within({{{0, 0.25f}, {1, 0.75f}}}),
    };
    looks.unseen = {"T35_*"};
    return looks;
}
