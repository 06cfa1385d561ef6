/*
 * Describes the high-school kitchen as data: four lines of rows, and the plan that joins them with
 * taps, highlights and tutorials. Food travels by station id, each row naming in .onto or its
 * plates where its food goes next. Dough goes through the oven into the bread basket and from
 * there to the plate, while sausages go through the pan to the same plate. What lies on a plate is
 * a set of layer bits, which .needs checks and .recipes turns into a dish id. The functions before
 * the lines build the rows, parts and motions that they share.
 */
#include "trucks/t34_highschool/stations.h"

#include "foundation/effects/motions.h"
#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"

#include <algorithm>

namespace highschool {
namespace {
namespace item {
// These must equal the item ids in the truck's config. Waffle plates and glasses use the ids of
// their machines: the menu gives the machines 1, 2 and 3 places by level, but lists no places for
// items 14 and 15.
constexpr ItemId cabbage{0}, chips{3}, pickles{4}, cheese{5}, oven{7}, waffleMachine{8}, pan{9}, steamer{10},
    blender{11}, bagelPlate{12}, hotDogPlate{13}, lemon{16}, sauce{17}, straw{18};
}

// A name with %d stands for a numbered set: part(iron, 2, 4, ...) covers T34N_WF_Machine2.png to
// T34N_WF_Machine4.png.
constexpr const char* iron = "T34N_WF_Machine%d.png";
constexpr const char* wafflePlate = "T34N_WF_Plate%d.png";
constexpr const char* pan = "T34N_HD_Pan%d.png";
constexpr const char* hotDogPlate = "T34N_HD_Plate%d.png";
constexpr const char* oven = "T34N_HD_BreadOven%d.png";
constexpr const char* blender = "T34N_WMJ_Blender%d.png";
// One exact picture and not a set, because other parts of the blender are attached to it by this
// name.
constexpr const char* mixer = "T34N_WMJ_Blender8.png";
constexpr const char* glass = "T34N_WMJ_Glass%d.png";
constexpr const char* steamer = "T34N_BG_Steamer%d.png";
constexpr const char* bagelPlate = "T34N_BG_Plate%d.png";
// Bread 8 and sausage 16 make 24. Chips and pickles need both bits, so neither goes on bread
// alone. With chips the plate holds 24 + 64 = 88, which the recipes turn into dish 506.
constexpr Layers hotDog = bread | sausage;

// Builds a row for something added to food that already lies on a plate; .needs in adds names that
// food. Callers give what differs, while the hop's 0.2 and 25 and the wobble are the same for them
// all. The numbers in stay refer to pictures of the row's own set.
Row extra(Place place, const char* name, int last, ItemId item, int plates, Food adds, float hopStep,
          std::vector<int> stay = {}, const char* sound = "extra item add.mp3") {
    const Hop hop{hopStep, 0.2f, 25, std::move(stay)};
    return topping(std::move(place), name, last, item, plates, adds, sound, hop, wobble());
}

// Three beats of 2% of the cooking time, 6% in all: for 6 seconds, 3 * 0.12 = 0.36. The waffle
// iron plays it at the start and again from 0.94, so that the second snap ends with the cooking.
// Its pictures 8 and 9 change over at 0.03, in the middle of the first snap, and have to be moved
// along with the beat.
Motion ironSnaps(const Cue& c) {
    const float beat = 0.02f * c.seconds;
    return squash({{0.85f, 1.2f, beat}, {1.15f, 0.8f, beat}, {1, 1, beat}});
}

// The two steps share out the whole cooking time: in a pan that takes 7 seconds, 6.65 to shrink to
// 0.6 and 0.35 to vanish.
Motion oilDries(const Cue& c) { return seq(scaleTo(0.6f, 0.95f * c.seconds), scaleTo(0, 0.05f * c.seconds)); }

// First and last picture are the same, so each loaf is a part by itself. The basket has three, as
// many as the oven has places at its last level.
Part loaf(int number) { return stocked("T34N_HD_BreadStorage%d.png", number, number, 0.03f).doing(bounce(0.15f)); }

// With 0 seconds this sets the pose at once, which mixes() uses as its starting point.
Motion mixerAside(float seconds) {
    return both(moveTo({-25, 0}, seconds), scaleTo(0.5f, seconds), rotateTo(-30, seconds));
}

// Starts from the pose at the side, wherever the mixer was before, and dips in within 0.1 seconds.
// Each round then takes 0.8 seconds, down one curve to deep and back up another to {}, where the
// next begins, so the loop has no jump. As forever doesn't end, nothing can follow it in the
// sequence.
Motion mixes() {
    const Vec2 deep{-6, -30};
    return seq(mixerAside(0), both(moveTo({}, 0.1f), scaleTo(1, 0.1f), rotateTo(0, 0.1f)),
               forever(seq(both(bezierTo({}, {30, -20}, deep, 0.4f), rotateTo(5, 0.4f)),
                           both(bezierTo(deep, {-50, -18}, {}, 0.4f), rotateTo(-5, 0.4f)))));
}

// Pictures 2 to 3 and 8 share one pivot and one bounce, so the juice moves as a whole although the
// straw's parts are listed in between.
Part juiceIn(int first, int last) { return food(glass, first, last, juice).around({0.6f, 0.3f}).doing(bounce(0.15f)); }

// The steps add up to the cooking time: for 7 seconds, a wait of 0.35, 0.1 to close, 6.45 closed
// and 0.1 to lift. The max keeps the long wait from going below zero when cooking is very short.
Motion lidOnAndOff(const Cue& c) {
    const auto lifted = [](float seconds) { return swingTo({25, 40}, 60, seconds); };
    return seq(hide(), lifted(0), wait(0.05f * c.seconds), show(), swingTo({}, 0, 0.1f),
               wait(std::max(0.95f * c.seconds - 0.2f, 0.0f)), lifted(0.1f));
}

// Scales are absolute, so the beats go out from c.scale and return to it: a steamer at 0.9 swells
// to 0.93. A fixed 1 would make the smaller steamers at the back or front jump in size.
Motion steamerRattles(const Cue& c) {
    // A beat lasts 0.2 seconds, and 0.5 are kept back for the wobbles. For 7 seconds that is 6.15
    // / 0.2 = 30.75, cut to 30 so that the beats don't overrun. Very short cooking still gets one
    // beat.
    const int beats = std::max(static_cast<int>((0.95f * c.seconds - 0.5f) / 0.2f), 1);
    return seq(wait(0.05f * c.seconds), wobble(0.1f),
               repeat(beats, seq(scaleTo(c.scale + 0.03f, 0.1f), scaleTo(c.scale, 0.1f))), wobble(0.1f, -0.2f));
}

// The upper half lies as high as the filling makes it.
Part bagelTop(Layers filling, float height) {
    // The unless rules out a top when the plate has a filling that this top doesn't count, so one
    // of the four is seen at a time. With cheese the plate is 128 + 256 = 384: the plain top is
    // ruled out by the cheese, and the other two lack the cabbage's 512.
    return food(bagelPlate, 7, bagel | filling).unless((cheese | cabbage) & ~filling).movedBy({0, height});
}
}  // namespace

// A tap starts the iron, which needs no free plate to do so, and its waffles are meant for every
// plate that can take one. Sauce needs a waffle below it: 1024 alone is dish 509, and 1024 + 2048
// = 3072 is dish 510.
const Line waffleLine = {.dish = 509, .rows = {
    Row{.kind = Kind::Machine, .picture = "T34N_WF_Machine1.png",
     .places = {{WaffleMachine, {239, 46}, 1, 10, {295, 31}}},
     .parts = {part(iron, 2, 4, Seen::Raw), part(iron, 5, 7, Seen::Cooked), part(iron, 8).atWork(later(0.03f, hide())),
               part(iron, 9, Seen::Working).doing(then(hide(), later(0.03f, show()))),
               steam("CMNSteam.plist", {}).centred({25, -40}).doing(emitsFrom(0.03f))},
     .anchor = {0.55f, 0.35f}, .item = item::waffleMachine, .onto = WafflePlates, .food = {{.adds = waffle}},
     .reach = Reach::Every, .landing = {wobble()}, .start = Start::ByTap, .needsRoom = false,
     .shakes = {throb(1.02f, 1.02f, 0.1f), ironSnaps, later(0.94f, ironSnaps)},
     .starting = "oven door_patricks day.mp3", .working = "oven run_patricks day.mp3", .adding = "extra item add.mp3"},
    extra({Sauce, {186, 167}, 1, 6}, "T34N_WF_Souce", 5, item::sauce, WafflePlates, {.adds = sauce, .needs = waffle},
          0.03f, {5}, "cream add.mp3"),
    Row{.kind = Kind::Holder, .picture = "T34N_WF_Plate1.png",
     .places = {{WafflePlates, {317, 174}, 1, 8}, {WafflePlates + 1, {346, 263}, 0.9f, 7},
                {WafflePlates + 2, {371, 343}, 0.8f, 6}},
     .parts = {food(wafflePlate, 2, waffle).doing(grow(0.15f)),
               food(wafflePlate, 3, 5, waffle).late(0.1f, 0.05f).doing(drop(60, 0.15f)),
               food(wafflePlate, 6, waffle).doing(grow(0.15f)),
               food(wafflePlate, 7, sauce).around({0.7f, 0.3f}).doing(rock(30, 20))},
     .item = item::waffleMachine, .recipes = {{waffle, 509}, {waffle | sauce, 510}},
     .served = "pick 3_tamber louxin.mp3"},
}, .under = {decor("T34N_WF_Table.png", {226, -24}, 10)}};

// The bread comes first: a sausage needs one to lie in.
const Line hotDogLine = {505, {
    source({RawSausages, {411, 32}, 1, 1}, "T34N_HD_TikkiRaw", 8, Pans, {0.02f, 0.2f, 25, {2, 6, 8}}),
    extra({Pickles, {725, 336}, 1, 4}, "T34N_HD_Pickles", 7, item::pickles, HotDogPlates,
          {.adds = pickles, .needs = hotDog}, 0.02f, {6}),
    extra({Chips, {740, 252}, 1, 5}, "T34N_HD_Chips", 16, item::chips, HotDogPlates, {.adds = chips, .needs = hotDog},
          0.01f, {16}),
    Row{.kind = Kind::Cooker, .picture = "T34N_HD_Pan1.png",
     .places = {{Pans, {465, 158}, 1, 5, {516, 127}}, {Pans + 1, {478, 246}, 0.9f, 4, {524, 236}},
                {Pans + 2, {489, 324}, 0.8f, 3, {534, 320}}},
     .parts = {frames("T34N_HD_PanOil%d.png", 0, 10, 0.05f, Seen::Working).movedBy({18, 27}).doing(oilDries),
               part(pan, 3, 4, Seen::Raw).late(0, 0.05f).doing(then(drop(50, 0.1f), jiggle(1, 0.3f, 1))),
               part(pan, 5, 6, Seen::Cooked).atWork(jiggle(1, 0.3f, 1)), part(pan, 7, 8, Seen::Burnt),
               steam("CMNSteam.plist", {}, 0.8f).centred(), smoke("CMNBurn.plist", {}, 0.8f).centred()},
     .item = item::pan, .onto = HotDogPlates, .food = {{.adds = sausage, .needs = bread}}, .landing = {wobble()},
     .burns = true, .halfTimeToLearn = true, .fades = {.rawOut = {0.4f, 0.8f}, .cookedIn = {0.2f, 0.8f}},
     .working = "impact fry_truck 7.mp3", .adding = "extra item add.mp3"},
    Row{.kind = Kind::Holder, .picture = "T34N_HD_Plate1.png",
     .places = {{HotDogPlates, {614, 158}, 1, 5}, {HotDogPlates + 1, {612, 249}, 0.9f, 4},
                {HotDogPlates + 2, {613, 326}, 0.8f, 3}},
     .parts = {food(hotDogPlate, 2, bread).doing(rock(40, 20)),
               food(hotDogPlate, 3, 4, sausage).late(0, 0.08f).doing(drop(60, 0.15f)),
               food(hotDogPlate, 5, bread).doing(rock(40, 20)),
               food(hotDogPlate, 6, chips).late(0.2f).doing(grow(0.15f)),
               food(hotDogPlate, 7, 13, chips).late(0.04f, 0.04f).doing(drop(60, 0.15f)),
               food(hotDogPlate, 14, pickles).late(0.15f).doing(grow(0.15f)),
               food(hotDogPlate, 15, 19, pickles).late(0.05f, 0.05f).doing(drop(60, 0.15f)), part(hotDogPlate, 20)},
     .item = item::hotDogPlate,
     .recipes = {{hotDog, 505}, {hotDog | chips, 506}, {hotDog | pickles, 507}, {hotDog | chips | pickles, 508}},
     .served = "pick 2_tamber louxin.mp3"},
    source({Dough, {555, 64}, 1, 1}, "T34N_HD_BreadRaw", 4, Oven, {0.03f, 0.2f, 25}),
    Row{.kind = Kind::Topping, .picture = "T34N_HD_BreadStorage0.png", .places = {{Bread, {762, 162}, 1, 5}},
     .parts = {loaf(1), loaf(2), loaf(3), part("T34N_HD_BreadStorage4.png")},
     .item = item::oven, .onto = HotDogPlates, .food = {{.adds = bread}}, .landing = {wobble()},
     .stock = Stock::Delivered, .hop = {0.04f, 0.11f, 25}, .adding = "extra item add.mp3"},
    Row{.kind = Kind::Machine, .picture = "T34N_HD_BreadOven1.png", .places = {{Oven, {701, 89}, 1, 1, {771, 32}}},
     .parts = {part(oven, 2, Seen::Raw).doing(grow(0.2f)), part(oven, 3, Seen::Cooked).doing(grow(0.2f)),
               steam("CMNSteam.plist", {}, 0.9f).centred({10, -45}),
               part("T34N_HD_RedPart.png", Seen::Working).doing(then(faded(0), glow(250, 80, 0.7f))), part(oven, 4),
               part(oven, 5, Seen::Working).late(0.1f), part(oven, 6).atWork(seq(wait(0.1f), hide())), part(oven, 7)},
     .item = item::oven, .onto = Bread, .landing = {wobble()}, .start = Start::BySource, .needsRoom = false,
     .fades = {.rawOut = {0.9f, 1}}, .starting = "oven door_patricks day.mp3", .working = "oven run_patricks day.mp3",
     .adding = "extra item add.mp3"},
}};

// The blender has no .start, unlike the waffle iron and the oven, and no source row feeds it.
// Straw and lemon both need juice in the glass but not each other, so they may come in either
// order; all four mixtures have a recipe. The mixer's parts hang on one picture and move with it.
const Line juiceLine = {.dish = 511, .rows = {
    Row{.kind = Kind::Machine, .picture = "T34N_WMJ_Blender1.png", .places = {{Blender, {29, 115}, 1, 9, {88, 32}}},
     .parts = {frames("T34N_WMJ_ReadyJuice%d.png", 0, 19, 0.05f, Seen::Working).movedBy({82, 44}),
               frames("T34N_WMJ_RawJuice%d.png", 0, 10, 0.05f, Seen::Raw).movedBy({81, 50}),
               part(blender, 4, Seen::Used).atWork(then(faded(0), fading(255, 0.5f, 1))),
               part(blender, 5, 7),
               part(mixer, Seen::Used).around({0.3f, 0.7f}).doing(mixerAside(0.1f)).atWork(mixes()),
               part("T34N_WMJ_Blender8_1.png", Seen::Idle).on(mixer),
               frames("T34N_WMJ_Blender8_%d.png", 2, 3, 0.05f, Seen::Working).on(mixer),
               part("T34N_WMJuiceSplash.plist", Seen::Working).on(mixer).centred({35, -5}).late(0.1f)},
     .item = item::blender, .onto = Glasses, .food = {{.adds = juice}}, .reach = Reach::Every, .landing = {wobble()},
     .fades = {.rawOut = {0.1f, 0.6f}}, .working = "blender_pj party_zorvi.mp3"},
    Row{.kind = Kind::Holder, .picture = "T34N_WMJ_Glass1.png",
     .places = {{Glasses, {71, 180}, 1, 5}, {Glasses + 1, {117, 253}, 0.9f, 4}, {Glasses + 2, {157, 322}, 0.8f, 3}},
     .parts = {juiceIn(2, 3), food(glass, 4, 5, juice).late(0.21f, 0.07f).doing(drop(100, 0.15f)),
               food(glass, 6, 7, straw).doing(drop(60, 0.15f)), juiceIn(8, 8),
               food(glass, 9, lemon).around({0.65f, 0.6f}).doing(bounce(0.15f))},
     .anchor = {0.6f, 0.25f}, .item = item::blender,
     .recipes = {{juice, 511}, {juice | lemon, 512}, {juice | lemon | straw, 513}, {juice | straw, 514}},
     .served = "pick 4_tamber louxin.mp3"},
    extra({Straws, {252, 349}, 1, 5}, "T34N_WMJ_Straw", 8, item::straw, Glasses, {.adds = straw, .needs = juice}, 0.02f,
          {2, 7}),
    extra({Lemon, {228, 257}, 1, 5}, "T34N_WMJ_Lemon", 10, item::lemon, Glasses, {.adds = lemon, .needs = juice},
          0.02f),
}, .under = {decor("T34N_WMJ_Table.png", {81, -25}, 9)}};

// Raw bagels go to the steamers and then to the plates, where cheese and cabbage each need only
// the bagel. The drops continue from the height where the top lay before: -9 with a drop of -11
// starts at -20, the plain top's height, and 0 with -9 starts at -9, its height over one filling.
// Change a height and its drop together.
const Line bagelLine = {501, {
    source({RawBagels, {1086, 56}, 1, 9}, "T34N_BG_Raw", 5, Steamers, {0.03f, 0.2f, 25, {2, 4}}),
    extra({Cheese, {970, 50}, 1, 9}, "T34N_BG_Cheese", 4, item::cheese, BagelPlates, {.adds = cheese, .needs = bagel},
          0.025f),
    extra({Cabbage, {844, 52}, 1, 9}, "T34N_BG_Cabbage", 8, item::cabbage, BagelPlates,
          {.adds = cabbage, .needs = bagel}, 0.025f, {3, 5, 7}),
    Row{.kind = Kind::Cooker, .picture = "T34N_BG_Steamer1.png",
     .places = {{Steamers, {1033, 151}, 1, 5, {1012, 153}}, {Steamers + 1, {984, 242}, 0.9f, 4, {977, 239}},
                {Steamers + 2, {940, 325}, 0.8f, 3, {935, 327}}},
     .parts = {part(steamer, 2, Seen::Raw).doing(grow(0.1f)), part(steamer, 3, Seen::Cooked),
               part(steamer, 4, Seen::Burnt), steam("CMNSteam.plist", {}, 0.8f).centred().doing(emitsFrom(0.05f)),
               smoke("CMNBurn.plist", {}, 0.8f).centred(), part(steamer, 5),
               part(steamer, 6, Seen::Working).doing(lidOnAndOff)},
     .anchor = {0.25f, 0.25f}, .item = item::steamer, .onto = BagelPlates, .food = {{.adds = bagel}},
     .landing = {wobble()}, .burns = true, .halfTimeToLearn = true, .fades = {.rawOut = {0.95f, 1}},
     .shakes = {steamerRattles}, .working = "noodles boil_7_new year party.mp3", .adding = "extra item add.mp3"},
    Row{.kind = Kind::Holder, .picture = "T34N_BG_Plate1.png",
     .places = {{BagelPlates, {909, 157}, 1, 8}, {BagelPlates + 1, {874, 250}, 0.9f, 7},
                {BagelPlates + 2, {843, 339}, 0.8f, 6}},
     .parts = {part(bagelPlate, 2), food(bagelPlate, 3, bagel).late(0.1f).doing(grow(0.15f)),
               food(bagelPlate, 4, bagel).late(0.05f).doing(bounce(0.15f)),
               food(bagelPlate, 5, cabbage).doing(grow(0.15f)), food(bagelPlate, 6, cheese).doing(grow(0.15f)),
               bagelTop(0, -20).late(0.1f).doing(bounce(0.15f)), bagelTop(cheese, -9).doing(drop(-11, 0.15f)),
               bagelTop(cabbage, -9).doing(drop(-11, 0.15f)), bagelTop(cheese | cabbage, 0).doing(drop(-9, 0.15f))},
     .item = item::bagelPlate,
     .recipes = {{bagel, 501}, {bagel | cabbage, 502}, {bagel | cabbage | cheese, 503}, {bagel | cheese, 504}},
     .served = "pick 1_tamber louxin.mp3"},
}};

// Holds the lines by address, so they have to live as long as the plan. The taps leave out the
// oven, which its dough starts, and the blender. The highlights are the seven rows made by
// extra(). Tutorial steps must keep to the order the rows demand: in the hot dog's, bread is
// tapped before the sausages, because a sausage needs bread on the plate.
const Plan plan = {
    .music = "birthday playarea music_qv.mp3",
    .thrown = "dustbin throw.mp3",
    .lines = {&waffleLine, &hotDogLine, &juiceLine, &bagelLine},
    .taps = {{{Dough, Bread, RawSausages, Chips, Pickles, Pans, HotDogPlates}},
             {{WafflePlates, Sauce, WaffleMachine}},
             {{Lemon, Straws, Glasses}},
             {{RawBagels, Cabbage, Cheese, Steamers, BagelPlates}}},
    .highlights = {Sauce, Pickles, Chips, Lemon, Straws, Cheese, Cabbage},
    .tutorials = {
        {.dish = 505, .steps = {
            wish(Dough, 1, "Customer wants a HotDog. Let's get cooking!", 0.8f),
            {.form = Step::Form::Wait, .station = Oven, .focus = {10, -40}, .circle = 0.8f},
            {.station = Bread, .circle = 0.8f},
            {.station = RawSausages, .circle = 0.8f},
            {.form = Step::Form::Wait, .station = Pans, .circle = 0.8f},
            {.station = Pans, .circle = 0.8f},
            {.station = HotDogPlates, .bubble = 1, .circle = 0.8f},
            {.station = Glasses, .customer = 0, .bubble = 0, .focus = {0, 35}, .circle = 0.8f},
        }},
        {.dish = 501, .steps = focused(lesson(RawBagels, Steamers, BagelPlates, 3,
                                              "Customer wants a Bagel. Let's get cooking!", 0.8f),
                                       {{Steamers, {35, 35}, 1}})},
        {.dish = 509, .steps = {
            wish(WaffleMachine, 0, "Customer wants Waffle. Let's get cooking!", 0.8f),
            {.form = Step::Form::Wait, .station = WaffleMachine, .focus = {0, 15}, .circle = 0.8f},
            {.station = WafflePlates, .bubble = 0, .circle = 0.8f},
        }},
    },
    .lessonsHideRings = true,
};
}  // namespace highschool
