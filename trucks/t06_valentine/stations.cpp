/*
 * Describes the truck's kitchen as data: a Line lists rows with their places, pictures, motions
 * and recipes, and plan gathers the lines with taps and tutorials. Food travels as layer bits: a
 * source feeds a cooker, the cooker puts its layer onto a plate, toppings add theirs, and the sum
 * on the plate selects the dish. Motions that take a Cue are built later, when they are played,
 * and stretch with its seconds. The lines themselves are built once at static initialisation, so
 * work that needs a picture's size belongs inside such a motion.
 */
#include "trucks/t06_valentine/stations.h"

#include "engine/engine.h"
#include "foundation/effects/motions.h"
#include "foundation/effects/popup_effects.h"
#include "foundation/windows/ms_sprite.h"
#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"
#include "trucks/kitchen/scenery.h"

namespace valentine {
namespace {
namespace item {
// The namespace keeps these ids apart from the layers sauce and gems and from the picture patterns
// pancakePlate, donutPlate and oven, which bear the same names. The pan's id is panItem in
// stations.h, since the scene needs it too.
constexpr ItemId fryer{1}, juiceMaker{2}, pancakePlate{3}, donutPlate{4}, sauce{7}, gems{10}, oven{11}, blueberry{12},
    chocoMaker{14};
}

constexpr const char* juicer = "T6NJCMachine%d.png";
constexpr const char* pan = "VL_PC_Pan%d.png";
constexpr const char* pancakePlate = "VL_PC_Plate%d.png";
constexpr const char* oven = "T6N_MeatOven%d.png";
constexpr const char* frying = "T6NFryItem%d.png";
constexpr const char* donutPlate = "T6NDnPlate%d.png";
constexpr const char* stove = "T6NDNChocoStove%d.png";

// The juice stays invisible for half the run, reaches full size at 0.8 of it and is fully opaque
// only at the end. In a run of 10 seconds that is at 5, 8 and 10 seconds.
Motion juiceRises(const Cue& c) {
    return seq(faded(0), sized(0.5f, 0.5f), wait(0.5f * c.seconds),
               both(scaleTo(1, 0.3f * c.seconds), fadeIn(0.5f * c.seconds)));
}

// The moves are relative, so a loop made of them must add up to nothing or the part wanders off.
// The resting ladle's four do: x is -20 - 20 + 50 - 10 and y is -10 + 20 - 10 + 0, in a round of 8
// seconds.
Motion drift(Vec2 way, float degrees) { return both(moveBy(way, 2), rotateTo(degrees, 2)); }

// Where the batter is poured, in parts of the pan.
constexpr Vec2 puddles[] = {{0.72f, 0.58f}, {0.4f, 0.55f}, {0.5f, 0.8f}};

// Turns a share of the pan into a point: in a pan 200 wide and 100 high the first puddle lies at
// 144, 58. The size is read from the picture, so call this from within a motion and not while the
// lines are being built.
Vec2 inPan(Vec2 share) {
    const Size size = getSpriteFrame("VL_PC_Pan1.png").size;
    return {size.width * share.x, size.height * share.y};
}

// Three pours and the two ways between them take 3/6 + 2 x 0.05 = 0.6 of the cooking time, and
// then the ladle is hidden. With 6 seconds, a pour lasts 1 second, a way 0.3, and the ladle is
// gone at 3.6.
Motion ladlePours(const Cue& c) {
    const auto over = [](Vec2 puddle) { return inPan(puddle) + Vec2{-20, 20}; };
    const Picture level = getSpriteFrame("VL_PC_Pan7.png");
    // The level picture comes first and last, so that the ladle is level whenever it travels. All
    // four frames share the time of one pour.
    const Motion tip = play({{level, getSpriteFrame("VL_PC_Pan7_2.png"), getSpriteFrame("VL_PC_Pan7_3.png"), level},
                             getAdjustedFrameDuration(4, pouring * c.seconds)});
    const float way = toNextPuddle * c.seconds;
    return seq(place(over(puddles[0])), tip, moveTo(over(puddles[1]), way), tip, moveTo(over(puddles[2]), way), tip,
               hide());
}

// Keeps the same two lengths as ladlePours, so the batter shows just while the ladle tips. A
// change of rhythm in one of them alone puts the stream out of step.
Motion batterRuns(const Cue& c) {
    return repeat(3, seq(show(), wait(pouring * c.seconds), hide(), wait(toNextPuddle * c.seconds)));
}

// Each puddle spreads, steams and sets; then the three are one pancake.
std::vector<Part> panParts() {
    std::vector<Part> parts;
    // Collected apart and appended after the loop, so that the cooked and burnt pancake, the ladle
    // and the smoke come after all three puddles. The stream is attached to the ladle's picture
    // and so travels with it.
    std::vector<Part> above = {part(pan, 5, Seen::Cooked), part(pan, 6, Seen::Burnt),
                               part(pan, 7, Seen::Working).doing(ladlePours),
                               part("VL_PC_PanSpoonPour.png", Seen::Working).on("VL_PC_Pan7.png").pinnedAt({25, 17})
                                   .around({0.5f, 1}).doing(batterRuns)};
    for (int k = 0; k < 3; ++k) {
        // In shares of the cooking time the puddles begin at 0, 0.217 and 0.433. The last is
        // poured out at 0.6 and set at 0.7, just when cookedIn in the pan row lets the cooked
        // picture appear, so a change to pouring or toNextPuddle has to be matched there.
        const float begins = static_cast<float>(k) * (pouring + toNextPuddle);
        const std::string puddle = numbered("VL_PC_Pan", k + 2);
        const Act spreads = [](const Cue& c) {
            return seq(show(), sized(0.7f, 0.7f), scaleTo(1, pouring * c.seconds));
        };
        const Act sets = [](const Cue& c) { return fadeIn(0.1f * c.seconds); };
        // An Act and not a fixed place, because inPan asks for the picture's size, and that has to
        // wait until the motion is played. It takes k by value, since it outlives the loop.
        const Act atPuddle = [k](const Cue&) { return place(inPan(puddles[k])); };
        // Hidden until its turn, then it spreads from the very point where the batter lands, for
        // as long as the pour lasts.
        parts.push_back(part(puddle, Seen::Filled).around(puddles[k]).doing(hide(), later(begins, spreads)));
        parts.push_back(part("VL_PC_Pan%d_2.png", k + 2, Seen::Filled).on(puddle).centred()
                            .doing(faded(0), later(begins + pouring, sets)));
        parts.push_back(part("VLPanSteamOnce.plist", Seen::Filled).on(puddle).atZ(2)
                            .doing(atPuddle, emitsFrom(begins)));
        above.push_back(smoke("VLPanSteamBurn.plist", {}).on("VL_PC_Pan6.png").doing(atPuddle));
    }
    parts.insert(parts.end(), above.begin(), above.end());
    return parts;
}

// The delay lets the pancakes of one stack appear one after another: the plate row passes 0, 0.05,
// 0.1 and 0.15.
Part stacked(int number, float delay) { return food(pancakePlate, number, stack).late(delay).doing(pop(0.1f)); }

// Needs no delay, as sauce and berries are added to a stack that already lies on the plate.
Part dripping(int number, Layers layer) { return food(pancakePlate, number, layer).doing(pop(0.3f)); }

// Both pancake toppings are made here, so both carry the condition that a stack must be on the
// plate first. Centring the first part takes for granted that topping() returns at least one.
Row pancakeTopping(Place at, const std::string& name, ItemId upgrade, Layers adds, const char* sound) {
    Row bowl = topping(std::move(at), name, 2, upgrade, PancakePlates, {.adds = adds, .needs = stack}, sound);
    bowl.parts.front() = bowl.parts.front().centred();
    return bowl;
}

Motion bobInOil(const Cue& c) { return both(throb(0.96f, 0.96f, 0.2f)(c), jiggle(0, 0.2f, 2)(c)); }

// For the raw donut only: it goes in tilted by 25 degrees and rights itself in 0.1 seconds. The
// cooked one just bobs on, and the burnt one lies still.
Motion slipIntoOil(const Cue& c) { return seq(rotateTo(25, 0), rotateTo(0, 0.1f), bobInOil(c)); }

// The three fryers are drawn in perspective, so everything lies a little differently in each.
std::vector<Part> fryerParts() {
    // One entry for each fryer, in the order of the places in the fryer row, because only(k) ties
    // parts to a fryer by its index. A further fryer needs an entry here, or it gets neither oil
    // nor donut.
    const struct {
        Vec2 oil;
        float oilScale;
        Vec2 donut, bubbles;
    } fryers[] = {{{8, 0}, 1, {33, 6}, {68, 25}}, {{3, -2}, 0.88f, {28, 4}, {68, 25}},
                  {{-8, -4}, 0.78f, {20, 0}, {58, 26}}};
    std::vector<Part> parts = {steam("DHCommonSteam.plist", {68, 19}, 0.8f).atZ(5),
                               smoke("DHCommonSteamBurn.plist", {68, 19}, 0.8f).atZ(5)};
    for (int k = 0; const auto& fryer : fryers) {
        // The scale shrinks from fryer to fryer: 0.7, 0.63, 0.56. The lambda refers to the current
        // fryer and k, so it must not be kept beyond this turn of the loop.
        const auto bubbles = [&](const char* file, Seen seen) {
            return part(file, seen).pinnedAt(fryer.bubbles).scaled(0.7f - 0.07f * static_cast<float>(k)).atZ(5);
        };
        // The fast bubbles stop coming at half the cooking time, while the slow ones have no such
        // end.
        for (const Part& one : {frames("T6NFryoil%d.png", 9, 0.1f).movedBy(fryer.oil).scaled(fryer.oilScale),
                                part(frying, 2, Seen::Raw).movedBy(fryer.donut).doing(slipIntoOil),
                                part(frying, 3, Seen::Cooked).movedBy(fryer.donut).doing(bobInOil),
                                part(frying, 4, Seen::Burnt).movedBy(fryer.donut),
                                bubbles("PPFryerBubbleSlow.plist", Seen::Filled).doing(rotateTo(10, 0)),
                                bubbles("PPFryerBubbleFast.plist", Seen::Working)
                                    .doing(rotateTo(10, 0), later(0.5f, stopEmitting()))})
            parts.push_back(one.only(k));
        ++k;
    }
    return parts;
}

Motion melt(const Cue& c) {
    return seq(play(pictures().animation(meltingPictures, 1, meltingFrames,
                                         getAdjustedFrameDuration(meltingFrames, 0.8f * c.seconds))),
               repeat(5, play(pictures().animation(bubblingPictures, 1, bubblingFrames, 0.1f))));
}

// The three ways add up to nothing (x -20 + 10 + 10, y 10 + 10 - 20), so the spoon is back where
// it began after each round, which takes 0.6 of the run.
Motion stir(const Cue& c) {
    const float way = 0.2f * c.seconds;
    return forever(seq(moveBy({-20, 10}, way), moveBy({10, 10}, way), moveBy({10, -20}, way)));
}

// Picture 1 is the tray itself, so the numbers are shifted by one: cup(3) shows T6NDNChoco4.png.
Part cup(int count) {
    return stocked("T6NDNChoco%d.png", count + 1, count, 0).late(0.05f).doing(drop(30, 0.15f));
}

// chocoLesson() builds on these steps, so a change here alters both tutorials.
std::vector<Step> donutLesson(const char* says) {
    return focused(lesson(Dough, Fryers, DonutPlates, 3, says, 0.8f), {{Fryers, {}, 0.7f}});
}

// Before the donut is served, chocolate is melted for it.
std::vector<Step> chocoLesson() {
    const char* const says = "Customer wants a Choco Donut. Let's get cooking!";
    // The fryers are missing from this list because donutLesson() has already focused them.
    return focused(withStock(donutLesson(says), ChocoMaker, ChocoStorage),
                   {{Dough, {0, 30}}, {ChocoMaker, {-10, 10}}, {ChocoStorage, {}, 0.9f}});
}
}  // namespace

// Machine and glasses name the same item, so they go by the same upgrade. The machine is not
// marked Start::ByTap, unlike the oven and the chocolate stove.
const Line juice = {.dish = 505, .rows = {
    Row{.kind = Kind::Machine, .picture = "T6NJCMachine1.png", .places = {{JuiceMaker, {66, 96}, 1, 10, {100, 91}}},
     .parts = {frames("T6NJCFrame%d.png", 12, 0.1f, Seen::Working).movedBy({27, 95}),
               part(juicer, 3, Seen::Working).around({0.6f, 0.5f}).doing(juiceRises), part(juicer, 4, 5)},
     .anchor = {0.55f, 0.45f}, .item = item::juiceMaker, .onto = Glasses, .food = {{.adds = drink}},
     .reach = Reach::Every,
     .landing = {leap()}, .shakes = {seq(squash(), forever(seq(scaleTo(0.97f, 0.1f), scaleTo(1, 0.1f))))},
     .working = "mixer run_ZQD.mp3"},
    Row{.kind = Kind::Holder, .picture = "T6NJCGlass1.png",
     .places = {{Glasses, {110, 135}, 1, 9}, {Glasses + 1, {149, 205}, 0.98f, 8}, {Glasses + 2, {190, 269}, 0.95f, 7}},
     .parts = {food("T6NJCGlass%d.png", 2, drink), part("T6NJCGlass3.png")},
     .anchor = {0.5f, 0}, .item = item::juiceMaker, .recipes = {{drink, 505}}, .throwable = false,
     .hiddenWhenEmpty = true, .emptied = "juice glass pick_vizi vevav.mp3"},
}, .over = {decor("T6NJCMachineDeco.png", {90, 51}, 11)}};

// The recipes are sums of layer bits: stack 2, sauce 4 and berries 8 give 2, 6, 10 and 14 for
// dishes 501 to 504. Each mix with a stack in it has its entry, and the toppings ask for the
// stack, so a new topping here means new recipes too. The cooked pancake never fades out; the
// burnt one fades in over it.
const Line pancake = {501, {
    pancakeTopping({Sauce, {801, 41}, 1, 9}, "T6N_Jam", item::sauce, sauce, "cream add_ZQD.mp3"),
    pancakeTopping({Blueberries, {903, 53}, 1, 10}, "T6N_BlueBerry", item::blueberry, berries, "topping add_ZQD.mp3"),
    Row{.kind = Kind::Source, .picture = "T6N_Kheru1.png", .places = {{Batter, {1052, 61}, 1, 11}},
     .parts = {part("T6N_Kheru%d.png", 2, 3).centred(),
               part("T6N_Kheru4.png").centred()
                   .doing(forever(seq(drift({-20, -10}, -10), drift({-20, 20}, 0), drift({50, -10}, 10),
                                      drift({-10, 0}, 0))))},
     .feeds = Pans},
    Row{.kind = Kind::Cooker, .picture = "VL_PC_Pan1.png",
     .places = {{Pans, {919, 162}, 1, 10, {982, 231}}, {Pans + 1, {881, 248}, 0.84f, 9, {943, 301}},
                {Pans + 2, {845, 318}, 0.75f, 8, {908, 368}}},
     .parts = panParts(), .item = panItem, .onto = PancakePlates, .food = {{.adds = stack}}, .burns = true,
     .thrownWhole = true,
     .fades = {.cookedIn = {0.7f, 1}, .cookedOut = Fades::never, .burntIn = {0, 1}}, .adding = "extra item add.mp3"},
    Row{.kind = Kind::Holder, .picture = "VL_PC_Plate1.png",
     .places = {{PancakePlates, {793, 137}, 1, 5}, {PancakePlates + 1, {769, 225}, 0.9f, 4},
                {PancakePlates + 2, {747, 306}, 0.8f, 3}},
     .parts = {part(pancakePlate, 2), stacked(3, 0), stacked(4, 0.05f), dripping(5, sauce), stacked(6, 0.1f),
               dripping(7, sauce), stacked(8, 0.15f), dripping(9, sauce), dripping(10, berries)},
     .item = item::pancakePlate,
     .recipes = {{stack, 501}, {stack | sauce, 502}, {stack | berries, 503}, {stack | sauce | berries, 504}},
     .emptied = "pick 3_tamber louxin.mp3"},
}};

// It stands there from the first level on, shut.
const Line meatOven = {Line::always, {
    Row{.kind = Kind::Machine, .picture = "T6N_MeatOven1.png", .places = {{Oven, {630, 31}, 1, 9, {579, 72}}},
     .parts = {part(oven, 2, Seen::Working).movedBy({27, 6}).doing(grow(0.2f)),
               part(oven, 3).atWork(seq(wait(0.2f), hide())),
               part(oven, 4, Seen::Working).late(0.2f), steam("DHCommonSteam.plist", {98, 35}, 0.5f),
               part("T6N_MeatOvenGlow.png", Seen::Shut).movedBy({11, 1}).doing(glow(60, 255, 0.5f)),
               part(oven, 1, Seen::Locked), part(oven, 4, Seen::Locked)},
     .item = item::oven, .onto = MeatPlates, .food = {{.adds = roast}}, .reach = Reach::Every, .start = Start::ByTap,
     .starting = "oven door_patricks day.mp3", .working = "oven run_patricks day.mp3",
     .adding = "oven door_christmas truck.mp3"},
}};

// A line apart from the oven's, because that one is marked always and this one belongs to dish
// 506. The plates have no item of their own and go by the oven's.
const Line meat = {506, {
    Row{.kind = Kind::Holder, .picture = "T6N_MeatPlate1.png",
     .places = {{MeatPlates, {640, 147}, 1, 8}, {MeatPlates + 1, {630, 233}, 0.9f, 7},
                {MeatPlates + 2, {623, 309}, 0.83f, 6}},
     .parts = {food("T6N_MeatPlate%d.png", 2, roast).doing(squash(), drop(30, 0.12f))},
     .item = item::oven, .recipes = {{roast, 506}}, .throwable = false, .emptied = "bbq pick_patricks day.mp3"},
}};

// Chocolate and gems both need the ring, so a plate holds 32, 96, 160 or 224, with one recipe for
// each. The chocolate comes from the tray in the choco line, so dishes 508 and 510 depend on that
// line as well.
const Line donut = {.dish = 507, .rows = {
    Row{.kind = Kind::Cooker, .picture = "T6NFry#.png",
     .places = {{Fryers, {248, 198}, 1, 13, {289, 149}}, {Fryers + 1, {274, 260}, 1, 12, {324, 242}},
                {Fryers + 2, {301, 315}, 1, 11, {349, 336}}},
     .parts = fryerParts(), .item = item::fryer, .onto = DonutPlates, .food = {{.adds = ring}}, .burns = true,
     .working = "deep fry_ZQD.mp3", .adding = "extra item add.mp3"},
    Row{.kind = Kind::Holder, .picture = "T6NDnPlate1.png",
     .places = {{DonutPlates, {491, 142}, 1, 9}, {DonutPlates + 1, {498, 228}, 0.93f, 8},
                {DonutPlates + 2, {505, 304}, 0.82f, 7}},
     .parts = {food(donutPlate, 2, ring).doing(drop(50, 0.07f)),
               food(donutPlate, 3, chocolate).around({0.35f, 0.55f}).late(0.05f)
                   .doing(grow(0.1f), seq(moveTo({0, 20}, 0.1f), moveTo({}, 0.1f))),
               food(donutPlate, 4, gems).late(0.1f).doing(drop(30, 0.12f))},
     .item = item::donutPlate,
     .recipes = {{ring, 507}, {ring | chocolate, 508}, {ring | gems, 509}, {ring | chocolate | gems, 510}},
     .emptied = "pick 2_tamber louxin.mp3"},
    topping({Gems, {399, 283}, 1, 20}, "T6N_DNGems", 4, item::gems, DonutPlates, {.adds = gems, .needs = ring},
            "extra item add.mp3", {0.01f, 0.1f, 10}),
    source({Dough, {236, 60}, 1, 10}, "T6N_DNRaw", 4, Fryers, {0.02f, 0.1f, 40, {}, true}),
}, .under = {decor("T6NFryBase.png", {262, 232}, 10)}};

// Chocolate takes two steps: a tap starts the stove, which fills the tray, and the tray then acts
// as a topping for a plate with a ring. Only the tray's row adds the chocolate layer.
const Line choco = {508, {
    Row{.kind = Kind::Topping, .picture = "T6NDNChoco1.png", .places = {{ChocoStorage, {372, 171}, 1, 21}},
     .parts = {cup(1), cup(2), cup(3)}, .item = item::chocoMaker, .onto = DonutPlates,
     .food = {{.adds = chocolate, .needs = ring}},
     .stock = Stock::Delivered, .hop = {0.02f, 0.1f, 10}, .adding = "extra item add.mp3"},
    Row{.kind = Kind::Machine, .picture = "T6NDNChocoStove1.png", .places = {{ChocoMaker, {361, 55}, 1, 10, {391, 34}}},
     .parts = {part(stove, 2), part(meltingPictures, 1, Seen::Working).movedBy({6, 44}).doing(melt), part(stove, 4),
               part(stove, 5, Seen::Working).doing(stir)},
     .item = item::chocoMaker, .onto = ChocoStorage, .start = Start::ByTap},
}};

// The lines are held by address, so they must live as long as the plan, as these constants do.
// Oven and ChocoMaker start by tap and are therefore among the taps; JuiceMaker is in no group.
// The pancake tutorial runs on into serving the juice.
const Plan plan = {
    .music = "tea party playarea music_qv.mp3",
    .lines = {&juice, &pancake, &meatOven, &meat, &donut, &choco},
    .taps = {{{Glasses}, Taps::Takes::HitOrReady},
             {{DonutPlates, Dough, Gems, ChocoStorage, Fryers, ChocoMaker}},
             {{Sauce, Blueberries, Batter, PancakePlates, Pans}},
             {{Oven, MeatPlates}}},
    .highlights = {Sauce, Blueberries, Gems},
    .tutorials = {
        {.dish = 501,
         .steps = focused(lesson(Batter, Pans, PancakePlates, 0, "Customer wants a Pancake. Let's get cooking!", 0.8f),
                          {{Pans, {0, 20}}}) +
             serving(Glasses, 2, 0.8f)},
        {.dish = 507, .steps = donutLesson("Customer wants a Donut. Let's get cooking!")},
        {.dish = 508, .steps = chocoLesson()},
        {.dish = 506,
         .steps = machineLesson(Oven, Oven, MeatPlates, 3, "Customer wants a Meat. Let's get cooking!", 0.8f)},
    },
};
}  // namespace valentine
