#include "trucks/t23_halloween/stations.h"

#include "trucks/kitchen/rows.h"

namespace halloween {
namespace {
enum Layer : Layers {
    roast = 1, dip = 2, cheese = 4,
    baked = 8, noodles = 16, kiwi = 32, sauce = 64,
    drink = 128,
    bottom = 256, middle = 512, top = 1024, cream = 2048, strawberries = 4096,
};
constexpr Layers two = bottom | middle, three = two | top;

// What belongs to all three ovens in one picture.
Part ovenDoor(const char* picture, Seen seen) {
    return {.picture = picture, .at = {574, 58}, .from = Part::From::Kitchen, .seen = seen};
}

Part ovenLight() {
    Part light = ovenDoor("T23N_Pumpkin_OvenDoor#_1.png", Seen::Shut);
    light.glows = true;
    return light;
}

Part sponge(int number, Layers layer, float lower) {
    Part part = food("T23N_Cake_Plate%d.png", number, number, layer, Arrival::Hop);
    part.at = {0, -lower};
    return part;
}

// They lie on whatever is uppermost.
Part berries(Layers on, Layers without, float lower) {
    Part part = food("T23N_Cake_Plate%d.png", 9, 22, strawberries | on, Arrival::Grow, without);
    part.at = {0, -lower};
    return part;
}
}  // namespace

const Line sausage = {506, {
    {.kind = Kind::Cooker, .picture = "T23N_Sausage_Pan1.png",
     .places = {{Pans, {172, 222}, 1, 6, {121, 200}}, {Pans + 1, {332, 222}, 1, 6, {287, 200}}},
     .parts = {part("T23N_Sausage_Pan%d.png", 2, 2), moving("T23N_Sausage_Pan2_%d.png", 11, {32, 21}),
               part("T23N_Sausage_Pan%d.png", 3, 3, Seen::Raw), part("T23N_Sausage_Pan%d.png", 4, 4, Seen::Cooked),
               part("T23N_Sausage_Pan%d.png", 5, 5, Seen::Burnt), part("T23N_Sausage_Pan%d.png", 6, 6)},
     .item = 16, .onto = SausagePlates, .food = {{.adds = roast}}, .burns = true, .halfTimeToLearn = true,
     .working = "meat fry_truck 12.mp3", .adding = "extra item add.mp3"},
    {.kind = Kind::Holder, .picture = "T23N_Sausage_Plate1.png",
     .places = {{SausagePlates, {137, 314}, 1, 3}, {SausagePlates + 1, {254, 314}, 1, 4}, {SausagePlates + 2, {372, 314}, 1, 5}},
     .parts = {food("T23N_Sausage_Plate%d.png", 2, 6, dip, Arrival::Hop), food("T23N_Sausage_Plate%d.png", 7, 9, cheese, Arrival::Hop),
               food("T23N_Sausage_Plate%d.png", 10, 11, roast, Arrival::Hop)},
     .item = 0, .recipes = {{roast, 506}, {roast | dip, 507}, {roast | cheese, 508}, {roast | dip | cheese, 509}},
     .emptied = "donut plate pick_truck 1.mp3"},
    topping({Dip, {176, 114}, 1, 7}, "T23N_Sausage_Dip", 10, 10, SausagePlates, {.adds = dip, .needs = roast}, "cream add.mp3"),
    topping({Cheese, {324, 119}, 1, 7}, "T23N_Sausage_Cheese", 5, 12, SausagePlates, {.adds = cheese, .needs = roast},
            "extra item add.mp3"),
    source({RawSausages, {159, 31}, 1, 9}, "T23N_Sausage_Raw", 7, Pans),
}};

// One cake at a time grows on its plate, up to three layers. What goes on top ends the building.
const Line cake = {510, {
    {.kind = Kind::Topping, .picture = "T23N_Cake_Raw1.png", .places = {{Sponges, {807, 69}, 1, 2}},
     .parts = {part("T23N_Cake_Raw%d.png", 2, 6)}, .onto = CakePlate,
     .food = {{.adds = bottom, .without = cream | strawberries},
              {.adds = middle, .needs = bottom, .without = cream | strawberries},
              {.adds = top, .needs = two, .without = cream | strawberries}},
     .adding = "extra item add.mp3"},
    {.kind = Kind::Topping, .picture = "T23N_BeaterMachine0.png", .places = {{CreamMachine, {993, 96}, 1, 2, {954, 133}}},
     .parts = {part("T23N_BeaterMachine%d.png", 1, 3), part("T23N_BeaterMachine%d.png", 4, 5, Seen::Working),
               {.picture = "T23N_BeaterMachine6_1.png", .seen = Seen::Portion, .portion = 1},
               {.picture = "T23N_BeaterMachine6_2.png", .seen = Seen::Portion, .portion = 2},
               {.picture = "T23N_BeaterMachine6.png", .seen = Seen::Portion, .portion = 3},
               part("T23N_BeaterMachine%d.png", 7, 7), part("T23N_BeaterMachine%d.png", 8, 8, Seen::Working),
               part("T23N_BeaterMachine%d.png", 9, 9, Seen::Idle), part("T23N_BeaterMachine%d.png", 10, 11),
               {.picture = "T23N_Cake_SplashParti.plist", .at = {105, 61}, .from = Part::From::Point, .seen = Seen::Working}},
     .item = 6, .onto = CakePlate, .food = {{.adds = cream, .needs = bottom}}, .halfTimeToLearn = true, .shakes = true,
     .stock = Stock::Brewed, .working = "mixer run_truck 1.mp3", .adding = "cream add.mp3"},
    topping({Strawberries, {823, 175}, 1, 7}, "T23N_Cake_Strawberry", 30, 13, CakePlate, {.adds = strawberries, .needs = bottom},
            "extra item add.mp3"),
    {.kind = Kind::Holder, .picture = "T23N_Cake_Plate1.png", .places = {{CakePlate, {784, 308}, 1, 6}},
     .parts = {sponge(2, bottom, 0), sponge(3, bottom, 0), food("T23N_Cake_Plate%d.png", 4, 4, bottom | cream, Arrival::Hop),
               sponge(5, middle, 5), food("T23N_Cake_Plate%d.png", 6, 6, middle | cream, Arrival::Hop),
               sponge(7, top, 8), food("T23N_Cake_Plate%d.png", 8, 8, top | cream, Arrival::Hop),
               berries(bottom, middle, 38), berries(two, top | cream, 30), berries(two | cream, top, 15),
               berries(three, cream, 13.5f), berries(three | cream, 0, 0)},
     .recipes = {{bottom, 510}, {bottom | cream, 511}, {bottom | strawberries, 512}, {bottom | cream | strawberries, 513},
                 {two, 514}, {two | cream, 515}, {two | strawberries, 516}, {two | cream | strawberries, 517},
                 {three, 518}, {three | cream, 519}, {three | strawberries, 520}, {three | cream | strawberries, 521}}},
}};

const Line pumpkin = {501, {
    {.kind = Kind::Cooker, .picture = "T23N_Pumpkin_OvenFood1.png",
     .places = {{Ovens, {467, 30}, 1, 2, {490, 80}}, {Ovens + 1, {577, 30}, 1, 2, {602, 80}}, {Ovens + 2, {682, 30}, 1, 2, {724, 80}}},
     .parts = {part("T23N_Pumpkin_OvenFood%d.png", 2, 2, Seen::Raw), part("T23N_Pumpkin_OvenFood%d.png", 3, 3, Seen::Cooked),
               part("T23N_Pumpkin_OvenFood%d.png", 4, 4, Seen::Burnt), ovenLight(),
               ovenDoor("T23N_Pumpkin_OvenDoor#_2.png", Seen::Shut), ovenDoor("T23N_Pumpkin_OvenDoor#_3.png", Seen::Open),
               ovenDoor("T23N_Pumpkin_OvenDoor#_2.png", Seen::Locked),
               {.picture = "T23N_PumpkinOvenLock.png", .at = {0, -10}, .from = Part::From::Middle, .seen = Seen::Locked}},
     .item = 1, .onto = PumpkinPlates, .food = {{.adds = baked}}, .burns = true, .working = "oven run_tea party_3.mp3"},
    {.kind = Kind::Holder, .picture = "T23N_Pumpkin_Pumpkin1.png",
     .places = {{PumpkinPlates, {502, 168}, 1, 14}, {PumpkinPlates + 1, {508, 256}, 0.9f, 13}, {PumpkinPlates + 2, {515, 334}, 0.8f, 12}},
     .parts = {part("T23N_Pumpkin_Pumpkin%d.png", 2, 23), food("T23N_Pumpkin_Pumpkin%d.png", 24, 24, baked, Arrival::Hop),
               food("T23N_Pumpkin_Pumpkin%d.png", 25, 25, noodles, Arrival::Drop), food("T23N_Pumpkin_Pumpkin%d.png", 26, 26, kiwi, Arrival::Grow),
               food("T23N_Pumpkin_Pumpkin%d.png", 27, 28, sauce, Arrival::Grow)},
     .item = 3,
     .recipes = {{baked, 501}, {baked | noodles, 502}, {baked | noodles | sauce, 503}, {baked | noodles | kiwi, 504}},
     .emptied = "donut plate pick_truck 1.mp3"},
    source({RawPumpkins, {325, 20}, 1, 9}, "T23N_Pumpkin_Raw", 3, Ovens),
    topping({Noodles, {660, 156}, 1, 9}, "T23N_Pumpkin_Noodles", 5, 7, PumpkinPlates, {.adds = noodles, .needs = baked},
            "extra item add.mp3"),
    topping({Sauce, {657, 248}, 1, 8}, "T23N_Pumpkin_Sauce", 3, 9, PumpkinPlates,
            {.adds = sauce, .needs = baked | noodles, .without = kiwi}, "cream add.mp3"),
    topping({Kiwi, {645, 326}, 1, 7}, "T23N_Pumpkin_Kiwi", 7, 14, PumpkinPlates,
            {.adds = kiwi, .needs = baked | noodles, .without = sauce}, "cream add.mp3"),
}};

const Line mocktail = {505, {
    {.kind = Kind::Machine, .picture = "T23N_Mocktail_Machine1.png", .places = {{MocktailMachine, {1059, 268}, 1, 11, {1017, 219}}},
     .parts = {part("T23N_Mocktail_Machine%d.png", 2, 10)}, .item = 2, .onto = Glasses, .food = {{.adds = drink}}, .reach = Reach::Every,
     .shakes = true, .working = "mixer run_truck 1.mp3"},
    {.kind = Kind::Holder, .picture = "T23N_Mocktail_Glass1.png",
     .places = {{Glasses, {926, 216}, 1, 9}, {Glasses + 1, {885, 293}, 1, 8}, {Glasses + 2, {969, 293}, 1, 7}},
     .parts = {food("T23N_Mocktail_Glass%d.png", 2, 7, drink), food("T23N_Mocktail_Glass%d.png", 8, 8, drink, Arrival::Drop)},
     .anchor = {0.4f, 0.25f}, .item = 2, .recipes = {{drink, 505}}, .throwable = false,
     .emptied = "juice glass pick_truck 1.mp3"},
}};

const Plan plan = {
    .music = "birthday playarea music_qv.mp3",
    .sounds = {"dustbin throw.mp3", "extra item add.mp3", "cream add.mp3", "oven door_ZQD.mp3", "oven run_tea party_3.mp3",
               "mixer run_truck 1.mp3", "meat fry_truck 12.mp3", "juice glass pick_truck 1.mp3", "noodles plate pick_truck 2.mp3",
               "donut plate pick_truck 1.mp3"},
    .taps = {{{Glasses}, Taps::Takes::FirstReady},
             {{RawPumpkins, Noodles, Sauce, Kiwi, Ovens, PumpkinPlates}},
             {{RawSausages, SausagePlates, Dip, Cheese, Pans}},
             {{Sponges, CreamMachine, Strawberries, CakePlate}}},
    .highlights = {{7, Noodles}, {9, Sauce}, {14, Kiwi}, {10, Dip}, {12, Cheese}, {13, Strawberries}, {11, CreamMachine}},
    .tutorials = {
        {.dish = 501, .steps = lesson(RawPumpkins, Ovens, PumpkinPlates, 0, "Customer wants Pumpkin. Let's get cooking!", {
            {.form = Step::Form::Wish, .station = Glasses, .says = "Customer wants Mocktail!", .customer = 2, .bubble = 2},
        })},
        {.dish = 506, .steps = lesson(RawSausages, Pans, SausagePlates, 1, "Customer wants Sausage. Let's get cooking!")},
        {.dish = 510, .steps = {
            {.form = Step::Form::Wish, .station = Sponges, .says = "Customer wants Cake. Let's get cooking!", .customer = 3,
             .bubble = 3},
            {.station = CakePlate, .bubble = 3},
        }},
    },
};
}  // namespace halloween
