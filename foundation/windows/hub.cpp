/*
 * Climbs from a node's parent to the nearest Hub above it; a Hub that is passed in isn't its own
 * answer.
 */
#include "foundation/windows/hub.h"

Hub* Hub::around(const Node& node) {
    for (Node* above = node.parent(); above; above = above->parent()) {
        if (auto* const hub = dynamic_cast<Hub*>(above)) return hub;
    }
    return nullptr;
}
