#pragma once

#include "engine/standins.h"
#include "trucks/kitchen/plan.h"

#include <optional>
#include <string>
#include <vector>

// The words in which a truck says how it looks while its artwork is missing: a backdrop, a character for each food and
// a shape for each row. All else follows from its plan (plan_standins.h).

using Shape = StandIn::Shape;

namespace paint {
constexpr Colour iron{112, 120, 142}, steel{176, 186, 204}, china{246, 246, 252}, wood{196, 136, 84};
constexpr Colour red{214, 72, 72}, orange{255, 158, 40}, yellow{250, 212, 96}, green{122, 196, 90}, blue{112, 180, 236};
constexpr Colour violet{150, 104, 206}, pink{250, 170, 196};
constexpr Colour dough{250, 228, 180}, crust{226, 162, 84}, milk{255, 252, 242}, cocoa{112, 66, 40};
}  // namespace paint

// One food, wherever it is: in its tray, raw, done and burnt on the fire, on a plate, in an order.
struct FoodLook {
    enum class Form { Piece, Bits, Patty, Sauce, Dip, Slice, Stick, Drink };

    // What it is before it is cooked: another character, or a batter. Without this it is only paler.
    FoodLook raw(std::string character) const;
    FoodLook raw(Colour) const;
    // For a character that shows raw meat or fish: it is brown when it is done.
    FoodLook seared() const;
    // For a slice with corners: cake.
    FoodLook cut() const;
    // Its middle and its size on the holder, in parts of the holder's. Without this it gets a free spot.
    FoodLook at(float x, float y, float width, float height) const;
    // For a further entry of one food, which only this picture of the holder shows: the upper half of a bun.
    FoodLook on(std::string picture) const;
    // The picture of its upgrade, where the menu can't tell it from a food that always comes with it.
    FoodLook soldAs(std::string picture) const;

    Layers layer = 0;
    Form form = Form::Piece;
    std::string character;
    Colour colour;
    std::string rawCharacter;
    std::optional<Colour> rawColour;
    bool browns = false;
    bool hasCorners = false;
    std::optional<Rect> spot;
    std::string holderPicture;
    std::string upgradePicture;
};

FoodLook asPiece(Layers, std::string character);
FoodLook asBits(Layers, std::string character);  // three small ones
FoodLook asStick(Layers, Colour);                // upright and striped: a straw
FoodLook asPatty(Layers, Colour);                // soft, but it lies piece by piece
// The character of these four is on their station and their upgrade, and small on the sauce or the drink.
FoodLook asSauce(Layers, Colour, std::string character = {});  // anything soft: cream, a fried egg
FoodLook asDip(Layers, Colour, std::string character = {});    // in a little bowl
FoodLook asSlice(Layers, Colour, std::string character = {});  // slices are stacked in the order of the table
FoodLook asDrink(Layers, Colour, std::string character = {});  // fills its glass, cup or bowl

// A row of stations. Without a size it has the usual one of its shape, or less where its neighbours are near.
struct RowLook {
    // Shown on it in place of its food's character; a word will do. With Shape::Nothing it is the whole station.
    RowLook sign(std::string character) const;
    // Where it is drawn, in parts of its size, which is what a finger can hit: one area for all places, or one for
    // each.
    RowLook within(std::vector<Rect> areas) const;

    int row = 0;
    Shape shape = Shape::Tray;
    // Without it the usual one. What one can see into takes its food's, and plates one that no other row has.
    std::optional<Colour> colour;
    std::optional<Size> size;
    std::string signCharacter;
    std::vector<Rect> areas;
};

struct Looks {
    std::vector<StandIn> byHand;  // scenery, the pictures of shows, and whatever shall differ from what is derived
    std::vector<FoodLook> foods;
    std::vector<RowLook> rows;
    std::vector<std::string> unseen;  // patterns: the truck's other pictures show nothing
};

// Scenery. `at` is where the scene puts the picture's middle.

// Scene, Shore, Town, Room or Deep. The characters, with blanks between them, stand on the ground or hang in the air.
StandIn backdrop(std::string picture, Shape, Colour sky, Colour ground, std::string standing,
                 const std::string& hanging = {});
StandIn withBunting(StandIn backdrop, Colour);
// For a scene that doesn't put its backdrop in the middle of the stage.
StandIn hungAt(Vec2 at, StandIn backdrop);
// Counter, Checks, Dots or Tiles: the whole work top, for the lowest of the kitchen's pictures.
StandIn workTop(std::string picture, Vec2 at, Shape, Colour);
StandIn dustbin(std::string picture, Vec2 at, Colour);
// A shape or a character at a place of the kitchen: the housing of three ovens, the lock on one of them.
StandIn fixture(std::string picture, Vec2 at, Shape, Colour, Rect inKitchen);
StandIn fixture(std::string picture, Vec2 at, std::string character, Rect inKitchen);
// A character of this height, so far from the picture's middle.
StandIn prop(std::string picture, std::string character, float height, Vec2 away = {});
