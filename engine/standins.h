#pragma once

#include "engine/geometry.h"

#include <string>

// How a picture whose artwork is missing is drawn: one row of the table in standins.cpp.
struct StandIn {
    enum class Shape { Nothing, Box, Round, Disc, Counter, Scene };

    std::string pattern;  // a picture name; * stands for any text, # for a number
    Size size;
    Shape shape = Shape::Box;
    Colour colour;
    std::string emoji;    // a picture character, drawn in the middle
    std::string caption;  // a short text where no character fits
    float emojiPart = 0.7f;    // the character's height in parts of the shorter side
    Vec2 emojiAt{0.5f, 0.5f};  // its middle, in parts of the size
};

// The first row that fits the name, or null: then the picture is missing.
const StandIn* standInFor(const std::string& pictureName);
