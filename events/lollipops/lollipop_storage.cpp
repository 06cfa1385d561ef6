/*
 * Keeps one number in the settings, the storage level, and derives capacity, room, stock text and
 * upgrade price from it. Reading and writing share one clamp, so a stored value below 1 counts as
 * level 1.
 */
#include "events/lollipops/lollipop_storage.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"

#include <algorithm>

namespace {

constexpr auto levelKey = "HCandyStorage";

int possible(long long level) {
    constexpr long long highest = 1'000'000;  // far beyond what anybody can pay for
    return static_cast<int>(std::clamp(level, 1LL, highest));
}

// Both steps arrive as long long, so a huge one is clamped instead of overflowing an int.
void changeLevel(long long by) {
    settings().setInt(levelKey, possible(getHowManyTimeUpgradeCandyStorage() + by));
    settings().flush();
    IsUpdateGDataBase = true;
}

}  // namespace

int getHowManyTimeUpgradeCandyStorage() { return possible(settings().getInt(levelKey)); }
int getCandyStorage() { return lollipopsPerLevel * getHowManyTimeUpgradeCandyStorage(); }
int lollipopRoom() { return std::max(getCandyStorage() - getBooster(booster::lollipop), 0); }
std::string lollipopStockText() { return formatted("%d / %d", getBooster(booster::lollipop), getCandyStorage()); }
// At level 3 the storage holds 15 and the next level costs 150.
int getCandyUpgradeDiamond() { return 50 * getHowManyTimeUpgradeCandyStorage(); }
void INCCandyStorage(int levels) { changeLevel(levels); }
void DECCandyStorage(int levels) { changeLevel(-1LL * levels); }
