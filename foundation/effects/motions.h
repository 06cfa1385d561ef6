#pragma once

#include "engine/motion.h"

#include <vector>

// Small movements that food, plates and buttons make all over the game. Each starts from the scale that a node has and
// leaves it at exactly that scale, also when it is stopped on the way.

// A shape to pass through: width and height in parts of the node's own, and the seconds to get there.
struct Squeeze {
    float width;
    float height;
    float seconds;
};

Motion squash(std::vector<Squeeze> shapes);
// Wide and flat, then slim and high: the answer to a tap.
Motion squash();
// Stretched upwards, then sideways: a plate that gets something.
Motion plateSquash(float by = 0.15f);
// A jump in place, slim on the way up and flat on landing.
Motion hopWithSquash(float height = 20, float seconds = 0.2f);
