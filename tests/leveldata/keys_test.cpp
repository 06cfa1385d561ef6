/*
 * Checks how stars become keys, what the keys open, which level is suggested next, and what older
 * players keep when their settings are moved. The fixture adds the trucks 35, 3 and 2 with equal
 * tables. finish() sets the reached level and the stars, and the functions under test work from
 * these.
 */
#include "leveldata/keys.h"

#include "foundation/app/startup.h"
#include "foundation/globals.h"
#include "foundation/progress/items.h"
#include "foundation/progress/trucks_progress.h"
#include "leveldata/truck_config.h"
#include "leveldata/trucks.h"
#include "tests/support/game.h"

#include <climits>

namespace {

// Trucks on which every fifth level asks for three stars, the others for one. The third and the eighth have an extra
// shift.
class Keys : public GameTest {
protected:
    Keys() {
        addTruck(35, config<35>);
        addTruck(3, config<3>);
        addTruck(2, config<2>);
    }

    template <int truck>
    static TruckConfig& config() {
        // A 0 in keys asks for one star, a 2 for three. Each truck number has its own static
        // config, which lives on through later tests.
        static TruckConfig one(truck, {.items = {{.id = 0, .upgradeCost = {0}}, {.id = 1, .upgradeCost = {0, 10, 20}}},
                                       .keys = "0000200002 0000200002 0000200002",
                                       .extraShifts = "0010000100 0000000000 0000000000"});
        return one;
    }

    void finish(int truck, int levels, int stars = 3) {
        setReachLevel(truck, levels);
        for (int level = 1; level <= levels; ++level) setNumberOfStar(truck, level, stars);
    }
};

TEST_F(Keys, ComeFromStars) {
    finish(35, 10, 1);
    // Levels 5 and 10 ask for three stars and have one, so 10 - 2 keys are left.
    EXPECT_EQ(getAchiveKeysOfTruck(35), 8);
    finish(35, 10, 3);
    EXPECT_EQ(getAchiveKeysOfTruck(35), 10);
    finish(3, 4);
    finish(2, 3);
    // Truck 35 gives 10 and truck 3 gives 4. Truck 4 adds none, and the three of truck 2 make 17
    // in all.
    EXPECT_EQ(getAchiveKeysUpToTruck(3), 14);
    EXPECT_EQ(getAchiveKeysUpToTruck(4), 14);
    EXPECT_EQ(getAchiveKeysOfAllTruck(), 17);

    setTruckStatus(35, 1);
    setTruckStatus(4, 1);
    EXPECT_EQ(getTotalKeysOfUnlockTruck(), 40);
    for (const auto& [truck, keys] : {std::pair{35, 0}, {3, 10}, {4, 30}, {36, 1050}, {1, 0}}) {
        EXPECT_EQ(getRequiredKeysToUnlock(truck), keys);
    }
}

TEST_F(Keys, AfterTheFarthestLevelThePlayerGoesOnWhereSomethingIsMissing) {
    finish(35, 9, 1);
    setReachLevel(35, 10);
    EXPECT_EQ(getLevelToPlay(35), 10) << "it isn't won yet";
    setNumberOfStar(35, 10, 1);
    // Missing keys come first, at 5 and 10; then the lowest level with fewer than three stars.
    for (const int level : {5, 10, 1, 2}) {
        EXPECT_EQ(getLevelToPlay(35), level);
        setNumberOfStar(35, level, 3);
    }
    finish(35, 10);
    RunningTruck = 3;
    // All levels have three stars by now, so the extra shifts are next. A fourth star settles
    // each, and then the farthest level remains.
    for (const int level : {3, 8}) {
        EXPECT_EQ(getLevelToPlay(35), level) << "it has an extra shift";
        setNumberOfStar(35, level, 4);
    }
    EXPECT_EQ(getLevelToPlay(35), 10);
}

TEST_F(Keys, NonsenseInTheSettingsGivesNoMoreThanThereIs) {
    // A huge reach and a huge number of stars still bring the one key of level 1; negative ones
    // bring none.
    for (const int nonsense : {INT_MAX, INT_MIN}) {
        engine.settings.setInt("setReachLevel_35", nonsense);
        engine.settings.setInt("Truck_35_Level_1", nonsense);
        EXPECT_EQ(getAchiveKeysOfAllTruck(), nonsense > 0 ? 1 : 0);
    }
}

TEST_F(Keys, PlayersFromBeforeTheRebuildKeepWhatTheyHadUnlocked) {
    connectLevelData();
    engine.settings.setBool("isFirstStart", true);
    engine.settings.setString("setTruckStatus_36", "soup");
    setTruckStatus(3, 1);

    InitDefaultConfiguration();
    LoadCommonPlists();
    EXPECT_EQ(getReachLevel(35), 10);
    EXPECT_EQ(getReachLevel(3), 20);
    // All 10 levels of truck 35 and all 20 of truck 3 count as won, and 30 keys are what truck 4
    // asks for.
    EXPECT_EQ(getAchiveKeysOfAllTruck(), 30);
    EXPECT_EQ(getItemLevel(3, 1), 3);
    EXPECT_EQ(getTruckStatus(4), 1);  // the keys open it
    EXPECT_EQ(getTruckStatus(2), 0);
    EXPECT_EQ(getTruckStatus(36), 0);
    EXPECT_EQ(getReachLevel(4), 1);

    // Never again, whatever is unlocked later.
    setTruckStatus(2, 1);
    LoadDefaultPlistOnce = false;
    LoadCommonPlists();
    // Truck 2 was unlocked after the move, so it starts at level 1 and gets nothing for free.
    EXPECT_EQ(getReachLevel(2), 1);
}

TEST_F(Keys, ANewPlayerHasNothingToMove) {
    connectLevelData();
    InitDefaultConfiguration();
    LoadCommonPlists();
    EXPECT_EQ(engine.settings.getInt("UserForRedesign5"), 2);
    EXPECT_EQ(getReachLevel(35), 1);
}

}  // namespace
