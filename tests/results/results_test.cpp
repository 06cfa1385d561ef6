/*
 * Ends levels through FinishedLevel and checks what the results do with coins, stars, keys,
 * hearts, diamonds and boosters, and to which level their buttons lead. Rounds within a test share
 * their progress, so later cases often build on what earlier ones have won. A lost level first
 * offers a second chance and shows the failure once that is declined. Taps may come too early,
 * twice or on several buttons at once, so some tests tap wildly and expect a single payment or
 * loss.
 */
#include "foundation/app/host_app.h"
#include "foundation/app/host_callbacks.h"
#include "foundation/progress/items.h"
#include "foundation/progress/timers.h"
#include "leveldata/keys.h"
#include "tests/results/finished_level.h"

#include <fstream>

namespace {

// Every video is watched to its end.
class VideoHost : public HostApp {
public:
    std::optional<bool> call(const std::string&, const std::string& method, const std::string&,
                             const Arguments&) override {
        // The reward arrives inside the call, before it returns. Questions other than the one
        // about availability get false.
        if (method == "showVideoAd") callbacks::getReward(1);
        return method == "isRewardVideoAvailable";
    }
};

// How often the settings were written as one unit: the database's log marks the last page of each.
int flushesIn(const std::string& folder) {
    std::ifstream file(folder + "/settings.sqlite-wal", std::ios::binary);
    const std::string log(std::istreambuf_iterator<char>(file), {});
    const auto number = [&log](std::size_t at) {
        int value = 0;
        for (std::size_t i = 0; i < 4; ++i) value = value << 8 | static_cast<unsigned char>(log.at(at + i));
        return value;
    };
    int flushes = 0;
    if (log.size() < 32) return 0;
    const auto page = static_cast<std::size_t>(number(8));
    // After a head of 32 bytes the log is a row of frames, each with 24 bytes of its own head and
    // one page. With pages of 4096 bytes they start at 32, 4152 and 8272. The number at offset 4
    // is zero except in the last frame of a commit; an incomplete frame at the end is left out.
    for (std::size_t at = 32; at + 24 + page <= log.size(); at += 24 + page) flushes += number(at + 4) != 0;
    return flushes;
}

}  // namespace

// What a won or lost level brings and costs, played by taps.
class ResultsTest : public FinishedLevel {
protected:
    // Taps on all of these in turn, several times a frame.
    void hammer(const Node* popup, const std::vector<std::string>& buttons, float seconds) {
        // The places are kept, not the nodes, so the taps go on where the buttons were after the
        // popup has gone. A missing button ends this function but not the test, as ASSERT returns
        // from the function it stands in.
        std::vector<Vec2> places;
        for (const std::string& button : buttons) {
            const Node* const node = find(popup, button);
            ASSERT_TRUE(node) << button;
            places.push_back(node->worldPoint({node->size().width / 2, node->size().height / 2}));
        }
        for (float passed = 0; passed < seconds; passed += 1.0f / 60) {
            for (const Vec2 place : places) tap(place);
            pass(1.0f / 60);
        }
    }
    // To which level this button leads.
    int levelAfter(std::string_view button) {
        // From here on leaving no longer opens a level; it just checks that WhichLevel is still
        // the won one at that moment. The results move on to the new level afterwards, so it is
        // read two seconds later.
        upward().leaveLevel = [won = WhichLevel] { EXPECT_EQ(WhichLevel, won) << "the overlay has a tip about it"; };
        press(result(), button);
        pass(2);
        return WhichLevel;
    }
    // The panel counts on, so the level runs.
    bool goesOn() {
        pass(1.5f);
        return !result() && !failure();
    }
};

