#include "foundation/progress/boosters.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/windows/window.h"
#include "results/level_complete.h"
#include "robot/eyes.h"
#include "tests/trucks/kitchen_game.h"

namespace {
struct HardGoal {
    int truck;
    int level;
    int subLevel;
};

class GoalThatNeedsHelp : public KitchenGame, public testing::WithParamInterface<HardGoal> {};
}  // namespace

TEST_P(GoalThatNeedsHelp, IsWonWithTheBestKitchenAndAtMostOneSecondChance) {
    constexpr int bestKitchen = 3;
    constexpr int moreTime = 5005, moreCustomers = 5006;
    const auto [truck, level, subLevel] = GetParam();
    const auto inFront = [] { return Window::frontmost() != nullptr; };
    addBooster(moreTime, 1);
    addBooster(moreCustomers, 1);
    open(truck, level, subLevel, bestKitchen);

    ASSERT_TRUE(chefWorksUntil(inFront, 300));
    pass(1);
    if (tapText("Use")) {
        pass(1);
        ASSERT_TRUE(chefWorksUntil(inFront, 100));
    }
    EXPECT_TRUE(dynamic_cast<LevelComplete*>(Window::frontmost()));
    EXPECT_EQ(getNumberOfStar(truck, level), subLevel);
}

INSTANTIATE_TEST_SUITE_P(Trucks, GoalThatNeedsHelp,
                         testing::Values(HardGoal{17, 30, 3}, HardGoal{18, 21, 2}, HardGoal{20, 20, 2},
                                         HardGoal{20, 20, 3}, HardGoal{20, 28, 1}, HardGoal{20, 29, 1},
                                         HardGoal{36, 21, 2}));
