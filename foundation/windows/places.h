#pragma once

#include "engine/node.h"

// The middle of a node in its own coordinates, where its children are placed; or a little beside that.
inline Vec2 middleOf(const Node* node, Vec2 beside = {}) {
    return Vec2{node->size().width / 2, node->size().height / 2} + beside;
}
