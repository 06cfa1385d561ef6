/*
 * Checks dishes whose building has rules of its own: trays that keep portions, cakes in layers,
 * ovens and grills shared by several foods, and bowls that act as one stock. Each test cooks what
 * it needs through use, with a wait that covers the cooking, and then reads the dish number on a
 * plate, the portions left or the pieces seen. The order of the taps is often the thing under
 * test, because what already lies on a plate decides what it accepts next.
 */
#include "foundation/globals.h"
#include "foundation/progress/items.h"
#include "leveldata/trucks.h"
#include "tests/trucks/kitchen_game.h"
#include "trucks/kitchen/station.h"
#include "trucks/t14_mom/stations.h"
#include "trucks/t22_qv/stations.h"
#include "trucks/t23_halloween/stations.h"
#include "trucks/t24_friendship/stations.h"
#include "trucks/t25_valentine2/stations.h"
#include "trucks/t31_fathersday2/stations.h"
#include "trucks/t34_highschool/stations.h"
#include "trucks/t35_honolulu/stations.h"

#include <set>

// Dishes that are put together in other ways than most.
class SpecialDishes : public KitchenGame {
protected:
    // Nothing is waited for before the first tap, so the caller's last tap must be long enough
    // ago. The second afterwards lets the food reach the bin.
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
    // The tray is full at three portions, so the fourth fish has to remain on the grill.
    use({RawFish, FishGrill}, 3.5f);
    EXPECT_EQ(station(Fish).portions(), 3);
    EXPECT_TRUE(station(FishGrill).getIsItemReady());  // no room: it stays over the embers

    // Two taps but one portion spent, from 3 to 2: the second fish is refused and must not be
    // lost.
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
    // The taps that must add nothing are the sponge after a topping, the strawberries before any
    // cake and the fourth sponge.
    const Case cases[] = {
        {{Sponges}, 510},
        {{Sponges, Strawberries, Sponges}, 512},
        {{Sponges, Sponges, CreamMachine, Sponges}, 515},
        {{Strawberries, Sponges, Sponges, Sponges, Sponges}, 518},
        {{Sponges, Sponges, Sponges, Strawberries, CreamMachine}, 521},
    };
    open(23, 40, 1, allUpgrades);
    // Whipped once for all the cases. Two of them spend a portion, and the machine gives three.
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
    // The second tap finds cream on the cake already, so a single portion goes.
    use({Sponges, CreamMachine, CreamMachine});
    EXPECT_EQ(station(CreamMachine).portions(), 2);
    throwAway(CakePlate);
    use({Sponges});
    // Not through throwAway, which would wait until the cake is gone. The cream must be refused
    // while it is still on its way.
    tap(station(CakePlate));
    tap(station(CakePlate));
    tap(station(CreamMachine));  // the cake is on its way to the bin
    EXPECT_EQ(station(CreamMachine).portions(), 2);
}

TEST_F(SpecialDishes, CreamRisesToWhereItWillStand) {
    using namespace halloween;
    for (const auto& [level, picture] : {std::pair{1, "T23N_BeaterMachine6_1.png"}, {3, "T23N_BeaterMachine6.png"}}) {
        open(23, 40, 1, level);
        // Stops at 95 percent of the cooking time, when the machine is still busy and the cream
        // has almost risen. The second look, a second later, finds it whipped.
        use({CreamMachine}, 0.95f * static_cast<float>(itemDetails(ItemId{6}).cookSeconds()));
        std::set<std::string> seen;
        for (const bool whipped : {false, true}) {
            if (whipped) pass(1);
            EXPECT_EQ(station(CreamMachine).getIsBusy(), !whipped);
            for (const char* const cream :
                 {"T23N_BeaterMachine6_1.png", "T23N_BeaterMachine6_2.png", "T23N_BeaterMachine6.png"}) {
                const Node* const bowl = &station(CreamMachine);
                if (find(bowl, cream)) seen.insert(cream);
            }
        }
        // Both looks go into one set, so it holds a single name only if the rising cream and the
        // standing cream are the same picture.
        EXPECT_EQ(seen, std::set<std::string>{picture});
    }
}

