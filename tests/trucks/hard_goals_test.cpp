/*
 * Plays listed truck goals from start to finish with the robot chef at item level 3 and checks
 * that the level is won. Both suites share one parameter type and one stop condition, a window in
 * front, and then look at which window it is. The first suite adds two boosters and may use one
 * second chance, and it also checks the stars. The second has the chef's play alone.
 */
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/windows/window.h"
#include "levelplay/level_score.h"
#include "levelplay/pt_pa_top_panel.h"
#include "results/level_complete.h"
#include "robot/eyes.h"
#include "tests/trucks/kitchen_game.h"

namespace {
constexpr int bestKitchen = 3;

struct HardGoal {
    int truck;
    int level;
    int subLevel;
};

// PrintToStringParamName builds the test names from this, so it may write nothing but letters and
// digits: {20, 20, 2} becomes Truck20Level20Part2.
void PrintTo(const HardGoal& goal, std::ostream* out) {
    *out << "Truck" << goal.truck << "Level" << goal.level << "Part" << goal.subLevel;
}

class GoalThatNeedsHelp : public KitchenGame, public testing::WithParamInterface<HardGoal> {};
// A type of its own lets this suite be instantiated with its own list of goals.
class TightGoal : public GoalThatNeedsHelp {};

// True for a win, a loss or an offer alike, so callers must check the window's type afterwards.
bool inFront() { return Window::frontmost() != nullptr; }
}  // namespace

TEST_P(GoalThatNeedsHelp, IsWonWithTheBestKitchenAndAtMostOneSecondChance) {
    const auto [truck, level, subLevel] = GetParam();
    addBooster(booster::extraTime, 1);
    addBooster(booster::extraCustomers, 1);
    open(truck, level, subLevel, bestKitchen);

    ASSERT_TRUE(chefWorksUntil(inFront, 300));
    pass(1);
    // There is no loop here: after one second chance the next window has to be the win.
    if (tapText("Use")) {
        pass(1);
        ASSERT_TRUE(chefWorksUntil(inFront, 100));
    }
    EXPECT_TRUE(dynamic_cast<LevelComplete*>(Window::frontmost()));
    // Part 2 of a level must leave exactly two stars, not just a won level.
    EXPECT_EQ(getNumberOfStar(truck, level), subLevel);
}

INSTANTIATE_TEST_SUITE_P(Trucks, GoalThatNeedsHelp,
                         testing::Values(HardGoal{20, 20, 2}, HardGoal{20, 28, 1}, HardGoal{20, 29, 1},
                                         HardGoal{31, 2, 1}, HardGoal{32, 16, 1}, HardGoal{33, 2, 1}),
                         testing::PrintToStringParamName());

// These need nearly every combo, or every customer who can come in the time.
TEST_P(TightGoal, IsWonWithTheBestKitchenAlone) {
    const auto [truck, level, subLevel] = GetParam();
    open(truck, level, subLevel, bestKitchen);

    ASSERT_TRUE(chefWorksUntil(inFront, 300));
    EXPECT_TRUE(dynamic_cast<LevelComplete*>(Window::frontmost()))
        << kitchen().panel().score().reached() << " of " << LevelGoalValue.front();
}

INSTANTIATE_TEST_SUITE_P(Trucks, TightGoal,
                         testing::Values(HardGoal{17, 30, 3}, HardGoal{18, 21, 2}, HardGoal{20, 20, 3},
                                         HardGoal{34, 24, 2}, HardGoal{34, 28, 3}, HardGoal{36, 21, 2},
                                         HardGoal{36, 26, 3}),
                         testing::PrintToStringParamName());
