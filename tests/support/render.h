#pragma once

#include "engine/engine.h"

#include <string>

// Writes what the player sees now to a picture file, to be looked at. One pixel for every point of the stage.
void saveStagePng(Engine&, const std::string& file);
