/*
 * Works out from the saved statuses, stars and keys which trucks are open and which could be. Most
 * of it only reads; openEarnedTrucks() alone changes anything, by marking as open what
 * earnedTrucks() lists.
 */
#include "truckmap/unlocking.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/globals.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/translation.h"
#include "foundation/truck_table.h"
#include "leveldata/keys.h"
#include "leveldata/trucks.h"

#include <algorithm>
#include <utility>

namespace {

bool isLocked(int truck) { return getTruckStatus(truck) != 1; }

// The parts that bring the keys of won levels, as players read them: "3-2  5-3".
std::string partsWithKeys(int truck) {
    constexpr int most = 4;
    std::string parts;
    for (int level = 1, found = 0; level <= getReachLevel(truck) && found < most; ++level) {
        // Skips levels that aren't won yet and those whose key is already found.
        if (getNumberOfStar(truck, level) == 0 || hasKeyOfLevel(truck, level)) continue;
        if (found > 0) parts += "  ";
        // With 40 levels before this truck, key index 1 in its level 3 reads "43-2".
        parts += formatted("%d-%d", getLevelNumPref(truck) + level, getLevelKeyIndex(truck, level) + 1);
        ++found;
    }
    return parts;
}

}  // namespace

TruckState getTruckState(int truck) {
    if (!isLocked(truck)) return TruckState::Open;
    // The truck itself is locked here, so the search finds one as long as the truck is in
    // TruckSequence.
    return *std::ranges::find_if(TruckSequence, isLocked) == truck ? TruckState::Next : TruckState::Locked;
}

int getStarsOfTruck(int truck) {
    int stars = 0;
    // More than three stars count as three.
    for (int level = 1; level <= getTruckLevels(truck); ++level) stars += std::min(getNumberOfStar(truck, level), 3);
    return stars;
}

bool hasAllKeys(int truck) { return getAchiveKeysOfTruck(truck) == getTruckLevels(truck); }

std::string howToGetKeys() {
    for (const int truck : TruckSequence) {
        const std::string parts = partsWithKeys(truck);
        if (parts.empty()) continue;
        return MultiLanguage("Finish all Key levels to Complete the Food Truck !") + "\n" +
               MultiLanguage(getTruckName(truck)) + "\n" + parts;
    }
    return "Win levels to earn keys. Keys open new trucks!";
}

std::vector<int> earnedTrucks() {
    const int keys = getAchiveKeysOfAllTruck();
    std::vector<int> trucks;
    std::ranges::copy_if(TruckSequence, std::back_inserter(trucks),
                         [keys](int truck) { return isLocked(truck) && getRequiredKeysToUnlock(truck) <= keys; });
    return trucks;
}

std::vector<int> openEarnedTrucks() {
    const OneFlush together;
    // Taken before the statuses change, since afterwards none of these would count as locked.
    std::vector<int> trucks = earnedTrucks();
    for (const int truck : trucks) setTruckStatus(truck, 1);
    return trucks;
}
