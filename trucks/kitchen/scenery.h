#pragma once

#include "engine/geometry.h"
#include "trucks/kitchen/part.h"

#include <string>
#include <vector>

class Node;
class Skeleton;

// What every truck's scenery is placed with.

constexpr Vec2 middle{568, 320};  // of the stage that the pictures were drawn for

// Hangs pictures and particles on a node, each doing what its part says. Returns the last of them.
//
//     decorate(play(), {decor("Lamp1.png", {55, 450}, 1), part("Flame.png").on("Lamp1.png").doing(sway(-4, 4, 0.3f))});
Node* decorate(Node& parent, const std::vector<Part>&);
// A figure from the files `name`.skel and `name`.atlas that plays this animation over and over.
Skeleton* addFigure(Node& parent, const std::string& name, const std::string& animation, Vec2 at, int z);

// "Cloud" and 2 make "Cloud2.png".
inline std::string numbered(const std::string& name, int number) { return name + std::to_string(number) + ".png"; }
