#include "leveldata/progress.h"
#include "foundation/currencies.h"
#include "foundation/items.h"
#include "tests/leveldata/snack_truck.h"

TEST_F(SnackTruck, ProgressCountsUnlockedTrucks) {
    setReachLevel(35, 10);
    setTruckStatus(3, 1);
    setReachLevel(3, 2);
    setTruckStatus(2, 1);
    setReachLevel(2, 5);
    EXPECT_EQ(getReachTruckGlobal(), 2);  // truck 4 is locked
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
    EXPECT_FALSE(isUpgradeAvailable(35, false));
}

TEST_F(SnackTruck, HintsTellFoodFromAppliances) {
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
    EXPECT_TRUE(isApplienceUpgradeAvailable());
    setReachLevel(35, 7);
    EXPECT_TRUE(isFoodUpgradeAvailable());
    EXPECT_FLOAT_EQ(getFoodUpgradePercentage(), 100.0f / 3);
}