TEST_F(ResultsTest, ServingEverybodyWinsAndLeadsToTheNextLevel) {
    const auto& counter = static_cast<BareCounter&>(level());
    const auto serve = [&] {
        tap(*counter.plate(501));
        return result() != nullptr;
    };
    ASSERT_TRUE(passUntil(serve, 90));
    const int earned = PTGLV::instance().getEarnCoin();
    EXPECT_GE(earned, LevelGoalValue[0]);
    EXPECT_EQ(getCoin(), earned);
    EXPECT_EQ(getNumberOfStar(35, 1), 1);
    EXPECT_EQ(getReachLevel(35), 2);
    EXPECT_EQ(getAchiveKeysOfTruck(35), 1);

    pass(0.5f);
    press(result(), "Continue");
    ASSERT_TRUE(passUntil([this] { return !result(); }, 2));
    EXPECT_EQ(WhichLevel, 2);
    EXPECT_EQ(WhichSubLevel, 1);
    EXPECT_EQ(getCoin(), earned);
}

TEST_F(ResultsTest, PaysOnlyWhatIsMoreThanBefore) {
    // The payments are 100, nothing for 60 and for the second 100, then the 30 by which 130 is
    // better. Part 2 adds its own 50 to make 180.
    for (const auto& [earned, owned] : {std::pair{100, 100}, {60, 100}, {100, 100}, {130, 130}}) {
        start(1, 1);
        win(earned);
        EXPECT_EQ(getCoin(), owned);
        EXPECT_EQ(getTruckLevelScore(35, 1, 1), owned);
        EXPECT_EQ(getTruckLevelScoreNew(35, 1, 1), owned);
    }
    start(1, 2);
    win(50);
    EXPECT_EQ(getCoin(), 180) << "each part of a level has its own best";

    start(1, 3);
    win(70);
    // The best of part 3 is 70: a shift of 60 is paid but leaves it, one of 90 is paid and
    // replaces it.
    for (const auto& [earned, best] : {std::pair{60, 70}, {90, 90}}) {
        start(1, 3);
        IsExtraShiftEnable = true;
        const int before = getCoin();
        win(earned);
        EXPECT_EQ(getCoin(), before + earned) << "an extra shift pays in full";
        EXPECT_EQ(getTruckLevelScore(35, 1, 3), best);
    }
}

TEST_F(ResultsTest, EachPartGivesItsStar) {
    struct Case {
        int level, part;
        bool extraShift;
        int stars, reached, keys;
    };
    // The cases run on the same progress. Level 2 gives its key with part 2, a repeated part 1
    // takes no star away, and the extra shift adds a fourth. Winning level 10 leaves the reach at
    // 10, as there is no eleventh.
    for (const Case& c : {Case{1, 1, false, 1, 2, 1}, Case{2, 1, false, 1, 3, 1}, Case{2, 2, false, 2, 3, 2},
                          Case{2, 3, false, 3, 3, 2}, Case{2, 1, false, 3, 3, 2}, Case{2, 3, true, 4, 3, 2},
                          Case{10, 1, false, 1, 10, 3}}) {
        SCOPED_TRACE(testing::Message() << c.level << "." << c.part);
        start(1, 1);
        // The level on the stage stays 1-1; LevelComplete goes by these globals.
        WhichLevel = c.level;
        WhichSubLevel = c.part;
        IsExtraShiftEnable = c.extraShift;
        win(10);
        EXPECT_EQ(getNumberOfStar(35, c.level), c.stars);
        EXPECT_EQ(getReachLevel(35), c.reached);
        EXPECT_EQ(getAchiveKeysOfTruck(35), c.keys);
    }
    EXPECT_EQ(levelAfter("Continue"), 3) << "the truck has no more, and this one still hides its key";
}

TEST_F(ResultsTest, TheOtherButtonTellsWhatComesNextOnTheSameLevel) {
    for (const auto& [stars, caption] :
         {std::pair{1, "Level 2-2"}, {2, "Level 2-3"}, {3, "Extra Shift"}, {4, "Try Again"}}) {
        SCOPED_TRACE(caption);
        for (const int level : {1, 3}) setNumberOfStar(35, level, 3);
        start(1, 1);
        WhichLevel = 2;
        // Winning a part gives the star of its number, so the rounds lift level 2 from one star to
        // four, the last by an extra shift on part 3.
        WhichSubLevel = std::min(stars, 3);
        IsExtraShiftEnable = stars == 4;
        win(10);
        EXPECT_EQ(levelAfter(caption), 2);
    }
}

