#pragma once

#include "engine/progress.h"

#include <string>

enum class BarFills { rightwards, upwards };

// A picture that is uncovered as far as its percent says. It starts empty.
Progress* createBar(Node* parent, const std::string& picture, Vec2 at, BarFills = BarFills::rightwards);
void setFilling(Progress& bar, BarFills);
