#pragma once

#include "foundation/globals.h"

#include <array>

// Looks at what the player has. Whatever doesn't add up is a Fault.

void checkBalances();

// For each truck, by its id: what the player has achieved there, which nothing may take away.
struct Achieved {
    int open = 0;
    int reach = 0;
    int stars = 0;
    int upgrades = 0;
};
using Career = std::array<Achieved, lastTruck + 1>;
// Compares it with what it was, and brings it up to date.
void checkProgress(Career& known);
