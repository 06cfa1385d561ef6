/*
 * Follows a dish from the tap on its plate to what it earns: coins and tips, combos, likes,
 * tournament points and flowers. The patience of the customer decides much of this, so the tests
 * let an exact time pass before they serve; with the usual 20 seconds, each second costs five
 * percent. Results are read from the score or from global counters, the coins only after they have
 * had time to fly to the bar. Portrait covers what no counter tells, the face that a leaving
 * customer shows.
 */
#include "engine/canvas.h"
#include "engine/sdl/figure_painter.h"
#include "engine/skeleton.h"
#include "events/daily_tasks/daily_tasks.h"
#include "events/event_registry.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/timers.h"
#include "levelplay/pt_character.h"
#include "tests/levelplay/level_game.h"

#include <array>

namespace {

using Dishes = std::vector<int>;

TEST_F(LevelGame, MoneyDependsOnTheGoalTheMoodAndDoubleCoins) {
    struct Case {
        const char* name;
        int goal;
        float patienceUsed;  // of 20 seconds
        bool doubled;
        int coins;
        int tip;  // of these
    };
    // The salad costs 7 coins and has two things in it, which make the tip: 7 + 2 = 9. After 17 of
    // 20 seconds only 15 percent of the patience is left and the tip is gone. Without a coin goal
    // the dish brings a flat 10 and no tip.
    const Case cases[] = {
        {"an egg salad and its tip", Goal::Coins, 0, false, 9, 2},
        {"an angry customer gives no tip", Goal::Coins, 17, false, 7, 0},
        {"both are doubled", Goal::Coins, 0, true, 18, 4},
        {"a fixed price", Goal::Dishes, 0, false, 10, 0},
        {"doubled too", Goal::Likes, 0, true, 20, 0},
    };
    for (const Case& one : cases) {
        SCOPED_TRACE(one.name);
        play({.goals = {one.goal, Goal::Customers}, .values = {100, 1}, .orders = {{salad}}});
        if (one.doubled) PTGLV::instance().enableBooster(5008);
        ASSERT_TRUE(passUntilWaiting(1));
        pass(one.patienceUsed);
        // The tally of the day runs on from case to case, so only its growth can be compared.
        const int tipsOfTheDay = getDailyChallangeValue(task::tips);
        serve(salad);
        pass(2);
        EXPECT_EQ(getDailyChallangeValue(task::tips), tipsOfTheDay + one.tip);
        EXPECT_EQ(panel().score().earnCoin(), one.coins);
        // A coin goal counts the money, the other two goals count the one dish or the one like.
        EXPECT_EQ(panel().score().reached(), one.goal == Goal::Coins ? one.coins : 1);
    }
}

TEST_F(LevelGame, CoinsCountWhenTheyArriveAtTheBar) {
    play({});
    ASSERT_TRUE(passUntilWaiting(1));
    serve(egg);
    pass(1.6f);
    EXPECT_EQ(panel().score().earnCoin(), 0);
    // The flight ends between 1.6 and 1.8 seconds. The tests that wait two seconds before they
    // read the score rely on this.
    pass(0.2f);
    EXPECT_EQ(panel().score().earnCoin(), 6);
}

TEST_F(LevelGame, QuickServingPaysExtraFromTheThirdDishToTheFifth) {
    play({.goals = {Goal::Dishes, Goal::Customers}, .values = {100, 50}, .orders = {{egg, egg, egg}}});
    // Four customers with three eggs each want 12, more than the 9 served below, so each tap finds
    // a taker.
    ASSERT_TRUE(passUntilWaiting(4));
    // Running totals: the third dish adds 10, the fourth and the fifth 15 each. The sixth and the
    // seventh start the next series without a bonus, and the eighth, its third, adds 10 again.
    const int bonusAfter[] = {0, 0, 10, 25, 40, 40, 40, 50};  // the sixth dish begins anew
    for (const int bonus : bonusAfter) {
        serve(egg);
        pass(0.3f);
        EXPECT_EQ(panel().score().earnCombo(), bonus);
    }
    pass(3);  // too slow
    serve(egg);
    // In an unbroken series this dish would have been the fourth and added 15.
    EXPECT_EQ(panel().score().earnCombo(), 50);
    EXPECT_EQ(settings().getInt("TotalCombo"), 50);
    EXPECT_EQ(getDailyChallangeValue(5), 50);
}

TEST_F(LevelGame, ALikeNeedsHalfOfThePatience) {
    for (const bool patient : {true, false}) {
        play({.goals = {Goal::Likes, Goal::Customers}, .values = {5, 1}});
        ASSERT_TRUE(passUntilWaiting(1));
        // Leaves 51 or 49 percent, just on either side of the half.
        pass(patient ? 9.8f : 10.2f);
        serve(egg);
        pass(2);
        EXPECT_EQ(panel().score().reached(), patient ? 1 : 0);
    }
}

TEST_F(LevelGame, ALikeHangsOnThePatienceBarOfWhoIsStillHappy) {
    for (const int goal : {Goal::Likes, Goal::Coins}) {
        SCOPED_TRACE(goal);
        play({.goals = {goal, Goal::Customers}, .values = {5, 1}});
        ASSERT_TRUE(passUntilWaiting(1));
        PTCustPopup& first = *panel().counter().waiting().front();
        const auto likeHangs = [&] { return find(&first, getGoalIconImageName(Goal::Likes)) != nullptr; };
        // Patience is at 32.5 percent now and at 25 after the next wait; the like drops in
        // between. Once candyAction() has calmed the customer, it is expected to hang there again.
        pass(13.5f);
        EXPECT_EQ(likeHangs(), goal == Goal::Likes);
        pass(1.5f);
        EXPECT_FALSE(likeHangs()) << "it has fallen off";
        first.candyAction();
        pass(1);
        EXPECT_EQ(likeHangs(), goal == Goal::Likes);
    }
}

TEST_F(LevelGame, ATournamentCountsWhatItIsAbout) {
    const struct {
        const char* counted;
        int tournament;
        float patienceUsed;  // of 20 seconds
        int points;
    } cases[] = {
        {"customers", 1, 0, 1},
        {"dishes", 2, 0, 3},
        {"combos", 3, 0, 1},
        {"what is in the dishes, twice", 4, 0, 12},
        {"but not in one for an angry customer", 4, 17, 8},
        {"customers again", 5, 0, 1},
    };
    // A salad has two things in it, so three of them give 3 * 2 * 2 = 12 points. For an angry
    // customer the first gives none but calms them, and the other two give 4 each, hence 8. Three
    // quick dishes make a single combo.
    for (const auto& [counted, tournament, patienceUsed, points] : cases) {
        SCOPED_TRACE(counted);
        WhichTournamentStarted = tournament;
        // A global that the cases share, so each has to start from zero.
        UserTRMScoreCount = 0;
        play({.values = {1000, 1}, .orders = {{salad, salad, salad}}});
        ASSERT_TRUE(passUntilWaiting(1));
        pass(patienceUsed);
        for (int dish = 0; dish < 3; ++dish) {
            serve(salad);
            pass(0.3f);
        }
        EXPECT_EQ(UserTRMScoreCount, points);
    }
}

TEST_F(LevelGame, TheMostImpatientCustomerGetsTheDish) {
    play({.orders = {{egg, salad}, {salad}, {egg}}, .next = 4});
    ASSERT_TRUE(passUntilWaiting(3));
    const auto customers = panel().counter().waiting();
    // The first and the third customer both want an egg; the first has waited eight seconds longer
    // and gets it.
    serve(egg);
    EXPECT_EQ(customers[0]->getActivityList(), Dishes{salad});
    EXPECT_EQ(customers[0]->getCustPercentage(), 100);  // a part of the order calms
    // Now the second one has waited longer than the first.
    serve(salad);
    EXPECT_FALSE(customers[1]->isWaiting());
    EXPECT_TRUE(customers[0]->isWaiting());
    serve(salad);
    serve(salad);  // nobody wants another one
    // The third customer is left, who wants an egg and no salad.
    EXPECT_EQ(waiting(), 1);
    EXPECT_EQ(panel().customersServed(), 2);
}

TEST_F(LevelGame, CustomersLosePatienceInThreeMoods) {
    play({.patience = 10});
    ASSERT_TRUE(passUntilWaiting(1));
    PTCustPopup& first = *panel().counter().waiting().front();
    // The waits add up. Of 10 seconds, 5.9 leave 41 percent and a calm face, 6.1 leave 39 and an
    // impatient one, 8.1 leave 19 and an angry one. At 9.8 the customer is still there, and at
    // 10.2 gone.
    const std::pair<float, int> moods[] = {
        {5.9f, PTCharacter::Calm}, {0.2f, PTCharacter::Impatient}, {2, PTCharacter::Angry}, {1.7f, PTCharacter::Angry}};
    for (const auto& [seconds, mood] : moods) {
        pass(seconds);
        EXPECT_EQ(first.getCustomerMood(), mood);
    }
    EXPECT_TRUE(first.isWaiting());
    pass(0.4f);
    EXPECT_FALSE(first.isWaiting());
    EXPECT_EQ(panel().customersServed(), 0);
    EXPECT_EQ(panel().score().earnCoin(), 0);
}

// Draws customers to look at their faces.
class Portrait : public Canvas {
public:
    // Only the textures are noted, since a face is recognised by its picture; the other calls of
    // the canvas have nothing to add.
    void picture(const Picture& drawn, Rect, Colour, Blend, bool, bool) override { seen_.push_back(drawn.texture); }
    void triangles(Texture*, std::span<const Corner>, Blend) override {}
    void beginClip() override {}
    void clipContent(float, bool) override {}
    void endClip() override {}

