#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/t04_birthday/truck.h"

Looks birthday::looks() {
    // The local variable hides the function of the same name from here on.
    Looks looks;
    // Positions repeat those of the real scenery, such as {543, -1} for the dustbin, so a
    // decoration moved there has to be moved here too.
    looks.byHand = {
        withBunting(backdrop("T2NBG.png", Shape::Scene, {120, 202, 240}, {160, 218, 130}, "🎈 🌳 🎁 🌼 🎪"), paint::red),
        workTop("T2NBase1.png", middle, Shape::Dots, {110, 188, 200}),
        dustbin("T4N_DUSTBIN.png", {543, -1}, {236, 152, 90}),
        fixture("T2NCKOven1.png", {859, 215}, Shape::Round, {96, 62, 132}, {{764, 46}, {190, 252}}),
        character("T2NDecorRBln2.png", {200, 330}, "🎈", 0.50f, {0.34f, 0.74f}),
        character("T2NDecorRBln3.png", {200, 330}, "🎈", 0.42f, {0.62f, 0.58f}),
        layer("T2NCKOvenDoor#_1.png", {170, 110}, paint::steel, {{0, 0.32f}, {1, 0.68f}}, Shape::Door),
        prop("T2NCKOvenDoorLock.png", "🔒", 40, {0, 14}),
        prop("T2NDecorLFLower.png", "💐", 66),
        prop("T2NDecorRBox.png", "🎁", 104),
    };
    // One entry for each of the seven Layer bits. Sponge and roast are the two that get cooked, so
    // they also carry a raw look.
    looks.foods = {
        asDrink(drink, {236, 66, 96}, "🍓"), asPiece(sponge, "🥮").raw(paint::dough),
        asPiece(strawberries, "🍓"),         asBits(candles, "🕯️").at(0.46f, 0.9f, 0.5f, 0.66f),
        asPiece(roast, "🍖").raw("🥩"),    asPiece(chips, "🍟"),
        asDip(chutney, {132, 178, 72}),
    };
    // Keyed by the first id of a row, so Ovens stands for all three doors. The door's size and
    // inner rectangle equal those of T2NCKOvenDoor#_1.png above; change both together.
    looks.rows = {
        {Juicer, Shape::Blender, {}, Size{96, 120}},
        {Glasses, Shape::Glass},
        {RawMeat, Shape::Tray},
        {Chips, Shape::Tray, paint::yellow},
        {Chutney, Shape::Bowl, paint::china},
        {MeatPans, Shape::Pan},
        {MeatPlates, Shape::Plate},
        {Batter, Shape::Bowl, paint::violet},
        RowLook{Ovens, Shape::Door, paint::violet, Size{170, 110}}.within({{{0, 0.32f}, {1, 0.68f}}}),
        {Strawberries, Shape::Bowl, paint::pink},
        {Candles, Shape::Tray, paint::violet},
        {CakePlates, Shape::Plate, Colour{250, 220, 232}},
    };
    // The first pattern covers the names of the scenery, juice and cake pictures, the second those
    // of the meat pictures. T4N_DUSTBIN.png matches neither.
    looks.unseen = {"T2N*", "T4NCKN*"};
    return looks;
}
