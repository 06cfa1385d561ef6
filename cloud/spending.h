#pragma once

#include <map>
#include <string>

// What the player has spent and a balance from the cloud may not show: all that wasn't handed over yet, and all that
// was handed over after that balance was asked for.

void balancesWereAskedFor();
void balancesWereAnswered();
void forgetOpenReads();  // nobody will answer them
void balancesWereHandedOver();

std::map<std::string, int> spendingToSettle();  // by the key of the balance; only where there is any
