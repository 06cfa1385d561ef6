/*
 * Builds motions as recipes that never change once made. Each builder fills in a Recipe and works
 * out its duration from its parts; eased and tagged change a copy, so a motion that is already in
 * use elsewhere stays as it was.
 */
#include "engine/motion.h"

#include "engine/running.h"

#include <algorithm>
#include <limits>
#include <utility>

namespace {

Motion motionOf(Motion::Recipe recipe) { return Motion(std::make_shared<const Motion::Recipe>(std::move(recipe))); }

}  // namespace

Motion Motion::eased(Ease ease, float rate) const {
    Recipe changed = *recipe_;
    changed.ease = ease;
    changed.rate = rate;
    for (Motion& part : changed.parts) {
        // Goes down through the parts by calling itself. A part with an ease of its own keeps it
        // and shields what is inside it; Linear counts as having none.
        if (part.recipe_->ease == Ease::Linear) part = part.eased(ease, rate);
    }
    return motionOf(std::move(changed));
}

Motion Motion::tagged(int tag) const {
    Recipe changed = *recipe_;
    changed.tag = tag;
    return motionOf(std::move(changed));
}

float Motion::seconds() const { return recipe_->seconds; }

Motion step(float seconds, std::function<std::shared_ptr<MotionStep>()> make) {
    return motionOf(
        {.kind = Motion::Recipe::Kind::Step, .seconds = std::max(0.0f, seconds), .makeStep = std::move(make)});
}

Motion step(std::shared_ptr<MotionStep> shared) {
    // Read before `shared` is moved away, and it must not be null. All runnings get this same
    // object, so whatever it keeps in its fields is common to them.
    const float seconds = shared->seconds();
    return step(seconds, [shared = std::move(shared)] { return shared; });
}

Motion seq(std::vector<Motion> parts) {
    float seconds = 0;
    // A part that lasts for ever makes the sum infinite too.
    for (const Motion& part : parts) seconds += part.seconds();
    return motionOf({.kind = Motion::Recipe::Kind::Sequence, .seconds = seconds, .parts = std::move(parts)});
}

Motion both(std::vector<Motion> parts) {
    float seconds = 0;
    for (const Motion& part : parts) seconds = std::max(seconds, part.seconds());
    return motionOf({.kind = Motion::Recipe::Kind::Together, .seconds = seconds, .parts = std::move(parts)});
}

Motion repeat(int times, Motion motion) {
    times = std::max(0, times);
    // Zero times an endless motion would be NaN, not 0.
    const float seconds = times ? static_cast<float>(times) * motion.seconds() : 0;
    return motionOf(
        {.kind = Motion::Recipe::Kind::Repeat, .seconds = seconds, .parts = {std::move(motion)}, .times = times});
}

Motion forever(Motion motion) {
    return motionOf({.kind = Motion::Recipe::Kind::Repeat,
                     .seconds = std::numeric_limits<float>::infinity(),
                     .parts = {std::move(motion)}});
}