TEST_F(ResultsTest, AWonLevelIsSavedInOneFlush) {
    // The folder is declared before the engine, so the engine is destroyed first and has let go of
    // its database when the folder's turn comes.
    const TemporaryFolder folder;
    Engine saved({.saveFolder = folder.path()});
    auto scene = std::make_unique<Scene>();
    Scene& shown = *scene;
    stage().show(std::move(scene));
    isSignIn = true;
    UserID = "Somebody";
    settings().setInt("Any", 1);
    settings().flush();
    const int before = flushesIn(folder.path());
    ASSERT_GT(before, 0);
    // With a signed-in user the win writes coins, a star and the top level, and all of it has to
    // fit into one commit.
    upward().LevelComplete(shown, 100);
    EXPECT_EQ(flushesIn(folder.path()), before + 1);
    EXPECT_EQ(getCoin(), 100);
    EXPECT_EQ(getNumberOfStar(35, 1), 1);
    EXPECT_EQ(settings().getInt("UDTopLevelNew"), 2);
}

TEST_F(ResultsTest, ASecondChanceIsPaidFromEachSource) {
    struct Case {
        PTGLV::FailReason reason;
        int booster;
        int more, moreByVideo;
        std::string video;
    };
    connectHost(std::make_unique<VideoHost>());
    for (const Case& c : {Case{PTGLV::OutOfTime, 5005, 30, 10, "+10"}, Case{PTGLV::OutOfCustomers, 5006, 3, 1, "+1"},
                          Case{PTGLV::RestrictionBroken, 5007, 0, 0, "Free"}}) {
        // A booster or 50 diamonds give the full extra, 30 seconds or 3 customers, while a video
        // gives 10 seconds or 1 customer. After a broken restriction the limit stays as it was and
        // the level simply goes on.
        for (const std::string& source : {std::string("Use"), std::string("50"), c.video}) {
            SCOPED_TRACE(testing::Message() << "booster " << c.booster << ", button " << source);
            start(1, 1);
            // A watched video takes the offer away for the rest of a level, so the flag is cleared
            // for each round.
            isSecondChanceWatchAdDone = false;
            DECDiamond(getDiamond());
            INCDiamond(60);
            if (source == "Use") addBooster(c.booster, 1);
            const int limit = LevelGoalValue[1];
            lose(c.reason);
            press(result(), source);
            EXPECT_TRUE(goesOn());
            EXPECT_EQ(LevelGoalValue[1], limit + (source == c.video ? c.moreByVideo : c.more));
            EXPECT_EQ(getDiamond(), source == "50" ? 10 : 60);
            EXPECT_EQ(getBooster(c.booster), 0);
            EXPECT_EQ(getHearts(), mostHearts);
        }
    }
}

TEST_F(ResultsTest, TapsMeantForTheKitchenPressNothing) {
    int left = 0;
    upward().leaveLevel = [&left] { ++left; };
    PTGLV::instance().setFailReason(PTGLV::OutOfTime);
    // Fixed places of the overlay buttons, because the taps have to begin before the buttons
    // accept anything.
    const Vec2 use{568, 195}, next{688, 130}, again{448, 130};
    for (const bool won : {false, true}) {
        SCOPED_TRACE(won);
        start(1, 1);
        addBooster(booster::extraTime, 1);
        level().panel().PauseAllActivity();
        won ? upward().LevelComplete(level(), 10) : upward().CHSecondChance(level());
        // 28 frames are about 0.47 s. Taps and the back key in that time must neither spend the
        // booster nor leave the level; the same buttons pressed after the wait do work.
        for (int frame = 0; frame < 28; ++frame) {
            for (const Vec2 plate : {use, next, again}) tap(plate);
            stage().backKey();
            pass(1.0f / 60);
        }
        pass(1.5f);
        EXPECT_TRUE(result());
        EXPECT_EQ(getBooster(booster::extraTime), 1);
        EXPECT_EQ(left, 0);
        press(result(), won ? "Continue" : "Use");
        EXPECT_TRUE(passUntil([this] { return !result(); }, 2));
    }
}

