#pragma once

#include "engine/node.h"

class Hub;

// Fetches the pack of a truck that the player has tapped, one at a time, and tells on the map how that has ended.
class PackDownload : public Node {
public:
    static void ask(Hub& map, int truck);
    // In every step, on any screen: the settings neither sync nor download while a request runs.
    static void follow();

    explicit PackDownload(Hub& map);
};
