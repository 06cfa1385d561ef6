/*
 * Defines the four cooking lines of truck 14, which make a drink, pies, skewers and wontons, and
 * the plan that joins them. A line is a table of rows, and food passes from row to row: a row
 * names the stations it serves, the layer it adds there and the layer that must already be
 * present. The holder at the end turns its set of layers into a dish number through its recipes.
 * The functions before the tables make motions that follow the cooking time, the longer lists of
 * parts and the steps of the lessons.
 */
#include "trucks/t14_mom/stations.h"

#include "engine/node.h"
#include "engine/random.h"
#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"

namespace mom {
namespace {
namespace item {
// Item ids have a namespace of their own because names such as pan, oven and jam are also picture
// patterns or food layers. Rows that belong to one item share its id: mixture covers the mixer and
// the glasses, chocoPan the pan and its bowls, and fryer the fryer and its plates.
constexpr ItemId pan{0}, oven{1}, mixture{2}, chocoPan{3}, skewerPlate{4}, piePlate{5}, jam{8}, fryer{9},
    strawberry{11}, blueberry{12};
}

// The picture number replaces %d, so part(mixer, 2) uses T14N_Mixture2.png.
constexpr const char* mixer = "T14N_Mixture%d.png";
constexpr const char* glass = "T14N_DrinkGlass%d.png";
constexpr const char* oven = "T14N_Oven%d.png";
constexpr const char* piePlate = "T14N_PiePlate%d.png";
constexpr const char* pan = "T14N_SkewerPan%d.png";
// Number 12 of the pan pictures has a fixed name because the pouring batter is attached to the
// spoon by it, with on(spoon) in the Pans row. Both places must use the same name.
constexpr const char* spoon = "T14N_SkewerPan12.png";
constexpr const char* skewerPlate = "T14N_SkewerPlate%d.png";
constexpr const char* chocoPan = "T14N_ChocoPan%d.png";
constexpr const char* chocoBowl = "T14N_ChocoBowl%d.png";
constexpr const char* fryer = "T14N_WontonFryer%d.png";
// Serves as both the starting and the ending sound of the ovens.
constexpr const char* ovenDoor = "oven door_patricks day.mp3";
constexpr const char* added = "extra item add_tamber louxin.mp3";

// Has to stand above the lines: they use it while they are being built at startup, and objects in
// one source file are built in the order of their definitions.
const Act spring = wobble(0.1f);

// Raw, cooked and burnt pies get the same shift and scale, so the pie stays in place when its
// picture changes. Moving just one of them would make it jump.
Part inOven(int number, Seen seen) { return part(oven, number, seen).movedBy({60, 46}).scaled(0.8f); }

// The random numbers are drawn whenever the motion is asked for, so ovens flicker out of step with
// each other. Kept as a constant like spring, the light would have one set of numbers for the
// whole run of the program.
Motion ovenLight(const Cue& c) { return glow(randomInt(30, 50), randomInt(245, 255), randomBetween(0.9f, 1))(c); }

// The spoon pours three pancakes, one after the other, at these parts of the pan's size.
constexpr Vec2 pancakeSpots[] = {{0.65f, 0.45f}, {0.45f, 0.62f}, {0.75f, 0.75f}};
// Three pours and two moves take 3/6 + 2 * 0.05 = 0.6 of the cooking time, and that sum has to
// stay below 1 for the spoon to finish in time. With 6 seconds of cooking, a pour lasts 1 second
// and a move 0.3, so the pours start at 0, 1.3 and 2.6 seconds. The spoon, the running batter and
// the pancakes all reckon with these two numbers, which keeps them in step.
constexpr float pouring = 1.0f / 6, movingOn = 0.05f;  // parts of the cooking time

// Moves the spoon from pancake to pancake and tips it over each one. The pictures change during a
// pour and the position changes between pours.
Motion ladles(const Cue& c) {
    // The spots are parts of the pan's size, so they can become positions only when the ladle
    // already hangs on its pan; callWith puts the work off until the motion runs. The ladle must
    // have a parent by then. The seconds are copied because the lambda runs after this call, when
    // the cue may be gone.
    return callWith([seconds = c.seconds](Node& ladle) {
        const Size size = ladle.parent()->size();
        // The fixed shift places the spoon's picture relative to the spot. On a pan of 200 by 100
        // the first spot, 0.65 and 0.45, gives 130 - 20 = 110 and 45 + 20 = 65.
        const auto over = [size](Vec2 spot) { return Vec2{size.width * spot.x - 20, size.height * spot.y + 20}; };
        // Four of these waits make up one pour, so the beat must be divided by the number of waits
        // in tips. With 6 seconds of cooking a beat is 0.25 seconds.
        const Motion beat = wait(pouring * seconds / 4);
        const Motion tips = seq(showing(spoon), beat, showing("T14N_SkewerPan12_2.png"), beat,
                                showing("T14N_SkewerPan12_3.png"), beat, showing(spoon), beat);
        // Set before the sequence starts, because an earlier run leaves the spoon over the third
        // spot.
        ladle.setPosition(over(pancakeSpots[0]));
        // The moves take exactly the pause that batterRuns and pancake allow between pours. The
        // spoon hides right after the third pour, at 0.6 of the cooking time.
        ladle.run(seq(tips, moveTo(over(pancakeSpots[1]), movingOn * seconds), tips,
                      moveTo(over(pancakeSpots[2]), movingOn * seconds), tips, hide()));
    });
}

// Shows the stream of batter only while the spoon is over a spot. It runs beside ladles as a
// motion of its own and keeps step through the shared times alone.
Motion batterRuns(const Cue& c) {
    // The third round also ends with a pause, though the spoon makes no third move. The whole
    // therefore lasts 0.65 of the cooking time, but the batter is already hidden from 0.6 on.
    return repeat(3, seq(show(), wait(pouring * c.seconds), hide(), wait(movingOn * c.seconds)));
}

// The index picks both the spot and the picture: 0, 1 and 2 give pan pictures 2, 3 and 4. It must
// stay within pancakeSpots, which has three entries.
Part pancake(int index) {
    // Grows from the size set by sized below to full size in exactly the time of one pour, so the
    // pancake is complete when the spoon moves on.
    const Act spreads = [](const Cue& c) { return seq(show(), scaleTo(1, pouring * c.seconds)); };
    // The pancake is hidden and shrunk to 0.7 first, so nothing shows before its batter arrives.
    // The starts are index * (1/6 + 0.05), which is 0, about 0.217 and about 0.433 of the cooking
    // time, the moments when the spoon begins to pour there.
    return part(pan, 2 + index, Seen::Filled).around(pancakeSpots[index])
        .atWork(hide(), sized(0.7f, 0.7f), later(static_cast<float>(index) * (pouring + movingOn), spreads));
}

// Shrinks the chocolate during the first 0.7 of the cooking time, 7 seconds out of 10. That is
// also where rawOut ends and cookedIn begins in the ChocoPan row, so a change to one calls for a
// change to the others.
Motion melts(const Cue& c) { return scaleTo(0.85f, 0.7f * c.seconds); }

// Takes as long as melts, so both finish together. The negative height turns the drop round, and
// the act that drop makes is called with the cue at once because a Motion is needed here.
Motion rises(const Cue& c) { return drop(-8, 0.7f * c.seconds)(c); }

// Builds the fryer's parts in code because the raw and the cooked wontons are added in loops.
// Pictures 4 to 7 are the raw ones and 8 to 11 the cooked ones, each set going through the same
// pivots in the same order. Pictures 4 and 8 are thus one wonton before and after frying.
std::vector<Part> inFryer() {
    // The order matters, since an entry is matched to a picture by counting. The fifth wonton
    // would need a fifth entry here, and the numbers from 8 on would have to move up.
    constexpr Vec2 pivots[] = {{0.6f, 0.65f}, {0.38f, 0.6f}, {0.65f, 0.48f}, {0.4f, 0.45f}};
    // Shared by raw and cooked wontons, so the trembling stays the same when one picture gives way
    // to the other.
    const Act trembles = jiggle(1, 0.09f, 3);
    // Both bubble effects, the lasting one and the one at the start, go through the same cut-out
    // and so stay within the same bounds.
    const auto inOil = [](Part bubbles) { return bubbles.cutTo("T14N_WontonFryer3.png", {94, 117}); };

    std::vector<Part> parts = {part(fryer, 2), frames("T14N_WTOil%d.png", 11, 0.1f).movedBy({13, 45}),
                               inOil(part("DHOilBubbleConti.plist"))};
    // Raw wontons swell as well as tremble. The shift of 20 and 25 must equal the one in the next
    // loop, or the wontons would jump as they turn cooked.
    for (int number = 4; const Vec2 pivot : pivots)
        parts.push_back(part(fryer, number++, Seen::Raw).movedBy({20, 25}).around(pivot)
                            .doing(swell(0.7f, 0, 0.4f), trembles));
    // The count starts afresh at 8, just after the four raw pictures, and these only tremble
    // because the swelling belongs to the raw stage.
    for (int number = 8; const Vec2 pivot : pivots)
        parts.push_back(part(fryer, number++, Seen::Cooked).movedBy({20, 25}).around(pivot).doing(trembles));
    // The opening burst of bubbles has its emitter stopped by a delayed motion, while the bubbles
    // added at the top of the list have no such stop.
    parts.insert(parts.end(), {part(fryer, 12, Seen::Working).doing(fading(0, 0.2f, 0.5f)),
                               inOil(part("DHOilBubbleStart.plist", Seen::Working)).doing(later(0.5f, stopEmitting())),
                               steam("CMNSteam.plist", {104, 114}), part(fryer, 13, 14)});
    return parts;
}

// Takes the text as a parameter because two tutorials use it: dish 501 directly, and dish 502
// through chocolateLesson. A change to the focus on the pans therefore shows in both.
std::vector<Step> skewerLesson(const char* says) {
    return focused(lesson(Batter, Pans, SkewerPlates, 0, says, 0.8f), {{Pans, {20, 15}, 0.7f}});
}

// The chocolate is melted before the skewer is served.
std::vector<Step> chocolateLesson() {
    const char* const says = "Customer wants a Skewer With Choco. Let's get cooking!";
    // Works from the inside out: the skewer steps come first, withStock brings in the melting of
    // the chocolate, and the outer focused call aims at ChocoBowls. The focus on Pans is already
    // set by skewerLesson.
    return focused(withStock(skewerLesson(says), ChocoPan, ChocoBowls), {{ChocoBowls, {}, 0.7f}});
}
}  // namespace

// The mixer adds pudding to the glasses, and that single layer, 128, is the recipe for dish 504.
// The number at the head of a line is the dish made from its base food alone, which holds for the
// other three lines too. This is the one machine without Start::ByTap. The glasses use the ids
// Glasses, Glasses + 1 and Glasses + 2, so 30 to 32 are taken.
const Line drink = {504, {
    Row{.kind = Kind::Machine, .picture = "T14N_Mixture1.png", .places = {{DrinkMachine, {66, 252}, 1, 6, {100, 382}}},
     .parts = {part(mixer, 2),
               part(mixer, 3, Seen::Working).doing(alternate("T14N_Mixture3.png", "T14N_Mixture3_2.png")),
               part("RE_T14DrinkParticle.plist", Seen::Working).pinnedAt({60, 82}),
               part(mixer, 4).atWork(alternate("T14N_Mixture4.png", "T14N_Mixture4_2.png")), part(mixer, 5, 6)},
     .anchor = {0.5f, 0.1f}, .byCorner = true, .item = item::mixture, .onto = Glasses, .food = {{.adds = pudding}},
     .reach = Reach::Every, .landing = {pop(0.1f), leap()}, .apart = 0.05f, .shakes = {throb(1, 0.95f, 0.1f)},
     .working = "mixer run_patricks day.mp3"},
    Row{.kind = Kind::Holder, .picture = "T14N_DrinkGlass1.png",
     .places = {{Glasses, {168, 184}, 1, 10}, {Glasses + 1, {208, 253}, 0.92f, 9}, {Glasses + 2, {243, 315}, 0.85f, 8}},
     .parts = {food(glass, 2, 3, pudding), part(glass, 4), food(glass, 5, pudding)},
     .anchor = {0.4f, 0.1f}, .item = item::mixture, .recipes = {{pudding, 504}}, .throwable = false,
     .emptied = "juice glass pick_truck 1.mp3"},
}};

// Dough feeds the ovens, the ovens put a crust on a plate, and blueberries and jam can go on only
// when the crust is there. The toppings may come in either order because layers are combined as
// bits: crust 1 with blueberries 4 is 5, dish 506, and jam 2 makes it 7, dish 507. Every choice of
// toppings has a recipe. The cooked pie begins to appear at 0.3, before the raw one begins to fade
// at 0.4, so the oven does not look empty in between.
const Line pie = {.dish = 505, .rows = {
    Row{.kind = Kind::Source, .picture = "T14N_PieDough1.png", .places = {{Dough, {909, 60}, 1, 1}}, .feeds = Ovens},
    Row{.kind = Kind::Cooker, .picture = "T14N_Oven1.png",
     .places = {{Ovens, {481, 21}, 1, 1, {443, 62}}, {Ovens + 1, {629, 25}, 1, 2, {602, 62}},
                {Ovens + 2, {775, 31}, 1, 3, {750, 62}}},
     .parts = {inOven(2, Seen::Raw), inOven(3, Seen::Cooked), inOven(4, Seen::Burnt),
               part("CMNSteam.plist", Seen::Working).pinnedAt({110, 84}).scaled(0.85f)
                   .doing(emitsFrom(0.15f), later(0.7f, stopEmitting())),
               smoke("CMNBurn.plist", {110, 84}, 0.85f), part(oven, 5, Seen::Working).doing(ovenLight),
               part("T14N_OvenDoor#_1.png", Seen::Working).beside({}, 0),
               part("T14N_OvenDoor#_2.png", Seen::Idle).beside({}, 0)},
     .item = item::oven, .onto = PiePlates, .food = {{.adds = crust}}, .landing = {spring}, .burns = true,
     .fades = {.rawOut = {0.4f, 0.7f}, .cookedIn = {0.3f, 0.6f}},
     .starting = ovenDoor, .working = "oven run_patricks day.mp3", .ending = ovenDoor, .adding = added},
    Row{.kind = Kind::Holder, .picture = "T14N_PiePlate1.png",
     .places = {{PiePlates, {741, 157}, 1, 10}, {PiePlates + 1, {720, 247}, 0.93f, 9},
                {PiePlates + 2, {704, 330}, 0.84f, 8}},
     .parts = {food(piePlate, 2, crust).around({0.5f, 0.18f}).doing(grow(0.08f), jump(50, 0.15f)),
               food(piePlate, 3, jam).late(0.1f).doing(grow(0.1f)),
               food(piePlate, 4, 5, blueberries).late(0.1f).doing(drop(30, 0.1f))},
     .item = item::piePlate,
     .recipes = {{crust, 505}, {crust | blueberries, 506}, {crust | blueberries | jam, 507}, {crust | jam, 508}},
     .emptied = "pick 2_tamber louxin.mp3"},
    topping({Blueberries, {843, 304}, 1, 10}, "T14N_BBerry", 5, item::blueberry, PiePlates,
            {.adds = blueberries, .needs = crust}, "extra item add_patricks day.mp3", {0.03f, 0.3f, 25, {2, 4, 5}},
            spring),
    topping({Jam, {877, 184}, 1, 11}, "T14N_Jam", 4, item::jam, PiePlates, {.adds = jam, .needs = crust},
            "cream add_patricks day.mp3", {0.03f, 0.3f, 25, {3}}, spring),
}, .under = {decor("T14N_OvenBack.png", {481, 21}, 1)}};

// Two paths meet at the skewer plates. Batter feeds the pans, which add pancakes; the chocolate
// pan fills the bowls, which start with no stock of their own, hold one portion and add chocolate
// as a topping. Chocolate and strawberry both need pancakes first. Pancakes 8 and chocolate 16
// make 24, dish 502, and strawberry 32 makes 56, dish 503. Pancakes with strawberry alone, 40, is
// a stage on the way to 503 and has no recipe of its own.
const Line skewer = {501, {
    Row{.kind = Kind::Source, .picture = "T14N_SkewerBitter1.png",
     .places = {{Batter, {200, 68}, 1, 1}}, .feeds = Pans},
    Row{.kind = Kind::Machine, .picture = "T14N_ChocoPan1.png", .places = {{ChocoPan, {326, 40}, 1, 12, {349, 83}}},
     .parts = {part(chocoPan, 2, Seen::Working).doing(rises),
               part(chocoPan, 3, 11, Seen::Raw).movedBy({0, -5}).doing(melts, jiggle(1, 0.09f)),
               part(chocoPan, 12, Seen::Cooked), steam("CMNSteam.plist", {68, 69}, 0.8f), part(chocoPan, 13),
               part("T14N_ChocoStove.png").inKitchen({321, 45}, 10)},
     .item = item::chocoPan, .onto = ChocoBowls, .reach = Reach::Every, .landing = {jump(20, 0.2f)}, .apart = 0.1f,
     .start = Start::ByTap, .needsRoom = false, .fades = {.rawOut = {0, 0.7f}, .cookedIn = {0.7f, 0.95f}},
     .working = "soup boil_7_new year party.mp3", .adding = added},
    Row{.kind = Kind::Topping, .picture = "T14N_ChocoBowl1.png",
     .places = {{ChocoBowls, {428, 150}, 1, 12}, {ChocoBowls + 1, {475, 198}, 1, 11},
                {ChocoBowls + 2, {411, 202}, 1, 10}},
     .parts = {part(chocoBowl, 2, 3), portion(chocoBowl, 4, 4, 1), part(chocoBowl, 5, 6)},
     .item = item::chocoPan, .onto = SkewerPlates, .food = {{.adds = chocolate, .needs = pancakes}},
     .landing = {spring}, .stock = Stock::Delivered, .holds = 1, .adding = "cream add_tamber louxin.mp3",
     .emptied = "pick 5_tamber louxin.mp3"},
    topping({Strawberries, {463, 300}, 1, 10}, "T14N_SBerry", 9, item::strawberry, SkewerPlates,
            {.adds = strawberry, .needs = pancakes}, added, {0.02f, 0.15f, 25, {9}}, spring),
    Row{.kind = Kind::Cooker, .picture = "T14N_SkewerPan1.png",
     .places = {{Pans, {262, 158}, 1, 9, {336, 165}}, {Pans + 1, {298, 245}, 0.9f, 8, {364, 248}},
                {Pans + 2, {325, 321}, 0.8f, 7, {386, 324}}},
     .parts = {pancake(0), pancake(1), pancake(2), part(pan, 5, 7, Seen::Cooked), part(pan, 8, 10, Seen::Burnt),
               part(pan, 11), part(spoon, Seen::Working).doing(ladles),
               part("T14N_SkewerPanSpoonPour.png", Seen::Working).on(spoon).pinnedAt({25, 17}).around({0.5f, 1})
                   .doing(batterRuns),
               part("CMNSteam.plist", Seen::Working).pinnedAt({100, 70}).scaled(0.9f),
               smoke("CMNBurn.plist", {100, 70}, 0.9f)},
     .item = item::pan, .onto = SkewerPlates, .food = {{.adds = pancakes}}, .landing = {spring}, .burns = true,
     .fades = {.cookedIn = {0.7f, 1}}, .working = "impact fry_truck 7.mp3", .adding = added},
    Row{.kind = Kind::Holder, .picture = "T14N_SkewerPlate1.png",
     .places = {{SkewerPlates, {588, 154}, 1, 15}, {SkewerPlates + 1, {587, 253}, 0.9f, 14},
                {SkewerPlates + 2, {584, 337}, 0.8f, 13}},
     .parts = {part(skewerPlate, 2),
               food(skewerPlate, 3, pancakes).around({0.85f, 0.65f}).late(0.1f).doing(slidIn({0, 40}, 35, 0.1f)),
               food(skewerPlate, 4, strawberry).around({0.75f, 0.55f}).late(0.1f).doing(grow(0.1f)),
               food(skewerPlate, 5, chocolate).doing(grow(0.1f))},
     .item = item::skewerPlate,
     .recipes = {{pancakes, 501}, {pancakes | chocolate, 502}, {pancakes | chocolate | strawberry, 503}},
     .emptied = "pick 1_tamber louxin.mp3"},
}};

const Line wonton = {509, {
    Row{.kind = Kind::Machine, .picture = "T14N_WontonFryer1.png", .places = {{Fryer, {1054, 89}, 1, 1, {1010, 93}}},
     .parts = inFryer(), .item = item::fryer, .onto = WontonPlates, .food = {{.adds = wontons}}, .reach = Reach::Every,
     .landing = {spring}, .apart = 0.05f, .start = Start::ByTap, .needsRoom = false,
     .fades = {.rawOut = {0.5f, 0.7f}, .cookedIn = {0.3f, 0.6f}}, .working = "deep fry_birthday.mp3", .adding = added},
    Row{.kind = Kind::Holder, .picture = "T14N_WontonPlate1.png",
     .places = {{WontonPlates, {1055, 186}, 1, 8}, {WontonPlates + 1, {999, 265}, 0.9f, 7},
                {WontonPlates + 2, {948, 334}, 0.8f, 6}},
     .parts = {food("T14N_WontonPlate%d.png", 2, 8, wontons).late(0, 0.03f).doing(grow(0.08f), jump(50, 0.15f))},
     .item = item::fryer, .recipes = {{wontons, 509}}, .throwable = false, .emptied = "pick 7_tamber louxin.mp3"},
}};

// Holds the addresses of the lines, so they have to live as long as the plan, which they do as
// globals. Tap groups name a row by its first id, and DrinkMachine is in none of them. The
// tutorial for dish 501 strings three things together: the skewer lesson, then a pie lesson, then
// a single step at the glasses. Those for 502 and 509 teach one dish each. The steps are built
// when the program starts.
const Plan plan = {
    .music = "PLAY AREA MUSIC.mp3",
    .lines = {&drink, &pie, &skewer, &wonton},
    .taps = {{{Glasses, WontonPlates}, Taps::Takes::FirstReady},
             {{Fryer}},
             {{Dough, Jam, Blueberries, Ovens, PiePlates}},
             {{Batter, Pans}},
             {{ChocoBowls}, Taps::Takes::FirstReady},
             {{Strawberries, SkewerPlates, ChocoPan}}},
    .highlights = {Jam, Blueberries, Strawberries, ChocoPan},
    .tutorials = {
        {.dish = 501, .steps = skewerLesson("Customer wants a Panecake Skewer. Let's get cooking!") +
                               lesson(Dough, Ovens, PiePlates, 2, "Customer wants a Pie. Let's get cooking!", 0.8f) +
                               Step{.station = Glasses, .bubble = 2, .circle = 0.8f}},
        {.dish = 502, .steps = chocolateLesson()},
        {.dish = 509,
         .steps = machineLesson(Fryer, Fryer, WontonPlates, 3, "Customer wants a Wonton. Let's get cooking!", 0.8f)},
    },
};
}  // namespace mom
