/*
 * Plays short series of taps in several kitchens and compares the dish on one plate with the
 * expected one. Each case names its truck, the stations to tap in order, the plate to look at and
 * the result, so a new rule needs only a new row in the table.
 */
#include "tests/trucks/kitchen_game.h"
#include "trucks/kitchen/station.h"
#include "trucks/t05_pajama/stations.h"
#include "trucks/t08_beach/stations.h"
#include "trucks/t09_kite/stations.h"
#include "trucks/t17_chicken/stations.h"
#include "trucks/t18_fathersday/stations.h"
#include "trucks/t19_galaxy/stations.h"

// What may go on a plate, and after what.
using Toppings = KitchenGame;

TEST_F(Toppings, OnlyLandWhereTheyCanBecomeADish) {
    namespace p = pajama;
    namespace b = beach;
    namespace k = kite;
    namespace c = chicken;
    namespace f = fathersday;
    namespace g = galaxy;
    // What the plate reports when the food on it makes no dish.
    constexpr int noDish = -1;
    struct Case {
        const char* rule;
        int truck;
        // The order matters, as it is what most rules are about.
        std::vector<int> taps;
        int plate;
        int dish;
    };
    // The three bow cases belong together: tapped before the cake it leaves dish 501, tapped after
    // it there is no dish, and cream on top then makes 504.
    const Case cases[] = {
        {"no sauce on onion", 5, {p::RawSausages, p::Grills, p::Onions, p::Sauce, p::Cabbage}, p::TacoPlates, 507},
        {"a sausage waits for its bun", 8, {b::RawSausages, b::MeatGrills, b::Buns}, b::HotDogPlates, noDish},
        {"and cheese for the sausage", 8, {b::Buns, b::Cheese, b::RawSausages, b::MeatGrills}, b::HotDogPlates, 505},
        {"no kite on a firki", 9, {k::Murmura, k::LaddooPans, k::Firkis, k::Kites}, k::LaddooPlates, 506},
        {"undhiyu may come before dal", 9, {k::DoughBoard, k::Tawas, k::Undhiyu, k::Dal}, k::PuranpoliPlates, 503},
        {"no onion on potato", 17, {c::RawChicken, c::Grills, c::Potato, c::Onion}, c::ChickenPlates, 513},
        {"no potato on onion", 17, {c::RawChicken, c::Grills, c::Onion, c::Potato}, c::ChickenPlates, 514},
        {"the mustache may come first", 18, {f::Mustache, f::RawCake, f::Ovens}, f::CakePlates, 503},
        {"the bow may not", 18, {f::Bow, f::RawCake, f::Ovens}, f::CakePlates, 501},
        {"a bow alone is no dish", 18, {f::RawCake, f::Ovens, f::Bow}, f::CakePlates, noDish},
        {"but cream makes it one", 18, {f::RawCake, f::Ovens, f::Bow, f::Cream}, f::CakePlates, 504},
        {"sauce before pineapple", 18, {f::RawMeat, f::MeatPans, f::Pineapple, f::GreenSauce}, f::MeatPlates, 510},
        {"meat before rice", 19, {g::RiceMaker, g::Griller, g::RiceStorage, g::MeatStorage}, g::MeatPlate, 501},
    };
    for (const Case& one : cases) {
        SCOPED_TRACE(one.rule);
        // Opens the kitchen anew, so no food is left from the case before.
        open(one.truck, 16, 1, 9);
        for (const int id : one.taps) {
            tap(*kitchen().station(id));
            // Gives food time to cook before the next tap, which may be meant to take it off the
            // stove.
            pass(3.5f);
        }
        EXPECT_EQ(kitchen().station(one.plate)->getReceipe(), one.dish);
    }
}
