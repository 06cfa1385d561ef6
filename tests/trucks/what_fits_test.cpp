/*
 * Runs a table of tap series through the kitchens and checks what ends up on a row of plates. Each
 * case opens its truck anew, taps the stations in order with a pause after each, then compares the
 * dishes on the first plates and, if asked, the exact layers on the first one. Looking at several
 * plates shows where food went when it passed over one, and the layers show what was refused even
 * where the dish alone can't.
 */
#include "tests/trucks/kitchen_game.h"
#include "trucks/kitchen/station.h"
#include "trucks/t05_pajama/stations.h"
#include "trucks/t08_beach/stations.h"
#include "trucks/t09_kite/stations.h"
#include "trucks/t11_dhuleti/stations.h"
#include "trucks/t12_patrick/stations.h"
#include "trucks/t13_hollywood/stations.h"
#include "trucks/t17_chicken/stations.h"
#include "trucks/t18_fathersday/stations.h"
#include "trucks/t19_galaxy/stations.h"
#include "trucks/t23_halloween/stations.h"
#include "trucks/t27_babyshower/stations.h"
#include "trucks/t28_easter/stations.h"

#include <optional>

namespace {
namespace t5 = pajama;
namespace t8 = beach;
namespace t9 = kite;
namespace t11 = dhuleti;
namespace t12 = patrick;
namespace t13 = hollywood;
namespace t17 = chicken;
namespace t18 = fathersday;
namespace t19 = galaxy;
namespace t23 = halloween;
namespace t27 = babyshower;
namespace t28 = easter;

// Expected of a plate that is empty as well as of one whose food makes no dish yet.
constexpr int noDish = -1;

// What lies on a row of plates after some taps, with time to cook after each.
struct Case {
    // Shown with each failure of the case, so it should tell the rule that was broken.
    const char* rule;
    int truck;
    // Station ids in the order of tapping. An offset picks a later station of a row: Stoves + 1 is
    // the second stove, which lets a case take food off the stoves in another order than it was
    // put on.
    std::vector<int> taps;
    // The id of the first plate; the ids that follow it are taken as the next plates.
    int plates;
    // Plates beyond this list aren't checked. To say that a second plate got nothing, its noDish
    // has to be listed.
    std::vector<int> dishes;           // on the first plates
    // Left out, the layers aren't checked. That differs from 0, which demands a bare plate, as for
    // the tiki without its waffle.
    std::optional<Layers> lying = {};  // on the first one
};

// clang-format off
const Case cases[] = {
    {"no sauce on onion", 5, {t5::RawSausages, t5::Grills, t5::Onions, t5::Sauce, t5::Cabbage}, t5::TacoPlates, {507}},
    {"a sausage waits for its bun", 8, {t8::RawSausages, t8::MeatGrills, t8::Buns}, t8::HotDogPlates, {noDish}},
    {"and cheese for the sausage", 8, {t8::Buns, t8::Cheese, t8::RawSausages, t8::MeatGrills}, t8::HotDogPlates, {505}},
    {"no kite on a firki", 9, {t9::Murmura, t9::LaddooPans, t9::Firkis, t9::Kites}, t9::LaddooPlates, {506}},
    {"undhiyu may come before dal", 9, {t9::DoughBoard, t9::Tawas, t9::Undhiyu, t9::Dal}, t9::PuranpoliPlates, {503}},
    {"rival toppings go to different plates", 11,
     {t11::RawVadas, t11::VadaPans, t11::RawVadas, t11::VadaPans, t11::Pomegranate, t11::Tamarind, t11::GreenSauce},
     t11::VadaPlates, {504, 505}},
    {"or to none", 11, {t11::RawVadas, t11::VadaPans, t11::Coriander, t11::GreenSauce, t11::Pomegranate},
     t11::VadaPlates, {506, noDish}},
    {"one dip for each kachori", 11, {t11::KachoriPan, t11::TomatoDip, t11::Dahi}, t11::KachoriPlates, {508, 509}},
    {"a stove gives what was put on it", 12,
     {t12::Akuri, t12::Pineapple, t12::Stoves + 1, t12::Stoves, t12::Olives, t12::Onions},
     t12::BreakfastPlates, {508, 503}},
    {"also the second time", 12, {t12::Akuri, t12::Stoves, t12::Pineapple, t12::Stoves, t12::Tikkis},
     t12::BreakfastPlates, {501, 509}},
    {"sauce alone is no dish", 13, {t13::Tomatoes, t13::SauceMakers, t13::Pasta},
     t13::MeatballPlates, {noDish, noDish}},
    {"sauce may come before the meatballs", 13,
     {t13::Tomatoes, t13::SauceMakers, t13::Pasta, t13::RawMeatballs, t13::Fryers}, t13::MeatballPlates, {502, noDish}},
    {"pasta only after both", 13, {t13::RawMeatballs, t13::Fryers, t13::Pasta}, t13::MeatballPlates, {501, noDish}},
    {"no onion on potato", 17, {t17::RawChicken, t17::Grills, t17::Potato, t17::Onion}, t17::ChickenPlates, {513}},
    {"no potato on onion", 17, {t17::RawChicken, t17::Grills, t17::Onion, t17::Potato}, t17::ChickenPlates, {514}},
    {"the mustache may come first", 18, {t18::Mustache, t18::RawCake, t18::Ovens}, t18::CakePlates, {503}},
    {"the bow may not", 18, {t18::Bow, t18::RawCake, t18::Ovens}, t18::CakePlates, {501}},
    {"a bow alone is no dish", 18, {t18::RawCake, t18::Ovens, t18::Bow}, t18::CakePlates, {noDish}},
    {"but cream makes it one", 18, {t18::RawCake, t18::Ovens, t18::Bow, t18::Cream}, t18::CakePlates, {504}},
    {"sauce before pineapple", 18, {t18::RawMeat, t18::MeatPans, t18::Pineapple, t18::GreenSauce},
     t18::MeatPlates, {510}},
    {"meat before rice", 19, {t19::RiceMaker, t19::Griller, t19::RiceStorage, t19::MeatStorage}, t19::MeatPlate, {501}},
    {"pumpkin takes kiwi or sauce", 23, {t23::RawPumpkins, t23::Ovens, t23::Kiwi, t23::Noodles, t23::Sauce, t23::Kiwi},
     t23::PumpkinPlates, {503}},
    {"no tiki without its waffle", 27, {t27::RawTiki, t27::Makers}, t27::WafflePlates, {noDish}, 0},
    {"no ice cream on empty halves", 27, {t27::Waffles, t27::IceCream}, t27::WafflePlates, {noDish}, t27::halves},
    {"blueberries need ice cream, which strawberries keep off", 27,
     {t27::Waffles, t27::RawTiki, t27::Makers, t27::Blueberries, t27::Strawberries, t27::IceCream},
     t27::WafflePlates, {503}, t27::halves | t27::tiki | t27::strawberries},
    {"carrots take one topping", 28, {t28::CarrotGrill, t28::Meat, t28::Chocolate},
     t28::CarrotPlates, {511}, t28::carrots | t28::meat},
    {"rice is cooked first", 28, {t28::RawFish, t28::FishGrills, t28::Rice, t28::Egg},
     t28::FishPlates, {noDish}, t28::grilled | t28::egg},
};
// clang-format on
}  // namespace

// What may go on a plate, and after what. Food passes over the plates that it doesn't fit.
using WhatFits = KitchenGame;

TEST_F(WhatFits, FoodLandsOnlyWhereItCanBecomeADish) {
    for (const Case& one : cases) {
        SCOPED_TRACE(one.rule);
        // The same high level and full upgrades for each case, so that cases differ only in truck
        // and taps.
        open(one.truck, 22, 1, allUpgrades);
        // The pause of 3.5 follows each tap, so a later tap on a cooker can find its food done.
        use(one.taps, 3.5f);
        // Walks plates and dishes side by side: {504, 505} on VadaPlates expects 504 on that
        // station and 505 on the one with the next id. A mismatch doesn't stop the other plates or
        // cases.
        for (int plate = one.plates; const int dish : one.dishes) EXPECT_EQ(station(plate++).getReceipe(), dish);
        if (one.lying) {
            // The layers must match exactly, so one too many fails as well. In the blueberry case
            // halves, tiki and strawberries remain: the blueberries came before any ice cream, and
            // the strawberries then kept the ice cream off.
            EXPECT_EQ(station(one.plates).layers(), *one.lying);
        }
    }
}