TEST_F(SpecialDishes, PancakeLessonWaitsForThePlateHoweverManyOvensAreDone) {
    using namespace friendship;
    open(24, 10, 1, allUpgrades, true);
    ASSERT_EQ(SelectedHintActivity, 510);
    pass(5);
    // After five seconds every plate is filled, and the lesson must still point at the plates and
    // not have run past them.
    for (const Station* const plate : kitchen().row(PancakePlates)) EXPECT_EQ(plate->getReceipe(), 510);
    EXPECT_EQ(HintIdentity, PancakePlates);
}

TEST_F(SpecialDishes, OneGrillingServesAsManyPlatesAsTheGrillHasRoomFor) {
    using namespace qv;
    constexpr int grill = 17;
    open(22, 29, 2, allUpgrades);
    // The grill alone is set back to level 2 after the kitchen was opened with all upgrades, and
    // the second call makes the change count.
    setItemLevel(22, grill, 2);
    CMNUpdateItemLevel();
    use({Grill, Grill}, 5.5f);
    // Plates 0 to 2 stand in a row: the second is served and the third stays empty, so this
    // grilling reached two plates. Nothing may be left on the grill.
    EXPECT_EQ(station(BurgerPlates + 1).getReceipe(), 503);
    EXPECT_EQ(station(BurgerPlates + 2).layers(), 0u);
    EXPECT_FALSE(station(Grill).getIsItemReady());
}

TEST_F(SpecialDishes, OneFryingFillsTheTrayToTheTop) {
    using namespace qv;
    open(22, 29, 2, allUpgrades);
    use({Fryer, Grill, Grill}, 3.5f);
    EXPECT_EQ(station(Fries).portions(), 3);
    use({Fries, Fries});
    EXPECT_EQ(station(Fries).portions(), 1);
    // One portion is left, and a new frying brings the tray to three again, not to four.
    use({Fryer}, 3.5f);
    EXPECT_EQ(station(Fries).portions(), 3);
}

TEST_F(SpecialDishes, AGlassOfJuiceIsOnlyThereWhileItIsFull) {
    using namespace valentine2;
    open(25, 24, 2, allUpgrades);
    EXPECT_FALSE(station(JuiceGlasses).visible());
    use({JuiceMachine, CupcakeOven, CupcakeOven}, 3.5f);
    // Takes the second glass, which must vanish while the first, still full, stays in sight.
    use({JuiceGlasses + 1});
    EXPECT_EQ(station(CupcakePlates).getReceipe(), 507);
    EXPECT_EQ(station(CupcakePlates + 2).getReceipe(), 506);
    EXPECT_TRUE(station(JuiceGlasses).visible());
    EXPECT_FALSE(station(JuiceGlasses + 1).visible());
}

TEST_F(SpecialDishes, TheOvenBakesWhatWasPutInFirst) {
    using namespace valentine2;
    open(25, 24, 2, allUpgrades);
    // The pies come while the cookies are in the oven and must be refused, as the pictures and the
    // empty pie plates show.
    use({RawCookies, RawPies});
    EXPECT_TRUE(station(PieOven).piece("T25N_Pie_Oven5.png")->visible());
    EXPECT_FALSE(station(PieOven).piece("T25N_Pie_Oven2.png")->visible());
    pass(4);
    EXPECT_EQ(station(CookiePlates + 1).getReceipe(), 510);
    EXPECT_EQ(station(PiePlates).layers(), 0u);
    // With the cookies out, the same tap now starts the pies.
    use({RawPies}, 4.5f);
    EXPECT_EQ(station(PiePlates + 1).getReceipe(), 508);
}

TEST_F(SpecialDishes, TheFrontOfATrayStaysDownWhileItsFoodHops) {
    using namespace halloween;
    open(23, 40, 1, allUpgrades);
    const auto height = [this](const char* picture) { return station(Sponges).piece(picture)->position().y; };
    use({Sponges}, 0.1f);
    // Caught in mid-hop, 0.1 seconds after the tap, with the food well up. The front piece must be
    // at zero when it is looked at.
    EXPECT_GT(height("T23N_Cake_Raw2.png"), 15);
    pass(0.1f);
    EXPECT_EQ(height("T23N_Cake_Raw5.png"), 0);
    // Two taps within one hop must not add up: the food has to come back to exactly zero.
    use({Sponges, Sponges}, 0.05f);
    pass(1);
    EXPECT_EQ(height("T23N_Cake_Raw2.png"), 0);
}

