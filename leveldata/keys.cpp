/*
 * Works out keys from stars and reached levels on each call and stores no count, so a change of
 * either shows at once. The sums over trucks, the choice of the next level and the conversion of
 * old progress all rest on hasKeyOfLevel. The conversion writes stars and reached levels first and
 * then counts the keys that these bring, to open further trucks.
 */
#include "leveldata/keys.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/app/truck_packs.h"
#include "foundation/globals.h"
#include "foundation/progress/items.h"
#include "foundation/progress/trucks_progress.h"
#include "leveldata/trucks.h"

#include <span>

namespace {

int keysOf(std::span<const int> trucks) {
    int keys = 0;
    for (const int truck : trucks) keys += getAchiveKeysOfTruck(truck);
    return keys;
}

// Has the same signature as lacksStars and isExtraShiftDue, so that getLevelToPlay can try them in
// one loop.
bool hidesKey(int truck, int level) { return !hasKeyOfLevel(truck, level); }

bool lacksStars(int truck, int level) { return getNumberOfStar(truck, level) < 3; }

void finishTruck(int truck) {
    CMNCfgOnLevelScreen(truck);
    for (int item = ItemStart; item <= ItemEnd; ++item) {
        setItemLevel(truck, item, CMNGetItemDetailsWithTruck(item, truck).highestLevel());
    }
    const int levels = getTruckLevels(truck);
    // The key index plus one is the lowest number of stars that gives the key: with index 1 a
    // level gets 2 stars, and the third is left to win.
    for (int level = 1; level <= levels; ++level) setNumberOfStar(truck, level, getLevelKeyIndex(truck, level) + 1);
    setReachLevel(truck, levels);
}

}  // namespace

bool hasKeyOfLevel(int truck, int level) { return getNumberOfStar(truck, level) > getLevelKeyIndex(truck, level); }

int getAchiveKeysOfTruck(int truck) {
    int keys = 0;
    const int reached = getReachLevel(truck);
    for (int level = 1; level <= reached; ++level) {
        if (hasKeyOfLevel(truck, level)) ++keys;
    }
    return keys;
}

int getAchiveKeysOfAllTruck() { return keysOf(TruckSequence); }

int getAchiveKeysUpToTruck(int truck) {
    // The truck itself counts, hence the 1: index 2 takes the first three trucks. The truck must
    // be in TruckSequence, as first() may not reach past its end.
    return keysOf(std::span(TruckSequence).first(static_cast<std::size_t>(getTruckIndex(truck)) + 1));
}

int getTotalKeysOfUnlockTruck() {
    int keys = 0;
    for (const int truck : TruckSequence) {
        // A level has one key to give, whether the player has reached it or not.
        if (getTruckStatus(truck) == 1) keys += getTruckLevels(truck);
    }
    return keys;
}

int getRequiredKeysToUnlock(int truck) { return getLevelNumPref(truck); }

int getLevelToPlay(int truck) {
    const int reached = getReachLevel(truck);
    if (getNumberOfStar(truck, reached) == 0) return reached;
    // One reason is tried on all levels before the next reason: a hidden key on level 7 wins over
    // a missing star on level 2.
    for (const auto isWorthIt : {hidesKey, lacksStars, isExtraShiftDue}) {
        for (int level = 1; level <= reached; ++level) {
            if (isWorthIt(truck, level)) return level;
        }
    }
    return reached;
}

void checkKeyForOldUser() {
    const OneFlush together;
    const bool isDue = settings().getInt("UserForRedesign5") == 1;
    // Set before the early return and before the work, so the conversion runs for one call at
    // most.
    settings().setInt("UserForRedesign5", 2);
    settings().flush();
    if (!isDue) return;

    for (const int truck : getRedesignTruckList()) {
        const std::string visited = formatted("CheckKeyMismatch3_%d", truck);
        if (getTruckStatus(truck) == 1 && settings().getInt(visited) != 1) finishTruck(truck);
        // A locked truck gets the mark as well, so this never finishes it later.
        settings().setInt(visited, 1);
    }

    // Counted after the loop above, because the finished trucks have just brought new keys.
    const int keys = getAchiveKeysOfAllTruck();
    for (const int truck : TruckSequence) {
        if (getTruckStatus(truck) != 1 && getRequiredKeysToUnlock(truck) <= keys) setTruckStatus(truck, 1);
    }
}
