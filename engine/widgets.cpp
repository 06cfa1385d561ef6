#include "engine/widgets.h"

#include "engine/canvas.h"
#include "engine/clip.h"
#include "engine/engine.h"
#include "engine/letters.h"
#include "engine/progress.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr float pressedScale = 0.93f;
constexpr float shortestDrag = 10;  // less is a tap
constexpr Colour disabled{150, 150, 150, 255};

bool hits(const Node& node, const Touch& touch) { return Rect{{0, 0}, node.size()}.contains(node.ownPoint(touch.at)); }

const ScrollView* scrollViewAround(const Node& node) {
    for (const Node* parent = node.parent(); parent; parent = parent->parent()) {
        if (const auto* view = dynamic_cast<const ScrollView*>(parent)) return view;
    }
    return nullptr;
}

void fillBox(Canvas& canvas, Rect box, Colour colour) {
    const auto corner = [&](float x, float y) { return Canvas::Corner{canvas.place().apply({x, y}), {}, colour}; };
    const Canvas::Corner corners[] = {corner(box.origin.x, box.origin.y), corner(box.maxX(), box.origin.y),
                                      corner(box.maxX(), box.maxY()),     corner(box.origin.x, box.origin.y),
                                      corner(box.maxX(), box.maxY()),     corner(box.origin.x, box.maxY())};
    canvas.triangles(nullptr, corners);
}

// The stencil of a scroll view.
class Opening : public Node {
public:
    explicit Opening(Size size) { setSize(size); }
    void draw(Canvas& canvas) override { fillBox(canvas, {{0, 0}, size()}, {}); }
};

NodeRef<EditBox>& focus_() {
    static NodeRef<EditBox> box;
    return box;
}

}  // namespace

Button::Button(const Picture& picture, std::function<void()> pressed) : Sprite(picture), pressed_(std::move(pressed)) {
    listener_ = &listen({.began = [this](const Touch& touch) { return begin(touch); },
                         .ended = [this](const Touch& touch) { end(touch); },
                         .cancelled = [this](const Touch&) { setScale(scaleBefore_.x, scaleBefore_.y); }});
}

void Button::setEnabled(bool enabled) {
    listener_->enabled = enabled;
    setColour(enabled ? Colour{} : disabled);
}

bool Button::begin(const Touch& touch) {
    const ScrollView* const view = scrollViewAround(*this);
    if (!hits(*this, touch) || (view && !hits(*view, touch))) return false;
    listener_->swallows = !view;
    scaleBefore_ = {scaleX(), scaleY()};
    setScale(scaleBefore_.x * pressedScale, scaleBefore_.y * pressedScale);
    return true;
}

void Button::end(const Touch& touch) {
    setScale(scaleBefore_.x, scaleBefore_.y);
    const ScrollView* const view = scrollViewAround(*this);
    if (hits(*this, touch) && !(view && view->dragging()) && pressed_) pressed_();
}

ScrollView::ScrollView(Size window, Size content, Direction direction) : direction_(direction) {
    setSize(window);
    content_ = add(std::make_unique<Clip>(std::make_unique<Opening>(window)))->add(std::make_unique<Node>());
    setContentSize(content);
    listener_ = &listen({.began = [this](const Touch& touch) { return begin(touch); },
                         .moved = [this](const Touch& touch) { drag(touch); },
                         .ended = [this](const Touch&) { end(); }});
}

void ScrollView::setContentSize(Size size) { content_->setSize(size); }

