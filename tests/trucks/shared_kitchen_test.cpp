/*
 * Tries the rules of serving, burning, binning, lessons and boosters by taps on real kitchens. The
 * tests set up food at a chosen stage, mostly by waiting a known cooking time, then tap and read
 * the state of the stations. Rules against burning or binning are read from the result that
 * appears in the kitchen. The two trucks named in the class carry most tests, and others are
 * opened where a rule needs their trays or lessons. Times and distances matter, as two quick taps
 * on one spot mean the bin.
 */
#include "engine/audio.h"
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/items.h"
#include "foundation/windows/hub.h"
#include "leveldata/progress.h"
#include "leveldata/ptglv.h"
#include "levelplay/counter.h"
#include "levelplay/pt_pa_top_panel.h"
#include "tests/trucks/kitchen_game.h"
#include "trucks/all_trucks.h"
#include "trucks/kitchen/station.h"
#include "trucks/t01_winter/stations.h"
#include "trucks/t02_teaparty/stations.h"
#include "trucks/t08_beach/stations.h"
#include "trucks/t20_carnival/stations.h"
#include "trucks/t24_friendship/stations.h"

#include <algorithm>

// The rules that all kitchens share, tried on the first two trucks.
class SharedKitchen : public KitchenGame {
protected:
    static constexpr int winterTruck = 35;
    static constexpr int teaTruck = 3;

    Station& at(int id) const { return *kitchen().station(id); }
    // Hides the taps by position and by station inherited from the base, so tests that need an
    // exact spot call GameTest::tap.
    void tap(int id) { KitchenGame::tap(at(id)); }
    // The two taps come with no time between them, and the caller has to wait for the food to go.
    void throwAway(int id) {
        pass(0.5f);  // so that no tap before counts as the first
        tap(id);
        tap(id);
    }
    // The level is held, and a second chance is offered.
    bool ruleBroken() {
        // Waits up to eight seconds, because the result doesn't have to appear at once.
        return passUntil([this] { return kitchen().child(PlayScene::resultTag) != nullptr; }, 8);
    }
    // Level 5-1 forbids burning, level 8-3 the dustbin.
    void fryMeat() {
        // Leaves ready meat in the first burger pan, which must be free before. A failed assertion
        // ends this helper but not the test that called it.
        tap(teaparty::Meat);
        ASSERT_TRUE(passUntil([this] { return at(teaparty::BurgerPans).getIsItemReady(); }, 10));
    }
};

TEST_F(SharedKitchen, ACupThatIsStillPouringServesNoOther) {
    open(teaTruck, 20, 1, allUpgrades);
    everybodyWants({501});
    pass(10);
    kitchen().resetItem(at(teaparty::Cups));
    // Asks which station answers at the first cup's place.
    const auto reached = [this] { return kitchen().stationAt(at(teaparty::Cups).position()); };
    ASSERT_TRUE(at(teaparty::Cups + 1).getIsItemReady());
    // The second cup is full, but a touch on the pouring one must not pass on to it.
    EXPECT_EQ(reached(), nullptr);
    pass(8);
    EXPECT_EQ(reached(), &at(teaparty::Cups));
}

TEST_F(SharedKitchen, ATrayServesItsNextDishWhereverItIsTouched) {
    constexpr struct {
        int truck, maker, tray;
    } trays[] = {{8, beach::Oven, beach::MoonFillPlates},
                 {20, carnival::Fryer, carnival::CornDogs},
                 {24, friendship::Ovens, friendship::PancakePlates}};
    for (const auto& [truck, maker, tray] : trays) {
        SCOPED_TRACE(truck);
        open(truck, 30, 1, allUpgrades);
        tap(maker);
        ASSERT_TRUE(passUntil([&] { return at(tray + 2).getIsItemReady(); }, 30));
        // The spot is kept from before the first dish is taken. Later the same point must reach
        // the next dish, although it was the middle of the first one's area.
        const Vec2 spot = kitchen().ownPoint(at(tray).touchArea().centre());
        EXPECT_EQ(kitchen().stationAt(spot), &at(tray));
        kitchen().resetItem(at(tray));
        EXPECT_EQ(kitchen().stationAt(spot), &at(tray + 1));
    }
}

