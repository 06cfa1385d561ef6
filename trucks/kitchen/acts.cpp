/*
 * Builds the small animations that pictures in a kitchen run, out of engine steps such as seq,
 * both, wait and scaleTo. What depends on a picture's place, size or cooking time is returned as a
 * function of a Cue and becomes a motion once that cue is handed in; the rest are plain Motions,
 * which an Act takes as well. Larger acts pass their own cue on to smaller ones, so parts of the
 * cooking time mean the same at any depth. Random numbers drawn inside callWith are new each time
 * the step runs, while those drawn straight from the cue stay fixed for that motion.
 */
#include "trucks/kitchen/acts.h"

#include "engine/particles.h"
#include "engine/random.h"
#include "foundation/effects/kv_sound_action.h"
#include "foundation/effects/motions.h"
#include "foundation/effects/sound.h"
#include "foundation/windows/ms_sprite.h"

#include <cmath>
#include <utility>

namespace {
// One way of a jiggle, each time to a new spot. It adds to whatever else moves the picture.
class Stray : public MotionStep {
public:
    Stray(float seconds, float points, float degrees) : MotionStep(seconds), points_(points), degrees_(degrees) {}

    void begin(Node& node) override {
        // Starts from the offset that is already on the picture. Were it zero, a second begin on
        // the same object would make the picture leap back.
        from_ = aside_;
        to_ = {randomBetween(-points_, points_), randomBetween(-points_, points_)};
        turned_ = node.rotation();
        turn_ = randomBetween(-degrees_, degrees_);
    }

    void progress(Node& node, float part) override {
        const Vec2 aside = from_ + (to_ - from_) * part;
        // Adds the difference to the offset of the last call, so other motions may change the
        // position meanwhile. With a goal of (4, -2), half way adds (2, -1) and the end adds
        // another (2, -1).
        node.setPosition(node.position() + aside - std::exchange(aside_, aside));
        // Unlike the place, the angle is set outright, over whatever another motion made of it.
        // With 0 degrees the rotation is left to others.
        if (degrees_ != 0) node.setRotation(std::lerp(turned_, turn_, part));
    }

private:
    float points_;
    float degrees_;
    Vec2 aside_;  // of where the picture would be without it
    Vec2 from_;
    Vec2 to_;
    float turned_ = 0;
    float turn_ = 0;
};

Motion upAndDown(Vec2 at, float height, float up, float down) {
    return seq(moveTo(at + Vec2{0, height}, up), moveTo(at, down));
}

Motion withParticles(std::function<void(Particles&)> change) {
    return callWith([change = std::move(change)](Node& node) {
        // A node that isn't Particles passes this step unchanged.
        if (auto* const particles = dynamic_cast<Particles*>(&node)) change(*particles);
    });
}
}  // namespace

Act grow(float seconds) {
    return [=](const Cue& c) { return seq(sized(0, 0), scaleTo(c.scale, seconds)); };
}

Act pop(float seconds) {
    return [=](const Cue& c) { return seq(sized(0, 0), scaleTo(c.scale, seconds).eased(Ease::BackOut)); };
}

Act overshoot(float scale, float up, float down) {
    // The peak is a multiple of the cue's scale: 1.2 on a picture that rests at 0.5 goes up to 0.6
    // and settles at 0.5.
    return [=](const Cue& c) { return seq(sized(0, 0), scaleTo(scale * c.scale, up), scaleTo(c.scale, down)); };
}

Motion springUp() {
    return seq(sized(0, 0), scaleTo(0.8f, 1.2f, 0.15f), scaleTo(1.2f, 0.8f, 0.15f), scaleTo(1, 0.15f));
}

Act drop(float height, float seconds) {
    return [=](const Cue& c) { return seq(place(c.at + Vec2{0, height}), moveTo(c.at, seconds)); };
}

Act leap() {
    return [](const Cue& c) { return seq(place(c.at - Vec2{0, 20}), jumpTo(c.at, 30, 0.2f)); };
}

// The first turn takes no time: it sets the angle to start from.
Motion turnFrom(float degrees, float seconds) { return seq(rotateTo(degrees, 0), rotateTo(0, seconds)); }

Act slidIn(Vec2 from, float degrees, float seconds, float scale) {
    return [=](const Cue& c) {
        const Motion slide = both(seq(place(c.at + from), moveTo(c.at, seconds)), turnFrom(degrees, seconds));
        if (scale == 1) return slide;  // its scale is left to other acts
        return both(slide, seq(sized(scale * c.scale, scale * c.scale), scaleTo(c.scale, seconds)));
    };
}

