#pragma once

#include "foundation/windows/window.h"

// Opens a truck before the player has its keys, for diamonds.
class EarlyUnlock : public Window {
public:
    explicit EarlyUnlock(int truck);

private:
    void pay();

    int truck_;
    Node* payButton_;
};
