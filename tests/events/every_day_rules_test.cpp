/*
 * Tests what the player meets every day: tasks, happiness goals, lollipops, achievements and the
 * mystery box. Most tests bring something to completion, claim it more than once and then compare
 * what was paid. Payments are read from a copy of the saved settings, so a reward that only exists
 * in memory does not count. The seed is fixed and the clock follows a member that the tests move.
 */
#include "engine/random.h"
#include "engine/system.h"
#include "events/achievements/achievements.h"
#include "events/daily_tasks/daily_tasks.h"
#include "events/happiness/happiness_goals.h"
#include "events/lollipops/lollipop_maker.h"
#include "events/lollipops/lollipop_storage.h"
#include "events/mystery_box/mystery_gift.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/trucks_progress.h"
#include "tests/foundation/saved_game.h"

#include <set>

namespace {

class EveryDayRules : public SavedGame {
protected:
    EveryDayRules() {
        seedRandom(1);
        setWallClock([this] { return now; });
    }
    ~EveryDayRules() override { setWallClock({}); }

    // The coins and boosters that a launch would find.
    std::pair<int, int> paid() {
        // Both numbers come from one saved state. Boosters are added up over the ten ids, so a
        // test need not know which kind was given.
        const auto saved = afterKill();
        int boosters = 0;
        for (int id = 5000; id <= 5009; ++id) boosters += saved->getInt(formatted("Power_Counter_%d", id));
        return {saved->getInt("GameCoin"), boosters};
    }

    // The prizes are those of the kinds the rows hold at this moment, so a test that draws new
    // tasks must call this before the draw.
    static int prizeOf(std::initializer_list<int> rows) {
        int coins = 0;
        for (const int row : rows) coins += taskInRow(row).coins;
        return coins;
    }

