/*
 * Describes the unicorn truck's four food lines as data: where each station stands, which pictures
 * it shows, what it passes on and which dishes result. Sources and machines start the food,
 * cookers and machines hand a layer to the plates or glasses, and toppings add more layers. A
 * holder's recipes then match the collected layers to a dish number. The plan at the end joins the
 * lines with tap groups, highlights and tutorials. Donut plates are filled by their fryer without
 * the player, whereas a bento needs both rice and tikki before its other toppings fit.
 */
#include "trucks/t16_unicorn/stations.h"

#include "foundation/effects/motions.h"
#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"

namespace unicorn {
namespace {
namespace item {
// These are the ids in the first column of T16_PTCfg::menu(), and must stay equal to them. The
// namespace keeps them apart from layers and pictures of the same name, such as rainbow or pot.
// Items 16 and 17, the donut plate and the glass, have no constant because those rows use
// donutFryer and pot, the items that carry a list of places.
constexpr ItemId rainbow{0}, egg{1}, narutomaki{2}, unicorn{5}, cabbage{6}, sausage{7}, pan{9}, maker{10},
    tikkiFryer{11}, donutFryer{12}, pot{13}, noodlePlate{14}, bentoPlate{15};
}

// In these patterns %d stands for the picture number, so part(pan, 2, 6) covers pan pictures 2 to
// 6.
constexpr const char* pot = "T16N_Juice_Pot%d.png";
constexpr const char* glass = "T16N_Juice_Glass%d.png";
constexpr const char* pan = "T16N_Noodles_Pan%d.png";
constexpr const char* noodlePlate = "T16N_Noodles_Plate%d.png";
constexpr const char* donutFryer = "T16N_Donut_Fryer%d.png";
// Names one finished picture, not a pattern, because the oil's animation and bubbles are attached
// to it. It has to be among the row's own parts: here it is picture 3 of part(donutFryer, 2, 3).
// The same holds for tikkiOil and picture 2.
constexpr const char* donutOil = "T16N_Donut_Fryer3.png";
constexpr const char* donutPlate = "T16N_Donut_Plate%d.png";
constexpr const char* storage = "T16N_Bento_TikkiStorage%d.png";
constexpr const char* tikkiFryer = "T16N_Bento_TikkiFryer%d.png";
constexpr const char* tikkiOil = "T16N_Bento_TikkiFryer2.png";
constexpr const char* maker = "T16N_Bento_Maker%d.png";
constexpr const char* bentoPlate = "T16N_Bento_Plate%d.png";
constexpr const char* added = "extra item add_ZQD.mp3";
constexpr const char* boiling = "noodles boil_7_new year party.mp3";
constexpr const char* frying = "deep fry_ZQD.mp3";
// The cooked picture starts to appear at 0.5, well before the raw one starts to go at 0.8, and
// both end at 1. The overlap avoids a moment in which the pan or maker looks empty.
constexpr Fades steamed{.rawOut = {0.8f, 1}, .cookedIn = {0.5f, 1}};

// The pivot lies low in the glass, so the lemonade pops up from near the bottom instead of growing
// from its middle.
Part poured(int first, int last) { return food(glass, first, last, lemonade).around({0.55f, 0.2f}).doing(pop(0.12f)); }

// Falls in after the lemonade, with 0.05 between one picture and the next: garnish(10, 12, 0.2f)
// brings its three pictures at 0.2, 0.25 and 0.3.
Part garnish(int first, int last, float delay) {
    return food(glass, first, last, lemonade).late(delay, 0.05f).doing(drop(60, 0.12f));
}

// Oil bubbles a little all the time, and a lot while something fries in it.
Part bubbles(const char* oil, Vec2 at, Seen seen = Seen::Always) {
    // Any value other than Always picks the strong bubbles. Both fryers use the function twice,
    // once with the default and once with Working, so the strong bubbles join the weak ones during
    // frying.
    const char* const file = seen == Seen::Always ? "CMNBubbleMin.plist" : "CMNBubbleMax.plist";
    // The position is relative to the oil picture, so the bubbles follow it wherever the fryer is
    // placed.
    return part(file, seen).within(oil, at);
}

// Picture numbers run one ahead of the portions, as picture 1 is the storage itself: inStorage(1)
// shows picture 2 and inStorage(3) picture 4. Three is also the most places the Tikki Fryer item
// reaches when upgraded.
Part inStorage(int portions) { return stocked(storage, portions + 1, portions, 0.1f).doing(rock(20, 10)); }

Part leaf(int number, float delay) { return food(bentoPlate, number, cabbage).late(delay).doing(drop(70, 0.22f)); }

// A lesson about rice alone could not end in a served dish, since every bento recipe contains rice
// and tikki. withStock() therefore adds the tikki fryer and its storage to the basic lesson from
// raw rice through maker to plate. focused() comes last and adjusts the spotlight of three
// stations.
std::vector<Step> bentoLesson() {
    const char* const says = "Customer wants a Bento. Let's get cooking!";
    return focused(servedUnlit(withStock(lesson(RawRice, Makers, BentoPlates, 0, says, 0.9f), TikkiFryer, Tikkis)),
                   {{RawRice, {}, 0.8f}, {Tikkis, {}, 0.8f}, {BentoPlates, {-10, 0}, 0.85f}});
}
}  // namespace

// A tap starts the pot, which pours for every glass at once. At the first upgrade level this takes
// 7 seconds; each glass then holds the lemonade layer, 1024, which its only recipe turns into dish
// 501. The three glasses have the ids 31, 32 and 33, counted on from Glasses. The extern
// declarations in stations.h matter here: without them a const object at namespace level would be
// private to this file and setupJuice() could not link to it.
const Line juice = {.dish = 501, .rows = {
    Row{.kind = Kind::Machine, .picture = "T16N_Juice_Pot1.png", .places = {{Pot, {977, -22}, 1, 9, {1016, 46}}},
     .parts = {part(pot, 2), part(pot, 3).doing(sized(1, 0.95f)),
               frames("T16N_Juice_PotAni%d.png", 31, 0.075f).on("T16N_Juice_Pot3.png").movedBy({-2, 16}), part(pot, 4)},
     .byCorner = true, .item = item::pot, .onto = Glasses, .food = {{.adds = lemonade}}, .reach = Reach::Every,
     .landing = {squash()}, .start = Start::ByTap},
    Row{.kind = Kind::Holder, .picture = "T16N_Juice_Glass1.png",
     .places = {{Glasses, {1030, 201}, 1, 6}, {Glasses + 1, {995, 276}, 0.96f, 5}, {Glasses + 2, {959, 349}, 0.82f, 4}},
     .parts = {poured(2, 6), garnish(7, 8, 0.1f), poured(9, 9), garnish(10, 12, 0.2f)},
     .item = item::pot, .recipes = {{lemonade, 501}}, .throwable = false, .emptied = "juice glass pick_truck 1.mp3"},
}, .under = {decor("T16N_Juice_PotTable.png", {1035, -51}, 8)}};

// Raw noodles go into a pan, cook, and move to a plate as layer 8; left too long, they burn.
// Sausage and narutomaki need that layer, so neither can land on an empty plate. As layers are
// bits, the order of toppings makes no difference: 8 | 16 | 32 gives 56, dish 509, either way.
// Second and third places use the following ids, so Pans takes 13 to 15. They stand higher, with a
// smaller scale and a lower z, so that nearer pans cover those behind.
const Line noodle = {506, {
    source({RawNoodles, {350, 56}, 1, 1}, "T16N_Noodles_Raw", 11, Pans, {0.018f, 0.2f, 38, {10, 11}}),
    topping({Narutomaki, {623, 58}, 1, 10}, "T16N_Noodles_Narutomaki", 7, item::narutomaki, NoodlePlates,
            {.adds = narutomaki, .needs = noodles}, added, {0.028f, 0.2f, 35, {3}}),
    topping({Sausages, {484, 62}, 1, 10}, "T16N_Noodles_Sausage", 5, item::sausage, NoodlePlates,
            {.adds = sausage, .needs = noodles}, added, {0.033f, 0.18f, 12, {5}}),
    Row{.kind = Kind::Cooker, .picture = "T16N_Noodles_Pan1.png",
     .places = {{Pans, {337, 147}, 1, 12, {368, 164}}, {Pans + 1, {371, 238}, 0.9f, 11, {395, 255}},
                {Pans + 2, {395, 321}, 0.8f, 10, {424, 338}}},
     .parts = {part(pan, 2, 6, Seen::Raw).doing(grow(0.1f)),
               part(pan, 7, 14, Seen::Cooked).doing(grow(0.1f), jiggle(1, 0.25f)), part(pan, 15, Seen::Burnt),
               steam("T10_Steam.plist", {60, 65}, 0.85f).denser(100),
               smoke("DHCommonSteamBurn.plist", {60, 65}, 0.85f).denser(100), part(pan, 16), lid(pan, 17, 55)},
     .anchor = {0.5f, 0.2f}, .item = item::pan, .onto = NoodlePlates, .food = {{.adds = noodles}},
     .landing = {squash()},
     .burns = true, .halfTimeToLearn = true, .fades = steamed, .shakes = {squash(), boil()}, .whenDone = {boiled()},
     .working = boiling},
    Row{.kind = Kind::Holder, .picture = "T16N_Noodles_Plate1.png",
     .places = {{NoodlePlates, {481, 173}, 1, 9}, {NoodlePlates + 1, {489, 260}, 0.9f, 8},
                {NoodlePlates + 2, {500, 337}, 0.8f, 7}},
     .parts = {part(noodlePlate, 2), food(noodlePlate, 3, 12, noodles).late(0, 0.01f).doing(rock(15, 7)),
               part(noodlePlate, 13),
               food(noodlePlate, 14, 16, narutomaki).late(0, 0.04f).doing(pop(0.3f), jump(30, 0.3f)),
               food(noodlePlate, 17, sausage).around({0.4f, 0.15f}).doing(rock(35))},
     .item = item::noodlePlate,
     .recipes = {{noodles, 506}, {noodles | sausage, 507}, {noodles | narutomaki, 508},
                 {noodles | sausage | narutomaki, 509}},
     .emptied = "noodles plate pick_truck 2.mp3"},
}};

// The fryer fills every empty plate by itself; what goes on top is up to the player.
const Line donut = {.dish = 502, .rows = {
    Row{.kind = Kind::Machine, .picture = "T16N_Donut_Fryer1.png", .places = {{DonutFryer, {178, 49}, 1, 1, {102, 45}}},
     .parts = {part(donutFryer, 2, 3), frames("T16N_Donut_Fryer3_%d.png", 11, 0.075f).on(donutOil).movedBy({16, 42}),
               bubbles(donutOil, {0, 25}), part(donutFryer, 4, Seen::Raw).doing(deepFried(25, 0.7f)),
               part(donutFryer, 5, Seen::Cooked).late(0.03f).doing(deepFried(25, 0.7f)),
               bubbles(donutOil, {0, 25}, Seen::Working), steam("T10_Steam.plist", {}).centred({0, 20}),
               part(donutFryer, 7, 9)},
     .item = item::donutFryer, .onto = DonutPlates, .food = {{.adds = ring}}, .reach = Reach::Every,
     .landing = {squash()}, .halfTimeToLearn = true, .working = frying},
    topping({Rainbows, {173, 322}, 1, 3}, "T16N_Donut_Rainbow", 4, item::rainbow, DonutPlates,
            {.adds = rainbow, .needs = ring}, "cream add_ZQD.mp3", {0.033f, 0.18f, 35}),
    topping({Horns, {116, 216}, 1, 4}, "T16N_Donut_Unicorn", 11, item::unicorn, DonutPlates,
            {.adds = horn, .needs = ring}, "cream add_ZQD.mp3", {0.015f, 0.18f, 35}),
    Row{.kind = Kind::Holder, .picture = "T16N_Donut_Plate1.png",
     .places = {{DonutPlates, {220, 183}, 1, 6}, {DonutPlates + 1, {255, 263}, 0.9f, 5},
                {DonutPlates + 2, {287, 334}, 0.8f, 4}},
     .parts = {food(donutPlate, 2, 3, ring).around({0.5f, 0.25f}).doing(rock(35)),
               food(donutPlate, 4, horn).around({0.5f, 0.28f}).doing(grow(0.16f)),
               food(donutPlate, 5, horn).late(0.1f).doing(seq(place({10, 50}), moveTo({}, 0.15f))),
               food(donutPlate, 6, rainbow).around({0.5f, 0.57f}).doing(grow(0.16f))},
     .item = item::donutFryer,
     .recipes = {{ring, 502}, {ring | rainbow, 503}, {ring | horn, 504}, {ring | rainbow | horn, 505}},
     .emptied = "donut plate pick_truck 1.mp3"},
}, .over = {decor("T16N_Donut_FryerUpBase.png", {268, 34}, 1)}};

// Rice alone is no dish: a bento begins with its tikki.
const Line bento = {510, {
    source({RawRice, {916, 60}, 1, 1}, "T16N_Bento_Rice", 5, Makers, {0.01f, 0.18f, 22, {3}}),
    Row{.kind = Kind::Topping, .picture = "T16N_Bento_TikkiStorage1.png", .places = {{Tikkis, {763, 169}, 1, 5}},
     .parts = {inStorage(1), inStorage(2), inStorage(3), portion(storage, 5, 5, 1)},
     .item = item::tikkiFryer, .onto = BentoPlates, .food = {{.adds = tikki, .needs = rice}}, .stock = Stock::Delivered,
     .hop = {0.033f, 0.18f, 35, {5}}, .adding = added},
    Row{.kind = Kind::Machine, .picture = "T16N_Bento_TikkiFryer1.png",
     .places = {{TikkiFryer, {777, 60}, 1, 1, {739, 26}}},
     .parts = {part(tikkiFryer, 2), frames("T16N_Bento_TikkiFryer2_%d.png", 11, 0.075f).on(tikkiOil).movedBy({8, 23}),
               bubbles(tikkiOil, {-5, 7}), part(tikkiFryer, 3, 5, Seen::Raw), part(tikkiFryer, 6, 8, Seen::Cooked),
               bubbles(tikkiOil, {-5, 7}, Seen::Working), steam("T10_Steam.plist", {}).centred(), part(tikkiFryer, 12)},
     .item = item::tikkiFryer, .onto = Tikkis, .start = Start::ByTap, .needsRoom = false, .halfTimeToLearn = true,
     .working = frying},
    topping({Eggs, {719, 331}, 1, 3}, "T16N_Bento_Egg", 6, item::egg, BentoPlates, {.adds = egg, .needs = rice | tikki},
            added, {0.033f, 0.18f, 35, {6}}),
    topping({Cabbage, {743, 253}, 1, 4}, "T16N_Bento_Cabbage", 12, item::cabbage, BentoPlates,
            {.adds = cabbage, .needs = rice | tikki}, added, {0.012f, 0.18f, 35}),
    Row{.kind = Kind::Cooker, .picture = "T16N_Bento_Maker1.png",
     .places = {{Makers, {912, 193}, 1, 12, {864, 168}}, {Makers + 1, {876, 280}, 0.9f, 11, {833, 255}},
                {Makers + 2, {845, 353}, 0.8f, 10, {805, 341}}},
     .parts = {part(maker, 2, Seen::Raw).doing(grow(0.1f)), part(maker, 3, Seen::Cooked).doing(grow(0.1f)),
               part(maker, 4, Seen::Burnt), steam("T10_Steam.plist", {65, 93}, 0.8f),
               smoke("DHCommonSteamBurn.plist", {65, 93}, 0.8f).denser(100),
               part(maker, 5, Seen::Raw).doing(grow(0.1f)), part(maker, 6), lid(maker, 7)},
     .item = item::maker, .onto = BentoPlates, .food = {{.adds = rice}}, .landing = {squash()}, .burns = true,
     .halfTimeToLearn = true, .fades = steamed, .shakes = {boil()}, .whenDone = {boiled()}, .working = boiling},
    Row{.kind = Kind::Holder, .picture = "T16N_Bento_Plate1.png",
     .places = {{BentoPlates, {632, 175}, 1, 9}, {BentoPlates + 1, {626, 258}, 0.9f, 8},
                {BentoPlates + 2, {619, 329}, 0.8f, 7}},
     .parts = {food(bentoPlate, 2, tikki).doing(tossed(30, 0.003f, 0.15f, 0.12f)),
               food(bentoPlate, 3, egg).doing(tossed(30, 0.003f, 0.15f, 0.12f)), leaf(4, 0),
               food(bentoPlate, 5, rice).around({0.55f, 0.25f}).doing(rock(20, 10, 0.25f)), leaf(6, 0.03f),
               part(bentoPlate, 7)},
     .item = item::bentoPlate,
     .recipes = {{rice | tikki, 510}, {rice | tikki | egg, 511}, {rice | tikki | cabbage, 512},
                 {rice | tikki | egg | cabbage, 513}},
     .emptied = "noodles plate pick_truck 2.mp3"},
}};

// Holds the addresses of the lines, which are namespace-level objects and so last as long as the
// plan. Glasses and pot form separate tap groups because only the glasses use FirstReady; every
// other group is a whole line. The highlights are exactly the stations made with topping().
// Tutorial dishes have to agree with t.lessons in the config. The first one teaches noodles and
// adds a single step for the second customer, customer 1: the donut is already on its plate, so
// pointing at DonutPlates is enough.
const Plan plan = {
    .music = "birthday playarea music_qv.mp3",
    .thrown = "dustbin throw.mp3",
    .lines = {&juice, &noodle, &donut, &bento},
    .taps = {{{Glasses}, Taps::Takes::FirstReady},
             {{Pot}},
             {{NoodlePlates, Narutomaki, Sausages, RawNoodles, Pans}},
             {{DonutPlates, Horns, Rainbows, DonutFryer}},
             {{BentoPlates, RawRice, Tikkis, TikkiFryer, Eggs, Cabbage, Makers}}},
    .highlights = {Sausages, Narutomaki, Horns, Rainbows, Eggs, Cabbage},
    .tutorials = {
        {.dish = 506,
         .steps = focused(servedUnlit(lesson(RawNoodles, Pans, NoodlePlates, 0,
                                             "Customer wants a Noodles. Let's get cooking!")),
                          {{RawNoodles, {}, 0.8f}, {Pans, {0, 36}, 0.85f}, {NoodlePlates, {}, 0.8f}}) +
                  Step{.station = DonutPlates, .customer = 1, .circle = 0.8f},
         .alsoTeaches = 502},
        {.dish = 501,
         .steps = focused(servedUnlit(machineLesson(Pot, Pot, Glasses, 3,
                                                    "Customer wants a Lemonade Unicorn. Let's get cooking!")),
                          {{Pot, {}, 0.95f}, {Glasses, {10, 0}, 0.9f}})},
        {.dish = 510, .steps = bentoLesson()},
    },
};
}  // namespace unicorn
