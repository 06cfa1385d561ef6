#pragma once

#include "engine/geometry.h"

#include <string>

// What every truck's scenery is placed with.

constexpr Vec2 middle{568, 320};  // of the stage that the pictures were drawn for

// "Cloud" and 2 make "Cloud2.png".
inline std::string numbered(const std::string& name, int number) { return name + std::to_string(number) + ".png"; }
