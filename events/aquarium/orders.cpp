/*
 * Keeps the aquarium's stock, served orders and gift target in the settings, and decides what an
 * order costs and when it brings a gift. Items won in a level wait in global counters until
 * creditLevelAquariumItems adds them to the stock, after which takeCreditedAquariumItems hands the
 * same counts out for display. Serving checks the stock, takes the items, counts the order and
 * grants a gift at the target.
 */
#include "events/aquarium/orders.h"

#include "engine/engine.h"
#include "engine/random.h"
#include "engine/system.h"
#include "events/event_registry.h"
#include "events/gift_box_draw.h"
#include "foundation/globals.h"
#include "foundation/progress/sums.h"

#include <algorithm>
#include <array>

namespace {

constexpr auto startedKey = "MEventStarted";
constexpr auto servedKey = "MEventOrdersServed";
constexpr auto targetKey = "MEventTotalOrders";
// Also the lowest target that MEventGetTotalOrder returns, so an unset key reads as 10.
constexpr int firstTarget = 10;

const std::vector<int> allKinds{1, 2, 3, 4, 5};
// The index is the combination's number and part of its picture's name. A kind stands at most once
// in a row, since the stock check asks only for one of each.
const std::array<std::vector<int>, aquariumCombinations> combinations{{
    {4},
    {3},
    {2},
    {2, 3},
    {3, 4},
    {2, 4},
    {2, 3, 4},
    {5},
    {1},
    {1, 3},
    {3, 5},
    {1, 5},
    {1, 3, 5},
}};

std::string keyOf(int kind) { return formatted("MEventItem%dValue", kind); }
bool inStock(int kind) { return MEventGetItemValue(kind) > 0; }

// True when this order reaches the target, which then doubles.
bool MEventINCOrdersServed() {
    const int served = sumOf(MEventGetOrdersServed(), 1);
    const int target = MEventGetTotalOrder();
    settings().setInt(servedKey, served);
    // The served count runs on. With target 10, the tenth order returns true and sets 20, so the
    // next gift takes ten more.
    if (served >= target) settings().setInt(targetKey, sumOf(target, target));
    settings().flush();
    return served >= target;
}

// Items that are left over stay, and nobody begins without a kind.
void MEventResetValues() {
    constexpr int startingStock = 2;
    settings().setInt(servedKey, 0);
    settings().setInt(targetKey, firstTarget);
    settings().setBool(startedKey, false);
    for (const int kind : allKinds) {
        // A kind at 0 is raised to 2, while a single leftover stays 1.
        if (!inStock(kind)) MEventINCItemValue(kind, startingStock);
    }
    settings().flush();
}

}  // namespace

bool isAquariumStarted() { return settings().getBool(startedKey); }

void startAquarium() {
    settings().setBool(startedKey, true);
    settings().flush();
}

int MEventGetItemValue(int kind) { return std::max(settings().getInt(keyOf(kind)), 0); }

void MEventINCItemValue(int kind, int items) {
    settings().setInt(keyOf(kind), std::max(sumOf(MEventGetItemValue(kind), items), 0));
    settings().flush();
}

void MEventDECItemValue(int kind) { MEventINCItemValue(kind, -1); }

bool hasEveryAquariumItem() { return std::ranges::all_of(allKinds, inStock); }

void creditLevelAquariumItems() {
    if (MEvent_UserScoreCounter < 1) return;
    const OneFlush together;
    for (const int kind : allKinds) MEventINCItemValue(kind, MEvent_UserItemCounter.at(static_cast<std::size_t>(kind)));
    // Clearing the sum makes a second call add nothing. The counts per kind stay for
    // takeCreditedAquariumItems.
    MEvent_UserScoreCounter = 0;
}

std::vector<int> takeCreditedAquariumItems() {
    if (MEvent_UserScoreCounter > 0) MEvent_UserItemCounter = {};  // crediting would have cleared their sum
    // Slot 0 is skipped because kinds begin at 1, so the first count returned is that of kind 1.
    const auto first = MEvent_UserItemCounter.begin() + 1;
    const std::vector<int> counts(first, first + aquariumKinds);
    MEvent_UserItemCounter = {};
    return counts;
}

int drawAquariumOrder() { return randomInt(0, aquariumCombinations - 1); }

const std::vector<int>& kindsOfOrder(int combination) { return combinations.at(static_cast<std::size_t>(combination)); }

// Works on a copy. Combination 6 wants 2, 3 and 4; with only 3 in stock, 2 and 4 come back.
std::vector<int> kindsMissingFor(int combination) {
    std::vector<int> kinds = kindsOfOrder(combination);
    std::erase_if(kinds, inStock);
    return kinds;
}

std::vector<Gift> serveAquariumOrder(int combination) {
    if (!kindsMissingFor(combination).empty()) return {};
    const OneFlush together;
    for (const int kind : kindsOfOrder(combination)) MEventDECItemValue(kind);
    return MEventINCOrdersServed() ? grantGiftBox(2, {}) : std::vector<Gift>{};
}

int MEventGetOrdersServed() { return std::max(settings().getInt(servedKey), 0); }
int MEventGetTotalOrder() { return std::max(settings().getInt(targetKey), firstTarget); }

void activateMEvent() { startEventIfDue(event::aquarium, MEventResetValues); }
