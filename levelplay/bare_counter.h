#pragma once

#include "levelplay/play_scene.h"

#include <vector>

class MSSprite;

// A counter without a kitchen: each dish of the running truck stands ready on a plate that is never empty, and a tap
// serves it. Here levels can be tried out.
class BareCounter : public PlayScene {
public:
    static std::unique_ptr<Scene> createScene();
    BareCounter();

    void checkForHint() override;

    MSSprite* plate(int dish) const;  // null for a dish that the truck doesn't have

private:
    void tapped(Vec2 at);

    std::vector<MSSprite*> plates_;
};
