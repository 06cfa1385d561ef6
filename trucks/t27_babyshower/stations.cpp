/*
 * Describes the four lines of the Baby shower as data, with their motions, part builders and
 * lessons, and joins them in plan. Juice comes from a machine, waffles and donuts from cookers
 * that can burn, and fruit is only put together on a plate. Food flags gather on a holder, and its
 * recipes give the dish number for the set. The shared motions are globals initialised from top to
 * bottom, so they must stay above the lines.
 */
#include "trucks/t27_babyshower/stations.h"

#include "foundation/effects/motions.h"
#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"

namespace babyshower {
namespace {
namespace item {
// These are the item ids of T27_PTCfg::menu, such as 5 for the Fryer, and must change together
// with it. The inner namespace keeps them apart from layer flags and picture names that are spelt
// the same, such as jelly and fryer.
constexpr ItemId wafflePlate{0}, juiceMachine{1}, maker{2}, donutPlate{4}, fryer{5}, waffles{8}, iceCream{9},
    cream1{10}, jelly{11}, pineapple{12}, cream2{13}, blueberry{14}, grapes{15}, strawberry{16};
}

constexpr const char* machine = "T27N_Drink_Maker%d.png";
constexpr const char* machineGlass = "T27N_Drink_MakerGlass%d.png";
constexpr const char* maker = "T27N_Waffle_Maker%d.png";
constexpr const char* wafflePlate = "T27N_Waffle_Plate%d.png";
constexpr const char* fryer = "T27N_Donut_Fryer%d.png";
// Written out with its number because it is used as a whole name: it is drawn as a part, carries
// the moving oil frames, and gives the outline to which the bubbles are cut.
constexpr const char* oil = "T27N_Donut_Fryer2.png";
constexpr const char* donutPlate = "T27N_Donut_Plate%d.png";
constexpr const char* fruitPlate = "T27N_Fruit_Plate%d.png";
constexpr const char* addItem = "extra item add.mp3";
constexpr const char* addCream = "cream add.mp3";
constexpr const char* takePlate = "donut plate pick_truck 1.mp3";
// The base of all four waffle dishes. Tiki needs halves, and the toppings need both. Ice cream and
// strawberries exclude each other, and blueberries need ice cream, so the complete plates are just
// the four in the recipes: plain, with ice cream, with strawberries, and with ice cream and
// blueberries. Halves alone can lie on a plate but are no dish.
constexpr Layers filled = halves | tiki;

// Used for the raw and the cooked food in both makers and fryers, after the motion that brings the
// piece in.
const Act tremble = jiggle(1, 0.3f);
const Motion springs = wobble(0.1f);
const Motion flipsIn = turnFrom(-40, 0.15f);
// Picture 5 is listed twice on the waffle plate. Without tiki it lies at {0, -12}, directly on the
// lower half. When the tiki arrives, the second entry takes over and must start from that same {0,
// -12}, or the waffle would jump. It rises to {0, 15} in 0.14 seconds and settles at {} in 0.06,
// leaving room for the tiki.
const Motion upperHalfLifts = seq(place({0, -12}), moveTo({0, 15}, 0.14f), moveTo({}, 0.06f));

// After growing in, the butter shrinks for nine tenths of the cue and fades for the last tenth.
// With 7 seconds, the first cooking time in the config, that is 0.1 + 6.3 + 0.7 = 7.1 seconds, so
// it is gone about when the tiki is done. At other upgrade levels it keeps pace through the cue.
Motion butterMelts(const Cue& c) {
    return seq(grow(0.1f)(c), scaleTo(0.6f, 0.9f * c.seconds), fadeOut(0.1f * c.seconds), hide());
}

// Keeps the three glass pictures of the juice machine at one spot and size. They are separate
// parts because the pouring juice and picture 16 of the machine come between them in the list.
// Only picture 2, which fills up, is limited to Seen::Working.
Part underTheTap(int number, Seen seen = Seen::Always) {
    return part(machineGlass, number, seen).movedBy({65, -10}).scaled(0.8f);
}

// The cover of a maker that isn't bought yet is a picture of all three.
Part lock(int place) {
    // Only places 1 and 2 get a cover, as the first maker is there from the start. The position is
    // the same kitchen point for both, not relative to a maker. The layer follows the maker's own:
    // 9 - 1 = 8 and 9 - 2 = 7, as in the places of the waffle line, so change the two together.
    return part("T27N_Waffle_MakerLock#.png", Seen::Locked).only(place).inKitchen({480, 116}, 9 - place);
}

// Lets each fruit hop onto the plate about its own pivot, with a delay of 0.04 seconds between the
// pictures of one fruit: pineapple, 4 to 6, starts at 0, 0.04 and 0.08. The three fruits don't
// depend on each other, and the seven recipes cover each set of one, two or three (2 * 2 * 2 - 1 =
// 7).
Part served(int first, int last, Layer layer, Vec2 pivot) {
    return food(fruitPlate, first, last, layer).around(pivot).late(0, 0.04f).doing(jump(40, 0.25f));
}

// The waffle halves go straight to the plate and only the tiki goes into the maker, so the usual
// path from source to cooker to plate lacks a step.
std::vector<Step> waffleLesson() {
    std::vector<Step> steps =
        lesson(Waffles, Makers, WafflePlates, 3, "Customer wants a Waffle. Let's get cooking!", 0.8f);
    // Puts the tiki second, after the waffles and before the remaining steps. The list must
    // already hold at least one step, or begin() + 1 would lie past its end.
    steps.insert(steps.begin() + 1, {.station = RawTiki, .circle = 0.8f});
    // The serving step for the glasses is added after orderLit has run, so orderLit works on the
    // waffle steps only.
    return orderLit(steps) + serving(Glasses, 2, 0.8f);
}
}  // namespace

// One machine fills the three glasses at once (Reach::Every). It has no source, and plan lists no
// tap group for it; the player only takes the glasses. The glasses follow the machine's item, so
// their number of places comes from the juice machine's upgrades. An empty glass is hidden, and a
// full one can't be thrown away.
const Line juice = {505, {
    Row{.kind = Kind::Machine, .picture = "T27N_Drink_Maker1.png",
     .places = {{JuiceMachine, {148, 354}, 1, 6, {98, 373}}},
     .parts = {part(machine, 2, 5),
               frames("T27N_Drink_Maker5_%d.png", 16, 0.1f).on("T27N_Drink_Maker5.png").movedBy({8, 56}),
               part(machine, 6, 13).doing(jiggle(2, 0.4f)), part("T27N_Drink_MakerParti.plist").pinnedAt({74, 40}),
               part(machine, 14, 15), underTheTap(1),
               underTheTap(2, Seen::Working).around({0.48f, 0.45f}).doing(fillUp()),
               part("T27N_Drink_MakerPour.png", Seen::Working), part(machine, 16), underTheTap(3)},
     .item = item::juiceMachine, .onto = Glasses, .food = {{.adds = drink}}, .reach = Reach::Every,
     .landing = {squash()}, .working = "drink pour_truck 2.mp3"},
    Row{.kind = Kind::Holder, .picture = "T27N_Drink_Plate1.png",
     .places = {{Glasses, {257, 311}, 1, 5}, {Glasses + 1, {338, 315}, 1, 6}, {Glasses + 2, {291, 260}, 1, 7}},
     .parts = {food("T27N_Drink_Plate%d.png", 2, 10, drink).around({0.55f, 0.1f}).doing(grow(0.12f)),
               food("T27N_Drink_Plate%d.png", 11, drink).late(0.1f).doing(drop(40, 0.12f))},
     .anchor = {0.75f, 0.2f}, .item = item::juiceMachine, .recipes = {{drink, 505}}, .throwable = false,
     .hiddenWhenEmpty = true, .emptied = "juice glass pick_truck 1.mp3"},
}};

// The two halves of the waffle come first; the tiki goes between them.
const Line waffle = {501, {
    Row{.kind = Kind::Cooker, .picture = "T27N_Waffle_Maker1.png",
     .places = {{Makers, {365, 115}, 1, 9, {352, 56}}, {Makers + 1, {443, 115}, 1, 8, {437, 58, 0.9f}},
                {Makers + 2, {523, 115}, 1, 7, {523, 55, 0.8f}}},
     .parts = {part(maker, 2, Seen::Filled).doing(butterMelts),
               frames("T27N_Waffle_Maker2_%d.png", 11, 0.075f).on("T27N_Waffle_Maker2.png"),
               part(maker, 3, Seen::Raw).around({0.25f, 0.25f}).doing(flipsIn, tremble),
               part(maker, 4, Seen::Cooked).around({0.25f, 0.25f}).doing(flipsIn, tremble), part(maker, 5, Seen::Burnt),
               steam("T10_Steam.plist", {36, 33}, 0.6f), smoke("DHCommonSteamBurn.plist", {36, 33}, 0.6f),
               lock(1), lock(2)},
     .item = item::maker, .onto = WafflePlates, .food = {{.adds = tiki, .needs = halves}},
     .landing = {springs}, .burns = true, .fades = {.rawOut = {0.5f, 1}},
     .working = "impact fry_truck 7.mp3", .adding = addItem},
    Row{.kind = Kind::Holder, .picture = "T27N_Waffle_Plate1.png",
     .places = {{WafflePlates, {648, 175}, 1, 9}, {WafflePlates + 1, {642, 265}, 0.9f, 8},
                {WafflePlates + 2, {635, 343}, 0.8f, 7}},
     .parts = {part(wafflePlate, 2), food(wafflePlate, 3, halves).doing(jump(30, 0.2f)),
               food(wafflePlate, 4, tiki).doing(grow(0.18f)),
               food(wafflePlate, 5, halves).unless(tiki).movedBy({0, -12}).late(0.04f).doing(jump(30, 0.2f)),
               food(wafflePlate, 5, filled).doing(upperHalfLifts),
               food(wafflePlate, 6, 8, iceCream).around({0.5f, 0.6f}).late(0, 0.01f)
                   .doing(grow(0.08f), jump(20, 0.25f)),
               food(wafflePlate, 9, 13, strawberries).late(0, 0.012f).doing(jump(25, 0.24f)),
               food(wafflePlate, 14, 25, blueberries).late(0, 0.01f).doing(jump(25, 0.24f))},
     .item = item::wafflePlate,
     .recipes = {{filled, 501}, {filled | iceCream, 502}, {filled | strawberries, 503},
                 {filled | iceCream | blueberries, 504}},
     .emptied = takePlate},
    source({RawTiki, {638, 56}, 1, 2}, "T27N_Waffle_TikiRaw", 7, Makers, {0.033f, 0.18f, 35, {2, 3, 6}}),
    topping({Strawberries, {425, 326}, 1, 7}, "T27N_Waffle_Strawberry", 13, item::strawberry, WafflePlates,
            {.adds = strawberries, .needs = filled, .without = iceCream}, addItem, {0.014f, 0.18f, 35, {2, 11}},
            squash()),
    topping({Waffles, {804, 42}, 1, 2}, "T27N_Waffle_Raw", 6, item::waffles, WafflePlates, {.adds = halves}, addItem,
            {0.033f, 0.18f, 35, {2, 6}}, springs),
    topping({IceCream, {450, 235}, 1, 9}, "T27N_Waffle_IceCream", 10, item::iceCream, WafflePlates,
            {.adds = iceCream, .needs = filled, .without = strawberries}, addCream, {}, springs),
    topping({Blueberries, {527, 323}, 1, 8}, "T27N_Waffle_Blueberry", 25, item::blueberry, WafflePlates,
            {.adds = blueberries, .needs = filled | iceCream}, addItem, {0.007f, 0.18f, 35, {2, 24}}, squash()),
}};

// The cooked picture starts to come in at 0.5, while the raw one stays until 0.8, so the oil never
// shows through a half-faded donut; the cooked one then has no fade out of its own. Small bubbles
// are there all the time, and the large ones are added while the fryer works. Both creams need a
// fried donut but not each other, so they go on in either order, and the four recipes cover each
// possible set.
const Line donut = {506, {
    Row{.kind = Kind::Cooker, .picture = "T27N_Donut_Fryer1.png",
     .places = {{Fryers, {1051, 172}, 1, 9, {1105, 147}}, {Fryers + 1, {1003, 255}, 0.9f, 8, {1062, 238, 0.9f}},
                {Fryers + 2, {962, 328}, 0.8f, 7, {1015, 323, 0.8f}}},
     .parts = {part(oil), frames("T27N_Donut_Fryer2_%d.png", 11, 0.075f).on(oil),
               part("CMNBubbleMin.plist").cutTo(oil, {0, -5}, 0.1f).centred(),
               part(fryer, 3, Seen::Raw).doing(grow(0.1f), tremble),
               part(fryer, 4, Seen::Cooked).doing(grow(0.1f), tremble), part(fryer, 5, Seen::Burnt),
               part("CMNBubbleMax.plist", Seen::Working).cutTo(oil, {0, -5}, 0.1f).centred(),
               part("T10_Steam.plist", Seen::Filled).pinnedAt({90, 50}).scaled(0.8f),
               smoke("DHCommonSteamBurn.plist", {90, 50}, 0.8f), part(fryer, 6),
               lid(fryer, 7).around({0.95f, 0.25f})},
     .item = item::fryer, .onto = DonutPlates, .food = {{.adds = fried}}, .landing = {springs}, .burns = true,
     .fades = {.rawOut = {0.8f, 1}, .cookedIn = {0.5f, 1}, .cookedOut = Fades::never},
     .working = "deep fry_truck 1.mp3", .adding = addItem},
    Row{.kind = Kind::Holder, .picture = "T27N_Donut_Plate1.png",
     .places = {{DonutPlates, {798, 151}, 1, 14}, {DonutPlates + 1, {774, 238}, 0.9f, 13},
                {DonutPlates + 2, {755, 317}, 0.8f, 12}},
     .parts = {part(donutPlate, 2), food(donutPlate, 3, 4, fried).doing(grow(0.08f), jump(25, 0.24f)),
               food(donutPlate, 5, cream1).doing(grow(0.08f), jump(12, 0.2f)),
               food(donutPlate, 6, cream2).doing(grow(0.08f), jump(30, 0.25f))},
     .item = item::donutPlate,
     .recipes = {{fried, 506}, {fried | cream1, 507}, {fried | cream2, 508}, {fried | cream1 | cream2, 509}},
     .emptied = takePlate},
    source({RawDonuts, {985, 51}, 1, 2}, "T27N_Donut_Raw", 9, Fryers, {0.033f, 0.18f, 35, {2, 3, 4}}),
    topping({Cream1, {916, 169}, 1, 9}, "T27N_Donut_Cream1_", 5, item::cream1, DonutPlates,
            {.adds = cream1, .needs = fried}, addCream, {}, springs),
    topping({Cream2, {865, 294}, 1, 9}, "T27N_Donut_Cream2_", 3, item::cream2, DonutPlates,
            {.adds = cream2, .needs = fried}, addCream, {0.05f, 0.18f, 35}, springs),
}};

// Nothing cooks here: any of the three, in any order, make a dish.
const Line fruit = {510, {
    topping({Jelly, {253, 101}, 1, 11}, "T27N_Fruit_Jelly", 2, item::jelly, FruitPlate, {.adds = jelly}, addItem,
            {0.033f, 0.18f, 35}, squash()),
    topping({Pineapple, {167, 56}, 1, 12}, "T27N_Fruit_Pineapple", 5, item::pineapple, FruitPlate, {.adds = pineapple},
            addItem, {0.033f, 0.18f, 35}, squash()),
    topping({Grapes, {77, 116}, 1, 11}, "T27N_Fruit_Grapes", 2, item::grapes, FruitPlate, {.adds = grapes}, addItem,
            {0.033f, 0.18f, 35}, squash()),
    Row{.kind = Kind::Holder, .picture = "T27N_Fruit_Plate1.png", .places = {{FruitPlate, {188, 215}, 1, 10}},
     .parts = {served(2, 2, grapes, {0.65f, 0.7f}), served(3, 3, jelly, {0.25f, 0.5f}),
               served(4, 6, pineapple, {0.75f, 0.25f})},
     .recipes = {{jelly, 510}, {pineapple, 511}, {jelly | pineapple, 512}, {grapes, 513}, {grapes | pineapple, 514},
                 {grapes | jelly, 515}, {jelly | pineapple | grapes, 516}},
     .emptied = takePlate},
}};

// The tap groups keep each line's stations together, and a glass is taken by FirstReady. Waffles
// and Jelly are built with topping but are not among the highlights; the tutorials point at them
// instead. The jelly tutorial is written out by hand, as a wish and then the plate, because the
// fruit line has no cooker for lesson to use. Juice has no tutorial of its own and is served at
// the end of waffleLesson. A new station needs a line, a tap group and, for an extra, a highlight.
const Plan plan = {
    .music = "birthday playarea music_qv.mp3",
    .thrown = "dustbin throw.mp3",
    .lines = {&juice, &waffle, &donut, &fruit},
    .taps = {{{Glasses}, Taps::Takes::FirstReady},
             {{Strawberries, Makers, IceCream, Blueberries, WafflePlates, Waffles, RawTiki}},
             {{RawDonuts, Fryers, DonutPlates, Cream1, Cream2}},
             {{Pineapple, Jelly, Grapes, FruitPlate}}},
    .highlights = {Strawberries, IceCream, Blueberries, Cream1, Cream2, Pineapple, Grapes},
    .tutorials = {
        {.dish = 501, .steps = waffleLesson()},
        {.dish = 506, .steps = orderLit(
            lesson(RawDonuts, Fryers, DonutPlates, 1, "Customer wants a Donut. Let's get cooking!", 0.8f))},
        {.dish = 510, .steps = {
            wish(Jelly, 2, "Customer wants Jelly. Let's get cooking!", 0.8f),
            {.station = FruitPlate, .bubble = 2},
        }},
    },
};
}  // namespace babyshower
