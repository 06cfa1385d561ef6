/*
 * Describes the counters of one kitchen as constant tables: four lines of stations, then a plan
 * that ties them to music, tap lists and tutorials. Each row names its station Ids, its pictures
 * and its item id, and .onto gives the station that takes the result, so food passes by Id from
 * source to cooker to plate. The layers gathered on a plate are looked up in that row's .recipes
 * to find the dish. The helpers above the tables build shared parts and motions; those for waffles
 * take their key moments from the cue's seconds, so pictures, lamps and sounds stay in step at
 * different cooking times.
 */
#include "trucks/t25_valentine2/stations.h"

#include "engine/random.h"
#include "foundation/effects/motions.h"
#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"

namespace valentine2 {
namespace {
namespace item {
// The namespace keeps these ids apart from the picture patterns and Layer values that bear the
// same names, such as cupcakeOven and chocolate. Rows may share an id: the juice glasses use
// juiceMachine, and the pie plates and cookie plates both use pieOven.
constexpr ItemId wafflePlate{0}, waffleMaker{1}, cupcakePlate{2}, cupcakeOven{3}, juiceMachine{6}, pieOven{9},
    cookies{10}, chocolate{11}, strawberry{12}, cream{13}, jam{14};
}

// The %d takes a picture number, so part(juiceMachine, 2, 4) covers pictures 2 to 4 of one
// pattern. If the art is renumbered, the numbers in the rows have to follow.
constexpr const char* cupcakeOven = "T25N_Cupcake_Oven%d.png";
constexpr const char* cupcakePlate = "T25N_Cupcake_Plate%d.png";
constexpr const char* juiceMachine = "T25N_Cupcake_Machine%d.png";
constexpr const char* juiceGlass = "T25N_Cupcake_Glass%d.png";
constexpr const char* pieOven = "T25N_Pie_Oven%d.png";
constexpr const char* piePlate = "T25N_Pie_Plate%d.png";
constexpr const char* cookiePlate = "T25N_Pie_CookiePlate%d.png";
constexpr const char* waffleMaker = "T25N_Waffle_Maker%d.png";
constexpr const char* wafflePlate = "T25N_Waffle_Plate%d.png";
constexpr const char* ovenDoor = "oven door_ZQD.mp3";
constexpr const char* ovenHum = "oven run_tea party_3.mp3";

// Both ovens use this, so raw and cooked food swells from the same point just off the centre. The
// pie line adds .with(pie) or .with(cookie) to the result, because its oven has to tell two foods
// apart.
Part inOven(const char* picture, int number, Seen seen) {
    return part(picture, number, seen).around({0.48f, 0.4f}).doing(grow(0.15f));
}

Part ovenLight(const char* picture, int number, Seen seen) {
    // The picture begins at opacity 0, so the light comes up out of nothing; after that its
    // opacity swings between 90 and 255 while its size throbs in the same 0.4 rhythm.
    return part(picture, number, seen).late(0.1f).doing(faded(0), glow(90, 255, 0.4f), throb(0.95f, 0.95f, 0.4f));
}

// The garnish falls into the juice when that is there.
Part garnish(Part pictures) { return pictures.late(0.1f, 0.06f).doing(drop(40, 0.12f)); }

// The random wait is drawn once, when the motion is built, so the bubble pictures that start
// together fall out of step and stay so.
Motion bubble(const Cue& c) {
    // A round lasts 0.11, as the fade is a little longer than the move. Going back to c.at is
    // needed because moveBy is relative and would carry the bubble 15 further right each round,
    // and faded(255) is needed because fadeOut leaves it invisible.
    return seq(wait(randomBetween(0.01f, 0.05f)),
               forever(seq(both(moveBy({15, 0}, 0.1f), fadeOut(0.11f)), place(c.at), faded(255))));
}

// The fade takes nine tenths of the working time, so the juice stands at full strength shortly
// before the machine is done: with 5 seconds it is there after 4.5.
Motion juiceAppears(const Cue& c) { return seq(faded(0), fadeIn(0.9f * c.seconds)); }

// A waffle is made in twentieths of its time: the ladle comes and pours twice, the lid shuts, and three lamps light up
// one after the other.
float beats(const Cue& c, float count) { return count * c.seconds / 20; }

// Beats 0 to 1 bring the ladle in, 1 to 2 are the first pour at {0, 10}, 2 to 3 the move across, 3
// to 4 the second pour at {38, -6}, and 4 to 5 the way back. The pouring pictures in the waffle
// row use the same two offsets with between(1, 2) and between(3, 4), so a change here has to be
// made there too.
Motion ladle(const Cue& c) {
    // With 10 seconds of cooking, one beat is half a second and the ladle is gone after 2.5
    // seconds.
    const float beat = beats(c, 1);
    return seq(place({-20, 10}), moveTo({0, 10}, beat), wait(beat), moveTo({38, -6}, beat), wait(beat),
               moveTo({-20, 10}, beat), hide());
}

// Shows a part from beat first to beat last and hides it before and after. It needs last to be no
// less than first, or the second wait turns negative. For between(5, 19.5) and 10 seconds, the
// part is seen from 2.5 to 9.75 seconds.
Act between(float first, float last) {
    // The beats are captured by value, because the returned Act is run long after the arguments
    // are gone.
    return [=](const Cue& c) {
        return seq(hide(), wait(beats(c, first)), show(), wait(beats(c, last - first)), hide());
    };
}

// swell takes shares of the whole time rather than seconds, hence the division by 20: beat 3 gives
// 0.15 to 0.2. The two batter pictures swell at beats 1 and 3, just as the ladle pours.
Act swellsAt(float beat) { return swell(0, beat / 20, (beat + 1) / 20); }

// The swelling and the shrinking both count from the start of the work, so off has to be at least
// one beat after on. The waffle row chains them: lamp 17 shrinks from 9.5 to 10.5, where lamp 16
// begins, and that one shrinks from 14.5 to 15.5, where lamp 15 begins.
Part lamp(int number, float on, float off) {
    return part(waffleMaker, number, Seen::Working).around({0.7f, 0.75f}).doing(swellsAt(on), [off](const Cue& c) {
        // The shrinking takes one beat, so the last lamp, with off at 19, is gone exactly at beat
        // 20.
        return seq(wait(beats(c, off)), scaleTo(0, beats(c, 1)));
    });
}

// The picture is away from beat 5 to beat 19.5, since 5 + 14.5 = 19.5. Pictures 13 and 14 of the
// waffle maker fill that same gap with between(5, 19.5); if the two spans differ, the maker shows
// both states or neither.
Motion lidShuts(const Cue& c) { return seq(wait(beats(c, 5)), hide(), wait(beats(c, 14.5f)), show()); }

// A waffle that is done in a moment is made in silence.
Motion bake(const Cue& c) {
    // The early return drops the squashing along with the sounds. It still has to hand back a
    // motion, and wait(0) is one that ends at once.
    if (c.seconds < 2) return wait(0);
    // Two steps of 0.15 make one pulse 0.3 long, which is the number the repeat count is divided
    // by.
    const Motion pulse = squash({{0.95f, 0.95f, 0.15f}, {1, 1, 0.15f}});
    // The hum's 0.25 and 0.925 are beats 5 and 18.5 as shares of 20, the same 13.5 beats that the
    // pulses fill. The cast rounds down so that the pulses do not outrun that span: 6 seconds give
    // 4.05 / 0.3 = 13.5, so 13 pulses. The shortest time let through, 2 seconds, still gives 4.
    // The single squash at beat 19.5 falls where the lid opens again.
    return both(
        sounding(ovenHum, 0.25f, 0.925f)(c), seq(wait(beats(c, 19.5f)), squash()),
        seq(wait(beats(c, 5)), heard(ovenDoor), squash(), repeat(static_cast<int>(beats(c, 13.5f) / 0.3f), pulse)));
}

// The rings are put on before orderLit is applied to the whole list. Steps are taken by value and
// moved, so a freshly built lesson passes through without a copy here.
std::vector<Step> guided(std::vector<Step> steps) { return orderLit(ringed(std::move(steps))); }

// Pies and cookies go the same way, from tray through PieOven to plate, so their tutorials differ
// only in the stations and the words. Unlike guided, this leaves out orderLit.
std::vector<Step> ovenLesson(int tray, int plate, const char* says) {
    return focused(ringed(machineLesson(tray, PieOven, plate, 3, says)), {{PieOven, {0, -15}}});
}
}  // namespace

// One oven serves three plates, and one juice machine serves three glasses that are poured over
// the cupcakes. Plates and glasses take consecutive Ids, reached as CupcakePlates + 1 and so on.
// Juice has .needs = cupcake, so it has no place on an empty plate; the plate's layers therefore
// go from cupcake (1, dish 506) to cupcake | juice (3, dish 507). A glass holds one portion, is
// filled by delivery from the machine, and is hidden when empty. Both the oven and the machine
// start by a tap, but only the oven row sets .burns.
const Line cupcakes = {506, {
    Row{.kind = Kind::Cooker, .picture = "T25N_Cupcake_Oven1.png",
     .places = {{CupcakeOven, {844, 71}, 1, 1, {906, 82}}},
     .parts = {inOven(cupcakeOven, 2, Seen::Raw), inOven(cupcakeOven, 3, Seen::Cooked),
               part(cupcakeOven, 4, Seen::Burnt),
               steam("T10_Steam.plist", {88, 46}, 0.75f), smoke("DHCommonSteamBurn.plist", {88, 46}, 0.75f),
               ovenLight(cupcakeOven, 5, Seen::Steaming), part(cupcakeOven, 6),
               part(cupcakeOven, 7, Seen::Steaming).late(0.2f),
               part(cupcakeOven, 8, Seen::Working).doing(seq(wait(0.2f), hide())),
               part(cupcakeOven, 8, Seen::Empty), part(cupcakeOven, 8, Seen::Smoking)},
     .item = item::cupcakeOven, .onto = CupcakePlates, .food = {{.adds = cupcake}}, .reach = Reach::Every,
     .start = Start::ByTap, .burns = true, .halfTimeToLearn = true,
     .starting = ovenDoor, .working = ovenHum, .adding = "extra item add.mp3"},
    Row{.kind = Kind::Topping, .picture = "T25N_Cupcake_Glass1.png",
     .places = {{JuiceGlasses, {996, 195}, 1, 9}, {JuiceGlasses + 1, {959, 257}, 0.95f, 8},
                {JuiceGlasses + 2, {924, 318}, 0.9f, 7}},
     .parts = {portion(juiceGlass, 2, 4, 1).around({0.25f, 0.2f}).doing(grow(0.12f)),
               garnish(portion(juiceGlass, 5, 6, 1))},
     .anchor = {0.25f, 0.2f}, .item = item::juiceMachine, .onto = CupcakePlates,
     .food = {{.adds = juice, .needs = cupcake}},
     .stock = Stock::Delivered, .holds = 1, .hiddenWhenEmpty = true, .adding = "extra item add.mp3"},
    Row{.kind = Kind::Machine, .picture = "T25N_Cupcake_Machine1.png",
     .places = {{JuiceMachine, {1032, 69}, 1, 11, {1008, 31}}},
     .parts = {part(juiceMachine, 2, 4), part(juiceMachine, 5, 6, Seen::Working).fromTheStart(),
               part(juiceMachine, 7, 11, Seen::Working).fromTheStart().atWork(bubble),
               part(juiceMachine, 12, Seen::Working).fromTheStart().atWork(juiceAppears), part(juiceMachine, 13, 15)},
     .item = item::juiceMachine, .onto = JuiceGlasses, .reach = Reach::Every, .start = Start::ByTap, .needsRoom = false,
     .halfTimeToLearn = true, .shakes = {throb(1.04f, 1.04f, 0.04f)}, .working = "mixer run_truck 1.mp3"},
    Row{.kind = Kind::Holder, .picture = "T25N_Cupcake_Plate1.png",
     .places = {{CupcakePlates, {866, 195}, 1, 10}, {CupcakePlates + 1, {833, 274}, 0.9f, 9},
                {CupcakePlates + 2, {812, 348}, 0.8f, 8}},
     .parts = {food(cupcakePlate, 2, 5, juice).around({0.65f, 0.37f}).doing(grow(0.12f)),
               garnish(food(cupcakePlate, 6, 7, juice)),
               part(cupcakePlate, 8), food(cupcakePlate, 9, 11, cupcake).doing(jump(40, 0.24f))},
     .item = item::cupcakePlate, .recipes = {{cupcake, 506}, {cupcake | juice, 507}},
     .emptied = "noodles plate pick_truck 2.mp3"},
}};

// They are baked in the oven of the pies.
const Line cookies = {510, {
    bringing({.adds = cookie},
             source({RawCookies, {143, 30}, 1, 1}, "T25N_Pie_CookieRaw", 4, PieOven, {0.033f, 0.18f, 35},
                    item::cookies),
             CookiePlates),
    Row{.kind = Kind::Holder, .picture = "T25N_Pie_CookiePlate1.png",
     .places = {{CookiePlates, {147, 229}, 1, 9}, {CookiePlates + 1, {197, 321}, 0.9f, 8}},
     .parts = {part(cookiePlate, 2, 3), food(cookiePlate, 4, 6, cookie).around({0.4f, 0.4f}).doing(rock(35)),
               part(cookiePlate, 7)},
     .item = item::pieOven, .recipes = {{cookie, 510}}, .emptied = "donut plate pick_truck 1.mp3"},
}};

// The oven here bakes for two lines: its pictures are split by .with(pie) and .with(cookie), and
// the cookie trays in the line above send their food to this same PieOven. It starts by its
// source, not by a tap of its own, and has no burnt or smoking pictures, as the row does not set
// .burns. Jam needs a pie below it, so the plates know just two mixes: pie (64) is dish 508 and
// pie | jam (192) is dish 509. Without this line the cookies would have no oven.
const Line pies = {.dish = 508, .rows = {
    topping({Jam, {323, 341}, 1, 6}, "T25N_Pie_Jam", 11, item::jam, PiePlates, {.adds = jam, .needs = pie},
            "cream add.mp3", {0.015f, 0.18f, 35}),
    Row{.kind = Kind::Machine, .picture = "T25N_Pie_Oven1.png", .places = {{PieOven, {300, 67}, 1, 1, {353, 81}}},
     .parts = {inOven(pieOven, 2, Seen::Raw).with(pie), inOven(pieOven, 3, Seen::Cooked).with(pie),
               inOven(pieOven, 5, Seen::Raw).with(cookie), inOven(pieOven, 6, Seen::Cooked).with(cookie),
               steam("T10_Steam.plist", {95, 46}, 0.72f), ovenLight(pieOven, 8, Seen::Working),
               part(pieOven, 9, Seen::Working).late(0.2f), part(pieOven, 10).atWork(seq(wait(0.2f), hide()))},
     .item = item::pieOven, .reach = Reach::Every, .start = Start::BySource, .needsRoom = false,
     .fades = {.rawOut = Fades::never}, .starting = ovenDoor, .working = ovenHum},
    bringing({.adds = pie}, source({RawPies, {140, 111}, 1, 1}, "T25N_Pie_Raw", 3, PieOven, {0.033f, 0.18f, 35}),
             PiePlates),
    Row{.kind = Kind::Holder, .picture = "T25N_Pie_Plate1.png",
     .places = {{PiePlates, {280, 171}, 1, 9}, {PiePlates + 1, {294, 251}, 0.95f, 8}},
     .parts = {part(piePlate, 2), food(piePlate, 3, 4, pie).doing(rock(35)),
               food(piePlate, 5, jam).around({0.67f, 0.5f}).doing(grow(0.2f)), food(piePlate, 6, pie).doing(rock(35)),
               food(piePlate, 7, 13, jam).late(0, 0.04f).doing(pop(0.2f), jump(20, 0.3f))},
     .item = item::pieOven, .recipes = {{pie, 508}, {pie | jam, 509}}, .emptied = "noodles plate pick_truck 2.mp3"},
}, .under = {decor("T25N_BaseUp.png", {141, 125}, 1)}};

// Toppings come in any order, but without chocolate they make no dish.
const Line waffles = {.dish = 501, .rows = {
    source({Batter, {643, 52}, 1, 1}, "T25N_Waffle_Raw", 4, WaffleMakers, {0.034f, 0.18f, 35}),
    topping({Strawberries, {442, 184}, 1, 9}, "T25N_Waffle_Strawberry", 14, item::strawberry, WafflePlates,
            {.adds = strawberries, .needs = waffle}, "extra item add.mp3", {0.018f, 0.18f, 35, {10, 11, 12}}),
    topping({Cream, {452, 303}, 1, 8}, "T25N_Waffle_Cream", 3, item::cream, WafflePlates,
            {.adds = cream, .needs = waffle}, "cream add.mp3", {0.05f, 0.2f, 35}),
    topping({Chocolate, {503, 52}, 1, 1}, "T25N_Waffle_Choco", 3, item::chocolate, WafflePlates,
            {.adds = chocolate, .needs = waffle}, "cream add.mp3", {0.05f, 0.2f, 35}),
    Row{.kind = Kind::Cooker, .picture = "T25N_Waffle_Maker1.png",
     .places = {{WaffleMakers, {696, 169}, 1, 9, {742, 157}}, {WaffleMakers + 1, {680, 252}, 0.9f, 8, {724, 249}},
                {WaffleMakers + 2, {667, 332}, 0.8f, 7, {705, 332}}},
     .parts = {part(waffleMaker, 2, Seen::Raw).around({0.6f, 0.4f}).doing(swellsAt(3)), part(waffleMaker, 3),
               part(waffleMaker, 4, Seen::Raw).around({0.4f, 0.48f}).doing(swellsAt(1)), part(waffleMaker, 5),
               part(waffleMaker, 8, Seen::Cooked), part(waffleMaker, 9, Seen::Burnt),
               part(waffleMaker, 10, Seen::Working).doing(ladle),
               steam("T10_Steam.plist", {88, 56}, 0.8f), smoke("DHCommonSteamBurn.plist", {88, 56}, 0.8f),
               part(waffleMaker, 11, Seen::Working).doing(ladle),
               part(waffleMaker, 12, Seen::Working).movedBy({0, 10}).doing(between(1, 2)),
               part(waffleMaker, 12, Seen::Working).movedBy({38, -6}).doing(between(3, 4)),
               part(waffleMaker, 13, 14, Seen::Working).doing(between(5, 19.5f)),
               lamp(15, 15.5f, 19), lamp(16, 10.5f, 14.5f), lamp(17, 5, 9.5f), part(waffleMaker, 18).atWork(lidShuts)},
     .item = item::waffleMaker, .onto = WafflePlates, .food = {{.adds = waffle}}, .burns = true,
     .fades = {.rawOut = Fades::never, .cookedIn = {0.975f, 0.975f}}, .shakes = {bake}},
    Row{.kind = Kind::Holder, .picture = "T25N_Waffle_Plate1.png",
     .places = {{WafflePlates, {568, 170}, 1, 7}, {WafflePlates + 1, {568, 256}, 0.9f, 6},
                {WafflePlates + 2, {568, 331}, 0.8f, 5}},
     .parts = {food(wafflePlate, 2, waffle).around({0.5f, 0.35f}).doing(rock(35)),
               food(wafflePlate, 3, chocolate).around({0.5f, 0.45f}).doing(grow(0.2f)),
               food(wafflePlate, 4, cream).around({0.5f, 0.45f}).doing(grow(0.2f)),
               food(wafflePlate, 5, 6, strawberries).late(0, 0.05f).doing(pop(0.2f), jump(20, 0.3f)),
               part(wafflePlate, 7)},
     .item = item::wafflePlate,
     .recipes = {{waffle, 501}, {waffle | chocolate, 502}, {waffle | chocolate | strawberries, 503},
                 {waffle | chocolate | cream, 504}, {waffle | chocolate | strawberries | cream, 505}},
     .emptied = "donut plate pick_truck 1.mp3"},
}, .under = {decor("T25N_BaseDonw.png", {578, 57}, 1)}};

// Holds the lines by address, so they have to outlive the plan, which they do as objects of the
// same namespace. The taps name the first Id of each group, such as WafflePlates for all three
// plates. The tutorial of dish 501 joins two guided lists, a waffle and then a cupcake. That of
// 507 is spelled out step by step because juice runs through two chains: the cupcake oven is
// waited for and tapped, then the juice machine is tapped and waited for, and last come the glass
// and the plate.
const Plan plan = {
    .music = "birthday playarea music_qv.mp3",
    .thrown = "dustbin throw.mp3",
    .lines = {&cupcakes, &cookies, &pies, &waffles},
    .taps = {{{CupcakePlates, JuiceGlasses, CupcakeOven, JuiceMachine, WafflePlates, Strawberries, Batter, Cream,
               Chocolate, WaffleMakers, PiePlates, CookiePlates, RawPies, RawCookies, Jam}}},
    .highlights = {Strawberries, Cream, Chocolate, Jam},
    .tutorials = {
        {.dish = 501, .steps =
            guided(lesson(Batter, WaffleMakers, WafflePlates, 3, "Customer wants Waffle. Let's get cooking!")) +
            guided(focused(lesson(CupcakeOven, CupcakeOven, CupcakePlates, 1,
                                  "Customer wants  Cupcake. Let's get cooking!"),
                           {{CupcakeOven, {0, -15}, 1.1f}}))},
        {.dish = 507, .steps = guided(focused({
            {.form = Step::Form::Wish, .station = CupcakeOven, .says = "Customer wants  Juice. Let's get cooking!",
             .customer = 1},
            {.form = Step::Form::Wait, .station = CupcakeOven}, {.station = CupcakeOven},
            {.station = JuiceMachine}, {.form = Step::Form::Wait, .station = JuiceMachine},
            {.station = JuiceGlasses}, {.station = CupcakePlates, .circle = 1.1f},
        }, {{JuiceMachine, {0, 20}, 1.1f}, {JuiceGlasses, {0, 20}, 0.9f}}))},
        {.dish = 508, .steps = ovenLesson(RawPies, PiePlates, "Customer wants Pie. Let's get cooking!")},
        {.dish = 510, .steps = ovenLesson(RawCookies, CookiePlates, "Customer wants Cookie. Let's get cooking!")},
    },
};
}  // namespace valentine2
