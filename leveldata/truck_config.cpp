/*
 * Answers questions about one truck from its tables and the player's saved progress. Set-up first
 * saves unlock levels and marks everything as not owned on a first visit, then gives what the
 * reached level brings, then copies the saved levels into the item table. Level rows are parsed
 * when a level is first asked about and kept from then on. Goals, timing and orders go out through
 * globals, while the other answers are returned.
 */
#include "leveldata/truck_config.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/globals.h"
#include "foundation/progress/items.h"
#include "foundation/progress/trucks_progress.h"
#include "leveldata/goals.h"

#include <algorithm>

namespace {

constexpr int levelsPerStation = 10;

// The digit of a level; 0 for one that the truck doesn't have.
int markOf(std::string_view marks, int level) {
    if (level < 1) return 0;
    // Level 10 reads index 9 and level 11 reads index 11, because index 10 holds the blank.
    const auto at = static_cast<std::size_t>(level - 1 + (level - 1) / 10);  // a blank after every ten
    return at < marks.size() ? marks[at] - '0' : 0;
}

// The price of one dish in coins. A row without its own price pays 10, or nothing extra where the
// goal itself is in coins.
int dishPays(const LevelRow& row) {
    if (row.dishPays > 0) return row.dishPays;
    return row.target == Goal::Coins ? 0 : 10;
}

}  // namespace

TruckConfig::TruckConfig(int truck, TruckTables tables) : truck_(truck), tables_(std::move(tables)) {}

// Ids are positions in the list, so 12 items with 2 unowned give 9. Without items the result is
// negative and loops up to it don't run.
int TruckConfig::lastItem() const { return static_cast<int>(tables_.items.size()) - tables_.unownedItems - 1; }

int TruckConfig::lastDish() const { return firstDish + static_cast<int>(tables_.dishes.size()) - 1; }

std::vector<int> TruckConfig::ownableIds() const {
    std::vector<int> ids;
    for (int id = 0; id <= lastItem(); ++id) ids.push_back(id);
    for (int id = firstDish; id <= lastDish(); ++id) ids.push_back(id);
    return ids;
}

void TruckConfig::setCommonConfig() {
    if (!hasKitchen()) return;
    const OneFlush together;

    const auto visited = formatted("Truck_%d_InitOnce", truck_);
    // The flag keeps later visits from setting everything back to -1, which would take away what
    // the player owns.
    if (!settings().getBool(visited)) {
        for (const int id : ownableIds()) setItemLevel(truck_, id, -1);
        settings().setBool(visited, true);
    }

    const auto unlocksKnown = formatted("TruckItemUnlock_%d_InitOnce", truck_);
    // Trucks without unlockLevelsOnce save their unlock levels on every call, so a changed table
    // takes effect at the next visit. The others keep what the first visit saved.
    if (!tables_.unlockLevelsOnce || !settings().getBool(unlocksKnown)) {
        for (const auto& item : tables_.items) setItemUnlockLevel(truck_, item.id, item.unlockLevel);
        for (const auto& dish : tables_.dishes) setItemUnlockLevel(truck_, dish.id, dish.unlockLevel);
        if (tables_.unlockLevelsOnce) settings().setBool(unlocksKnown, true);
    }
    settings().flush();
}

void TruckConfig::everyInit() {
    const OneFlush together;
    const int reached = getReachLevel(truck_);
    for (const int id : ownableIds()) {
        // Below 1 means not owned. Testing this first keeps an item already improved to level 3
        // from falling back to 1.
        if (getItemUnlockLevel(truck_, id, 1) <= reached && getItemLevel(truck_, id) < 1) setItemLevel(truck_, id, 1);
    }
}

void TruckConfig::setItemConfig() { updateItemLevel(); }

void TruckConfig::updateItemLevel() {
    for (auto& item : tables_.items) item.level = getItemLevel(truck_, item.id);
}

const Item* TruckConfig::findItem(int id) const {
    // A negative id turns into a huge unsigned number, so the one comparison below rejects it
    // together with ids past the end.
    const auto at = static_cast<std::size_t>(id);
    return at < tables_.items.size() ? &tables_.items[at] : nullptr;
}

