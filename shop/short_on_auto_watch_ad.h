#pragma once

#include "shop/free_pack_window.h"

// A free pack that pays at once: 3 diamonds from the map's side panel, or 500 coins for a player who can't pay an
// upgrade. Whoever declines is taken to the levels.
class ShortOnAutoWatchAd : public FreePackWindow {
public:
    // Once in a run of the game, and only with a video to show.
    static bool offersCoins();

    explicit ShortOnAutoWatchAd(int item);

private:
    void earn(int item);
    float leave() override;
};
