/*
 * Describes how the Easter kitchen looks when drawn from shapes, colours and emoji. looks() fills
 * one Looks value with single pictures made by hand, with foods keyed by layer and with rows keyed
 * by station id. The layers and ids are the ones the lines in stations.cpp use, so a new food or
 * row there needs an entry here as well.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/standins/ware.h"
#include "trucks/t28_easter/truck.h"

Looks easter::looks() {
    // The rice cooker and the carrot grill reach below the stage.
    const std::vector<Rect> upperHalf = {{{0, 0.5f}, {1, 0.5f}}};
    Looks looks;
    // pourCup is the name the coffee line uses for the cup under the jug, so this drawing and that
    // part stay matched through one constant.
    looks.byHand = {
        withBunting(backdrop("T28N_BG.png", Shape::Scene, {190, 228, 252}, {168, 220, 130}, "🐰 🌷 🐣 🧺 🌳",
                             "🦋 🌸"),
                    paint::yellow),
        workTop("T28N_Base1.png", {566, 134}, Shape::Checks, {176, 150, 214}),
        drawing(pourCup, {54, 50}, {{Shape::Pot, {{4, 6}, {54, 50}}, paint::steel}}),
        {"T28N_CoffeePourIMG.png", {8, 25}, Shape::Panel, paint::cocoa},
    };
    looks.foods = {
        asPiece(carrots, "🥕").soldAs("T28N_M_CarrotPlate.png"),
        asSauce(chocolate, paint::cocoa, "🍫"),
        asPiece(meat, "🥩").seared(),
        asPiece(grilled, "🐟").seared(),
        asPiece(rice, "🍚"),
        asPiece(cabbage, "🥬"),
        asPiece(egg, "🥚"),
        asPiece(baked, "🍰").raw(paint::dough),
        asSauce(cream, paint::pink, "🍦"),
        asDrink(drink, paint::cocoa, "☕"),
        asPiece(marshmallows, "🍡"),
    };
    // A row is named by its first station id. Areas are a corner and a size in fractions of the
    // picture: upperHalf starts at {0, 0.5} and is {1, 0.5} large, so the carrot grill, 210 high,
    // is drawn in its top 105.
    looks.rows = {
        {Oven, Shape::Oven, paint::green},
        {CakePlates, Shape::Plate, Colour{210, 230, 250}},
        {Cream, Shape::Bowl, paint::china},
        RowLook{CarrotGrill, Shape::Grill, paint::orange, Size{140, 210}}.within(upperHalf),
        {CarrotPlates, Shape::Plate, Colour{214, 240, 214}},
        {Meat, Shape::Tray},
        {Chocolate, Shape::Pot, paint::yellow},
        RowLook{CoffeeMaker, Shape::Jug, {}, Size{56, 76}}.within({{{0.25f, -0.09f}, {0.75f, 0.74f}}}),
        {Cups, Shape::Cup, paint::yellow},
        {Marshmallows, Shape::Bowl, paint::pink},
        {FishGrills, Shape::Grill},
        {FishPlates, Shape::Plate},
        {RawFish, Shape::Tray, paint::blue},
        {Egg, Shape::Basket},
        {Cabbage, Shape::Bowl, paint::wood},
        {Rice, Shape::Tray, paint::red},
        RowLook{RiceCooker, Shape::Machine, paint::red, Size{120, 186}}.within(upperHalf),
    };
    looks.unseen = {"T28N_*"};
    return looks;
}
