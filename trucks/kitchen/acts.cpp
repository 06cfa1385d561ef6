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

Act rock(float height, float degrees, float seconds) {
    return [=](const Cue& c) {
        return both(pop(seconds)(c), jump(height, seconds),
                    seq(rotateTo(-degrees, seconds / 3), rotateTo(degrees, seconds / 3), rotateTo(0, seconds / 3)));
    };
}

Act tossed(float height, float growing, float up, float down) {
    return [=](const Cue& c) {
        return both(grow(growing)(c), seq(moveTo(c.at + Vec2{0, height}, up), moveTo(c.at, down)));
    };
}

Act overshoot(float scale, float up, float down) {
    return [=](const Cue& c) { return seq(sized(0, 0), scaleTo(scale * c.scale, up), scaleTo(c.scale, down)); };
}

Motion turnFrom(float degrees, float seconds) { return seq(rotateTo(degrees, 0), rotateTo(0, seconds)); }

Act slidIn(Vec2 from, float degrees, float seconds) {
    return
        [=](const Cue& c) { return both(seq(place(c.at + from), moveTo(c.at, seconds)), turnFrom(degrees, seconds)); };
}

Act bounce(float seconds, float peak) {
    return [=](const Cue& c) {
        return seq(sized(0, 0), both(moveTo(c.at + Vec2{0, 30}, seconds), scaleTo(peak * c.scale, seconds)),
                   both(moveTo(c.at, seconds), scaleTo(c.scale, seconds)));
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

Act alternate(std::string picture, std::string other, float seconds) {
    return forever(seq(showing(std::move(picture)), wait(seconds), showing(std::move(other)), wait(seconds)));
}

Act sizzle(float by) {
    return [=](const Cue& c) {
        const auto swell = [=](Node& food) { food.run(scaleTo(c.scale + randomBetween(-by, by), 0.1f)); };
        return forever(seq(callWith(swell), wait(0.1f)));
    };
}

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

Act quiver(float scale, float least, float most) {
    return [=](const Cue& c) {
        const Motion away = scaleTo(scale * c.scale, randomBetween(least, most));
        return forever(seq(away, scaleTo(c.scale, randomBetween(least, most))));
    };
}

Act inTheWind(float gust, float breeze) {
    return [=](const Cue&) {
        const float seconds = randomBetween(0.5f, 1.5f);
        return swingOut(gust, 0, breeze, seconds, seconds);
    };
}

Motion swingOut(float gust, float back, float breeze, float gustSeconds, float breezeSeconds) {
    const auto turn = [](float degrees, float seconds) { return rotateTo(degrees, seconds).eased(Ease::SineInOut); };
    return forever(seq(turn(gust, gustSeconds), turn(back, gustSeconds),
                       repeat(randomInt(2, 4), seq(turn(breeze, breezeSeconds), turn(0, breezeSeconds)))));
}

Act sailing(float x, float seconds, float apart) {
    return [=](const Cue& c) {
        return forever(seq(place(c.at), wait(apart * static_cast<float>(c.number)), moveTo({x, c.at.y}, seconds)));
    };
}

Act then(Act first, Act second) {
    return [=](const Cue& c) { return seq(first(c), second(c)); };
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

Act boil() {
    return [](const Cue& c) {
        const int beats = static_cast<int>(c.seconds / 0.3f) - 2;
        const Motion beat = squash({{1, 1, 0.1f}, {1.02f, 0.98f, 0.1f}, {0.98f, 1.02f, 0.1f}});
        return beats > 0 ? seq(wait(0.28f), repeat(beats, beat)) : wait(0);
    };
}

Act boiled() { return squash({{1.15f, 0.85f, 0.1f}, {0.85f, 1.15f, 0.1f}, {1, 1, 0.1f}}); }

Motion springy(float by, float seconds) {
    return squash({{1 - by, 1 + by, seconds}, {1 + by, 1 - by, seconds}, {1, 1, seconds}});
}

Motion wobble(float seconds) { return springy(0.2f, seconds); }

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

Motion atDepth(int z) {
    return callWith([=](Node& node) { node.setZ(z); });
}

Motion emitting(float timesAsMany) {
    return callWith([=](Node& node) {
        if (auto* const particles = dynamic_cast<Particles*>(&node)) particles->setDensity(timesAsMany);
    });
}

Motion emittingWithin(Vec2 spread) {
    return callWith([=](Node& node) {
        if (auto* const particles = dynamic_cast<Particles*>(&node)) particles->setSpread(spread);
    });
}

Motion pivot(Vec2 anchor) {
    return callWith([=](Node& node) { node.setAnchor(anchor); });
}
