/*
 * Turns touches and wheel notches into presses of a Button and movement of a ScrollView. Both hear
 * fingers through a listener made in their constructor: begin decides whether a touch is theirs,
 * and the later handlers use or undo what it set up. A button asks the view around it whether it
 * hears the finger and whether it is being dragged. The view's place is kept only as its content's
 * negative position, and update carries the glide on once the finger is gone.
 */
#include "engine/widgets.h"

#include "engine/clip.h"
#include "engine/engine.h"
#include "engine/solid.h"

#include <algorithm>
#include <cmath>
#include <ranges>

namespace {

constexpr float pressedScale = 0.93f;
constexpr float shortestDrag = 10;  // less is a tap
constexpr float braking = 5;        // a glide goes on for a fifth of what it covers in a second
constexpr Colour disabled{150, 150, 150, 255};

// What has shrunk to nothing, as a card that is about to pop up, is nowhere.
bool hits(const Node& node, const Touch& touch) {
    return !node.toWorld().box({1, 1}).empty() && Rect{{0, 0}, node.size()}.contains(node.ownPoint(touch.at));
}

const ScrollView* scrollViewAround(const Node& node) {
    for (const Node* parent = node.parent(); parent; parent = parent->parent()) {
        if (const auto* view = dynamic_cast<const ScrollView*>(parent)) return view;
    }
    return nullptr;
}

}  // namespace

Button::Button(const Picture& picture, std::function<void()> pressed) : Sprite(picture), pressed_(std::move(pressed)) {
    listener_ = &listen({.began = [this](const Touch& touch) { return begin(touch); },
                         .ended = [this](const Touch& touch) { end(touch); },
                         .cancelled = [this](const Touch&) { letGo(); },
                         .takesTap = true});
}

void Button::setEnabled(bool enabled) {
    listener_->enabled = enabled;
    setColour(enabled ? Colour{} : disabled);
}

bool Button::begin(const Touch& touch) {
    const ScrollView* const view = scrollViewAround(*this);
    if (touch.isTapTaken || !hits(*this, touch) || (view && !view->hears(touch.at))) return false;
    // Inside a view the touch isn't swallowed, because the view needs it too and may turn it into
    // a drag.
    listener_->swallows = !view;
    // Only the first finger shrinks the button; a second would save the shrunk scale as the one to
    // restore.
    if (fingers_++ > 0) return true;
    scaleBefore_ = {scaleX(), scaleY()};
    setScale(scaleBefore_.x * pressedScale, scaleBefore_.y * pressedScale);
    return true;
}

void Button::letGo() {
    if (--fingers_ == 0) setScale(scaleBefore_.x, scaleBefore_.y);
}

// letGo comes first, so that the finger is tested against the full size. ScrollView::end clears
// dragging, so the button has to hear of the lifted finger before the view does.
void Button::end(const Touch& touch) {
    letGo();
    const ScrollView* const view = scrollViewAround(*this);
    if (hits(*this, touch) && !(view && view->dragging()) && pressed_) pressed_();
}

ScrollView::ScrollView(Size window, Size content, Direction direction) : direction_(direction) {
    setSize(window);
    content_ = add(std::make_unique<Clip>(std::make_unique<Solid>(window, Colour{})))->add(std::make_unique<Node>());
    setContentSize(content);
    listener_ = &listen({.began = [this](const Touch& touch) { return begin(touch); },
                         .moved = [this](const Touch& touch) { drag(touch); },
                         .ended = [this](const Touch&) { end(); },
                         .cancelled = [this](const Touch&) { end(); }});
}

void ScrollView::setContentSize(Size size) { content_->setSize(size); }

Vec2 ScrollView::withinEnds(Vec2 offset) const {
    const auto within = [](float value, float whole, float window) {
        // The max keeps the upper bound from falling below 0, which clamp doesn't allow. Content
        // 900 wide in a window of 600 gives 0 to 300; content of 400 stays at 0.
        return std::clamp(value, 0.0f, std::max(0.0f, whole - window));
    };
    return {within(offset.x, content_->size().width, size().width),
            within(offset.y, content_->size().height, size().height)};
}

