#pragma once

#include "engine/sdl/painting.h"
#include "engine/standins.h"

// Pans, plates, glasses, machines: seen a little from above, as they stand on the counter, each filling `where`.
void paintKitchenware(painting::Paper&, StandIn::Shape, Rect where, Colour);

// A body as all things of the game have it: a soft shadow, a dark edge, lighter at the top.
void paintBody(painting::Paper&, const painting::Shape&, Colour);
