#pragma once

#include "engine/geometry.h"

#include <functional>
#include <memory>
#include <string>
#include <utility>
#include <vector>

class Node;
struct Animation;

// clang-format off
enum class Ease {
    Linear,
    In, Out, InOut,  // x^rate
    SineIn, SineOut, SineInOut,
    QuadIn, QuadOut, QuadInOut,
    CubicIn, CubicOut, CubicInOut,
    ExpoIn, ExpoOut, ExpoInOut,
    BackIn, BackOut, BackInOut,
    BounceIn, BounceOut, BounceInOut,
    ElasticIn, ElasticOut, ElasticInOut,
};
// clang-format on

// What one step of a motion does to the node that runs it. Write one for a step that the functions below don't offer.
class MotionStep {
public:
    explicit MotionStep(float seconds) : seconds_(seconds) {}
    virtual ~MotionStep() = default;

    float seconds() const { return seconds_; }
    virtual void begin(Node&) {}
    // `part` runs from 0 to 1; 1 is always reported, also by a step without duration.
    virtual void progress(Node&, float /*part*/) {}
    // After the last progress, or when the motion is stopped while the step runs.
    virtual void end(Node&) {}

private:
    float seconds_;
};

// A recipe for moving a node: built once, run as often and by as many nodes as you like.
//
//     egg->run(seq(wait(0.01f * k), both(jump(20, 0.2f), squash), hide()));
//
// Time left over at the end of one step of a sequence goes to the next, so a sequence lasts exactly the sum of its
// parts. A callback may remove its own node, replace the scene or start the same motion again.
class Motion {
public:
    struct Recipe;

    explicit Motion(std::shared_ptr<const Recipe> recipe) : recipe_(std::move(recipe)) {}

    // The same motion in a changed tempo; of several steps each that has no tempo of its own. `rate` counts for In, Out
    // and InOut (2 when it is 0) and for the elastic eases (there the period, 0.3).
    Motion eased(Ease, float rate = 0) const;
    // So that the node can stop or find this motion by its tag.
    Motion tagged(int tag) const;

    float seconds() const;
    const Recipe& recipe() const { return *recipe_; }

private:
    std::shared_ptr<const Recipe> recipe_;
};

Motion wait(float seconds);
Motion moveTo(Vec2 place, float seconds);
Motion moveBy(Vec2 way, float seconds);
Motion jump(float height, float seconds, int times = 1);  // in place
Motion jumpTo(Vec2 place, float height, float seconds, int times = 1);
Motion jumpBy(Vec2 way, float height, float seconds, int times = 1);
Motion bezierTo(Vec2 firstControl, Vec2 secondControl, Vec2 place, float seconds);
// Through all points; tension 0 is the round (Catmull-Rom) curve, 1 straight lines.
Motion splineTo(std::vector<Vec2> points, float seconds, float tension = 0);
Motion scaleTo(float scale, float seconds);
Motion scaleTo(float scaleX, float scaleY, float seconds);
Motion scaleBy(float factorX, float factorY, float seconds);
Motion rotateTo(float degrees, float seconds);  // the shorter way round
Motion rotateBy(float degrees, float seconds);
Motion skewTo(float degreesX, float degreesY, float seconds);
Motion tintTo(Colour, float seconds);
Motion fadeTo(int opacity, float seconds);
Motion fadeIn(float seconds);
Motion fadeOut(float seconds);
// Fills a Progress (engine/progress.h).
Motion progressTo(float percent, float seconds);
Motion progressFromTo(float from, float to, float seconds);
// Shows the pictures of a frame animation on a Sprite, once.
Motion play(Animation);

Motion show();
Motion hide();
Motion remove();  // ::remove() inside a node's own functions
Motion place(Vec2 position);
Motion call(std::function<void()>);
Motion callWith(std::function<void(Node&)>);
Motion step(std::shared_ptr<MotionStep>);
// For a step that keeps something in mind while it runs: every running gets one of its own.
Motion step(float seconds, std::function<std::shared_ptr<MotionStep>()> make);

Motion seq(std::vector<Motion>);
Motion both(std::vector<Motion>);
Motion repeat(int times, Motion);
// A motion without duration, repeated for ever, runs once a frame.
Motion forever(Motion);

template <class... More>
Motion seq(Motion first, More... more) {
    return seq(std::vector<Motion>{std::move(first), std::move(more)...});
}

// Side by side; it lasts as long as the longest.
template <class... More>
Motion both(Motion first, Motion second, More... more) {
    return both(std::vector<Motion>{std::move(first), std::move(second), std::move(more)...});
}