void ScrollView::scrollTo(Vec2 offset, float seconds) {
    speed_ = {};
    content_->stopMotions();
    const Vec2 place = withinEnds(offset) * -1;
    if (seconds > 0)
        content_->run(::moveTo(place, seconds).eased(Ease::SineInOut));
    else
        content_->setPosition(place);
}

bool ScrollView::hears(Vec2 onStage) const {
    return Rect{{deafEdge_, 0}, {size().width - deafEdge_, size().height}}.contains(ownPoint(onStage));
}

bool ScrollView::begin(const Touch& touch) {
    if (touched_ || !hears(touch.at)) return false;
    touched_ = true;
    speed_ = {};
    lately_.clear();
    content_->stopMotions();
    updateEveryFrame();
    return true;
}

void ScrollView::drag(const Touch& touch) {
    if (!dragging_ && (touch.at - touch.start).length() < shortestDrag) return;
    dragging_ = true;
    Vec2 way = ownPoint(touch.at) - ownPoint(touch.previous);
    if (direction_ == Direction::Across) way.y = 0;
    if (direction_ == Direction::Upright) way.x = 0;
    const bool pastEnd = withinEnds(offset()) != offset();
    shift(way * (pastEnd ? 0.4f : 1.0f));
    lately_.emplace_back(stage().seconds(), way);
}

void ScrollView::shift(Vec2 way) {
    const Vec2 wanted = offset() - way;
    content_->setPosition((bounces_ ? wanted : withinEnds(wanted)) * -1);
}

void ScrollView::end() {
    // Moves of the last tenth of a second make the speed: three of 8 give 24 * 10 = 240 a second.
    // At 60 frames a second the half frame settles rounding, so that moves 5 frames old count and
    // those 6 frames old don't.
    constexpr float memory = 0.1f, halfAFrame = 0.5f / 60;
    for (const auto& [when, way] : lately_) {
        if (stage().seconds() - when < memory - halfAFrame) speed_ += way * (1 / memory);
    }
    touched_ = dragging_ = false;
}

void ScrollView::turnWheel(Vec2 notches) {
    constexpr float notch = 120;
    if (touched_) return;
    Vec2 way{-notches.x * notch, -notches.y * notch};
    if (direction_ == Direction::Across) way = {way.x - way.y, 0};
    if (direction_ == Direction::Upright) way.x = 0;
    // Starts from where the present glide would end, so that notches add up. At rest on offset
    // 200, a way of 120 gives goal 80 and speed 600, which brakes to a stop near 80.
    const Vec2 goal = withinEnds(offset() - speed_ * (1 / braking) - way);
    content_->stopMotions();
    speed_ = (offset() - goal) * braking;
    updateEveryFrame();
}

ScrollView* ScrollView::under(Vec2 onStage, const Node& below) {
    for (const auto& child : below.children() | std::views::reverse) {
        auto* const view = dynamic_cast<ScrollView*>(child.get());
        // A view that isn't under the pointer is skipped with all that lies in it. Of nested views
        // the inner one is asked first.
        if (!child->visible() || (view && !Rect{{}, view->size()}.contains(view->ownPoint(onStage)))) continue;
        if (ScrollView* const inner = under(onStage, *child)) return inner;
        if (view && view->listener_->enabled) return view;
    }
    return nullptr;
}

void ScrollView::update(float seconds) {
    if (seconds <= 0 || touched_) return;
    shift(speed_ * seconds);
    speed_ = speed_ * std::exp(-braking * seconds);
    const Vec2 back = offset() - withinEnds(offset());
    if (back != Vec2{}) {
        speed_ = {};
        // At 60 frames a second each frame takes back 14 / 60, about 23 percent, of the overshoot.
        // The min keeps a long frame from going too far the other way.
        const float part = back.length() < 0.5f ? 1 : std::min(1.0f, 14 * seconds);
        content_->setPosition(content_->position() + back * part);
    } else if (speed_.length() < 5) {
        updateEveryFrame(false);
    }
}
