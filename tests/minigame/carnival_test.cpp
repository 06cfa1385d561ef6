/*
 * Plays the carnival mini game from its start popup through its levels to the result windows, with
 * a wall clock that the tests move by hand. pass() drives the frames and the level's countdown,
 * while the wall clock moves when a test adds to its time, as it does to let a lock or a gift run
 * out. The level to play is a setting, so it has to be saved before the scene is created.
 */
#include "engine/system.h"
#include "events/event_registry.h"
#include "foundation/app/host_app.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/timers.h"
#include "foundation/standins/standins_ui.h"
#include "foundation/upward.h"
#include "foundation/windows/ms_sprite.h"
#include "minigame/carnival_progress.h"
#include "minigame/connect_minigame.h"
#include "minigame/mini_game_complete_popup.h"
#include "minigame/mini_game_failed_popup.h"
#include "minigame/mini_game_play_area.h"
#include "minigame/mini_game_start_popup.h"
#include "robot/carnival_eyes.h"
#include "tests/support/game.h"

#include <algorithm>
#include <set>

namespace {

constexpr int hour = 3600;

class Carnival : public GameTest {
protected:
    Carnival() {
        setWallClock([this] { return now; });
        addSharedStandIns();
        connectMiniGame();
        resetCarnivalOnce();
        upward().openShop = [this](Node*, int, int, int tab) { shopTabs.push_back(tab); };
    }
    // The clock set by the constructor reads a member of this fixture, so it is unhooked before
    // that member is gone.
    ~Carnival() override { setWallClock({}); }

    static Node* find(std::string_view what) { return GameTest::find(stage().scene(), what); }
    void press(std::string_view what, float waiting = 0.1f) { GameTest::press(stage().scene(), what, waiting); }
    void openStart() {
        emptyScene().add(std::make_unique<MiniGame_StartPopup>());
        pass(0.5f);
    }
    static void enterLevel(int level) {
        settings().setInt("MiniGame_RunningLevels", level);
        stage().show(MiniGame_PlayArea::createScene());
    }
    static bool playing() { return find("MGP_BG.png"); }
    void setTimeOfDay(int hours, int minutes) {
        const std::tm local = localTime(now);
        // Stays on the same local day and can also move back. From 22:13:20 to 23:30 it adds one
        // hour and 17 minutes and takes off 20 seconds, 4600 seconds in all.
        now += (hours - local.tm_hour) * hour + (minutes - local.tm_min) * 60 - local.tm_sec;
    }
    void watchVideo() {
        press("MGS2_VideoBtn_Ad.png", 1);
        // Plays the part of the reward for a watched video. The button has to be pressed first,
        // because a reward that nobody is waiting for starts nothing.
        settings().setBool("MiniGamePlayWithVideo", true);
        pass(1.5f);
    }