    std::time_t now = 1'700'000'000;
};

TEST_F(EveryDayRules, ThreeTasksPayTheirCoinsAndWithTheThirdOneBooster) {
    for (int row = 0; const int kind : {0, 3, 5}) todaysTasks.setKind(row++, kind);
    EXPECT_FALSE(claimTask(0));
    EXPECT_FALSE(isDailyChallangeComplete());
    for (const int kind : {0, 3, 5}) incDailyChallangeValue(kind, 300);
    // 300 were counted, but progress stops at the target of 3.
    EXPECT_EQ(taskProgress(1), 3);

    // claimTask() returns true only for the claim that finishes the set, here row 1. Row 2 is
    // claimed twice, and the sum checked below shows that the second claim paid nothing.
    for (const int row : {2, 2, 0}) EXPECT_FALSE(claimTask(row));
    EXPECT_TRUE(isDailyChallangeComplete());
    EXPECT_TRUE(claimTask(1));
    EXPECT_FALSE(claimTask(1));
    EXPECT_EQ(paid(), std::pair(prizeOf({0, 1, 2}), 1));
    // False again once the three are claimed: the answer is true only while finished tasks still
    // wait for a claim.
    EXPECT_FALSE(isDailyChallangeComplete());
}

TEST_F(EveryDayRules, WhatIsFinishedCanBeClaimedUntilTheNextDraw) {
    CreateNewDailyChallange();
    for (int row = 0; const int kind : {0, 3, 5}) todaysTasks.setKind(row++, kind);
    for (const int kind : {0, 3, 5}) incDailyChallangeValue(kind, 300);
    const int coins = prizeOf({0, 1});
    claimTask(0);
    // A day passing does not take the finished tasks away, only the draw does. Row 1 is therefore
    // still paid, while row 2, left until after the draw, is lost and with it the booster for the
    // full set.
    now += 24 * 3600;
    claimTask(1);
    CreateNewDailyChallange();
    for (const int row : {0, 1, 2}) claimTask(row);
    EXPECT_EQ(paid(), std::pair(coins, 0));
}

TEST_F(EveryDayRules, ASwapBringsAnotherKindFromNothing) {
    todaysTasks.draw();
    for (int swap = 0; swap < 30; ++swap) {
        // Each kind gets some progress first, so a swapped-in task would show at least 1 if the
        // swap did not reset it.
        for (int kind = 0; kind < task::kinds; ++kind) incDailyChallangeValue(kind, 1);
        // The set includes the row about to change, so the new kind may neither repeat the old one
        // nor double another row.
        const std::set before{todaysTasks.kind(0), todaysTasks.kind(1), todaysTasks.kind(2)};
        RefreshDailyChallange(1);
        EXPECT_FALSE(before.contains(todaysTasks.kind(1)));
        EXPECT_EQ(taskProgress(1), 0);
    }
}

TEST_F(EveryDayRules, DamagedKindsStillNameATaskAndAGoal) {
    // One value lies below the range, and the two counts lie one past the last kind of their own
    // draw.
    for (const int kind : {-3, todaysTasks.kinds, todaysHappiness.kinds}) {
        todaysTasks.setKind(0, kind);
        todaysHappiness.setKind(0, kind);
        EXPECT_GT(taskInRow(0).target, 0);
        EXPECT_GT(happinessGoalInRow(0).seconds, 0);
    }
}

TEST_F(EveryDayRules, TheMakerStartsWithTheCollectAndALateVideoShortensNothing) {
    // Nothing is being made yet, so this video has no effect: the collect that follows gives five
    // lollipops and starts a full four hours.
    speedUpLollipops();
    collectLollipops();
    const auto saved = afterKill();
    EXPECT_EQ(saved->getInt("Power_Counter_5004"), 5);
    EXPECT_TRUE(saved->getBool("isTimerShow_4"));
    EXPECT_EQ(lollipopClock(), "04:00:00");

    INCCandyStorage(1);
    now += 61;
    speedUpLollipops();
    collectLollipops();
    // Four hours less 61 seconds are 03:58:59, and the video takes off two more hours. The collect
    // in between does nothing because the maker is still busy.
    EXPECT_EQ(lollipopClock(), "01:58:59");
    // The second storage level holds ten, and five lollipops are already in it.
    EXPECT_EQ(lollipopRoom(), 5);
    // Less than two hours were left, so the second video finishes the batch and the time does not
    // go below zero.
    speedUpLollipops();
    EXPECT_EQ(lollipopClock(), "Collect");

    // Taking off more levels than there are stops at the first, which holds five.
    DECCandyStorage(3);
    EXPECT_EQ(getCandyStorage(), 5);
}

TEST_F(EveryDayRules, AchievementsPayOnceAndAreListedByHowNearTheyAre) {
    for (int i = 0; i < 75; ++i) addAchievementServeCustomer();
    claimAchievement(0);
    claimAchievement(0);
    claimAchievement(2);
    EXPECT_EQ(afterKill()->getInt("GameDiamond"), 3);
    const std::vector<int> order = achievementsInOrder();
    EXPECT_EQ(std::vector(order.begin(), order.begin() + 6), (std::vector{1, 2, 3, 4, 5, 6}));
    // Achievement 0 is complete but already claimed, which puts it behind the unfinished ones.
    EXPECT_EQ(order.back(), 0);

    resetAllAchievement();
    addAchievementServeCustomer();
    // One customer of 50 is 2 percent. The reset also takes back the claim, so the achievement can
    // be earned again.
    EXPECT_EQ(getAchievementPercentage(0), 2);
    EXPECT_FALSE(isClaimed(RunningTruck, 0));
}

// Only the percentages are in the cloud.
TEST_F(EveryDayRules, AnotherPhoneGoesOnWithTheAchievements) {
    // Drops the plain counters and keeps the percentages. Counting must then go on from a number
    // worked out from the percentage.
    const auto changePhone = [this] {
        engine->settings.forget(formatted("addAchievementServeCustomer_%d", RunningTruck));
        for (int id = 5000; id <= 5009; ++id) engine->settings.forget(formatted("%d_BoosterUsed_%d", id, RunningTruck));
    };
    const auto serve = [](int customers) {
        for (int i = 0; i < customers; ++i) addAchievementServeCustomer();
    };
    for (const int customers : {1, 37, 90, 149, 251, 333}) {
        resetAllAchievement();
        serve(customers);
        changePhone();
        serve(10);
        for (int one = 0; one < 6; ++one) {
            // For a target of 50, 37 customers and ten more give 47, or 94 percent; 90 and ten
            // more are held at 100. A whole percentage cannot carry the exact count for larger
            // targets, hence the tolerance of 1.
            const int percent = std::min(100 * (customers + 10) / achievementGoal(one).target, 100);
            EXPECT_NEAR(getAchievementPercentage(one), percent, 1) << customers << ", " << one;
        }
    }

    for (const int id : {5000, 5004}) addAchievementUseAllBoosters(id);
    changePhone();
    // 5004 was used before the change, so it must not count as a third kind: the kinds stay at 50
    // percent. The number of uses still rises, to three of five.
    for (const auto& [booster, kinds, times] : {std::tuple{5004, 50, 60}, {5002, 75, 80}, {5003, 100, 100}}) {
        addAchievementUseAllBoosters(booster);
        EXPECT_EQ(getAchievementPercentage(15), kinds);
        EXPECT_EQ(getAchievementPercentage(6), times);
    }
}

TEST_F(EveryDayRules, TheMysteryBoxNeedsTheSecondTruckAndFifteenLevels) {
    settings().setInt("PlayedLevelForMystery", 15);
    EXPECT_FALSE(takeMysteryOccasion());
    setTruckStatus(3, 1);
    // The refusal above must have left the 15 levels in place, as they are not set again. Taking
    // the occasion sets them to 0 and saves that.
    EXPECT_TRUE(takeMysteryOccasion());
    EXPECT_EQ(afterKill()->getInt("PlayedLevelForMystery", -1), 0);
    settings().setInt("PlayedLevelForMystery", 14);
    EXPECT_FALSE(takeMysteryOccasion());
}

}  // namespace
