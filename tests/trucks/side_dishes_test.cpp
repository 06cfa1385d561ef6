/*
 * Checks by a table which side dishes a plate takes and which it refuses. Each case opens its
 * kitchen anew, taps a row of stations and compares what lies on one plate with the expected
 * layers.
 */
#include "tests/trucks/kitchen_game.h"
#include "trucks/kitchen/station.h"
#include "trucks/t27_babyshower/stations.h"
#include "trucks/t28_easter/stations.h"

using SideDishes = KitchenGame;

TEST_F(SideDishes, WaitForWhatTheyNeedAndGiveWayToTheirRivals) {
    namespace b = babyshower;
    namespace e = easter;
    struct Case {
        const char* rule;
        int truck;
        std::vector<int> taps;
        int plate;
        Layers lying;
    };
    // In the third case the blueberries come before any ice cream and are refused, the
    // strawberries are taken, and then the ice cream is refused because of them. Halves, tiki and
    // strawberries remain.
    const Case cases[] = {
        {"no tiki without its waffle", 27, {b::RawTiki, b::Makers}, b::WafflePlates, 0},
        {"no ice cream on empty halves", 27, {b::Waffles, b::IceCream}, b::WafflePlates, b::halves},
        {"blueberries need ice cream, which strawberries keep off",
         27,
         {b::Waffles, b::RawTiki, b::Makers, b::Blueberries, b::Strawberries, b::IceCream},
         b::WafflePlates,
         b::halves | b::tiki | b::strawberries},
        {"carrots take one topping",
         28,
         {e::CarrotGrill, e::Meat, e::Chocolate},
         e::CarrotPlates,
         e::carrots | e::meat},
        {"rice is cooked first", 28, {e::RawFish, e::FishGrills, e::Rice, e::Egg}, e::FishPlates, e::grilled | e::egg},
    };
    for (const Case& one : cases) {
        SCOPED_TRACE(one.rule);
        open(one.truck, 19, 3, 9);
        for (const int id : one.taps) {
            tap(*kitchen().station(id));
            // Long enough for food to cook before the next tap collects it.
            pass(3.2f);
        }
        // Compared as a whole, so one layer too many fails like one too few.
        EXPECT_EQ(kitchen().station(one.plate)->layers(), one.lying);
    }
}
