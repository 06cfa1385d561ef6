/*
 * Describes the Eid kitchen as data: four lines of stations, and a plan that joins them with taps,
 * highlights and tutorials. Sources feed cookers, cookers and machines put a food layer onto
 * plates or glasses, and toppings add more layers. The layers are single bits, and their
 * combination on a plate picks the dish from its recipes. The helpers above the lines build
 * motions and picture parts for the rows. T29_Eid sets up each line by name and adds a pouring
 * show that keeps time with the jug's motions here.
 */
#include "trucks/t29_eid/stations.h"

#include "engine/engine.h"
#include "foundation/effects/motions.h"
#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"

#include <algorithm>

namespace eid {
namespace {
namespace item {
// These numbers must equal the item ids in T29_PTCfg::menu(). The namespace keeps them apart from
// layers and picture names that are spelled the same, such as lemon and griller.
constexpr ItemId bbqPlate{0}, griller{1}, jug{3}, kababMaker{5}, kormaMaker{6}, lemon{9}, onion{10}, roti{11}, dip{12},
    springOnion{13}, tomato{14}, chutney{15}, kababPlate{16};
}

// In these patterns %d takes the picture numbers given to a part, so part(pot, 2, 9) stands for
// T29N_Korma_Maker2.png to T29N_Korma_Maker9.png.
constexpr const char* glass = "T29N_Drink_Glass%d.png";
constexpr const char* pot = "T29N_Korma_Maker%d.png";
constexpr const char* kormaPlate = "T29N_Korma_Plate%d.png";
constexpr const char* griller = "T29N_BBQ_Griller%d.png";
constexpr const char* bbqPlate = "T29N_BBQ_Plate%d.png";
constexpr const char* maker = "T29N_Kabab_Maker%d.png";
constexpr const char* kababPlate = "T29N_Kabab_Plate%d.png";
constexpr const char* added = "extra item add.mp3";
constexpr const char* boiling = "noodles boil_7_new year party.mp3";
// Shared by the grate's pictures, the sparks and the lock pictures, so that they stay on top of
// one another when it is moved.
constexpr Vec2 grill{595, 61};

// The lines below use this in their own initialisers. Objects in one file are initialised in the
// order they are defined, so it must stay above them.
const Act plateGives = wobble(0.1f);

// The jug leans over the first glass, and rises as the glass fills.
Motion tip(const Cue& c) {
    // Below this limit the jug stays still. It also keeps the middle move at 1.1 seconds or
    // longer, as 0.4 is taken off for the two swings.
    if (c.seconds < leastSecondsForShow) return wait(0);
    // The three moves add up to the cooking time: for 7 seconds they take 0.2, 6.6 and 0.2.
    // T29_Eid::cookingStarted splits the time in the same way, so the stream rises by the same 10
    // as the jug.
    return both(sounding("drink pour_truck 2.mp3", 0)(c),
                seq(swingTo({992, 354}, 289, 0.2f), moveBy({0, 10}, c.seconds - 0.4f), swingTo(c.at, 0, 0.2f)));
}

// What is in the jug runs to its spout, and back.
Motion slosh(const Cue& c) {
    if (c.seconds < leastSecondsForShow) return wait(0);
    Animation level = pictures().animation("T29N_Drink_Jug3_%d.png", 1, 11, 0.022f);
    // Must be built before the pictures are reversed, or the juice would run backwards both times.
    const Motion out = play(level);
    std::ranges::reverse(level.pictures);
    // The wait fills what the two runs leave over. Eleven pictures of 0.022 seconds make about
    // 0.24 each way, so 7 seconds leave about 6.5. The limit above keeps this from going below
    // zero.
    return seq(out, wait(c.seconds - 2 * out.seconds()), play(level));
}

// One pivot and one pop for all these pictures, so that the parts of a glass swell together.
Part juiceIn(int first, int last) { return food(glass, first, last, drink).around({0.2f, 0.1f}).doing(pop(0.1f)); }

// The ladle swings into the pot, and out again just before the korma is done.
Motion ladle(const Cue& c) {
    // Both sequences start together. For 7 seconds the ladle is in place at 0.3, starts to leave
    // at 6.45 and is hidden at 6.6. For 3 seconds it is hidden just at 3, so a longer way out
    // would run past the end of the cooking.
    return both(seq(hide(), wait(0.15f), show(), turnFrom(40, 0.15f)),
                seq(wait(0.9f * c.seconds + 0.15f), rotateTo(40, 0.15f), hide()));
}

// With a second or less to cook there is no boil, and the empty wait stands in as the motion.
Motion boilsUp(const Cue& c) { return c.seconds > 1 ? later(0.9f, boiled())(c) : wait(0); }

// The skewer is laid on the grill by its handle, and the pieces on it sizzle.
Part stick(int number, Seen seen) {
    // Pivot, angle and time are the same as in pieces(), so that skewer and meat swing as one.
    // Change them in both.
    return part(griller, number, seen).around({0.95f, 0.1f}).doing(turnFrom(60, 0.2f));
}

Part pieces(int first, int last, Seen seen) {
    return part(griller, first, last, seen).around({0.95f, 0.1f}).doing(turnFrom(60, 0.2f), sizzle(0.008f));
}

// Cut to the grate's picture at the grate's own place, so that the sparks keep to its outline.
Part sparks(const char* file) { return part(file).cutTo("T29N_BBQ_GrillerGrill1.png", grill, 0.1f).atZ(10); }

// The pictures of a topping hop onto the plate one after the other. Its shadow comes when they have landed.
Part hopsOn(const char* plate, int first, int last, Layer layer, Vec2 pivot, float apart, float delay = 0) {
    // Each picture waits a little longer than the one before. For the tomato, with 0.06 for both
    // delay and gap, picture 17 starts at 0.06 seconds and 18 at 0.12. With a gap of 0, as for the
    // meat, they all hop at once.
    return food(plate, first, last, layer).around(pivot).late(delay, apart).doing(grow(0.08f), jump(30, 0.22f));
}

Part shadow(const char* plate, int number, Layer layer, Vec2 pivot, float delay) {
    // It grows and jumps like the topping but is fully clear until the delay is over. The delay is
    // thus matched to the topping's own start times: 0.12 for the tomato, when its second picture
    // sets off.
    return food(plate, number, layer).around(pivot)
        .doing(grow(0.08f), jump(30, 0.22f), seq(faded(0), wait(delay), fadeIn(0.2f)));
}

std::vector<Step> bbqLesson() {
    std::vector<Step> steps = lesson(RawMeat, Grillers, BBQPlates, 3, "Customer wants a BBQ. Let's get cooking!");
    // The drink's wish is added after the last barbecue step, so the first tutorial also shows the
    // second dish that is open at level 1.
    return focused(steps, {{RawMeat, {}, 0.9f}}) +
           Step{.form = Step::Form::Wish, .station = Glasses, .says = "Customer wants a Rose Mehalabya!",
                .customer = 2, .bubble = 2, .focus = {0, 30}, .circle = 0.8f};
}
}  // namespace

// One jug fills all the glasses, as its reach is Every. The glasses use the jug's item and not
// their own, since only the jug has places in the tables: a better jug brings more glasses. Ids of
// further places follow on from the first, so Glasses takes 5, 6 and 7 and the next row must start
// after them. The stream is a part of the first glass alone, and is shown on cue by T29_Eid.
const Line juice = {507, {
    Row{.kind = Kind::Machine, .picture = "T29N_Drink_Jug1.png", .places = {{Jug, {1022, 301}, 1, 8, {982, 299}}},
     .parts = {part("T29N_Drink_Jug2.png"),
               part("T29N_Drink_Jug3_1.png").movedBy({1, 14}).doing(showing("T29N_Drink_Jug3_1.png")).atWork(slosh),
               part("T29N_Drink_Jug4.png")},
     .item = item::jug, .onto = Glasses, .food = {{.adds = drink}}, .reach = Reach::Every, .landing = {squash()},
     .shakes = {tip}},
    Row{.kind = Kind::Holder, .picture = "T29N_Drink_Glass1.png",
     .places = {{Glasses, {906, 263}, 1, 8}, {Glasses + 1, {872, 317}, 1, 7}, {Glasses + 2, {943, 311}, 1, 6}},
     .parts = {juiceIn(2, 2), part("T29N_Drink_Pour.png", Seen::OnCue).pinnedAt({32, 71}).only(0), juiceIn(3, 6),
               food(glass, 7, drink).late(0.05f).doing(drop(40, 0.1f)), juiceIn(8, 8)},
     .anchor = {0.2f, 0.2f}, .item = item::jug, .recipes = {{drink, 507}}, .throwable = false, .hiddenWhenEmpty = true,
     .emptied = "juice glass pick_truck 1.mp3"},
}};

// One pot serves all plates, and as with the glasses the number of plates comes from the machine's
// item. The pot starts by a tap and does not need a free plate for it. Roti and tomato both need
// curry but do not shut each other out, so each mix has a recipe: curry with both is 2 + 4 + 8 =
// 14 and makes dish 514.
const Line korma = {.dish = 511, .rows = {
    Row{.kind = Kind::Machine, .picture = "T29N_Korma_Maker1.png",
     .places = {{KormaMaker, {1071, 74}, 1, 14, {1011, 36}}},
     .parts = {part(pot, 2, 9, Seen::Raw).doing(grow(0.15f)), part(pot, 10, 17, Seen::Cooked).doing(grow(0.15f)),
               part(pot, 29), part(pot, 30, Seen::Working).around({0.75f, 0.25f}).doing(ladle),
               steam("T10_Steam.plist", {75, 114}, 0.35f).doing(later(0.9f, stopEmitting()))},
     .item = item::kormaMaker, .onto = KormaPlates, .food = {{.adds = curry}}, .reach = Reach::Every,
     .landing = {plateGives}, .start = Start::ByTap, .needsRoom = false, .halfTimeToLearn = true,
     .shakes = {boilsUp}, .working = boiling},
    Row{.kind = Kind::Holder, .picture = "T29N_Korma_Plate1.png",
     .places = {{KormaPlates, {817, 172}, 1, 11}, {KormaPlates + 1, {794, 253}, 0.9f, 10},
                {KormaPlates + 2, {771, 328}, 0.8f, 9}},
     .parts = {part(kormaPlate, 2), hopsOn(kormaPlate, 3, 4, roti, {0.22f, 0.25f}, 0.06f),
               food(kormaPlate, 5, 15, curry).doing(grow(0.08f), jump(25, 0.2f)),
               shadow(kormaPlate, 16, tomato, {0.6f, 0.1f}, 0.12f),
               hopsOn(kormaPlate, 17, 18, tomato, {0.6f, 0.1f}, 0.06f, 0.06f)},
     .item = item::kormaMaker,
     .recipes = {{curry, 511}, {curry | roti, 512}, {curry | tomato, 513}, {curry | roti | tomato, 514}},
     .emptied = "noodles plate pick_truck 2.mp3"},
    topping({Roti, {960, 170}, 1, 10}, "T29N_Korma_Roti", 8, item::roti, KormaPlates, {.adds = roti, .needs = curry},
            added, {0.033f, 0.18f, 35, {6, 7, 8}}, plateGives),
    topping({Tomatoes, {1068, 154}, 1, 9}, "T29N_Korma_Tomato", 7, item::tomato, KormaPlates,
            {.adds = tomato, .needs = curry}, added, {0.033f, 0.18f, 35, {2, 7}}, plateGives),
}, .under = {decor("T29N_Korma_MakerBase.png", {1048, -10}, 14)}};

// Chutney makes a dish only together with lemon.
const Line bbq = {.dish = 501, .rows = {
    Row{.kind = Kind::Cooker, .picture = "T29N_BBQ_Griller1.png",
     .places = {{Grillers, {486, 70}, 1, 15, {459, 33}}, {Grillers + 1, {588, 70}, 1, 14, {572, 33, 0.9f}},
                {Grillers + 2, {700, 70}, 1, 13, {681, 33, 0.8f}}},
     .parts = {stick(2, Seen::Raw), pieces(3, 6, Seen::Raw), stick(7, Seen::Cooked), pieces(8, 11, Seen::Cooked),
               part(griller, 12, 16, Seen::Burnt), steam("T10_Steam.plist", {60, 40}, 0.85f),
               smoke("DHCommonSteamBurn.plist", {60, 40}, 0.85f),
               part("T29N_BBQ_GrillerGrillLock#.png", Seen::Locked).inKitchen(grill, 12)},
     .item = item::griller, .onto = BBQPlates, .food = {{.adds = meat}}, .landing = {plateGives}, .burns = true,
     .fades = {.rawOut = {0.5f, 1}, .cookedOut = {0.75f, 1}}, .working = "bbq fire_truck 13.mp3", .adding = added},
    Row{.kind = Kind::Holder, .picture = "T29N_BBQ_Plate1.png",
     .places = {{BBQPlates, {652, 182}, 1, 9}, {BBQPlates + 1, {648, 269}, 0.9f, 8},
                {BBQPlates + 2, {640, 347}, 0.8f, 7}},
     .parts = {hopsOn(bbqPlate, 2, 6, meat, {0.5f, 0.5f}, 0), hopsOn(bbqPlate, 7, 9, dip, {0.15f, 0.6f}, 0.06f),
               hopsOn(bbqPlate, 10, 16, chutney, {0.42f, 0.4f}, 0.06f),
               hopsOn(bbqPlate, 17, 18, lemon, {0.7f, 0.2f}, 0.06f)},
     .item = item::bbqPlate,
     .recipes = {{meat, 501}, {meat | lemon, 502}, {meat | lemon | dip, 503}, {meat | lemon | dip | chutney, 504},
                 {meat | lemon | chutney, 505}, {meat | dip, 506}},
     .emptied = "donut plate pick_truck 1.mp3"},
    source({RawMeat, {848, 64}, 1, 15}, "T29N_BBQ_Raw", 10, Grillers, {0.023f, 0.18f, 35, {2, 5}}),
    topping({Lemons, {498, 169}, 1, 12}, "T29N_BBQ_Lemon", 8, item::lemon, BBQPlates, {.adds = lemon, .needs = meat},
            added, {0.028f, 0.18f, 35, {2}}, plateGives),
    topping({Dip, {500, 255}, 1, 11}, "T29N_BBQ_Dip", 3, item::dip, BBQPlates, {.adds = dip, .needs = meat},
            "cream add.mp3", {0.06f, 0.18f, 35}, plateGives),
    topping({Chutney, {508, 322}, 1, 10}, "T29N_BBQ_WCream", 17, item::chutney, BBQPlates,
            {.adds = chutney, .needs = meat}, "cream add.mp3", {}, plateGives),
}, .under = {decor("T29N_BBQ_GrillerGrill1.png", grill, 10).doing(glow(200, 255, 0.3f)),
             sparks("T29N_ParticleGrill1.plist"), sparks("T29N_ParticleGrill2.plist"),
             decor("T29N_BBQ_GrillerGrill%d.png", 2, 4, grill, 10)}};

// Onion and spring onion each name the other under without, because no recipe holds both: a plate
// has rice alone (256), with onion (768) or with spring onion (1280). A third mix would need a
// recipe and a dish in the tables. Unlike the korma plates, these have an item of their own, so
// plates and makers are upgraded separately.
const Line kabab = {.dish = 508, .rows = {
    Row{.kind = Kind::Cooker, .picture = "T29N_Kabab_Maker1.png",
     .places = {{KababMakers, {173, 148}, 1, 9, {188, 115}}, {KababMakers + 1, {267, 148}, 1, 10, {284, 115, 0.9f}},
                {KababMakers + 2, {361, 148}, 1, 11, {385, 115, 0.8f}}},
     .parts = {frames("T29N_Kabab_Maker2_%d.png", 11, 0.075f, Seen::Raw).movedBy({6, 26}).doing(grow(0.1f)),
               frames("T29N_Kabab_Maker6_%d.png", 16, 0.075f, Seen::Cooked).movedBy({6, 26}).doing(grow(0.1f)),
               part(maker, 7, Seen::Burnt), part(maker, 8), lid(maker, 9, 55).around({0.8f, 0.4f})},
     .item = item::kababMaker, .onto = KababPlates, .food = {{.adds = rice}}, .landing = {squash()}, .burns = true,
     .fades = {.cookedOut = Fades::never}, .shakes = {boil()}, .whenDone = {boiled()}, .working = boiling,
     .adding = added},
    Row{.kind = Kind::Holder, .picture = "T29N_Kabab_Plate1.png",
     .places = {{KababPlates, {250, 243}, 1, 8}, {KababPlates + 1, {143, 279}, 1, 7},
                {KababPlates + 2, {248, 329}, 0.97f, 6}},
     .parts = {food(kababPlate, 2, 3, rice).around({0.4f, 0.5f}).doing(rock(35)),
               shadow(kababPlate, 4, onion, {0.6f, 0.15f}, 0.1f),
               hopsOn(kababPlate, 5, 7, onion, {0.6f, 0.15f}, 0.04f, 0.04f),
               hopsOn(kababPlate, 8, 13, springOnion, {0.75f, 0.2f}, 0.02f)},
     .item = item::kababPlate, .recipes = {{rice, 508}, {rice | onion, 509}, {rice | springOnion, 510}},
     .emptied = "noodles plate pick_truck 2.mp3"},
    source({RawRice, {65, 59}, 1, 12}, "T29N_Kabab_RiceRaw", 5, KababMakers, {0.033f, 0.18f, 10, {4, 5}}),
    topping({SpringOnions, {386, 324}, 1, 6}, "T29N_Kabab_Spring", 7, item::springOnion, KababPlates,
            {.adds = springOnion, .needs = rice, .without = onion}, added, {0.033f, 0.18f, 35, {4, 5, 7}}, plateGives),
    topping({Onions, {372, 244}, 1, 6}, "T29N_Kabab_Onion", 8, item::onion, KababPlates,
            {.adds = onion, .needs = rice, .without = springOnion}, added, {0.029f, 0.18f, 35, {2}}, plateGives),
}, .under = {decor("T29N_Kabab_RiceTable.png", {74, -11}, 12)}};

// Each line's stations form one group of taps. The jug is in none of them, as it needs no tap, and
// a tap on the glasses takes the first that is ready. The highlights are the seven toppings, so a
// new topping has to be entered both in its group and there. The tutorials are for the plain dish
// of each cooked line.
const Plan plan = {
    .music = "christmas playarea music_qv.mp3",
    .thrown = "dustbin throw.mp3",
    .lines = {&juice, &korma, &bbq, &kabab},
    .taps = {{{Glasses}, Taps::Takes::FirstReady},
             {{KormaMaker, KormaPlates, Roti, Tomatoes}},
             {{RawMeat, Grillers, BBQPlates, Lemons, Dip, Chutney}},
             {{RawRice, KababMakers, KababPlates, Onions, SpringOnions}}},
    .highlights = {Lemons, Dip, Chutney, Onions, SpringOnions, Roti, Tomatoes},
    .tutorials = {
        {.dish = 501, .steps = bbqLesson()},
        {.dish = 508, .steps = wideAtFire(lesson(RawRice, KababMakers, KababPlates, 3,
                                                 "Customer wants a Kabab. Let's get cooking!", 0.8f))},
        {.dish = 511, .steps = wideAtFire(machineLesson(KormaMaker, KormaMaker, KormaPlates, 1,
                                                        "Customer wants a Korma. Let's get cooking!", 0.8f))},
    },
};
}  // namespace eid
