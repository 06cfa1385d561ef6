#pragma once

#include "engine/sdl/painting.h"

#include <span>
#include <string>
#include <vector>

// Letters in all scripts of the game. Each run of a text is written in the first font that has its letters: the font
// asked for where it is there, a friendly round one, then those of the other scripts, at last the colour emoji.

struct Lettering {
    std::string font;  // a file or a system font; of "name,file" the file only writes what the machine has no font for
    float points = 20;
    bool bold = false;
    Colour colour;
    Colour outline;
    float outlineWidth = 0;
};

// When there are files that weren't there before. What was missing is looked for again.
void findFontsAnew();
// The folders where the machine keeps its fonts, in place of those that are known.
void lookForFontsIn(std::vector<std::string> folders);

// In points, of letters one point high: a text's width grows in proportion with its letters.
float widthOfLine(const std::string& line, const std::string& font);

struct WrittenLine {
    std::string text;
    Vec2 at;  // the left end of its base line, from the lower left corner of the picture
};
Pixels writeLines(Size, float pixelsPerPoint, std::span<const WrittenLine>, const Lettering&);

// A picture character in its colours. Null where no font has it.
Pixels emojiPixels(const std::string& character);
