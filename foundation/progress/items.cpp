/*
 * Saves, for each truck and item, the upgrade level and the truck level at which upgrades begin.
 * Only a change of the upgrade level marks the truck's data for the cloud.
 */
#include "foundation/progress/items.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/globals.h"
#include "foundation/progress/sums.h"

namespace {

std::string levelKey(int truck, int item) { return formatted("ItemLevel_%d_%d", truck, item); }
std::string unlockKey(int truck, int item) { return formatted("Item_%d_%d_Unlock_At", truck, item); }

}  // namespace

int getItemLevel(int truck, int item) { return settings().getInt(levelKey(truck, item)); }

void setItemLevel(int truck, int item, int level) {
    settings().setInt(levelKey(truck, item), level);
    settings().flush();
    IsUpdateTDataBase = true;
}

int getItemUnlockLevel(int truck, int item, int upgrade) {
    // Upgrades count from 1: with 4 saved, the first is offered at level 4 and the third at 4 + 3
    // * 2 = 10.
    return sumOf(settings().getInt(unlockKey(truck, item)), 3LL * (upgrade - 1));
}

void setItemUnlockLevel(int truck, int item, int level) {
    settings().setInt(unlockKey(truck, item), level);
    settings().flush();
}
