/*
 * Lays out the Halloween kitchen as data: four lines of station rows, and the plan that joins them
 * with taps, highlights and tutorials. Raw food goes from a source to a cooker and on to a holder,
 * where toppings add further layer bits; the holder's recipes then turn the finished set of bits
 * into a dish number. Helpers at the top build the parts and motions that the cake and oven rows
 * repeat. The lines use tremble while they are being initialised, so it has to stay defined above
 * them.
 */
#include "trucks/t23_halloween/stations.h"

#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"

namespace halloween {
namespace {
namespace item {
// These must equal the item ids in T23_PTCfg::menu(), which hold the costs, times and places. The
// nested namespace keeps item::pan apart from the picture pattern pan, and item::kiwi from the
// layer kiwi.
constexpr ItemId sausagePlate{0}, oven{1}, mocktailMachine{2}, pumpkinPlate{3}, creamMachine{6}, noodles{7}, sauce{9},
    dip{10}, cheese{12}, strawberry{13}, kiwi{14}, pan{16};
}

// The %d takes a picture number, so part(pan, 3, Seen::Raw) shows T23N_Sausage_Pan3.png; two
// numbers give a range of pictures.
constexpr const char* pan = "T23N_Sausage_Pan%d.png";
constexpr const char* sausagePlate = "T23N_Sausage_Plate%d.png";
constexpr const char* beater = "T23N_BeaterMachine%d.png";
// One numbering serves the whole cake: 1 is the plate, 2 to 4 the bottom, 5 and 6 the middle, 7
// and 8 the top, and 9 to 22 the berries. The last picture of each sponge range, 4, 6 or 8, is its
// cream.
constexpr const char* cakePlate = "T23N_Cake_Plate%d.png";
constexpr const char* oven = "T23N_Pumpkin_OvenFood%d.png";
// Pictures 2 to 23 belong to the plate and show without any food; 24 is the baked pumpkin, 25 the
// noodles, 26 the kiwi, 27 and 28 the sauce.
constexpr const char* pumpkinPlate = "T23N_Pumpkin_Pumpkin%d.png";
constexpr const char* mixer = "T23N_Mocktail_Machine%d.png";
// The door parts, the oven back beneath the line and the front above it all use this point, so
// they move together when it changes. The steam and the food inside follow the places in the Ovens
// row instead.
constexpr Vec2 ovens{574, 58};  // the doors of all three are pictures of the whole front
// Sponges stack strictly in order: the Sponges row adds middle only onto bottom, and top only onto
// two, and adds nothing once cream or strawberries are there. A plate's sponges are therefore
// bottom, two or three, and the recipes need to cover just these: two | cream is 515, three |
// cream is 519.
constexpr Layers two = bottom | middle, three = two | top;

// Most of the cream machine trembles while it whips.
const Act tremble = throb(1.03f, 1.03f, 0.05f);

// The whisk lies flat on a clear picture, and widens as the cream gets stiff.
Motion widen(const Cue& c) {
    // Opacity stays at 0, as nothing here fades it in; what shows is the whisk attached to this
    // picture, carried along by the move and the stretch. The first three steps reset the state so
    // that each run starts alike. For a cue of 5 seconds the widening takes 4.
    return seq(faded(0), place({0, -5}), sized(1, 0.5f),
               both(moveTo({}, 0.8f * c.seconds), scaleTo(1.2f, 0.7f, 0.8f * c.seconds)));
}

// Runs beside widen for the same 80% of the time, growing the whisk from the 0.7 set in the
// machine's row to 0.9. spin(0.5f) yields an act, which has to be called with the cue to give a
// motion that both() can take.
Motion whisk(const Cue& c) { return both(scaleTo(0.9f, 0.8f * c.seconds), spin(0.5f)(c)); }

// Keeps the cream hidden for the 80% in which the whisk widens, then fades it in while it climbs
// 15 units. With 5 seconds that is 4 of waiting and 1 of rising. Change the 0.8 here together with
// the one in widen and whisk, and keep both shares adding up to the whole.
Motion creamRises(const Cue& c) {
    return seq(faded(0), place({0, -15}), wait(0.8f * c.seconds),
               both(fadeIn(0.2f * c.seconds), moveTo({}, 0.2f * c.seconds)));
}

// Up to where the bowl will be full.
Part rising(std::string picture, int portions) {
    // There is one such part for a batch of one, two or three portions, with pictures 6_1, 6_2 and
    // 6. The rise ends at offset zero, where the portion parts show the same pictures once the
    // batch is done, so the cream doesn't jump at the change.
    return part(std::move(picture), Seen::Working).making(portions).around({0.5f, 0.3f}).doing(tremble, creamRises);
}

// The number picks the picture and also the delay. A round lasts half a second per number plus one
// second, so splashes 1 to 4 repeat every 1.5, 2, 2.5 and 3 seconds and don't all burst together.
Part splash(int number, Vec2 at) {
    // Each round starts by restoring full opacity and zero size, because the one before it ended
    // faded out at full size; without that the splash would show only once.
    return part("T23N_BeaterSplas%d.png", number, Seen::Working).on("T23N_BeaterMachine7.png").pinnedAt(at)
        .around({0.5f, 1})
        .doing(forever(seq(faded(255), sized(0, 0), wait(0.5f * static_cast<float>(number)), scaleTo(1, 0.5f),
                           fadeOut(0.5f))));
}

// A layer of the cake sinks into the one below until there is cream between them.
Part sponge(int first, int last, Layers layer, float sunk) {
    // Shows a layer as long as the cake has no cream; then creamed() takes over with the same
    // sponge pictures, unsunk, plus the cream. For the middle, picture 5 sits 5 units low until
    // cream comes, then 5 and 6 show at full height. The ranges of both calls must therefore start
    // at the same number.
    return food(cakePlate, first, last, layer).unless(cream).movedBy({0, -sunk}).doing(pop(0.08f), jump(20, 0.15f));
}

// Asks for the sponge and the cream together, so on two | cream the bottom and middle calls apply
// and the top one doesn't. One cream bit thus fills every gap in the cake at once.
Part creamed(int first, int last, Layers layer) {
    return food(cakePlate, first, last, layer | cream).doing(jump(20, 0.15f));
}

// They lie on whatever is uppermost.
Part berries(Layers on, Layers without, float lower) {
    // The pictures fit the tallest cake, three sponges with cream, and lower brings them down for
    // the others: 15 for two | cream, 30 for two alone. Each of the six calls excludes the next
    // sponge, and cream where it isn't part of the set, so exactly one set of berries shows for
    // any cake. Without those exclusions a taller cake would also show the berries of the lower
    // ones.
    return food(cakePlate, 9, 22, strawberries | on).unless(without).movedBy({0, -lower}).around({0.45f, 0.83f})
        .late(0, 0.02f).doing(grow(0.2f));
}

// Steam and smoke share this placement, so the fumes keep their spot when a pumpkin goes from
// cooked to burnt.
Part overOvenFloor(const char* fumes, Seen seen) {
    return part(fumes, seen).centred().scaled(0.8f).doing(atHeight(22));
}
}  // namespace

// Raw sausages go into a pan, and from there to a plate as roast. Dip and cheese both need roast
// but not each other, so they can come in either order: roast | dip | cheese is 509 both ways.
// That leaves four possible sets, each with its recipe; a new topping needs recipes for all the
// sets it makes possible. Further places count up from the row's first id, as in Pans + 1, so
// those ids have to stay free for them.
const Line sausage = {506, {
    Row{.kind = Kind::Cooker, .picture = "T23N_Sausage_Pan1.png",
     .places = {{Pans, {172, 222}, 1, 6, {121, 200}}, {Pans + 1, {332, 222}, 1, 6, {287, 200}}},
     .parts = {part(pan, 2), frames("T23N_Sausage_Pan2_%d.png", 11, 0.075f).movedBy({32, 21}),
               part(pan, 3, Seen::Raw).doing(grow(0.14f), jiggle(1, 0.3f)),
               part(pan, 4, Seen::Cooked).doing(grow(0.14f), jiggle(1, 0.3f)),
               part(pan, 5, Seen::Burnt), steam("T10_Steam.plist", {70, 50}),
               smoke("DHCommonSteamBurn.plist", {70, 50}), part(pan, 6)},
     .item = item::pan, .onto = SausagePlates, .food = {{.adds = roast}}, .burns = true, .halfTimeToLearn = true,
     .working = "meat fry_truck 12.mp3", .adding = "extra item add.mp3"},
    Row{.kind = Kind::Holder, .picture = "T23N_Sausage_Plate1.png",
     .places = {{SausagePlates, {137, 314}, 1, 3}, {SausagePlates + 1, {254, 314}, 1, 4},
                {SausagePlates + 2, {372, 314}, 1, 5}},
     .parts = {food(sausagePlate, 2, 6, dip).around({0.6f, 0.65f}).doing(rock(26)),
               food(sausagePlate, 7, 9, cheese).around({0.25f, 0.5f}).late(0.1f, 0.033f)
                   .doing(pop(0.25f), jump(30, 0.25f)),
               food(sausagePlate, 10, 11, roast).around({0.5f, 0.4f}).doing(rock(35))},
     .item = item::sausagePlate,
     .recipes = {{roast, 506}, {roast | dip, 507}, {roast | cheese, 508}, {roast | dip | cheese, 509}},
     .emptied = "donut plate pick_truck 1.mp3"},
    topping({Dip, {176, 114}, 1, 7}, "T23N_Sausage_Dip", 10, item::dip, SausagePlates, {.adds = dip, .needs = roast},
            "cream add.mp3", {0.033f, 0.18f, 35}),
    topping({Cheese, {324, 119}, 1, 7}, "T23N_Sausage_Cheese", 5, item::cheese, SausagePlates,
            {.adds = cheese, .needs = roast}, "extra item add.mp3", {0.033f, 0.18f, 35}),
    source({RawSausages, {159, 31}, 1, 9}, "T23N_Sausage_Raw", 7, Pans, {0.033f, 0.18f, 35, {6}}),
}};

// One cake at a time grows on its plate, up to three layers. What goes on top ends the building.
const Line cake = {510, {
    Row{.kind = Kind::Topping, .picture = "T23N_Cake_Raw1.png", .places = {{Sponges, {807, 69}, 1, 2}},
     .parts = {part("T23N_Cake_Raw%d.png", 2, 6)}, .onto = CakePlate,
     .food = {{.adds = bottom, .without = cream | strawberries},
              {.adds = middle, .needs = bottom, .without = cream | strawberries},
              {.adds = top, .needs = two, .without = cream | strawberries}},
     .landing = {wobble(0.1f)}, .hop = {0.033f, 0.18f, 22, {5, 6}}, .adding = "extra item add.mp3"},
    Row{.kind = Kind::Topping, .picture = "T23N_BeaterMachine0.png",
     .places = {{CreamMachine, {993, 96}, 1, 2, {954, 133}}},
     .parts = {part(beater, 1).atWork(tremble), part(beater, 2), part(beater, 3).atWork(tremble),
               part(beater, 4, Seen::Working).around({0.58f, 0.28f}).doing(widen),
               part("T23N_BeaterMachineRound.png", Seen::Working).on("T23N_BeaterMachine4.png").pinnedAt({71, 35})
                   .scaled(0.7f).doing(whisk),
               part("T23N_Cake_SplashParti.plist", Seen::Working).pinnedAt({105, 61})
                   .doing(later(0.8f, stopEmitting())),
               part(beater, 5, Seen::Working).doing(tremble, forever(seq(moveTo({5, 0}, 0.2f), moveTo({-5, 0}, 0.2f)))),
               rising("T23N_BeaterMachine6_1.png", 1), rising("T23N_BeaterMachine6_2.png", 2),
               rising("T23N_BeaterMachine6.png", 3),
               portion("T23N_BeaterMachine6_%d.png", 1, 1, 1).upTo(1),
               portion("T23N_BeaterMachine6_%d.png", 2, 2, 2).upTo(2),
               portion(beater, 6, 6, 3), part(beater, 7).atWork(tremble),
               splash(1, {39, 74}), splash(2, {84, 59}), splash(3, {127, 52}), splash(4, {51, 65}),
               part(beater, 8, Seen::Working).doing(tremble), part(beater, 9, Seen::Idle),
               part(beater, 10, 11).atWork(tremble)},
     .item = item::creamMachine, .onto = CakePlate, .food = {{.adds = cream, .needs = bottom}},
     .landing = {wobble(0.1f)}, .halfTimeToLearn = true, .stock = Stock::Brewed, .working = "mixer run_truck 1.mp3",
     .adding = "cream add.mp3"},
    topping({Strawberries, {823, 175}, 1, 7}, "T23N_Cake_Strawberry", 30, item::strawberry, CakePlate,
            {.adds = strawberries, .needs = bottom}, "extra item add.mp3", {0.009f, 0.18f, 35, {2, 13, 30}},
            wobble(0.1f)),
    Row{.kind = Kind::Holder, .picture = "T23N_Cake_Plate1.png", .places = {{CakePlate, {784, 308}, 1, 6}},
     .parts = {sponge(2, 3, bottom, 0), creamed(2, 4, bottom), sponge(5, 5, middle, 5), creamed(5, 6, middle),
               sponge(7, 7, top, 8), creamed(7, 8, top),
               berries(bottom, middle | cream, 37.5f), berries(bottom | cream, middle, 38),
               berries(two, top | cream, 30),
               berries(two | cream, top, 15), berries(three, cream, 13.5f), berries(three | cream, 0, 0)},
     .recipes = {{bottom, 510}, {bottom | cream, 511}, {bottom | strawberries, 512},
                 {bottom | cream | strawberries, 513},
                 {two, 514}, {two | cream, 515}, {two | strawberries, 516}, {two | cream | strawberries, 517},
                 {three, 518}, {three | cream, 519}, {three | strawberries, 520}, {three | cream | strawberries, 521}}},
}};

// A pumpkin bakes in an oven and lands on a plate as baked; noodles need baked, while sauce and
// kiwi need both. Sauce and kiwi exclude each other, so a plate with baked | noodles | kiwi (504)
// refuses sauce, and no recipe has to cover the two together. Dropping either .without would allow
// a set that matches no dish. Fields are named here because this line also sets .under and .over,
// which put the oven's back behind the food and its front before it.
const Line pumpkin = {.dish = 501, .rows = {
    Row{.kind = Kind::Cooker, .picture = "T23N_Pumpkin_OvenFood1.png",
     .places = {{Ovens, {467, 30}, 1, 2, {490, 80}}, {Ovens + 1, {577, 30}, 1, 2, {602, 80}},
                {Ovens + 2, {682, 30}, 1, 2, {724, 80}}},
     .parts = {part(oven, 2, Seen::Raw).doing(grow(0.1f)), part(oven, 3, Seen::Cooked).doing(grow(0.1f)),
               part(oven, 4, Seen::Burnt), overOvenFloor("T10_Steam.plist", Seen::Steaming),
               overOvenFloor("DHCommonSteamBurn.plist", Seen::Smoking),
               part("T23N_Pumpkin_OvenDoor#_1.png", Seen::Shut).inKitchen(ovens, 2).late(0.12f)
                   .doing(glow(50, 170, 0.55f)),
               part("T23N_Pumpkin_OvenDoor#_2.png", Seen::Shut).inKitchen(ovens, 2),
               part("T23N_Pumpkin_OvenDoor#_3.png", Seen::Open).inKitchen(ovens, 2),
               part("T23N_Pumpkin_OvenDoor#_2.png", Seen::Locked).inKitchen(ovens, 2),
               part("T23N_PumpkinOvenLock.png", Seen::Locked).beside({0, -10}, 4)},
     .item = item::oven, .onto = PumpkinPlates, .food = {{.adds = baked}}, .burns = true,
     .fades = {.rawOut = {0.9f, 1}}, .starting = "oven door_ZQD.mp3", .working = "oven run_tea party_3.mp3"},
    Row{.kind = Kind::Holder, .picture = "T23N_Pumpkin_Pumpkin1.png",
     .places = {{PumpkinPlates, {502, 168}, 1, 14}, {PumpkinPlates + 1, {508, 256}, 0.9f, 13},
                {PumpkinPlates + 2, {515, 334}, 0.8f, 12}},
     .parts = {part(pumpkinPlate, 2, 23), food(pumpkinPlate, 24, baked).around({0.5f, 0.35f}).doing(rock(40, 10)),
               food(pumpkinPlate, 25, noodles).doing(drop(60, 0.12f)),
               food(pumpkinPlate, 26, kiwi).around({0.5f, 0.75f}).doing(grow(0.2f)),
               food(pumpkinPlate, 27, 28, sauce).around({0.5f, 0.75f}).doing(grow(0.2f))},
     .item = item::pumpkinPlate,
     .recipes = {{baked, 501}, {baked | noodles, 502}, {baked | noodles | sauce, 503}, {baked | noodles | kiwi, 504}},
     .emptied = "donut plate pick_truck 1.mp3"},
    source({RawPumpkins, {325, 20}, 1, 9}, "T23N_Pumpkin_Raw", 3, Ovens, {0.05f, 0.18f, 35}),
    topping({Noodles, {660, 156}, 1, 9}, "T23N_Pumpkin_Noodles", 5, item::noodles, PumpkinPlates,
            {.adds = noodles, .needs = baked}, "extra item add.mp3", {0.033f, 0.18f, 35, {5}}),
    topping({Sauce, {657, 248}, 1, 8}, "T23N_Pumpkin_Sauce", 3, item::sauce, PumpkinPlates,
            {.adds = sauce, .needs = baked | noodles, .without = kiwi}, "cream add.mp3", {0.04f, 0.2f, 15}),
    topping({Kiwi, {645, 326}, 1, 7}, "T23N_Pumpkin_Kiwi", 7, item::kiwi, PumpkinPlates,
            {.adds = kiwi, .needs = baked | noodles, .without = sauce}, "cream add.mp3", {0.022f, 0.2f, 15, {6}}),
}, .under = {decor("T23N_Pumpkin_OvenBack.png", ovens, 2)},
   .over = {decor("T23N_Pumpkin_OvenUP.png", ovens, 2), decor("T23N_Pumpkin_OvenUPShadow.png", ovens, 2)}};

// The machine needs no raw food and, with Reach::Every, serves the whole row of glasses rather
// than a single one. The glasses carry the machine's item, whose config entry lists 1, 2 and 3
// places by upgrade, matching the three glasses here; the Glass entry lists none. With drink as
// the only layer, one recipe is enough.
const Line mocktail = {505, {
    Row{.kind = Kind::Machine, .picture = "T23N_Mocktail_Machine1.png",
     .places = {{MocktailMachine, {1059, 268}, 1, 11, {1017, 219}}},
     .parts = {part(mixer, 2), part(mixer, 3, 4).atWork(jiggle(3, 0.15f)), part(mixer, 5, 10)},
     .item = item::mocktailMachine, .onto = Glasses, .food = {{.adds = drink}}, .reach = Reach::Every,
     .shakes = {throb(0.98f, 0.98f, 0.08f)}, .working = "mixer run_truck 1.mp3"},
    Row{.kind = Kind::Holder, .picture = "T23N_Mocktail_Glass1.png",
     .places = {{Glasses, {926, 216}, 1, 9}, {Glasses + 1, {885, 293}, 1, 8}, {Glasses + 2, {969, 293}, 1, 7}},
     .parts = {food("T23N_Mocktail_Glass%d.png", 2, 7, drink).doing(grow(0.12f)),
               food("T23N_Mocktail_Glass%d.png", 8, drink).late(0.12f).doing(drop(40, 0.1f))},
     .anchor = {0.4f, 0.25f}, .item = item::mocktailMachine, .recipes = {{drink, 505}}, .throwable = false,
     .emptied = "juice glass pick_truck 1.mp3"},
}};

// Holds pointers to the lines, which is fine as they are constants that live as long as the plan.
// Highlights name every topping station except Sponges, which starts a cake rather than finishing
// one. Each tutorial belongs to a line's plainest dish: 501, 506 and 510. Mocktail has none of its
// own; its step is appended to the pumpkin lesson with + and points at customer 2, so it comes
// after the pumpkin steps.
const Plan plan = {
    .music = "birthday playarea music_qv.mp3",
    .thrown = "dustbin throw.mp3",
    .lines = {&sausage, &cake, &pumpkin, &mocktail},
    .taps = {{{Glasses}, Taps::Takes::FirstReady},
             {{RawPumpkins, Noodles, Sauce, Kiwi, Ovens, PumpkinPlates}},
             {{RawSausages, SausagePlates, Dip, Cheese, Pans}},
             {{Sponges, CreamMachine, Strawberries, CakePlate}}},
    .highlights = {Noodles, Sauce, Kiwi, Dip, Cheese, Strawberries, CreamMachine},
    .tutorials = {
        {.dish = 501, .steps = wideAtFire(lesson(RawPumpkins, Ovens, PumpkinPlates, 0,
                                                 "Customer wants Pumpkin. Let's get cooking!", 0.8f)) +
            Step{.form = Step::Form::Wish, .station = Glasses, .says = "Customer wants Mocktail!", .customer = 2,
                 .bubble = 2, .focus = {0, 30}, .circle = 0.8f}},
        {.dish = 506, .steps = wideAtFire(lesson(RawSausages, Pans, SausagePlates, 1,
                                                 "Customer wants Sausage. Let's get cooking!", 0.8f))},
        {.dish = 510, .steps = {
            wish(Sponges, 3, "Customer wants Cake. Let's get cooking!", 0.8f),
            {.station = CakePlate, .bubble = 3, .focus = {50, 50}, .circle = 0.8f},
        }},
    },
    .lessonsHideRings = true,
};
}  // namespace halloween
