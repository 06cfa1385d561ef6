#pragma once

#include "engine/text.h"

// Lays a dark copy behind a centred text that doesn't change any more.
void addShadow(Text*, Colour, Vec2 offset, int outlineWidth = 0);
