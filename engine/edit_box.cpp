/*
 * Keeps the written text apart from the Text that shows it, and tracks the one box that has the
 * keyboard in `writing`. focus() hands its callbacks to startTyping; letters then arrive in
 * textTyped and backspace, which go through change() to setText and the change listener. finish()
 * only asks for the typing to stop: the state is cleared in the done callback.
 */
#include "engine/edit_box.h"

#include "engine/engine.h"
#include "engine/letters.h"
#include "engine/solid.h"
#include "engine/sprite.h"
#include "engine/text.h"
#include "engine/typing.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace {

EditBox* writing = nullptr;  // has the keyboard

}  // namespace

EditBox::EditBox(Size size, const Picture& frame, const std::string& font, float points) {
    constexpr float margin = 12;
    setSize(size);
    setAnchor({0.5f, 0.5f});
    if (frame) {
        NineSlice* const back = add(std::make_unique<NineSlice>(frame), -1);
        back->setSize(size);
        back->setPosition(size.width / 2, size.height / 2);
    }
    shown_ = add(std::make_unique<Text>("", font, points));
    shown_->setBox({size.width - 2 * margin, size.height});
    shown_->setOverflow(Text::Overflow::Shrink);
    shown_->setAlignment(Across::Left, Upright::Centre);
    shown_->setPosition(size.width / 2, size.height / 2);
    listen({.began = [this](const Touch& touch) {
        const bool hit = Rect{{0, 0}, this->size()}.contains(ownPoint(touch.at));
        if (hit)
            focus();
        else
            finish();
        return hit;
    }});
}

EditBox::~EditBox() {
    // Cleared first, so that finish() can't report to a listener while the box is being destroyed.
    done_ = nullptr;
    finish();
}

void EditBox::setColour(Colour colour) {
    Node::setColour(colour);
    shown_->setColour(colour);
}

void EditBox::setText(const std::string& text) {
    text_ = text;
    showText();
}

void EditBox::setPlaceholder(const std::string& text) {
    placeholder_ = text;
    showText();
}

void EditBox::showText() {
    // The placeholder stands in on the screen only; text() stays empty.
    shown_->setText(text_.empty() ? placeholder_ : text_);
    shown_->setOpacity(text_.empty() ? 140 : 255);
}

// A box that has left the stage may still be in `writing`, but doesn't count.
EditBox* EditBox::focused() { return writing && writing->onStage() ? writing : nullptr; }

void EditBox::focus() {
    if (writing == this) return;
    startTyping({.add = [this](const std::string& letters) { textTyped(letters); },
                 .eraseLast = [this] { backspace(); },
                 .done =
                     [this] {
                         // Cleared before the listener is told, so that it can focus a box again,
                         // even this one, without that being undone afterwards.
                         writing = nullptr;
                         updateEveryFrame(false);
                         if (done_) done_(text_);
                     }});
    // Set after startTyping: should that end another box's typing, the other's done callback sets
    // `writing` to null.
    writing = this;
    updateEveryFrame();
}

void EditBox::update(float) {
    // A hidden parent hides the box as well, so the whole chain is checked.
    for (const Node* node = this; node; node = node->parent()) {
        if (!node->visible()) return finish();
    }
}

void EditBox::finish() {
    if (writing == this) stopTyping();
}

void EditBox::change(const std::u32string& letters) {
    setText(toUtf8(letters));
    // setText alone tells nobody, so the listener may call it without being called again.
    if (changed_) changed_(text_);
}

void EditBox::textTyped(const std::string& typed) {
    std::u32string letters = toLetters(text_);
    const std::size_t before = letters.size();
    for (const char32_t letter : toLetters(typed)) {
        if (letter == '\n') continue;
        // Counts code points, marks included. A longer text from setText isn't cut, it just takes
        // no more letters.
        if (mostLetters_ > 0 && letters.size() >= static_cast<std::size_t>(mostLetters_)) break;
        letters += letter;
    }
    if (letters.size() != before) change(letters);
}

void EditBox::backspace() {
    // Marks go together with the letter that carries them: "e" followed by U+0301 vanishes in one
    // press.
    std::u32string letters = toLetters(text_);
    while (!letters.empty() && isMark(letters.back())) letters.pop_back();
    if (!letters.empty()) letters.pop_back();
    // Asks the old text, not `letters`, so that erasing the last letter is reported too.
    if (!text_.empty()) change(letters);
}

void EditBox::draw(Canvas& canvas) {
    // The cursor shows during the first half of each second.
    if (focused() != this || std::fmod(stage().seconds(), 1.0f) > 0.5f) return;
    const float written = text_.empty() ? 0 : shown_->lastLineWidth();
    const float left = shown_->position().x - shown_->size().width / 2;
    const float line = shown_->shownPoints();
    // The ink is centred upright, so its lowest line begins half the spare height up: 60 high with
    // 40 of ink gives 10.
    const float lastLine = (size().height - std::max(shown_->inkSize().height, line)) / 2;
    fillBox(canvas, {{left + written + 2, lastLine - 0.15f * line}, {2.5f, 1.3f * line}}, colour());
}
