#pragma once

#include "foundation/window.h"

#include <utility>
#include <vector>

// Tells the player that there is no connection, or that something else went wrong on the way.
class InternetError : public Window {
public:
    InternetError();

private:
    void enter() override;
    float leave() override;

    std::vector<std::pair<Node*, float>> entry_;  // when each part comes in
};
