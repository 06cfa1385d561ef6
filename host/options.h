#pragma once

#include "engine/geometry.h"

#include <optional>
#include <string>
#include <vector>

// What the player asked for on the command line.
struct Options {
    std::optional<Size> size;  // of the window or picture, in pixels
    std::string saveFolder;    // where progress is kept; empty: nowhere
    std::string picture;       // a file to draw instead of opening a window
    float after = 5;           // seconds of the game before the picture
    bool help = false;
};

// Nothing, and in `wrong` why, when the words make no sense.
std::optional<Options> readOptions(const std::vector<std::string>& words, std::string& wrong);
std::string optionsHelp();
