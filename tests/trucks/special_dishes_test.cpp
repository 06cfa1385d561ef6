#include "foundation/globals.h"
#include "tests/trucks/kitchen_game.h"
#include "trucks/kitchen/station.h"
#include "trucks/t23_halloween/stations.h"
#include "trucks/t24_friendship/stations.h"
#include "trucks/t31_fathersday2/stations.h"

// Dishes that are put together in other ways than most.
class SpecialDishes : public KitchenGame {
protected:
    static constexpr int allUpgrades = 9;

    Station& station(int id) const { return *kitchen().station(id); }
    // Taps these stations one after the other, with time for food to be ready.
    void use(const std::vector<int>& ids, float seconds = 0.6f) {
        for (const int id : ids) {
            tap(station(id));
            pass(seconds);
        }
    }
    void throwAway(int id) {
        tap(station(id));
        tap(station(id));
        pass(1);
    }
};

TEST_F(SpecialDishes, CookedFoodWaitsInItsTrayUntilThePlateNeedsIt) {
    using namespace fathersday2;
    open(31, 20, 1, allUpgrades);
    for (int portion = 1; portion <= 3; ++portion) {
        use({RawFish, FishGrill}, 3.5f);
        EXPECT_EQ(station(Fish).portions(), portion);
    }
    use({RawFish, FishGrill}, 3.5f);
    EXPECT_EQ(station(Fish).portions(), 3);
    EXPECT_TRUE(station(FishGrill).getIsItemReady());  // no room: it stays over the embers

    use({Fish, Fish});
    EXPECT_EQ(station(SizzlerPlate).getReceipe(), 504);
    EXPECT_EQ(station(Fish).portions(), 2);  // there is fish on the plate already
    use({RawTikki, TikkiGrill}, 3.5f);
    use({Tikki});
    EXPECT_EQ(station(SizzlerPlate).getReceipe(), 507);
}

TEST_F(SpecialDishes, CakeGrowsByLayersUntilSomethingLiesOnIt) {
    using namespace halloween;
    struct Case {
        std::vector<int> taps;
        int dish;
    };
    const Case cases[] = {
        {{Sponges}, 510},
        {{Sponges, Strawberries, Sponges}, 512},
        {{Sponges, Sponges, CreamMachine, Sponges}, 515},
        {{Strawberries, Sponges, Sponges, Sponges, Sponges}, 518},
        {{Sponges, Sponges, Sponges, Strawberries, CreamMachine}, 521},
    };
    open(23, 40, 1, allUpgrades);
    use({CreamMachine}, 3);
    for (const Case& one : cases) {
        use(one.taps);
        EXPECT_EQ(station(CakePlate).getReceipe(), one.dish);
        throwAway(CakePlate);
    }
}

TEST_F(SpecialDishes, CreamIsOnlySpentOnACakeWithout) {
    using namespace halloween;
    open(23, 40, 1, allUpgrades);
    use({CreamMachine}, 3);
    ASSERT_EQ(station(CreamMachine).portions(), 3);
    use({CreamMachine});  // no cake yet
    EXPECT_EQ(station(CreamMachine).portions(), 3);
    use({Sponges, CreamMachine, CreamMachine});
    EXPECT_EQ(station(CreamMachine).portions(), 2);
    throwAway(CakePlate);
    use({Sponges});
    tap(station(CakePlate));
    tap(station(CakePlate));
    tap(station(CreamMachine));  // the cake is on its way to the bin
    EXPECT_EQ(station(CreamMachine).portions(), 2);
}

TEST_F(SpecialDishes, PumpkinTakesKiwiOrSauce) {
    using namespace halloween;
    open(23, 40, 1, allUpgrades);
    use({RawPumpkins, Ovens}, 3.5f);
    use({Kiwi, Noodles, Sauce, Kiwi});
    EXPECT_EQ(station(PumpkinPlates).getReceipe(), 503);
}

TEST_F(SpecialDishes, PancakeLessonWaitsForThePlateHoweverManyOvensAreDone) {
    using namespace friendship;
    open(24, 10, 1, allUpgrades, true);
    ASSERT_EQ(SelectedHintActivity, 510);
    pass(5);
    for (const Station* const plate : kitchen().row(PancakePlates)) EXPECT_EQ(plate->getReceipe(), 510);
    EXPECT_EQ(HintIdentity, PancakePlates);
}