    std::time_t now = 1'700'000'000;
    std::vector<int> shopTabs;
};

TEST_F(Carnival, APlayCostsTheLevelsPriceOnce) {
    useFreePlay();
    struct Case {
        int saved, price;
        const char *customers, *time;
    };
    // Saved levels out of range are drawn to the nearest one: -7 plays like level 1 and 99 like
    // level 15.
    for (const auto& [saved, price, customers, time] :
         {Case{-7, 35, "25", "01:15"}, Case{4, 50, "30", "01:30"}, Case{99, 105, "46", "02:18"}}) {
        settings().setInt("MiniGame_RunningLevels", saved);
        // With a price of 35, 34 diamonds lead to the shop, 36 more make 70, and two quick presses
        // take 35 once. The rest is removed for the next case.
        INCDiamond(price - 1);
        openStart();
        EXPECT_TRUE(find(customers));
        press(std::to_string(price), 1);
        EXPECT_EQ(getDiamond(), price - 1);

        INCDiamond(price + 1);
        press(std::to_string(price), 0.3f);
        press(std::to_string(price), 0.5f);
        EXPECT_TRUE(find(time)) << time;
        EXPECT_EQ(getDiamond(), price);
        DECDiamond(price);
    }
    EXPECT_EQ(shopTabs, (std::vector{1, 1, 1}));
}

TEST_F(Carnival, TheVideoIsLockedForTwoRealHours) {
    useFreePlay();
    setTimeOfDay(23, 30);
    openStart();
    watchVideo();
    ASSERT_TRUE(playing());

    now += hour;
    openStart();
    EXPECT_TRUE(find("01:00:00"));
    watchVideo();
    EXPECT_FALSE(playing());
    now += hour;
    pass(1.1f);
    // The attempt during the lock has already set the reward flag; pressing the button now must
    // not take that for a new reward.
    press("MGS2_VideoBtn_Ad.png", 2);
    EXPECT_FALSE(playing()) << "a reward that came too late doesn't count";
    watchVideo();
    EXPECT_TRUE(playing());

    // It is now 02:00, inside the hours 01:30 to 03:30 of the last lock but a day later, so the
    // date has to count as well as the time.
    now += 24 * hour + hour / 2;
    openStart();
    EXPECT_FALSE(find("Come back in"));
}

TEST_F(Carnival, AVideoThatEndsAfterPayingStartsNothing) {
    useFreePlay();
    INCDiamond(35);
    openStart();
    press("MGS2_VideoBtn_Ad.png", 1);
    press("35");
    settings().setBool("MiniGamePlayWithVideo", true);
    pass(2);
    EXPECT_TRUE(playing());
    EXPECT_EQ(videoLockLeft(), 0);
}

TEST_F(Carnival, TheTutorialHoldsTheClockAndFoodsComeFourAtATime) {
    isMiniGameHintRunning = true;
    enterLevel(1);
    pass(3);
    tap({100, 500});
    tap({100, 500});  // too soon
    pass(0.6f);
    // More than three seconds and two taps have passed, yet the clock is still full and the hint
    // still up: the second tap did not turn the page.
    EXPECT_TRUE(find("Wrong tap costs 2 sec!") && find("01:15") && find("0/25"));
    tap({100, 500});
    pass(0.6f);
    EXPECT_TRUE(foodsOnPlates().empty());
    tap({100, 500});
    pass(0.5f);
    for (const std::size_t expected : {4, 8, 12, 16, 16}) {
        std::set<int> different;
        for (const Node* const food : foodsOnPlates()) different.insert(food->tag());
        EXPECT_EQ(different.size(), expected);
        pass(10);
    }
    EXPECT_FALSE(isMiniGameHintRunning);
}

TEST_F(Carnival, AWrongTapCostsTwoSecondsAndTheClockEndsTheLevel) {
    enterLevel(1);
    pass(0.1f);
    tap(*foodsOnPlates().front());  // still landing
    pass(0.2f);
    EXPECT_TRUE(find("01:15"));
    tap(*foodsOnPlates().front());  // the first customer is still on the way
    EXPECT_TRUE(find("01:13"));

    // Serving is done for its effect: the added false keeps it from ending the wait, and the check
    // before it stops the serving at twenty.
    passUntil([] { return find("20/25") || (serveAWish() && false); }, 60);
    ASSERT_TRUE(passUntil([] { return find("00:00"); }, 75));
    ASSERT_TRUE(serveAWish() && serveAWish());  // too late
    pass(5);
    EXPECT_TRUE(GameTest::find(Window::frontmost(), "20/25"));
    Window::frontmost()->remove();
    EXPECT_FALSE(Window::frontmost());
    EXPECT_EQ(getMiniGameRunningLevel(), 1);
}

TEST_F(Carnival, FourFoodsSwapInPairsAndATapDoesNotStopThem) {
    const auto places = [] {
        std::vector<Vec2> all;
        for (const Node* const food : foodsOnPlates()) all.push_back(food->worldPosition());
        return all;
    };
    enterLevel(15);
    pass(31);
    std::vector<Vec2> before = places();
    pass(34.9f);
    EXPECT_EQ(places(), before);
    // Nothing has moved by 65.9 s, a swap is under way at 66.1 s, and the next follows eight
    // seconds later, so 0.2 and 7.8 make up one round.
    for (int swap = 0; swap < 2; ++swap) {
        pass(0.2f);
        for (Node* const food : foodsOnPlates()) {
            if (food->parent()->scaleX() < 1) tap(*food);
        }
        pass(7.8f);
        const std::vector<Vec2> after = places();
        int moved = 0;
        for (std::size_t i = 0; i < after.size(); ++i) {
            // The partner is the food whose old place food i now has. It must have taken food i's
            // place in return, which rules out a ring of four. A food that stayed is its own
            // partner, and at() throws if the place is not an old one.
            const auto partner = static_cast<std::size_t>(std::ranges::find(before, after[i]) - before.begin());
            EXPECT_EQ(after.at(partner), before[i]);
            moved += partner != i;
        }
        EXPECT_EQ(moved, 4);
        before = after;
    }
    passUntil([] { return find("4/46") || (serveAWish() && false); }, 5);
    EXPECT_TRUE(find("4/46"));
}

TEST_F(Carnival, TheBackKeyLeavesEachResult) {
    int left = 0;
    upward().leaveLevel = [&left] { ++left; };
    const auto leaveByKey = [this](std::unique_ptr<Window> result) {
        emptyScene().add(std::move(result));
        pass(0.5f);
        stage().backKey();
        pass(0.5f);
    };
    leaveByKey(std::make_unique<MiniGame_FailedPopup>(3, 25));
    EXPECT_EQ(left, 1);
    leaveByKey(std::make_unique<MiniGame_CompletePopup>(CarnivalWin{.level = 2, .gifts = {}}));
    EXPECT_EQ(left, 2);
}

TEST_F(Carnival, FifteenLevelsPayFiveGifts) {
    std::vector<int> levelsWithHearts;
    for (int level = 1; level <= MiniGameTotalLevels; ++level) {
        stage().show(MiniGame_PlayArea::createScene());
        passUntil([] { return Window::frontmost() || (serveAWish() && false); }, 140);
        pass(2);
        ASSERT_TRUE(find(formatted("%d/15", level))) << level;
        if (unlimitedHeartsLeft() > 0) levelsWithHearts.push_back(level);
        // An hour later the unlimited hearts from one level have run out and cannot be counted for
        // the next.
        now += hour;
    }
    EXPECT_TRUE(find("Rewards 5/5"));
    EXPECT_EQ(levelsWithHearts, (std::vector{6, 15}));
    EXPECT_TRUE(winCarnivalLevel().gifts.empty());
    EXPECT_EQ(settings().getInt("MiniGame_RunningLevels"), 15);
    EXPECT_EQ(std::pair(getCoin(), getDiamond()), std::pair(500, 100));
    for (const auto& [booster, count] :
         {std::pair{5004, 3}, {5007, 2}, {5000, 3}, {5003, 5}, {5008, 4}, {5002, 1}, {5006, 1}}) {
        EXPECT_EQ(getBooster(booster), count) << booster;
    }
}

}  // namespace
