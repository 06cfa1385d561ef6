/*
 * Describes how the unicorn truck's pictures can be drawn from shapes, colours and emoji: a few
 * pictures by name, foods by layer and rows by station.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/t16_unicorn/truck.h"

// The qualified name puts the body in the scope of namespace unicorn, so layers and stations need
// no prefix.
Looks unicorn::looks() {
    Looks looks;
    looks.byHand = {
        backdrop("T16N_BG.png", Shape::Scene, {226, 206, 255}, {255, 196, 224}, "🦄 🏰 🌈 🍭 🦄",
                 "✨ ☁️ ⭐"),
        workTop("T16N_Base1.png", {568, 148}, Shape::Dots, {186, 156, 226}),
        prop("T16N_LDBalloon1.png", "🎈", 80, {0, 70}),
        prop("T16N_RD3.png", "🦄", 90, {0, 20}),
    };
    // Rice, tikki, egg and cabbage can share one bento, so each gets its own area: rice at 0.28
    // and tikki at 0.74 across, with egg and cabbage below or above them at 0.88.
    looks.foods = {
        asPiece(ring, "🍩"),
        asPiece(rainbow, "🌈"),
        asPiece(horn, "🦄"),
        asPiece(noodles, "🍜"),
        asPiece(sausage, "🌭"),
        asPiece(narutomaki, "🍥"),
        asPiece(rice, "🍙").raw("🌾").at(0.28f, 0.42f, 0.46f, 0.56f).soldAs("T16N_I_BentoRiceRaw.png"),
        asPiece(tikki, "🧆").at(0.74f, 0.42f, 0.46f, 0.56f).soldAs("T16N_I_BentoTikki.png"),
        asPiece(egg, "🥚").at(0.26f, 0.88f, 0.42f, 0.5f),
        asPiece(cabbage, "🥬").at(0.74f, 0.88f, 0.42f, 0.5f),
        asDrink(lemonade, {255, 150, 206}, "🍋"),
    };
    // The pot is spelled out as a RowLook because within() is called on it; plain braces do for
    // the others.
    looks.rows = {
        RowLook{Pot, Shape::Jug, {}, Size{116, 160}}.within({{{0, 0.2f}, {1, 0.8f}}}),
        {Glasses, Shape::Glass},
        {RawNoodles, Shape::Tray, paint::wood},
        {Narutomaki, Shape::Bowl},
        {Sausages, Shape::Bowl, paint::yellow},
        {Pans, Shape::Pot},
        {NoodlePlates, Shape::Plate, paint::blue},
        {DonutFryer, Shape::Fryer, paint::pink},
        {Rainbows, Shape::Bowl, paint::china},
        {Horns, Shape::Bowl},
        {DonutPlates, Shape::Plate},
        {RawRice, Shape::Basket},
        {Tikkis, Shape::Tray},
        {TikkiFryer, Shape::Fryer},
        {Eggs, Shape::Basket},
        {Cabbage, Shape::Bowl, paint::dough},
        {Makers, Shape::Pot, paint::blue},
        {BentoPlates, Shape::Tray, paint::red},
    };
    looks.unseen = {"T16N_*"};
    return looks;
}
