#pragma once

#include "engine/geometry.h"

class Node;

// A small card for the results of a level: how far today's three tasks have come.
Node* DailyTaskCreate(Node* parent, Vec2 at);
