#pragma once

#include <string>
#include <vector>

// What the player earns and spends: coins, diamonds, tools and each kind of booster, by their keys in the settings.
// Beside every balance stands its delta: how much more was spent than earned since the cloud last heard of it. A merge
// takes that off the cloud's balance, or what was spent would come back.

std::vector<std::string> allBalances();

int balanceOf(const std::string& balance);
// Saved before it returns. No balance goes below nothing.
void changeBalance(const std::string& balance, long long amount);

std::string deltaKey(const std::string& balance);
int deltaOf(const std::string& balance);
void resetDelta(const std::string& balance);
// Each resets the deltas of one sign. A delta that is too high costs this device nothing, since the larger balance
// wins; one that is too low brings back what was spent.
void forgetOfflineEarnings();
void forgetOfflineSpending();
