#pragma once

#include "foundation/windows/window.h"

#include <vector>

class BoosterTile;
struct SoundSwitch;

// The break in a level: boosters can be switched on for the rest of it, music and sounds on and off; the player goes on
// or gives up.
class PauseScreen : public Window {
public:
    static constexpr int ownTag = 12325;

    PauseScreen();

private:
    void addBoosters();
    void addSwitch(const char* caption, float y, const SoundSwitch&);
    void addMoreGame();
    void tapBooster(BoosterTile*);
    void uncovered() override;
    void resume();

    std::vector<BoosterTile*> tiles_;
};