TEST_F(SharedKitchen, WhatBeginsToCookInALessonNeverBurns) {
    open(winterTruck, 2, 1, 1, true);
    for (int egg = 0; egg < 2; ++egg) {
        // The lesson asks for the tray twice, once for each egg.
        ASSERT_EQ(HintIdentity, winter::Tray);
        tap(winter::Tray);
        pass(0.6f);
    }
    EXPECT_FALSE(isHintAvailable) << "the second egg is still frying";
    ASSERT_TRUE(at(winter::Pans + 1).getIsBusy());
    // Without a lesson an egg on this truck is burnt after about 26 seconds, so 40 would be more
    // than enough.
    pass(40);
    for (int pan = 0; pan < 2; ++pan)
        EXPECT_TRUE(at(winter::Pans + pan).getIsItemReady() && !at(winter::Pans + pan).getIsBurned()) << pan;
}

TEST_F(SharedKitchen, ALevelThatWasLeftInItsLessonCanBePlayed) {
    constexpr int unicornTruck = 16;
    open(unicornTruck, 1, 1, 1, true);
    ASSERT_TRUE(isHintAvailable);
    // This open doesn't touch the lesson settings, so the hint left by the first scene has to be
    // gone through the opening of the second.
    open(tryLevel(unicornTruck, 1, 1));
    pass(5);
    EXPECT_FALSE(isHintAvailable);
    // More than one customer served shows that the level really goes on and doesn't wait for a
    // lesson's tap.
    EXPECT_TRUE(chefWorksUntil([this] { return served() > 1; }, 60));
}

TEST_F(SharedKitchen, OneTapFillsAllPansWithSausagesButOnlyOneWithMeat) {
    using namespace teaparty;
    open(teaTruck, 20, 1, allUpgrades);
    tap(Sausages);
    tap(Meat);
    // Sausages must be in pans 0, 1 and 2 after one tap, meat in pan 0 alone.
    for (int pan = 0; pan < 3; ++pan) {
        EXPECT_TRUE(at(HotDogPans + pan).getIsBusy()) << pan;
        EXPECT_EQ(at(BurgerPans + pan).getIsBusy(), pan == 0) << pan;
    }
}

TEST_F(SharedKitchen, ForgottenFoodBurnsAndOnlyTheBinTakesIt) {
    open(winterTruck, 10);
    tap(winter::Tray);
    // The egg is ready at 5.2 seconds, not yet burnt at 24.2 and burnt at 26.2. A change of the
    // cooking times will show here first.
    pass(5.2f);
    EXPECT_TRUE(at(winter::Pans).getIsItemReady());
    pass(19);
    EXPECT_FALSE(at(winter::Pans).getIsBurned());
    pass(2);
    EXPECT_TRUE(at(winter::Pans).getIsBurned());
    // A single tap on burnt food must not bring it to a plate.
    tap(winter::Pans);
    pass(0.5f);
    EXPECT_EQ(at(winter::Plates).layers(), 0u);
    throwAway(winter::Pans);
    pass(0.5f);
    EXPECT_FALSE(at(winter::Pans).getIsItemReady());
    // The pan must be of use again after the bin.
    tap(winter::Tray);
    EXPECT_TRUE(at(winter::Pans).getIsBusy());
}

TEST_F(SharedKitchen, BurntFoodBreaksTheRuleHoweverFastItIsThrownAway) {
    open(teaTruck, 5);
    fryMeat();
    ASSERT_TRUE(passUntil([this] { return at(teaparty::BurgerPans).getIsBurned(); }, 30));
    // Tapped directly and not through throwAway, whose half second of waiting would give the rule
    // time to act before the food is gone.
    tap(teaparty::BurgerPans);
    tap(teaparty::BurgerPans);
    EXPECT_TRUE(ruleBroken());
    EXPECT_EQ(PTGLV::instance().getFailReason(), PTGLV::RestrictionBroken);
}

TEST_F(SharedKitchen, ASecondChanceLeavesTimeToSaveTheOtherPan) {
    // The seconds between the two pieces of meat, which then burn as far apart.
    for (const float later : {0.1f, 0.3f}) {  // before the level is held, and after
        SCOPED_TRACE(later);
        open(teaTruck, 5, 1, allUpgrades);
        tap(teaparty::BurgerBread);
        tap(teaparty::Meat);
        pass(later);
        tap(teaparty::Meat);
        ASSERT_TRUE(passUntil([this] { return at(teaparty::BurgerPans).getIsBurned(); }, 40));
        ASSERT_TRUE(ruleBroken());
        // Takes the result away and resumes by hand, as no button is tapped here.
        kitchen().child(PlayScene::resultTag)->remove();
        kitchen().panel().ResumeAfterExtraChance();

        pass(2.9f);
        EXPECT_FALSE(kitchen().child(popup::tutorial)) << "another slip is shown";
        const Station& other = at(teaparty::BurgerPans + 1);
        // If the second pan burnt as well there is nothing left to save, and the rest of this
        // round is left out.
        if (other.getIsBurned()) continue;
        tap(teaparty::BurgerPans + 1);
        // As long as ruleBroken would wait, so that a late result would be seen.
        pass(8);
        EXPECT_TRUE(other.free() && !other.getIsItemReady());
        EXPECT_FALSE(kitchen().child(PlayScene::resultTag));
    }
}

