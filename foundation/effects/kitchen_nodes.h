#pragma once

#include <vector>

class MSSprite;
class Node;

// What a tap on a row of dishes takes: the preferred one if it is ready to be taken, else the first that is. With none
// ready, the preferred index again.
int getReadyItemIndex(const std::vector<MSSprite*>& slots, int preferred);

// Clears a plate or a station: hides the food on it and stops steam and smoke. What lasts (tag 101) is shown again, the
// tags 1209 and 12334 keep their looks.
void resetNode(MSSprite*, bool resetPosition, bool stopActions);

// The things on a plate hop one after the other, `step` seconds apart. What is named "NoJump" stays down.
void JumpAllChild(Node*, float step);  // leaves alone what is already moving
void JumpAllChildWithEffect(Node*, float step, float duration, float height);
// The plate hops with them, and all are squashed. What is named "ZeroDelay" hops together with the next one.
void JumpAllChildNew(Node*, float step);

// Scales a sprite so that its longer side has this length.
void AdjustScale1(Node*, float length);
float getAdjustScale1(const Node*, float length);
