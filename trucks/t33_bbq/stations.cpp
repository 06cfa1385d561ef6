/*
 * Describes the truck's stations as data: four lines of rows, gathered in one plan. Raw food goes
 * from a source to a cooker and on to the holders, where toppings add further layers; only the
 * soup starts at a machine that needs no source. A holder's recipes turn its combined layers into
 * a dish id. Rows refer to each other by station id, so a changed id or target also affects the
 * tap groups and tutorials in the plan. The helpers in the unnamed namespace build the parts and
 * rows that would otherwise be repeated, above all for the two skewer grills.
 */
#include "trucks/t33_bbq/stations.h"

#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"
#include "trucks/kitchen/scenery.h"

namespace bbq {
namespace {
namespace item {
// These are ids from the item table in T33_PTCfg::menu(), not station ids. Rows may share one: the
// soup bowls name soupPot, whose entry has 1, 2 or 3 places by upgrade level, and the tray of
// grilled brinjal names the stove that fills it.
constexpr ItemId chickenGriller{1}, vegGriller{3}, soupPot{4}, vegPlate{5}, chickenPlate{6}, stove{8}, brinjal{9},
    lemon{10}, oven{12}, mayonnaise{13}, sauce{14};
}

// In these patterns %d stands for the picture number. The names stove, chickenPlate, vegPlate and
// oven also exist as item ids, so the ids need item:: in front.
constexpr const char* soupBowl = "T33N_Soup_Bowl%d.png";
constexpr const char* board = "T33N_CB_BrinjalRaw%d.png";
constexpr const char* stove = "T33N_CB_BJGriller%d.png";
constexpr const char* chickenPlate = "T33N_CB_Plate%d.png";
constexpr const char* vegPlate = "T33N_VB_Plate%d.png";
constexpr const char* oven = "T33N_PZ_Oven%d.png";

// The chicken and the vegetables have a grill of the same kind.
struct Grill {
    std::string name;  // its pictures begin so
    // Shared by the body, the grates and the locks, which are drawn as one piece; the places for
    // food are given apart from it.
    Vec2 at;
    // Start of the food's picture names, to which skewers() adds a number.
    std::string skewer;
    // Offset from which a skewer slides in, with its tilt below. The two grills have opposite
    // signs, so their food comes from opposite sides.
    Vec2 thrownFrom;
    float thrownAskew;
    Vec2 steam;
    // Depth of both the steam and the smoke.
    int steamZ;
};
// chickenLine and vegLine read these two while they are being initialised, so both have to stay
// above them in this file.
const Grill forChicken{"T33N_CB_Griller", chickenGrill, "T33N_CB_CBBQFood", {-20, 10}, -20, {20, -10}, 1};
const Grill forVegetables{"T33N_VB_Griller", vegGrill, "T33N_VB_VBBQFood", {30, 15}, 30, {0, 15}, 50};

// These parts of its body, then three grates with embers under them.
std::vector<Part> body(const Grill& grill, const std::vector<std::string>& names) {
    std::vector<Part> parts;
    for (const std::string& name : names) {
        const Part one = decor(grill.name + name + ".png", grill.at, 3);
        // The name is compared literally, so a glowing layer has to be called "Effect"; other
        // names give a still picture.
        parts.push_back(name == "Effect" ? one.doing(glow(150, 255, 0.3f)) : one);
    }
    // Each grate is followed by two ember effects that refer to it by its picture name, so the
    // same string has to serve for both. The chicken grill thus gets 2 + 3 * 3 = 11 parts and the
    // vegetable grill 4 + 9 = 13.
    for (int number = 1; number <= 3; ++number) {
        const std::string grate = numbered(grill.name, number);
        parts.push_back(decor(grate, grill.at, 6));
        for (const char* embers : {"T33N_GrillParticle1.plist", "JX2T24_GrillParticle.plist"})
            parts.push_back(part(embers).on(grate).within(grate).atZ(-1));
    }
    return parts;
}

// One cooker row for either grill; its finished food goes onto the given plates as the layer in
// done. The pictures are numbered by state: 1 for the row itself, 2 to 5 raw, 6 to 9 cooked, 10 to
// 13 burnt. A new set of pictures has to keep this numbering.
Row skewers(const Grill& grill, std::vector<Place> places, ItemId item, int plates, Layers done) {
    const std::string pictures = grill.skewer + "%d.png";
    // Only places 1 and 2 get a lock below, since both grillers have one place at their first
    // upgrade level and place 0 is open from the start.
    const Part lock = part(grill.name + "Lock#.png", Seen::Locked);
    return Row{.kind = Kind::Cooker, .picture = grill.skewer + "1.png", .places = std::move(places),
            .parts = {part(pictures, 2, 5, Seen::Raw).doing(sizzle(0.02f)),
                      part(pictures, 6, 9, Seen::Cooked).atWork(sizzle(0.02f)), part(pictures, 10, 13, Seen::Burnt),
                      steam("CMNSteam.plist", {}, 0.9f).centred(grill.steam).atZ(grill.steamZ),
                      smoke("CMNBurn.plist", {}, 0.9f).centred(grill.steam).atZ(grill.steamZ),
                      lock.only(1).inKitchen(grill.at, 8), lock.only(2).inKitchen(grill.at, 7)},
            .item = item, .onto = plates, .food = {{.adds = done}}, .landing = {wobble()}, .burns = true,
            .halfTimeToLearn = true, .fades = {.rawOut = Fades::never},
            .shakes = {slidIn(grill.thrownFrom, grill.thrownAskew, 0.1f, 1.1f)}, .hiddenWhenEmpty = true,
            .working = "bbq fire_truck 13.mp3", .adding = "extra item add.mp3"};
}

// Mayonnaise, lemon and sauce come through here with the same timing and wobble. Their callers set
// needs to chicken or vegetables, because no recipe has one of these layers without its skewer.
Row extra(Place place, const char* name, int last, ItemId item, int plates, Food adds, const char* sound) {
    return topping(std::move(place), name, last, item, plates, adds, sound, {0.03f, 0.2f, 25}, wobble());
}

// The brinjal on the board is in four parts, each with a depth of its own for the knife to pass.
Part cutting(int number, Vec2 pivot = {0.5f, 0.5f}) {
    // The depth equals the picture number, so pictures 3 to 11 lie above picture 2 of the board,
    // which has depth 2, and above one another in the order of their numbers.
    return part(board, number, Seen::OnCue).around(pivot).atZ(number);
}

Part grilledSlices(int portions) {
    // The first and last picture are the same, so this part stands for one amount of stock. Depth
    // falls as the number rises: portions 1, 2 and 3 lie at 6, 5 and 4, with later ones further
    // back.
    return stocked("T33N_CB_BJSet%d.png", portions, portions, 0.05f).atZ(7 - portions).doing(bounce(0.15f));
}

Part soupIn(int bowl) {
    const Part full = food(soupBowl, 4, soup).around({0.4f, 0.6f}).only(bowl);
    return bowl == 0 ? full : full.doing(seq(sized(1, 0), scaleTo(1, 1.2f, 0.15f), scaleTo(1, 0.1f)));
}
}  // namespace

// The pot fills the bowls directly, and Reach::Every lets one pouring serve more than one bowl.
// The ladle parts are limited to bowl 0, so the pouring is shown once however many bowls are open.
// The pot and the stove under it have the same position, {131, 322}, and have to be moved
// together.
const Line soupLine = {.dish = 505, .rows = {
    Row{.kind = Kind::Machine, .picture = "T33N_Soup_Pot1.png", .places = {{SoupPot, {131, 322}, 1, 2, {181, 270}}},
     .parts = {frames("T33N_Soup_Liquid%d.png", 0, 30, 0.05f).movedBy({24, 68}),
               part("T33N_Soup_SpoonInPot.png", Seen::Idle).movedBy({0, 34}).around({0.7f, 0.52f})
                   .doing(jiggle(1, 0.3f, 1)),
               part("T33N_Soup_Pot3.png")},
     .item = item::soupPot, .onto = SoupBowls, .food = {{.adds = soup}}, .reach = Reach::Every,
     .landing = {springUp()}, .working = "drink pour_truck 2.mp3"},
    Row{.kind = Kind::Holder, .picture = "T33N_Soup_Bowl1.png",
     .places = {{SoupBowls, {244, 277}, 1, 6}, {SoupBowls + 1, {331, 277}, 1, 5}, {SoupBowls + 2, {300, 340}, 1, 4}},
     .parts = {part(soupBowl, 2, 3), part(ladle::rising, Seen::OnCue).around({0.4f, 0.6f}).only(0),
               soupIn(0), soupIn(1), soupIn(2), part(ladle::handle, Seen::OnCue).around({0.65f, 0.7f}).only(0),
               part(ladle::load, Seen::OnCue).on(ladle::handle).around({0.35f, 0.1f}).only(0),
               part(ladle::stream, Seen::OnCue).around({0.05f, 0.95f}).only(0),
               food(soupBowl, 5, 14, soup).late(0, 0.02f).doing(drop(50, 0.15f)), part(soupBowl, 15)},
     .item = item::soupPot, .recipes = {{soup, 505}}, .throwable = false, .served = "pick 4_tamber louxin.mp3"},
}, .under = {decor("T33N_Soup_Stove.png", {131, 322}, 2)}};

// Two paths meet at the plates. Raw chicken goes to the grill and then to a plate; raw brinjal is
// cut on the board, fried on the stove, which its source starts, and delivered to the tray as
// stock for topping. Brinjal and mayonnaise need chicken on the plate first. Layers combine by or,
// so the order of the toppings doesn't matter: chicken | brinjal | mayonnaise is 504 either way.
// The grill row has to begin with ChickenGrill and number its places upwards from it, since
// bbq::looks() finds the row and its pictures by these ids.
const Line chickenLine = {.dish = 501, .rows = {
    source({RawChicken, {399, 32}, 1, 5}, "T33N_CB_Raw", 16, ChickenGrill, {0.01f, 0.2f, 25, {2, 14}}),
    Row{.kind = Kind::Source, .picture = "T33N_CB_BrinjalRaw1.png", .places = {{RawBrinjal, {541, 33}, 1, 10}},
     .parts = {part(board, 2).atZ(2), cutting(3, {0.45f, 0.8f}), cutting(4, {0.4f, 0.8f}), cutting(5, {0.3f, 0.8f}),
               cutting(6, {0.3f, 0.8f}), cutting(7), cutting(8), cutting(9), cutting(10), cutting(11)},
     .item = item::brinjal, .feeds = Stove},
    Row{.kind = Kind::Machine, .picture = "T33N_CB_BJGriller1.png", .places = {{Stove, {682, 50}, 1, 10, {741, 32}}},
     .parts = {part(stove, 2, 4, Seen::Raw).late(0, 0.05f).doing(then(drop(50, 0.1f), sizzle(0.02f))),
               part(stove, 5, 7, Seen::Cooked).late(0.25f).doing(sizzle(0.02f)),
               steam("CMNSteam.plist", {}, 0.75f).centred({0, 15}).atZ(28)},
     .item = item::stove, .onto = Brinjal, .landing = {wobble(0.1f)}, .start = Start::BySource, .needsRoom = false,
     .fades = {.rawOut = {0.4f, 0.8f}, .cookedIn = {0.2f, 0.8f}}, .working = "bbq_christmas truck.mp3"},
    Row{.kind = Kind::Topping, .picture = "T33N_CB_BJSetDish.png", .places = {{Brinjal, {694, 175}, 1, 6}},
     .parts = {grilledSlices(1), grilledSlices(2), grilledSlices(3)},
     .item = item::stove, .onto = ChickenPlates, .food = {{.adds = brinjal, .needs = chicken}}, .landing = {wobble()},
     .stock = Stock::Delivered, .adding = "extra item add.mp3", .emptied = "pick 1_tamber louxin.mp3"},
    extra({Mayonnaise, {678, 303}, 1, 2}, "T33N_CB_Mayo", 6, item::mayonnaise, ChickenPlates,
          {.adds = mayonnaise, .needs = chicken}, "cream add.mp3"),
    skewers(forChicken, {{ChickenGrill, {405, 162}, 1, 9, {449, 148}},
                         {ChickenGrill + 1, {427, 245}, 0.85f, 8, {464, 236}},
                         {ChickenGrill + 2, {441, 313}, 0.75f, 7, {479, 309}}},
            item::chickenGriller, ChickenPlates, chicken),
    Row{.kind = Kind::Holder, .picture = "T33N_CB_Plate1.png",
     .places = {{ChickenPlates, {553, 152}, 1, 9}, {ChickenPlates + 1, {553, 239}, 0.9f, 8},
                {ChickenPlates + 2, {553, 316}, 0.8f, 7}},
     .parts = {food(chickenPlate, 2, chicken).doing(rock(40, 20, 0.4f)),
               food(chickenPlate, 3, mayonnaise).around({0.75f, 0.6f}).doing(rock(40, 15, 0.4f)),
               food(chickenPlate, 4, 7, brinjal).late(0, 0.07f).doing(drop(60, 0.15f))},
     .item = item::chickenPlate,
     .recipes = {{chicken, 501}, {chicken | brinjal, 502}, {chicken | mayonnaise, 503},
                 {chicken | brinjal | mayonnaise, 504}},
     .served = "pick 1_tamber louxin.mp3"},
}, .under = body(forChicken, {"Part", "Effect"})};

// Lemon and sauce go straight from their stations to a plate that has vegetables. With two
// optional toppings there are four combinations, and the recipes name each of them, from 506 for
// plain vegetables to 509 for both; another topping would double the list. The lemon comes in
// three pictures: 4 grows after 0.08 seconds, while 5 and 6 drop in one after the other. The rule
// for the ids of the chicken grill holds for VegGrill too.
const Line vegLine = {.dish = 506, .rows = {
    source({RawVegetables, {1079, 67}, 1, 3}, "T33N_VB_Raw", 9, VegGrill, {0.02f, 0.2f, 25, {9}}),
    extra({Lemon, {937, 63}, 1, 1}, "T33N_VB_Lemon", 7, item::lemon, VegPlates, {.adds = lemon, .needs = vegetables},
          "extra item add.mp3"),
    extra({Sauce, {812, 57}, 1, 1}, "T33N_VB_Sauce", 2, item::sauce, VegPlates, {.adds = sauce, .needs = vegetables},
          "cream add.mp3"),
    skewers(forVegetables, {{VegGrill, {1025, 195}, 1, 9, {965, 185}}, {VegGrill + 1, {983, 266}, 0.9f, 8, {930, 265}},
                            {VegGrill + 2, {946, 330}, 0.8f, 7, {899, 340}}},
            item::vegGriller, VegPlates, vegetables),
    Row{.kind = Kind::Holder, .picture = "T33N_VB_Plate1.png",
     .places = {{VegPlates, {862, 169}, 1, 9}, {VegPlates + 1, {831, 256}, 0.9f, 8},
                {VegPlates + 2, {807, 332}, 0.8f, 7}},
     .parts = {food(vegPlate, 2, vegetables).doing(rock(40, 20, 0.4f)),
               food(vegPlate, 3, sauce).around({0.2f, 0.6f}).doing(rock(30, 20)),
               food(vegPlate, 4, lemon).late(0.08f).doing(grow(0.15f)),
               food(vegPlate, 5, 6, lemon).late(0.08f, 0.08f).doing(drop(60, 0.15f))},
     .item = item::vegPlate,
     .recipes = {{vegetables, 506}, {vegetables | lemon, 507}, {vegetables | sauce, 508},
                 {vegetables | lemon | sauce, 509}},
     .served = "pick 3_tamber louxin.mp3"},
}, .under = body(forVegetables, {"PartBack", "Part", "Effect", "PartUp"})};

// One pizza is enough for all bowls.
const Line pizzaLine = {510, {
    Row{.kind = Kind::Cooker, .picture = "T33N_PZ_Oven1.png", .places = {{Oven, {136, 69}, 1, 1, {181, 30}}},
     .parts = {part(oven, 2, Seen::Raw).doing(seq(sized(0.3f, 0.3f), scaleTo(1, 0.1f))), part(oven, 3, Seen::Cooked),
               part(oven, 4, Seen::Burnt),
               part("T33N_PZ_OvenRedIMG.png", Seen::Working).doing(then(faded(0), glow(250, 80, 0.7f))),
               steam("CMNSteam.plist", {100, 40}, 0.7f), smoke("CMNBurn.plist", {100, 40}, 0.7f), part(oven, 5),
               part(oven, 6, Seen::Working).late(0.1f), part(oven, 7).atWork(seq(wait(0.1f), hide()))},
     .item = item::oven, .onto = PizzaBowls, .food = {{.adds = pizza}}, .reach = Reach::Every, .landing = {wobble()},
     .burns = true, .fades = {.rawOut = {0.9f, 1}}, .starting = "oven door_patricks day.mp3",
     .working = "oven run_patricks day.mp3", .adding = "extra item add.mp3"},
    source({RawPizza, {273, 65}, 1, 1}, "T33N_PZ_Raw", 4, Oven, {0.045f, 0.2f, 25}),
    Row{.kind = Kind::Holder, .picture = "T33N_PZ_PizzaBowl1.png",
     .places = {{PizzaBowls, {83, 167}, 1, 6}, {PizzaBowls + 1, {186, 167}, 1, 7}, {PizzaBowls + 2, {290, 167}, 1, 8}},
     .parts = {food("T33N_PZ_PizzaBowl%d.png", 2, 3, pizza).around({0.45f, 0.4f}).doing(bounce(0.15f))},
     .item = item::oven, .recipes = {{pizza, 510}}, .throwable = false, .served = "pick 2_tamber louxin.mp3"},
}};

// The plan keeps pointers to the lines, so they have to outlive it, as these constants do. The
// tutorials cover the dishes taught in T33_PTCfg::menu(): 501, 502, 506 and 510 have their own,
// while soup, 505, is the extra step at SoupBowls after the chicken. Wait steps hold the player
// until a cooker is done, before the step that takes the food off. In the one for 502 the chicken
// leaves the grill before the brinjal is started, which fits the topping's need for chicken on the
// plate.
const Plan plan = {
    .music = "birthday playarea music_qv.mp3",
    .thrown = "dustbin throw.mp3",
    .lines = {&soupLine, &chickenLine, &vegLine, &pizzaLine},
    .taps = {{{SoupBowls}, Taps::Takes::FirstReady},
             {{RawChicken, RawBrinjal, Stove, Brinjal, Mayonnaise, ChickenGrill, ChickenPlates}},
             {{RawVegetables, Lemon, Sauce, VegGrill, VegPlates}},
             {{PizzaBowls, RawPizza, Oven}}},
    .highlights = {Lemon, Sauce, Mayonnaise},
    .tutorials = {
        {.dish = 501, .steps = focused(lesson(RawChicken, ChickenGrill, ChickenPlates, 1,
                                              "Customer wants Chicken BBQ. Let's get cooking!", 0.8f),
                                       {{ChickenGrill, {0, 10}}}) +
                               Step{.station = SoupBowls, .bubble = 1, .circle = 0.8f}},
        {.dish = 502, .steps = {
            wish(RawChicken, 1, "Customer wants Chicken BBQ with Brinjal. Let's get cooking!", 0.8f),
            {.form = Step::Form::Wait, .station = ChickenGrill, .focus = {0, 10}, .circle = 0.7f},
            {.station = ChickenGrill, .focus = {0, 10}, .circle = 0.7f},
            {.station = RawBrinjal, .circle = 0.7f},
            {.form = Step::Form::Wait, .station = Stove, .circle = 0.7f},
            {.station = Brinjal, .circle = 0.7f},
            {.station = ChickenPlates, .bubble = 1, .circle = 0.8f},
        }},
        {.dish = 506, .steps = focused(lesson(RawVegetables, VegGrill, VegPlates, 2,
                                              "Customer wants Veg BBQ. Let's get cooking!", 0.8f),
                                       {{VegGrill, {}, 0.7f}})},
        {.dish = 510, .steps = {
            wish(RawPizza, 0, "Customer wants a Pizza Bowl. Let's get cooking!", 0.8f),
            {.form = Step::Form::Wait, .station = Oven, .focus = {-20, -10}, .circle = 0.7f},
            {.station = Oven, .focus = {-20, -30}, .circle = 0.7f},
            {.station = PizzaBowls, .bubble = 0, .circle = 0.8f},
        }},
    },
};
}  // namespace bbq