TEST_F(SharedKitchen, AnythingThrownAwayBreaksTheRuleAgainstIt) {
    open(teaTruck, 8, 3);
    // Bread alone on a plate is enough: the food needn't be cooked or burnt to count.
    tap(teaparty::BurgerBread);
    throwAway(teaparty::BurgerPlates);
    EXPECT_TRUE(ruleBroken());
}

TEST_F(SharedKitchen, BoostersSaveFoodAndTime) {
    open(winterTruck, 10);
    tap(winter::Tray);
    pass(2);
    // The eggs start two seconds apart, so that one is already burning when the booster comes and
    // the other is not.
    tap(winter::Tray);
    const Station &early = at(winter::Pans), &late = at(winter::Pans + 1);
    ASSERT_TRUE(passUntil([&] { return early.burning(); }, 10));
    PTGLV::instance().enableBooster(booster::noBurn);  // in the break, while the second egg is frying
    pass(40);
    // The booster doesn't stop a burning that has begun. It keeps the later egg ready for the
    // whole 40 seconds.
    EXPECT_TRUE(early.getIsBurned());
    EXPECT_TRUE(late.getIsItemReady());
    EXPECT_FALSE(late.getIsBurned());

    // Frees the first pan, into which the next egg goes.
    throwAway(winter::Pans);
    pass(0.5f);
    PTGLV::instance().enableBooster(booster::instaCook);
    tap(winter::Tray);
    pass(0.2f);
    // Ready after 0.2 seconds, where an egg otherwise takes about five.
    EXPECT_TRUE(early.getIsItemReady());
}

TEST_F(SharedKitchen, OnlyTwoQuickTapsOnOneSpotThrowFoodAway) {
    struct {
        float seconds, points;
        bool thrown;
    } const taps[] = {{0.3f, 40, true}, {0.5f, 0, false}, {0.1f, 60, false}};
    for (const auto& [seconds, points, thrown] : taps) {
        SCOPED_TRACE(testing::Message() << seconds << " s and " << points << " points apart");
        open(winterTruck, 10);
        everybodyWants({501});
        tap(winter::Tray);
        pass(5.5f);
        tap(winter::Pans);
        pass(1);
        const Station& plate = at(winter::Plates);
        // The two taps lie evenly about the middle of the plate: for 40 points, 20 to the left and
        // 20 to the right, so both hit it.
        const Vec2 spot = plate.worldPoint({plate.size().width / 2 - points / 2, plate.size().height / 2});
        GameTest::tap(spot);
        pass(seconds);
        GameTest::tap(spot + Vec2{points, 0});
        pass(1);
        EXPECT_EQ(plate.layers() == 0, thrown);
    }
}

TEST_F(SharedKitchen, QuickTapsOnTwoNeighboursThrowNothingAway) {
    open(winterTruck, 10);
    tap(winter::Tray);
    tap(winter::Tray);
    Station& second = at(winter::Pans + 1);
    ASSERT_TRUE(passUntil([&] { return second.getIsBurned(); }, 40));
    const Rect left = at(winter::Pans).touchArea(), right = second.touchArea();
    // Two points inside the facing edges of the two pans, at one height. The taps are close enough
    // to pass for one spot, and only the change of station tells them apart.
    const Vec2 last{left.maxX() - 2, left.centre().y}, next{right.origin.x + 2, left.centre().y};
    ASSERT_LT((next - last).length(), 50);
    GameTest::tap(last);
    GameTest::tap(next);
    pass(1);
    EXPECT_TRUE(second.getIsBurned());
    // The same point tapped twice does throw the food away, which shows that the first pair failed
    // for the right reason.
    GameTest::tap(next);
    GameTest::tap(next);
    pass(1);
    EXPECT_FALSE(second.getIsBurned());
}

