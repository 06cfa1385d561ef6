#pragma once

#include "engine/node.h"

// The spinning wheel behind which the player waits. Nothing can be tapped until its owner removes it.
class FB_Loading : public Node {
public:
    static constexpr int building = 524685;  // its tag while lists are built
    static constexpr int fetching = 582582;  // and while the back end is awaited
    static constexpr int layer = 1000;
    static constexpr float patience = 10;  // seconds, for any answer of the back end

    FB_Loading();

    // Covers a window for these seconds; then it goes on.
    static Node* cover(Node& window, int tag, float seconds, std::function<void()> then);
};
