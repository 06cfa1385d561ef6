/*
 * Holds the QV truck's stations as data: five lines of rows, the motions their parts need, and the
 * plan that joins them. In a row, .onto names the row that gets the food, .food tells which layer
 * is added and what must already be there, and a holder's .recipes turn the set of layers into a
 * dish. Motions that take a Cue scale their steps by its seconds, so they keep pace when an
 * upgrade shortens the cooking. The constants are built from top to bottom, so a motion or path
 * must stand above the line that uses it.
 */
#include "trucks/t22_qv/stations.h"

#include "engine/node.h"
#include "engine/random.h"
#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"

#include <cmath>
#include <numbers>

namespace qv {
namespace {
namespace item {
// These are the ids of the menu's items. They have their own namespace because names such as jug,
// fridge and kiwi are also picture patterns or layers. One id, sauces, serves both the red and the
// green sauce.
constexpr ItemId burgerPlate{0}, fridge{1}, chocoMaker{2}, mixture{3}, smoothieGlass{5}, fryer{7}, jug{9}, sauces{10},
    kiwi{12}, milk{15}, juicer{16}, grill{17};
}

// The %d is filled with a part's number, and two numbers give a range: part(jug, 26, 27) stands
// for pictures 26 and 27.
constexpr const char* jug = "T22N_RaspberryJug%d.png";
constexpr const char* slushMaker = "T22N_SlushMaker%d.png";
constexpr const char* fridge = "T22N_Fridge%d.png";
constexpr const char* fridgeBack = "T22N_FridgeBack%d.png";
constexpr const char* chocoMaker = "T22N_ChocoMaker%d.png";
constexpr const char* juicer = "T22N_OrangeMachine%d.png";
// A full name and not a pattern, since the pouring juice and the liquid are attached to this very
// picture by name.
constexpr const char* juicerGlass = "T22N_OMGlass1.png";
constexpr const char* grill = "T22N_Grill%d.png";
constexpr const char* burgerPlate = "T22N_BurgerPlate%d.png";
constexpr const char* fryer = "T22N_Fryer%d.png";

// Along this way the jug is swirled.
const std::vector<Vec2> jugsWay = {
    {273, 100}, {276, 100}, {276, 100}, {278, 100}, {279, 100}, {282, 100}, {283, 98}, {286, 95},
    {289, 93}, {294, 91}, {298, 89}, {299, 87}, {298, 83}, {298, 82}, {297, 80}, {295, 77},
    {293, 73}, {292, 73}, {288, 72}, {282, 70}, {276, 70}, {271, 70}, {268, 70}, {265, 71},
    {261, 73}, {259, 76}, {259, 80}, {259, 82}, {259, 85}, {262, 87}, {263, 87}, {264, 89},
    {265, 90}, {267, 92}, {268, 94}, {269, 96}, {270, 98}, {271, 99}, {272, 100}, {273, 100}};

// A raspberry is washed from wall to wall.
Motion slosh(const Cue& c) {
    const auto [x, y] = c.at;
    // The time for a stretch grows with its length, so berries move at a similar pace wherever
    // they lie. A berry at x = 50 takes 0.15 of the seconds to the right and 0.1 to the left. Its
    // x must not be below 30, or the time to the left turns negative; the smallest in use is 46.
    const float right = c.seconds * std::abs(80 - x) / 200, left = c.seconds * (x - 30) / 200;
    // The rounds run 5 above the berry's own height and end at x = 45, so the last move brings it
    // back to its place, ready for the next run.
    return seq(wait(0.1f * c.seconds),
               repeat(3, seq(moveTo({80, y + 5}, right), moveTo({x, y + 5}, right), moveTo({45, y}, left))),
               moveTo(c.at, 0.05f * c.seconds));
}

// Builds pictures 2 to 27 of the jug in order. Each of the 22 spots places one berry, with a
// jiggle at rest and slosh() at work; the other pictures have no spot.
std::vector<Part> inJug() {
    constexpr Vec2 spots[] = {{50, 24}, {79, 37}, {46, 75}, {83, 46}, {46, 75}, {82, 46}, {98, 19}, {50, 25},
                              {69, 20}, {48, 80}, {85, 43}, {97, 14}, {51, 24}, {68, 27}, {109, 39}, {54, 19},
                              {47, 50}, {83, 25}, {84, 31}, {58, 68}, {91, 88}, {110, 27}};
    std::vector<Part> parts = {part(jug, 2)};
    for (int number = 3; const Vec2 at : spots) {
        // Picture 5 is no berry, so it is put in without using up a spot: the third spot then goes
        // to picture 6, and the last one to picture 25. Adding or removing a spot shifts the
        // numbers of the berries after it.
        if (number == 5) parts.push_back(part(jug, number++));
        parts.push_back(part(jug, number++).movedBy(at).doing(jiggle(3, 0.15f)).atWork(slosh));
    }
    parts.push_back(part("RE_T20LemonadeBubble.plist").cutTo("T22N_RaspberryClip.png", {89, 61}).movedBy({7, -54}));
    parts.push_back(part(jug, 26, 27));
    return parts;
}

// Lumps of ice are thrown about.
Motion rattle() {
    // The random height and turn are drawn inside the call, so each toss differs; drawn outside,
    // they would be fixed when the motion is built. The jump ends at the lump's origin, so lumps
    // do not wander off.
    const auto toss = [](Node& lump) {
        lump.run(both(jumpTo({}, randomBetween(4, 8), 0.09f), rotateTo(randomBetween(-3, 3), 0.09f)));
    };
    // The wait equals the length of a toss, so one ends before the next begins.
    return forever(seq(callWith(toss), wait(0.09f)));
}

// The slush starts unseen and slightly shrunk. After a tenth of the time it grows to full size by
// 0.8 and is fully visible by 0.95, just before the machine is done.
Motion slushRises(const Cue& c) {
    return seq(faded(0), sized(0.95f, 0.8f), wait(0.1f * c.seconds),
               both(fadeIn(0.85f * c.seconds), scaleTo(1, 0.7f * c.seconds)));
}

// Moves between two parts of the cooking time.
Act glide(Vec2 to, float from, float until) {
    // The move lasts for the share between from and until: glide({}, 0.1f, 0.8f) in a cooking of 6
    // seconds starts after 0.6 and takes 4.2.
    return later(from, [=](const Cue& c) { return moveTo(to, (until - from) * c.seconds); });
}

// Keeps the picture inside the outline of the pot's inside, which serves as the stencil. It begins
// 18 too low, so a glide to {} makes the melted chocolate rise to its level.
Part melted(Part picture) { return picture.cutTo("T22N_ChocoMaker2.png", {69, 79}, 0.1f).movedBy({0, -18}); }

// A bar begins 23 above its place and sinks to -50 as it melts, while the clip picture takes away
// what would show through the pot. The empty and raw bars are both made here, so they start from
// the same spot.
Part bar(int number, Seen seen) {
    return part(chocoMaker, number, seen).cutOut("T22N_PieceClip.png", {75, 53}, 0.1f).movedBy({0, 23});
}

// Six full turns in the whole cooking time. crankHandle() makes six rounds too, and the numbers
// must agree or the handle leaves its crank.
Motion crank(const Cue& c) { return rotateBy(6 * 360, c.seconds); }

// Leads the handle round a circle of radius 50 about {40, 34}. Steps of ten degrees from 360 down
// to 0 give 37 points; the first and the last are both {90, 34}, so the six rounds join without a
// jump.
Motion crankHandle(const Cue& c) {
    std::vector<Vec2> circle;
    for (int degrees = 360; degrees >= 0; degrees -= 10) {
        // cos() and sin() work in radians: 90 degrees become about 1.57.
        const float angle = static_cast<float>(degrees) * std::numbers::pi_v<float> / 180;
        circle.push_back({40 + 50 * std::cos(angle), 34 + 50 * std::sin(angle)});
    }
    return repeat(6, splineTo(circle, c.seconds / 6, 1));
}

// Four oranges drop one after another, each in 0.08 of the time, so the last is gone after about a
// third of it. One picture plays them all, which is why its place, size and visibility are set
// anew in each round.
Motion orangesFall(const Cue& c) {
    return repeat(4, seq(place({18, 220}), sized(1, 1), show(),
                         both(moveTo({36, 158}, 0.08f * c.seconds), scaleTo(0.7f, 0.04f * c.seconds)), hide()));
}

// One act for the grill's raw and cooked patties and for the juicer, so a change here is seen at
// both stations.
const Act tremble = quiver(0.992f, 0.1f, 0.2f);

// For what lies with the patty. Fries use it with a range of pictures, the sauces with a single
// one, given as both first and last.
Part onBurger(int first, int last, Layer layer, Vec2 anchor) {
    return food(burgerPlate, first, last, layer).around(anchor).doing(grow(0.08f), jump(30, 0.15f));
}

// Neighbouring calls share a number: inTray(0) passes 0 and 1, inTray(1) passes 1 and 2.
Part inTray(int number) {
    return stocked("T22N_FFStorage%d.png", number, number + 1, 0.1f).centred().doing(grow(0.06f), jump(20, 0.2f));
}

// Leaves the form of the step at its default, unlike watch(), which only waits at the station. The
// smoothie tutorial pairs them: watch the fridge until it is done, then tap it.
Step tap(int station) { return {.station = station, .circle = 0.7f}; }

Step watch(int station) { return {.form = Step::Form::Wait, .station = station, .circle = 0.7f}; }
}  // namespace

// The jug starts by a tap and fills every glass it can reach, even if none has room when it
// starts. Its swirl follows jugsWay, whose first and last points are equal, so the jug ends where
// it began. Kiwi needs mocktail, so a glass with kiwi alone cannot come about and has no recipe.
const Line raspberry = {.dish = 507, .rows = {
    Row{.kind = Kind::Machine, .picture = "T22N_RaspberryJug1.png", .places = {{Jug, {273, 68}, 1, 14, {287, 55}}},
     .parts = inJug(), .item = item::jug, .onto = MocktailGlasses, .food = {{.adds = mocktail}}, .reach = Reach::Every,
     .landing = {wobble(0.1f)}, .apart = 0.05f, .start = Start::ByTap, .needsRoom = false, .shakes = {swirl(jugsWay)}},
    Row{.kind = Kind::Holder, .picture = "T22N_RaspberryGlass1.png",
     .places = {{MocktailGlasses, {217, 126}, 1, 10}, {MocktailGlasses + 1, {311, 160}, 1, 9},
                {MocktailGlasses + 2, {251, 222}, 1, 8}},
     .parts = {food("T22N_RaspberryGlass%d.png", 2, 9, mocktail).around({0.6f, 0.3f})
                   .doing(grow(0.08f), jump(10, 0.2f)),
               food("T22N_RaspberryGlass%d.png", 10, kiwi).around({0.25f, 0.7f}).doing(rock(10)),
               food("T22N_RaspberryGlass%d.png", 11, mocktail).around({0.6f, 0.3f}).doing(grow(0.08f), jump(10, 0.2f))},
     .anchor = {0.6f, 0.2f}, .item = item::jug, .recipes = {{mocktail, 507}, {mocktail | kiwi, 508}},
     .emptied = "juice glass pick_vizi vevav.mp3"},
    topping({Kiwi, {331, 313}, 1, 5}, "T22N_Kiwi", 7, item::kiwi, MocktailGlasses, {.adds = kiwi, .needs = mocktail},
            "extra item add_tamber louxin.mp3", {0.005f, 0.18f, 35, {5}}),
}, .under = {decor("T22N_RaspberryTable.png", {295, -17}, 13)}};

// Values are given by position here: the dish, then the rows. Machine and glasses both belong to
// item::mixture, so one upgrade counts for the two. The rising slush has its pivot on its lower
// edge, so that it grows upwards from the bottom of the jar.
const Line slush = {502, {
    Row{.kind = Kind::Machine, .picture = "T22N_SlushMaker1.png",
     .places = {{SlushMaker, {1080, 17}, 1, 15, {1089, 144}}},
     .parts = {part(slushMaker, 2), part(slushMaker, 3, 15).atWork(rattle()),
               part(slushMaker, 18, Seen::Working).movedBy({44, 185}).around({0.3f, 0}).doing(slushRises),
               part(slushMaker, 16, 17)},
     .item = item::mixture, .onto = SlushGlasses, .food = {{.adds = slushIce}}, .reach = Reach::Every,
     .landing = {wobble(0.1f)}, .shakes = {throb(1.01f, 0.97f, 0.04f)}, .working = "mixer run_qv truck.mp3"},
    Row{.kind = Kind::Holder, .picture = "T22N_SlushGlass1.png",
     .places = {{SlushGlasses, {1018, 187}, 1, 5}, {SlushGlasses + 1, {977, 264}, 0.9f, 4},
                {SlushGlasses + 2, {938, 333}, 0.8f, 3}},
     .parts = {food("T22N_SlushGlass%d.png", 2, 13, slushIce).doing(grow(0.08f), jump(20, 0.2f))},
     .item = item::mixture, .recipes = {{slushIce, 502}}, .throwable = false,
     .emptied = "juice glass pick_qv truck.mp3"},
}};

// Milk that stays in the fridge for too long is spoilt as other food burns.
const Line smoothie = {.dish = 501, .rows = {
    Row{.kind = Kind::Cooker, .picture = "T22N_Fridge0.png",
     .places = {{Fridge, {888, 170}, 1, 4, {833, 172}}, {Fridge + 1, {858, 246}, 0.9f, 3, {805, 249, 0.9f}},
                {Fridge + 2, {832, 317}, 0.8f, 2, {782, 321, 0.8f}}},
     .parts = {steam("RE_T22SmoothieSmoke.plist", {35, 49}),
               part(fridge, 1, Seen::Filled).around({0.5f, 0.1f}).doing(pop(0.08f)),
               part(fridge, 2, Seen::Raw).around({0.5f, 0.1f}).doing(pop(0.08f)), part(fridge, 3, Seen::Cooked),
               part(fridge, 4, Seen::Burnt), part(fridge, 5, Seen::Filled).around({0.5f, 0.1f}).doing(pop(0.08f)),
               part(fridge, 6, Seen::Burnt), steam("RE_T22SmoothieSmoke.plist", {37, 24}),
               part("T22N_FridgeLock.png", Seen::Locked).only(1).inKitchen({861, 250}, 9),
               part("T22N_FridgeLock.png", Seen::Locked).only(2).inKitchen({832, 320}, 8).scaled(0.9f)},
     .item = item::fridge, .onto = SmoothieGlasses, .food = {{.adds = milk}},
     .landing = {pop(0.1f), leap()},
     .burns = true, .fades = {.rawOut = Fades::never, .cookedOut = Fades::never},
     .working = "oven run_left side_lvl 8.mp3", .adding = "extra item add_tamber louxin.mp3"},
    Row{.kind = Kind::Holder, .picture = "T22N_SmoothieGlass1.png",
     .places = {{SmoothieGlasses, {755, 172}, 1, 12}, {SmoothieGlasses + 1, {735, 262}, 0.9f, 11},
                {SmoothieGlasses + 2, {716, 344}, 0.8f, 10}},
     .parts = {part("T22N_SmoothieGlass%d.png", 2), food("T22N_SmoothieGlass%d.png", 3, milk),
               food("T22N_SmoothieGlass%d.png", 4, chocolate).around({0.5f, 0.6f}).doing(grow(0.16f)),
               part("T22N_SmoothieGlass%d.png", 5)},
     .item = item::smoothieGlass, .recipes = {{milk | chocolate, 501}}, .emptied = "wn glass pick_qv truck.mp3"},
    source({Milk, {930, 71}, 1, 14}, "T22N_Milk", 2, Fridge, {}, item::milk),
    Row{.kind = Kind::Cooker, .picture = "T22N_ChocoMaker1.png", .places = {{ChocoMaker, {770, 59}, 1, 16, {717, 63}}},
     .parts = {melted(part(chocoMaker, 2, Seen::Empty)),
               melted(frames("T22N_ChocoFrm%d.png", 11, 0.1f, Seen::Cooked)).doing(glide({}, 0.1f, 0.8f)),
               bar(3, Seen::Empty), bar(4, Seen::Empty),
               bar(3, Seen::Raw).doing(sway(3, 0, 0.15f), glide({10, -50}, 0.05f, 0.8f)),
               bar(4, Seen::Raw).doing(sway(-2, 0, 0.12f), glide({-10, -50}, 0.05f, 0.8f)),
               part(chocoMaker, 5, Seen::Burnt).movedBy({14, 27}),
               part("CMNSteam.plist", Seen::Working).pinnedAt({69, 49}), smoke("CMNBurn.plist", {69, 49}),
               part(chocoMaker, 6)},
     .item = item::chocoMaker, .onto = SmoothieGlasses, .food = {{.adds = chocolate, .needs = milk}},
     .reach = Reach::AsManyAsPlaces, .start = Start::ByTap, .burns = true, .halfTimeToLearn = true,
     .fades = {.rawOut = Fades::never, .cookedIn = {0, 0}, .cookedOut = Fades::never},
     .working = "noodles boil_7_new year party.mp3", .adding = "cream add_tamber louxin.mp3"},
}, .under = {
    decor(fridgeBack, 1, 2, {845, 176}, 2), decor(fridgeBack, 3, 5, {845, 176}, 3),
    decor(fridgeBack, 6, 8, {845, 176}, 4),
    decor(fridgeBack, 9, 10, {845, 176}, 5), decor("T22N_BaseUP.png", {761, 223}, 5),
    decor("T22N_MilkTable.png", {911, -18}, 13), decor("T22N_ChocoStove.png", {685, -7}, 15),
}};

// Parts are nested by name: the liquid lies on the juicer's glass and the animated surface on the
// liquid, so the surface rises with it. The liquid is hidden at first, shown after a tenth of the
// time, and glides from 36 below up to its level by the end. Upper part, pipe and handle stand in
// the kitchen at height 18, in front of the glass at 15.
const Line orangeJuice = {.dish = 509, .rows = {
    Row{.kind = Kind::Machine, .picture = "T22N_OrangeMachine1.png", .places = {{Juicer, {85, -22}, 1, 15, {86, 95}}},
     .parts = {part(juicer, 2, 3), part(juicer, 6), part(juicer, 7, Seen::Working).doing(orangesFall), part(juicer, 8),
               part(juicerGlass).inKitchen({105, 63}, 15),
               part("RE_T22OrangeJuicePour.plist", Seen::Working).on(juicerGlass).pinnedAt({116, 125})
                   .doing(hide(), later(0.1f, show())),
               part("T22N_OMGlassLiq.png", Seen::Working).on(juicerGlass).cutTo("T22N_OMGlassLiq.png", {165, 86})
                   .movedBy({14, -36}).doing(hide(), later(0.1f, show()), glide({}, 0.1f, 1)),
               frames("T22N_OLiquidFrm%d.png", 16, 0.05f, Seen::Working).on("T22N_OMGlassLiq.png").pinnedAt({27, 51}),
               part("T22N_OMGlass%d.png", 2, 3).on(juicerGlass).centred(),
               part("T22N_OrangeMachineUpPart.png", Seen::Working).inKitchen({85, -22}, 18).around({0.4f, 0.1f})
                   .fromTheStart().atWork(tremble),
               part("T22N_Pipe.png").inKitchen({41, 37}, 18).around({0.09f, 0.6f}).atWork(crank),
               part("T22N_PipeTop.png").inKitchen({89, 33}, 18).around({0.65f, 0.78f}).atWork(crankHandle)},
     .anchor = {0.4f, 0.1f}, .item = item::juicer, .onto = OrangeGlasses, .food = {{.adds = juice}},
     .reach = Reach::Every, .landing = {wobble(0.1f)}, .apart = 0.05f, .start = Start::ByTap, .needsRoom = false,
     .halfTimeToLearn = true, .shakes = {tremble, sounding("juice pour_vizi vevav.mp3", 0.08f)},
     .working = "mixer run_ZQD.mp3"},
    Row{.kind = Kind::Holder, .picture = "T22N_OrangeGlass1.png",
     .places = {{OrangeGlasses, {121, 165}, 1, 9}, {OrangeGlasses + 1, {164, 247}, 0.93f, 8},
                {OrangeGlasses + 2, {203, 320}, 0.88f, 7}},
     .parts = {food("T22N_OrangeGlass%d.png", 2, 5, juice).around({0.6f, 0.1f}).doing(grow(0.08f), jump(10, 0.2f))},
     .anchor = {0.65f, 0.25f}, .item = item::juicer, .recipes = {{juice, 509}}, .throwable = false,
     .emptied = "vd glass pick_qv truck.mp3"},
}, .under = {decor("T22N_OrangeTable.png", {135, -13}, 8)}};

// Fries take two steps: the fryer delivers to the Fries row, and that row serves the plates. Fries
// need a patty, and a sauce needs patty and fries and the absence of the other sauce. That leaves
// exactly the four sets in the recipes: a plate with patty, fries and red sauce is dish 505 and
// takes no green sauce. A change to these rules therefore calls for a change to the recipes.
const Line burger = {503, {
    Row{.kind = Kind::Cooker, .picture = "T22N_Grill1.png", .places = {{Grill, {607, 47}, 1, 15, {552, 66}}},
     .parts = {part(grill, 2), part(grill, 3).doing(glow(140, 255, 0.25f)), part("RE_T22GrillFire.plist").centred(),
               part(grill, 4),
               part(grill, 5, Seen::Raw).doing(tremble), part(grill, 6, Seen::Cooked).doing(tremble),
               part(grill, 7, Seen::Burnt), steam("CMNSteam.plist", {73, 66}), smoke("CMNBurn.plist", {73, 66})},
     .item = item::grill, .onto = BurgerPlates, .food = {{.adds = patty}}, .reach = Reach::AsManyAsPlaces,
     .start = Start::ByTap, .burns = true, .halfTimeToLearn = true, .fades = {.cookedOut = Fades::never},
     .working = "bbq fire_truck 13.mp3", .adding = "extra item add_tamber louxin.mp3"},
    Row{.kind = Kind::Holder, .picture = "T22N_BurgerPlate1.png",
     .places = {{BurgerPlates, {597, 167}, 1, 16}, {BurgerPlates + 1, {595, 257}, 0.9f, 15},
                {BurgerPlates + 2, {592, 335}, 0.8f, 14}},
     .parts = {onBurger(2, 12, fries, {0.7f, 0.3f}),
               food(burgerPlate, 13, 16, patty).doing(then(grow(0.08f), jump(30, 0.12f))),
               onBurger(17, 17, greenSauce, {0.6f, 0.15f}), onBurger(18, 18, redSauce, {0.6f, 0.15f})},
     .item = item::burgerPlate,
     .recipes = {{patty, 503}, {patty | fries, 504}, {patty | fries | redSauce, 505},
                 {patty | fries | greenSauce, 506}},
     .emptied = "donut plate pick_truck 1.mp3"},
    Row{.kind = Kind::Machine, .picture = "T22N_Fryer1.png", .places = {{Fryer, {428, 56}, 1, 15, {383, 106}}},
     .parts = {part(fryer, 2), frames("T22N_FFOilFrm%d.png", 11, 0.1f).movedBy({10, 39}),
               part(fryer, 4, 14, Seen::Raw).doing(jiggle(1, 0.09f, 3)),
               part(fryer, 15, 25, Seen::Cooked).doing(jiggle(1, 0.09f, 3)),
               part(fryer, 26, Seen::Working).doing(fading(0, 0.1f, 0.6f)),
               part("DHOilBubbleConti.plist").cutTo("T22N_FryerClip.png", {62, 100}),
               part("DHOilBubbleStart.plist", Seen::Working).cutTo("T22N_FryerClip.png", {62, 100})
                   .doing(later(0.1f, stopEmitting())),
               steam("CMNSteam.plist", {63, 95}), part(fryer, 27, 29)},
     .item = item::fryer, .onto = Fries, .landing = {wobble(0.1f)}, .start = Start::ByTap, .needsRoom = false,
     .halfTimeToLearn = true, .working = "deep fry_birthday.mp3"},
    Row{.kind = Kind::Topping, .picture = "T22N_FFPlate.png", .places = {{Fries, {438, 166}, 1, 12}},
     .parts = {inTray(0), inTray(1), inTray(2), part("T22N_FFPlate2.png").centred()},
     .item = item::fryer, .onto = BurgerPlates, .food = {{.adds = fries, .needs = patty}}, .stock = Stock::Delivered,
     .hop = {0.1f, 0.2f, 30}, .adding = "extra item add_tamber louxin.mp3", .emptied = "pick 6_tamber louxin.mp3"},
    topping({RedSauce, {447, 258}, 1, 8}, "T22N_RedSauce", 5, item::sauces, BurgerPlates,
            {.adds = redSauce, .needs = patty | fries, .without = greenSauce}, "cream add_tamber louxin.mp3",
            {0.025f, 0.18f, 35}),
    topping({GreenSauce, {454, 335}, 1, 7}, "T22N_GreenSauce", 5, item::sauces, BurgerPlates,
            {.adds = greenSauce, .needs = patty | fries, .without = redSauce}, "cream add_tamber louxin.mp3"),
}};

// Slush glasses have a tap group of their own that takes the first one ready; SlushMaker is in
// neither group, as it is the one machine here without a start by tap. In the smoothie tutorial
// the chocolate maker is tapped twice, once to start it and once to pour. The burger and juice
// lessons name their station as both source and cooker for the same reason: it is started by a tap
// and has no tray before it.
const Plan plan = {
    .music = "playarea music_qv.mp3",
    .lines = {&raspberry, &slush, &smoothie, &orangeJuice, &burger},
    .taps = {{{SlushGlasses}, Taps::Takes::FirstReady},
             {{Jug, MocktailGlasses, Kiwi, Juicer, OrangeGlasses, Milk, Fridge, SmoothieGlasses, ChocoMaker,
               BurgerPlates, Fryer, Fries, RedSauce, GreenSauce, Grill}}},
    .highlights = {Kiwi, Jug, Fryer, RedSauce, GreenSauce},
    .tutorials = {
        {.dish = 501, .steps = {wish(Milk, 2, "Customer wants a Smoothie. Let's get cooking!", 0.7f), watch(Fridge),
                                tap(Fridge), tap(ChocoMaker), watch(ChocoMaker), tap(ChocoMaker), tap(SmoothieGlasses),
                                wish(SlushGlasses, 3, "Customer wants a Ice Slush!", 0.7f)}},
        {.dish = 503, .steps =
            lesson(Grill, Grill, BurgerPlates, 1, "Customer wants a Burger. Let's get cooking!", 0.8f)},
        {.dish = 509, .steps = focused(machineLesson(Juicer, Juicer, OrangeGlasses, 1,
                                                     "Customer wants a Ornage Juice. Let's get cooking!", 0.8f),
                                       {{Juicer, {0, 35}}, {OrangeGlasses, {0, 15}}})},
    },
};
}  // namespace qv
