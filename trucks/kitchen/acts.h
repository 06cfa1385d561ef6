#pragma once

#include "engine/motion.h"

#include <concepts>
#include <functional>
#include <string>

// What a picture knows when it is its turn.
struct Cue {
    float seconds = 0;  // how long the cooking takes
    Vec2 at;            // where it rests
    float scale = 1;    // and how large
    int number = 0;     // among the pictures of its part, from 0
};

// Something that a picture does in the kitchen: one of the acts below, any motion, or a function that makes a motion
// from the cue. Afterwards the kitchen puts the picture back as it was drawn.
//
//     [](const Cue& c) { return seq(wait(0.1f * c.seconds), moveTo({0, 0}, 0.7f * c.seconds)); }
class Act {
public:
    Act(Motion motion) : make_([motion](const Cue&) { return motion; }) {}
    template <std::invocable<const Cue&> Make>
    Act(Make make) : make_(make) {}

    Motion operator()(const Cue& cue) const { return make_(cue); }

private:
    std::function<Motion(const Cue&)> make_;
};

// Ways to arrive. Several go side by side: doing(grow(0.08f), jump(30, 0.15f)).
Act grow(float seconds);                                           // from nothing
Act pop(float seconds);                                            // the same, a little too far and back
Act drop(float height, float seconds);                             // from above
Act rock(float height, float degrees = 15, float seconds = 0.3f);  // pops, rocks to both sides and jumps
Act tossed(float height, float growing = 0.04f, float up = 0.12f,
           float down = 0.1f);                        // grows while it flies up, and falls back
Act overshoot(float scale, float up, float down);     // grows from nothing to this scale, and shrinks to its own
Motion turnFrom(float degrees, float seconds);        // to upright
Act slidIn(Vec2 from, float degrees, float seconds);  // from so far away, and straightens
// Grows to this scale on a way of 30 points up, and comes down at its own. `seconds` is the time of one way.
Act bounce(float seconds, float peak = 1.2f);
// Falls into the oil and shrinks to this scale, then swells and trembles.
Act deepFried(float height, float shrunk, float seconds = 0.25f);

// These go on for ever. `seconds` is the time of one way.
Act glow(int dim, int bright, float seconds);
Act jiggle(float points, float seconds, float degrees = 0);  // to ever new spots around its own
Act throb(float width, float height, float seconds);         // to this shape and back
Act sway(float from, float to, float seconds);               // degrees
Act spin(float seconds);
Act sizzle(float by);  // to ever new scales around its own
Act alternate(std::string picture, std::string other, float seconds = 0.1f);
Act flicker();   // a candle's flame
Act smoulder();  // embers
// Between its own size and this scale, at a pace that is drawn once from these seconds.
Act quiver(float scale, float least = 0.05f, float most = 0.08f);
// A plant bends by the degrees of a gust, then a few times by those of the breeze.
Act inTheWind(float gust, float breeze);
// The same at a given pace, for what hangs or floats: after the gust it swings back to these degrees.
Motion swingOut(float gust, float back, float breeze, float gustSeconds, float breezeSeconds);
// Clouds cross the sky to this x, each so many seconds after the one before.
Act sailing(float x, float seconds, float apart);

// The second begins when the first is over.
Act then(Act first, Act second);
// Begins when this part of the cooking time is over.
Act later(float part, Act);
// Particles that only begin when this part of the cooking time is over.
Act emitsFrom(float part);
// Heard between two parts of the cooking time.
Act sounding(std::string file, float from, float to = 1);
// Runs like a stream: down from its upper edge and then away through its lower one, between two parts of the cooking
// time. Each end takes a twentieth of that time.
Act pour(float from, float to);

// A pot rattles while it boils, and wobbles once when its food is done.
Act boil();
Act boiled();

// A holder gets food: slim and high, then wide and flat, by this part of its size. `seconds` is one of three steps.
Motion springy(float by, float seconds);

// Slim and high, then wide and flat: a station that gets something. `seconds` is the time of each of three steps.
Motion wobble(float seconds = 0.15f);

// Steps that take no time, for the start of a sequence.
Motion sized(float width, float height);
Motion faded(int opacity);
Motion pivot(Vec2 anchor);
Motion atDepth(int z);
Motion showing(std::string picture);
Motion stopEmitting();  // of particles
Motion emitting(float timesAsMany);
Motion emittingWithin(Vec2 spread);
