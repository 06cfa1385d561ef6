#pragma once

#include "engine/geometry.h"

class Node;

// Whether a point, in the coordinates of `space`, lies in the upright box around the target, seen or not.
bool isTapped(const Node* space, const Node* target, Vec2 point);

// The squash that acknowledges a tap. A node that is moving is left alone.
void TapEffect(Node*, float delay = 0);
