/*
 * Plays short tap sequences in three trucks and checks which dishes two neighbouring plates end up
 * with. Each check goes through after(), so the order of the ids in its list is what decides the
 * result.
 */
#include "tests/trucks/kitchen_game.h"
#include "trucks/kitchen/station.h"
#include "trucks/t11_dhuleti/stations.h"
#include "trucks/t12_patrick/stations.h"
#include "trucks/t13_hollywood/stations.h"

// Food passes over the plates that it doesn't fit.
class WhichPlate : public KitchenGame {
protected:
    // The plate's answer while it has no finished dish, even if sauce was made for it.
    static constexpr int noDish = -1;
    using Dishes = std::pair<int, int>;

    // What the first two plates of a row hold after these taps, with time to cook after each.
    Dishes after(int truck, const std::vector<int>& taps, int plates) {
        constexpr int allUpgrades = 9;
        open(truck, 22, 1, allUpgrades);
        for (const int id : taps) {
            tap(*kitchen().station(id));
            pass(3.2f);
        }
        // Plates of a row have consecutive ids, so plates + 1 is the neighbour.
        return {kitchen().station(plates)->getReceipe(), kitchen().station(plates + 1)->getReceipe()};
    }
};

TEST_F(WhichPlate, RivalToppingsGoToDifferentPlates) {
    using namespace dhuleti;
    EXPECT_EQ(after(11, {RawVadas, VadaPans, RawVadas, VadaPans, Pomegranate, Tamarind, GreenSauce}, VadaPlates),
              Dishes(504, 505));
    EXPECT_EQ(after(11, {RawVadas, VadaPans, Coriander, GreenSauce, Pomegranate}, VadaPlates), Dishes(506, noDish));
    // One tap on the pan has to fill both plates, or the second dish would be missing.
    EXPECT_EQ(after(11, {KachoriPan, TomatoDip, Dahi}, KachoriPlates), Dishes(508, 509));
}

TEST_F(WhichPlate, AStoveGivesWhatWasPutOnIt) {
    using namespace patrick;
    // The second stove is emptied first, so the pineapple's 508 takes the first plate and the
    // akuri's 503 the second.
    EXPECT_EQ(after(12, {Akuri, Pineapple, Stoves + 1, Stoves, Olives, Onions}, BreakfastPlates), Dishes(508, 503));
    EXPECT_EQ(after(12, {Akuri, Stoves, Pineapple, Stoves, Tikkis}, BreakfastPlates), Dishes(501, 509));
}

TEST_F(WhichPlate, SauceMayComeBeforeTheMeatballsAndPastaOnlyAfterBoth) {
    using namespace hollywood;
    EXPECT_EQ(after(13, {Tomatoes, SauceMakers, Pasta}, MeatballPlates), Dishes(noDish, noDish));
    // The pasta is tapped before the meatballs are there, so it must not count.
    EXPECT_EQ(after(13, {Tomatoes, SauceMakers, Pasta, RawMeatballs, Fryers}, MeatballPlates), Dishes(502, noDish));
    EXPECT_EQ(after(13, {RawMeatballs, Fryers, Pasta}, MeatballPlates), Dishes(501, noDish));
}
