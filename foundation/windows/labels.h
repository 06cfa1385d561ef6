#pragma once

#include "engine/text.h"

#include <functional>
#include <string>

class MSSprite;

// The lettering of the game.
namespace fonts {
inline constexpr const char* text = "LatinotypeMediumDEMO.otf";
inline constexpr const char* light = "LatinotypeMed.otf";
inline constexpr const char* title = "BernhardtBold.otf";
inline constexpr const char* button = "Bernhardt CG Bold Regular.otf";
inline constexpr const char* system = "Arial Rounded MT Bold";  // has the letters of every language
}  // namespace fonts

// How a text is written.
struct TextLook {
    std::string font = fonts::text;
    float size = 35;
    Size box;  // the text shrinks into it; a side of 0 is free
    Colour colour{174, 69, 13};
    Colour outline;
    int outlineWidth = 0;
    float lineSpacing = 0;
    bool bold = false;
    Across across = Across::Centre;
};
inline const TextLook titleLook{.font = fonts::title,
                                .size = 47,
                                .box = {240, 47},
                                .colour = {255, 255, 255},
                                .outline = {178, 43, 3},
                                .outlineWidth = 2};

// Puts a text on its parent: translated, in the middle of its box, at most 44 points high. In any language but English
// the system font takes the place of the given one.
Text* writeText(Node* parent, const std::string& text, Vec2 position, const TextLook& look);

// The same for a text that changes by itself: it shows what `now` answers, as it is.
Text* writeLiveText(Node* parent, Vec2 position, const TextLook&, std::function<std::string()> now);
// What a player wrote, a name or a message. It is never translated and doesn't shrink: it breaks inside a word where
// it must, and ends in an ellipsis where the box, or the number of letters, does.
Text* writePlayerText(Node* parent, const std::string& text, Vec2 position, const TextLook&, int mostLetters = 50);

// The text that is written on a button.
Text* captionOf(const Node* button);
// Puts a picture in front of a text, its longer side this long. Together they stand where the text stood alone, in its
// box.
MSSprite* addIcon(Text*, const std::string& picture, float length);

// English titles are shouted; other languages stay as they are.
void StringConvertToUpperCase(Text*);
