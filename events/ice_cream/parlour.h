#pragma once

#include "engine/geometry.h"

class Node;

// The ice-cream parlour that both windows of the event show: its wall with the title, and in front of that the chef
// behind a counter with blinking lights.
void addParlourWall(Node*);
void addParlourCounter(Node*, Vec2 chefAt, bool chefMirrored);
