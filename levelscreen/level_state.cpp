/*
 * Gathers the saved progress of one level into a plain snapshot, which doesn't follow later
 * changes.
 */
#include "levelscreen/level_state.h"

#include "foundation/globals.h"
#include "foundation/progress/trucks_progress.h"
#include "leveldata/keys.h"
#include "leveldata/trucks.h"

namespace {
constexpr int hardMark = 3;
}

// Compares the stage to be played next with the key's index: with an index of 1 and one star,
// stage 2 gives the key, unless it is already owned.
bool LevelState::givesKey() const { return !key && subLevel() > getLevelKeyIndex(RunningTruck, level); }

LevelState levelState(int level) {
    const int reached = getReachLevel(RunningTruck);
    const int stars = getNumberOfStar(RunningTruck, level);
    return {
        .level = level,
        .open = level <= reached,
        .next = level == reached && stars == 0,
        .stars = stars,
        .key = hasKeyOfLevel(RunningTruck, level),
        .hard = stars == 2 && CMNGetHardLevelIndex(level) == hardMark,
        .extraShift = isExtraShiftDue(RunningTruck, level),
    };
}
