/*
 * Checks how the snack truck's tables become what the game plays from. CMNCfgOnLevelScreen() opens
 * a truck and brings what the reached level unlocks; GenerateOrderAndTargetGlobal() writes the
 * goals, orders and timing of one level to globals. The rest covers ids, levels and trucks that
 * don't exist, extra shifts, and what is forgotten when a truck is opened.
 */
#include "foundation/progress/items.h"
#include "leveldata/goals.h"
#include "leveldata/ptglv.h"
#include "tests/leveldata/snack_truck.h"

TEST_F(SnackTruck, GivesWhatTheReachedLevelBrings) {
    EXPECT_EQ(CMNGetItemDetails(0).level, 1);
    EXPECT_FALSE(CMNGetItemDetails(2).owned());
    // Dish 502 comes with level 3; until then its level is -1.
    EXPECT_EQ(getItemLevel(35, 502), -1);

    setItemLevel(35, 0, 2);
    setReachLevel(35, 3);
    CMNCfgOnLevelScreen(35);
    EXPECT_EQ(CMNGetItemDetails(0).level, 2);
    EXPECT_EQ(CMNGetItemDetails(2).level, 1);
    EXPECT_EQ(getItemLevel(35, 502), 1);
}

TEST_F(SnackTruck, WhatIsNotOwnedCountsForNothingAndAListNeverEnds) {
    EXPECT_EQ(getActivityCoin(502), 5);  // without the salad
    EXPECT_EQ(CMNGetItemDetails(2).price(), 0);
    // The egg has three levels, so 7 is read as the last one, which pays 9.
    setItemLevel(35, 0, 7);
    CMNUpdateItemLevel();
    EXPECT_EQ(getActivityCoin(502), 9);
    EXPECT_EQ(getActivityCoin(503), 0);
}

TEST_F(SnackTruck, ALevelIsWrittenToTheGlobalsItIsPlayedFrom) {
    struct Case {
        int level, subLevel;
        std::vector<int> kinds, values;
        int multiplier;
        float wait;
    };
    // The cases share the globals and depend on their order: the last two find no level, so the
    // goals are emptied and the wait of 20 is the one left by 2.1. The multiplier is 10 for 2.1,
    // which says so in its row, and for 1.3, which counts dishes.
    const Case cases[] = {
        {1, 1, {Goal::Coins, Goal::Customers}, {20, 3}, 0, 24},
        {1, 2, {Goal::Coins, Goal::Seconds, Goal::NoDustbin}, {25, 60}, 0, 22},
        {1, 3, {Goal::Dishes, Goal::Customers, Goal::NoLostCustomer}, {4, 3}, 10, 20},
        {2, 1, {Goal::Coins, Goal::Customers, Goal::NoBurning}, {20, 2}, 10, 20},
        {2, 4, {}, {}, 0, 20},  // no such level: the timing stays
        {0, 1, {}, {}, 0, 20},
    };
    for (const auto& [level, subLevel, kinds, values, multiplier, wait] : cases) {
        SCOPED_TRACE(testing::Message() << level << "." << subLevel);
        GenerateOrderAndTargetGlobal(35, level, subLevel);
        EXPECT_EQ(LevelGoalType, kinds);
        EXPECT_EQ(LevelGoalValue, values);
        EXPECT_EQ(Multiplier, multiplier);
        EXPECT_EQ(CustWaitTime, wait);
        EXPECT_EQ(CustOrder[0].empty(), kinds.empty());
    }
    // The orders of 1.2 are 1+1+1 and 1: three fried eggs in the first place and nothing in the
    // third.
    GenerateOrderAndTargetGlobal(35, 1, 2);
    EXPECT_EQ(CustOrder[0], (std::vector{501, 501, 501}));
    EXPECT_EQ(CustOrder[2], std::vector<int>());
}

