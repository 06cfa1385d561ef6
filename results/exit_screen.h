#pragma once

#include "foundation/windows/window.h"

// Asks whether the player really wants to give up the level: it costs a heart.
class ExitScreen : public Window {
public:
    ExitScreen();

private:
    void quit();

    MSSprite* heart_;
};
