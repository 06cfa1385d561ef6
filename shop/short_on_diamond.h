#pragma once

#include "shop/free_pack_window.h"

// What the player is offered on leaving the store: two or three diamonds for a video, claimed in the next window.
class ShortOnDiamond : public FreePackWindow {
public:
    explicit ShortOnDiamond(int amount);

private:
    void handOver(int amount);
};
