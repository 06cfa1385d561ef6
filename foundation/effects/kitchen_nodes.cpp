/*
 * Works out one factor for both axes, so proportions stay: 200 by 100 at length 50 gives 0.25.
 */
#include "foundation/effects/kitchen_nodes.h"

#include "engine/node.h"

#include <algorithm>

float getAdjustScale1(const Node* node, float length) {
    const float longer = std::max(node->size().width, node->size().height);
    // A node without a size gets 1, not a division by zero.
    return longer > 0 ? length / longer : 1;
}

void AdjustScale1(Node* node, float length) { node->setScale(getAdjustScale1(node, length)); }
