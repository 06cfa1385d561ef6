#pragma once

#include "foundation/windows/window.h"

class PickPlate_PAPopup;

// The end of a run that went well: all its gifts, and the button that makes them the player's.
class PickPlate_WinPopup : public Window {
public:
    explicit PickPlate_WinPopup(PickPlate_PAPopup& plates);

private:
    void enter() override;
};
