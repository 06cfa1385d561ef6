/*
 * Plays levels up to their end and checks whether they are won, lost for the right reason, or
 * carried on after a continue. The callbacks of LevelGame write `end` and `paid`, and the tests
 * wait for `end` to change. goOn() clears it, raises the second goal value and resumes the panel,
 * which is why each goal list here has its limit, customers or seconds, in second place.
 */
#include "tests/levelplay/level_game.h"

namespace {

using Reason = PTGLV::FailReason;

TEST_F(LevelGame, EveryGoalCanBeReachedAndMissed) {
    struct Case {
        const char* name;
        std::vector<int> goals;
        std::vector<int> values;
        int served;
        End end;
        Reason reason = Reason::OutOfTime;
    };
    // An egg costs 5 coins and brings a tip of 1, so two of them just reach 12 and just miss 13.
    // `served` caps the dishes that are handed out; after that the level is left to run into its
    // limit.
    const Case cases[] = {
        // Two eggs bring twelve coins with their tips.
        {"coins of customers", {Goal::Coins, Goal::Customers}, {12, 2}, 2, End::Won},
        {"too few coins", {Goal::Coins, Goal::Customers}, {13, 2}, 2, End::Lost, Reason::OutOfCustomers},
        {"coins in time", {Goal::Coins, Goal::Seconds}, {12, 20}, 2, End::Won},
        {"too few coins in time", {Goal::Coins, Goal::Seconds}, {13, 20}, 2, End::Lost, Reason::OutOfTime},
        {"likes", {Goal::Likes, Goal::Customers}, {3, 3}, 3, End::Won},
        {"too few likes", {Goal::Likes, Goal::Customers}, {3, 3}, 2, End::Lost, Reason::OutOfCustomers},
        {"dishes", {Goal::Dishes, Goal::Seconds}, {4, 30}, 4, End::Won},
        {"too few dishes", {Goal::Dishes, Goal::Seconds}, {4, 30}, 3, End::Lost, Reason::OutOfTime},
        {"a rule that is kept", {Goal::Dishes, Goal::Customers, Goal::NoLostCustomer}, {2, 2}, 2, End::Won},
    };
    for (const Case& one : cases) {
        SCOPED_TRACE(one.name);
        play({.goals = one.goals, .values = one.values});
        serveUntilTheEnd(one.served);
        EXPECT_EQ(end, one.end);
        // The reason is compared only for a lost level, so the default in the rows that are won
        // means nothing.
        EXPECT_TRUE(end == End::Won || PTGLV::instance().getFailReason() == one.reason);
    }
}

TEST_F(LevelGame, ABrokenRuleStopsTheLevelAtOnceAndMayBeForgiven) {
    for (const int rule : {Goal::NoDustbin, Goal::NoBurning}) {
        SCOPED_TRACE(rule);
        play({.goals = {Goal::Dishes, Goal::Customers, rule}, .values = {4, 4}});
        ASSERT_TRUE(passUntilWaiting(2));
        const float patience = customer(1).getCustPercentage();
        // The bare counter has neither a dustbin nor anything that burns, so the test reports the
        // broken rule itself.
        panel().SpecialTargetFail({500, 200});
        pass(3.9f);  // the player sees where it happened
        EXPECT_EQ(end, End::None);
        pass(0.2f);
        EXPECT_EQ(end, End::Lost);
        EXPECT_EQ(PTGLV::instance().getFailReason(), Reason::RestrictionBroken);
        // The level stood still in the meantime: 4.1 of 20 seconds would have cost about 20
        // percent.
        EXPECT_EQ(customer(1).getCustPercentage(), patience);
        panel().SpecialTargetFail({500, 200});  // a level ends once
        pass(5);

        // Adds nothing to the limit; being forgiven only lets the level go on.
        goOn(0);
        serveUntilTheEnd();
        EXPECT_EQ(end, End::Won);
    }
}

TEST_F(LevelGame, ALostCustomerBreaksTheRuleUnlessTheClockSentThemAway) {
    const Rules rules{.goals = {Goal::Coins, Goal::Seconds, Goal::NoLostCustomer}, .values = {1, 30}, .patience = 8};
    play(rules);
    ASSERT_TRUE(passUntil([&] { return end != End::None; }, 40));
    EXPECT_EQ(end, End::Lost);
    EXPECT_EQ(PTGLV::instance().getFailReason(), Reason::RestrictionBroken);
    EXPECT_EQ(waiting(), 3) << "only one has left";

    // Forgiven, and then everybody is served until the time is over.
    goOn(0);
    serveUntilTheEnd();
    EXPECT_EQ(end, End::Won);
}

// Only who serves everybody reaches these goals.
TEST_F(LevelGame, WhoIsForgivenComesBackAndTheOthersCanBeSaved) {
    // The first three orders hold 1 + 3 + 2 = 6 dishes, exactly the goal. A lost customer has to
    // return with the same order: if the fourth one came in place of the second, only 1 + 2 + 1 =
    // 4 dishes could be served.
    const Rules rules{.goals = {Goal::Dishes, Goal::Customers, Goal::NoLostCustomer},
                      .values = {6, 3},
                      .orders = {{egg}, {salad, salad, egg}, {egg, egg}, {egg}},
                      .patience = 8,
                      .next = 0.5f};
    play(rules);
    ASSERT_TRUE(passUntilWaiting(1));
    serve(egg);
    for (int chance = 0; chance < 2; ++chance) {
        ASSERT_TRUE(passUntil([&] { return end == End::Lost; }, 60));
        EXPECT_EQ(PTGLV::instance().getFailReason(), Reason::RestrictionBroken);
        goOn(0);
        EXPECT_TRUE(find(&panel(), "2")) << "are still to be served";
        // These customers came half a second apart, so whoever stayed had about that much patience
        // left when the level stopped. Lasting 2.9 seconds shows that they were given new time.
        pass(2.9f);
        EXPECT_EQ(end, End::None);
    }
    serveUntilTheEnd();
    EXPECT_EQ(end, End::Won);
    EXPECT_EQ(panel().customersServed(), 3);
}

TEST_F(LevelGame, TheLastOneWhoIsLostIsAmongThoseWhoAreBought) {
    for (const int bought : {1, 3}) {  // by video, and in full
        play({.goals = {Goal::Likes, Goal::Customers, Goal::NoLostCustomer}, .values = {2, 2}, .patience = 8});
        ASSERT_TRUE(passUntilWaiting(1));
        serve(egg);
        ASSERT_TRUE(passUntil([&] { return end != End::None; }, 60));
        // Not RestrictionBroken, although the rule is among the goals: the one who left was also
        // the last one to come.
        EXPECT_EQ(PTGLV::instance().getFailReason(), Reason::OutOfCustomers);
        goOn(bought);
        serveUntilTheEnd();
        EXPECT_EQ(end, End::Won);
        EXPECT_EQ(panel().customersServed(), 1 + bought);
    }
}

TEST_F(LevelGame, AContinueGivesTheLevelMoreRoom) {
    struct Case {
        const char* name;
        int limit;
        int amount;
        int more;
    };
    // Two of three customers are served and the third is lost, so 2 dishes are missing, just what
    // the two extra customers bring.
    for (const Case& one : {Case{"customers", Goal::Customers, 3, 2}, Case{"seconds", Goal::Seconds, 14, 20}}) {
        SCOPED_TRACE(one.name);
        play({.goals = {Goal::Dishes, one.limit}, .values = {4, one.amount}});
        serveUntilTheEnd(2);
        ASSERT_EQ(end, End::Lost);
        // Must not be taken from the seconds of the level.
        pass(10);  // the player thinks about it
        goOn(one.more);
        serveUntilTheEnd();
        EXPECT_EQ(end, End::Won);

        // It can also be missed again.
        play({.goals = {Goal::Dishes, one.limit}, .values = {400, one.amount}});
        serveUntilTheEnd(2);
        goOn(one.more);
        serveUntilTheEnd(2);
        EXPECT_EQ(end, End::Lost);
    }
}

// The last coins are still in the air when the last customer has been served, or when the time is over.
TEST_F(LevelGame, WhatWasServedInTimeCounts) {
    play({.goals = {Goal::Coins, Goal::Seconds}, .values = {6, 15}});
    pass(1 + 14.9f);
    EXPECT_GT(waiting(), 0);
    serve(egg);
    // Coins fly for more than 1.6 seconds, longer than the clock still has, so the level has to
    // wait for them before it decides.
    ASSERT_TRUE(passUntil([&] { return end != End::None; }, 5));
    EXPECT_EQ(end, End::Won);
    EXPECT_EQ(paid, 6);
}

TEST_F(LevelGame, NobodyComesWhenTheLevelIsAboutToEnd) {
    play({.goals = {Goal::Coins, Goal::Seconds}, .values = {1, 20}, .next = 0.5f});
    pass(1 + 16.2f);
    const int came = panel().counter().came();
    // All places are taken. With half a second between customers, only the lack of room has kept
    // others away until now.
    EXPECT_EQ(came, 4);
    for (int dish = 0; dish < 4; ++dish) serve(egg);
    pass(3.5f);  // the places are free again, but there are less than five seconds left
    EXPECT_EQ(panel().counter().came(), came);
    // Time is over: the counter is empty, and only those who were there have been counted.
    ASSERT_TRUE(passUntil([&] { return end != End::None; }, 5));
    EXPECT_EQ(waiting(), 0);
    EXPECT_EQ(panel().customersServed(), 4);
}

}  // namespace
