/*
 * Checks a truck's level table against its dishes, items and lessons and collects what it finds as
 * lines of text. levelFaults reads the rows, checks their number and order and hands each one to
 * rowFaults. That looks at the orders, the unlocked dishes and the tutorial, and then compares the
 * goal with the best possible result. For this, servedOrders lists the customers who can come and
 * dishPrice values their dishes. A fault doesn't end the check, so one run lists them all.
 */
#include "leveldata/level_check.h"

#include "engine/system.h"
#include "leveldata/goals.h"

#include <algorithm>

namespace {

constexpr int bestItemLevel = 9;  // past the end of every list
constexpr int comboDishes = 5;    // served in a row they bring
constexpr int comboCoins = 40;

const Dish* find(const TruckTables& tables, int id) {
    const auto dish =
        std::find_if(tables.dishes.begin(), tables.dishes.end(), [&](const Dish& d) { return d.id == id; });
    // Points into tables.dishes, so it holds only as long as that vector isn't changed; null for
    // an unknown id.
    return dish == tables.dishes.end() ? nullptr : &*dish;
}

// The level from which the player has the dish and all that goes into it.
int madeFrom(const TruckTables& tables, const Dish& dish) {
    int level = dish.unlockLevel;
    // The latest unlock decides: a dish of level 3 with an item of level 5 can be made from level
    // 5. An ingredient is an index into tables.items, and at() throws when it is out of range.
    for (const int item : dish.ingredients)
        level = std::max(level, tables.items.at(static_cast<std::size_t>(item)).unlockLevel);
    return level;
}

// The most that a skilled player with the best kitchen can get.
int bestResult(const TruckTables& tables, const LevelRow& row) {
    const auto orders = servedOrders(row);
    // Each customer counts as one like, however many dishes the order has.
    if (row.target == Goal::Likes) return static_cast<int>(orders.size());
    int dishes = 0;
    int coins = 0;
    for (const auto& order : orders) {
        for (const int id : order) {
            const auto* dish = find(tables, id);
            // Reckons a tip of one coin for each ingredient. An unknown dish brings no coins but
            // still counts as a dish.
            const int tip = dish ? static_cast<int>(dish->ingredients.size()) : 0;
            coins += dishPrice(tables, id, bestItemLevel) + tip;
            ++dishes;
        }
    }
    // Only full combos pay, by whole-number division: 12 dishes make 2 combos and 80 coins.
    return row.target == Goal::Dishes ? dishes : coins + dishes / comboDishes * comboCoins;
}

// Whether the customers that a tutorial serves ask for what it teaches.
bool opensWith(const std::vector<Order>& orders, const std::vector<Order>& taught) {
    // Takes the order by value because found dishes are erased from the copy. A dish wanted twice
    // must therefore be there twice; the sequence within an order doesn't matter.
    const auto holds = [](Order order, const Order& wanted) {
        return std::all_of(wanted.begin(), wanted.end(), [&](int dish) {
            const auto at = std::find(order.begin(), order.end(), dish);
            if (at == order.end()) return false;
            order.erase(at);
            return true;
        });
    };
    // The size is tested first, since std::equal reads as many orders as the tutorial has.
    return orders.size() >= taught.size() &&
           std::equal(taught.begin(), taught.end(), orders.begin(),
                      [&](const auto& wanted, const auto& order) { return holds(order, wanted); });
}

}  // namespace

bool needsHelp(const TruckTables& tables, int level, int subLevel) {
    return std::ranges::any_of(tables.needHelp,
                               [=](const auto& one) { return one.level == level && one.subLevel == subLevel; });
}

std::vector<Order> servedOrders(const LevelRow& row) {
    std::vector<Order> served;
    // Without orders the remainder below would divide by zero.
    if (row.orders.empty()) return served;
    int customers = row.most;
    if (row.limit == Goal::Seconds) {
        // Whoever comes in the last 4 seconds isn't counted. With 60 seconds, first 2 and next 5,
        // (56 - 2) / 5 gives 10 after the first, so 11 customers, or 12 above level 5. A limit too
        // short for this still gives one. A row with a time limit needs a next above 0.
        const float lastArrival = static_cast<float>(row.most) - 4;
        customers = 1 + static_cast<int>(std::max(0.0f, lastArrival - row.first) / row.next);
        if (row.level > 5) ++customers;  // from here on one comes at once, before the first
    }
    // The remainder starts the orders again: of 8 orders, the ninth customer gets the first.
    for (int k = 0; k < customers; ++k) served.push_back(row.orders[static_cast<std::size_t>(k) % row.orders.size()]);
    return served;
}

int dishPrice(const TruckTables& tables, int id, int itemLevel) {
    const auto* dish = find(tables, id);
    if (!dish) return 0;
    int coins = 0;
    // The ingredients must be valid indices here. Item::entry stops at the last entry, so a level
    // past the list gives the highest one, and an item without a coins list adds 0.
    for (const int item : dish->ingredients)
        coins += Item::entry(tables.items[static_cast<std::size_t>(item)].coins, itemLevel);
    return coins;
}

std::vector<std::string> rowFaults(const TruckTables& tables, const LevelRow& row) {
    std::vector<std::string> faults;
    const auto fault = [&](const std::string& text) {
        faults.push_back(formatted("%d.%d: ", row.level, row.subLevel) + text);
    };

    const int orders = static_cast<int>(row.orders.size());
    // Also shows when readOrders has left out an order that it couldn't read.
    if (orders != row.statedOrders) fault(formatted("%d orders, not %d", orders, row.statedOrders));

    // The first star has already opened the next level.
    const int reached = row.subLevel == 1 ? row.level : row.level + 1;
    for (const auto& order : row.orders) {
        if (order.size() > 3) fault("an order of more than three dishes");
        for (const int id : order) {
            const auto* dish = find(tables, id);
            if (!dish) fault(formatted("there is no dish %d", id));
            // In 5.2 a dish that comes with level 6 passes, in 5.1 it doesn't.
            if (dish && madeFrom(tables, *dish) > reached) fault(formatted("dish %d isn't unlocked", id));
        }
    }

    for (const auto& lesson : tables.lessons) {
        // A lesson concerns only the first sub-level of its level.
        const bool taughtHere = lesson.level == row.level && row.subLevel == 1;
        if (taughtHere && !opensWith(row.orders, readOrders(lesson.orders)))
            fault("the tutorial's dishes don't come first");
    }

    const int best = bestResult(tables, row);
    // Rows listed in needHelp may ask for more than this estimate.
    if (best < row.amount && !needsHelp(tables, row.level, row.subLevel))
        fault(formatted("asks for %d where %d is the most", row.amount, best));
    return faults;
}

std::vector<std::string> levelFaults(const TruckTables& tables, int levels) {
    std::vector<std::string> faults;
    const auto rows = readLevelRows(tables.levels);
    if (static_cast<int>(rows.size()) != levels * 3)
        faults.push_back(formatted("%zu rows for %d levels", rows.size(), levels));
    for (std::size_t k = 0; k < rows.size(); ++k) {
        const auto& row = rows[k];
        // Three rows make a level, so 5.2 belongs at index 4 * 3 + 2 - 1 = 13. One missing row
        // puts all later ones out of place.
        if ((row.level - 1) * 3 + row.subLevel - 1 != static_cast<int>(k))
            faults.push_back(formatted("%d.%d is out of place", row.level, row.subLevel));
        const auto more = rowFaults(tables, row);
        faults.insert(faults.end(), more.begin(), more.end());
    }
    return faults;
}