TEST_F(SnackTruck, UnknownIdsAndLevelsAreAnswered) {
    // The ids run from 0 to 2, so these lie just outside, and the first item answers for both.
    EXPECT_EQ(CMNGetItemDetails(-1).name, "Egg");
    EXPECT_EQ(CMNGetItemDetails(3).name, "Egg");
    EXPECT_EQ(getItemName(502), "Egg salad");
    EXPECT_EQ(getItemName(3), "Item");
    EXPECT_EQ(getItemImageName(503), "");
    EXPECT_EQ(getIngredients(502), (std::vector{0, 2}));
    // With true, the pan is listed among the ingredients as well.
    EXPECT_EQ(getIngredients(502, true), (std::vector{0, 1, 2}));
    EXPECT_EQ(getIngredients(500), std::vector<int>());
    // The tables have three digits, for the levels 1 to 3; outside them the answer is 0.
    for (const int level : {-1, 0, 4}) {
        EXPECT_EQ(getLevelKeyIndex(35, level), 0);
        EXPECT_EQ(CMNGetHardLevelIndex(level), 0);
    }
    EXPECT_EQ(getLevelKeyIndex(35, 3), 2);
    EXPECT_EQ(CMNGetHardLevelIndex(3), 3);
    EXPECT_EQ(CMNGetExtraShiftIndex(2), 1);
}

TEST_F(SnackTruck, ATruckWithoutTablesStillAnswers) {
    addTruck(5, []() -> TruckConfig& {
        static TruckConfig bare(5, {});
        return bare;
    });
    // Truck 5 has empty tables, and the others aren't added here. The calls have no expectations,
    // as it's enough that they return.
    for (const int truck : {5, 6, 1, 99}) {
        SCOPED_TRACE(truck);
        CMNCfgOnLevelScreen(truck);
        RunningTruck = truck;
        getItemName(0);
        getActivityCoin(501);
        CMNGetItemDetails(0);
        GenerateOrderAndTargetGlobal(truck, 1, 1);
    }
    EXPECT_EQ(CMNGetKeyStations(5), (std::vector{100, 110, 120}));
}

TEST_F(SnackTruck, AnExtraShiftWaitsForAllStarsUpToTheKeyStation) {
    for (int level = 1; level <= 9; ++level) setNumberOfStar(35, level, 3);
    // The key stations are 3 and 10. Level 1 needs full stars up to 3, while level 5 needs them up
    // to 10, which is still without any.
    EXPECT_TRUE(CMNGetExtraShiftEnable(35, 1));
    EXPECT_FALSE(CMNGetExtraShiftEnable(35, 5));
    setNumberOfStar(35, 10, 3);
    EXPECT_TRUE(CMNGetExtraShiftEnable(35, 5));
    EXPECT_FALSE(CMNGetExtraShiftEnable(35, 10));
    // Lowers level 3 to two stars, which closes the shift of level 1 again.
    settings().setInt("Truck_35_Level_3", 2);
    EXPECT_FALSE(CMNGetExtraShiftEnable(35, 1));
    EXPECT_TRUE(CMNGetExtraShiftEnable(35, 5)) << "levels before the last key station don't matter";
}

TEST_F(SnackTruck, OpeningATruckForgetsTheChosenBoosters) {
    // The instance is shared and outlives the opening of a truck, which clears the boosters but
    // keeps the earned coins.
    auto& results = PTGLV::instance();
    results.enableBooster(5003);
    results.enableBooster(5000);
    results.setEarnCoin(70);
    EXPECT_EQ(results.getEnableBoosters(), (std::vector{5003, 5000}));
    EXPECT_TRUE(results.isBoosterEnable(5003));
    EXPECT_FALSE(results.isBoosterEnable(5000));  // used in the level, not for all of it

    CMNCfgOnLevelScreen(35);
    EXPECT_FALSE(results.isBoosterEnable(5003));
    EXPECT_TRUE(results.getEnableBoosters().empty());
    EXPECT_EQ(results.getEarnCoin(), 70);
}
