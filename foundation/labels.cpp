/*
 * Builds the text nodes that screens show. Each string goes through MultiLanguage, and the parent
 * takes the finished node, so callers get a plain pointer they don't own. createLabelTTF and
 * createLabelSystemFONT just fill a TextLook for writeText, which shrinks text to fit a box.
 * createLabel goes its own way: no box, but a scale that follows the screen.
 */
#include "foundation/labels.h"

#include "foundation/globals.h"
#include "foundation/translation.h"

#include <algorithm>

namespace {

constexpr float largestLetters = 44;

std::unique_ptr<Text> translated(const std::string& text, const std::string& font, float size) {
    // Only language 0 keeps the requested font; every other language is set in the system font. A
    // size of 60 comes out as 44.
    return std::make_unique<Text>(MultiLanguage(text), LanguageID == 0 ? font : fonts::system,
                                  std::min(size, largestLetters));
}

}  // namespace

Text* writeText(Node* parent, const std::string& text, Vec2 position, const TextLook& look) {
    Text* label = parent->add(translated(text, look.font, look.size));
    label->setBox(look.box);
    label->setOverflow(Text::Overflow::Shrink);
    label->setAlignment(look.across, Upright::Centre);
    label->setPosition(position);
    label->setColour(look.colour);
    if (look.outlineWidth > 0) label->setOutline(look.outline, look.outlineWidth);
    if (look.bold) label->setBold(true);
    // Spacing is skipped for translations, as they don't use the font asked for.
    if (look.lineSpacing != 0 && LanguageID == 0) label->setLineSpacing(look.lineSpacing);
    return label;
}

Text* createLabelTTF(Node* parent, const std::string& text, const std::string& font, float size, Size box,
                     Vec2 position, Colour colour, float lineSpacing) {
    return writeText(parent, text, position,
                     {.font = font, .size = size, .box = box, .colour = colour, .lineSpacing = lineSpacing});
}

Text* createLabelSystemFONT(Node* parent, const std::string& text, float size, Size box, Vec2 position, Colour colour) {
    return writeText(parent, text, position, {.font = fonts::system, .size = size, .box = box, .colour = colour});
}

Text* createLabel(Node* parent, const std::string& text, const std::string& font, Vec2 position, float size,
                  Colour colour, int tag) {
    Text* label = parent->add(translated(text, font, size), 1, tag);
    label->setAnchor({0.5f, 0.7f});
    label->setPosition(position);
    label->setColour(colour);
    // Each axis scales by itself: an IPAD_WIDTH of 1420 with an IPAD_HEIGHT of 640 makes letters
    // 1.25 times as wide, but no taller.
    label->setScale(IPAD_WIDTH / 1136, IPAD_HEIGHT / 640);
    return label;
}
