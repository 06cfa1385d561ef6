/*
 * Describes the kitchen as data: three lines (shakes, cabbage rolls, breakfasts) and the plan that
 * joins them with music, tap groups, highlights and tutorials. A line is a set of rows, and food
 * moves from a source or machine to a holder as a set of layer bits. A row's food entry says which
 * bits it adds and which must be present or absent first, parts choose their pictures by those
 * bits and by cooking state, and a holder's recipes turn the finished set into a dish number. The
 * helpers at the top build the pictures, motions and tutorial steps that the tables repeat. The
 * shared values have to stay above the tables that copy them.
 */
#include "trucks/t12_patrick/stations.h"

#include "foundation/effects/motions.h"
#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"

namespace patrick {
namespace {
namespace item {
// These names sit in their own namespace because several words are used twice: bread and cream are
// also layer bits, and mixer is also a picture pattern just below. One id can serve two rows, as
// mixer does for the machine and its glasses, and fryPan for the roll pan and its plates. The
// values skip 8 and 10, so they can't be renumbered as a plain sequence.
constexpr ItemId breakfastPlate{0}, pan{1}, mixer{2}, akuri{3}, pineapple{4}, fryPan{5}, bread{6}, olive{7}, tikki{9},
    onion{11}, cream{12};
}

// The %d is filled with a picture number, so a part given 2 and 4 uses the pictures numbered from
// 2 to 4. For the mixer, glass, roll pan, stove and plate sets, number 1 is written out as the
// row's own picture and the parts take the higher numbers.
constexpr const char* mixer = "T12N_Mixture%d.png";
constexpr const char* glass = "T12N_ShakeGlass%d.png";
constexpr const char* rollPan = "T12N_RollPan%d.png";
// This is the rollPan pattern with 2 already filled in. The oil bubbles are cut to this picture's
// shape, and cutTo is given a finished name here, not a pattern with a number.
constexpr const char* rollOil = "T12N_RollPan2.png";
constexpr const char* stove = "T12N_Stove%d.png";
// Unlike the stove set, this one starts its parts at 1: pictures 1 and 2 are the shell halves and
// 3 is the egg that runs out between them.
constexpr const char* eggShell = "T12N_StoveEgg%d.png";
constexpr const char* plate = "T12N_BFPlate%d.png";
// Shared by the four breakfast toppings and by the stoves, so changing it changes the sound of
// five rows at once.
constexpr const char* added = "extra item add_patricks day.mp3";

// Used by both the roll pan and the stoves. The ranges overlap from 0.5 to 0.7: the cooked picture
// starts to come in at 0.3, before the raw one starts to go at 0.5, and is fully in at 0.7 while
// the raw one lasts until 0.9, so the food doesn't vanish in between. This and the two acts below
// are copied into tables further down, and objects in one source file are initialised from top to
// bottom, so they must be defined before those tables.
const Fades frying{.rawOut = {0.5f, 0.9f}, .cookedIn = {0.3f, 0.7f}};
const Act sizzles = jiggle(1, 0.09f);
// Differs from the plain sizzle by its third argument alone. The roll pan uses it for raw and
// cooked rolls, while the stoves use the plain one.
const Act sizzlesAndTurns = jiggle(1, 0.09f, 3);

// The egg is cracked over the pan: the halves of its shell swing apart, and what was inside runs out.
Part shellHalf(int number, float degrees, float drift) {
    // The lambda copies degrees and drift because it is run later, with a cue, when shellHalf has
    // long returned. Capturing them by reference would leave it reading dead parameters.
    const auto opens = [=](const Cue& c) {
        // Timings are parts of the cue's length, so a faster stove cracks its egg faster. With a
        // cue of 5 seconds a beat is 0.5: the half turns for 0.5 seconds while it drifts for 1,
        // waits 0.5 more and is hidden at 1.5 seconds.
        const float beat = 0.1f * c.seconds;
        return seq(both(rotateTo(degrees, beat), moveBy({drift, 6}, 2 * beat)), wait(beat), hide());
    };
    // The egg condition matters because pineapple fries on the same stoves and has no shell. The
    // table calls this twice with opposite signs, -30 with 10 and 30 with -10, so the halves part
    // to both sides while rising by the same 6.
    return part(eggShell, number, Seen::Working).with(egg).movedBy({52, 59}).around({0.45f, 0.95f}).doing(opens);
}

// Uses the same beat as the shell, a tenth of the cue, and also takes three beats: half a beat of
// waiting, one and a half of growing and one of shrinking. That makes the egg disappear just as
// the shell halves are hidden, so a change to one timing needs the same change in the other.
Motion eggRunsOut(const Cue& c) {
    const float beat = 0.1f * c.seconds;
    // The picture starts at size zero, so it can't be seen during the first wait. The pivot
    // changes after the growth and before the shrinking, so the egg grows around the point set on
    // its part, {0.4, 0.6}, but shrinks towards {0.4, 0}. Moving the pivot step earlier would
    // change how it grows.
    return seq(sized(0, 0), wait(beat / 2), both(scaleTo(1, 1.5f * beat), moveBy({0, -11}, beat)), pivot({0.4f, 0}),
               scaleTo(0, beat));
}

// Adds the same arrival to the plain bun and egg pictures on a plate. The part is taken by value,
// so delays, offsets and conditions set by the caller beforehand stay on it.
Part offTheStove(Part picture) { return picture.doing(grow(0.08f), jump(50, 0.15f)); }

// A positive lower value puts the garnish further down and lengthens its toss by the same amount.
// Onion without tikki passes 10, giving an offset of -10 and a toss of 40, which together come to
// 30, the same as for a garnish that isn't lowered.
Part garnish(int first, int last, Layers layers, float lower = 0) {
    return food(plate, first, last, layers).movedBy({0, -lower}).late(0, 0.01f).doing(tossed(30 + lower, 0.1f, 0.1f));
}

// The top of the bun jumps up to make room for a filling.
Part bunTop(Layers fillings, float from, float to) {
    // The mask names the fillings that must be absent, so just one of the three bun tops in the
    // table fits a filled bun. For onion alone it is tikki, for tikki alone it is onion, and for
    // both it is zero, which excludes nothing. The part rests at the height in to, so the motion
    // first places it at from and then jumps back up: with onion that is from -25, where the top
    // of an empty bun lies, to -15.
    return food(plate, 7, bun | fillings).unless((onion | tikki) & ~fillings).movedBy({0, to})
        .doing(seq(place({0, from}), jumpTo({0, to}, 30, 0.1f)));
}

// Trays share the 0.11 and the 25 and differ in the step and the list. The list is taken by value
// and moved on, so it isn't copied a second time.
Hop trayHop(float step, std::vector<int> stay) { return {step, 0.11f, 25, std::move(stay)}; }

// Egg and pineapple go through the same stoves and plates, so the tray and the spoken line are the
// only things a caller chooses.
std::vector<Step> stoveLesson(int tray, const char* says) {
    return servedUnlit(lesson(tray, Stoves, BreakfastPlates, 0, says, 0.8f));
}

// Rolls have no tray of their own, so the pan is named twice, in the places where the stove lesson
// names a tray and a stove. The pan also gets a focus offset of 25 to the side.
std::vector<Step> rollLesson() {
    const char* const says = "Customer wants Cabbage Roll. Let's get cooking!";
    return focused(servedUnlit(machineLesson(RollPan, RollPan, RollPlates, 0, says, 0.8f)), {{RollPan, {25, 0}}});
}
}  // namespace

// A glass goes from empty to drink (1) and then to drink with cream (1 + 2 = 3), which the recipes
// turn into dishes 505 and 506. Cream needs drink, and that keeps a glass from holding cream alone
// (2), a set without a recipe. Any topping added here needs such a condition or a recipe for each
// new set it makes possible. The three glasses take the ids Glasses, Glasses + 1 and Glasses + 2.
const Line shake = {505, {
    Row{.kind = Kind::Machine, .picture = "T12N_Mixture1.png", .places = {{Mixer, {20, 278}, 1, 5, {94, 399}}},
     .parts = {part(mixer, 2, 4),
               part(mixer, 5, Seen::Working).doing(alternate("T12N_Mixture5.png", "T12N_Mixture5_1.png", 0.05f)),
               part(mixer, 6), part(mixer, 7).around({0.5f, 0.75f}).atWork(sway(-5, 5, 0.075f))},
     .anchor = {0.6f, 0.15f}, .byCorner = true, .item = item::mixer, .onto = Glasses, .food = {{.adds = drink}},
     .reach = Reach::Every, .landing = {pop(0.1f), leap()}, .apart = 0.05f, .shakes = {throb(1.03f, 1.03f, 0.1f)},
     .working = "mixer run_patricks day.mp3"},
    Row{.kind = Kind::Topping, .picture = "T12N_CreamCone1.png", .places = {{CreamCone, {95, 197}, 1, 10}},
     .item = item::cream, .onto = Glasses, .food = {{.adds = cream, .needs = drink}},
     .hop = {.seconds = 0.08f, .bowl = 30}, .adding = "cream add_tamber louxin.mp3"},
    Row{.kind = Kind::Holder, .picture = "T12N_ShakeGlass1.png",
     .places = {{Glasses, {56, 234}, 1, 9}, {Glasses + 1, {134, 234}, 1, 8}, {Glasses + 2, {182, 299}, 1, 7}},
     .parts = {food(glass, 2, 3, drink), part(glass, 4), food(glass, 5, cream).around({0.5f, 0.55f}).doing(pop(0.1f))},
     .byCorner = true, .item = item::mixer, .recipes = {{drink, 505}, {drink | cream, 506}},
     .emptied = "PICK 5_COMMON.mp3"},
}};

// The pan fries whether there is room or not.
const Line roll = {.dish = 511, .rows = {
    Row{.kind = Kind::Machine, .picture = "T12N_RollPan1.png", .places = {{RollPan, {203, 71}, 1, 10, {172, 96}}},
     .parts = {frames("T12N_RollOil%d.png", 11, 0.1f).movedBy({67, 18}),
               part("DHOilBubbleConti.plist").cutTo(rollOil, {127, 59}),
               part(rollPan, 3, Seen::Raw).around({0.6f, 0.55f}).doing(swell(0.7f, 0, 0.5f), sizzlesAndTurns),
               part(rollPan, 4, Seen::Cooked).doing(sizzlesAndTurns),
               part(rollPan, 6, Seen::Working).doing(fading(0, 0.1f, 0.4f)),
               part("PPFryerBubbleFast.plist", Seen::Working).cutTo(rollOil, {127, 59})
                   .doing(later(0.5f, stopEmitting())),
               steam("CMNSteam.plist", {126, 57}), part(rollPan, 7)},
     .item = item::fryPan, .onto = RollPlates, .food = {{.adds = rolls}}, .reach = Reach::Every,
     .landing = {wobble(0.1f, -0.15f)}, .apart = 0.1f,
     .start = Start::ByTap, .needsRoom = false, .fades = frying, .working = "roll fry_patricks day.mp3",
     .adding = "extra item add_tamber louxin.mp3"},
    Row{.kind = Kind::Holder, .picture = "T12N_RollPlate1.png",
     .places = {{RollPlates, {222, 176}, 1, 9}, {RollPlates + 1, {315, 259}, 0.92f, 8},
                {RollPlates + 2, {343, 338}, 0.87f, 7}},
     .parts = {food("T12N_RollPlate%d.png", 2, 5, rolls).around({0.5f, 0.25f}).late(0.1f)
                   .doing(grow(0.1f), jump(40, 0.1f))},
     .item = item::fryPan, .recipes = {{rolls, 511}}, .throwable = false, .emptied = "PICK 3_COMMON.mp3"},
}, .under = {decor("T12N_RollPanStove.png", {206, 29}, 10)}};

// Every stove fries eggs or pineapple, and every plate takes one or the other.
const Line breakfast = {.dish = 501, .rows = {
    bringing({.adds = egg, .without = bun},
             source({Akuri, {1023, 57}, 1, 1}, "T12N_AkuriRaw", 10, Stoves, trayHop(0.025f, {2, 3, 5, 9}),
                    item::akuri)),
    Row{.kind = Kind::Source, .picture = "T12N_PineappleRaw1.png", .places = {{Pineapple, {871, 67}, 1, 2}},
     .parts = {part("T12N_PineappleRaw%d.png", 2, 9)}, .item = item::pineapple, .feeds = Stoves,
     .food = {{.adds = bun, .without = egg}}, .hop = trayHop(0.025f, {3, 9}), .working = "meat fry_truck 12.mp3"},
    topping({Onions, {385, 66}, 1, 10}, "T12N_Onion", 9, item::onion, BreakfastPlates, {.adds = onion, .needs = bun},
            added, trayHop(0.03f, {8, 9})),
    topping({Tikkis, {509, 69}, 1, 10}, "T12N_Tikki", 9, item::tikki, BreakfastPlates, {.adds = tikki, .needs = bun},
            added, trayHop(0.02f, {2, 3, 7, 8})),
    topping({Olives, {625, 72}, 1, 10}, "T12N_Olive", 9, item::olive, BreakfastPlates, {.adds = olives, .needs = egg},
            added, trayHop(0.025f, {2, 5, 8})),
    topping({Bread, {745, 74}, 1, 10}, "T12N_Bread", 10, item::bread, BreakfastPlates, {.adds = bread, .needs = egg},
            added, trayHop(0.04f, {2, 3, 5, 7, 9, 10})),
    Row{.kind = Kind::Cooker, .picture = "T12N_Stove1.png",
     .places = {{Stoves, {992, 189}, 1, 10, {955, 171}}, {Stoves + 1, {844, 189}, 1, 9, {797, 171}},
                {Stoves + 2, {932, 305}, 0.85f, 8, {904, 281}}, {Stoves + 3, {803, 305}, 0.85f, 7, {765, 281}}},
     .parts = {frames("T12N_StoveOil%d.png", 11, 0.1f, Seen::Filled).movedBy({23, 29}),
               part(stove, 4, Seen::Raw).with(bun).doing(sizzles),
               part(stove, 5, Seen::Cooked).with(bun).doing(sizzles), part(stove, 6, Seen::Burnt).with(bun),
               part(stove, 7, Seen::Raw).with(egg).doing(sizzles, sounding("egg fry_patricks day.mp3", 0.05f)),
               part(stove, 10, Seen::Working).with(egg).on("T12N_Stove7.png").around({0.55f, 0.55f})
                   .doing(swell(0, 0.2f, 0.3f)),
               part(stove, 8, Seen::Cooked).with(egg).doing(sizzles), part(stove, 9, Seen::Burnt).with(egg),
               steam("CMNSteam.plist", {}).centred(), smoke("CMNBurn.plist", {}).centred(),
               shellHalf(1, -30, 10), shellHalf(2, 30, -10),
               part(eggShell, 3, Seen::Working).with(egg).movedBy({52, 70}).around({0.4f, 0.6f}).doing(eggRunsOut)},
     .item = item::pan, .onto = BreakfastPlates, .burns = true, .fades = frying, .adding = added},
    Row{.kind = Kind::Holder, .picture = "T12N_BFPlate1.png",
     .places = {{BreakfastPlates, {646, 202}, 1, 9}, {BreakfastPlates + 1, {472, 202}, 1, 8},
                {BreakfastPlates + 2, {634, 320}, 0.85f, 7}, {BreakfastPlates + 3, {484, 320}, 0.85f, 6}},
     .parts = {offTheStove(food(plate, 2, 3, bun).late(0, 0.03f)), garnish(4, 4, tikki),
               garnish(5, 6, onion, 10).unless(tikki), garnish(5, 6, onion | tikki),
               offTheStove(food(plate, 7, bun).unless(onion | tikki).movedBy({0, -25}).late(0.06f)),
               bunTop(onion, -25, -15), bunTop(tikki, -25, -10), bunTop(onion | tikki, -10, 0),
               garnish(8, 10, olives), garnish(11, 11, bread), offTheStove(food(plate, 12, egg)), part(plate, 13)},
     .item = item::breakfastPlate,
     .recipes = {{egg, 501}, {egg | bread, 502}, {egg | olives, 503}, {egg | bread | olives, 504},
                 {bun, 507}, {bun | onion, 508}, {bun | tikki, 509}, {bun | onion | tikki, 510}},
     .emptied = "PICK 1_COMMON.mp3"},
}, .over = {decor("T12N_Partision.png", {944, 68}, 1)}};

// Holds pointers to the three lines, which works because they live as long as the program.
// Stations are grouped for tapping by line, except that shake toppings share a group with the
// glasses, and roll plates and the roll pan have a group each. The tutorials cover dishes 501, 507
// and 511, which need one layer each: egg, bun and rolls. Their steps therefore end at a plate
// without a topping. The highlighted stations are the five toppings, four for breakfast and one
// for shakes.
const Plan plan = {
    .music = "PLAY AREA MUSIC.mp3",
    .lines = {&shake, &roll, &breakfast},
    .taps = {{{Glasses, CreamCone}},
             {{RollPlates}, Taps::Takes::FirstReady},
             {{RollPan}},
             {{BreakfastPlates, Akuri, Pineapple, Onions, Tikkis, Bread, Olives, Stoves}}},
    .highlights = {Onions, Tikkis, Bread, Olives, CreamCone},
    .tutorials = {
        {.dish = 501, .steps = stoveLesson(Akuri, "Customer wants a Bell Paper Egg. Let's get cooking!")},
        {.dish = 507, .steps = stoveLesson(Pineapple, "Customer wants a Pineapple Bun. Let's get cooking!")},
        {.dish = 511, .steps = rollLesson()},
    },
};
}  // namespace patrick
