#pragma once

#include "foundation/windows/window.h"

// Invites the player to the aquarium. From Play on, customers bring its items.
class MEvent_StartPopup : public Window {
public:
    MEvent_StartPopup();

private:
    void enter() override;
    void start();
};
