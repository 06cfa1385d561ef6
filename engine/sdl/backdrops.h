#pragma once

#include "engine/sdl/painting.h"
#include "engine/standins.h"

#include <string>
#include <vector>

// The large stand-ins: what lies behind the customers, and the work top in front of them.

bool isBackdrop(StandIn::Shape);
// Fills the paper. The characters stand about in it like trees; under a dark sky it is night.
void paintBackdrop(painting::Paper&, const StandIn&, const std::vector<std::string>& characters);

// Seen from above, with the edge towards the cook below it.
void paintWorkTop(painting::Paper&, StandIn::Shape, Rect where, Colour);
void paintBunting(painting::Paper&, Rect where, Colour);