Act rock(float height, float degrees, float seconds) {
    return [=](const Cue& c) {
        return both(pop(seconds)(c), jump(height, seconds),
                    seq(rotateTo(-degrees, seconds / 3), rotateTo(degrees, seconds / 3), rotateTo(0, seconds / 3)));
    };
}

Act tossed(float height, float growing, float up, float down) {
    // Growth and flight run side by side. By default the full size is there after 0.04 s, a third
    // of the 0.12 s of the way up.
    return [=](const Cue& c) { return both(grow(growing)(c), upAndDown(c.at, height, up, down)); };
}

Act bounce(float seconds, float peak, float height) {
    return [=](const Cue& c) {
        // Both get the same time for either way, so the largest size and the highest point come
        // together.
        return both(overshoot(peak, seconds, seconds)(c), upAndDown(c.at, height, seconds, seconds));
    };
}

Act deepFried(float height, float shrunk, float seconds) {
    return [=](const Cue& c) {
        // The jiggle has no end, so neither has this act: whatever is put after it with then()
        // doesn't get its turn.
        return seq(both(drop(height, seconds)(c), scaleTo(shrunk, seconds)),
                   both(scaleTo(1, c.seconds), jiggle(1, 0.3f)(c)));
    };
}

Act jiggle(float points, float seconds, float degrees) {
    return forever(step(seconds, [=] { return std::make_shared<Stray>(seconds, points, degrees); }));
}

Act afloat() {
    const Motion away = callWith([](Node& node) {
        // Runs as a motion of its own beside the loop, which therefore has to wait the same 0.5 s
        // before it goes back.
        node.run(moveBy({randomBetween(-2, 2), randomBetween(-5, 5)}, 0.5f).eased(Ease::SineInOut));
    });
    // The way back leads to the cue's place instead of undoing the last move, so the random moves
    // can't add up to a drift.
    return [=](const Cue& c) { return forever(seq(away, wait(0.5f), moveTo(c.at, 0.5f).eased(Ease::SineInOut))); };
}

Act sway(float from, float to, float seconds) { return forever(seq(rotateTo(from, seconds), rotateTo(to, seconds))); }

Act spin(float seconds) { return forever(rotateBy(360, seconds)); }

Act throb(float width, float height, float seconds) {
    return forever(squash({{width, height, seconds}, {1, 1, seconds}}));
}

Act quiver(float scale, float least, float most) {
    return [=](const Cue& c) {
        // Drawn while the motion is built, not in the loop: a picture that got 0.06 s out and 0.07
        // s back keeps that beat of 0.13 s.
        const Motion away = scaleTo(scale * c.scale, randomBetween(least, most));
        return forever(seq(away, scaleTo(c.scale, randomBetween(least, most))));
    };
}

Act sizzle(float by) {
    return [=](const Cue& c) {
        const auto swell = [=](Node& food) { food.run(scaleTo(c.scale + randomBetween(-by, by), 0.1f)); };
        return forever(seq(callWith(swell), wait(0.1f)));
    };
}

Act spit(float least, float most) {
    return restless(0.2f, [=](float seconds) {
        // Drawn ahead of the call because C++ leaves the order in which arguments are evaluated
        // open.
        const float width = randomBetween(least, most);
        return scaleTo(width, randomBetween(least, most), seconds);
    });
}

Act glow(int dim, int bright, float seconds) { return forever(seq(fadeTo(dim, seconds), fadeTo(bright, seconds))); }

Act smoulder(int dimmest) {
    return restless(0.25f, [=](float seconds) { return fadeTo(randomInt(dimmest, 255), seconds); });
}

Act alternate(std::string picture, std::string other, float seconds) {
    return forever(seq(showing(std::move(picture)), wait(seconds), showing(std::move(other)), wait(seconds)));
}

Motion restless(float seconds, std::function<Motion(float seconds)> next) {
    // The new motion lasts as long as the next wait, so one is over when the next begins. During
    // the first wait nothing moves yet.
    return forever(seq(wait(seconds), callWith([=](Node& node) { node.run(next(seconds)); })));
}

Act later(float from, Act act) {
    // The act gets the whole cue, not what is left of the time. The new Act has no `sound` of its
    // own, even if the one inside has.
    return [=](const Cue& c) { return seq(wait(from * c.seconds), act(c)); };
}

Act swell(float scale, float from, float to) {
    // The starting size is there at once, not first at `from`. swell(0.5, 0.2, 0.8) in 5 s of
    // cooking: half size, 1 s of waiting, then 3 s of growing.
    return then(sized(scale, scale),
                later(from, [=](const Cue& c) { return scaleTo(c.scale, (to - from) * c.seconds); }));
}

Act fading(int opacity, float from, float to) {
    return later(from, [=](const Cue& c) { return fadeTo(opacity, (to - from) * c.seconds); });
}

