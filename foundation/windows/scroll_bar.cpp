/*
 * Draws a bar over a scroll view, reading the view's offset and sizes anew in each draw() call, so
 * nobody has to tell it of a scroll.
 */
#include "foundation/windows/scroll_bar.h"

#include "engine/solid.h"
#include "engine/sprite.h"

#include <algorithm>

namespace {

constexpr float thickness = 6;

struct Stretch {
    float from;
    float length;
};

// What of the whole is in the window, drawn to the window's scale.
Stretch inSight(float offset, float window, float whole) {
    // A window of 300 on a whole of 900, scrolled by 150, gives a bar from 50 that is 100 long.
    // The clamp keeps it inside when the list is pulled past its end. The whole must be longer
    // than the window, which draw() checks first.
    return {std::clamp(offset, 0.0f, whole - window) * window / whole, window * window / whole};
}

class ScrollBar : public Node {
public:
    ScrollBar(const ScrollView& list, float inset) : list_(list), inset_(inset) {}

    void draw(Canvas& canvas) override {
        const Size window = list_.size(), whole = list_.content()->size();
        if (whole.height > window.height) {
            const auto [from, length] = inSight(list_.offset().y, window.height, whole.height);
            fillBox(canvas, {{window.width - inset_ - thickness, from}, {thickness, length}}, shade(*this));
        } else if (whole.width > window.width) {
            const auto [from, length] = inSight(list_.offset().x, window.width, whole.width);
            fillBox(canvas, {{from, inset_}, {length, thickness}}, shade(*this));
        }
    }

private:
    const ScrollView& list_;
    float inset_;
};

}  // namespace

void addScrollBar(ScrollView& list, float inset, Colour colour) {
    // A child of the list and not of its content, so it doesn't scroll away with the rows.
    Node* const bar = list.add(std::make_unique<ScrollBar>(list, inset), 1);
    bar->setColour(colour);
    bar->setOpacity(colour.a);
}
