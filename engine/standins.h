#pragma once

#include "engine/geometry.h"

#include <functional>
#include <span>
#include <string>
#include <string_view>
#include <vector>

// How a picture whose artwork is missing is drawn: one row of a table. The game has a table for what all screens share,
// and derives one for each truck.
struct StandIn {
    // clang-format off
    enum class Shape {
        Nothing,  // a clear picture, with the character alone
        // Plain, a button, a round button.
        Box, Round, Disc,
        // What lies behind the customers: hills, a beach, roofs, a wall, the bottom of the sea; and a string of flags.
        Scene, Shore, Town, Room, Deep, Bunting,
        // Work tops: planks, a chequered cloth, a dotted one, tiles.
        Counter, Checks, Dots, Tiles,
        // Of popups and bars.
        Frame, Panel, Ribbon, Bubble, Ring, Coin,
        // Food: something soft, something long and flat, a slice of cake, the surface of a liquid, and what fills a
        // glass or a goblet of this size.
        Blob, Slab, Slice, Pool, GlassFill, GobletFill,
        // Of kitchens. One can see through a door.
        Pan, Pot, Bowl, Plate, Tray, Board, Basket, Glass, Goblet, Cup, Jug, Bottle,
        Machine, Blender, Oven, Door, Fridge, Grill, Fryer, Bin,
    };
    // clang-format on

    // A shape or a character that fills a box. The box is in the picture's points, and may reach beyond its edges.
    struct Mark {
        Shape shape = Shape::Nothing;
        Rect box;
        Colour colour;
        std::string character;    // an emoji, or a word
        Colour wash{0, 0, 0, 0};  // laid over the colours as far as it is opaque: raw food is pale, burnt food black

        bool operator==(const Mark&) const = default;
    };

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
    // Pictures whose stand-ins lie below, with blanks between them, stretched to this size.
    std::string layers;
    std::vector<Mark> marks;  // painted last, one over the other

    bool shows() const { return shape != Shape::Nothing || !(emoji + caption + layers).empty() || !marks.empty(); }
};

// The box around all marks.
Rect boundsOf(std::span<const StandIn::Mark>);

// Rows that tables hold most: a clear picture with a character somewhere in it, and the stand-ins of other pictures,
// with blanks between their names, one over the other.
StandIn character(std::string pattern, Size, std::string emoji, float emojiPart = 0.85f, Vec2 emojiAt = {0.5f, 0.5f});
// A shape that covers only a part of a clear picture: cream on a cake, a lid on a pot.
StandIn layer(std::string pattern, Size, Colour, Rect area, StandIn::Shape = StandIn::Shape::Blob);
StandIn stack(std::string pattern, Size, std::string layers);

// Rows are tried in the order in which they were added: special ones stand before general ones.
void addStandIns(std::span<const StandIn>);

// Is asked for every picture that no row fits. What it answers must stay where it is.
void setFurtherStandIns(std::function<const StandIn*(const std::string& pictureName)>);

bool patternFits(std::string_view pattern, std::string_view pictureName);

// The first row that fits the name, or null: then the picture is missing.
const StandIn* standInFor(const std::string& pictureName);
