#pragma once

#include "trucks/standins/ware.h"

#include <span>

// How foods are arranged on a holder: the first one large in the middle, the others around it, so that no two of one
// dish share a spot.

struct Plated {
    const FoodLook* food;
    Marks marks;
};

// `bases` are the layers that go on the empty holder.
std::vector<Plated> plate(const Row& holder, Layers bases, std::span<const FoodLook>, Shape, Rect body);
