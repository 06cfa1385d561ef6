/*
 * Runs the week of daily rewards from a few values in the settings. startRewardDay opens one claim
 * on a new day, and claimToday uses it up, moves the count on and pays. The count goes back to
 * zero after a missed day or a full week.
 */
#include "shop/daily_reward.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "engine/trace.h"
#include "events/gifts.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/timers.h"

#include <algorithm>

const std::array<DayReward, 7> dayRewards{{
    {diamondsItem, 3, 1, 1, "PT2_Shop_Free_Task_ClaimDiamond.png"},
    {booster::noBurn, 2, 2, 1, "PT2_Shop_Free_Task_Claim_NoBurn.png"},
    {diamondsItem, 5, 2, 2, "PT2_Shop_Free_Task_ClaimDiamond.png"},
    {booster::instaCook, 3, 2, 2, "PT2_Shop_Free_Task_ClaimIsntaCooking.png"},
    {diamondsItem, 10, 2, 3, "PT2_Shop_Free_Task_ClaimDiamond.png"},
    {booster::instaServe, 5, 2, 3, "PT2_Shop_Free_Task_ClaimInstaServe.png"},
    {diamondsItem, 25, 3, 4, "PT2_Shop_Free_Task_ClaimDiamond.png"},
}};

namespace {

constexpr int week = std::tuple_size_v<decltype(dayRewards)>;
constexpr auto claimedKey = "CurrentAccessDay";
constexpr auto openKey = "ActiveDailyChallenge";
constexpr auto newDayKey = "ChangeDailyReward";
constexpr auto lastVisitKey = "PrevDaySaveDailyReward";

}  // namespace

void startRewardDay() {
    const OneFlush together;
    // Asked before isNewDay, which uses the same key and would make today the last time asked.
    const bool cameYesterday = wasLastAskedYesterday(newDayKey);
    if (!isNewDay(newDayKey)) return;
    const int today = localTime(wallClock()).tm_mday;
    traceLine("Previous :: %d current : %d", settings().getInt(lastVisitKey), today);
    // Coming is enough to keep the run: a day without a claim leaves the count as it was.
    if (!cameYesterday || claimedDays() == week) settings().setInt(claimedKey, 0);
    settings().setInt(lastVisitKey, today);
    settings().setBool(openKey, true);
    settings().flush();
}

int claimedDays() { return std::clamp(settings().getInt(claimedKey), 0, week); }
bool canClaimToday() { return settings().getBool(openKey); }
// After the seventh claim the count is 7 until the next new day, so the index is held at 6, the
// last in the table.
int rewardDay() { return std::min(claimedDays(), week - 1); }

void claimToday() {
    if (!canClaimToday()) return;
    const OneFlush together;
    const int day = rewardDay();
    // With two days claimed, this closes the claim, stores 3 and pays the entry at index 2. A
    // second call on the same day stops at the check above.
    settings().setBool(openKey, false);
    settings().setInt(claimedKey, day + 1);
    pay(dayRewards.at(static_cast<std::size_t>(day)));
}

void pay(const DayReward& reward) { grant({giftCodeOf(reward.item), reward.amount}); }
