#pragma once

#include "engine/standins.h"

#include <SDL.h>

#include <string>

// Where the stand-in shows anything, in its points; the rest needs no pixels.
Rect paintedPart(const StandIn&);

// Paints what stands in for a missing picture: its painted part. Null where nothing shows.
SDL_Surface* paintStandIn(const StandIn&, const std::string& pictureName);
