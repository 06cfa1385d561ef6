/*
 * Lays out the underwater kitchen as data: five lines of stations, and the plan that gathers them
 * with sounds, tap groups and lessons. Food travels along each row's onto until it reaches a
 * plate, where the gathered food flags pick a dish from the recipes. Lines refer to each other by
 * station, so the salmon in shipsSalmon lands on plates declared in ships. The mix-dish toppings
 * set no needs because their plate has a recipe for all seven mixes of its three foods, 510 to
 * 516.
 */
#include "trucks/t15_underwater/stations.h"

#include "engine/node.h"
#include "foundation/effects/motions.h"
#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"

namespace underwater {
namespace {
namespace item {
// The ids have a namespace of their own because the same words serve elsewhere: plain fish is a
// food flag and plain maker a picture pattern, while item::fish and item::maker are ids. Rows may
// share an id, as Salmon and SalmonMaker share cream.
constexpr ItemId mocktailMaker{0}, griller{1}, maker{2}, cream{3}, star{4}, fish{5}, capsicum{6}, octopus{8},
    chickpeas{9}, salad{10}, cheese{11}, broccoli{13}, shipsPlate{14}, lemonyPlate{15};
}

// In these patterns %d stands for the picture number, so part(glass, 2) shows
// T15N_Mocktail_Glass2.png. Number 1 is often the row's own picture, which is why many part lists
// start at 2.
constexpr const char* mixer = "T15N_Mocktail_Maker%d.png";
constexpr const char* glass = "T15N_Mocktail_Glass%d.png";
constexpr const char* griller = "T15N_Ships_Griller%d.png";
// Food on the grill, apart from the grill itself above: 1 is the row's picture, then 2 is raw, 3
// cooked and 4 burnt.
constexpr const char* grilled = "T15N_Ships_GrillerFood%d.png";
constexpr const char* shipsPlate = "T15N_Ships_Plate%d.png";
constexpr const char* salmonMaker = "T15N_Ships_SalmonMaker%d.png";
constexpr const char* mixDishPlate = "T15N_MixDish_Plate%d.png";
constexpr const char* maker = "T15N_Lemony_Maker%d.png";
constexpr const char* lemonyPlate = "T15N_Lemony_Plate%d.png";
constexpr const char* added = "extra item add_ZQD.mp3";
constexpr const char* creamAdded = "cream add_ZQD.mp3";
// Shared origin for everything drawn at the size of the whole grill: the decor layers, the flames
// and the locks. Moving it moves them together, but not the Grillers places, which have their own
// coordinates.
constexpr Vec2 grill{211, 274};  // its locks, too, are pictures of the whole grill

Part underTap(int number, Seen seen = Seen::Always) {
    return part(glass, number, seen).movedBy({53, -11}).scaled(0.8f);
}

// Cuts the flames to the outline of grill picture 3, placed at the same origin as that decor layer
// and at the same depth, 4. Changing one without the other would leave the cut out of line with
// the grill.
Part flames(const char* file) {
    return part(file).cutTo("T15N_Ships_Griller3.png", grill, 0.1f).movedBy({12, -7}).atZ(4).doing(rotateTo(22, 0));
}

// The bread tips onto the grill and sizzles there.
Part onGrill(int number, Seen seen) {
    // The pivot is changed for the slide, so the bread tips about that point, and then put back to
    // the middle so that the sizzling which follows works about the centre. The order inside seq
    // matters. slidIn returns an act that still needs the cue, hence the lambda that passes c on.
    const Act tips = [](const Cue& c) { return seq(pivot({}), slidIn({-6, -6}, -35, 0.1f)(c), pivot({0.5f, 0.5f})); };
    return part(grilled, number, seen).doing(tips, spit(0.995f, 1.05f));
}

Part inStorage(int portions) {
    // Picture 1 is the empty storage, so the picture number is one ahead of the portions: one
    // portion shows picture 2, three show picture 4.
    return stocked("T15N_Ships_SalmonStorage%d.png", portions + 1, portions, 0.07f).doing(drop(30, 0.15f));
}

// The salmon is made before the ship is served.
std::vector<Step> salmonLesson() {
    const char* const says = "Customer wants a Ships With Salmon. Let's get cooking!";
    // withStock adds the SalmonMaker and Salmon stations to the plain bread lesson, and focused
    // then adjusts the Grillers circle in the result. The empty braces leave the middle value at
    // its default and change only the size.
    return focused(withStock(lesson(Bread, Grillers, ShipsPlates, 3, says, 0.8f), SalmonMaker, Salmon),
                   {{Grillers, {}, 0.7f}});
}

std::vector<Step> firstLesson() {
    const char* const says = "Customer wants a Lemony Hummus Crab. Let's get cooking!";
    // The pluses join the parts in playing order: hummus crab, fish onto its plate, then the
    // drink. focused wraps only the first lesson, so the later steps set their own circles. One
    // fish is enough for the middle part, because fish alone is already dish 511.
    return focused(lesson(Chickpeas, Makers, LemonyPlates, 3, says, 0.8f), {{Makers, {0, 25}}}) +
           Step{.station = Fish, .customer = 1, .circle = 0.7f} + Step{.station = MixDishPlate, .circle = 0.7f} +
           wish(Glasses, 0, "Customer wants a Mocktail Floats!", 0.8f);
}
}  // namespace

// One machine serves three glasses, hence Reach::Every. The drink flag is added as it lands in
// Glasses, and that flag alone makes dish 506. Both rows carry the machine's item id, and glasses
// cannot be thrown away.
const Line mocktail = {.dish = 506, .rows = {
    Row{.kind = Kind::Machine, .picture = "T15N_Mocktail_Maker1.png",
     .places = {{MocktailMachine, {81, 101}, 1, 10, {40, 52}}},
     .parts = {part(mixer, 2, 5),
               frames("T15N_Mocktail_Maker4_%d.png", 16, 0.1f).on("T15N_Mocktail_Maker4.png").movedBy({7, 90}),
               underTap(2), underTap(3, Seen::Working).around({0.48f, 0.45f}).doing(fillUp()), part(mixer, 6),
               part("T15N_Mocktail_MakerPourIMG.png", Seen::Working), underTap(4)},
     .item = item::mocktailMaker, .onto = Glasses, .food = {{.adds = drink}}, .reach = Reach::Every,
     .landing = {squash()}, .working = "drink pour_truck 2.mp3"},
    Row{.kind = Kind::Holder, .picture = "T15N_Mocktail_Glass1.png",
     .places = {{Glasses, {62, 237}, 1, 9}, {Glasses + 1, {109, 305}, 1, 8}, {Glasses + 2, {151, 366}, 1, 7}},
     .parts = {food(glass, 2, 4, drink).around({0.55f, 0.1f}).doing(grow(0.12f)),
               food(glass, 5, drink).late(0.1f).doing(drop(40, 0.12f))},
     .item = item::mocktailMaker, .recipes = {{drink, 506}}, .throwable = false,
     .emptied = "juice glass pick_truck 1.mp3"},
}, .under = {part("T15N_MocktailBase.png").movedBy({17, -82}).atZ(9)}};

// Bread is grilled, then plated, and the dish grows in a fixed order: bread is 507, with salmon
// 508, with cheese as well 509. Cheese needs bread | salmon, so it cannot land before the salmon.
// Stations further back have a smaller scale and a lower depth, from 1 and 9 down to 0.83 and 7.
// Each lock is drawn at the depth of the grill it covers: only(1) matches Grillers + 1 at 8,
// only(2) matches Grillers + 2 at 7.
const Line ships = {.dish = 507, .rows = {
    Row{.kind = Kind::Cooker, .picture = "T15N_Ships_GrillerFood1.png",
     .places = {{Grillers, {175, 222}, 1, 9, {206, 183}}, {Grillers + 1, {220, 292}, 0.93f, 8, {262, 273}},
                {Grillers + 2, {259, 354}, 0.83f, 7, {303, 352}}},
     .parts = {onGrill(2, Seen::Raw), onGrill(3, Seen::Cooked), part(grilled, 4, Seen::Burnt),
               steam("T10_Steam.plist", {53, 28}, 0.9f), smoke("DHCommonSteamBurn.plist", {53, 28}, 0.9f),
               part("T15N_Ships_GrillerLock1.png", Seen::Locked).only(1).inKitchen(grill, 8),
               part("T15N_Ships_GrillerLock2.png", Seen::Locked).only(2).inKitchen(grill, 7)},
     .item = item::griller, .onto = ShipsPlates, .food = {{.adds = bread}}, .landing = {squash()}, .burns = true,
     .halfTimeToLearn = true, .fades = {.rawOut = {0.5f, 1}, .cookedOut = {0.7f, 1}},
     .working = "bbq fire_truck 13.mp3", .adding = added},
    Row{.kind = Kind::Holder, .picture = "T15N_Ships_Plate1.png",
     .places = {{ShipsPlates, {312, 192}, 1, 9}, {ShipsPlates + 1, {347, 270}, 0.9f, 8},
                {ShipsPlates + 2, {374, 341}, 0.83f, 7}},
     .parts = {part(shipsPlate, 2), food(shipsPlate, 3, bread).around({0.5f, 0.4f}).doing(rock(35)),
               food(shipsPlate, 4, 5, salmon).around({0.8f, 0.6f}).doing(tossed(40, 0.06f)),
               food(shipsPlate, 6, 7, cheese).doing(drop(50, 0.15f))},
     .item = item::shipsPlate, .recipes = {{bread, 507}, {bread | salmon, 508}, {bread | salmon | cheese, 509}},
     .emptied = "noodles plate pick_truck 2.mp3"},
    source({Bread, {307, 88}, 1, 1}, "T15N_Ships_BreadRaw", 6, Grillers, {0.02f, 0.18f, 35, {2}}),
    topping({Cheese, {475, 307}, 1, 10}, "T15N_Ships_Cheese", 5, item::cheese, ShipsPlates,
            {.adds = cheese, .needs = bread | salmon}, added, {0.023f, 0.18f, 35}, squash()),
}, .under = {
    decor(griller, 1, 1, grill, 4), decor(griller, 2, 2, grill, 4).doing(smoulder()), decor(griller, 3, 3, grill, 4),
    flames("T15N_ParticleGrill1.plist"), flames("T15N_ParticleGrill2.plist"), decor(griller, 4, 6, grill, 4),
}};

// Salmon moves in two stages: a tap starts SalmonMaker, which delivers into the Salmon storage,
// and from there portions go to ShipsPlates. The storage is Stock::Delivered, so it depends on the
// maker for its portions. Salmon needs bread on the plate first.
const Line shipsSalmon = {508, {
    Row{.kind = Kind::Topping, .picture = "T15N_Ships_SalmonStorage1.png", .places = {{Salmon, {452, 203}, 1, 10}},
     .parts = {inStorage(1), inStorage(2), inStorage(3)},
     .item = item::cream, .onto = ShipsPlates, .food = {{.adds = salmon, .needs = bread}}, .landing = {squash()},
     .stock = Stock::Delivered, .hop = {0.033f, 0.18f, 35}, .adding = creamAdded},
    Row{.kind = Kind::Machine, .picture = "T15N_Ships_SalmonMaker1.png",
     .places = {{SalmonMaker, {423, 84}, 1, 11, {476, 47}}},
     .parts = {part(salmonMaker, 2, 7),
               frames("T15N_Ships_SalmonMaker6_%d.png", 19, 0.1f).on("T15N_Ships_SalmonMaker6.png").movedBy({9, 30})},
     .item = item::cream, .onto = Salmon, .landing = {squash()}, .start = Start::ByTap, .needsRoom = false},
}};

// Nothing is cooked here: the three go onto their one plate in any order.
const Line mixDish = {511, {
    topping({Fish, {629, 266}, 1, 9}, "T15N_MixDish_Fish", 2, item::fish, MixDishPlate, {.adds = fish}, added,
            {0.025f, 0.18f, 35}, squash()),
    topping({Octopuses, {571, 219}, 1, 9}, "T15N_MixDish_Octopus", 2, item::octopus, MixDishPlate, {.adds = octopus},
            added, {0.025f, 0.18f, 35}, squash()),
    topping({Stars, {629, 173}, 1, 9}, "T15N_MixDish_Star", 4, item::star, MixDishPlate, {.adds = star}, added,
            {0.045f, 0.18f, 35, {2}}, squash()),
    Row{.kind = Kind::Holder, .picture = "T15N_MixDish_Plate1.png", .places = {{MixDishPlate, {605, 340}, 1, 8}},
     .parts = {food(mixDishPlate, 2, 3, octopus).late(0.1f, 0.02f).doing(tossed(40, 0.06f)),
               food(mixDishPlate, 4, 8, star).around({0.75f, 0.38f}).late(0.1f, 0.012f).doing(tossed(50, 0.06f, 0.16f)),
               food(mixDishPlate, 9, 10, fish).around({0.25f, 0.25f}).late(0.1f, 0.02f).doing(tossed(40, 0.06f))},
     .recipes = {{star, 510}, {fish, 511}, {octopus, 512}, {fish | star, 513}, {octopus | star, 514},
                 {fish | octopus, 515}, {fish | octopus | star, 516}},
     .emptied = "donut plate pick_truck 1.mp3"},
}};

// Chickpeas go to Makers, and what lands on the plate from there counts as hummus, which each
// topping needs first. Salad and broccoli exclude each other through without, matching the
// recipes, none of which holds both. Capsicum asks only for hummus, so it may land before or after
// the salad: hummus | salad | capsicum is 504 either way. A new recipe with both greens would need
// both without rules lifted.
const Line lemony = {501, {
    Row{.kind = Kind::Cooker, .picture = "T15N_Lemony_Maker1.png",
     .places = {{Makers, {1016, 179}, 1, 6, {1088, 219}}, {Makers + 1, {976, 248}, 0.93f, 5, {1032, 294}},
                {Makers + 2, {937, 313}, 0.86f, 4, {988, 356}}},
     .parts = {part(maker, 2), part(maker, 3, Seen::Raw).doing(grow(0.1f)),
               frames("T15N_Lemony_Maker4_%d.png", 16, 0.05f, Seen::Cooked).movedBy({8, 17}).doing(grow(0.1f)),
               part(maker, 5, Seen::Burnt), steam("T10_Steam.plist", {52, 52}, 0.68f),
               smoke("DHCommonSteamBurn.plist", {52, 52}, 0.68f), part(maker, 6), lid(maker, 7)},
     .anchor = {0.4f, 0.2f}, .item = item::maker, .onto = LemonyPlates, .food = {{.adds = hummus}},
     .landing = {squash()}, .burns = true, .halfTimeToLearn = true, .shakes = {boil()}, .whenDone = {boiled()},
     .working = "noodles boil_7_new year party.mp3", .adding = creamAdded},
    Row{.kind = Kind::Holder, .picture = "T15N_Lemony_Plate1.png",
     .places = {{LemonyPlates, {762, 176}, 1, 12}, {LemonyPlates + 1, {745, 257}, 0.93f, 11},
                {LemonyPlates + 2, {728, 334}, 0.86f, 10}},
     .parts = {part(lemonyPlate, 2, 3),
               food(lemonyPlate, 4, 7, hummus)
                   .doing(jump(35, 0.3f), seq(rotateTo(-15, 0.1f), rotateTo(15, 0.1f), rotateTo(0, 0.1f))),
               food(lemonyPlate, 8, capsicum).around({0.35f, 0.5f}).doing(tossed(35, 0.06f, 0.15f)),
               food(lemonyPlate, 9, 11, salad).late(0, 0.07f).doing(drop(50, 0.15f)),
               food(lemonyPlate, 12, 14, broccoli).doing(drop(40, 0.15f)), part(lemonyPlate, 15)},
     .item = item::lemonyPlate,
     .recipes = {{hummus, 501}, {hummus | salad, 502}, {hummus | broccoli, 503}, {hummus | salad | capsicum, 504},
                 {hummus | broccoli | capsicum, 505}},
     .emptied = "donut plate pick_truck 1.mp3"},
    source({Chickpeas, {902, 79}, 1, 1}, "T15N_Lemony_Raw", 7, Makers, {0.02f, 0.15f, 25, {3, 7}}, item::chickpeas),
    topping({Salad, {867, 277}, 1, 7}, "T15N_Lemony_Salad", 13, item::salad, LemonyPlates,
            {.adds = salad, .needs = hummus, .without = broccoli}, added, {0.022f, 0.18f, 30, {2, 4, 5, 8, 9, 10}},
            squash()),
    topping({Broccoli, {902, 193}, 1, 8}, "T15N_Lemony_Broccoli", 5, item::broccoli, LemonyPlates,
            {.adds = broccoli, .needs = hummus, .without = salad}, added, {0.02f, 0.18f, 35, {3, 4, 5}}, squash()),
    topping({Capsicum, {830, 346}, 1, 6}, "T15N_Lemony_Capsicum", 2, item::capsicum, LemonyPlates,
            {.adds = capsicum, .needs = hummus}, added, {0, 0.23f, 25}, squash()),
}};

// Holds pointers to the lines, which stay valid because those are namespace-scope constants. Tap
// groups name the first station of a row. SalmonMaker, started by tap, is in the ships group,
// while MocktailMachine is in none and Glasses has a group of its own that takes the first ready
// one. Each tutorial's dish equals the dish of a line: 501 for lemony, 507 for ships and 508 for
// shipsSalmon.
const Plan plan = {
    .music = "birthday playarea music_qv.mp3",
    .thrown = "dustbin throw.mp3",
    .lines = {&mocktail, &ships, &shipsSalmon, &mixDish, &lemony},
    .taps = {{{Glasses}, Taps::Takes::FirstReady},
             {{Stars, Octopuses, Fish, MixDishPlate}},
             {{ShipsPlates, Bread, Cheese, Salmon, Grillers, SalmonMaker}},
             {{Chickpeas, Broccoli, Salad, Capsicum, Makers, LemonyPlates}}},
    .highlights = {Octopuses, Stars, Salad, Capsicum, Cheese},
    .tutorials = {
        {.dish = 501, .steps = firstLesson()},
        {.dish = 507,
         .steps = focused(lesson(Bread, Grillers, ShipsPlates, 3, "Customer wants a Ships. Let's get cooking!", 0.7f),
                          {{ShipsPlates, {}, 0.8f}})},
        {.dish = 508, .steps = salmonLesson()},
    },
};
}  // namespace underwater
