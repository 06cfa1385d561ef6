/*
 * Checks the rules for stored progress: reached levels, stars, the place and price of each truck,
 * and kitchen upgrades. Results only go up through the setters, and the getters bring whatever the
 * settings hold back into a valid range. The tests write some keys directly to get past the
 * setters.
 */
#include "foundation/progress/trucks_progress.h"

#include "foundation/globals.h"
#include "foundation/progress/items.h"
#include "foundation/upward.h"
#include "tests/support/game.h"

#include <climits>
#include <map>

namespace {

class TrucksProgress : public GameTest {};

TEST_F(TrucksProgress, AReachedLevelNeverFallsNorPassesTheLastOne) {
    setReachLevel(35, 7);
    setReachLevel(35, 1);
    EXPECT_EQ(getReachLevel(35), 7);
    setReachLevel(35, 12);
    EXPECT_EQ(getReachLevel(35), 10);

    // Values this extreme can't come from the setters. Levels are held within 1 to 10 and stars
    // within 0 to 4, while a status that makes no sense reads as 0, a locked truck.
    for (const int nonsense : {INT_MAX, INT_MIN}) {
        engine.settings.setInt("setReachLevel_35", nonsense);
        engine.settings.setInt("Truck_35_Level_1", nonsense);
        engine.settings.setInt("setTruckStatus_35", nonsense);
        EXPECT_EQ(getReachLevel(35), nonsense > 0 ? 10 : 1);
        EXPECT_EQ(getNumberOfStar(35, 1), nonsense > 0 ? 4 : 0);
        EXPECT_EQ(getTruckStatus(35), 0);
    }
}

TEST_F(TrucksProgress, AWorseResultTakesNoStarAway) {
    setNumberOfStar(35, 1, 2);
    setNumberOfStar(35, 1, 1);
    EXPECT_EQ(getNumberOfStar(35, 1), 2);
}

TEST_F(TrucksProgress, PlaceAndPriceOfATruckFollowThePlayOrder) {
    struct Case {
        int truck;
        int levelsBefore;
        int diamonds;
    };
    // Each truck counts the levels of those before it: truck 35 has 10, so truck 3 starts at 10,
    // and its own 20 put truck 4 at 30. Trucks 1 and 99 are outside the play order and get 0 for
    // both.
    const Case cases[] = {{35, 0, 0},    {3, 10, 272},  {4, 30, 341},     {2, 60, 460}, {5, 90, 505}, {6, 120, 550},
                          {7, 160, 619}, {8, 200, 664}, {36, 1050, 1855}, {1, 0, 0},    {99, 0, 0}};
    for (const auto& [truck, levelsBefore, diamonds] : cases) {
        SCOPED_TRACE(truck);
        EXPECT_EQ(getLevelNumPref(truck), levelsBefore);
        EXPECT_EQ(getEarlyUnlockDaimond(truck), diamonds);
    }
}

TEST_F(TrucksProgress, UpgradesOpenEveryThreeLevels) {
    setItemUnlockLevel(35, 4, 5);
    EXPECT_EQ(getItemUnlockLevel(35, 4, 1), 5);
    // The first upgrade opens at level 5 and each further one three levels later, so the third
    // opens at 5 + 2 * 3 = 11.
    EXPECT_EQ(getItemUnlockLevel(35, 4, 3), 11);
    // Cleared first, so that the check below proves the setter raised it.
    IsUpdateTDataBase = false;
    setItemLevel(35, 4, 2);
    EXPECT_EQ(getItemLevel(35, 4), 2);
    EXPECT_TRUE(IsUpdateTDataBase);
}

}  // namespace
