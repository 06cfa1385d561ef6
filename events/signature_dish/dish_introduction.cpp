/*
 * Explains the event in two stages within one window. The constructor lays out four captioned
 * pictures, a header and a Start button; tapping Start hides the button, writes a sentence in its
 * place and swaps the header, while the pictures stay.
 */
#include "events/signature_dish/dish_introduction.h"

#include "engine/system.h"
#include "foundation/windows/hint_targets.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"

namespace {

constexpr Colour white{255, 255, 255};

struct Step {
    float x;
    const char* caption;
};
constexpr Step steps[] = {
    {233, "Complete Levels"}, {457, "Gather Ingredients"}, {682, "Create Dishes"}, {905, "Collect Rewards"}};

}  // namespace

DishIntroduction::DishIntroduction() : start_(picture("SDE_HintBtn_Start.png", {568, 120})) {
    closeButton({1080, 590})->setIdentity(hint::dishClose);
    addHeader("SDE_HintHeader1.png", "Welcome to signature dish", {470, 48});
    for (int number = 0; const auto& [x, caption] : steps) {
        // Files count from 0, so the table's order picks them: the third caption goes on
        // SDE_HintSteps2.png.
        Node* const step = picture(formatted("SDE_HintSteps%d.png", number++), {x, 328});
        writeText(step, caption, {112, 20}, {.size = 25, .box = {165, 25}, .colour = white, .bold = true});
    }
    start_->setIdentity(hint::dishStart);
    writeText(start_, "Start", middleOf(start_, {0, -4}), {fonts::button, 50, {220, 50}, white, {20, 86, 0}, 2});
    onTap(start_, [this] { showHintDesc(); }, {0, 0.5f});
}

void DishIntroduction::addHeader(const std::string& name, const std::string& heading, Size box) {
    // Both headers use the same spot, so the old one has to go first.
    if (header_) header_->remove();
    header_ = picture(name, {568, 525});
    writeText(header_.get(), heading, middleOf(header_.get(), {0, 7}), {fonts::text, 48, box, white, {178, 43, 3}, 2});
}

void DishIntroduction::showHintDesc() {
    start_->setVisible(false);
    text(dishInShort, {568, 120}, {fonts::button, 35, {1000, 70}, white});
    addHeader("SDE_HintHeader2.png", "Signature Dish", {270, 45});
}

void DishIntroduction::enter() {
    dimmer()->setOpacity(250);
    ignoreTaps(0.3f);
}

float DishIntroduction::leave() { return vanish(); }
