#pragma once

#include "engine/node.h"

#include <functional>

// The short wait before a truck's levels open, while its progress comes from the cloud. When that fails or takes too
// long, the player goes on with what the device has.
class TruckFetch : public Layer {
public:
    // Asks for what hasn't been read: the truck's progress, and the scores of player and friends. Answers how long the
    // progress is worth waiting for, in seconds: on a bad line nobody waits for the same truck twice.
    static float ask(int truck);

    TruckFetch(int truck, float longest, std::function<void()> then);
};
