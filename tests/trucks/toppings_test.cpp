#include "tests/trucks/kitchen_game.h"
#include "trucks/kitchen/station.h"
#include "trucks/t17_chicken/stations.h"
#include "trucks/t18_fathersday/stations.h"
#include "trucks/t19_galaxy/stations.h"

// What may go on a plate, and after what.
using Toppings = KitchenGame;

TEST_F(Toppings, OnlyLandWhereTheyCanBecomeADish) {
    namespace c = chicken;
    namespace f = fathersday;
    namespace g = galaxy;
    constexpr int noDish = -1;
    struct Case {
        const char* rule;
        int truck;
        std::vector<int> taps;
        int plate;
        int dish;
    };
    const Case cases[] = {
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
        open(one.truck, 16, 1, 9);
        for (const int id : one.taps) {
            tap(*kitchen().station(id));
            pass(3.5f);
        }
        EXPECT_EQ(kitchen().station(one.plate)->getReceipe(), one.dish);
    }
}