TEST_F(ResultsTest, OneVideoForEachLevelAndTheClockRunsOn) {
    connectHost(std::make_unique<VideoHost>());
    start(1, 2);
    ASSERT_TRUE(passUntil([this] { return result() != nullptr; }, 75));
    pass(0.5f);
    press(result(), "+10");
    EXPECT_TRUE(goesOn());
    // With the waits of goesOn() about eight of the ten added seconds pass here, so time runs out
    // again within the next ten.
    pass(5);
    EXPECT_TRUE(goesOn());
    ASSERT_TRUE(passUntil([this] { return result() != nullptr; }, 10));
    pass(0.5f);
    EXPECT_TRUE(find(result(), "50"));
    EXPECT_FALSE(find(result(), "+10"));
    press(result(), cross);
    pass(1);
    press(failure(), "Try Again");
    pass(6);
    lose(PTGLV::OutOfTime);
    EXPECT_TRUE(find(result(), "+10"));
}

TEST_F(ResultsTest, WithTooFewDiamondsNothingIsTaken) {
    // One diamond short of the price of 50. After the notice the offer still stands until it is
    // declined.
    INCDiamond(49);
    lose(PTGLV::OutOfTime);
    press(result(), "50");
    EXPECT_TRUE(find(result(), "You do not have enough diamond."));
    EXPECT_EQ(getDiamond(), 49);
    pass(1);
    press(result(), "OK");
    pass(1.5f);
    EXPECT_TRUE(result());
    press(result(), cross);
    pass(1);
    EXPECT_TRUE(failure());
}

TEST_F(ResultsTest, AFailedLevelCostsAHeartUnlessTheyAreUnlimited) {
    for (const int slot : {0, unlimitedHeartsSlot, dailyHeartsSlot}) {
        SCOPED_TRACE(slot);
        if (slot) setTimerStatus(slot, true);
        INCHearts(mostHearts);
        start(1, 2);
        lose(PTGLV::RestrictionBroken);
        press(result(), cross);
        // Declining does not cost the heart at once; it is gone by the time the failure shows.
        EXPECT_EQ(getHearts(), mostHearts);
        pass(1);
        ASSERT_TRUE(failure());
        EXPECT_EQ(getHearts(), slot ? mostHearts : mostHearts - 1);
        press(failure(), "Try Again");
        ASSERT_TRUE(passUntil([this] { return !failure(); }, 2));
        EXPECT_EQ(WhichLevel, 1);
        setTimerStatus(slot, false);
    }
}

TEST_F(ResultsTest, AFailureNamesTheBrokenRuleAndAdvisesUpgradesBeforeBoosters) {
    const auto failWith = [this](int subLevel, PTGLV::FailReason reason) {
        start(1, subLevel);
        lose(reason);
        press(result(), cross);
        pass(1);
    };
    failWith(2, PTGLV::RestrictionBroken);
    EXPECT_TRUE(find(failure(), "Don’t use Dustbin"));

    failWith(2, PTGLV::OutOfTime);
    EXPECT_FALSE(find(failure(), "Don’t use Dustbin"));
    EXPECT_TRUE(find(failure(), "0 / 25"));
    EXPECT_TRUE(find(failure(), "Use Booster To Finish This Level")) << "no upgrade is offered yet";

    setReachLevel(35, 4);
    CMNUpdateItemLevel();
    for (int item = 0;
         const char* const advice : {"Upgrade Recipes To Finish This Level", "Upgrade Appliances To Finish This Level",
                                     "Use Booster To Finish This Level"}) {
        failWith(2, PTGLV::RestrictionBroken);
        EXPECT_TRUE(find(failure(), advice)) << advice;
        // Upgrading what was advised moves the next round on: recipes first, then appliances, then
        // boosters.
        setItemLevel(35, item++, 2);  // the egg, then the pan
        CMNUpdateItemLevel();
    }
}

