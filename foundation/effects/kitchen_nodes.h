#pragma once

class Node;

// Scales a sprite so that its longer side has this length.
void AdjustScale1(Node*, float length);
float getAdjustScale1(const Node*, float length);
