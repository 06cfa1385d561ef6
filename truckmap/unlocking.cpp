#include "truckmap/unlocking.h"

#include "engine/engine.h"
#include "foundation/globals.h"
#include "foundation/progress/trucks_progress.h"
#include "leveldata/keys.h"

#include <algorithm>
#include <utility>

namespace {

std::vector<int> withKitchen;

bool hasKitchen(int truck) { return std::ranges::find(withKitchen, truck) != withKitchen.end(); }
bool isLocked(int truck) { return hasKitchen(truck) && getTruckStatus(truck) != 1; }

}  // namespace

void setTrucksWithKitchen(std::vector<int> trucks) { withKitchen = std::move(trucks); }

TruckState getTruckState(int truck) {
    if (!hasKitchen(truck)) return TruckState::ComingSoon;
    if (!isLocked(truck)) return TruckState::Open;
    return *std::ranges::find_if(TruckSequence, isLocked) == truck ? TruckState::Next : TruckState::Locked;
}

int getKeysToOpen(int truck) {
    int keys = 0;
    for (const int before : TruckSequence) {
        if (before == truck) break;
        if (hasKitchen(before)) keys += getTruckLevels(before);
    }
    return keys;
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
                         [keys](int truck) { return isLocked(truck) && getKeysToOpen(truck) <= keys; });
    return trucks;
}

std::vector<int> openEarnedTrucks() {
    const OneFlush together;
    std::vector<int> trucks = earnedTrucks();
    for (const int truck : trucks) setTruckStatus(truck, 1);
    return trucks;
}