    // Which skin the customer wears isn't known here, so the face for this mood is looked up in
    // each of them.
    bool shows(Mood mood) const {
        return std::ranges::any_of(std::array{"shally", "Twisha", "Grandmother", "Lilly", "Grandfather", "john"},
                                   [&](const std::string& skin) {
                                       const FigurePictures& look = picturesOf(*figureFor(skin + ".skel"));
                                       const auto& face = look.faces[static_cast<std::size_t>(mood)];
                                       return std::ranges::count(seen_, face.texture) > 0;
                                   });
    }

private:
    std::vector<std::shared_ptr<Texture>> seen_;
};

// Goes through the whole tree but draws only figures that are walking, so the faces of customers
// who stand at the counter don't get into the portrait.
void drawWalkers(Node& below, Portrait& portrait) {
    const auto* const figure = dynamic_cast<Skeleton*>(&below);
    if (figure && figure->current()->name == "Walk") below.draw(portrait);
    for (Node* const child : below.childList()) drawWalkers(*child, portrait);
}

TEST_F(LevelGame, OnlyWhoWasServedLeavesWithASmile) {
    for (const bool served : {true, false}) {
        play({.values = {1000, 1}, .patience = 6});
        ASSERT_TRUE(passUntilWaiting(1));
        // Half a second before the patience of 6 seconds ends. Whoever isn't served now leaves
        // unaided, so a second later the customer is walking out in both cases.
        pass(5.5f);
        if (served) serve(egg);
        pass(1);
        Portrait leaving;
        drawWalkers(level(), leaving);
        EXPECT_EQ(leaving.shows(Mood::Happy), served);
        EXPECT_EQ(leaving.shows(Mood::Impatient), !served);
    }
}

TEST_F(LevelGame, OnTheFirstTruckNobodyEverLeaves) {
    // Makes the snack truck the first one; it has to be set before the level is built.
    TruckSequence = {35, 3};
    play({.patience = 10});
    ASSERT_TRUE(passUntilWaiting(4));
    pass(60);
    EXPECT_EQ(waiting(), 4);
    EXPECT_EQ(customer(0).getCustomerMood(), PTCharacter::Calm);
    EXPECT_EQ(customer(0).getCustPercentage(), 0);
    serveUntilTheEnd();
    // Four times 5 + 1 coins, and 10 + 15 for the third and the fourth dish in a row. The tips are
    // paid although no patience is left, because the mood has stayed calm.
    EXPECT_EQ(PTGLV::instance().getEarnCoin(), 24 + 25);  // four eggs with tips, and the combo
}

TEST_F(LevelGame, SomeCustomersBringAFlowerWhileTheIceCreamEventRuns) {
    settings().setBool("BPEventStarted", true);
    setEventActive(event::iceCream, true);
    SaveTimeCommon(eventTimerSlot(event::iceCream));
    const struct {
        std::vector<int> carriers;
        int flowers;
    } cases[] = {{{0, 2, 4}, 3}, {{4, 0, 2}, 2}, {{4, 2, 0}, 2}};  // an early one may cost a later one its flower
    for (const auto& [carriers, flowers] : cases) {
        // show() and not play(), so that the carriers can be set before the first customer comes.
        show({.values = {1000, 5}, .orders = {{egg}, {egg}, {egg}, {egg}, {egg}}});
        EXPECT_GE(BPE_TotalCustFlower, 2);
        EXPECT_LE(BPE_TotalCustFlower, 4);
        // Starting the level has drawn its own number of flowers, checked above to be from 2 to 4.
        // Fixed carriers replace the draw so that the count is known.
        BPE_FlowerCust = carriers;
        BPE_TotalCustFlower = 3;
        serveUntilTheEnd();
        EXPECT_EQ(BPE_UserScoreCounter, flowers) << carriers[0] << carriers[1];
    }
}

}  // namespace
