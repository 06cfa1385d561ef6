#pragma once

#include "engine/node.h"

#include <functional>

class Window;

// A button on the results whose video pays the level's coins a second time; `doubled` then shows the new sum. There is
// none without a video to show or without coins to double.
void offerDoubleCoins(Window& results, Node* parent, Vec2 at, int coins, std::function<void()> doubled);
