/*
 * Walks the whole game into the store and its offers and out again, checking what was paid and
 * which window the player returns to. The fixture starts the game once per test. The tests then
 * set up progress and purse, tap captions or pictures with press(), and compare balances, settings
 * and the tag of the frontmost window. Several tests end in the levels window with RunningTruck
 * checked, because a detour through the store must lead back to the truck it started from.
 */
#include "engine/system.h"
#include "events/daily_tasks/daily_tasks.h"
#include "foundation/app/application.h"
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/upward.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/walk_through_hint.h"
#include "foundation/windows/window.h"
#include "frontend/links.h"
#include "game/connect.h"
#include "host/local_host.h"
#include "leveldata/trucks.h"
#include "levelplay/pause_screen.h"
#include "results/level_complete.h"
#include "robot/eyes.h"
#include "tests/support/game.h"

// The ways into the shop and out of it, in the whole game.
class Shopping : public GameTest {
protected:
    // The order counts: the host and the game's parts have to be connected before the application
    // launches and uses them. The five seconds let the start run its course.
    Shopping() {
        connectHost(std::make_unique<LocalHost>([] {}));
        connectGame();
        GameApplication().applicationDidFinishLaunching({1136, 640});
        pass(5);
    }

    // Whatever opens by itself is closed.
    void enterMap() {
        stage().show(upward().TruckMap(35));
        pass(2);
        // Closing one window may let the next one open, so a moment passes before each new look.
        while (Window* const window = Window::frontmost()) {
            window->remove();
            pass(0.1f);
        }
    }
    // Fifteen is the sum over both trucks, 10 in truck 35 and 5 in truck 3, which has to be opened
    // first.
    static void reachLevel15() {
        setTruckStatus(3, 1);
        setReachLevel(35, 10);
        setReachLevel(3, 5);
    }
    void press(const std::string& what, float waiting = 1.5f) {
        // A caption is tried before a picture. The assertion leaves only this helper, so after a
        // miss the test goes on, without the wait.
        ASSERT_TRUE(tapText(what) || tapPicture(what)) << what;
        pass(waiting);
    }
    static int front() { return Window::frontmost() ? Window::frontmost()->tag() : 0; }
};

TEST_F(Shopping, TheStoreOnTheMapEndsWithFreeDiamonds) {
    enterMap();
    const int before = getDiamond();
    press("NWUTPDiamond.png");
    press("$ 1.99", 3);
    press("NWDCClose.png", 0);
    // The store was closed without waiting, so that this catches the first moment at which
    // something else is in front.
    ASSERT_TRUE(passUntil([] { return front() != popup::store; }, 1));
    EXPECT_EQ(front(), popup::shortOfDiamonds);
    pass(1);
    // The gift is either 2 or 3 diamonds, and the text on the window tells which.
    const int offered = seeText("Watch a recommended ad to get 2 Diamond for FREE!") ? 2 : 3;
    press("GET FREE DIAMONDS", 3);
    press("Claim & Watch", 3);
    press("Claim", 3);
    // The purchase brings 100 and the gift is paid twice, once for each video. With an offer of 3
    // that makes 106 more than before.
    EXPECT_EQ(getDiamond(), before + 100 + 2 * offered);
    EXPECT_EQ(front(), 0);

    press("SideFreeDiamonds.png");
    press("GET FREE DIAMONDS", 5);
    EXPECT_EQ(getDiamond(), before + 100 + 2 * offered + 3);
}

TEST_F(Shopping, AVideoThatTheAppShowedIsOwedUntilItIsClaimed) {
    enterMap();
    const int before = getDiamond();
    // Set while the map is already open, which must notice it without being shown anew.
    settings().setBool("DiamondWatchAd", true);
    pass(2);
    ASSERT_EQ(front(), popup::freeReward);

    stage().show(upward().TruckMap(35));  // the popup goes unanswered, as when the game is killed
    pass(2);
    ASSERT_EQ(front(), popup::freeReward);
    press("Claim", 5);
    EXPECT_TRUE(getDiamond() == before + 2 || getDiamond() == before + 3);
    EXPECT_EQ(front(), 0);
}

TEST_F(Shopping, APlayerShortOfCoinsIsHelpedOnce) {
    setReachLevel(35, 4);
    // Without this the diamonds could pay in place of coins, and the upgrade would not be short.
    DECDiamond(getDiamond());
    enterMap();
    const auto wantUpgrade = [&] {
        press("Upgrade");
        press("UpgradeButtonShort.png");
    };
    press("Play");
    wantUpgrade();
    EXPECT_FALSE(seeText("Upgrade"));
    press("NO THANKS");
    wantUpgrade();
    press("GET FREE DIAMONDS", 5);
    // The 50 coins of a new player and 500 from the free pack. Taking 500 away below makes the
    // player just as short as before.
    EXPECT_EQ(getCoin(), 550);
    EXPECT_EQ(front(), 0);

    DECCoin(500);
    press("Play");
    wantUpgrade();
    // The free help was used up the first time, so now there is only the plain message.
    EXPECT_TRUE(seeText("You do not have enough diamond."));
    press("OK");
    press("$ 6.99", 3);
    press("NWDCClose.png");
    EXPECT_EQ(front(), popup::levels);
    EXPECT_FALSE(seePicture("UpgradeButtonShort.png")) << "the diamonds stand in for coins";
    press("Shop");
    EXPECT_TRUE(seeText("Crunchy bundle"));
}

