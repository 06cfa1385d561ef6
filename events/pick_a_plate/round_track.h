#pragma once

#include "foundation/windows/ms_sprite.h"

#include <array>
#include <vector>

class ScrollView;

// The ladder of rounds beside the plates. Every fifth rung is a safe one.
class RoundTrack : public MSSprite {
public:
    RoundTrack();

    void showRound(int round);

private:
    ScrollView* view_;
    std::vector<MSSprite*> markers_;
    std::array<MSSprite*, 2> arrows_{};
};
