/*
 * Routes questions about trucks to the right configuration by truck number. Each truck enters a
 * function in a map, and a lookup calls it to reach the configuration. Some callers need an answer
 * in every case and fall back to the first truck; others do nothing for an unknown number, so that
 * globals aren't filled from the wrong truck. Preparing a truck also sets the global item and
 * recipe ranges and gives the rival chef scores.
 */
#include "leveldata/trucks.h"

#include "engine/engine.h"
#include "engine/random.h"
#include "engine/system.h"
#include "foundation/globals.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/translation.h"
#include "foundation/upward.h"
#include "leveldata/keys.h"
#include "leveldata/ptglv.h"
#include "leveldata/truck_config.h"

#include <algorithm>
#include <map>

namespace {

constexpr int firstTruck = 35;

std::map<int, TruckConfig& (*)()>& entered() {
    // Made on first use, so trucks can enter during static initialisation, whatever order the
    // source files are initialised in.
    static std::map<int, TruckConfig& (*)()> trucks;
    return trucks;
}

TruckConfig* find(int truck) {
    const auto entry = entered().find(truck);
    return entry == entered().end() ? nullptr : &entry->second();
}

// Gives the rival chef, once, a score on every level of the truck: a little above its goal.
void setChefScore_NW_T(int truck, TruckConfig& config) {
    const auto given = formatted("ChefScoreForTruck2_%d", truck);
    if (settings().getBool(given)) return;
    for (int level = 1; level <= getTruckLevels(truck); ++level) {
        // A goal of 200 gives a score between 210 and 240, with the fraction cut off. All three
        // parts of the level get the same score.
        const int score = static_cast<int>(static_cast<float>(config.chefsGoal(level)) * randomBetween(1.05f, 1.2f));
        for (int subLevel = 1; subLevel <= 3; ++subLevel) {
            settings().setInt(formatted("%s_UDTruckScore_%d_%d_%d", ChefID.c_str(), truck, level, subLevel), score);
        }
    }
    // Set only after the loop, so a run that was broken off is done again in full.
    settings().setBool(given, true);
    settings().flush();
}

}  // namespace

void addTruck(int truck, TruckConfig& (*config)()) { entered()[truck] = config; }

TruckConfig& truckConfig(int truck) {
    // An empty truck, so that a reference can be returned even before any truck has entered.
    static TruckConfig none(firstTruck, {});
    if (auto* config = find(truck)) return *config;
    auto* first = find(firstTruck);
    return first ? *first : none;
}

int getTruckIndex(int truck) {
    const auto place = std::find(TruckSequence.begin(), TruckSequence.end(), truck);
    // An unknown truck gets 0, the same as the first in the sequence, so callers can't tell the
    // two apart.
    return place == TruckSequence.end() ? 0 : static_cast<int>(place - TruckSequence.begin());
}

int shownLevel(int level) { return getLevelNumPref(RunningTruck) + level; }

std::string getLevelTitle(int level, int subLevel) {
    return formatted("%s %d-%d", MultiLanguage("Level").c_str(), shownLevel(level), subLevel);
}

void CMNCfgOnLevelScreen(int truck) {
    // Comes before the lookup, so the results are cleared even when the truck is unknown.
    PTGLV::instance().resetAll();
    auto* config = find(truck);
    if (!config) return;
    // The order matters: everyInit compares against the unlock levels saved here, and
    // setItemConfig copies item levels that everyInit may just have raised.
    config->setCommonConfig();
    config->everyInit();
    config->setItemConfig();
    ItemStart = 0;
    // Both ranges include their ends.
    ItemEnd = config->lastItem();
    RecipeStart = TruckConfig::firstDish;
    RecipeEnd = config->lastDish();
    setChefScore_NW_T(truck, *config);
}

void CMNUpdateItemLevel() { truckConfig(RunningTruck).updateItemLevel(); }

const Item& CMNGetItemDetails(int item) { return truckConfig(RunningTruck).getItemDetails(item); }

const Item& CMNGetItemDetailsWithTruck(int item, int truck) { return truckConfig(truck).getItemDetails(item); }

std::string getItemName(int id) { return truckConfig(RunningTruck).getItemName(id); }

std::string getItemImageName(int id) { return truckConfig(RunningTruck).getImageName(id); }

std::vector<int> getIngredients(int dish, bool withPlate) {
    return truckConfig(RunningTruck).getIngredients(dish, withPlate);
}

int getActivityCoin(int dish) {
    int coins = 0;
    // The plate isn't asked for, so it adds nothing to the price unless it is listed as an
    // ingredient. An unknown dish has no ingredients and gives 0.
    for (const int item : getIngredients(dish)) coins += CMNGetItemDetails(item).price();
    return coins;
}

void CMNSetLevelTarget(int level, int subLevel) { truckConfig(RunningTruck).setLevelTarget(level, subLevel); }

void CMNSetLevelTargetForChef(int truck, int level) {
    if (auto* config = find(truck)) config->setLevelTarget(level, 3);
}

void GenerateOrderAndTargetGlobal(int truck, int level, int subLevel) {
    auto& config = truckConfig(truck);
    config.setLevelTarget(level, subLevel);
    config.generateOrders(level, subLevel);
}

int CMNGetKeyIndex(int level, int truck) { return truckConfig(truck).getKeyIndex(level); }

int getLevelKeyIndex(int truck, int level) { return CMNGetKeyIndex(level, truck); }

std::vector<int> CMNGetKeyStations(int truck) { return truckConfig(truck).getKeyStations(); }

int CMNGetExtraShiftIndex(int level) { return truckConfig(RunningTruck).ExtraShiftIndex(level); }

bool CMNGetExtraShiftEnable(int truck, int index) {
    const int before = getLevelNumPref(truck);
    int start = before;
    for (const int station : CMNGetKeyStations(truck)) {
        // Finds the block that holds the level. With 40 levels before the truck and stations at 50
        // and 60, index 53 falls between them, so global levels 51 to 60 are checked, which are
        // the truck's own 11 to 20.
        if (index >= start && index < station) {
            for (int level = start + 1; level <= station; ++level) {
                if (getNumberOfStar(truck, level - before) < 3) return false;
            }
            return true;
        }
        start = station;
    }
    // Reached for an index before the truck's first level or past its last station.
    return false;
}

bool isExtraShiftDue(int truck, int level) {
    return getNumberOfStar(truck, level) == 3 && truckConfig(truck).ExtraShiftIndex(level) > 0 &&
           CMNGetExtraShiftEnable(truck, getLevelNumPref(truck) + level - 1);
}

int CMNGetHardLevelIndex(int level) { return truckConfig(RunningTruck).getHardLevelIndex(level); }

void connectLevelData() { upward().atLaunch.push_back(checkKeyForOldUser); }
