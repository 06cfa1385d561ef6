/*
 * Creates the game's labels and adjusts those that exist. writeText does the common work of font,
 * box and colours; the live and the player's texts go through it empty and are filled in
 * afterwards, which keeps their contents out of the translation. The other functions take a
 * finished label or button and find, move or rewrite its text.
 */
#include "foundation/windows/labels.h"
#include "engine/letters.h"

#include "foundation/effects/kitchen_nodes.h"
#include "foundation/globals.h"
#include "foundation/translation.h"
#include "foundation/windows/ms_sprite.h"

#include <algorithm>

Text* writeText(Node* parent, const std::string& text, Vec2 position, const TextLook& look) {
    constexpr float largest = 44;
    // Outside English the system font comes first in the list, and the font of the look follows as
    // the second name.
    const std::string font = LanguageID == 0 ? look.font : std::string(fonts::system) + ',' + look.font;
    Text* label = parent->add(std::make_unique<Text>(MultiLanguage(text), font, std::min(look.size, largest)));
    label->setBox(look.box);
    label->setOverflow(Text::Overflow::Shrink);
    label->setAlignment(look.across, Upright::Centre);
    label->setPosition(position);
    label->setColour(look.colour);
    if (look.outlineWidth > 0) label->setOutline(look.outline, look.outlineWidth);
    if (look.bold) label->setBold(true);
    if (look.lineSpacing != 0 && LanguageID == 0) label->setLineSpacing(look.lineSpacing);
    return label;
}

Text* writeLiveText(Node* parent, Vec2 position, const TextLook& look, std::function<std::string()> now) {
    Text* const label = writeText(parent, "", position, look);
    // Without this the label would stay blank until the timer first fires, 0.2 s later.
    label->setText(now());
    label->every(0.2f, [label, now = std::move(now)] { label->setText(now()); });
    return label;
}

Text* writePlayerText(Node* parent, const std::string& text, Vec2 position, const TextLook& look, int mostLetters) {
    // Counting and cutting work on whole code points, because a cut between bytes could split a
    // UTF-8 letter. With a limit of 50, a text of 51 letters keeps 50 and gains the ellipsis.
    std::u32string letters = toLetters(text);
    if (std::cmp_greater(letters.size(), mostLetters)) {
        letters.resize(static_cast<std::size_t>(mostLetters));
        letters += U'…';
    }
    // Line breaks, tabs and other control characters become spaces, so a player's text can't force
    // new lines.
    std::ranges::replace_if(
        letters, [](char32_t letter) { return letter < ' '; }, U' ');
    Text* const label = writeText(parent, "", position, look);
    label->setOverflow(Text::Overflow::Cut);
    label->setText(toUtf8(letters));
    return label;
}

Text* captionOf(const Node* button) {
    // Looks at direct children only and takes the first text among them; a button without one
    // gives null.
    for (const auto& part : button->children()) {
        if (auto* const text = dynamic_cast<Text*>(part.get())) return text;
    }
    return nullptr;
}

MSSprite* addIcon(Text* text, const std::string& picture, float length) {
    constexpr float gap = 6;
    const Vec2 middle = text->position();
    MSSprite* const icon = createTPSprite(text->parent(), picture, middle);
    AdjustScale1(icon, length);
    // The room for the icon is taken from the left of the box, and the right edge stays put. With
    // a box of 200 and an icon 34 wide, room is 40: the box becomes 160 and its middle moves 20 to
    // the right.
    const float room = icon->scale() * icon->size().width + gap;
    text->setBox({text->box().width - room, text->box().height});
    text->setPosition(middle + Vec2{room / 2, 0});
    // Centres icon, gap and lettering as one group around the old middle. The ink is measured
    // after the box was narrowed, since the text may have shrunk to fit.
    icon->setPosition(middle - Vec2{(text->inkSize().width + gap) / 2, 0});
    return icon;
}

void StringConvertToUpperCase(Text* label) {
    if (!label || LanguageID != 0) return;
    std::string text = label->text();
    // Changes a to z alone; the bytes of accented letters in UTF-8 lie outside that range and pass
    // through untouched.
    std::transform(text.begin(), text.end(), text.begin(),
                   [](char c) { return c >= 'a' && c <= 'z' ? static_cast<char>(c - 'a' + 'A') : c; });
    label->setText(text);
}
