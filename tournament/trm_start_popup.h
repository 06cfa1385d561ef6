#pragma once

#include "foundation/windows/window.h"

// Invites the player to the tournament of their league: what counts in it, how long it still runs, and Start.
class TRM_StartPopup : public Window {
public:
    TRM_StartPopup();

private:
    void enter() override;
    void start();
};
