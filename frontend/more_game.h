#pragma once

#include "engine/node.h"

class Window;

// The small panel beside the pause screen that leads to the makers' other games.
class moreGame : public Node {
public:
    explicit moreGame(Window& pauseScreen);
};
