/*
 * Checks the moving pictures and the sounds of single stations while food is tapped, cooked and
 * landed. Each test opens a truck's level, starts a motion by taps or by resetting an item, lets a
 * measured time pass and then looks at a piece's position, scale or visibility, or at the list of
 * playing sounds. The waits are part of each test: many of them aim at the middle of a motion, so
 * that a second one overlaps it, and a later wait lets both come to rest.
 */
#include "engine/audio.h"
#include "engine/particles.h"
#include "engine/system.h"
#include "leveldata/kitchen_effects.h"
#include "tests/trucks/kitchen_game.h"
#include "trucks/kitchen/station.h"
#include "trucks/t01_winter/stations.h"
#include "trucks/t06_valentine/stations.h"
#include "trucks/t07_newyear/stations.h"
#include "trucks/t08_beach/stations.h"
#include "trucks/t09_kite/stations.h"
#include "trucks/t10_pool/stations.h"
#include "trucks/t12_patrick/stations.h"
#include "trucks/t18_fathersday/stations.h"
#include "trucks/t21_coconut/stations.h"
#include "trucks/t22_qv/stations.h"
#include "trucks/t25_valentine2/stations.h"
#include "trucks/t35_honolulu/stations.h"

#include <algorithm>

// What is seen and heard in a kitchen while it works.
class KitchenMotions : public KitchenGame {
protected:
    static constexpr int winterTruck = 35, honoluluTruck = 36;

    // A piece can be visible and still be faded out entirely, so both are asked. The station must
    // have a piece of that name.
    bool seen(int id, const std::string& picture) const {
        const Node& piece = *station(id).piece(picture);
        return piece.visible() && piece.opacity() > 0;
    }
};

TEST_F(KitchenMotions, AMusubiKeepsJigglingAndTurnsItsSomersault) {
    using namespace honolulu;
    open(honoluluTruck, 30);
    const Node& piece = *station(MusubiPan).piece("T35_Musubi_Pan3.png");
    tap(station(MusubiPan));
    // Six looks half a second apart: the piece must have moved since the last one, yet stay within
    // 4.5 points of its place.
    for (int way = 0; way < 6; ++way) {
        const Vec2 before = piece.position();
        pass(0.5f);
        EXPECT_NE(piece.position(), before);
        EXPECT_LT(piece.position().length(), 4.5f);
    }
    // The somersault is told from the jiggle by its height, over 62 points against less than 4.5.
    // A second later the piece must be back near its place.
    EXPECT_TRUE(passUntil([&] { return piece.position().y > 62; }, 1.2f));
    pass(1);
    EXPECT_LT(piece.position().length(), 10);
}

TEST_F(KitchenMotions, FlourPuffsOnceForEachRoti) {
    using namespace kite;
    open(9, 20, 1, allUpgrades);
    const auto& flour = dynamic_cast<const Particles&>(*station(DoughBoard).piece(board::flour));
    // The second round shows that the puff can start again. In each round it must have ended half
    // a second after it was seen.
    for (int roti = 0; roti < 2; ++roti) {
        tap(station(DoughBoard));
        EXPECT_TRUE(passUntil([&] { return flour.emitting(); }, 1));
        pass(0.5f);
        EXPECT_FALSE(flour.emitting());
        pass(1);
    }
}

TEST_F(KitchenMotions, ATrayStaysAtItsPlaceUnderQuickTaps) {
    using namespace newyear;
    open(7, 20, 1, allUpgrades);
    // Taps 0.12 seconds apart fall into the motion of the tap before, where a motion that took its
    // start from the current position would drift.
    use({RawSteaks, RawSteaks, RawSteaks}, 0.12f);
    pass(1);
    EXPECT_LT((station(RawSteaks).position() - station(RawSteaks).home().at).length(), 0.01f);
}

TEST_F(KitchenMotions, AGlassThatGetsCreamWhileItLandsGrowsToItsSize) {
    using namespace patrick;
    open(12, 30);
    kitchen().resetItem(station(Glasses));
    // Stops at the moment the new glass first has a layer, so that the cream comes while the glass
    // is still landing.
    ASSERT_TRUE(passUntil([&] { return station(Glasses).layers(); }, 10));
    use({CreamCone}, 1);
    EXPECT_EQ(station(Glasses).getReceipe(), 506);
    // The cream must not freeze the scale at some value on the way.
    EXPECT_FLOAT_EQ(station(Glasses).scale(), 1);
}

TEST_F(KitchenMotions, AHopInTheMiddleOfAnotherMotionLeavesNothingAskew) {
    open(18, 30);
    Station& shining = station(fathersday::Pineapple);
    // The setting is cleared for this one station before the hint is asked for, so that an earlier
    // showing doesn't count.
    settings().setBool(formatted("HintForItems_18_%d", shining.getIdentity()), false);
    HintForItems(&kitchen(), &shining);
    // The hop starts 1.7 seconds into the hint's motion. The scale must then return to that of the
    // station's home, which needn't be 1.
    pass(1.7f);
    shining.hop();
    pass(1);
    EXPECT_FLOAT_EQ(shining.scale(), shining.home().scale);

    open(honoluluTruck, 30);
    Station& rice = station(honolulu::Rice);
    // The same with a piece instead of a whole station: the hop comes 0.1 seconds after the
    // portions are set, and the piece must end at its origin.
    rice.setPortions(1);
    pass(0.1f);
    rice.hop();
    pass(1);
    EXPECT_LT(rice.piece("T35_CK_RiceStorage1.png")->position().length(), 0.01f);
}