Act fillUp() {
    return [](const Cue& c) { return seq(sized(0.4f, 0.2f), scaleTo(c.scale, c.seconds)); };
}

Act pour(float from, float to) {
    return [=](const Cue& c) {
        const float end = 0.05f * c.seconds;
        // pour(0.1, 0.9) in 2 s: waits 0.2 s, runs down in 0.1 s, stands for 1.4 s and is gone 0.1
        // s later, at 1.8 s. `to` must be at least a tenth above `from`, or the middle wait turns
        // negative.
        return seq(pivot({0.5f, 1}), sized(1, 0), wait(from * c.seconds), scaleTo(1, 1, end),
                   wait((to - from) * c.seconds - 2 * end), pivot({0.5f, 0}), scaleTo(1, 0, end));
    };
}

Act emitsFrom(float from) {
    return then(stopEmitting(), later(from, withParticles([](Particles& particles) { particles.start(); })));
}

Act sounding(std::string file, float from, float to) {
    Act act = later(from, [=](const Cue& c) { return KvSoundAction::create(file, (to - from) * c.seconds); });
    // Set after later(), which returns an act without a name. The kitchen collects these names to
    // load the sounds ahead.
    act.sound = std::move(file);
    return act;
}

Motion wobble(float seconds, float by) {
    return squash({{1 - by, 1 + by, seconds}, {1 + by, 1 - by, seconds}, {1, 1, seconds}});
}

Act boil() {
    return [](const Cue& c) {
        // Whole beats of 0.3 s, less two, so the rattling is over before the cooking is: 4 s give
        // 11 beats, which end at 3.58 s. Below 0.9 s no beat is left and the act does nothing.
        const int beats = static_cast<int>(c.seconds / 0.3f) - 2;
        const Motion beat = squash({{1, 1, 0.1f}, {1.02f, 0.98f, 0.1f}, {0.98f, 1.02f, 0.1f}});
        return beats > 0 ? seq(wait(0.28f), repeat(beats, beat)) : wait(0);
    };
}

Motion boiled() { return wobble(0.1f, -0.15f); }

Act swirl(std::vector<Vec2> way) {
    return [way = std::move(way)](const Cue& c) {
        // One tenth to the start of the way, three rounds of two and a half tenths, one tenth
        // back: 3.8 s of a cooking time of 4 s. The tilt with its two pauses also adds up to two
        // and a half tenths, so it stays in step with the round. `way` must not be empty.
        const float tenth = 0.1f * c.seconds;
        const Motion tilt = seq(rotateTo(-10, tenth), wait(tenth / 4), rotateTo(10, tenth), wait(tenth / 4));
        return seq(moveTo(way.front(), tenth), repeat(3, both(splineTo(way, 2.5f * tenth, 1), tilt)),
                   swingTo(c.at, 0, tenth));
    };
}

Act then(Act first, Act second) {
    return [=](const Cue& c) { return seq(first(c), second(c)); };
}

Motion swingTo(Vec2 at, float degrees, float seconds) { return both(moveTo(at, seconds), rotateTo(degrees, seconds)); }

Motion sized(float width, float height) {
    // Happens when the step has its turn in a sequence, not when the motion is built; the other
    // steps made with callWith work the same way.
    return callWith([=](Node& node) { node.setScale(width, height); });
}

Motion faded(int opacity) {
    return callWith([=](Node& node) { node.setOpacity(opacity); });
}

Motion pivot(Vec2 anchor) {
    return callWith([=](Node& node) { node.setAnchor(anchor); });
}

Motion byItsCorner() {
    return callWith([](Node& node) { node.setIgnoresAnchor(true); });
}

Act atHeight(float y) {
    return [=](const Cue& c) { return place({c.at.x, y}); };
}

Motion atDepth(int z) {
    return callWith([=](Node& node) { node.setZ(z); });
}

Motion showing(std::string picture) {
    return callWith([=](Node& node) {
        // The picture is looked up when the step runs. Nodes that aren't sprites are left as they
        // are.
        if (auto* const sprite = dynamic_cast<Sprite*>(&node)) sprite->setPicture(getSpriteFrame(picture));
    });
}

Motion heard(std::string file) {
    // The file isn't noted in an Act's `sound`, so the kitchen's list of sounds to load ahead
    // doesn't get it from here.
    return call([=] { playSound(file, false); });
}

Motion stopEmitting() {
    return withParticles([](Particles& particles) { particles.stop(); });
}

Motion emitting(float timesAsMany) {
    return withParticles([=](Particles& particles) { particles.setDensity(timesAsMany); });
}

Motion emittingWithin(Vec2 spread) {
    return withParticles([=](Particles& particles) { particles.setSpread(spread); });
}
