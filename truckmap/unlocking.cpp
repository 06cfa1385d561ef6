#include "truckmap/unlocking.h"

#include "engine/engine.h"
#include "foundation/globals.h"
#include "foundation/progress/trucks_progress.h"
#include "leveldata/keys.h"

#include <algorithm>
#include <utility>

namespace {

bool isLocked(int truck) { return getTruckStatus(truck) != 1; }

}  // namespace

TruckState getTruckState(int truck) {
    if (!isLocked(truck)) return TruckState::Open;
    return *std::ranges::find_if(TruckSequence, isLocked) == truck ? TruckState::Next : TruckState::Locked;
}

int getStarsOfTruck(int truck) {
    int stars = 0;
    for (int level = 1; level <= getTruckLevels(truck); ++level) stars += std::min(getNumberOfStar(truck, level), 3);
    return stars;
}

bool hasAllKeys(int truck) { return getAchiveKeysOfTruck(truck) == getTruckLevels(truck); }

std::vector<int> earnedTrucks() {
    const int keys = getAchiveKeysOfAllTruck();
    std::vector<int> trucks;
    std::ranges::copy_if(TruckSequence, std::back_inserter(trucks),
                         [keys](int truck) { return isLocked(truck) && getRequiredKeysToUnlock(truck) <= keys; });
    return trucks;
}

std::vector<int> openEarnedTrucks() {
    const OneFlush together;
    std::vector<int> trucks = earnedTrucks();
    for (const int truck : trucks) setTruckStatus(truck, 1);
    return trucks;
}
