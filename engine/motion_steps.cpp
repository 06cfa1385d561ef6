/*
 * Makes the ready-made steps of which motions are built. Those that change a node over time go
 * through tween: when the step begins, a Beginning looks at the node and returns a Tween, which
 * keeps the starting values and sets the node for each part reported. Changes of position add a
 * layer, travel, which lets several of them work on one node. Those that happen at once are a
 * Call. begin has to come before progress, since it makes the Tween.
 */
#include "engine/motion.h"
#include "engine/progress.h"
#include "engine/running.h"
#include "engine/sprite.h"

#include <algorithm>
#include <cmath>
#include <optional>
#include <utility>

namespace {

// What is told how far a motion has come, and moves the node there.
using Tween = std::function<void(Node&, float part)>;
// Looks where the node is when the motion begins.
using Beginning = std::function<Tween(Node&)>;

class TweenStep : public MotionStep {
public:
    TweenStep(float seconds, Beginning beginning) : MotionStep(seconds), beginning_(std::move(beginning)) {}
    // Made anew at each beginning, so a repeated step starts from where the node is by then.
    void begin(Node& node) override { tween_ = beginning_(node); }
    void progress(Node& node, float part) override { tween_(node, part); }

private:
    Beginning beginning_;
    Tween tween_;
};

Motion tween(float seconds, Beginning beginning) {
    // Each running needs a TweenStep of its own, because tween_ holds the starting values of one
    // node.
    return step(seconds, [=] { return std::make_shared<TweenStep>(seconds, beginning); });
}

// At 1 exactly `to`.
float between(float from, float to, float part) { return part == 1 ? to : from + (to - from) * part; }
Vec2 between(Vec2 from, Vec2 to, float part) { return {between(from.x, to.x, part), between(from.y, to.y, part)}; }

// An ease that overshoots gives parts below 0 or above 1; without the clamp a fade to 255 could
// wrap round to nearly 0.
std::uint8_t byte(float value) { return static_cast<std::uint8_t>(std::clamp(std::lround(value), 0l, 255l)); }

using Way = std::function<Vec2(float part)>;

// Along a way that depends on where the node stands at the beginning. What else moves the node meanwhile adds to it:
// a jump beside a moveBy hops along.
Motion travel(float seconds, std::function<Way(Vec2 from)> wayFrom) {
    return tween(seconds, [=](Node& start) -> Tween {
        return [way = wayFrom(start.position()), last = start.position(), pushed = Vec2{}](Node& node,
                                                                                           float part) mutable {
            // Whatever moved the node since the last call wasn't this step, so it is added to the
            // way for good. If `last` is (10, 0) and the node now stands at (10, 5), `pushed`
            // grows by (0, 5). A moveTo beside another movement therefore ends at its place plus
            // that movement.
            pushed += node.position() - last;
            last = way(part) + pushed;
            node.setPosition(last);
        };
    });
}

Vec2 hop(float height, int times, float part) {
    if (part == 1) return {};
    // `one` runs from 0 to 1 in each hop, and 4 * one * (1 - one) peaks at 1 halfway. With height
    // 20, two hops and part 0.25, `one` is 0.5 and the node is 20 up.
    const float one = std::fmod(part * static_cast<float>(times), 1.0f);
    return {0, height * 4 * one * (1 - one)};
}

Way bezier(Vec2 from, Vec2 first, Vec2 second, Vec2 to) {
    return [=](float t) {
        if (t == 1) return to;
        const float u = 1 - t;
        // The four weights add up to 1; halfway they are 1/8, 3/8, 3/8 and 1/8.
        return from * (u * u * u) + first * (3 * u * u * t) + second * (3 * u * t * t) + to * (t * t * t);
    };
}

// Needs at least one point; splineTo puts the node's own place first.
Way spline(std::vector<Vec2> points, float tension) {
    return [points = std::move(points), tension](float part) {
        const int last = static_cast<int>(points.size()) - 1;
        // A single point has no stretch to run along, and the clamp below would get an upper bound
        // under its lower one.
        if (part == 1 || last == 0) return points.back();
        // Every stretch takes the same time, however long it is. With 5 points, part 0.6 gives
        // 2.4: stretch 2, and 0.4 of the way along it.
        const float along = part * static_cast<float>(last);
        // When an ease overshoots, i stays on the first or last stretch while t leaves 0 to 1, so
        // the curve carries on past its end.
        const int i = std::clamp(static_cast<int>(along), 0, last - 1);
        // Beyond either end the end point itself serves as the neighbour.
        const auto point = [&](int k) { return points[static_cast<std::size_t>(std::clamp(k, 0, last))]; };
        const float t = along - static_cast<float>(i);
        const float t2 = t * t;
        const float t3 = t2 * t;
        // At tension 0 the slope in a point is half the way between its two neighbours. At 1 it is
        // nothing, which leaves a straight line that slows down at each point.
        const float round = (1 - tension) / 2;
        const Vec2 leaving = (point(i + 1) - point(i - 1)) * round;
        const Vec2 arriving = (point(i + 2) - point(i)) * round;
        return point(i) * (2 * t3 - 3 * t2 + 1) + leaving * (t3 - 2 * t2 + t) + point(i + 1) * (3 * t2 - 2 * t3) +
               arriving * (t3 - t2);
    };
}

// Without `from` it begins at what the Progress shows.
Motion fill(std::optional<float> from, float to, float seconds) {
    return tween(seconds, [=](Node& start) -> Tween {
        auto* progress = dynamic_cast<Progress*>(&start);
        // On a node that is no Progress the step does nothing, but still takes its time.
        if (!progress) return [](Node&, float) {};
        return [=, first = from.value_or(progress->percent())](Node&, float part) {
            progress->setPercent(between(first, to, part));
        };
    });
}

class Call : public MotionStep {
public:
    explicit Call(std::function<void(Node&)> what) : MotionStep(0), what_(std::move(what)) {}
    // The work is done here and not in begin, since progress is told 1 even when a step has no
    // duration.
    void progress(Node& node, float) override { what_(node); }

private:
    std::function<void(Node&)> what_;
};

}  // namespace