Vec2 ScrollView::withinEnds(Vec2 offset) const {
    const auto within = [](float value, float whole, float window) {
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

bool ScrollView::begin(const Touch& touch) {
    if (touched_ || !hits(*this, touch)) return false;
    touched_ = true;
    draggedSinceFrame_ = speed_ = {};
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
    content_->setPosition(content_->position() + way * (pastEnd ? 0.4f : 1.0f));
    draggedSinceFrame_ += way;
}

void ScrollView::end() { touched_ = dragging_ = false; }

void ScrollView::update(float seconds) {
    if (seconds <= 0) return;
    if (touched_) {
        speed_ = (speed_ + draggedSinceFrame_ * (1 / seconds)) * 0.5f;
        draggedSinceFrame_ = {};
        return;
    }
    content_->setPosition(content_->position() + speed_ * seconds);
    speed_ = speed_ * std::exp(-5 * seconds);
    const Vec2 back = offset() - withinEnds(offset());
    if (back != Vec2{}) {
        speed_ = {};
        const float part = back.length() < 0.5f ? 1 : std::min(1.0f, 14 * seconds);
        content_->setPosition(content_->position() + back * part);
    } else if (speed_.length() < 5) {
        updateEveryFrame(false);
    }
}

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
    listener_ = &listen({.began = [this](const Touch& touch) {
        if (hits(*this, touch)) {
            focus();
            return true;
        }
        if (focused() == this) finish();
        return false;
    }});
}

void EditBox::setEnabled(bool enabled) {
    listener_->enabled = enabled;
    if (!enabled && focused() == this) focus_() = {};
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
    shown_->setText(text_.empty() ? placeholder_ : text_);
    shown_->setOpacity(text_.empty() ? 140 : 255);
}

EditBox* EditBox::focused() {
    EditBox* const box = focus_().get();
    return box && box->onStage() ? box : nullptr;
}

void EditBox::focus() {
    if (EditBox* const before = focused(); before && before != this) before->finish();
    focus_() = this;
}

void EditBox::finish() {
    if (focused() == this) focus_() = {};
    if (done_) done_(text_);
}

void EditBox::change(const std::u32string& letters) {
    setText(toUtf8(letters));
    if (changed_) changed_(text_);
}

void EditBox::textTyped(const std::string& typed) {
    std::u32string letters = toLetters(text_);
    for (const char32_t letter : toLetters(typed)) {
        if (letter == '\n') continue;
        if (mostLetters_ > 0 && letters.size() >= static_cast<std::size_t>(mostLetters_)) break;
        letters += letter;
    }
    if (letters.size() != toLetters(text_).size()) change(letters);
}

void EditBox::backspace() {
    std::u32string letters = toLetters(text_);
    while (!letters.empty() && isMark(letters.back())) letters.pop_back();
    if (!letters.empty()) letters.pop_back();
    if (!text_.empty()) change(letters);
}

void EditBox::draw(Canvas& canvas) {
    if (focused() != this || std::fmod(stage().seconds(), 1.0f) > 0.5f) return;
    const float written = text_.empty() ? 0 : shown_->inkSize().width;
    const float left = shown_->position().x - shown_->size().width / 2;
    fillBox(canvas, {{left + written + 2, size().height * 0.2f}, {2.5f, size().height * 0.6f}}, colour());
}

Slider::Slider(const Picture& bar, const Picture& fill, const Picture& knob, std::function<void(float)> moved)
    : moved_(std::move(moved)) {
    setSize(bar.size);
    setAnchor({0.5f, 0.5f});
    const Vec2 middle{bar.size.width / 2, bar.size.height / 2};
    add(std::make_unique<Sprite>(bar))->setPosition(middle);
    fill_ = add(std::make_unique<Progress>(Progress::Kind::Bar, fill));
    fill_->setMidpoint({0, 0});
    fill_->setChangeRate({1, 0});
    fill_->setPosition(middle);
    knob_ = add(std::make_unique<Sprite>(knob));
    setValue(0);
    listen({.began =
                [this](const Touch& touch) {
                    const bool hit = hits(*this, touch) || hits(*knob_, touch);
                    if (hit) moveTo(touch);
                    return hit;
                },
            .moved = [this](const Touch& touch) { moveTo(touch); },
            .swallows = true});
}

void Slider::setValue(float value) {
    value_ = std::clamp(value, 0.0f, 1.0f);
    fill_->setPercent(value_ * 100);
    knob_->setPosition(value_ * size().width, size().height / 2);
}

void Slider::moveTo(const Touch& touch) {
    const float before = value_;
    setValue(ownPoint(touch.at).x / std::max(size().width, 1.0f));
    if (value_ != before && moved_) moved_(value_);
}