TEST_F(KitchenMotions, SimmeringBeansHopWithTheirPot) {
    using namespace winter;
    open(winterTruck, 10);
    const Node& simmering = *station(Beans).piece("T0EggBeanAnim1.png");
    // The simmering picture has a height of its own, so the hop is measured from there and not
    // from zero.
    const float rest = simmering.position().y;
    // The egg is fried for six seconds and moved to a plate before the beans are tapped.
    use({Tray}, 6);
    use({Pans});
    tap(station(Beans));
    EXPECT_TRUE(passUntil([&] { return simmering.position().y > rest + 9; }, 0.3f));
}

TEST_F(KitchenMotions, MeatThatGetsOnionsInMidAirLandsOnItsPlate) {
    using namespace coconut;
    open(21, 30);
    const Node& piece = *station(FishMeatPlates).piece("T21N_FM_Plate14.png");
    use({Meat});
    ASSERT_TRUE(passUntil([&] { return station(Grills).getIsItemReady(); }, 10));
    // The onions are tapped 0.15 seconds after the meat has left the grill. They must count as a
    // layer, and the meat must still reach its place.
    use({Grills, Onion}, 0.15f);
    pass(1);
    EXPECT_EQ(station(FishMeatPlates).layers(), meat | onion);
    EXPECT_LT(piece.position().length(), 0.01f);
}

TEST_F(KitchenMotions, GlassesThatFillTogetherAreHeardOnce) {
    const std::tuple<int, int, std::string> cases[] = {{8, beach::Glasses, "DRINK POUR_TRUCK 1.mp3"},
                                                       {10, pool::Glasses, "coffee pour_christmas truck.mp3"}};
    for (const auto& [truck, glasses, sound] : cases) {
        SCOPED_TRACE(truck);
        open(truck, 20, 1, allUpgrades);
        pass(5);
        // Empties the whole row, then resets the first glass alone. Three glasses become busy
        // together, and their sound must still be in the list once, not three times.
        for (Station* const glass : kitchen().row(glasses)) glass->clear();
        kitchen().resetItem(station(glasses));
        pass(1);
        EXPECT_EQ(std::ranges::count_if(kitchen().row(glasses), &Station::getIsBusy), 3);
        EXPECT_EQ(std::ranges::count(audio().playing(), sound, &Audio::Playing::file), 1);
    }
}

TEST_F(KitchenMotions, AStockGivesItsFirstPortionFirst) {
    using namespace honolulu;
    // Which of the three rice pictures can be seen, from the first to the third.
    const auto bowls = [this] {
        return std::vector{seen(Rice, "T35_CK_RiceStorage1.png"), seen(Rice, "T35_CK_RiceStorage2.png"),
                           seen(Rice, "T35_CK_RiceStorage3.png")};
    };
    // At item level 2 one cooking shows two bowls. Serving one hides the first picture and leaves
    // the second, and the next cooking brings the first back.
    open(honoluluTruck, 30, 1, 2);
    use({RawChicken, RiceCooker}, 5);
    EXPECT_EQ(bowls(), (std::vector{true, true, false}));
    use({Griller, Rice});
    EXPECT_EQ(bowls(), (std::vector{false, true, false}));
    use({RiceCooker}, 6);
    EXPECT_EQ(bowls(), (std::vector{true, true, false}));
}

TEST_F(KitchenMotions, SomePicturesAreThereUntilTheFirstRunIsOver) {
    const std::tuple<int, int, std::string> cases[] = {{22, qv::Juicer, "T22N_OrangeMachineUpPart.png"},
                                                       {25, valentine2::JuiceMachine, "T25N_Cupcake_Machine12.png"}};
    for (const auto& [truck, machine, picture] : cases) {
        SCOPED_TRACE(truck);
        open(truck, 30);
        EXPECT_TRUE(seen(machine, picture));
        // Eight seconds are enough for the first run to end and hide the picture. The second use
        // is looked at after two seconds, while the picture is back.
        use({machine}, 8);
        EXPECT_FALSE(seen(machine, picture));
        use({machine}, 2);
        EXPECT_TRUE(seen(machine, picture));
    }
    open(6, 30);
    // These glasses can be seen although they hold nothing.
    EXPECT_TRUE(station(valentine::Glasses).visible() && !station(valentine::Glasses).layers());
}

TEST_F(KitchenMotions, CookedFoodThatNeverFadesStaysUnderTheBurnt) {
    open(22, 3);
    tap(station(qv::Grill));
    ASSERT_TRUE(passUntil([&] { return station(qv::Grill).getIsBurned(); }, 30));
    // A short wait after the burning, and both pictures must be seen: the burnt one lies over the
    // cooked one and doesn't replace it.
    pass(0.1f);
    EXPECT_TRUE(seen(qv::Grill, "T22N_Grill6.png"));
    EXPECT_TRUE(seen(qv::Grill, "T22N_Grill7.png"));
}