// The base class does nothing in its calls, which makes it a plain pause.
Motion wait(float seconds) { return step(std::make_shared<MotionStep>(seconds)); }

Motion moveTo(Vec2 place, float seconds) {
    return travel(seconds, [=](Vec2 from) { return [=](float part) { return between(from, place, part); }; });
}

Motion moveBy(Vec2 way, float seconds) {
    // Counted from where the node stands at the beginning, so a repeated moveBy goes on and on.
    return travel(seconds, [=](Vec2 from) { return [=](float part) { return from + way * part; }; });
}

// With no way to go, the node lands where it took off, plus what else moved it meanwhile.
Motion jump(float height, float seconds, int times) { return jumpBy({}, height, seconds, times); }

Motion jumpTo(Vec2 place, float height, float seconds, int times) {
    return travel(seconds, [=](Vec2 from) {
        return [=](float part) { return between(from, place, part) + hop(height, times, part); };
    });
}

Motion jumpBy(Vec2 way, float height, float seconds, int times) {
    return travel(seconds,
                  [=](Vec2 from) { return [=](float part) { return from + way * part + hop(height, times, part); }; });
}

Motion bezierTo(Vec2 firstControl, Vec2 secondControl, Vec2 place, float seconds) {
    return travel(seconds, [=](Vec2 from) { return bezier(from, firstControl, secondControl, place); });
}

Motion splineTo(std::vector<Vec2> points, float seconds, float tension) {
    return travel(seconds, [=](Vec2 from) {
        // The curve starts where the node stands, so `points` needn't hold that place. If `points`
        // is empty, the node stays there.
        std::vector<Vec2> all{from};
        all.insert(all.end(), points.begin(), points.end());
        return spline(std::move(all), tension);
    });
}

Motion scaleTo(float scale, float seconds) { return scaleTo(scale, scale, seconds); }

Motion scaleTo(float scaleX, float scaleY, float seconds) {
    return tween(seconds, [=](Node& start) -> Tween {
        return [=, fromX = start.scaleX(), fromY = start.scaleY()](Node& node, float part) {
            // Set outright, unlike a position in travel: what another motion does to the scale
            // meanwhile is overwritten.
            node.setScale(between(fromX, scaleX, part), between(fromY, scaleY, part));
        };
    });
}

