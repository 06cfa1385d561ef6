#include "cloud/spending.h"

#include "foundation/progress/cloud_flags.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/sums.h"

#include <utility>

namespace {

// Since the oldest read that is under way. No answer outlasts the launch, and so this must not.
std::map<std::string, int> handedOver;

}  // namespace

void balancesWereAskedFor() {
    if (belongingsAskedFor++ == 0) handedOver.clear();
}

void balancesWereHandedOver() {
    handedOver = spendingToSettle();
    forgetOfflineSpending();
}

std::map<std::string, int> spendingToSettle() {
    std::map<std::string, int> all = handedOver;
    for (const auto& [balance, spent] :
         {std::pair{"GameCoin", getPurchaseCoin()}, std::pair{"GameDiamond", getPurchaseDiamond()},
          std::pair{"GameTools", getPurchaseTools()}}) {
        if (spent > 0) all[balance] = sumOf(all[balance], spent);
    }
    return all;
}
