#pragma once

#include "foundation/windows/window.h"

// Asks whether the player really wants to close the game.
class ExitGame : public Window {
public:
    ExitGame();

private:
    float leave() override;
};
