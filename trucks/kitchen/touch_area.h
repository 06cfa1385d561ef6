#pragma once

#include "engine/geometry.h"

#include <span>

class Piece;
class Sprite;

// What a finger can hit of a station, in its own points: all of its artwork, or what its stand-in shows together with
// what lies on it.
Rect touchAreaOf(const Sprite& station, std::span<const Piece>);
