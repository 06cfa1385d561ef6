#pragma once

#include "engine/sdl/painting.h"
#include "engine/standins.h"

// The kitchenware that heats, cools and hums, each filling `where`.
void paintAppliance(painting::Paper&, StandIn::Shape, Rect where, Colour);
