#pragma once

#include "foundation/window.h"

#include <vector>

// The break in a level: boosters can be switched on for the rest of it, music and sounds on and off; the player goes on
// or gives up.
class PauseScreen : public Window {
public:
    static constexpr int ownTag = 12325;

    PauseScreen();

private:
    struct Tile {
        int booster;
        MSSprite* picture;
        MSSprite* tick;
    };

    void addBoosters();
    void addTile(int booster, Vec2 at);
    static void addCount(MSSprite* tile, int held);
    // Turns a volume off and on again, and keeps that under the key.
    void addSwitch(const char* caption, float y, float& volume, const char* key, void (*setVolume)(float));
    void tapBooster(const Tile&);
    void tellUnlockLevel(const Tile&);
    void resume();

    std::vector<Tile> tiles_;
};
