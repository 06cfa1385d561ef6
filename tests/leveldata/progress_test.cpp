/*
 * Checks progress over all trucks, which upgrades are on offer and affordable, and the scores made
 * up for the rival chef. Several tests open the truck again or call CMNUpdateItemLevel() after
 * changing a setting, so that the answers are worked out from the new state.
 */
#include "leveldata/progress.h"
#include "engine/system.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/items.h"
#include "tests/leveldata/snack_truck.h"

TEST_F(SnackTruck, ProgressCountsUnlockedTrucks) {
    setReachLevel(35, 10);
    setTruckStatus(3, 1);
    setReachLevel(3, 2);
    setTruckStatus(2, 1);
    setReachLevel(2, 5);
    EXPECT_EQ(getReachTruckGlobal(), 2);  // truck 4 is locked
    // The levels reached on the unlocked trucks add up: 10 + 2 + 5.
    EXPECT_EQ(getReachLevelGlobal(), 17);
    EXPECT_EQ(getBoostUnlockLevel(5002), 15);
    EXPECT_EQ(getBoostUnlockLevel(4999), 25000);
}

TEST_F(SnackTruck, AnUpgradeCanBePaidInDiamonds) {
    EXPECT_TRUE(isUpgradeAvailable(35, false));
    EXPECT_FALSE(isUpgradeAvailable(35, true));
    INCCoin(50);  // of the 100 for the egg; 20 missing coins are worth a diamond
    INCDiamond(1);
    EXPECT_FALSE(isUpgradeAvailable(35, true));
    INCDiamond(1);
    EXPECT_TRUE(isUpgradeAvailable(35, true));

    setItemLevel(35, 0, 3);
    setItemLevel(35, 1, 2);
    // Egg and pan are at the end of their price lists and the salad isn't owned, so nothing is
    // left to buy.
    EXPECT_FALSE(isUpgradeAvailable(35, false));
}

TEST_F(SnackTruck, HintsTellFoodFromAppliances) {
    // One coin short of the 300 that the pan's upgrade costs.
    INCCoin(299);
    EXPECT_FALSE(isFoodUpgradeAvailable());
    EXPECT_EQ(getFoodUpgradePercentage(), 100);  // nothing is offered yet
    setReachLevel(35, 4);
    CMNCfgOnLevelScreen(35);
    EXPECT_TRUE(isItemUpgradeAvailable(0));
    EXPECT_FALSE(isItemUpgradeAvailable(2));  // it came with level 3
    EXPECT_EQ(getFoodUpgradePercentage(), 0);

    setItemLevel(35, 0, 2);
    CMNUpdateItemLevel();
    EXPECT_FALSE(isFoodUpgradeAvailable());
    EXPECT_FALSE(isApplienceUpgradeAvailable()) << "a coin is missing";
    INCCoin(1);
    EXPECT_TRUE(isApplienceUpgradeAvailable());
    setReachLevel(35, 7);
    EXPECT_TRUE(isFoodUpgradeAvailable());
    // By level 7 the food has three upgrades, two for the egg and one for the salad, and one of
    // them is bought.
    EXPECT_FLOAT_EQ(getFoodUpgradePercentage(), 100.0f / 3);
}

TEST_F(SnackTruck, TheRivalChefIsALittleBetterThanTheGoal) {
    // Four dishes at 10 coins each, 200 coins, and a level without goals.
    for (const auto& [level, goal] : {std::pair{1, 40}, {2, 200}, {3, 10}}) {
        const auto score = [&, l = level](int subLevel) {
            return engine.settings.getInt(formatted("10101010101010_UDTruckScore_35_%d_%d", l, subLevel));
        };
        // For a goal of 40 the score has to lie between 42 and 48.
        EXPECT_GE(score(1), goal * 105 / 100);
        EXPECT_LE(score(1), goal * 120 / 100);
        EXPECT_EQ(score(1), score(3));
    }
    // A score that is already there isn't replaced.
    engine.settings.setInt("10101010101010_UDTruckScore_35_1_1", 7);
    CMNCfgOnLevelScreen(35);
    EXPECT_EQ(engine.settings.getInt("10101010101010_UDTruckScore_35_1_1"), 7);

    GenerateOrderAndTargetGlobal(35, 1, 2);
    // With the flag cleared, opening the truck has scores to make up again. The goals of 1.2,
    // which are in the globals by now, must come through unchanged.
    engine.settings.setBool("ChefScoreForTruck2_35", false);
    CMNCfgOnLevelScreen(35);
    EXPECT_EQ(LevelGoalValue, (std::vector{25, 60})) << "the level that is set stays";
    EXPECT_EQ(CustWaitTime, 22);
}
