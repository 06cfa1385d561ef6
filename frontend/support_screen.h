#pragma once

#include "foundation/windows/window.h"

// Invites the player to the makers' chat group.
class SupportScreen : public Window {
public:
    SupportScreen();

private:
    void join();
};
