/*
 * Paints a screen's nodes ahead of time, for about 6 milliseconds in each draw() call. The
 * constructor lists the nodes once as plain pointers, which is why the screen must not change;
 * `drawn_` remembers how far the work has come. Pictures in use follow when the nodes are done.
 */
#include "foundation/windows/rehearsal.h"

#include "engine/canvas.h"
#include "engine/engine.h"

#include <chrono>

namespace {

// A visible child of a hidden parent counts as hidden. The two passes want opposite values, so
// each node is listed exactly once.
void collect(Node& node, bool wanted, bool visible, std::vector<Node*>& things) {
    visible = visible && node.visible();
    if (visible == wanted) things.push_back(&node);
    for (const auto& child : node.children()) collect(*child, wanted, visible, things);
}

}  // namespace

Rehearsal::Rehearsal(Node& screen) : later_(pictures().inUse()) {
    collect(screen, true, true, things_);
    collect(screen, false, true, things_);
}

void Rehearsal::draw(Canvas& canvas) {
    using Clock = std::chrono::steady_clock;
    constexpr std::chrono::milliseconds perFrame{6};
    const auto end = Clock::now() + perFrame;
    // The clock is read between things, so a slow one can overrun the time, but is never cut
    // short.
    while (drawn_ < things_.size() && Clock::now() < end) {
        Node& thing = *things_[drawn_++];
        const int opacity = thing.opacity();
        thing.setOpacity(255);  // what fades in later is painted now
        canvas.setPlace({});
        thing.draw(canvas);
        thing.setOpacity(opacity);
    }
    canvas.setPlace({});
    for (; !later_.empty() && Clock::now() < end; later_.pop_back()) {
        constexpr Rect speck{{0, 0}, {16, 16}};
        canvas.picture(later_.back(), speck, {});
    }
}

Props::Props(const std::vector<std::string>& names) {
    for (const std::string& name : names) pictures_.push_back(pictures().find(name));
}