Motion scaleBy(float factorX, float factorY, float seconds) {
    return tween(seconds, [=](Node& start) -> Tween {
        return [=, fromX = start.scaleX(), fromY = start.scaleY()](Node& node, float part) {
            // The factor grows from 1, so a scale of 2 with factor 3 is at 2 * 2 = 4 halfway and
            // at 6 in the end.
            node.setScale(fromX * between(1, factorX, part), fromY * between(1, factorY, part));
        };
    });
}

Motion rotateTo(float degrees, float seconds) {
    return tween(seconds, [=](Node& start) -> Tween {
        // The remainder lies between -180 and 180. From 350 to 10 degrees, -340 becomes 20, and
        // the node turns from -10 to 10.
        const float turn = std::remainder(degrees - start.rotation(), 360.0f);
        return [=](Node& node, float part) { node.setRotation(between(degrees - turn, degrees, part)); };
    });
}

Motion rotateBy(float degrees, float seconds) {
    return tween(seconds, [=](Node& start) -> Tween {
        // Not shortened as in rotateTo, so 720 makes two full turns.
        return [=, from = start.rotation()](Node& node, float part) { node.setRotation(from + degrees * part); };
    });
}

Motion skewTo(float degreesX, float degreesY, float seconds) {
    return tween(seconds, [=](Node& start) -> Tween {
        return [=, from = start.skew()](Node& node, float part) {
            node.setSkew(between(from, {degreesX, degreesY}, part));
        };
    });
}

Motion tintTo(Colour colour, float seconds) {
    return tween(seconds, [=](Node& start) -> Tween {
        return [=, from = start.colour()](Node& node, float part) {
            // The alpha of the colour is mixed as well, apart from the node's opacity, which
            // fadeTo changes.
            node.setColour({byte(between(from.r, colour.r, part)), byte(between(from.g, colour.g, part)),
                            byte(between(from.b, colour.b, part)), byte(between(from.a, colour.a, part))});
        };
    });
}

Motion fadeTo(int opacity, float seconds) {
    return tween(seconds, [=](Node& start) -> Tween {
        return [=, from = static_cast<float>(start.opacity())](Node& node, float part) {
            node.setOpacity(byte(between(from, static_cast<float>(opacity), part)));
        };
    });
}

// Begins at the opacity that the node has; to appear out of nothing it must be set to 0
// beforehand.
Motion fadeIn(float seconds) { return fadeTo(255, seconds); }

Motion fadeOut(float seconds) { return fadeTo(0, seconds); }

Motion progressTo(float percent, float seconds) { return fill({}, percent, seconds); }

// Jumps to `from` with the first progress, whatever was shown before.
Motion progressFromTo(float from, float to, float seconds) { return fill(from, to, seconds); }

Motion play(Animation animation) {
    // Shared, so that runnings don't each copy the list of pictures.
    const auto shared = std::make_shared<const Animation>(std::move(animation));
    const int count = static_cast<int>(shared->pictures.size());
    return tween(shared->secondsPerPicture * static_cast<float>(count), [=](Node& start) -> Tween {
        auto* sprite = dynamic_cast<Sprite*>(&start);
        // Without pictures there is nothing to clamp to below, as count - 1 would be -1.
        if (!sprite || count == 0) return [](Node&, float) {};
        return [=, shown = -1](Node&, float part) mutable {
            // Part 1 would point just past the last picture: of 4, part 0.5 shows number 2, and
            // part 1 is held at number 3.
            const int now = std::clamp(static_cast<int>(part * static_cast<float>(count)), 0, count - 1);
            // Starting `shown` at -1 makes sure that the first picture is set; after that only a
            // change reaches the sprite.
            if (now != std::exchange(shown, now)) sprite->setPicture(shared->pictures[static_cast<std::size_t>(now)]);
        };
    });
}

Motion show() {
    return callWith([](Node& node) { node.setVisible(true); });
}

Motion hide() {
    return callWith([](Node& node) { node.setVisible(false); });
}

Motion remove() {
    return callWith([](Node& node) { node.remove(); });
}

Motion place(Vec2 position) {
    // A travel that runs beside this takes the jump for a push and goes on from there.
    return callWith([=](Node& node) { node.setPosition(position); });
}

Motion call(std::function<void()> what) {
    return callWith([what = std::move(what)](Node&) { what(); });
}

// One Call serves all runnings of the motion, so they also share whatever the callback holds.
Motion callWith(std::function<void(Node&)> what) { return step(std::make_shared<Call>(std::move(what))); }
