#pragma once

#include "engine/widgets.h"

// A thin bar beside a list that is longer than its window: it tells how much more there is, and where the player is.
// It runs along the right edge of an upright list and the lower edge of one that lies across, `inset` away from it.
void addScrollBar(ScrollView& list, float inset = 0, Colour = {174, 69, 13, 110});
