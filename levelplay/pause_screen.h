#pragma once

#include "foundation/windows/window.h"

#include <vector>

class BoosterTile;

// The break in a level: boosters can be switched on for the rest of it, music and sounds on and off; the player goes on
// or gives up.
class PauseScreen : public Window {
public:
    static constexpr int ownTag = 12325;

    PauseScreen();

private:
    void addBoosters();
    // Turns a volume off and on again, and keeps that under the key.
    void addSwitch(const char* caption, float y, float& volume, const char* key, void (*setVolume)(float));
    void tapBooster(BoosterTile*);
    void uncovered() override;
    void resume();

    std::vector<BoosterTile*> tiles_;
};
