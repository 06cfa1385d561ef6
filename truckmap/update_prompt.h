#pragma once

#include "foundation/windows/window.h"

// Tells the player that there is a newer version of the game. If the app says that the update is a must, it can't be
// closed.
class UpdatePrompt : public Window {
public:
    // Whether the app offers a newer version; once for each launch, unless the update is a must.
    static bool takeOccasion();

    UpdatePrompt();
};
