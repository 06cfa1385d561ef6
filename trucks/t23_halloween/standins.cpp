/*
 * Describes how the Halloween kitchen can be drawn with plain shapes, colours and emoji in place
 * of its pictures. Scenery and characters are keyed by file name, foods by the layer bits and rows
 * by the station ids that the kitchen's lines use, so a new layer or row there needs an entry here
 * as well.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/t23_halloween/truck.h"

Looks halloween::looks() {
    constexpr Colour sponge{250, 214, 130}, strawberry{240, 90, 140};
    // Makes one cake slab of fixed width at a given height; only cream gets an emoji. Sponges sit
    // 0.32 apart and are 0.34 high, so they overlap slightly, and each cream slab lies 0.16 beyond
    // its sponge: 0.56 + 0.16 = 0.72.
    const auto slab = [](Layers layer, Colour colour, float y, float height) {
        return asSlice(layer, colour, layer == cream ? "🍦" : "").cut().at(0.5f, y, 0.72f, height);
    };
    Looks looks;
    // The leading :: matters: inside this function a bare middle is the cake layer of this
    // namespace, not the screen position.
    looks.byHand = {
        backdrop("T23N_BG.png", Shape::Scene, {92, 70, 150}, {84, 96, 116}, "🎃 🌲 🪦 🏰 🕸️", "🦇"),
        workTop("T23N_Base1.png", ::middle, Shape::Counter, {132, 104, 150}),
        character("Skeleton Left.skel", {130, 160}, "💀", 0.5f, {0.25f, 0.5f}),
        character("Ghost1 Right Decoration.skel", {90, 90}, "👻"),
        character("T23N_Candle1.png", {34, 44}, "🕯️", 1.1f),
        prop("T23N_BeaterMachineRound.png", "🥄", 60),
    };
    // Cream is one layer but needs three slabs, each tied to the plate picture that shows cream on
    // that sponge: 4 for the bottom, 6 for the middle, 8 for the top.
    looks.foods = {
        asPiece(roast, "🌭"),
        asDip(dip, {240, 96, 60}),
        asPiece(cheese, "🧀"),
        asPiece(baked, "🎃"),
        asPiece(noodles, "🍝"),
        asPiece(kiwi, "🥝"),
        asSauce(sauce, {206, 30, 40}, "🍅").at(0.19f, 0.44f, 0.4f, 0.56f),
        asDrink(drink, {136, 214, 72}),
        slab(bottom, sponge, 0.56f, 0.34f),
        slab(middle, sponge, 0.88f, 0.34f),
        slab(top, sponge, 1.2f, 0.34f),
        slab(cream, strawberry, 0.72f, 0.22f).on("T23N_Cake_Plate4.png"),
        slab(cream, strawberry, 1.04f, 0.22f).on("T23N_Cake_Plate6.png"),
        slab(cream, strawberry, 1.36f, 0.22f).on("T23N_Cake_Plate8.png"),
        asBits(strawberries, "🍓").at(0.5f, 1.5f, 0.46f, 0.5f),
    };
    // Each entry is keyed by the first station id of its row, so the three ovens share the one for
    // Ovens.
    looks.rows = {
        {RawSausages, Shape::Tray, paint::red},
        {Pans, Shape::Pan},
        {Dip, Shape::Bowl, paint::yellow},
        {Cheese, Shape::Bowl},
        {SausagePlates, Shape::Plate},
        {Sponges, Shape::Tray, paint::dough},
        {CreamMachine, Shape::Bowl, paint::steel, Size{148, 116}},
        {Strawberries, Shape::Bowl, paint::green},
        RowLook{CakePlate, Shape::Plate, {}, Size{146, 124}}.within({{{0.34f, 0.19f}, {0.74f, 0.48f}}}),
        {RawPumpkins, Shape::Tray, paint::wood},
        {Ovens, Shape::Oven, paint::violet, Size{104, 88}},
        {Noodles, Shape::Bowl, paint::pink},
        {Sauce, Shape::Bottle},
        {Kiwi, Shape::Bowl, paint::dough},
        {PumpkinPlates, Shape::Plate},
        RowLook{MocktailMachine, Shape::Machine, paint::green, Size{110, 144}}.sign("💀"),
        {Glasses, Shape::Goblet},
    };
    looks.unseen = {"T23N_*"};
    return looks;
}
