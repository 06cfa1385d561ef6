/*
 * Describes as data how the four Christmas lines cook and serve, and ties them into one plan. Food
 * travels as a set of layer bits: a machine or cooker row adds its bit and names in onto the row
 * of holders that receives it, toppings add more bits there, and the holder's recipes turn the
 * finished set into a dish number. Pictures are chosen from the same bits and from the state of
 * the station. T3_Christmas passes the plan to its Kitchen base and then sets up the lines one by
 * one.
 */
#include "trucks/t03_christmas/stations.h"

#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"

namespace christmas {
namespace {
namespace item {
// Rows point at these through their item field. The coffee machine and its cups share item 2, and
// the cupcake oven and its plates share item 9, while cake and pizza keep cooker and plate apart:
// 1 and 4, 0 and 3. The inner namespace is needed because names such as coffeeMachine and pizzaPan
// are used again below for picture patterns.
constexpr ItemId pizzaPan{0}, cakeOven{1}, coffeeMachine{2}, pizzaPlate{3}, cakePlate{4}, cream{7}, sauce{8},
    cupcakeOven{9}, trees{10}, chips{11};
}

// The number given to part() or food() takes the place of %d, so part(coffeeMachine, 5) is
// T4N_CFMachine5.png. Particles that sit on such a picture name it in full, and renumbering a
// picture means changing both.
constexpr const char* coffeeMachine = "T4N_CFMachine%d.png";
constexpr const char* cupcakeOven = "T4N_CCOven%d.png";
constexpr const char* cakeOven = "T4N_CKOven%d.png";
constexpr const char* pizzaPan = "T4N_PZOvenPan%d.png";
constexpr const char* pizzaPlate = "T4N_PZOvenPlate%d.png";
// The first two are offsets that shift a part within its oven. The third is a point in the
// kitchen, shared by the pizza oven's box pictures and its locks, so that they stay aligned.
constexpr Vec2 inCupcakeOven{47, 4}, inCakeOven{55, 34}, pizzaOven{999, 185};
// The full pizza: 32 + 64 + 128 = 224.
constexpr Layers topped = crust | sauce | chips;

// An oven is lit until its food is taken.
Part light(const char* picture, int number) {
    // Shared by pictures 2 and 8 of the cake oven and picture 6 of the pizza pan, so a change to
    // the glow shows in both lines. The cupcake oven has its own glow with the same numbers.
    return part(picture, number, Seen::Filled).doing(faded(0), glow(100, 255, 0.5f));
}

// The two shares add up to the whole of the cue's time: with 5 seconds the picture waits for 2 and
// grows for 3. If they summed to more than 1, the growth would outlast the work. Rows pass the
// function itself, since the seconds are known only once there is a cue.
Motion rise(const Cue& c) { return seq(sized(1, 0), wait(0.4f * c.seconds), scaleTo(1, 0.6f * c.seconds)); }
}  // namespace

// The machine adds brew to the row of Cups, whose only recipe turns that single bit into dish 505.
// The three cups take ids 14, 15 and 16. The bubbles are attached to picture 5 and the pouring to
// picture 6, and in both cases the picture they sit on is listed before them. Cups are marked as
// not throwable, as are the cupcake plates, whereas the cake and pizza plates leave that field at
// its default.
const Line coffee = {505, {
    Row{.kind = Kind::Machine, .picture = "T4N_CFMachine1.png",
     .places = {{CoffeeMachine, {90, 270}, 1, 7, {108, 378}}},
     .parts = {part(coffeeMachine, 2, 3), part(coffeeMachine, 4, Seen::Used),
               part(coffeeMachine, 5, Seen::Working).around({0.7f, 0.5f}).doing(rise),
               part("CPCoffeeBubble.plist", Seen::Working).on("T4N_CFMachine5.png").pinnedAt({128, 88}),
               part(coffeeMachine, 6, Seen::Used),
               part("CPCoffeePour.plist", Seen::Working).on("T4N_CFMachine6.png").pinnedAt({124, 109}).atZ(-1),
               part(coffeeMachine, 7, 10)},
     .byCorner = true, .item = item::coffeeMachine, .onto = Cups, .food = {{.adds = brew}}, .reach = Reach::Every,
     .working = "coffee pour_christmas truck.mp3"},
    Row{.kind = Kind::Holder, .picture = "T4N_CFPlate1.png",
     .places = {{Cups, {131, 217}, 1, 8}, {Cups + 1, {81, 167}, 1, 9}, {Cups + 2, {24, 120}, 1, 10}},
     .parts = {food("T4N_CFPlate%d.png", 2, 4, brew),
               part("CPCoffeeBubble.plist", Seen::Food).with(brew).pinnedAt({30, 66})},
     .anchor = {0.5f, 0}, .byCorner = true, .item = item::coffeeMachine, .recipes = {{brew, 505}}, .throwable = false,
     .emptied = "coffee cup pick_christmas truck.mp3"},
}};

// Unlike the coffee machine, the oven sets its start to ByTap and does not ask for room on the
// plates. Its inner pictures 2 to 5 share one offset, so they shift together. Pictures 9 and 10
// are given outside the row, in over, yet at the oven's own point {548, 76}: moving the oven means
// changing both. On the plates, layer cupcakes alone makes dish 506.
const Line cupcake = {.dish = 506, .rows = {
    Row{.kind = Kind::Machine, .picture = "T4N_CCOven1.png", .places = {{CupcakeOven, {548, 76}, 1, 2, {623, 92}}},
     .parts = {part(cupcakeOven, 2, Seen::Working).movedBy(inCupcakeOven),
               part(cupcakeOven, 3, Seen::Raw).movedBy(inCupcakeOven),
               part(cupcakeOven, 4, Seen::Cooked).movedBy(inCupcakeOven),
               part(cupcakeOven, 5, Seen::Working).movedBy(inCupcakeOven),
               part(cupcakeOven, 6, Seen::Working).doing(glow(100, 255, 0.5f)), part(cupcakeOven, 7, Seen::Working),
               part(cupcakeOven, 8, Seen::Idle)},
     .builtIn = true, .item = item::cupcakeOven, .onto = CupcakePlates, .food = {{.adds = cupcakes}},
     .reach = Reach::Every, .start = Start::ByTap, .needsRoom = false, .starting = "oven door_patricks day.mp3",
     .working = "oven run_ZQD.mp3"},
    Row{.kind = Kind::Holder, .picture = "T4N_CCPlate1.png",
     .places = {{CupcakePlates, {552, 175}, 1, 9}, {CupcakePlates + 1, {554, 257}, 0.93f, 8},
                {CupcakePlates + 2, {554, 334}, 0.85f, 7}},
     .parts = {part("T4N_CCPlate%d.png", 2),
               food("T4N_CCPlate%d.png", 3, 4, cupcakes).late(0, 0.03f).doing(pop(0.2f), jump(20, 0.3f)),
               part("T4N_CCPlate%d.png", 5, 6)},
     .item = item::cupcakeOven, .recipes = {{cupcakes, 506}}, .throwable = false,
     .emptied = "pick 5_tamber louxin.mp3"},
}, .over = {decor(cupcakeOven, 9, 10, {548, 76}, 5)}};

// Batter goes to CakeOvens, and the baked sponge from there to CakePlates. Toppings have a fixed
// order, because cream needs sponge and trees need sponge and cream together. The layers therefore
// grow from 4 to 12 to 28, which are dishes 507, 508 and 509; sponge with trees but no cream, 20,
// has no recipe. Cream starts 22 above its place and settles there in a quarter of a second. As y
// rises from oven to oven, the scale falls from 1 to 0.92 and 0.85, and the plates shrink in a
// similar way.
const Line cake = {507, {
    Row{.kind = Kind::Cooker, .picture = "T4N_CKOven1.png",
     .places = {{CakeOvens, {258, 171}, 1, 9, {310, 163}}, {CakeOvens + 1, {293, 263}, 0.92f, 8, {333, 251}},
                {CakeOvens + 2, {325, 345}, 0.85f, 7, {361, 333}}},
     .parts = {light(cakeOven, 2), part(cakeOven, 4, Seen::Raw).movedBy(inCakeOven),
               part(cakeOven, 5, Seen::Cooked).movedBy(inCakeOven), part(cakeOven, 6, Seen::Burnt).movedBy(inCakeOven),
               steam("DHCommonSteam.plist", {}, 0.6f).centred({0, -5}),
               smoke("DHCommonSteamBurn.plist", {}, 0.6f).centred({0, -5}),
               light(cakeOven, 8), part(cakeOven, 9, Seen::Filled), part(cakeOven, 10, Seen::Empty), part(cakeOven, 11),
               part(cakeOven, 12, Seen::Empty), part(cakeOven, 13, Seen::Filled), part(cakeOven, 14)},
     .item = item::cakeOven, .onto = CakePlates, .food = {{.adds = sponge}}, .burns = true,
     .starting = "oven door_ZQD.mp3", .working = "oven run_birthday.mp3", .adding = "extra item add_ZQD.mp3"},
    Row{.kind = Kind::Holder, .picture = "T4N_CKPlate1.png",
     .places = {{CakePlates, {409, 173}, 1, 9}, {CakePlates + 1, {423, 254}, 0.92f, 8},
                {CakePlates + 2, {439, 336}, 0.86f, 7}},
     .parts = {food("T4N_CKPlate%d.png", 2, sponge).doing(pop(0.3f)),
               food("T4N_CKPlate%d.png", 3, cream).doing(seq(place({0, 22}), moveTo({}, 0.25f).eased(Ease::BackOut))),
               food("T4N_CKPlate%d.png", 4, 7, trees).late(0, 0.02f).doing(jump(22, 0.25f))},
     .item = item::cakePlate, .recipes = {{sponge, 507}, {sponge | cream, 508}, {sponge | cream | trees, 509}},
     .emptied = "pick 2_tamber louxin.mp3"},
    source({Batter, {124, 74}, 1, 2}, "T4N_CKRaw", 2, CakeOvens),
    topping({Cream, {388, 59}, 1, 11}, "T4N_CKCream", 3, item::cream, CakePlates, {.adds = cream, .needs = sponge},
            "cream add_ZQD.mp3"),
    topping({Trees, {254, 68}, 1, 10}, "T4N_CKTree", 5, item::trees, CakePlates,
            {.adds = trees, .needs = sponge | cream}, "extra item add_ZQD.mp3", {0.03f, 0.2f, 22}),
}};

// Sauce and chips each need only the crust, so they can be added in either order. Layers 32, 96,
// 160 and 224 are dishes 501 to 504, and each set has its own pictures: 2 for crust alone, 4, 7
// and 9 with sauce, 3, 7 and 9 with chips, and 5, 6, 8 and 10 with both. Pictures 7 and 9 are
// listed twice because "crust and exactly one topping" cannot be said with a single pair of wanted
// and unwanted layers. Without the unless() calls, pictures for one topping would stay under those
// for two.
const Line pizza = {.dish = 501, .rows = {
    Row{.kind = Kind::Cooker, .picture = "T4N_PZOvenPan1.png",
     .places = {{PizzaPans, {1043, 236}, 1, 4, {948, 259}}, {PizzaPans + 1, {1019, 145}, 0.95f, 3, {937, 162}},
                {PizzaPans + 2, {996, 61}, 0.9f, 2, {923, 77}}},
     .parts = {part(pizzaPan, 2, Seen::Raw), part(pizzaPan, 3, Seen::Cooked), part(pizzaPan, 4, Seen::Burnt),
               part(pizzaPan, 5), light(pizzaPan, 6).movedBy({-5, 46}),
               steam("DHCommonSteam.plist", {67, 57}, 0.7f), smoke("DHCommonSteamBurn.plist", {67, 57}, 0.7f),
               part("T4N_PZOvenLock#.png", Seen::Locked).inKitchen(pizzaOven, 10)},
     .item = item::pizzaPan, .onto = PizzaPlates, .food = {{.adds = crust}}, .burns = true,
     .working = "bbq_christmas truck.mp3", .adding = "extra item add_ZQD.mp3"},
    Row{.kind = Kind::Holder, .picture = "T4N_PZOvenPlate1.png",
     .places = {{PizzaPlates, {693, 173}, 1, 9}, {PizzaPlates + 1, {680, 261}, 0.93f, 8},
                {PizzaPlates + 2, {672, 342}, 0.88f, 7}},
     // A pizza makes room for what lies beside it: there are pictures of it alone, with one and with two.
     .parts = {food(pizzaPlate, 2, crust).unless(sauce | chips).doing(pop(0.3f)),
               food(pizzaPlate, 3, chips).unless(sauce).around({0.65f, 0.4f}).late(0.1f)
                   .doing(grow(0.12f), drop(20, 0.12f)),
               food(pizzaPlate, 4, sauce).unless(chips).around({0.65f, 0.52f}).late(0.1f)
                   .doing(grow(0.1f), jump(30, 0.2f)),
               food(pizzaPlate, 5, 6, topped),
               food(pizzaPlate, 7, crust | sauce).unless(chips), food(pizzaPlate, 7, crust | chips).unless(sauce),
               food(pizzaPlate, 8, topped),
               food(pizzaPlate, 9, crust | sauce).unless(chips), food(pizzaPlate, 9, crust | chips).unless(sauce),
               food(pizzaPlate, 10, topped)},
     .item = item::pizzaPlate, .recipes = {{crust, 501}, {crust | sauce, 502}, {crust | chips, 503}, {topped, 504}},
     .emptied = "bbq pick_patricks day.mp3"},
    source({Dough, {814, 63}, 1, 2}, "T4N_PZRaw", 8, PizzaPans),
    topping({Sauce, {824, 207}, 1, 6}, "T4N_PZSauce", 3, item::sauce, PizzaPlates, {.adds = sauce, .needs = crust},
            "cream add_ZQD.mp3", {0.02f, 0.1f, 10}),
    topping({Chips, {798, 303}, 1, 5}, "T4N_PZFries", 8, item::chips, PizzaPlates, {.adds = chips, .needs = crust},
            "extra item add_ZQD.mp3", {0.008f, 0.1f, 10}),
}, .under = {
    decor("T4N_PZOvenBox1.png", pizzaOven, 2), decor("T4N_PZOvenBox2.png", pizzaOven, 3),
    decor("T4N_PZOvenBox3.png", pizzaOven, 4), decor("T4N_PZOvenBox4.png", pizzaOven, 5),
    decor("T4N_PZOvenBox5.png", pizzaOven, 6), decor("T4N_PZOvenBox6.png", pizzaOven, 7),
}};

// Holds the lines by address, so they must outlive it, which they do as globals. Each row but
// CoffeeMachine stands in exactly one group of taps. The highlights are the four rows made with
// topping(); the two sources, Batter and Dough, are left out. The tutorial joins its steps with +,
// so their order is the order written: pizza from Dough over PizzaPans to PizzaPlates, then cake
// from Batter over CakeOvens to CakePlates, and last a single step at the Cups.
const Plan plan = {
    .music = "christmas playarea music_qv.mp3",
    .lines = {&coffee, &cupcake, &cake, &pizza},
    .taps = {{.rows = {Cups}, .takes = Taps::Takes::HitOrReady, .backwards = true},
             {{CakePlates, Trees, Cream, Batter, CakeOvens, PizzaPlates, Dough, Chips, Sauce, PizzaPans}},
             {{CupcakePlates, CupcakeOven}}},
    .highlights = {Cream, Trees, Sauce, Chips},
    .tutorials = {{.dish = 501, .steps =
        lesson(Dough, PizzaPans, PizzaPlates, 0, "Customer wants a Ribs. Let's get cooking!", 0.8f) +
        lesson(Batter, CakeOvens, CakePlates, 3, "Customer wants a Charlotte Cake. Let's get cooking!", 0.8f) +
        Step{.station = Cups, .customer = 2, .bubble = 2, .focus = {30, 35}, .circle = 0.8f}}},
};
}  // namespace christmas
