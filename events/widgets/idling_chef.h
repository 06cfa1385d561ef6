#pragma once

#include "engine/skeleton.h"

#include <string>

// The chef who keeps the player company in an event's window: standing, blinking, and cheering now and then.
class IdlingChef : public Skeleton {
public:
    explicit IdlingChef(Vec2 at, float scale = 1, bool mirrored = false);

    void clap();

private:
    void charRandomAnim();
    void playBoth(const std::string& first, const std::string& second, bool loopSecond = false);
};
