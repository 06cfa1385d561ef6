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
Act grow(float seconds);                     // from nothing
Act pop(float seconds);                      // the same, a little too far and back
Act drop(float height, float seconds);       // from above
Act rock(float height, float degrees = 15);  // pops, rocks to both sides and jumps, all in 0.3 s
// Falls into the oil and shrinks to this scale, then swells and trembles.
Act deepFried(float height, float shrunk, float seconds = 0.25f);

// These go on for ever. `seconds` is the time of one way.
Act glow(int dim, int bright, float seconds);
Act jiggle(float points, float seconds, float degrees = 0);  // to ever new spots around its own
Act throb(float width, float height, float seconds);         // to this shape and back
Act sway(float from, float to, float seconds);               // degrees
Act spin(float seconds);
Act flicker();   // a candle's flame
Act smoulder();  // embers

// Begins when this part of the cooking time is over.
Act later(float part, Act);
// Particles that only begin when this part of the cooking time is over.
Act emitsFrom(float part);
// Heard between two parts of the cooking time.
Act sounding(std::string file, float from, float to = 1);
// Runs like a stream: down from its upper edge and then away through its lower one, between two parts of the cooking
// time. Each end takes a twentieth of that time.
Act pour(float from, float to);

// Steps that take no time, for the start of a sequence.
Motion sized(float width, float height);
Motion faded(int opacity);
Motion pivot(Vec2 anchor);
Motion showing(std::string picture);
Motion stopEmitting();  // of particles
