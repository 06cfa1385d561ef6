#pragma once

#include "engine/motion.h"

#include <concepts>
#include <functional>
#include <string>
#include <vector>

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

    std::string sound = {};  // the file that is heard with it

private:
    std::function<Motion(const Cue&)> make_;
};

// Below: ways to arrive, what goes on for ever, what follows the cooking time, what a whole station does, and steps to
// build with. Several acts go side by side: doing(grow(0.08f), jump(30, 0.15f)). Wind and lamps are in scenery.h.

// Ways to arrive.

Act grow(float seconds);                           // from nothing
Act pop(float seconds);                            // the same, a little too far and back
Act overshoot(float scale, float up, float down);  // from nothing to this scale, and back to its own
Motion springUp();                                 // from nothing, through slim and flat
Act drop(float height, float seconds);             // from above
Act leap();                                        // from a little below, in an arc
Motion turnFrom(float degrees, float seconds);     // to upright
// From so far away, so askew and so many times as large.
Act slidIn(Vec2 from, float degrees, float seconds, float scale = 1);
// Pops, rocks to both sides and jumps.
Act rock(float height, float degrees = 15, float seconds = 0.3f);
// Grows while it flies up, and falls back.
Act tossed(float height, float growing = 0.04f, float up = 0.12f, float down = 0.1f);
// Overshoots to `peak` while it flies up, and falls back. `seconds` is the time of one way.
Act bounce(float seconds, float peak = 1.2f, float height = 30);
// Falls into the oil and shrinks to this scale, then swells and trembles.
Act deepFried(float height, float shrunk, float seconds = 0.25f);

// These go on for ever. `seconds` is the time of one way.

Act jiggle(float points, float seconds, float degrees = 0);  // to ever new spots around its own
Act afloat();                                                // the same slowly, and back each time: fruit in a jug
Act sway(float from, float to, float seconds);               // degrees
Act spin(float seconds);
Act throb(float width, float height, float seconds);  // to this shape and back
// Between its own size and this scale, at a pace that is drawn once from these seconds.
Act quiver(float scale, float least = 0.05f, float most = 0.08f);
Act sizzle(float by);               // to ever new scales around its own
Act spit(float least, float most);  // to ever new widths and heights
Act glow(int dim, int bright, float seconds);
Act smoulder(int dimmest = 0);  // to ever new opacities: embers
Act alternate(std::string picture, std::string other, float seconds = 0.1f);
// After every so many seconds it begins a new motion of that length.
Motion restless(float seconds, std::function<Motion(float seconds)> next);

// These follow the cooking time: `from` and `to` are parts of it.

Act later(float from, Act);
Act swell(float scale, float from, float to);  // from this scale to its own
Act fading(int opacity, float from, float to);
Act fillUp();  // a drink in the glass under a tap, all the time
// Runs like a stream: down from its upper edge and then away through its lower one. Each end takes a twentieth of the
// time.
Act pour(float from, float to);
Act emitsFrom(float from);  // of particles
Act sounding(std::string file, float from, float to = 1);

// What a whole station does.

// Slim and high, then wide and flat, by this part of its size; the other way round where that is negative. `seconds` is
// the time of each of three steps.
Motion wobble(float seconds = 0.15f, float by = 0.2f);
Act boil();       // a pot rattles while it boils...
Motion boiled();  // ...and wobbles once when its food is done
// A jug is lifted, swung three times along this way, and put down again.
Act swirl(std::vector<Vec2> way);

// Steps to build with. All but the first two take no time.

Act then(Act first, Act second);
Motion swingTo(Vec2 at, float degrees, float seconds);  // moves and turns at once
Motion sized(float width, float height);
Motion faded(int opacity);
Motion pivot(Vec2 anchor);
Motion byItsCorner();   // from now on its place is that of its lower left corner
Act atHeight(float y);  // stays where it is sideways
Motion atDepth(int z);
Motion showing(std::string picture);
Motion heard(std::string file);
Motion stopEmitting();
Motion emitting(float timesAsMany);  // as its file says; Part::denser adds a number of particles for good
Motion emittingWithin(Vec2 spread);
