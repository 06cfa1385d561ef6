#pragma once

#include "engine/geometry.h"
#include "trucks/kitchen/part.h"

#include <string>
#include <vector>

class Node;
class Skeleton;

// What every truck's scenery is placed and moved with.

constexpr Vec2 middle{568, 320};  // of the stage that the pictures were drawn for

// Hangs pictures and particles on a node, each doing what its part says. Returns the last of them.
//
//     decorate(play(), {decor("Lamp1.png", {55, 450}, 1), part("Flame.png").on("Lamp1.png").doing(sway(-4, 4, 0.3f))});
Node* decorate(Node& parent, const std::vector<Part>&);
// A figure from the files `name`.skel and `name`.atlas that plays this animation over and over.
Skeleton* addFigure(Node& parent, const std::string& name, const std::string& animation, Vec2 at, int z);

// A plant bends by the degrees of a gust, then a few times by those of the breeze, at a pace of its own.
Act inTheWind(float gust, float breeze);
// The same at a given pace, for what hangs or floats: after the gust it swings back to these degrees.
Motion swingOut(float gust, float back, float breeze, float gustSeconds, float breezeSeconds);
// Clouds cross the sky to this x, each so many seconds after the one before.
Act sailing(float x, float seconds, float apart);
// A candle's flame.
Act flicker();
// One lamp of a string: dark, lit and dark again for so many seconds, over and over.
Motion flashing(float before, float lit, float after);

// "Cloud" and 2 make "Cloud2.png".
inline std::string numbered(const std::string& name, int number) { return name + std::to_string(number) + ".png"; }
