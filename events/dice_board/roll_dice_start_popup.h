#pragma once

#include "foundation/windows/window.h"

// Tells the player that they have tokens enough for a roll, and takes them to the board.
class RollDiceStartPopup : public Window {
public:
    RollDiceStartPopup();

private:
    void enter() override;
};
