#pragma once

#include "engine/node.h"

class Hub;

// Fetches the pack of a truck that the player has tapped, one at a time, and tells on the map how that has ended.
class PackDownload : public Node {
public:
    static void ask(Hub& map, int truck);

    explicit PackDownload(Hub& map);
};
