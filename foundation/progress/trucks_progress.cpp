/*
 * Keeps progress on the trucks in settings(), under keys built from the truck, level and
 * sub-level. Setters write through save, and those for status, reach, stars and key animation also
 * raise a global update flag; the getters for reach, stars and scores bring the stored number into
 * range. Level counts come from truckRow, and the order in TruckSequence decides which trucks
 * count towards getLevelNumPref and the price of an early unlock.
 */
#include "foundation/progress/trucks_progress.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/globals.h"
#include "foundation/truck_table.h"

#include <algorithm>
#include <span>

namespace {

constexpr int mostStars = 4;  // the fourth is won in an extra shift

// These formats are the names under which progress is already stored, so changing one would lose
// what was saved under it.
std::string statusKey(int truck) { return formatted("setTruckStatus_%d", truck); }
std::string reachKey(int truck) { return formatted("setReachLevel_%d", truck); }
std::string starKey(int truck, int level) { return formatted("Truck_%d_Level_%d", truck, level); }
std::string keyAnimationKey(int truck, int level) { return formatted("LevelKeyAnimState%d_%d", truck, level); }
std::string scoreKey(const char* name, int truck, int level, int subLevel) {
    return formatted("%s_%d_%d_%d", name, truck, level, subLevel);
}

void save(const std::string& key, int value) {
    settings().setInt(key, value);
    settings().flush();
}

// The trucks that come before this one; none when it isn't in the order.
std::span<const int> trucksBefore(int truck) {
    const auto place = std::find(TruckSequence.begin(), TruckSequence.end(), truck);
    return {TruckSequence.begin(), place == TruckSequence.end() ? TruckSequence.begin() : place};
}

}  // namespace

int getTruckStatus(int truck) { return settings().getInt(statusKey(truck)) == 1 ? 1 : 0; }

void setTruckStatus(int truck, int status) {
    save(statusKey(truck), status);
    IsUpdateGDataBase = true;
}

int getTruckLevels(int truck) { return truckRow(truck).levels; }

int getReachLevel(int truck) {
    // Not std::clamp, because an id that isn't a truck's has 0 levels, and clamp needs its lower
    // bound to be no higher than the upper one. Here such an id simply gives 0.
    return std::min(std::max(settings().getInt(reachKey(truck)), 1), getTruckLevels(truck));
}

void setReachLevel(int truck, int level) {
    save(reachKey(truck), std::min(std::max(level, getReachLevel(truck)), getTruckLevels(truck)));
    IsUpdateTDataBase = true;
}

int getNumberOfStar(int truck, int level) { return std::clamp(settings().getInt(starKey(truck, level)), 0, mostStars); }

void setNumberOfStar(int truck, int level, int stars) {
    if (stars > getNumberOfStar(truck, level)) save(starKey(truck, level), stars);
    IsUpdateTDataBase = true;
}

int getTruckLevelScore(int truck, int level, int subLevel) {
    return std::max(settings().getInt(scoreKey("UDTruckScore", truck, level, subLevel)), 0);
}
void setTruckLevelScore(int truck, int level, int subLevel, int score) {
    save(scoreKey("UDTruckScore", truck, level, subLevel), score);
}
int getTruckLevelScoreNew(int truck, int level, int subLevel) {
    return std::max(settings().getInt(scoreKey("UDTruckScoreNew", truck, level, subLevel)), 0);
}
void setTruckLevelScoreNew(int truck, int level, int subLevel, int score) {
    save(scoreKey("UDTruckScoreNew", truck, level, subLevel), score);
}

int getIsKeyAnimDone(int truck, int level) { return settings().getInt(keyAnimationKey(truck, level)); }
void setKeyAnimDone(int truck, int level, int state) {
    save(keyAnimationKey(truck, level), state);
    IsUpdateTDataBase = true;
}

int getLevelNumPref(int truck) {
    int levels = 0;
    for (const int before : trucksBefore(truck)) levels += getTruckLevels(before);
    return levels;
}

int getEarlyUnlockDaimond(int truck) {
    const auto before = trucksBefore(truck);
    if (before.empty()) return 0;
    const int place = static_cast<int>(before.size());
    // With 30 levels on the truck before and three trucks ahead of this one: (90 + 310) * 4 / 5 =
    // 320, plus 45 * 2, plus 50 from the third place on, makes 460.
    const int forLevels = (3 * getTruckLevels(before.back()) + 310) * 4 / 5;
    return forLevels + 45 * (place - 1) + (place > 2 ? 50 : 0);
}