TEST_F(SpecialDishes, AnOvenIsShutUntilItsFoodBurnsAndEmptyAfterTheBin) {
    using namespace halloween;
    open(23, 2, 2);
    const auto seen = [this](const char* picture) {
        const Node* const piece = station(Ovens).piece(picture);
        // Stricter than being visible, so that a picture still fading or growing doesn't count as
        // seen.
        return piece->visible() && piece->opacity() > 200 && piece->scale() > 0.9f;
    };
    use({RawPumpkins}, 0.2f);
    EXPECT_TRUE(seen("T23N_Pumpkin_OvenFood2.png"));
    pass(8);
    EXPECT_TRUE(seen("T23N_Pumpkin_OvenFood3.png") && seen("T23N_Pumpkin_OvenDoor1_2.png"));
    // Some 27 seconds after the pumpkins went in they are burnt. Food and door must both have
    // changed, with the earlier pictures gone.
    pass(19);
    EXPECT_TRUE(seen("T23N_Pumpkin_OvenFood4.png") && seen("T23N_Pumpkin_OvenDoor1_3.png"));
    EXPECT_FALSE(seen("T23N_Pumpkin_OvenFood3.png") || seen("T23N_Pumpkin_OvenDoor1_2.png"));
    throwAway(Ovens);
    EXPECT_FALSE(seen("T23N_Pumpkin_OvenFood4.png"));
}

TEST_F(SpecialDishes, AnyChocolateBowlGivesFromTheFirstFullOneAndCompletesAStrawberrySkewer) {
    using namespace mom;
    // The portions in the three bowls from left to right, so that a test can see which one gave.
    const auto bowls = [this] {
        return std::vector{station(ChocoBowls).portions(), station(ChocoBowls + 1).portions(),
                           station(ChocoBowls + 2).portions()};
    };
    open(14, 20, 1, allUpgrades);
    use({Batter, ChocoPan, ChocoBowls}, 2.5f);
    EXPECT_EQ(bowls(), (std::vector{1, 1, 1})) << "no skewer is on a plate yet";

    use({Pans, Strawberries});
    EXPECT_FALSE(station(SkewerPlates).getIsItemReady());
    // The third bowl is tapped but the first gives, which leaves {0, 1, 1}.
    use({ChocoBowls + 2});
    EXPECT_EQ(station(SkewerPlates).getReceipe(), 503);
    EXPECT_EQ(bowls(), (std::vector{0, 1, 1}));

    // One more pan of chocolate refills the empty bowl and leaves the full ones at 1.
    use({ChocoPan}, 2.5f);
    EXPECT_EQ(bowls(), (std::vector{1, 1, 1}));
}

TEST_F(SpecialDishes, HawaiianChickenTakesTwoOfThreeExtras) {
    using namespace honolulu;
    // The first two extras make the dish and the third is refused, so the order decides: eggs and
    // rice give 509, pineapple and eggs 510, rice and pineapple 511.
    const std::pair<std::vector<int>, int> cases[] = {
        {{Eggs, Rice, Pineapple}, 509}, {{Pineapple, Eggs, Rice}, 510}, {{Rice, Pineapple, Eggs}, 511}};
    for (const auto& [extras, dish] : cases) {
        open(36, 20, 1, allUpgrades);
        use({RiceCooker, RawChicken, Griller}, 3.5f);
        use(extras);
        EXPECT_EQ(station(ChickenPlates).getReceipe(), dish);
        // Rice comes last for dish 510 and is refused, so its three portions stay. In the other
        // two cases one is spent.
        EXPECT_EQ(station(Rice).portions(), dish == 510 ? 3 : 2);
    }
}

TEST_F(SpecialDishes, ASausageStaysInItsPanUntilThereIsBread) {
    using namespace highschool;
    open(34, 20, 1, allUpgrades);
    // The pan is tapped with no bread on a plate, and the sausage must stay there, ready.
    use({RawSausages, Pans}, 3.5f);
    EXPECT_TRUE(station(Pans).getIsItemReady());
    use({Dough}, 4.5f);
    use({Bread, Chips});
    EXPECT_EQ(station(HotDogPlates).layers(), bread);  // nor do chips go on bread alone
    // With the bread in place the same tap on the pan works, and now the chips are taken too.
    use({Pans, Chips});
    EXPECT_EQ(station(HotDogPlates).getReceipe(), 506);
}
