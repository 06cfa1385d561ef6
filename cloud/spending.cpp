#include "cloud/spending.h"

#include "foundation/progress/balances.h"
#include "foundation/progress/sums.h"

#include <algorithm>

namespace {

int openReads = 0;
// Since the oldest of them. No answer outlasts the launch, and so this must not.
std::map<std::string, int> handedOver;

}  // namespace

void balancesWereAskedFor() {
    if (openReads++ == 0) handedOver.clear();
}

void balancesWereAnswered() { openReads = std::max(openReads - 1, 0); }
void forgetOpenReads() { openReads = 0; }

void balancesWereHandedOver() {
    handedOver = spendingToSettle();
    forgetOfflineSpending();
}

std::map<std::string, int> spendingToSettle() {
    std::map<std::string, int> all = handedOver;
    for (const auto& balance : allBalances()) {
        if (const int spent = deltaOf(balance); spent > 0) all[balance] = sumOf(all[balance], spent);
    }
    return all;
}
