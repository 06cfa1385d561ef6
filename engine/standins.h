#pragma once

#include "engine/geometry.h"

#include <initializer_list>
#include <span>
#include <string>
#include <vector>

// How a picture whose artwork is missing is drawn: one row of a table. The game has a table for what all screens share,
// and each truck has one of its own.
struct StandIn {
    // clang-format off
    enum class Shape {
        Nothing,  // a clear picture, with the character alone
        // Plain, a button, a round button, a work top, a landscape.
        Box, Round, Disc, Counter, Scene,
        // Of popups and bars.
        Frame, Panel, Ribbon, Bubble, Ring, Coin,
        // Of kitchens. A blob is soft food: a fried egg, a pancake, sauce.
        Blob, Pan, Pot, Bowl, Plate, Tray, Glass, Cup, Jug, Machine, Oven, Grill, Bin,
    };
    // clang-format on

    std::string pattern;  // a picture name; * stands for any text, # for a number
    Size size;
    Shape shape = Shape::Box;
    Colour colour;
    // Drawn in the middle. Of several characters with blanks between them the first is large, the others stand small
    // along its lower edge: a fried egg with salad.
    std::string emoji;
    std::string caption;        // a short text where no character fits; # stands for the number in the picture's name
    float emojiPart = 0.7f;     // the character's height in parts of the shorter side
    Vec2 emojiAt{0.5f, 0.5f};   // its middle, in parts of the size
    Rect area{{0, 0}, {1, 1}};  // what the shape covers of the picture, in parts of the size
    float emojiTurn = 0;        // degrees, clockwise
    Colour ground;              // of a scene, under its sky
    // Pictures whose stand-ins lie below, with blanks between them, stretched to this size. So a dish on order looks as
    // it does on its plate.
    std::string layers;
};

// Rows that tables hold most: a clear picture with a character somewhere in it, and the stand-ins of other pictures,
// with blanks between their names, one over the other.
StandIn character(std::string pattern, Size, std::string emoji, float emojiPart = 0.85f, Vec2 emojiAt = {0.5f, 0.5f});
// A shape that covers only a part of a clear picture: cream on a cake, a lid on a pot.
StandIn layer(std::string pattern, Size, Colour, Rect area, StandIn::Shape = StandIn::Shape::Blob);
StandIn stack(std::string pattern, Size, std::string layers);
// The same with numbered pictures: each number takes the place of the # in `layer`.
StandIn stack(std::string pattern, Size, const std::string& layer, std::initializer_list<int> numbers);

// Rows are tried in the order in which they were added: special ones stand before general ones.
void addStandIns(std::span<const StandIn>);

// Clear layers for the pieces that lie on a station, side by side in rows from back to front, each free to hop: the
// eggs of a tray. The # in `name` stands for the numbers `first` to `last`; `where` is in parts of the station's size.
std::vector<StandIn> pieces(const std::string& name, int first, int last, Size station, const std::string& emoji,
                            float emojiPart, int columns, Rect where = {{0.14f, 0.34f}, {0.72f, 0.42f}});

// The first row that fits the name, or null: then the picture is missing.
const StandIn* standInFor(const std::string& pictureName);