TEST_F(Shopping, ANewBoosterIsFetchedByTheHandAndTriedAtOnce) {
    reachLevel15();
    settings().setBool("BoosterFreeCollect7", true);
    enterMap();
    ASSERT_TRUE(WalkThroughHint::running());
    press("SideOffer.png");
    press("SideBoosters.png", 2);
    press("Shop");
    press("NWDCClose.png");
    press("150");
    const int before = getBooster(5002);
    // Other boosters may show the same caption, so the search for it is confined to the one named
    // here.
    tap(*find(find(stage().scene(), "No Burn"), "Free"));
    pass(2);
    EXPECT_EQ(getBooster(5002), before + 3);
    press("NWDCClose.png");
    EXPECT_FALSE(isHintAvailable);
    EXPECT_EQ(front(), popup::levels);
    EXPECT_EQ(RunningTruck, 3);
}

TEST_F(Shopping, ThePauseShowsWhatTheStoreBrought) {
    reachLevel15();
    isHintAvailable = true;  // a level's tutorial doesn't lock the store
    emptyScene().add(std::make_unique<PauseScreen>());
    pass(1);
    press("PT_NSSLSBoost1_1.png");
    tap(*find(find(stage().scene(), "PT2_Shop_Free_video_BoosterBox.png"), "Free"));
    pass(2);
    press("NWDCClose.png");
    EXPECT_FALSE(seeText("Daily Reward"));
    EXPECT_TRUE(find(seePicture("PT_NSSLSBoost1_1.png"), "1"));
}

TEST_F(Shopping, AFreePackLeadsBackToATruckThatWasTappedDuringANewOnesParty) {
    setReachLevel(35, 10);
    for (int level = 1; level <= 10; ++level) setNumberOfStar(35, level, 3);
    // An empty purse makes the upgrade button show its short form, which leads to the free pack.
    DECCoin(getCoin());
    DECDiamond(getDiamond());
    stage().show(upward().TruckMap(35));
    // Long enough for the new truck's party to have begun, so the tap on truck 35 falls into it.
    pass(1.5f);
    press("MapTruck35.png", 3);
    press("Upgrade");
    press("UpgradeButtonShort.png");
    press("NO THANKS");
    EXPECT_EQ(front(), popup::levels);
    EXPECT_EQ(RunningTruck, 35);
}

TEST_F(Shopping, ThePauseOffersOtherGamesFromTheSixthLevelOn) {
    std::string opened;
    setSystemHandlers({.link = [&opened](const std::string& address) { opened = address; }});
    for (const int reached : {5, 6}) {
        // At the start of the second round this proves that nothing was opened at level 5.
        EXPECT_EQ(opened, "");
        setReachLevel(35, reached);
        emptyScene().add(std::make_unique<PauseScreen>());
        pass(2);
        // tapText tells whether the caption was there to tap, so at level 5 it must be missing.
        EXPECT_EQ(tapText("More  App  Ad"), reached == 6);
        pass(1);
    }
    // The handler holds a reference to the local string and must be gone before the test returns.
    setSystemHandlers({});
    EXPECT_EQ(opened, links::moreGames);
}

TEST_F(Shopping, AVideoDoublesALevelsCoinsOnce) {
    RunningTruck = 35;
    WhichLevel = WhichSubLevel = 1;
    upward().LevelComplete(emptyScene(), 40);
    pass(1);
    press("x2", 3);
    EXPECT_TRUE(seeText("+80"));
    EXPECT_FALSE(seeText("x2"));
    EXPECT_EQ(getCoin(), 50 + 80);
    // This setting counts only the video's share of 40, while the daily task below counts all 80
    // coins.
    EXPECT_EQ(settings().getInt("WatchAdCoin_35"), 40);
    EXPECT_EQ(getDailyChallangeValue(1), 80);

    upward().LevelComplete(emptyScene(), 40);
    pass(1);
    // The level has paid its coins already, so there is nothing left to double.
    EXPECT_FALSE(seeText("x2")) << "a replay that pays nothing";
}

TEST_F(Shopping, TheOfferComesBetweenALevelAndTheNext) {
    setTruckStatus(3, 1);
    enterMap();
    settings().setInt("OfferOnce", 2);
    // The level completed below follows these 14. It brings the offer and sets the count back to
    // 0.
    settings().setInt("PlayedLevelForOffer", 14);
    RunningTruck = 35;
    WhichLevel = WhichSubLevel = 1;
    upward().LevelComplete(emptyScene(), 40);
    pass(1);
    press("Continue", 6);
    ASSERT_EQ(front(), popup::offer);
    EXPECT_EQ(settings().getInt("PlayedLevelForOffer"), 0);
    press("MGS_Close.png");
    // The offer only delays the way on: once it is closed, the levels open as they would have
    // after the result.
    EXPECT_EQ(front(), popup::levels);
}
