#pragma once

#include "engine/touch.h"

#include <functional>

class Node;

// Whether a point, in the coordinates of `space`, lies in the upright box around the target, seen or not.
bool isTapped(const Node* space, const Node* target, Vec2 point);
// Whether it is there, and neither it nor anything that carries it is hidden.
bool isInSight(const Node*);

// What tutorials know a picture or a button by; 0 for anything else.
int identityOf(const Node&);
// While a tutorial runs only the thing that its hand points at reacts.
bool checkForHintTap(int identity);

// How buttons hear fingers. One answers when the finger that came down on it is lifted from it: sliding away presses
// nothing, and no finger disturbs another. `buttonAt` finds the button at a place on the stage, or null.
TouchListener buttonTouches(std::function<Node*(Vec2 onStage)> buttonAt, std::function<void(Node&)> press);

// The squash that acknowledges a tap. A node that is moving is left alone.
void TapEffect(Node*, float delay = 0);

// No touch on the panel reaches what lies behind it, or only to drag that.
void keepTaps(Node& panel, bool letsDrag = false);
// For an overlay behind which the player waits: no touch, back key or typed letter gets past it.
void takeAllInput(Node&);
