#include "foundation/trucks_progress.h"

#include "foundation/globals.h"
#include "foundation/items.h"
#include "foundation/upward.h"
#include "tests/support/game.h"

#include <climits>
#include <map>

namespace {

class TrucksProgress : public GameTest {
protected:
    TrucksProgress() {
        // Every fifth level asks for three stars, the others for one.
        upward().getLevelKeyIndex = [](int, int level) { return level % 5 == 0 ? 2 : 0; };
    }

    void finish(int truck, int levels, int stars = 3) {
        setReachLevel(truck, levels);
        for (int level = 1; level <= levels; ++level) setNumberOfStar(truck, level, stars);
    }
};

TEST_F(TrucksProgress, AReachedLevelNeverFallsNorPassesTheLastOne) {
    setReachLevel(35, 7);
    setReachLevel(35, 1);
    EXPECT_EQ(getReachLevel(35), 7);
    setReachLevel(35, 12);
    EXPECT_EQ(getReachLevel(35), 10);

    for (const int nonsense : {INT_MAX, INT_MIN}) {
        engine.settings.setInt("setReachLevel_35", nonsense);
        engine.settings.setInt("Truck_35_Level_1", nonsense);
        engine.settings.setInt("setTruckStatus_35", nonsense);
        EXPECT_EQ(getReachLevel(35), nonsense > 0 ? 10 : 1);
        EXPECT_EQ(getNumberOfStar(35, 1), nonsense > 0 ? 4 : 0);
        EXPECT_EQ(getTruckStatus(35), 0);
        EXPECT_EQ(getAchiveKeysOfAllTruck(), nonsense > 0 ? 1 : 0);
    }
}

TEST_F(TrucksProgress, AWorseResultTakesNoStarAway) {
    setNumberOfStar(35, 1, 2);
    setNumberOfStar(35, 1, 1);
    EXPECT_EQ(getNumberOfStar(35, 1), 2);
}

TEST_F(TrucksProgress, KeysComeFromStars) {
    finish(35, 10, 1);
    EXPECT_EQ(getAchiveKeysOfTruck(35), 8);
    finish(35, 10, 3);
    EXPECT_EQ(getAchiveKeysOfTruck(35), 10);
    finish(3, 4);
    finish(2, 3);
    EXPECT_EQ(getAchiveKeysUpToTruck(3), 14);
    EXPECT_EQ(getAchiveKeysUpToTruck(4), 14);
    EXPECT_EQ(getAchiveKeysOfAllTruck(), 17);

    setTruckStatus(35, 1);
    setTruckStatus(4, 1);
    EXPECT_EQ(getTotalKeysOfUnlockTruck(), 40);
}

TEST_F(TrucksProgress, KeysAndPriceOfATruckFollowThePlayOrder) {
    struct Case {
        int truck;
        int levelsBefore;
        int diamonds;
    };
    const Case cases[] = {{35, 0, 0},    {3, 10, 272},  {4, 30, 341},     {2, 60, 460}, {5, 90, 505}, {6, 120, 550},
                          {7, 160, 619}, {8, 200, 664}, {36, 1050, 1855}, {1, 0, 0},    {99, 0, 0}};
    for (const auto& [truck, levelsBefore, diamonds] : cases) {
        SCOPED_TRACE(truck);
        EXPECT_EQ(getLevelNumPref(truck), levelsBefore);
        EXPECT_EQ(getRequiredKeysToUnlock(truck), levelsBefore);
        EXPECT_EQ(getEarlyUnlockDaimond(truck), diamonds);
    }
}

TEST_F(TrucksProgress, TheRivalChefIsALittleBetterThanTheGoal) {
    // Coins, dishes at 10 coins each, and a level without goals.
    upward().CMNSetLevelTargetForChef = [](int, int level) {
        LevelGoalType = level == 1 ? std::vector{1, 7} : level == 2 ? std::vector{6, 0} : std::vector<int>();
        LevelGoalValue = {200, 60};
        Multiplier = 10;
    };
    setChefScore_NW_T(35);
    for (const auto& [level, goal] : std::map<int, int>{{1, 200}, {2, 2000}, {3, 10}}) {
        const auto score = [&, l = level](int subLevel) {
            return engine.settings.getInt("10101010101010_UDTruckScore_35_" + std::to_string(l) + "_" +
                                          std::to_string(subLevel));
        };
        EXPECT_GE(score(1), goal * 105 / 100);
        EXPECT_LE(score(1), goal * 120 / 100);
        EXPECT_EQ(score(1), score(3));
    }
}

TEST_F(TrucksProgress, PlayersFromBeforeTheRebuildKeepWhatTheyHadUnlocked) {
    upward().CMNCfgOnLevelScreen = [](int) {
        ItemStart = 0;
        ItemEnd = 2;
    };
    upward().highestItemLevel = [](int, int item) { return item + 1; };
    engine.settings.setInt("UserForRedesign5", 1);
    setTruckStatus(35, 1);
    setTruckStatus(3, 1);

    checkKeyForOldUser();
    EXPECT_EQ(getReachLevel(3), 20);
    EXPECT_EQ(getAchiveKeysOfAllTruck(), 30);
    EXPECT_EQ(getItemLevel(3, 2), 3);
    EXPECT_EQ(getTruckStatus(4), 1);  // the keys open it
    EXPECT_EQ(getTruckStatus(2), 0);
    EXPECT_EQ(getReachLevel(4), 1);

    // Never again, whatever is unlocked later.
    setTruckStatus(2, 1);
    checkKeyForOldUser();
    EXPECT_EQ(getReachLevel(2), 1);
}

TEST_F(TrucksProgress, UpgradesOpenEveryThreeLevels) {
    setItemUnlockLevel(35, 4, 5);
    EXPECT_EQ(getItemUnlockLevel(35, 4, 1), 5);
    EXPECT_EQ(getItemUnlockLevel(35, 4, 3), 11);
    IsUpdateTDataBase = false;
    setItemLevel(35, 4, 2);
    EXPECT_EQ(getItemLevel(35, 4), 2);
    EXPECT_TRUE(IsUpdateTDataBase);
}

}  // namespace
