/*
 * Plays the daily side of the game on the map: lollipops, achievements, tasks, happiness goals,
 * hearts, offers and the mystery box. Tests put the player into a state by writing settings or
 * calling the progress functions, enter the map, and then check which popup is in front and what
 * was paid. Entering the map again is what brings up the next waiting popup, so many tests call
 * enterAndLook several times in a row.
 */
#include "events/achievements/achievements.h"
#include "events/daily_tasks/daily_tasks.h"
#include "events/happiness/happiness_goals.h"
#include "events/lollipops/lollipop_maker.h"
#include "events/lollipops/lollipop_storage.h"
#include "events/lucky_spin/lucky_spin.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/items.h"
#include "foundation/progress/timers.h"
#include "foundation/windows/countdown.h"
#include "foundation/windows/pt_walkthrough.h"
#include "leveldata/progress.h"
#include "leveldata/truck_config.h"
#include "results/level_complete.h"
#include "robot/chef.h"
#include "shop/offer.h"
#include "shop/till.h"
#include "tests/game/event_map.h"
#include "trucks/kitchen/kitchen.h"

#include <set>

namespace {

class EveryDay : public EventMap {
protected:
    void enterAndLook(int trucks) {
        enterWithTutorial(trucks);
        pass(1);
    }
    // Writes the stored number directly, so a test can start from an exact balance without earning
    // it.
    static void hold(const char* key, int amount) { settings().setInt(key, amount); }
};

TEST_F(EveryDay, TheMakerFillsTheStorageAndTwoVideosEndItsWait) {
    enter(1);
    // Three are held and the maker offers 5, but the count ends at 5: only 2 are added, the number
    // that the popup shows.
    hold("Power_Counter_5004", 3);
    press("SideLollipop.png");
    press("Collect 5");
    EXPECT_TRUE(seeText("STORE") && seeText("2"));
    press("Collect", 0.4f);
    EXPECT_EQ(getBooster(booster::lollipop), 5);
    // Four hours. The wall clock stands still during pass, so the first video leaves exactly
    // 02:00:00 and the second leaves nothing.
    EXPECT_EQ(lollipopTimeLeft(), 14400);
    pass(1.5f);
    press("Speed up by 2 hrs", 2);
    EXPECT_TRUE(seeText("02:00:00"));
    press("Speed up by 2 hrs", 2);
    press("Collect 5");
    EXPECT_TRUE(seeText("Your storage is full. Please upgrade your storage limit."));
    EXPECT_EQ(lollipopTimeLeft(), 0);
}

TEST_F(EveryDay, DiamondsMakeTheStorageLarger) {
    enter(1);
    hold("HCandyStorage", 4);
    // One diamond short of the price; with exactly 200 the upgrade goes through and leaves 0.
    hold("GameDiamond", 199);
    press("SideLollipop.png");
    press("Lollipop Storage");
    press("Upgrade");
    EXPECT_TRUE(seeText("You do not have enough diamond."));
    press("NWRateClose.png");
    hold("GameDiamond", 200);
    press("Upgrade");
    EXPECT_EQ(getDiamond(), 0);
    EXPECT_EQ(getCandyStorage(), 25);
    for (const auto* const shown : {"250", "25", "45", "50"}) EXPECT_TRUE(find(Window::frontmost(), shown)) << shown;
}

TEST_F(EveryDay, TheFirstLollipopsAreFetchedOnTheMapAndTriedInALevel) {
    setReachLevel(35, 10);
    setReachLevel(3, 3);
    hold("Power_Counter_5004", 0);
    enterWithTutorial(2);
    EXPECT_EQ(followTutorial(), (std::vector{2013, 2012, 2027}));
    ASSERT_EQ(front(), popup::levels);
    press("Play");

    Kitchen* kitchen = nullptr;
    // The level's scene comes some time after the tap, so its children are searched again until a
    // Kitchen is among them, for at most 10 seconds.
    ASSERT_TRUE(passUntil(
        [&] {
            for (Node* const part : stage().scene()->childList())
                kitchen = kitchen ? kitchen : dynamic_cast<Kitchen*>(part);
            return kitchen != nullptr;
        },
        10));
    Chef chef(*kitchen);
    // Bounded to 400 turns, so a tutorial that gets stuck ends in a failed check below and not in
    // an endless loop.
    for (int turn = 0; turn < 400 && !seeText("Customer will get angry when patience is low!"); ++turn) {
        if (!tapText("Tap anywhere to continue")) chef.followHand();
        pass(0.3f);
    }
    pass(3);
    press("Tap anywhere to continue");
    EXPECT_TRUE(seeText("Give him a lollipop to increase their Patience."));
    press(getBoosterImage(booster::lollipop), 2);
    EXPECT_EQ(getBooster(booster::lollipop), 4);
    EXPECT_FALSE(isHintAvailable);
}

TEST_F(EveryDay, AReachedAchievementOpensItsListAndPaysOnce) {
    enter(2);
    // Customers are credited without naming a truck. The checks below rely on truck 3 being the
    // running one: its reward is claimed while that of truck 35 stays unclaimed.
    ASSERT_EQ(RunningTruck, 3);
    for (int i = 0; i < 50; ++i) addAchievementServeCustomer();
    enterAndLook(2);
    ASSERT_EQ(front(), popup::achievements);
    EXPECT_TRUE(seeText("Tap Here To Claim The Reward"));
    const int diamonds = getDiamond();
    // The position is kept because the text has changed to "Claimed" after the first tap. The
    // second tap lands on the same spot and must pay nothing, so the gain is 3 and not 6.
    const Vec2 claim = seeText("Claim")->worldPosition();
    for (int taps = 0; taps < 2; ++taps) {
        tapAt(claim);
        pass(1.2f);
    }
    EXPECT_EQ(getDiamond(), diamonds + 3);
    EXPECT_TRUE(seeText("Claimed"));
    EXPECT_FALSE(seeText("Tap Here To Claim The Reward"));
    EXPECT_FALSE(isClaimed(35, 0));
    press("UICommonCloseBTN.png");
    EXPECT_EQ(front(), popup::levels);
}

TEST_F(EveryDay, AnAchievementOpensItsListOnceAndATaskUntilItIsClaimed) {
    const auto serve = [](int customers) {
        for (int i = 0; i < customers; ++i) addAchievementServeCustomer();
    };
    // Enters the map once for each expected popup; 0 means that nothing opens.
    const auto expectInTurn = [this](std::initializer_list<int> popups) {
        for (const int next : popups) {
            enterAndLook(2);
            EXPECT_EQ(front(), next);
        }
    };
    enter(2);
    serve(50);
    todaysTasks.setKind(0, 0);
    incDailyChallangeValue(0, 50);
    hold("PlayedLevelForMystery", 15);
    // The achievement opens its list once although nobody claims it. The finished task comes back
    // at the next entry and holds up the mystery box until its reward is claimed.
    expectInTurn({popup::achievements, popup::dailyTasks, popup::dailyTasks});
    press("Claim");
    expectInTurn({popup::mysteryBox, 0});
    // Together with the first 50 this makes 75 customers, enough to open the list once more.
    serve(25);
    expectInTurn({popup::achievements, 0});
}

TEST_F(EveryDay, KitchenAchievementsMeasureTheTrucksOwnThings) {
    // takeStockOfTruck and getAchievementPercentage take no truck, so the truck has to be chosen
    // here first.
    RunningTruck = 2;
    setReachLevel(2, 5);
    takeStockOfTruck();
    EXPECT_EQ(getAchievementPercentage(18), 44);

    RunningTruck = 35;
    setReachLevel(35, 10);
    for (const int level : {1, 2, 3}) setNumberOfStar(35, level, 1);
    takeStockOfTruck();
    EXPECT_EQ(getAchievementPercentage(16), 100);
    EXPECT_EQ(getAchievementPercentage(19), 60);
    for (const auto& [level, percent] : {std::pair{2, 66}, {3, 100}}) {
        // Items differ in their highest level, so the wanted level is capped for each one.
        for (const Item& item : truckConfig(35).tables().items)
            setItemLevel(35, item.id, std::min(level, item.highestLevel()));
        takeStockOfTruck();
        EXPECT_EQ(getAchievementPercentage(17), percent);
    }
}

TEST_F(EveryDay, FinishedTasksOpenTheirPopupAndTheThirdItsGift) {
    // The row counts up along with the kinds: row 0 gets kind 0, row 1 kind 3 and row 2 kind 5.
    for (int row = 0; const int kind : {0, 3, 5}) todaysTasks.setKind(row++, kind);
    const int coins = getCoin() + taskInRow(0).coins + taskInRow(1).coins + taskInRow(2).coins;
    for (const int kind : {0, 3, 5}) {
        incDailyChallangeValue(kind, 300);
        enterAndLook(1);
        ASSERT_EQ(front(), popup::dailyTasks);
        press("Claim", 0.3f);
    }
    EXPECT_EQ(getCoin(), coins);
    // Noted before the gift popup is up. The list is the same after "Collect", so the gift was
    // already paid with the third claim and the popup only shows it.
    const std::vector<int> paid = belongings();
    pass(7);
    ASSERT_EQ(front(), popup::gift);
    press("Collect", 2);
    EXPECT_EQ(front(), popup::dailyTasks);
    EXPECT_EQ(belongings(), paid);
}

TEST_F(EveryDay, ADayBringsAnyTaskAndASwapOnlyWhatCanBeDone) {
    // Collects over 100 new days which kinds the daily draw brings and which ones a swap puts into
    // row 0. The draw has to show all kinds whatever the player has reached; only the swapped ones
    // are returned, as they depend on progress.
    const auto kindsInMonths = [this] {
        std::set<int> drawn, swapped;
        for (int days = 0; days < 100; ++days) {
            now += day;
            CreateNewDailyChallange();
            for (int row = 0; row < DailyRows::count; ++row) drawn.insert(todaysTasks.kind(row));
            // Has to follow the new day's draw, because it replaces the kind that the draw put
            // into row 0.
            RefreshDailyChallange(0);
            swapped.insert(todaysTasks.kind(0));
        }
        EXPECT_EQ(drawn.size(), task::kinds);
        return swapped;
    };
    enter(1);
    EXPECT_EQ(kindsInMonths(), (std::set<int>{task::customersServed, task::coinsEarned, task::dishesServed,
                                              task::comboCoins, task::tips}));

    setReachLevel(35, 10);
    setTruckStatus(3, 1);
    setReachLevel(3, 20);
    CMNCfgOnLevelScreen(3);
    EXPECT_EQ(kindsInMonths().size(), task::kinds);

    // With all items of both trucks at their highest level, a swap must no longer bring the
    // kitchen task.
    for (const int truck : {35, 3}) {
        for (const Item& item : truckConfig(truck).tables().items) setItemLevel(truck, item.id, item.highestLevel());
    }
    EXPECT_FALSE(kindsInMonths().contains(task::kitchenCoins));
}

TEST_F(EveryDay, OneSwapCostsDiamondsAndEveryOtherAVideo) {
    enter(1);
    // Swaps the task in the last row by tapping the given price and returns the diamonds spent.
    const auto swapLastRow = [this](int diamonds, const char* price) {
        hold("GameDiamond", diamonds);
        const int kind = todaysTasks.kind(2);
        press("SideTasks.png");
        press(price, 2.5f);
        EXPECT_NE(todaysTasks.kind(2), kind);
        EXPECT_TRUE(seeText(taskInRow(2).description));
        press("NWDCClose.png");
        return diamonds - getDiamond();
    };
    // With 4 diamonds the swap is offered for a video, with 5 it costs all 5. After that even 50
    // diamonds bring only the video, since the paid swap is used up.
    EXPECT_EQ(swapLastRow(4, "DLCWatchAd.png"), 0);
    EXPECT_EQ(swapLastRow(5, "NWDCRefreshDiamond.png"), 5);
    EXPECT_EQ(swapLastRow(50, "DLCWatchAd.png"), 0);
}

TEST_F(EveryDay, TheResultsShowHowFarTheTasksHaveCome) {
    enter(1);
    // Kind 1 counts coins, so the 120 of the finished level show up as its progress.
    todaysTasks.setKind(0, 1);
    stage().scene()->add(std::make_unique<LevelComplete>(LevelComplete::LevelValues(120)), 1000);
    pass(1);
    EXPECT_TRUE(seeText("120/3000"));
}

TEST_F(EveryDay, AHappinessGoalPaysOnlyWhenItIsWaitedOut) {
    enter(1);
    // With the other two rows done, row 0 is the only goal left, and at the end none is available.
    for (const int row : {1, 2}) todaysHappiness.markDone(row);
    todaysHappiness.setKind(0, 2);
    const int coins = getCoin();
    press("SideHappiness.png", 0.1f);
    EXPECT_EQ(followTutorial(), (std::vector{2011, 2014}));
    // That makes 10.5 seconds of waiting, which is still too short: closing now pays nothing. The
    // 11.1 seconds further down are enough.
    pass(7.5f);  // and three after the tutorial
    press("NWMultiClose.png", 2);
    EXPECT_EQ(getCoin(), coins);

    press("Ready", 11.1f);
    EXPECT_EQ(getCoin(), coins + 100);
    // The coins of the goal also count towards the daily task for coins.
    EXPECT_EQ(getDailyChallangeValue(1), 100);
    EXPECT_FALSE(seeText("Ready") || isHappinessGoalAvailable());
}

TEST_F(EveryDay, TheNextDayBeginsWithAnHourOfHeartsThatIsShownOnce) {
    now += day;
    CreateNewDailyChallange();
    enterAndLook(1);
    ASSERT_EQ(front(), popup::welcomeReward);
    pass(4);
    EXPECT_TRUE(seeText("60 Min"));
    press("Collect", 2);
    EXPECT_EQ(unlimitedHeartsLeft(), 3600);
    EXPECT_FALSE(getTimerStatus(unlimitedHeartsSlot));
    enterAndLook(1);
    EXPECT_EQ(front(), 0);

    now += day;
    CreateNewDailyChallange();
    // The hour runs from the start of the new day, not from the moment the player sees the popup,
    // so after 3600 seconds there is nothing left to show.
    now += 3600;
    enterAndLook(1);
    EXPECT_EQ(front(), 0) << "the hour is over";
}

TEST_F(EveryDay, AnOpenPopupStaysAsItIsAtMidnight) {
    // Stops one second before midnight, checks the countdown there, and then moves on to 59
    // seconds past midnight with the popup still open.
    const auto awaitMidnight = [this] {
        now += static_cast<int>(secondsToMidnight()) - 1;
        pass(0.3f);
        EXPECT_TRUE(seeText("00:00:01"));
        now += 60;
        pass(1.5f);
    };
    enter(2);
    todaysTasks.setKind(0, 0);
    incDailyChallangeValue(0, 50);
    press("SideTasks.png");
    awaitMidnight();
    EXPECT_TRUE(seeText("00:00:00")) << "the next launch brings others";
    press("Claim");
    EXPECT_TRUE(seeText("Claimed"));
    // Only now does the new day's set exist, and the countdown starts afresh: 24 hours less the 59
    // seconds already gone are 23:59:01.
    CreateNewDailyChallange();
    pass(0.3f);
    EXPECT_TRUE(seeText("23:59:01"));
    dropWindows();

    press("SideOffer.png");
    const std::string price = priceOf(todaysOffer());
    awaitMidnight();
    EXPECT_TRUE(seeText(price));
}

TEST_F(EveryDay, HeartsGrowBackDuringTheHourWithoutEnd) {
    hold("HGameHearts", 0);
    // Two half hours have gone by on the refill timer, so two hearts are back although the daily
    // hour without end is running.
    SaveTimeCommon(heartRefillSlot, 2 * 1800);
    SaveTimeCommon(dailyHeartsSlot);
    enter(1);
    EXPECT_TRUE(seeText("60:00"));
    EXPECT_EQ(getHearts(), 2);
}

TEST_F(EveryDay, TheMysteryBoxComesAfterTheOfferAndPaysWhenItOpens) {
    // Both counters are due at once; the offer takes the first entry and the box has to wait for
    // the next.
    hold("PlayedLevelForOffer", 15);
    hold("PlayedLevelForMystery", 15);
    enterAndLook(2);
    EXPECT_EQ(front(), popup::offer);
    enterAndLook(2);
    ASSERT_EQ(front(), popup::mysteryBox);
    const int diamonds = getDiamond(), coins = getCoin();
    press("NWRateClose.png");
    // Closing the box unclaimed also uses it up, so the counter has to be set again below.
    EXPECT_EQ(settings().getInt("PlayedLevelForMystery"), 0);

    hold("PlayedLevelForMystery", 15);
    enterAndLook(2);
    press("Claim", 1.5f);
    // Measured from before the first box, so a payment at its closing would show up here too. The
    // pair is diamonds and coins, and must be one of the four listed.
    const std::pair won{getDiamond() - diamonds, getCoin() - coins};
    EXPECT_TRUE((std::set<std::pair<int, int>>{{2, 250}, {3, 150}, {4, 150}, {2, 200}}.contains(won)));
    pass(2);
    EXPECT_TRUE(seeText(std::to_string(won.second)));
    stage().backKey();
    pass(2);
    EXPECT_EQ(front(), 0);
    // Opening and closing the box after the claim has not paid the coins a second time.
    EXPECT_EQ(getCoin(), coins + won.second);
}

}  // namespace
