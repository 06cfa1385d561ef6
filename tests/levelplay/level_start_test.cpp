#include "foundation/windows/pt_walkthrough.h"
#include "tests/levelplay/level_game.h"

#include <set>

namespace {

TEST_F(LevelGame, TheTargetIsShownAndThenCustomersCome) {
    show({.goals = {Goal::Coins, Goal::Seconds}, .values = {5, 30}});
    pass(0.2f + 0.2f + 3.5f + 1);  // the first customer takes FCustSpawn / 1.5 seconds
    tap({568, 320});               // the target goes by itself
    EXPECT_EQ(panel().counter().came(), 0);
    pass(0.2f);
    EXPECT_EQ(panel().counter().came(), 1);
    EXPECT_EQ(waiting(), 0);  // still walking in
    pass(3.6f);
    EXPECT_EQ(waiting(), 1);
}

// The loading overlay paints whatever the level holds.
TEST_F(LevelGame, ALevelHoldsFromItsStartWhatItShowsLater) {
    show({.values = {1, 5}});
    std::set<std::string> held;
    for (const Picture& picture : pictures().inUse()) held.insert(picture.name);
    passUntil(
        [&] {
            if (waiting() > 2) {
                for (int dishes = 0; dishes < 3; ++dishes) serve(egg);
            }
            for (const Picture& picture : pictures().inUse()) {
                EXPECT_FALSE(held.insert(picture.name).second) << picture.name;
            }
            return false;
        },
        15);
    EXPECT_GT(panel().score().earnCombo(), 0);
}

TEST_F(LevelGame, AChosenBoosterPopsUpAfterTwoSeconds) {
    show({});
    PTGLV::instance().enableBooster(5008);
    pass(2.1f);
    const Node* const glow = find(&strip(), "JX2BoosterActivatedBack.png");
    ASSERT_TRUE(glow);
    EXPECT_EQ(glow->parent()->scale(), 0);
    pass(0.5f);
    EXPECT_EQ(glow->parent()->scale(), 2);
}

// First the truck is introduced, at the next start the goal. The level waits until the player has read it.
TEST_F(LevelGame, TheChefExplainsWhatIsNew) {
    settings().setInt("TruckIntroHint35", 0);
    settings().setInt("GoalHint5", 0);
    const Rules rules{.goals = {Goal::Likes, Goal::Customers}, .values = {1, 1}};
    for (const char* const news : {"TruckIntroHint35", "GoalHint5"}) {
        show(rules);
        pass(2);
        tap({568, 320});  // too early
        pass(20);
        EXPECT_EQ(panel().counter().came(), 0);
        EXPECT_EQ(settings().getInt(news), 1);
        if (settings().getInt("GoalHint5") == 1) {
            stage().backKey();
        } else {
            tap({568, 320});
        }
        serveUntilTheEnd();
        EXPECT_EQ(end, End::Won);
    }
    play(rules);
    EXPECT_TRUE(passUntilWaiting(1));
}

// Tutorials bring their customers to places of their own choice, one right after the other.
TEST_F(LevelGame, ATutorialsCustomerIsNeverLost) {
    for (const bool served : {true, false}) {
        play({.values = {1, 2}, .patience = 8, .next = 100});
        ASSERT_TRUE(passUntilWaiting(1));
        const int place = panel().counter().waiting().front()->tag();
        panel().callGenerateCustDirect(place);  // somebody waits there already
        EXPECT_EQ(panel().counter().came(), 1);

        if (served) serve(egg);
        ASSERT_TRUE(passUntil([&] { return waiting() == 0; }, 10));
        panel().callGenerateCustDirect(place);
        pass(5);  // the last one has gone
        EXPECT_EQ(waiting(), 1);
        serveUntilTheEnd();
        EXPECT_EQ(end, End::Won);
    }
}

TEST_F(LevelGame, ALevelThatNobodyChoseIsTheOneThePlayerHasReached) {
    settings().setInt("setReachLevel_35", 1);
    setNumberOfStar(35, 1, 1);
    LevelGoalType.clear();
    stage().show(BareCounter::createScene());
    EXPECT_EQ(LevelGoalValue, (std::vector{25, 60}));
    ASSERT_TRUE(passUntilWaiting(1));
    EXPECT_EQ(panel().counter().waiting().front()->getActivityList().size(), 3u);
}

}  // namespace
