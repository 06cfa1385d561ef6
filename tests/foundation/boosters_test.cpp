/*
 * Checks how boosters are added, spent and chosen for a level, and what combos pay. Links to the
 * events are replaced by small functions set in upward(), so storage size and task counting are
 * under the test's control. Saved state is read with afterKill().
 */
#include "foundation/progress/boosters.h"

#include "foundation/upward.h"
#include "tests/foundation/saved_game.h"

#include <climits>

namespace {

class Boosters : public SavedGame {};

TEST_F(Boosters, TheStorageLimitsFreeLollipopsOnly) {
    upward().getCandyStorage = [] { return 5; };
    addBooster(5004, 4);
    addBooster(5004, 3);
    EXPECT_EQ(getBooster(5004), 5);
    addPaidBooster(5004, 20);
    addBooster(5000, 7);
    // The paid ones have already gone over the limit of 5. A free addition then adds nothing, but
    // it must not cut the 25 back either.
    addBooster(5004, 3);
    EXPECT_EQ(getBooster(5000), 7);
    EXPECT_EQ(getBooster(5004), 25);
}

TEST_F(Boosters, ABoosterIsSpentTogetherWithItsTask) {
    std::unique_ptr<Settings> between;
    int counted = 0;
    // Called from inside decBooster(). Even the flush here must not reach the saved state before
    // the booster is taken off, or a kill in between would keep the booster and count the task.
    // Another kind than 3 would add 100 and spoil the count.
    upward().incDailyChallangeValue = [&](int kind, int amount) {
        counted += kind == 3 ? amount : 100;
        engine->settings.setInt("task", counted);
        engine->settings.flush();
        between = afterKill();
    };
    addBooster(5002, 1);
    decBooster(5002, 1);
    EXPECT_FALSE(between->has("task"));
    EXPECT_EQ(between->getInt("Power_Counter_5002"), 1);
    EXPECT_EQ(afterKill()->getInt("task"), 1);
    EXPECT_EQ(afterKill()->getInt("Power_Counter_5002"), 0);

    IsUpdateGDataBase = false;
    // None is left, so no task is counted, yet the update flag is still raised.
    decBooster(5002, 1);
    EXPECT_EQ(counted, 1);
    EXPECT_EQ(getBooster(5002), 0);
    EXPECT_TRUE(IsUpdateGDataBase);
}

TEST_F(Boosters, NonsenseCountsAsNoneOrStaysAtTheLimit) {
    engine->settings.setInt("Power_Counter_5003", -5);
    // A stored -5 is taken as none, so adding one gives 1 and not -4.
    addBooster(5003, 1);
    EXPECT_EQ(getBooster(5003), 1);
    addBooster(5003, INT_MAX);
    EXPECT_EQ(getBooster(5003), INT_MAX);
}

TEST_F(Boosters, ChoicesForALevelAreClearedTogether) {
    for (int id = 5000; id <= 5009; ++id) setBoosterSelectedFromStartUp(id, true);
    resetAllBoosterSelectedFromStartUp();
    for (int id = 5000; id <= 5009; ++id) EXPECT_FALSE(getBoosterSelectedFromStartUp(id));
}

TEST_F(Boosters, CombosOfThreeToFivePay) {
    // The index is the number of dishes; a combo of six pays nothing.
    const int prices[] = {0, 0, 0, 10, 15, 15, 0};
    for (int dishes = 0; dishes <= 6; ++dishes) EXPECT_EQ(getComboPrice(dishes), prices[dishes]);
}

}  // namespace
