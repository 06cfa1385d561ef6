/*
 * Stores the progress on the trucks in settings() and works out keys, unlocking and the chef's
 * scores from it. A key isn't stored: it is counted anew from a level's stars and the index that
 * upward() gives for that level. What has to be asked of a truck's configuration goes through
 * upward(), partly by way of globals, so those calls must come before the globals are read.
 * checkKeyForOldUser runs once for a marked player, and brings finished trucks, counted keys and
 * unlocked trucks into line with each other.
 */
#include "foundation/trucks_progress.h"

#include "engine/engine.h"
#include "engine/random.h"
#include "engine/system.h"
#include "foundation/globals.h"
#include "foundation/items.h"
#include "foundation/truck_packs.h"
#include "foundation/upward.h"

#include <algorithm>
#include <array>
#include <limits>
#include <span>

namespace {

// By truck id, from 1.
constexpr std::array levelsOfTrucks = {40, 30, 20, 30, 30, 40, 40, 30, 30, 30, 30, 30, 40, 30, 40, 40, 30, 30,
                                       30, 30, 30, 30, 40, 30, 30, 30, 30, 30, 30, 30, 30, 30, 30, 30, 10, 30};
// A truck's place in the array is its id minus 1, so a new truck goes at the end and lastTruck
// must rise with it.
static_assert(levelsOfTrucks.size() == lastTruck);

constexpr int mostStars = 4;  // the fourth is won in an extra shift

std::string statusKey(int truck) { return formatted("setTruckStatus_%d", truck); }
std::string reachKey(int truck) { return formatted("setReachLevel_%d", truck); }
std::string starKey(int truck, int level) { return formatted("Truck_%d_Level_%d", truck, level); }
std::string keyAnimationKey(int truck, int level) { return formatted("LevelKeyAnimState%d_%d", truck, level); }
// The owner is a std::string because the chef's scores put ChefID in front of "_UDTruckScore";
// truck 3, level 12, sub-level 2 then ends in "_3_12_2".
std::string scoreKey(const std::string& owner, int truck, int level, int subLevel) {
    return formatted("%s_%d_%d_%d", owner.c_str(), truck, level, subLevel);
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

int keysOf(std::span<const int> trucks) {
    int keys = 0;
    for (const int truck : trucks) keys += getAchiveKeysOfTruck(truck);
    return keys;
}

// Completes a truck as if it had been played through: highest item levels, a key on each level,
// and the last level reached. The truck is configured first, because ItemStart and ItemEnd are
// globals that don't name a truck.
void finishTruck(int truck) {
    upward().CMNCfgOnLevelScreen(truck);
    for (int item = ItemStart; item <= ItemEnd; ++item) {
        setItemLevel(truck, item, upward().highestItemLevel(truck, item));
    }
    const int levels = getTruckLevels(truck);
    for (int level = 1; level <= levels; ++level) {
        // One more than the key's index is the fewest stars that earn the key: index 1 needs 2
        // stars. A better result stays, since setNumberOfStar never lowers one.
        setNumberOfStar(truck, level, upward().getLevelKeyIndex(truck, level) + 1);
    }
    setReachLevel(truck, levels);
}

}  // namespace

int getTruckStatus(int truck) { return settings().getInt(statusKey(truck)) == 1 ? 1 : 0; }

void setTruckStatus(int truck, int status) {
    save(statusKey(truck), status);
    IsUpdateGDataBase = true;
}

int getTruckLevels(int truck) {
    // The check must come before the cast, as id 0 would turn into a huge index.
    return truck >= 1 && truck <= lastTruck ? levelsOfTrucks[static_cast<std::size_t>(truck - 1)] : 0;
}

int getReachLevel(int truck) {
    // An id outside the table has 0 levels, and so gives 0 and not 1.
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

int getAchiveKeysOfTruck(int truck) {
    int keys = 0;
    const int reached = getReachLevel(truck);
    // Stars above the reached level don't count. With key indexes 0, 1, 2 and stars 1, 1, 3 on
    // three reached levels, the first and third give a key, so 2.
    for (int level = 1; level <= reached; ++level) {
        if (getNumberOfStar(truck, level) > upward().getLevelKeyIndex(truck, level)) ++keys;
    }
    return keys;
}

int getAchiveKeysOfAllTruck() { return keysOf(TruckSequence); }

int getAchiveKeysUpToTruck(int truck) { return keysOf(trucksBefore(truck)) + getAchiveKeysOfTruck(truck); }

int getTotalKeysOfUnlockTruck() {
    int keys = 0;
    for (const int truck : TruckSequence) {
        // A level holds one key, so the number of levels is the most keys that the truck can give.
        if (getTruckStatus(truck) == 1) keys += getTruckLevels(truck);
    }
    return keys;
}

// As many keys as there are levels before it: after trucks with 40 and 30 levels it takes 70. The
// first in the order needs none.
int getRequiredKeysToUnlock(int truck) { return getLevelNumPref(truck); }

int getLevelNumPref(int truck) {
    int levels = 0;
    for (const int before : trucksBefore(truck)) levels += getTruckLevels(before);
    return levels;
}

int getEarlyUnlockDaimond(int truck) {
    const auto before = trucksBefore(truck);
    if (before.empty()) return 0;
    const int place = static_cast<int>(before.size());
    // With 20 levels on the truck before and four trucks ahead: 370 * 4 / 5 = 296, plus 45 * 3,
    // plus 50, makes 481.
    const int forLevels = (3 * getTruckLevels(before.back()) + 310) * 4 / 5;
    return forLevels + 45 * (place - 1) + (place > 2 ? 50 : 0);
}

void setChefScore_NW_T(int truck) {
    const OneFlush together;
    for (int level = 1; level <= getTruckLevels(truck); ++level) {
        // Has to come before the goal lists are read, which are globals for one level at a time.
        // Only the first goal counts, and 10 stands in when there is none.
        upward().CMNSetLevelTargetForChef(truck, level);
        double goal = 10;
        if (!LevelGoalType.empty() && !LevelGoalValue.empty()) {
            goal = LevelGoalValue[0];
            if (LevelGoalType[0] != 1) goal *= Multiplier;  // likes and dishes are worth coins
        }
        // Between 1.05 and 1.2, drawn once a level, so the three sub-levels get the same score. A
        // goal of 200 at the middle value 1.125 gives 225; fractions are cut off.
        const double better = 1.05 + 0.15 * random32() / std::numeric_limits<std::uint32_t>::max();
        for (int subLevel = 1; subLevel <= 3; ++subLevel) {
            save(scoreKey(ChefID + "_UDTruckScore", truck, level, subLevel), static_cast<int>(goal * better));
        }
    }
}

void checkKeyForOldUser() {
    const OneFlush together;
    // Read before the next line overwrites it with 2, which keeps the work below from being done
    // again on a later call.
    const bool isDue = settings().getInt("UserForRedesign5") == 1;
    save("UserForRedesign5", 2);
    if (!isDue) return;

    for (const int truck : getRedesignTruckList()) {
        const std::string visited = formatted("CheckKeyMismatch3_%d", truck);
        if (getTruckStatus(truck) == 1 && settings().getInt(visited) != 1) finishTruck(truck);
        // Locked trucks are marked too, without being finished, so they are passed over from then
        // on.
        save(visited, 1);
    }

    // Counted after the loop above, because finished trucks add keys. Unlocking adds none, so one
    // count serves for the whole loop below.
    const int keys = getAchiveKeysOfAllTruck();
    for (const int truck : TruckSequence) {
        if (getTruckStatus(truck) != 1 && getRequiredKeysToUnlock(truck) <= keys) setTruckStatus(truck, 1);
    }
}
