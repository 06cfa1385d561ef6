#pragma once

// How far the player is on one level of the running truck.
struct LevelState {
    int level = 1;
    bool open = false;  // may be played
    bool next = false;  // the farthest one that is open, not won yet
    int stars = 0;
    bool key = false;
    bool hard = false;        // its last star is hard to win
    bool extraShift = false;  // it can be played once more, for coins

    int subLevel() const { return stars < 3 ? stars + 1 : 3; }
    bool givesKey() const;  // when it is won now
};

LevelState levelState(int level);