TEST_F(ResultsTest, WildTappingPaysAndCostsOnce) {
    connectHost(std::make_unique<VideoHost>());
    INCDiamond(200);
    const int limit = LevelGoalValue[1];
    lose(PTGLV::OutOfTime);
    hammer(result(), {"+10", "50", cross}, 4);
    EXPECT_FALSE(failure());
    EXPECT_EQ(getHearts(), mostHearts);
    // Which button wins is left open, but just one may: the video keeps 200 diamonds and adds 10
    // seconds, the payment leaves 150 and adds 30.
    const bool byVideo = getDiamond() == 200;
    EXPECT_EQ(getDiamond(), byVideo ? 200 : 150);
    EXPECT_EQ(LevelGoalValue[1], limit + (byVideo ? 10 : 30));

    win(70);
    int left = 0;
    upward().leaveLevel = [&left] { ++left; };
    hammer(result(), {"Continue", "Level 1-2", cross}, 4);
    EXPECT_EQ(left, 1);
    EXPECT_EQ(getCoin(), 70);
}

TEST_F(ResultsTest, GivingUpFromThePauseCostsAHeart) {
    tap({1095, 606});
    pass(1);
    Node* const strip = level().child(PlayScene::boostPanelTag);
    const auto question = [&] { return find(strip, "Really want to quit?"); };
    press(strip, "Exit");
    pass(0.5f);
    ASSERT_TRUE(question());
    tap({100, 100});
    pass(1);
    EXPECT_FALSE(question()) << "a tap beside it closes it";
    EXPECT_TRUE(isPausePA);

    press(strip, "Exit");
    pass(0.5f);
    hammer(strip, {"Yes"}, 3);
    EXPECT_EQ(getHearts(), mostHearts - 1);
    EXPECT_FALSE(isPausePA);
    EXPECT_NE(level().child(PlayScene::boostPanelTag), strip) << "the level begins anew";
    EXPECT_TRUE(settings().getBool("isLevelAutoOpenComplete"));
}

TEST_F(ResultsTest, BoostersAreSoldInTheMiddleOfALevel) {
    setReachLevel(35, 10);
    setTruckStatus(3, 1);
    setReachLevel(3, 20);
    start(1, 1);
    INCDiamond(60);
    auto& strip = *level().childAs<PTBoostTopPanel>(PlayScene::boostPanelTag);
    tap(strip.slotPosition(5009));
    pass(1);
    const auto shop = [&strip] { return find(&strip, "Serve any one waiting customers at once"); };
    ASSERT_TRUE(shop());
    // 60 diamonds pay for two at 25 each, leaving 35 and then 10; the third press buys nothing.
    for (const auto& [held, diamonds] : {std::pair{1, 35}, {2, 10}, {2, 10}}) {
        press(&strip, "25");
        EXPECT_EQ(getBooster(5009), held);
        EXPECT_EQ(getDiamond(), diamonds);
        pass(1.5f);
    }
    addBooster(5009, 3);  // a pack from the store, to which this leads
    press(&strip, "OK");
    // Two bought and three added make 5, which the open shop shows once the notice is closed.
    EXPECT_TRUE(find(&strip, "5"));
    pass(1.5f);
    press(&strip, cross);
    pass(1);
    EXPECT_FALSE(shop());
    EXPECT_TRUE(find(&strip, "5")) << "on its slot";
    EXPECT_TRUE(passUntil([this] { return level().panel().counter().came() > 0; }, 10)) << "the level goes on";

    addBooster(5006, 1);
    lose(PTGLV::OutOfCustomers);
    // Added while the level is halted, so 5 + 4 = 9 has to show once it goes on.
    addBooster(5009, 4);  // another one
    press(result(), "Use");
    EXPECT_TRUE(goesOn());
    EXPECT_TRUE(find(&strip, "9"));
}
