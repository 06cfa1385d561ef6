/*
 * Gives each currency its own functions over a saved number. Coins, diamonds and tools are passed
 * on to the balances, which also keep their deltas. Hearts are handled here: they have no delta,
 * stay between 0 and mostHearts, and work with the refill timer.
 */
#include "foundation/progress/currencies.h"

#include "engine/engine.h"
#include "foundation/globals.h"
#include "foundation/progress/balances.h"
#include "foundation/progress/sums.h"
#include "foundation/progress/timers.h"

#include <algorithm>

namespace {

// The first three keys must match those in allBalances, or the deltas kept here would be missed
// when all are reset.
constexpr auto coins = "GameCoin";
constexpr auto diamonds = "GameDiamond";
constexpr auto tools = "GameTools";
constexpr auto hearts = "HGameHearts";

void changeHearts(long long amount) {
    settings().setInt(hearts, std::clamp(sumOf(getHearts(), amount), 0, mostHearts));
    settings().flush();
    IsUpdateGDataBase = true;
}

}  // namespace

int getCoin() { return balanceOf(coins); }
int getDiamond() { return balanceOf(diamonds); }
int getHearts() { return std::clamp(settings().getInt(hearts), 0, mostHearts); }

void INCCoin(int n) { changeBalance(coins, n); }
void INCDiamond(int n) { changeBalance(diamonds, n); }
void INCTools(int n) { changeBalance(tools, n); }
void INCHearts(int n) { changeHearts(n); }

void DECCoin(int n) { changeBalance(coins, -1LL * n); }
void DECDiamond(int n) { changeBalance(diamonds, -1LL * n); }
void DECTools(int n) { changeBalance(tools, -1LL * n); }

void DECHearts(int n, bool forced) {
    if (hasUnlimitedHearts() && !forced) return;
    const OneFlush together;
    // The refill clock starts only when a full set is broken into; going from 4 to 3 leaves a
    // running countdown alone. The check has to come before changeHearts, after which the set is
    // no longer full.
    if (getHearts() == mostHearts) SaveTimeCommon(heartRefillSlot);
    changeHearts(-1LL * n);
}

int getPurchaseCoin() { return deltaOf(coins); }
int getPurchaseDiamond() { return deltaOf(diamonds); }
int getPurchaseTools() { return deltaOf(tools); }
void ResetPurchaseCoin() { resetDelta(coins); }
void ResetPurchaseDiamond() { resetDelta(diamonds); }
void ResetPurchaseTools() { resetDelta(tools); }
