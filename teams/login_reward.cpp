/*
 * Pays a one-time gift, guarded by a stored mark that is set along with the payment.
 */
#include "teams/login_reward.h"

#include "engine/engine.h"
#include "foundation/progress/currencies.h"

namespace {

constexpr auto paid = "UDFBLoginReward_";
constexpr auto due = "GiveLoginReward";

}  // namespace

bool isLoginRewardPaid() { return settings().getInt(paid) > 0; }

bool payLoginReward() {
    if (isLoginRewardPaid()) return false;
    const OneFlush together;
    settings().setInt(paid, 1);
    INCCoin(loginCoins);
    INCDiamond(loginDiamonds);
    return true;
}

bool CheckLoginReward() {
    if (!settings().getBool(due)) return false;
    const OneFlush together;
    // Cleared even when the reward turns out to be paid already, so one sign-in leads to one
    // check.
    settings().setBool(due, false);
    settings().flush();
    return payLoginReward();
}
