/*
 * Opens the kitchen scene that belongs to a truck number, and can start a chosen level directly.
 * One table maps numbers to scene makers, and the functions below go through it. tryLevel()
 * prepares the game's global state before it asks for the scene.
 */
#include "trucks/truck_scenes.h"

#include "engine/engine.h"
#include "foundation/globals.h"
#include "foundation/items.h"
#include "foundation/trucks_progress.h"
#include "leveldata/trucks.h"
#include "trucks/t01_winter/t1_winter.h"

#include <algorithm>
#include <map>

namespace {
using Maker = std::unique_ptr<Scene> (*)();

const std::map<int, Maker>& kitchens() {
    static const std::map<int, Maker> makers = {
        {35, T1_Winter::createScene},
    };
    return makers;
}
}  // namespace

std::vector<int> trucksWithKitchen() {
    std::vector<int> trucks;
    for (const auto& [truck, maker] : kitchens()) trucks.push_back(truck);
    return trucks;
}

std::unique_ptr<Scene> createTruckScene(int truck) {
    const auto maker = kitchens().find(truck);
    // A number that is not in the table gives a null pointer, which callers have to expect, also
    // from tryLevel().
    return maker == kitchens().end() ? nullptr : maker->second();
}

std::unique_ptr<Scene> tryLevel(int truck, int level, int subLevel, int itemLevel) {
    // Named so that it lasts until the function returns; an unnamed object would be gone at once.
    const OneFlush together;
    RunningTruck = truck;
    WhichLevel = level;
    WhichSubLevel = subLevel;
    setTruckStatus(truck, 1);
    setReachLevel(truck, level);
    CMNCfgOnLevelScreen(truck);
    for (int item = ItemStart; item <= ItemEnd; ++item) {
        const int highest = static_cast<int>(CMNGetItemDetails(item).upgradeCost.size());
        // Items at level 0 stay as they are. The others are held to the levels they have: asking
        // for 3 where there are two costs gives 2. std::clamp needs at least one cost here.
        if (getItemLevel(truck, item) > 0) setItemLevel(truck, item, std::clamp(itemLevel, 1, highest));
    }
    CMNUpdateItemLevel();
    GenerateOrderAndTargetGlobal(truck, level, subLevel);
    return createTruckScene(truck);
}
