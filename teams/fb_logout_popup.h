#pragma once

#include "foundation/windows/window.h"

// Asks whether the player really wants to sign out.
class FBLogoutPopup : public Window {
public:
    FBLogoutPopup();

private:
    void logOut();
    void enter() override;
    float leave() override;
};
