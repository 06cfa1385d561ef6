#pragma once

#include "engine/geometry.h"
#include "robot/life/diary.h"

#include <string>

// One player's life with the game, from a first start with nothing. The player sits down every morning and every
// evening, from the first of a month on. Each sitting is a launch of its own, in a process of its own; the progress,
// the cloud and the diary stay in a folder, and a life goes on from whatever that holds.
class Life {
public:
    static constexpr int sittingsPerDay = 2;

    explicit Life(std::string folder, Size screen = {1136, 640});

    // False when the player got stuck, which leaves "stuck.png" in the folder, or the game crashed.
    bool sitDown(int levels);

    Diary diary() const;
    int day() const;  // of the next sitting, from 1

private:
    bool launchAndPlay(int levels);
    int sittings() const;

    std::string folder_;
    Size screen_;
};
