#pragma once

#include "engine/node.h"

#include <functional>

// The short wait before a truck's levels open, while its progress comes from the cloud. When that fails or takes too
// long, the player goes on with what the device has.
class TruckFetch : public Layer {
public:
    // Asks for what hasn't been read since the sign-in: the truck's progress, and the scores of player and friends.
    // True when there is progress to wait for.
    static bool ask(int truck);

    TruckFetch(int truck, std::function<void()> then);
};