TEST_F(SharedKitchen, APlateIsHeardWhenItIsServedAndNotAtTheBin) {
    const auto pickedUp = [] {
        return std::ranges::count(audio().playing(), "noodles plate pick_truck 2.mp3", &Audio::Playing::file) > 0;
    };
    open(teaTruck, 8, 1, allUpgrades);
    everybodyWants({502});
    ASSERT_TRUE(passUntil([this] { return !kitchen().panel().counter().waiting().empty(); }, 20));
    // The bin comes first, as a sound still playing from the serving would be counted in the
    // second round.
    for (const bool served : {false, true}) {
        tap(teaparty::BurgerBread);
        if (served) {
            fryMeat();
            tap(teaparty::BurgerPans);
            tap(teaparty::BurgerPlates);
        } else {
            throwAway(teaparty::BurgerPlates);
        }
        // The plate is empty in both cases, so the sound is what tells serving from throwing away.
        EXPECT_EQ(passUntil(pickedUp, 0.5f), served);
        EXPECT_EQ(at(teaparty::BurgerPlates).layers(), 0u);
    }
}

TEST_F(SharedKitchen, ACupIsHeardOnceWhenItIsServed) {
    open(teaTruck, 20, 1, allUpgrades);
    everybodyWants({501});
    // Two customers want the same drink, yet one tap serves one cup and must be heard once.
    ASSERT_TRUE(passUntil([this] { return kitchen().panel().counter().waiting().size() > 1; }, 30));
    ASSERT_TRUE(at(teaparty::Cups).getIsItemReady());
    tap(teaparty::Cups);
    EXPECT_EQ(std::ranges::count(audio().playing(), "juice glass pick_truck 1.mp3", &Audio::Playing::file), 1);
}

TEST_F(SharedKitchen, ASausageGivesUnderTheFingerWhereItsPanCant) {
    open(teaTruck, 20, 1, allUpgrades);
    tap(teaparty::Sausages);
    const Station& pan = at(teaparty::HotDogPans);
    ASSERT_TRUE(passUntil([&] { return pan.getIsItemReady(); }, 20));
    tap(teaparty::HotDogPans);  // there is no bun yet
    pass(0.1f);
    const Node& sausage = *pan.piece("T2_SausageOnPanReady.png");
    // The picture of the sausage is stretched 0.1 seconds after the tap and must be back at
    // exactly 1 after 0.4.
    EXPECT_GT(sausage.scaleX(), 1.05f);
    pass(0.3f);
    EXPECT_EQ(sausage.scaleX(), 1);
}

TEST_F(SharedKitchen, AnEmptiedPlateStaysEmpty) {
    open(winterTruck, 10);
    everybodyWants({503});
    ASSERT_TRUE(passUntil([this] { return kitchen().panel().counter().waiting().size() > 0; }, 15));
    tap(winter::Tray);
    pass(5.5f);
    tap(winter::Pans);
    pass(0.5f);
    tap(winter::Salad);
    tap(winter::Plates);  // served while the salad is still landing
    pass(2);
    EXPECT_EQ(at(winter::Plates).layers(), 0u);
    // The layers alone wouldn't show a picture that lands late and stays, so the plate's children
    // are looked at too.
    const std::vector<Node*> left = at(winter::Plates).childList();
    EXPECT_TRUE(std::none_of(left.begin(), left.end(), [](const Node* food) { return food->visible(); }));
}

TEST_F(SharedKitchen, ALevelOpenedDirectlyHasWhatThePlayerHasByThen) {
    constexpr int eggWithSpinach = 506;
    open(tryLevel(winterTruck, 7, 3));  // the first star has opened level 8, and its dish is ordered
    EXPECT_EQ(getItemLevel(winterTruck, eggWithSpinach), 1);
    // The lollipop is still locked here and open on the tea truck at level 3, where the next
    // booster is still locked.
    EXPECT_TRUE(isBoosterLocked(booster::lollipop));
    open(tryLevel(teaTruck, 3, 1));
    EXPECT_FALSE(isBoosterLocked(booster::lollipop));
    EXPECT_TRUE(isBoosterLocked(booster::magicServe));
}

TEST_F(SharedKitchen, ALevelOpenedDirectlyExplainsNothingThatCameBefore) {
    open(tryLevel(23, 2, 2));  // its goal is likes
    // Nothing is tapped: the customers must come by themselves, which they wouldn't do behind an
    // explanation.
    EXPECT_TRUE(passUntil([this] { return kitchen().panel().counter().came() > 1; }, 20));
}
