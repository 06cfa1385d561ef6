#pragma once

#include "foundation/windows/window.h"

// Tells the player that there is no connection, or that something else went wrong on the way.
class InternetError : public Window {
public:
    InternetError();

private:
    void enter() override;
    float leave() override;
};
