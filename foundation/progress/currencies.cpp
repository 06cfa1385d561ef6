#include "foundation/progress/currencies.h"

#include "engine/engine.h"
#include "foundation/globals.h"
#include "foundation/progress/sums.h"
#include "foundation/progress/timers.h"

#include <algorithm>

namespace {

struct Currency {
    const char* balance;
    const char* offlineDelta;  // spent minus earned that the cloud has not heard of
};
constexpr Currency coins{"GameCoin", "GameCoinUpdateNew1"};
constexpr Currency diamonds{"GameDiamond", "GameDiamondUpdateNew1"};
constexpr Currency tools{"GameTools", "GameToolsUpdateNew1"};

constexpr auto hearts = "HGameHearts";

int balanceOf(const Currency& currency) { return std::max(settings().getInt(currency.balance), 0); }

// The delta keeps the full amount, also where the balance didn't cover it.
void change(const Currency& currency, long long amount) {
    settings().setInt(currency.balance, std::max(sumOf(balanceOf(currency), amount), 0));
    settings().setInt(currency.offlineDelta, sumOf(settings().getInt(currency.offlineDelta), -amount));
    settings().flush();
    IsUpdateGDataBase = true;
}

void resetDelta(const Currency& currency) {
    settings().setInt(currency.offlineDelta, 0);
    settings().flush();
}

void changeHearts(long long amount) {
    settings().setInt(hearts, std::clamp(sumOf(getHearts(), amount), 0, mostHearts));
    settings().flush();
    IsUpdateGDataBase = true;
}

}  // namespace

int getCoin() { return balanceOf(coins); }
int getDiamond() { return balanceOf(diamonds); }
int getHearts() { return std::clamp(settings().getInt(hearts), 0, mostHearts); }

void INCCoin(int n) { change(coins, n); }
void INCDiamond(int n) { change(diamonds, n); }
void INCTools(int n) { change(tools, n); }
void INCHearts(int n) { changeHearts(n); }

void DECCoin(int n) { change(coins, -1LL * n); }
void DECDiamond(int n) { change(diamonds, -1LL * n); }
void DECTools(int n) { change(tools, -1LL * n); }

void DECHearts(int n, bool forced) {
    if (hasUnlimitedHearts() && !forced) return;
    const OneFlush together;
    if (getHearts() == mostHearts) SaveTimeCommon(heartRefillSlot);
    changeHearts(-1LL * n);
}

int getPurchaseCoin() { return settings().getInt(coins.offlineDelta); }
int getPurchaseDiamond() { return settings().getInt(diamonds.offlineDelta); }
int getPurchaseTools() { return settings().getInt(tools.offlineDelta); }
void ResetPurchaseCoin() { resetDelta(coins); }
void ResetPurchaseDiamond() { resetDelta(diamonds); }
void ResetPurchaseTools() { resetDelta(tools); }

void forgetOfflineEarnings() {
    for (const Currency& currency : {coins, diamonds, tools}) {
        if (settings().getInt(currency.offlineDelta) < 0) resetDelta(currency);
    }
}

void forgetOfflineSpending() {
    for (const Currency& currency : {coins, diamonds, tools}) {
        if (settings().getInt(currency.offlineDelta) > 0) resetDelta(currency);
    }
}
