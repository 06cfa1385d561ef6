/*
 * Puts each truck in TruckSequence through the same checks: its plan is sound and fully built, its
 * dishes can be cooked, its stations hit, its lessons followed and a level won. The truck's number
 * is the test's parameter, so a truck added to the sequence is tested without further code. open()
 * starts a kitchen at a given level, part and item level, and the steps after it act on the
 * kitchen opened last.
 */
#include "foundation/globals.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/items.h"
#include "foundation/progress/trucks_progress.h"
#include "leveldata/level_check.h"
#include "leveldata/truck_config.h"
#include "leveldata/trucks.h"
#include "levelplay/counter.h"
#include "levelplay/pt_pa_top_panel.h"
#include "robot/season.h"
#include "robot/wild_taps.h"
#include "tests/trucks/kitchen_game.h"
#include "trucks/all_trucks.h"
#include "trucks/kitchen/plan_check.h"
#include "trucks/kitchen/station.h"

// What every truck must be able to do, played by taps.
class EveryKitchen : public KitchenGame, public testing::WithParamInterface<int> {
protected:
    int truck() const { return GetParam(); }
};

TEST_P(EveryKitchen, HasASoundPlanAndBuildsAllOfIt) {
    const Plan& plan = *planOf(truck());
    // Each fault is reported on its own and none ends the test, so one run lists them all.
    for (const auto& fault : planFaults(plan, truckConfig(truck()).tables())) ADD_FAILURE() << fault;
    open(truck(), getTruckLevels(truck()));
    std::size_t rows = 0;
    for (const Line* const line : plan.lines) rows += line->rows.size();
    EXPECT_EQ(kitchen().rows().size(), rows);
}

TEST_P(EveryKitchen, CooksAndServesItsWholeMenu) {
    constexpr int highest = 9;
    for (const int itemLevel : {1, highest}) {
        for (const Dish& dish : truckConfig(truck()).tables().dishes) {
            SCOPED_TRACE(testing::Message() << dish.name << ", items at level " << itemLevel);
            open(truck(), getTruckLevels(truck()), 1, itemLevel);
            everybodyWants({dish.id});
            // Customers already present may have asked for something else. If 3 came before, a
            // fourth has to be served, and that one wanted this dish.
            const int wantOthers = kitchen().panel().counter().came();  // they were here before
            ASSERT_TRUE(chefWorksUntil([&] { return served() > wantOthers; }, 60));
        }
    }
}

TEST_P(EveryKitchen, HasStationsThatAFingerCanHit) {
    constexpr int highest = 9;
    open(truck(), getTruckLevels(truck()), 1, highest);
    for (const Taps& list : kitchen().plan().taps) {
        for (const int row : list.rows) {
            for (const Station* const station : kitchen().row(row)) {
                // Only stations that are hit by touch, can be used and are in sight count here.
                if (list.takes != Taps::Takes::Hit || !station->usable() || !station->visible()) continue;
                // The centre of a station's touch area must lead to that same station; a neighbour
                // lying over it would be returned instead.
                const Station* const hit = kitchen().stationAt(kitchen().ownPoint(station->touchArea().centre()));
                EXPECT_EQ(hit, station) << "station " << station->getIdentity();
            }
        }
    }
}

TEST_P(EveryKitchen, TeachesEachDishByTheHandThatPoints) {
    open(truck(), 1);
    for (const Tutorial& tutorial : kitchen().plan().tutorials) {
        // A tutorial without a level of its own is shown where its dish is unlocked, and only in
        // part 1. One with a fixed level is tried in all three parts.
        const int level = tutorial.level ? tutorial.level : getItemUnlockLevel(truck(), tutorial.dish, 1);
        for (int subLevel = 1; subLevel <= (tutorial.level ? 3 : 1); ++subLevel) {
            SCOPED_TRACE(testing::Message() << tutorial.dish << " in part " << subLevel);
            open(truck(), level, subLevel, 1, true);
            bool taught = false;  // a level may teach several dishes, one after the other
            const auto followHand = [&] {
                // Noted before the hand is followed, because that step may move the hint to
                // another dish, and kept once true.
                taught = taught || SelectedHintActivity == tutorial.dish;
                chef->followHand();
                return !isHintAvailable;
            };
            EXPECT_TRUE(passUntil(followHand, 60));
            EXPECT_TRUE(taught);
            // The count is taken when the lambda is made, so one more dish must be served after
            // the lesson.
            EXPECT_TRUE(chefWorksUntil([this, before = served()] { return served() > before; }, 60));
        }
    }
}

TEST_P(EveryKitchen, SurvivesWildTapping) { EXPECT_TRUE(tapWildly(truck(), 60, 1)); }

TEST_P(EveryKitchen, IsWonByAChefWithGoodTools) {
    // A truck with fewer than 15 levels is tried at its last one.
    const int level = std::min(15, getTruckLevels(truck()));
    open(truck(), level);
    INCCoin(500000);
    // Upgrades are bought before the three parts are played, and the coins are given first to pay
    // for them.
    buyUpgrades(truck());
    for (int subLevel = 1; subLevel <= 3; ++subLevel) {
        const LevelPlayed played = playLevel(truck(), level, subLevel);
        // A lost part is accepted only where needsHelp() says that the level cannot be expected to
        // be won without it.
        EXPECT_TRUE(played.won || needsHelp(truckConfig(truck()).tables(), level, subLevel))
            << level << "." << subLevel << ": " << played.reached << " of " << played.goal;
    }
}

// The truck's number becomes the end of each test's name, so a failure shows which truck it was.
INSTANTIATE_TEST_SUITE_P(Trucks, EveryKitchen, testing::ValuesIn(TruckSequence), testing::PrintToStringParamName());
