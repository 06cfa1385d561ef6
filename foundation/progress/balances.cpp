/*
 * Keeps each balance in the settings as a pair, the amount and its delta. Changes go through
 * changeBalance, which moves the two in opposite directions and marks the belongings for the
 * cloud. The forget functions walk allBalances, so a balance left out of that list keeps its delta
 * there.
 */
#include "foundation/progress/balances.h"

#include "engine/engine.h"
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/sums.h"

#include <algorithm>

std::vector<std::string> allBalances() {
    std::vector<std::string> all{"GameCoin", "GameDiamond", "GameTools"};
    for (const int id : allBoosters) all.push_back(boosterBalance(id));
    return all;
}

// A negative saved number reads as 0.
int balanceOf(const std::string& balance) { return std::max(settings().getInt(balance), 0); }

// The delta keeps the full amount, also where the balance didn't cover it.
void changeBalance(const std::string& balance, long long amount) {
    // With 30 held, an amount of -50 leaves 0 here, while the delta below rises by 50. The balance
    // must be read before it is overwritten.
    settings().setInt(balance, std::max(sumOf(balanceOf(balance), amount), 0));
    settings().setInt(deltaKey(balance), sumOf(deltaOf(balance), -amount));
    settings().flush();
    IsUpdateGDataBase = true;
}

std::string deltaKey(const std::string& balance) { return balance + "UpdateNew1"; }

int deltaOf(const std::string& balance) { return settings().getInt(deltaKey(balance)); }

void resetDelta(const std::string& balance) {
    settings().setInt(deltaKey(balance), 0);
    settings().flush();
}

void forgetOfflineEarnings() {
    const OneFlush together;
    for (const auto& balance : allBalances()) {
        // Below zero means that more was earned than spent.
        if (deltaOf(balance) < 0) resetDelta(balance);
    }
}

void forgetOfflineSpending() {
    const OneFlush together;
    for (const auto& balance : allBalances()) {
        if (deltaOf(balance) > 0) resetDelta(balance);
    }
}
