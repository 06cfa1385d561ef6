/*
 * Describes the kitchen as data: one line each for juice, meat and cake, and the plan that joins
 * them with taps, highlights and a tutorial. In the meat and cake lines food goes from a tray to a
 * cooker and on to a plate, while the juicer fills the glasses directly. Each step adds a layer
 * bit, and the bits on a plate or glass select the dish through its recipes. Rows point at each
 * other by station id and at the menu by item id, so these numbers must agree with stations.h and
 * the truck's configuration. The helpers at the top build the rows and parts that recur.
 */
#include "trucks/t04_birthday/stations.h"

#include "engine/particle_look.h"
#include "foundation/globals.h"
#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"

namespace birthday {
namespace {
namespace item {
// Kept in a namespace of their own because pan, cakePlate and meatPlate are also picture patterns
// below, and chips and chutney are also layers. Without the item:: prefix the names would clash or
// mean something else.
constexpr ItemId cakeOven{0}, pan{1}, cakePlate{2}, meatPlate{3}, strawberryFlavour{4}, chips{5},
    juicer{8}, happyBirthday{9}, chutney{10};
}

// In these patterns %d stands for the picture number. Number 1 is the bare pan or plate and serves
// as the row's own picture; the higher numbers are parts laid over it.
constexpr const char* pan = "T4NCKNPan%d.png";
constexpr const char* meatPlate = "T4NCKNPlate%d.png";
constexpr const char* cakePlate = "T2NCKPlate%d.png";
// Shared by most of the oven pictures under the cake line, which are stacked at this one point and
// differ in depth.
constexpr Vec2 oven{859, 215};

// A row of raw food. The feeds argument is the first station id of the cooker row that receives
// it: MeatPans for the meat, Ovens for the batter.
Row tray(Place place, const char* name, int last, int feeds) {
    return source(std::move(place), name, last, feeds,
                  {.step = 0.001f, .seconds = 0.2f, .height = 20, .squashes = true});
}

// A row of extras that go straight onto a plate. The plates argument is the first id of the holder
// row, and food names the layer added and the layer that must already be there: chips, for
// example, add 32 and need roast, 16.
Row bowl(Place place, const char* name, int last, ItemId item, int plates, Food food,
         const char* sound = "extra item add_ZQD.mp3") {
    return topping(std::move(place), name, last, item, plates, food, sound,
                   {.seconds = 0.2f, .height = 10, .squashes = true, .bowl = 20});
}

// Pictures first to last of a plate, shown for one layer. Each swells to 1.1 and settles back to
// 1, which takes 0.3 + 0.3 = 0.6 seconds. Pass the same number twice for a single picture; the
// candles use two, 4 and 5.
Part garnish(const char* plate, int first, int last, Layer layer) {
    return food(plate, first, last, layer).late(0, 0.05f)
        .doing(seq(scaleTo(1.1f, 0.3f).eased(Ease::BackOut), scaleTo(1, 0.3f).eased(Ease::SineIn)));
}

// This picture of the juicer takes turns with a second one.
Part churning(const std::string& name) { return part(name + ".png").atWork(alternate(name + "_2.png", name + ".png")); }

// The stretch and the hop run together: the sizes take 0.2 + 0.1 + 0.1 = 0.4 seconds and the jump
// 0.3, so the last squeeze happens after landing. The motion ends at the scale given by the cue
// and not at 1, so that a reduced station keeps its size.
Motion splashUp(const Cue& c) {
    return both(seq(sized(0, 0), scaleTo(0.9f, 1.2f, 0.2f).eased(Ease::SineInOut), scaleTo(1.1f, 0.9f, 0.1f),
                    scaleTo(c.scale, 0.1f).eased(Ease::SineInOut)),
                jump(20, 0.3f));
}

// The position is in kitchen coordinates and not relative to the pan, so each place needs its own
// burner, limited to it by only(). Moving a pan in the meat line means moving its burner as well.
Part burner(int place, Vec2 at, float scale) {
    return part("T4NCKNPanBase2.png").only(place).inKitchen(at, 10).scaled(scale);
}

// Steam and smoke rise from a smaller spot here than in other kitchens.
Act narrower(const Value& fumes) {
    // The lambda keeps a reference, so fumes must outlive each row that uses it; never pass a
    // temporary. The look is read when the cue comes and not here, because the rows are built
    // while global objects are still being initialised.
    return [&fumes](const Cue&) { return emittingWithin(particleLook(fumes).spread - Vec2{10, 25}); };
}

// The plist and the value given to narrower() describe the same effect, so change them as a pair.
// The same goes for narrowSmoke().
Part narrowSteam(Vec2 at) { return steam("DHCommonSteam.plist", at).doing(narrower(DHCommonSteam)); }

Part narrowSmoke(Vec2 at) { return smoke("DHCommonSteamBurn.plist", at).doing(narrower(DHCommonSteamBurn)); }

// The station is the door; its cake stands between the shelves of the oven.
std::vector<Part> ovenDoor() {
    // Steam and smoke sit at depth -1, behind the door. The door picture itself has to be among
    // the parts, because setupCake() makes the station's own picture invisible.
    std::vector<Part> parts = {
        narrowSteam({107, 29}).atZ(-1), narrowSmoke({107, 29}).atZ(-1),
        part("T2NCKOvenDoor#_2.png", Seen::Empty), part("T2NCKOvenDoor#_1.png", Seen::Filled),
        part("T2NCKOvenDoor#_1.png", Seen::Locked)};
    // The points are in kitchen coordinates, one for each oven from top to bottom. Depth 6 + place
    // gives 6, 7 and 8, the same depths as the oven pictures in the cake line's scenery and below
    // the doors at 11, 10 and 9.
    for (int place = 0; const Vec2 at : {Vec2{861, 103}, Vec2{853, 177}, Vec2{844, 247}}) {
        // The order of the states sets the picture number: for each oven, T2NCKItem1 is filled, 2
        // cooked and 3 burnt. The count starts again at 1 for the next oven.
        for (int number = 1; const Seen seen : {Seen::Filled, Seen::Cooked, Seen::Burnt})
            parts.push_back(part("T2NCKItem%d.png", number++, seen).only(place).inKitchen(at, 6 + place));
        // The third door's lock is shifted 10 to the left; the other two are centred.
        parts.push_back(part("T2NCKOvenDoorLock.png", Seen::Locked).only(place).centred({place == 2 ? -10.0f : 0, 0}));
        // This has to come last, since the cakes and the lock above both use the current place.
        ++place;
    }
    return parts;
}
}  // namespace

// The juicer needs no tray and serves every glass in the Glasses row. Drink is the only layer
// here, so there is a single recipe. Both rows name item::juicer, which ties machine and glasses
// to the same menu item. Pictures 3 and 4 of the juicer each alternate with a second picture while
// it works.
const Line juice = {505, {
    Row{.kind = Kind::Machine, .picture = "T2NJuicer1.png", .places = {{Juicer, {1024, 87}, 1, 5, {995, 117, 0.9f}}},
     .parts = {part("T2NJuicer%d.png", 2), churning("T2NJuicer3"), churning("T2NJuicer4"),
               part("T2NJuicer%d.png", 5, 8)},
     .item = item::juicer, .onto = Glasses, .food = {{.adds = drink}}, .reach = Reach::Every, .landing = {splashUp},
     .apart = 0.3f, .shakes = {throb(1.03f, 1.03f, 0.05f)}, .working = "mixer run_ZQD.mp3"},
    Row{.kind = Kind::Holder, .picture = "T2NJCPlate1.png",
     .places = {{Glasses, {1054, 133}, 1, 9}, {Glasses + 1, {1008, 210}, 0.9f, 8}, {Glasses + 2, {967, 277}, 0.9f, 7}},
     .parts = {food("T2NJCPlate%d.png", 2, 4, drink).doing(splashUp),
               food("T2NJCPlate%d.png", 5, 7, drink).late(0.5f, 0.1f).doing(seq(place({10, 20}), moveTo({}, 0.3f)))},
     .anchor = {0.5f, 0}, .item = item::juicer, .recipes = {{drink, 505}}, .throwable = false,
     .emptied = "juice glass pick_vizi vevav.mp3"},
}};

// Recipes are sums of layer bits: roast alone is 16 and gives 506, with chips 16 + 32 = 48 gives
// 507, with chutney 16 + 64 = 80 gives 508, and all three make 112 for 509. Chips and chutney need
// roast, so these four are the only sets a plate can hold; a new topping needs a recipe for every
// new combination. The plate's parts are listed as chips, roast, chutney, which is not the order
// in which food is added.
const Line meat = {.dish = 506, .rows = {
    tray({RawMeat, {149, 54}, 1, 10}, "T4NCKNRaw", 10, MeatPans),
    bowl({Chips, {282, 53}, 1, 21}, "T4NCKNChips", 6, item::chips, MeatPlates, {.adds = chips, .needs = roast}),
    bowl({Chutney, {412, 49}, 1, 22}, "T4NCKNSauce", 4, item::chutney, MeatPlates, {.adds = chutney, .needs = roast},
         "cream add_ZQD.mp3"),
    Row{.kind = Kind::Cooker, .picture = "T4NCKNPan1.png",
     .places = {{MeatPans, {194, 170}, 1, 20, {126, 169, 0.9f}}, {MeatPans + 1, {233, 257}, 0.9f, 19, {162, 259, 0.9f}},
                {MeatPans + 2, {266, 336}, 0.8f, 18, {199, 340, 0.9f}}},
     .parts = {burner(0, {189, 169}, 1), burner(1, {230, 258}, 0.9f), burner(2, {264, 332}, 0.8f),
               frames("T4NCKNPanOil%d.png", 9, 0.1f, Seen::Filled),
               part(pan, 3, Seen::Raw).doing(throb(1.05f, 1.05f, 0.1f)),
               part(pan, 4, Seen::Cooked).doing(throb(1.05f, 1.05f, 0.1f)),
               part(pan, 5, Seen::Burnt).doing(throb(1.05f, 1.05f, 0.1f)),
               narrowSteam({65, 37}), narrowSmoke({65, 37})},
     .item = item::pan, .onto = MeatPlates, .food = {{.adds = roast}}, .burns = true,
     .working = "deep fry_birthday.mp3", .adding = "extra item add_ZQD.mp3"},
    Row{.kind = Kind::Holder, .picture = "T4NCKNPlate1.png",
     .places = {{MeatPlates, {366, 164}, 1, 20}, {MeatPlates + 1, {385, 252}, 0.9f, 19},
                {MeatPlates + 2, {406, 329}, 0.8f, 18}},
     .parts = {garnish(meatPlate, 2, 2, chips), food(meatPlate, 3, roast).doing(pop(0.1f)),
               garnish(meatPlate, 4, 4, chutney)},
     .item = item::meatPlate,
     .recipes = {{roast, 506}, {roast | chips, 507}, {roast | chutney, 508}, {roast | chips | chutney, 509}},
     .emptied = "pan cake pick_ZQD.mp3"},
}, .under = {decor("T4NCKNPanBase1.png", {221, 235}, 10)}};

// Works like the meat line, with sponge as the base: 2 gives 501, 2 + 4 = 6 gives 502, 2 + 8 = 10
// gives 503 and 2 + 4 + 8 = 14 gives 504. The oven is split over depths 6 to 9 in the scenery at
// the end, so that the cakes from ovenDoor() can stand inside it. Changing one of those depths can
// put a cake in front of its shelf or hide it.
const Line cake = {.dish = 501, .rows = {
    tray({Batter, {683, 61}, 1, 5}, "T2NCKRaw", 6, Ovens),
    Row{.kind = Kind::Cooker, .picture = "T2NCKOvenDoor#_2.png",
     .places = {{Ovens, {859, 71}, 1, 11, {940, 83, 0.9f}}, {Ovens + 1, {859, 152}, 1, 10, {933, 155, 0.9f}},
                {Ovens + 2, {859, 222}, 1, 9, {922, 226, 0.9f}}},
     .parts = ovenDoor(), .item = item::cakeOven, .onto = CakePlates, .food = {{.adds = sponge}}, .burns = true,
     .starting = "oven door_ZQD.mp3", .working = "oven run_tea party_3.mp3", .adding = "extra item add_ZQD.mp3"},
    bowl({Strawberries, {542, 193}, 1, 20}, "T2NCKTopping1_", 3, item::strawberryFlavour, CakePlates,
         {.adds = strawberries, .needs = sponge}),
    bowl({Candles, {561, 309}, 1, 19}, "T2NCKTopping2_", 3, item::happyBirthday, CakePlates,
         {.adds = candles, .needs = sponge}),
    Row{.kind = Kind::Holder, .picture = "T2NCKPlate1.png",
     .places = {{CakePlates, {697, 167}, 1, 20}, {CakePlates + 1, {686, 260}, 0.9f, 19},
                {CakePlates + 2, {676, 345}, 0.8f, 18}},
     .parts = {food(cakePlate, 2, sponge).doing(pop(0.1f)), garnish(cakePlate, 3, 3, strawberries),
               garnish(cakePlate, 4, 5, candles)},
     .item = item::cakePlate,
     .recipes = {{sponge, 501}, {sponge | strawberries, 502}, {sponge | candles, 503},
                 {sponge | strawberries | candles, 504}},
     .emptied = "pizza plate pick_christmas truck.mp3"},
}, .under = {decor("T2NCKOven%d.png", 1, 2, oven, 6), decor("T2NCKOven3.png", oven, 7),
             decor("T2NCKOven4.png", oven, 8),
             decor("T2NCKOven%d.png", 5, 6, oven, 9), decor("T2NCKOven7.png", {859, 180}, 9)}};

// Lines are held by address, so they must live as long as the plan, which they do as constants of
// this namespace. Tap groups name rows by their first id; the juicer is in none of them. The
// tutorial walks through two orders: batter, oven and cake plate for the customer at 0, then raw
// meat, pan and meat plate for the customer at 3. A Wait step comes before each step that takes
// cooked food, as that food isn't ready at once.
const Plan plan = {
    .music = "birthday playarea music_qv.mp3",
    .lines = {&juice, &meat, &cake},
    .taps = {{{CakePlates, Strawberries, Candles, Batter, Ovens}},
             {{Glasses}, Taps::Takes::HitOrReady},
             {{MeatPlates, MeatPans, RawMeat, Chips, Chutney}}},
    .highlights = {Strawberries, Candles, Chutney, Chips},
    .tutorials = {{.dish = 501, .steps = {
        {.form = Step::Form::Wish, .station = Batter, .says = "Customer wants a Cake. Let's get cooking!",
         .customer = 0, .bubble = 0, .focus = {-15, 0}, .circle = 0.8f},
        {.form = Step::Form::Wait, .station = Ovens},
        {.station = Ovens},
        {.station = CakePlates, .bubble = 0, .circle = 0.8f},
        {.station = RawMeat, .customer = 3, .bubble = 3, .circle = 0.8f},
        {.form = Step::Form::Wait, .station = MeatPans, .circle = 0.9f},
        {.station = MeatPans, .circle = 0.9f},
        {.station = MeatPlates, .bubble = 3, .circle = 0.8f},
    }}},
};
}  // namespace birthday
