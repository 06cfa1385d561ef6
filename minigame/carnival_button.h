#pragma once

#include "foundation/windows/ms_sprite.h"

// The way to the food carnival, in the lower right corner of the map, with the time for which it stays. It is hidden
// while there is no carnival for this player, and after a level it opens the start popup by itself.
class CarnivalButton : public MSSprite {
public:
    CarnivalButton();

private:
    void openWhenFree();
};
