/*
 * Describes the truck's five cooking lines as data, together with the motions and lessons they
 * use, and gathers them in plan. Cookers and machines put food flags on the holders named by their
 * onto field, toppings add more flags, and a holder's recipes turn the resulting set into a dish
 * number. T26_Dhuleti2 hands plan to the Kitchen base and then sets up each line. Objects in one
 * source file are initialised from top to bottom, so the shared motions must stay above the lines
 * that use them.
 */
#include "trucks/t26_dhuleti2/stations.h"

#include "foundation/effects/motions.h"
#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"

namespace dhuleti2 {
namespace {
namespace item {
// Item numbers are separate from station ids: misalPan is item 0, while the station MisalPans is
// 29. The inner namespace is needed because malpuwaPan, misalPan and others are also picture names
// below, and sevOnion, chutney and lemon are also Layer flags.
constexpr ItemId misalPan{0}, gotaPan{2}, jug{3}, halwaMaker{6}, malpuwaPan{8}, sevOnion{10}, chutney{11}, lemon{12},
    rose{13}, gotaPlate{14}, misalPlate{15};
}

// The %d takes the number given to part or food, so part(malpuwaPan, 4, ...) means
// T26N_MapuwaPan4.png. The pan, ghee and clip pictures are spelt Mapuwa, the plates and batter
// Malpuwa, so copy these names rather than retype them.
constexpr const char* malpuwaPan = "T26N_MapuwaPan%d.png";
constexpr const char* malpuwaPlate = "T26N_MalpuwaPlate%d.png";
constexpr const char* misalPan = "T26N_MisalPan%d.png";
constexpr const char* misalPlate = "T26N_MisalPlate%d.png";
constexpr const char* gotaPan = "T26N_GotaPan%d.png";
constexpr const char* gotaPlate = "T26N_GotaPlate%d.png";
constexpr const char* addItem = "extra item add_tamber louxin.mp3";
constexpr const char* addCream = "cream add_tamber louxin.mp3";

// Shared by the malpuwa, misal and gota plates, so a change here shows on all three lines; halwa
// uses its own tossed(50).
const Act plated = tossed(40);
// An Act is called with a Cue and gives a Motion, which is how batterSpreads can end its sequence
// with spatter(c).
const Act spatter = jiggle(1, 0.09f);
// One round takes 0.8 seconds: three moves of 0.2 and a wait of 0.2, ending back at {}. It repeats
// for ever, so a step placed after it in a sequence would not be reached.
const Motion bob = forever(seq(moveTo({2, 2}, 0.2f), moveTo({0, 2}, 0.2f), moveTo({}, 0.2f), wait(0.2f)));

// The batter moves from {8, -10} to its own place while it grows to full size, and then spatters.
// The time follows the cue: 5 seconds give 0.4 * 5 = 2 seconds of spreading, and a shorter cue
// spreads it faster.
Motion batterSpreads(const Cue& c) {
    const float seconds = 0.4f * c.seconds;
    // The place and the size are set first because the part may still be where an earlier run left
    // it, at {} and scale 1, and then there would be nothing left to animate.
    return seq(place({8, -10}), sized(0.8f, 0.8f), both(moveTo({}, seconds), scaleTo(1, seconds)), spatter(c));
}

// The lid of a misal pan.
Motion lidShuts(const Cue& c) { return slidIn({20, 30}, 30, 0.1f * c.seconds)(c); }

// Uses the same {20, 30} and 30 as lidShuts, so the lid leaves by the way it came. The time is
// fixed, as a plain Motion gets no cue to scale by. Hiding has to come last, or the swing would
// not be seen.
const Motion lidOpens = seq(swingTo({20, 30}, 30, 0.08f), hide());

// The gota drops in slightly too large, shrinks to 0.95 on landing and then settles at 1. With a
// cue of 4 seconds the fall takes 0.05 * 4 = 0.2 seconds and the settling 0.2 * 4 = 0.8. The
// endless bob runs beside the settling, as the last member of the sequence, so the piece floats as
// soon as it has landed.
Motion gotaSlidesIn(const Cue& c) {
    const float fall = 0.05f * c.seconds;
    return seq(place({10, 30}), sized(1.1f, 1.1f), both(moveTo({}, fall), scaleTo(0.95f, fall)),
               both(scaleTo(1, 0.2f * c.seconds), bob));
}

// The circle is wider on the first step.
std::vector<Step> fromAWideTray(std::vector<Step> steps) {
    // The list must not be empty, since front() of an empty vector is undefined; both uses in plan
    // pass the result of a lesson builder. The list is taken by value, so only this copy changes.
    steps.front().circle = 0.9f;
    return steps;
}

// Adjusts the ready-made cooking lesson by position, so it relies on lesson returning at least two
// steps, in an order where the first two are the ones to shift. If that order changes, the focus
// offsets land on the wrong steps.
std::vector<Step> misalLesson() {
    std::vector<Step> steps =
        lesson(RawMisal, MisalPans, MisalPlates, 1, "Customer wants Misal Pav. Let's get cooking!", 0.8f);
    steps[0].focus = {-10, 10};
    steps[1].focus = {-10, 0};
    // The added step points at the glasses for customer 2, so the tutorial goes on from the misal
    // to a drink. This is where the jaljira is taught, as plan has no tutorial for dish 505.
    return steps + Step{.station = Glasses, .customer = 2, .bubble = 2, .focus = {10, 30}, .circle = 0.8f};
}

// HalwaMaker is passed both as the place to start from and as the machine, because the halwa line
// has no source row and its machine starts by a tap. The malpuwa lesson passes Batter and
// MalpuwaPan instead. The focus change needs at least two steps.
std::vector<Step> halwaLesson() {
    std::vector<Step> steps =
        machineLesson(HalwaMaker, HalwaMaker, HalwaPlates, 3, "Customer wants Halwa. Let's get cooking!", 0.8f);
    steps[1].focus = {0, 5};
    return steps;
}
}  // namespace

// One pan serves the three plates: the Batter source feeds it and starts it (Start::BySource), and
// Reach::Every lets one batch go to every plate. The raw and cooked pictures fade over the same
// span, 0.4 to 0.7, so one replaces the other without a gap. Rose petals need a pancake below
// them, so a plate holds either pancake (1, dish 509) or pancake | petals (1 + 2 = 3, dish 510).
// Pan and plates share item 8, while the rose has its own.
const Line malpuwa = {.dish = 509, .rows = {
    Row{.kind = Kind::Machine, .picture = "T26N_MapuwaPan1.png", .places = {{MalpuwaPan, {65, 55}, 1, 7, {128, 95}}},
     .parts = {frames("T26N_MapuwaGhee%d.png", 16, 0.1f).movedBy({56, 39}).scaled(0.97f).doing(rotateTo(-20, 0)),
               part("DHOilBubbleConti.plist").cutTo("T26N_MapuwaClip.png", {111, 82}),
               part(malpuwaPan, 3, Seen::Raw).around({0.52f, 0.65f}).doing(batterSpreads),
               part(malpuwaPan, 4, Seen::Cooked).doing(spatter),
               part(malpuwaPan, 5, Seen::Working).doing(fading(0, 0, 0.6f)),
               part("DHOilBubbleStart.plist", Seen::Working).cutTo("T26N_MapuwaClip.png", {111, 82})
                   .doing(later(0.7f, stopEmitting())),
               steam("CMNSteam.plist", {113, 79}, 0.9f).doing(later(0.7f, stopEmitting())), part(malpuwaPan, 6)},
     .item = item::malpuwaPan, .onto = MalpuwaPlates, .food = {{.adds = pancake}}, .reach = Reach::Every,
     .landing = {squash()}, .start = Start::BySource, .needsRoom = false, .halfTimeToLearn = true,
     .fades = {.rawOut = {0.4f, 0.7f}, .cookedIn = {0.4f, 0.7f}}, .working = "deep fry_ZQD.mp3", .adding = addItem},
    Row{.kind = Kind::Holder, .picture = "T26N_MalpuwaPlate1.png",
     .places = {{MalpuwaPlates, {89, 164}, 1, 6}, {MalpuwaPlates + 1, {138, 249}, 0.9f, 5},
                {MalpuwaPlates + 2, {189, 328}, 0.8f, 4}},
     .parts = {food(malpuwaPlate, 2, pancake).doing(plated),
               food(malpuwaPlate, 3, 8, petals).late(0, 0.04f).doing(plated),
               food(malpuwaPlate, 9, pancake).late(0.04f).doing(plated)},
     .item = item::malpuwaPan, .recipes = {{pancake, 509}, {pancake | petals, 510}},
     .emptied = "pan cake pick_ZQD.mp3"},
    Row{.kind = Kind::Source, .picture = "T26N_MalpuwaRaw1.png", .places = {{Batter, {223, 56}, 1, 10}},
     .parts = {part("T26N_MalpuwaRaw2.png"), part("T26N_MalpuwaRaw3.png").movedBy({5, 35}),
               part("T26N_MalpuwaRaw4.png")},
     .feeds = MalpuwaPan},
    topping({Rose, {299, 329}, 1, 3}, "T26N_Rose", 18, item::rose, MalpuwaPlates, {.adds = petals, .needs = pancake},
            addItem, {0.02f, 0.2f, 25, {3, 4, 5, 6, 11, 12, 17}}, squash()),
}, .under = {decor("T26N_MalpuwaStove.png", {65, 55}, 7)}};

// Three pans cook for three plates and can burn. Lemon and sevOnion both need curry but not each
// other, so they may come in either order: 64 + 256 + 128 = 448 is dish 504 both ways. That leaves
// four possible sets, and each has a recipe; a new topping would need recipes for its combinations
// too. The lid, picture 6, belongs to the filled pan, shutting with lidShuts at work and leaving
// with lidOpens. Unlike malpuwa, pans and plates have separate items, 0 and 15.
const Line misal = {501, {
    Row{.kind = Kind::Cooker, .picture = "T26N_MisalPan1.png",
     .places = {{MisalPans, {496, 197}, 1, 9, {437, 193}}, {MisalPans + 1, {503, 280}, 0.9f, 8, {454, 280, 0.9f}},
                {MisalPans + 2, {510, 354}, 0.8f, 7, {469, 353, 0.8f}}},
     .parts = {frames("T26N_MisalWater%d.png", 11, 0.1f, Seen::Filled).movedBy({15, 13}).doing(swell(0.2f, 0, 0.1f)),
               frames("T26N_MisalReady%d.png", 16, 0.1f, Seen::Cooked).movedBy({18, 14}).doing(rotateTo(-10, 0)),
               part(misalPan, 4, Seen::Burnt), steam("CMNSteam.plist", {}).centred(),
               smoke("CMNBurn.plist", {}).centred(), part(misalPan, 5),
               part(misalPan, 6, Seen::Filled).atWork(lidShuts).doing(lidOpens)},
     .item = item::misalPan, .onto = MisalPlates, .food = {{.adds = curry}}, .landing = {squash()}, .burns = true,
     .halfTimeToLearn = true, .fades = {.cookedIn = {0, 0.7f}}, .working = "soup boil_7_new year party.mp3",
     .adding = addItem},
    Row{.kind = Kind::Holder, .picture = "T26N_MisalPlate1.png",
     .places = {{MisalPlates, {350, 166}, 1, 9}, {MisalPlates + 1, {373, 259}, 0.9f, 8},
                {MisalPlates + 2, {393, 339}, 0.8f, 7}},
     .parts = {food(misalPlate, 2, curry).late(0.04f).doing(plated), food(misalPlate, 3, curry).doing(plated),
               food(misalPlate, 4, curry).late(0.08f).doing(plated), food(misalPlate, 5, curry).doing(plated),
               food(misalPlate, 6, 7, sevOnion).late(0, 0.08f).doing(drop(40, 0.15f)),
               food(misalPlate, 8, 11, lemon).late(0, 0.04f).doing(plated)},
     .item = item::misalPlate,
     .recipes = {{curry, 501}, {curry | lemon, 502}, {curry | sevOnion, 503}, {curry | sevOnion | lemon, 504}},
     .emptied = "oven pick_ZQD.mp3"},
    source({RawMisal, {479, 71}, 1, 6}, "T26N_MisalRaw", 11, MisalPans, {0.02f, 0.2f, 20}),
    topping({Lemon, {256, 258}, 1, 5}, "T26N_Lemon", 10, item::lemon, MisalPlates, {.adds = lemon, .needs = curry},
            addItem, {0.02f, 0.2f, 25, {3}}, squash()),
    topping({SevOnion, {219, 169}, 1, 7}, "T26N_SevOnion", 7, item::sevOnion, MisalPlates,
            {.adds = sevOnion, .needs = curry}, addCream, {0.02f, 0.2f, 25, {2, 3, 6}}, squash()),
}};

// Built like the misal line, with one topping: fritters (16) are dish 506, and with chutney (16 +
// 32 = 48) dish 507. T26N_GotaPan2.png is not a part of its own; it only gives the outline that
// both bubble effects are cut to, so the bubbles stay inside the oil. Plate pictures 8 and 9 are
// plain parts, tied to no food flag, whereas the fritter and chutney pictures alternate so that
// the toppings lie among the pieces.
const Line gota = {506, {
    Row{.kind = Kind::Cooker, .picture = "T26N_GotaPan1.png",
     .places = {{GotaPans, {639, 197}, 1, 6, {698, 193}}, {GotaPans + 1, {632, 282}, 0.9f, 5, {685, 280, 0.9f}},
                {GotaPans + 2, {625, 354}, 0.8f, 4, {669, 353, 0.8f}}},
     .parts = {frames("T26N_GotaOil%d.png", 16, 0.1f).movedBy({15, 7}), part(gotaPan, 3, Seen::Raw).doing(gotaSlidesIn),
               part(gotaPan, 4, Seen::Cooked).doing(bob), part(gotaPan, 5, Seen::Burnt),
               part("DHOilBubbleConti.plist").cutTo("T26N_GotaPan2.png", {68, 49}),
               part("DHOilBubbleStart.plist", Seen::Working).cutTo("T26N_GotaPan2.png", {68, 49})
                   .doing(emitsFrom(0.04f), later(0.69f, stopEmitting())),
               steam("CMNSteam.plist", {70, 45}), smoke("CMNBurn.plist", {70, 45}), part(gotaPan, 6)},
     .item = item::gotaPan, .onto = GotaPlates, .food = {{.adds = fritters}}, .landing = {squash()}, .burns = true,
     .halfTimeToLearn = true, .working = "ghughra fry_holi truck.mp3", .adding = addItem},
    Row{.kind = Kind::Holder, .picture = "T26N_GotaPlate1.png",
     .places = {{GotaPlates, {794, 164}, 1, 6}, {GotaPlates + 1, {769, 254}, 0.9f, 5},
                {GotaPlates + 2, {748, 335}, 0.8f, 4}},
     .parts = {food(gotaPlate, 2, fritters).doing(plated), food(gotaPlate, 3, chutney).doing(plated),
               food(gotaPlate, 4, 5, fritters).late(0.04f, 0.04f).doing(plated),
               food(gotaPlate, 6, 7, chutney).late(0.04f, 0.04f).doing(plated), part(gotaPlate, 8, 9)},
     .item = item::gotaPlate, .recipes = {{fritters, 506}, {fritters | chutney, 507}}, .emptied = "donut pick_ZQD.mp3"},
    source({RawGota, {641, 74}, 1, 5}, "T26N_GotaRaw", 4, GotaPans, {0.01f, 0.2f, 25, {2, 3}}),
    topping({Chutney, {815, 50}, 1, 7}, "T26N_Chutney", 7, item::chutney, GotaPlates,
            {.adds = chutney, .needs = fritters}, addCream, {0.04f, 0.1f, 25, {7}}, squash()),
}};

// The line has no source: a tap on the maker starts a batch (Start::ByTap), and Reach::Every
// shares it among the three plates. That is why HalwaMaker has a tap group of its own in plan.
// Machine and plates use the same item. There are no toppings, so sweets alone make the only dish,
// and a plate cannot be thrown away.
const Line halwa = {508, {
    Row{.kind = Kind::Machine, .picture = "T26N_HalwaPan1.png", .places = {{HalwaMaker, {1029, 53}, 1, 15, {960, 75}}},
     .parts = {frames("T26N_HalwaRaw%d.png", 16, 0.1f, Seen::Raw).movedBy({15, 15}),
               frames("T26N_HalwaReady%d.png", 11, 0.1f, Seen::Cooked).movedBy({15, 15}),
               steam("CMNSteam.plist", {83, 60}), part("T26N_HalwaPan4.png")},
     .item = item::halwaMaker, .onto = HalwaPlates, .food = {{.adds = sweets}}, .reach = Reach::Every,
     .landing = {squash()}, .apart = 0.05f, .start = Start::ByTap, .needsRoom = false,
     .fades = {.rawOut = Fades::never}, .working = "toaster run_davozadar odudo_13.mp3"},
    Row{.kind = Kind::Holder, .picture = "T26N_HalwaPlate1.png",
     .places = {{HalwaPlates, {998, 153}, 1, 13}, {HalwaPlates + 1, {918, 211}, 1, 12},
                {HalwaPlates + 2, {1032, 210}, 1, 11}},
     .parts = {food("T26N_HalwaPlate%d.png", 2, 4, sweets).around({0.5f, 0.1f}).late(0, 0.06f).doing(tossed(50)),
               part("T26N_HalwaPlate5.png")},
     .item = item::halwaMaker, .recipes = {{sweets, 508}}, .throwable = false, .emptied = "pick 3_tamber louxin.mp3"},
}};

// The jug has neither a source row nor a start setting, and no tap group in plan contains it; the
// player only takes the glasses. One mix fills all three glasses through Reach::Every. Jug and
// glasses share item::jug, and drink alone is dish 505.
const Line jaljira = {505, {
    Row{.kind = Kind::Machine, .picture = "T26N_JaljiraJug1.png", .places = {{Jug, {943, 255}, 1, 4, {993, 378}}},
     .parts = {frames("T26N_JaljiraFrm%d.png", 21, 0.1f).movedBy({11, 44}), part("T26N_JaljiraJug%d.png", 3, 5)},
     .anchor = {0.3f, 0.05f}, .byCorner = true, .item = item::jug, .onto = Glasses, .food = {{.adds = drink}},
     .reach = Reach::Every, .landing = {pop(0.1f), leap()}, .apart = 0.05f, .shakes = {quiver(0.987f, 0.05f, 0.1f)},
     .working = "mixer run_patricks day.mp3"},
    Row{.kind = Kind::Holder, .picture = "T26N_JaljiraGlass1.png",
     .places = {{Glasses, {909, 263}, 1, 10}, {Glasses + 1, {861, 303}, 1, 9}, {Glasses + 2, {915, 333}, 1, 8}},
     .parts = {food("T26N_JaljiraGlass%d.png", 2, 9, drink), part("T26N_JaljiraGlass%d.png", 10, 11)},
     .anchor = {0.4f, 0.2f}, .item = item::jug, .recipes = {{drink, 505}}, .throwable = false,
     .emptied = "mixer pick_patricks day.mp3"},
}};

// Holds the addresses of the lines, not copies. A new line must be listed here, given its tap
// groups, and also get a setupLine call in T26_Dhuleti2. Glasses and halwa plates are taken with
// FirstReady, so the player need not hit the exact one that is full. The highlights are the four
// stations built with topping. Each tutorial is tied to the plain dish of its line, such as 501
// for misal without extras.
const Plan plan = {
    .music = "birthday playarea music_qv.mp3",
    .lines = {&malpuwa, &misal, &gota, &halwa, &jaljira},
    .taps = {{{Glasses}, Taps::Takes::FirstReady},
             {{HalwaPlates}, Taps::Takes::FirstReady},
             {{HalwaMaker}},
             {{MisalPans, SevOnion, Lemon, RawMisal, MisalPlates}},
             {{GotaPlates, RawGota, Chutney, GotaPans}},
             {{Batter, MalpuwaPlates, Rose}}},
    .highlights = {Lemon, SevOnion, Rose, Chutney},
    .tutorials = {
        {.dish = 501, .steps = misalLesson()},
        {.dish = 506, .steps = fromAWideTray(
            lesson(RawGota, GotaPans, GotaPlates, 2, "Customer wants Methi Gota. Let's get cooking!", 0.8f))},
        {.dish = 508, .steps = halwaLesson()},
        {.dish = 509, .steps = fromAWideTray(
            machineLesson(Batter, MalpuwaPan, MalpuwaPlates, 0, "Customer wants Malpuwa. Let's get cooking!", 0.8f))},
    },
};
}  // namespace dhuleti2
