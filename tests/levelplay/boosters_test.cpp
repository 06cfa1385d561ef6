/*
 * Checks when a booster is used up, refused, offered for sale or explained by a tutorial. The
 * tests tap a slot of the strip through use() and then compare the stock with the two pieces that
 * the fixture hands out. Timing matters throughout, because whether a tap does anything depends on
 * who is waiting and how much patience they have lost.
 */
#include "foundation/progress/boosters.h"
#include "events/achievements/achievements.h"
#include "foundation/windows/hub.h"
#include "tests/levelplay/level_game.h"

namespace {

using namespace booster;

// The three boosters of the top strip are unlocked.
class Boosters : public LevelGame {
protected:
    Boosters() {
        // Levels of both trucks add up: these 20 and the 3 that LevelGame sets for truck 35 make
        // 23, more than the 20 that instaServe needs.
        setReachLevel(3, 20);
        for (const int booster : {instaServe, lollipop, magicServe}) addBooster(booster, 2);
    }

    void use(int booster) {
        tap(strip().slotPosition(booster));
        pass(0.8f);
    }
};

TEST_F(Boosters, HelpWaitingCustomersAndAreSpentOnlyThen) {
    const Rules rules{.values = {1000, 9}, .orders = {{egg, salad}, {salad}}, .next = 3};
    play(rules);
    for (const int booster : {instaServe, lollipop, magicServe}) {
        use(booster);
        EXPECT_EQ(getBooster(booster), 2) << "nobody is there yet";
    }

    ASSERT_TRUE(passUntilWaiting(2));
    const auto customers = panel().counter().waiting();
    // Checked below to be under 90, so that the later value above 97 can only come from a refill
    // and not from a customer who had hardly waited.
    const float before = customers[0]->getCustPercentage();
    use(lollipop);
    EXPECT_EQ(getBooster(lollipop), 1);
    pass(0.5f);
    EXPECT_GT(customers[0]->getCustPercentage(), 97);
    EXPECT_LT(before, 90);

    // Now the second one is the most impatient.
    use(magicServe);
    EXPECT_EQ(getBooster(magicServe), 1);
    EXPECT_FALSE(customers[1]->isWaiting());
    EXPECT_TRUE(customers[0]->isWaiting());

    ASSERT_TRUE(passUntilWaiting(3));
    use(instaServe);
    EXPECT_EQ(waiting(), 0);
    EXPECT_EQ(getBooster(instaServe), 1);
    // One customer went with the magic dish and three with the instant serving.
    EXPECT_EQ(panel().customersServed(), 4);

    constexpr int fiveTimes = 6;
    // Three boosters were spent, but only two of them count, at 20 percent each.
    EXPECT_EQ(getAchievementPercentage(fiveTimes), 40) << "the magic dish doesn't count for the truck's rewards";
}

TEST_F(Boosters, ALollipopIsNotWastedOnTheCalm) {
    play({.values = {1000, 1}});
    ASSERT_TRUE(passUntilWaiting(1));
    use(lollipop);  // at once, and then while the first one still works
    EXPECT_EQ(getBooster(lollipop), 2);
    // More than a quarter of the 20 seconds of patience is gone after this, so the first of the
    // next two taps has something to refill.
    pass(5);
    use(lollipop);
    use(lollipop);
    EXPECT_EQ(getBooster(lollipop), 1);
}

TEST_F(Boosters, AnEmptySlotSellsExceptForLollipops) {
    std::vector<int> offered;
    upward().BoosterPurchaseSingle = [&](int booster) {
        offered.push_back(booster);
        return std::make_unique<Node>();
    };
    // Takes away both pieces that the fixture gave, so that the taps meet empty slots.
    for (const int booster : {instaServe, lollipop, magicServe}) decBooster(booster, 2);
    play({});
    for (const int booster : {lollipop, magicServe}) use(booster);
    EXPECT_EQ(offered, std::vector{magicServe});
}

TEST_F(Boosters, EachIsTaughtOnceInTheLevelThatUnlocksIt) {
    struct Case {
        int booster;
        int unlockedAt;
        int customers;
    };
    for (const Case& one : {Case{lollipop, 13, 1}, Case{magicServe, 14, 1}, Case{instaServe, 20, 2}}) {
        SCOPED_TRACE(one.booster);
        // Truck 35 already contributes 3 levels. For an unlocking level of 13 the first truck
        // therefore has to stand at 13 - 3 = 10.
        settings().setInt("setReachLevel_3", one.unlockedAt - 3);
        play({.values = {1000, 3}, .orders = {{egg}}});
        pass(0.5f);
        EXPECT_EQ(waiting(), one.customers);
        for (const auto* customer : panel().counter().waiting()) EXPECT_EQ(customer->getCustPercentage(), 30);

        use(one.booster);  // any tap, also this one, only goes on to the next step...
        EXPECT_EQ(getBooster(one.booster), 1) << "...and then uses the slot that it points at";
        EXPECT_FALSE(isHintAvailable);
        EXPECT_EQ(strip().child(popup::tutorial), nullptr);
        pass(1);
        if (one.booster == lollipop)
            EXPECT_GT(customer(0).getCustPercentage(), 90);
        else
            EXPECT_EQ(waiting(), 0);

        // The other customers come by themselves, and the tutorial never does again.
        serveUntilTheEnd();
        // The same level again, with the booster still in stock: only the fact that it has been
        // taught can keep the hint away.
        play({.values = {1000, 1}, .orders = {{egg}}});
        EXPECT_FALSE(isHintAvailable);
    }
}

TEST_F(Boosters, ThoseForAWholeLevelFlyInBeforeItBegins) {
    show({});
    for (const int booster : {5008, 5002}) PTGLV::instance().enableBooster(booster);
    // Nobody has come after 9.3 seconds and the first customer has after 9.6, so a shift of more
    // than a few tenths in any of these delays shows up here.
    pass(4.8f + 3.5f + 1);  // then the target is shown, and the first customer takes a second
    EXPECT_EQ(panel().counter().came(), 0);
    pass(0.3f);
    EXPECT_EQ(panel().counter().came(), 1);
}

}  // namespace
