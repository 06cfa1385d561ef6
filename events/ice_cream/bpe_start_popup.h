#pragma once

#include "foundation/windows/window.h"

// Invites the player to the ice-cream event. From Start on, customers bring flowers.
class BPE_StartPopup : public Window {
public:
    BPE_StartPopup();

private:
    void start();
};