const Dish* TruckConfig::findDish(int id) const {
    const bool known = id >= firstDish && id <= lastDish();
    return known ? &tables_.dishes[static_cast<std::size_t>(id - firstDish)] : nullptr;
}

const Item& TruckConfig::getItemDetails(int id) const {
    // Static because a reference is returned, which has to outlive the call.
    static const Item nothing;
    if (const auto* item = findItem(id)) return *item;
    return hasKitchen() ? tables_.items.front() : nothing;
}

std::string TruckConfig::getItemName(int id) const {
    const auto* dish = findDish(id);
    const auto* item = findItem(id);
    const auto name = dish ? dish->name : item ? item->name : "";
    return name.empty() ? tables_.unknownName : name;
}

std::string TruckConfig::getImageName(int id) const {
    const auto* dish = findDish(id);
    const auto* item = findItem(id);
    return dish ? dish->picture : item ? item->picture : "";
}

std::vector<int> TruckConfig::getIngredients(int id, bool withPlate) const {
    const auto* dish = findDish(id);
    if (!dish) return {};
    auto items = dish->ingredients;
    // The plate goes in second place: {4, 7} with plate 2 becomes {4, 2, 7}. This relies on a dish
    // with a plate having at least one ingredient.
    if (withPlate && dish->plate >= 0) items.insert(items.begin() + 1, dish->plate);
    return items;
}

const LevelRow* TruckConfig::findRow(int level, int subLevel) {
    // The returned pointer leads into rows_, which is filled only while it is empty, so it stays
    // good once a row has been found.
    if (rows_.empty()) rows_ = readLevelRows(tables_.levels);
    const auto row = std::find_if(rows_.begin(), rows_.end(),
                                  [&](const LevelRow& r) { return r.level == level && r.subLevel == subLevel; });
    return row == rows_.end() ? nullptr : &*row;
}

void TruckConfig::setLevelTarget(int level, int subLevel) {
    LevelGoalType.clear();
    LevelGoalValue.clear();
    Multiplier = 0;
    if (const auto* row = findRow(level, subLevel)) {
        // Types and values match by position: target with amount, limit with most. A restriction
        // is a third type without a value, so the two lists can differ in length.
        LevelGoalType = {row->target, row->limit};
        if (row->restriction >= 0) LevelGoalType.push_back(row->restriction);
        LevelGoalValue = {row->amount, row->most};
        Multiplier = dishPays(*row);
        CustWaitTime = row->wait;
        NextCustTime = row->next;
        FCustSpawn = row->first;
    }
    // These defaults catch rows that leave a time at 0 or less.
    if (CustWaitTime <= 0) CustWaitTime = 20;
    if (NextCustTime <= 0) NextCustTime = 3;
    if (FCustSpawn <= 0) FCustSpawn = 2;
}

void TruckConfig::generateOrders(int level, int subLevel) {
    for (auto& order : CustOrder) order.clear();
    if (const auto* row = findRow(level, subLevel)) {
        // Orders beyond the slots of CustOrder are dropped; slots beyond the row's orders stay
        // empty from the clearing above.
        const auto count = std::min(row->orders.size(), CustOrder.size());
        std::copy_n(row->orders.begin(), count, CustOrder.begin());
    }
}

int TruckConfig::chefsGoal(int level) {
    const LevelRow* const row = findRow(level, 3);
    if (!row) return 10;
    // Goals that aren't in coins are converted: 12 dishes at the default price of 10 make 120.
    return row->target == Goal::Coins ? row->amount : row->amount * dishPays(*row);
}

int TruckConfig::getKeyIndex(int level) const { return markOf(tables_.keys, level); }

int TruckConfig::ExtraShiftIndex(int level) const { return markOf(tables_.extraShifts, level); }

int TruckConfig::getHardLevelIndex(int level) const { return markOf(tables_.hardLevels, level); }

std::vector<int> TruckConfig::getKeyStations() const {
    if (!tables_.keyStations.empty()) return tables_.keyStations;
    std::vector<int> stations;
    // Only full blocks of ten get a station. With 35 levels and 80 levels before this truck, the
    // stations are 90, 100 and 110.
    for (int level = levelsPerStation; level <= getTruckLevels(truck_); level += levelsPerStation)
        stations.push_back(getLevelNumPref(truck_) + level);
    return stations;
}
