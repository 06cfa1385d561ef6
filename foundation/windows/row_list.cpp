/*
 * Stacks rows downwards from `top_`, a node at the upper edge of the scrolled content, and turns
 * rows or parts of them into buttons. Each new row goes through place(), which lengthens the
 * content with setLength(). A finger is matched to a button by buttonAt(), and press() hands it to
 * the surrounding window, or answers itself if there is none.
 */
#include "foundation/windows/row_list.h"

#include "foundation/effects/sound.h"
#include "foundation/windows/taps.h"
#include "foundation/windows/walk_through_hint.h"

#include <algorithm>
#include <ranges>

namespace {

bool liesOn(const Node* part, const Node* row) {
    while (part && part != row) part = part->parent();
    return part != nullptr;
}

}  // namespace

RowList::RowList(Size size, float gap)
    : ScrollView(size, size, Direction::Upright), gap_(gap), top_(content()->add(std::make_unique<Node>())) {
    top_->setPosition(0, size.height);
    // The finger is heard here before the view hears it, so `dragging` still tells of the way that it has gone.
    const auto heldAt = [this](Vec2 onStage) {
        const Window* const window = Window::around(*this);
        return !window || window->takesFinger() ? buttonAt(onStage) : nullptr;
    };
    TouchListener buttons = buttonTouches(heldAt, [this](Node& button) {
        if (!dragging()) press(button);
    });
    // The view must hear the same finger, or a drag that starts on a button couldn't scroll.
    buttons.swallows = false;
    top_->listen(std::move(buttons));
    // Behind the view: what lies under a button isn't tapped with it.
    add(std::make_unique<Node>(), -1)
        ->listen({.began = [this](const Touch& touch) { return buttonAt(touch.at) != nullptr; }, .swallows = true});
}

Node* RowList::addRow(float height) {
    auto row = std::make_unique<Node>();
    row->setSize({size().width, height});
    return addRow(std::move(row));
}

void RowList::place(Node& row) {
    // With rows of 90 and a gap of 10, the first is centred at -45 and makes the length 90; the
    // second starts at 100, is centred at -145 and makes it 190.
    const float above = length_ > 0 ? length_ + gap_ : 0;
    row.setIgnoresAnchor(false);
    row.setAnchor({0.5f, 0.5f});
    const float height = row.box().size.height;
    row.setPosition(size().width / 2, -above - height / 2);
    setLength(above + height);
}

// The top stays where it is.
void RowList::setLength(float length) {
    length_ = length;
    // Never lower than the window, so that a few rows lie at its top and not at its bottom.
    const float height = std::max(length, size().height);
    content()->stopMotions();
    // Content that grows from 300 to 500 moves down by 200, which leaves its upper edge in place.
    // A scroll still under way would undo this, so it is stopped first.
    content()->setPosition(content()->position() + Vec2{0, content()->size().height - height});
    setContentSize({size().width, height});
    top_->setPosition(0, height);
}

void RowList::clear() {
    top_->removeChildren();
    tappables_.clear();
    setLength(0);
    updateEveryFrame();  // springs back if it is left past its end
}

void RowList::onTap(Node* node, Window::Reaction reaction, TapPace pace) {
    tappables_.push_back({node, std::move(reaction), pace});
}

Node* RowList::buttonAt(Vec2 onStage) const {
    if (!hears(onStage)) return nullptr;
    Node* found = nullptr;
    for (const Tappable& one : tappables_) {
        Node* const node = one.node.get();
        if (!isInSight(node) || !isTapped(this, node, ownPoint(onStage))) continue;
        // A button on a tappable row wins over the row, whichever was registered first. Of two
        // that don't lie on each other, the later one wins.
        if (!found || !liesOn(found, node)) found = node;
    }
    return found;
}

void RowList::press(Node& button) {
    // A copy, since the reaction may clear the list and with it this entry. The button must come
    // from buttonAt(), as a failed search isn't checked for.
    const Tappable one = *std::ranges::find(tappables_, &button, [](const Tappable& any) { return any.node.get(); });
    if (Window* const window = Window::around(*this)) return window->answer(&button, one.reaction, one.pace);
    if (moving() || !WalkThroughHint::lets(button)) return;
    TapEffect(&button);
    ButtonSound();
    WalkThroughHint::HintCallback(identityOf(button));
    run(seq(wait(one.pace.before), call(one.reaction), wait(one.pace.after)));
}
