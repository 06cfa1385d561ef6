#pragma once

#include "engine/geometry.h"

#include <optional>
#include <string>
#include <vector>

// A level to be opened at once, for trying things out.
struct TriedLevel {
    int truck = 0;
    int level = 0;
    int subLevel = 0;
};

// What the player asked for on the command line.
struct Options {
    std::optional<Size> size;  // of the window or picture, in pixels
    std::string saveFolder;    // where progress is kept; empty: nowhere
    std::string cloudFile;     // empty: in memory
    std::string player;        // who signs in; empty: as last time
    std::string picture;       // a file to draw instead of opening a window
    float after = 5;           // seconds of the game before the picture
    std::optional<TriedLevel> level;
    int itemLevel = 1;   // how far the kitchen of that level is upgraded
    bool trace = false;  // the terminal tells every step of the game
    bool help = false;
};

// Nothing, and in `wrong` why, when the words make no sense.
std::optional<Options> readOptions(const std::vector<std::string>& words, std::string& wrong);
std::string optionsHelp();
