/*
 * Describes how the Dhuleti truck's pictures are drawn from shapes, colours and emoji. One
 * function fills a Looks object in steps: single pictures by file name, foods by their layer,
 * stations by their id, and last a pattern of names. The keys have to agree with the names and ids
 * that the truck's own tables use.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/t11_dhuleti/truck.h"

// The qualified name needs the declaration from truck.h. It also lets the body use names such as
// pastry or VadaPans without a prefix, because they are looked up in dhuleti first.
Looks dhuleti::looks() {
    // Tomato colours both the sauce and the tomato dip, so the two change together. Magenta is for
    // the bunting and chutney for the green sauce.
    constexpr Colour magenta{232, 70, 160}, chutney{84, 176, 60}, tomato{222, 48, 40};
    // From here to the end of the body, looks means this object and no longer the function.
    Looks looks;
    // Each entry is tied to one picture by its exact file name, and the pair of numbers after a
    // name gives its size or position. A renamed picture has to be renamed here too.
    looks.byHand = {
        withBunting(backdrop("T11N_BG.png", Shape::Town, {255, 206, 226}, {250, 200, 110}, "🛕 🎨 🥁 🌺",
                             "🟣 🟡 🟢 🔴 🔵"),
                    magenta),
        workTop("T11N_Base1.png", {568, 107}, Shape::Dots, {186, 128, 214}),
        character("T11N_Decoration2.png", {110, 110}, "🏵️", 0.6f),
        character("T11N_Kachori_Pan5.png", {146, 104}, "🥮", 0.36f, {0.26f, 0.86f}),
        character("T11N_Decoration7.png", {40, 44}, "🪔"),
        character("T11N_DV_Pan13.png", {120, 90}, "🥄", 0.45f, {0.88f, 0.9f}),
    };
    // The helper chosen says how a food lies on its plate: as a piece, a sauce, a dip or scattered
    // bits. Green sauce and tamarind are given the same four numbers in at(), so they take the
    // same spot and are told apart by colour and emoji.
    looks.foods = {
        asPiece(pastry, "🥟"),
        asSauce(sauce, tomato, "🌶️"),
        asPiece(puff, "🥮"),
        asDip(tomatoDip, tomato, "🍅"),
        asDip(dahi, paint::milk, "🥛"),
        asPiece(vada, "🧆"),
        asSauce(greenSauce, chutney, "🍃").at(0.19f, 0.46f, 0.42f, 0.58f),
        asBits(pomegranate, "🔴"),
        asSauce(tamarind, paint::cocoa, "🫘").at(0.19f, 0.46f, 0.42f, 0.58f),
        asPiece(coriander, "🌿"),
    };
    // A third value sets the colour and may be left out. It separates rows of the same shape: the
    // ghughra plates are green, the kachori plates blue, and the vada plates go without.
    looks.rows = {
        {GhughraFryer, Shape::Fryer},
        {Sauce, Shape::Bottle},
        {GhughraPlates, Shape::Plate, paint::green},
        {KachoriPan, Shape::Pan},
        {TomatoDip, Shape::Bowl, paint::china},
        {Dahi, Shape::Bowl, paint::crust},
        {KachoriPlates, Shape::Plate, paint::blue},
        {VadaPans, Shape::Pot},
        {RawVadas, Shape::Tray, paint::wood},
        {GreenSauce, Shape::Pot, paint::steel},
        {Pomegranate, Shape::Bowl, paint::dough},
        {Tamarind, Shape::Pot, paint::steel},
        {Coriander, Shape::Basket},
        {VadaPlates, Shape::Plate},
    };
    // The star makes this cover every name that starts with T11N_, which includes the names listed
    // in byHand above.
    looks.unseen = {"T11N_*"};
    return looks;
}
