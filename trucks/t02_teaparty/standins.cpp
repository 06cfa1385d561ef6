/*
 * Describes how the tea party can be drawn without its picture files. looks() fills one Looks
 * value in four steps: pictures drawn one by one, the look of each food layer, the shape of each
 * station row, and name patterns for the remaining pictures. The layers and station ids come from
 * stations.h, so a food or row added there needs its look here too. Picture names tie these looks
 * to the parts in stations.cpp and must be spelled the same in both places.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/standins/ware.h"
#include "trucks/t02_teaparty/truck.h"

Looks teaparty::looks() {
    // Brown serves both the tea in the cup and the stream from the pot, so the two match while
    // pouring.
    constexpr Colour brown{178, 104, 44}, fried{190, 76, 44};
    Looks looks;
    // The names are the ones the scene's constructor and the tea line use for their pictures. A
    // picture renamed there no longer meets its drawing here.
    looks.byHand = {
        withBunting(backdrop("T2_BG.png", Shape::Scene, {252, 196, 206}, {190, 226, 150}, "🌸 🌳 🎀 🌷 🌳"), paint::pink),
        workTop("T2Base1.png", middle, Shape::Checks, {236, 160, 166}),
        dustbin("T2Dustbeen.png", {526, 8}, {168, 120, 130}),
        drawing("T2_TeaPotPour.png", {8, 60}, {{Shape::Panel, {{-46, 15}, {8, 26}}, brown}}),  // from spout to cup
    };
    // Bread and bun appear twice because each has two pictures on its plate. The second entry is
    // bound by on() to the upper or front half: bread to T2_BurgerUsePlate4.png, bun to
    // T2_HDUsePlate3.png.
    looks.foods = {
        asDrink(drink, brown),
        asPiece(toast, "🥪"),
        asSlice(bread, paint::crust, "🥯").at(0.5f, 0.38f, 0.62f, 0.28f).soldAs("T2_S_BurgerBread.png"),
        asSlice(patty, {146, 84, 50}).raw("🥩").at(0.5f, 0.51f, 0.68f, 0.24f),
        asSlice(cabbage, paint::green, "🥬").at(0.5f, 0.63f, 0.8f, 0.22f),
        asSlice(bread, paint::crust).on("T2_BurgerUsePlate4.png").at(0.5f, 0.83f, 0.62f, 0.36f),
        asSlice(bun, paint::crust, "🥖").at(0.5f, 0.62f, 0.74f, 0.42f).soldAs("T2_S_HotDogBread.png"),
        asSlice(sausage, fried).raw(Colour{255, 138, 128}).at(0.5f, 0.61f, 0.86f, 0.26f),
        asSlice(bun, paint::crust).on("T2_HDUsePlate3.png").at(0.5f, 0.43f, 0.74f, 0.24f),
        asSauce(cream, {255, 226, 90}).at(0.44f, 0.68f, 0.5f, 0.34f),
        asPiece(pickle, "🥒").at(0.76f, 0.8f, 0.4f, 0.56f),
    };
    // Each row is named by its first id, so Cups stands for stations 5, 6 and 7. Each of the
    // fifteen names in the Id enum has one entry.
    looks.rows = {
        RowLook{TeaPot, Shape::Nothing, {}, Size{140, 110}}.within({{{0.09f, 0.11f}, {1, 1}}}).sign("🫖"),
        {Cups, Shape::Cup},
        {Oven, Shape::Oven},
        {SandwichPlates, Shape::Plate},
        {Meat, Shape::Tray},
        {BurgerBread, Shape::Basket},
        {Cabbage, Shape::Bowl, paint::yellow},
        {BurgerPans, Shape::Pan},
        {BurgerPlates, Shape::Plate},
        {Sausages, Shape::Tray, paint::blue},
        {Buns, Shape::Tray, paint::wood},
        {Cream, Shape::Bottle},
        {Pickles, Shape::Bowl, paint::china, Size{86, 72}},
        {HotDogPans, Shape::Pan},
        {HotDogPlates, Shape::Plate, Colour{206, 226, 250}},
    };
    // Two patterns are needed, since T2Base1.png and T2Base2.png have no underscore after T2 and
    // so do not fit T2_*.
    looks.unseen = {"T2_*", "T2Base*"};
    return looks;
}
