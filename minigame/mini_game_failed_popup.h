#pragma once

#include "foundation/windows/window.h"

// The carnival's clock has run out: how many were served, and the way back to another try.
class MiniGame_FailedPopup : public Window {
public:
    MiniGame_FailedPopup(int served, int customers);

private:
    void enter() override;
};
