/*
 * Makes the lines, fields, buttons and messages that give the team windows one look. Fixed texts
 * go through writeLine() and what players have typed through writeName(), and both end in
 * anchored(), so they are placed by the same rule.
 */
#include "teams/widgets/looks.h"

#include "cloud/players_and_teams.h"
#include "engine/edit_box.h"
#include "engine/letters.h"
#include "foundation/app/host_bridge.h"
#include "foundation/translation.h"
#include "foundation/windows/ms_sprite.h"

namespace {

Text* anchored(Text* line, Across across) {
    line->setAnchor({across == Across::Left ? 0 : across == Across::Right ? 1 : 0.5f, 0.5f});
    return line;
}

}  // namespace

// Works on whole code points, so a cut can't split the bytes of one. Control characters such as
// line breaks go before the count. The ellipsis comes on top of the limit: with a limit of 3,
// "abcd" becomes "abc…".
std::string shortened(const std::string& text, int mostLetters) {
    std::u32string letters = toLetters(text);
    std::erase_if(letters, [](char32_t letter) { return letter < ' '; });
    const auto most = static_cast<std::size_t>(mostLetters);
    return letters.size() > most ? toUtf8(letters.substr(0, most)) + "…" : toUtf8(letters);
}

// "Player" is for a missing record; a record with an empty name gives an empty text.
std::string nameOf(const std::string& player) {
    return shortened(findPlayer(player).value_or(PlayerRecord{.name = "Player"}).name);
}

Text* writeLine(Node* parent, const std::string& text, Vec2 at, float size, float width, Colour colour, Across across,
                const std::string& font) {
    const TextLook look{.font = font, .size = size, .box = {width, size}, .colour = colour, .across = across};
    return anchored(writeText(parent, text, at, look), across);
}

Text* writeName(Node* parent, const std::string& name, Vec2 at, float size, float width, Colour colour, Across across,
                int mostLetters) {
    const TextLook look{.font = fonts::system, .size = size, .box = {width, size}, .colour = colour, .across = across};
    Text* const line = writePlayerText(parent, name, at, look, mostLetters);
    // A name within the letter limit can still be wider than the box, and then its letters get
    // smaller.
    line->setOverflow(Text::Overflow::Shrink);
    return anchored(line, across);
}

ButtonLook teamButton(float width, float letters) {
    return {.size = {width, 75}, .letters = letters, .font = fonts::title, .pace = atOnce};
}

EditBox* createTextField(Node* parent, const std::string& picture, Vec2 at, const std::string& placeholder,
                         int mostLetters, Colour colour) {
    Node* const back = createTPSprite(parent, picture, at);
    const auto [width, height] = back->size();
    // The picture behind is a node of its own, so the box is given an empty one.
    EditBox* const box = back->add(std::make_unique<EditBox>(Size{width - 10, height}, Picture{}, fonts::system, 22));
    box->setPosition(width / 2, height / 2);
    box->setColour(colour);
    box->setPlaceholder(MultiLanguage(placeholder));
    box->setMostLetters(mostLetters);
    return box;
}

void showTeamMSG(Node* parent, const std::string& text) {
    constexpr int tag = 1515151515;
    constexpr float overAll = 10;
    // Without this, quick taps would pile messages on each other. It looks among the children of
    // this parent, so a message on another node stays.
    if (Node* const before = parent->child(tag)) before->remove();
    MSSprite* const box = createTPSprite(parent, "FB_T_InfoBOX.png", {568, 320});
    box->setTag(tag);
    box->setGlobalZ(overAll);
    const auto [width, height] = box->size();
    // The line gets the same global height as its box, so that the two are raised together.
    writeLine(box, text, {width / 2, height / 2}, 45, width - 40, {76, 18, 38})->setGlobalZ(overAll);
    box->run(seq(wait(2), remove()));
}

bool checkOnline(Node* window) {
    if (demoClass::CheckInternetConnection()) return true;
    demoClass::ShowInternetMsg(window);
    return false;
}
