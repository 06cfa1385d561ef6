#pragma once

#include "foundation/windows/ms_sprite.h"

#include <functional>

// The trolley of the aquarium: the items of an order jump into it, and it carries them there.
class Trolley : public MSSprite {
public:
    static constexpr float loading = 0.87f;  // seconds until an item has landed

    Trolley();

    void load(int kind, Vec2 from);
    // Leaves once it is loaded. At the order it is heard, and stands empty at home again.
    void driveTo(Vec2 order, std::function<void()> arrived);

private:
    void resetTrolly();
};
