#pragma once

#include "foundation/windows/ms_sprite.h"

#include <array>

class CountBar;
class Text;

// Five levels of the lollipop storage side by side: what it holds now, and what the next upgrade makes of it.
class StorageLadder : public MSSprite {
public:
    StorageLadder();

    void showLevel(float seconds);

private:
    CountBar* next_;
    CountBar* now_;
    Node* marker_;
    std::array<Text*, 6> rungs_{};
};
