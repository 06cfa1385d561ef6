#include "trucks/kitchen/acts.h"

#include "engine/particles.h"
#include "engine/random.h"
#include "foundation/effects/kv_sound_action.h"
#include "foundation/effects/motions.h"
#include "foundation/windows/ms_sprite.h"

#include <cmath>

namespace {
// One way of a jiggle.
class Stray : public MotionStep {
public:
    Stray(float seconds, Vec2 home, float points, float degrees)
        : MotionStep(seconds),
          to_(home + Vec2{randomBetween(-points, points), randomBetween(-points, points)}),
          turn_(randomBetween(-degrees, degrees)) {}

    void begin(Node& node) override {
        from_ = node.position();
        turned_ = node.rotation();
    }

    void progress(Node& node, float part) override {
        node.setPosition(from_ + (to_ - from_) * part);
        if (turn_ != 0) node.setRotation(std::lerp(turned_, turn_, part));
    }

private:
    Vec2 from_;
    Vec2 to_;
    float turned_ = 0;
    float turn_;
};
}  // namespace

Act grow(float seconds) {
    return [=](const Cue& c) { return seq(sized(0, 0), scaleTo(c.scale, seconds)); };
}

Act pop(float seconds) {
    return [=](const Cue& c) { return seq(sized(0, 0), scaleTo(c.scale, seconds).eased(Ease::BackOut)); };
}

Act drop(float height, float seconds) {
    return [=](const Cue& c) { return seq(place(c.at + Vec2{0, height}), moveTo(c.at, seconds)); };
}

Act rock(float height, float degrees) {
    return [=](const Cue& c) {
        return both(pop(0.3f)(c), jump(height, 0.3f),
                    seq(rotateTo(-degrees, 0.1f), rotateTo(degrees, 0.1f), rotateTo(0, 0.1f)));
    };
}

Act deepFried(float height, float shrunk, float seconds) {
    return [=](const Cue& c) {
        return seq(both(drop(height, seconds)(c), scaleTo(shrunk, seconds)),
                   both(scaleTo(1, c.seconds), jiggle(1, 0.3f)(c)));
    };
}

Act glow(int dim, int bright, float seconds) { return forever(seq(fadeTo(dim, seconds), fadeTo(bright, seconds))); }

Act jiggle(float points, float seconds, float degrees) {
    return [=](const Cue& c) {
        return forever(step(seconds, [=] { return std::make_shared<Stray>(seconds, c.at, points, degrees); }));
    };
}

Act throb(float width, float height, float seconds) {
    return forever(squash({{width, height, seconds}, {1, 1, seconds}}));
}

Act sway(float from, float to, float seconds) { return forever(seq(rotateTo(from, seconds), rotateTo(to, seconds))); }

Act spin(float seconds) { return forever(rotateBy(360, seconds)); }

Act flicker() {
    return [](const Cue&) {
        const auto beat = [] { return randomBetween(0.2f, 0.4f); };
        return both(forever(seq(rotateTo(-4, beat()), rotateTo(0, beat()), rotateTo(4, beat()), rotateTo(0, beat()))),
                    forever(seq(scaleTo(0.95f, 1.1f, beat()), scaleTo(1, beat()), scaleTo(0.95f, 0.9f, beat()),
                                scaleTo(1, beat()))));
    };
}

Act smoulder() {
    return forever(seq(wait(0.25f), callWith([](Node& embers) { embers.run(fadeTo(randomInt(0, 255), 0.25f)); })));
}

Act later(float part, Act act) {
    return [=](const Cue& c) { return seq(wait(part * c.seconds), act(c)); };
}

Act emitsFrom(float part) {
    const Motion start = callWith([](Node& node) {
        if (auto* const particles = dynamic_cast<Particles*>(&node)) particles->start();
    });
    return [=](const Cue& c) { return seq(stopEmitting(), wait(part * c.seconds), start); };
}

Act sounding(std::string file, float from, float to) {
    return later(from, [=](const Cue& c) { return KvSoundAction::create(file, (to - from) * c.seconds); });
}

Act pour(float from, float to) {
    return [=](const Cue& c) {
        const float end = 0.05f * c.seconds;
        return seq(pivot({0.5f, 1}), sized(1, 0), wait(from * c.seconds), scaleTo(1, 1, end),
                   wait((to - from) * c.seconds - 2 * end), pivot({0.5f, 0}), scaleTo(1, 0, end));
    };
}

Motion sized(float width, float height) {
    return callWith([=](Node& node) { node.setScale(width, height); });
}

Motion faded(int opacity) {
    return callWith([=](Node& node) { node.setOpacity(opacity); });
}

Motion showing(std::string picture) {
    return callWith([=](Node& node) {
        if (auto* const sprite = dynamic_cast<Sprite*>(&node)) sprite->setPicture(getSpriteFrame(picture));
    });
}

Motion stopEmitting() {
    return callWith([](Node& node) {
        if (auto* const particles = dynamic_cast<Particles*>(&node)) particles->stop();
    });
}

Motion pivot(Vec2 anchor) {
    return callWith([=](Node& node) { node.setAnchor(anchor); });
}
