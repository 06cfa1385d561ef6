/*
 * Runs the events together with the real startup code, through the links that connectEvents()
 * makes between them. launch() repeats the start of the game, so a test can launch, move the clock
 * by a day and launch again to see what a new day resets. The other tests check daily task
 * counters, event timers, lollipop storage and achievements directly.
 */
#include "engine/system.h"
#include "events/achievements/achievements.h"
#include "events/connect_events.h"
#include "events/daily_tasks/daily_tasks.h"
#include "events/event_registry.h"
#include "foundation/app/startup.h"
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/timers.h"
#include "foundation/progress/trucks_progress.h"
#include "tests/support/game.h"

#include <climits>
#include <set>

namespace {

constexpr int day = 24 * 3600;

class Events : public GameTest {
protected:
    Events() {
        setWallClock([this] { return now; });
        connectEvents();
    }

    // The global flag is cleared first so that a second launch in one test goes through the
    // startup again, as a new process would.
    void launch() {
        LoadDefaultPlistOnce = false;
        InitDefaultConfiguration();
        LoadCommonPlists();
    }

    // Kinds are gathered in a set, so a size of 3 also proves that no two rows hold the same task.
    std::set<int> tasks() {
        std::set<int> kinds;
        for (int row = 0; row < 3; ++row) kinds.insert(engine.settings.getInt("DailyChallenge_" + std::to_string(row)));
        return kinds;
    }

    std::time_t now = 1'700'000'000;
};

TEST_F(Events, EveryDayBringsNewTasksAndFromTheSecondOnFreeHearts) {
    launch();
    EXPECT_EQ(tasks().size(), 3u);
    EXPECT_FALSE(getTimerStatus(dailyHeartsSlot));
    EXPECT_TRUE(isEventActive(4, true));

    // The same day: nothing is reset.
    addBooster(5000, 1);
    // Spending a booster counts for task kind 3, which is why its value is 1 after the second
    // launch. The booster is added first so that there is one to spend.
    decBooster(5000, 1);
    const auto todays = tasks();
    launch();
    EXPECT_EQ(getDailyChallangeValue(3), 1);
    EXPECT_EQ(tasks(), todays);
    EXPECT_FALSE(engine.settings.getBool("SpinWheelOpenSecondTime"));

    // A player with more than 25 levels may spin once more.
    setTruckStatus(3, 1);
    // The reach levels of the two trucks add up to 10 + 16 = 26, just over the limit of 25.
    setReachLevel(35, 10);
    setReachLevel(3, 16);
    launch();
    EXPECT_TRUE(engine.settings.getBool("SpinWheelOpenSecondTime"));

    now += day;
    engine.settings.setBool("FirstTimeComplet_1", true);
    launch();
    EXPECT_EQ(getDailyChallangeValue(3), 0);
    EXPECT_FALSE(engine.settings.getBool("FirstTimeComplet_1"));
    EXPECT_TRUE(getTimerStatus(dailyHeartsSlot));
    EXPECT_EQ(engine.settings.getInt("OfferPopupCounter"), 2);
    // The offer counter was 2 after the second day and goes back to 1 on the third, so it
    // alternates here and does not keep growing.
    now += day;
    launch();
    EXPECT_EQ(engine.settings.getInt("OfferPopupCounter"), 1);
}

TEST_F(Events, OnlyKnownTasksCountAndNeverTurnOver) {
    incDailyChallangeValue(0, INT_MAX);
    incDailyChallangeValue(0, 1);
    EXPECT_EQ(getDailyChallangeValue(0), INT_MAX);
    // -1 and task::kinds lie just outside the valid range. The braces turn the constant into an
    // int, so that both list elements have one type.
    for (const int unknown : {-1, int{task::kinds}}) {
        incDailyChallangeValue(unknown, 1);
        EXPECT_EQ(getDailyChallangeValue(unknown), 0);
    }
}

TEST_F(Events, ATimedEventIsActiveWhileItsSlotRuns) {
    for (const auto& [event, slot] : {std::pair{1, 20}, {2, 22}, {6, 23}, {7, 24}, {9, 25}}) {
        EXPECT_FALSE(isEventActive(event, false));
        setEventActive(event, true);
        EXPECT_TRUE(isEventActive(event, false));
        // With true as second argument the flag alone is not enough: the timer slot must be
        // running too. With false only the flag counts.
        EXPECT_FALSE(isEventActive(event, true));
        SaveTimeCommon(slot);
        EXPECT_TRUE(isEventActive(event, true));
    }
}

TEST_F(Events, LollipopsFitTheirStorageHoweverItIsSaved) {
    // Each level holds five lollipops, so level 4 has room for 20. A negative or unreadable level
    // counts as the first.
    for (const auto& [level, room] : {std::pair{"1", 5}, {"4", 20}, {"-5", 5}, {"soup", 5}}) {
        engine.settings.setString("HCandyStorage", level);
        // Lollipops from the turn before would take up room, so the counter is removed.
        engine.settings.forget("Power_Counter_5004");
        addBooster(5004, 100);
        EXPECT_EQ(getBooster(5004), room) << level;
    }
}

TEST_F(Events, AchievementsCountForTheRunningTruck) {
    struct Case {
        void (*done)();
        int times;
        int achievement;
        int percent;
    };
    const Case cases[] = {
        {addAchievementServeCustomer, 10, 0, 20},
        {addAchievementPrepareDish, 25, 10, 10},
        {addAchievementWatchAds, 6, 13, 100},
        {[] { addAchievementUseAllBoosters(5000); }, 2, 15, 25},
        {[] { addAchievementUseAllBoosters(5004); }, 1, 15, 50},
        {[] { addAchievementUseAllBoosters(5004); }, 1, 8, 20},
    };
    for (const auto& [done, times, achievement, percent] : cases) {
        for (int i = 0; i < times; ++i) done();
        EXPECT_EQ(getAchievementPercentage(achievement), percent) << achievement;
        RunningTruck = 3;
        EXPECT_EQ(getAchievementPercentage(achievement), 0);
        // Back to the truck that owns the counts, because the next case adds to them.
        RunningTruck = 35;
    }
}

}  // namespace
