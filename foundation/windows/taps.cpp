#include "foundation/windows/taps.h"

#include "engine/node.h"
#include "foundation/effects/motions.h"

bool isTapped(const Node* space, const Node* target, Vec2 point) {
    if (!space || !target || !target->parent()) return false;
    return target->box().contains(target->parent()->ownPoint(space->worldPoint(point)));
}

void TapEffect(Node* node, float delay) {
    if (!node->moving()) node->run(seq(wait(delay), squash()));
}
