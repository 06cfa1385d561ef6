/*
 * Makes squashes: a node's scale is bent through a list of shapes and then set back. Squash reads
 * the node's own scale when it begins and multiplies each shape by it. Squashes running on one
 * node at once share an entry in `resting`, which the first creates and the last to end erases.
 * The free functions only choose shapes and times.
 */
#include "foundation/effects/motions.h"

#include "engine/node.h"

#include <cmath>
#include <map>
#include <numbers>

namespace {

// The scale that a node returns to. Squashes that overlap share it, or the second would keep the first one's bend.
struct Rest {
    Vec2 scale;
    int squashes = 0;
};
std::map<const Node*, Rest> resting;

class Squash : public MotionStep {
public:
    Squash(float seconds, std::vector<Squeeze> shapes) : MotionStep(seconds), shapes_(std::move(shapes)) {}

    void begin(Node& node) override {
        // Keeps an entry that is already there: a second squash that starts while the node is bent
        // to 1.1 still gets the true scale from the first.
        Rest& rest = resting.try_emplace(&node, Rest{{node.scaleX(), node.scaleY()}}).first->second;
        ++rest.squashes;
        rest_ = rest.scale;
    }

    void end(Node& node) override {
        node.setScale(rest_.x, rest_.y);
        // Once the last squash has ended the entry must go, or a later scale of the node would be
        // ignored.
        if (--resting[&node].squashes == 0) resting.erase(&node);
    }

    void progress(Node& node, float part) override {
        const Vec2 shape = shapeAt(part * seconds());
        node.setScale(rest_.x * shape.x, rest_.y * shape.y);
    }

private:
    // Walks through the shapes, using up the time. For squash() at 0.15 seconds the first shape
    // takes 0.1; the 0.05 left is half of the second, so the result lies midway between 1.1 by 0.9
    // and 0.9 by 1.1, which is 1 by 1. Past the end the last shape holds.
    Vec2 shapeAt(float time) const {
        Vec2 from{1, 1};
        for (const Squeeze& shape : shapes_) {
            const Vec2 to{shape.width, shape.height};
            if (time < shape.seconds) {
                const float soft = 0.5f - 0.5f * std::cos(std::numbers::pi_v<float> * time / shape.seconds);
                return from + (to - from) * soft;
            }
            time -= shape.seconds;
            from = to;
        }
        return from;
    }

    std::vector<Squeeze> shapes_;
    Vec2 rest_;
};

}  // namespace

Motion squash(std::vector<Squeeze> shapes) {
    float seconds = 0;
    for (const Squeeze& shape : shapes) seconds += shape.seconds;
    // Each run needs a Squash of its own, since rest_ belongs to one node.
    return step(seconds, [seconds, shapes = std::move(shapes)] { return std::make_shared<Squash>(seconds, shapes); });
}

Motion squash() { return squash({{1.1f, 0.9f, 0.1f}, {0.9f, 1.1f, 0.1f}, {1, 1, 0.1f}}); }

Motion plateSquash(float by) { return squash({{1, 1 + by, 0.1f}, {1 + by, 1, 0.1f}, {1, 1, 0.1f}}); }

Motion hopWithSquash(float height, float seconds) {
    // A half and two quarters add up to `seconds`, so the shape is back to normal just as the hop
    // ends.
    return both(jump(height, seconds),
                squash({{0.95f, 1.2f, seconds / 2}, {1.1f, 0.95f, seconds / 4}, {1, 1, seconds / 4}}));
}
