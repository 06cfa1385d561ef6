#include "trucks/t04_birthday/stations.h"

#include "trucks/kitchen/rows.h"

namespace birthday {
namespace {
enum Layer : Layers { drink = 1, sponge = 2, strawberries = 4, candles = 8, roast = 16, chips = 32, chutney = 64 };

// Cakes stand behind the doors.
Part inOven(std::string picture, Seen seen) {
    return {.picture = std::move(picture), .at = {-6, 27}, .from = Part::From::Middle, .z = -1, .seen = seen};
}

Part door(std::string picture, Seen seen) {
    return {.picture = std::move(picture), .from = Part::From::Middle, .seen = seen};
}
}  // namespace

const Line juice = {505, {
    {.kind = Kind::Machine, .picture = "T2NJuicer1.png", .places = {{Juicer, {1024, 87}, 1, 5, {995, 117}}},
     .parts = {part("T2NJuicer%d.png", 2, 8),
               {.picture = "T2NJuicer%d_2.png", .first = 3, .last = 4, .seen = Seen::Working, .glows = true}},
     .item = 8, .onto = Glasses, .food = {{.adds = drink}}, .reach = Reach::Every, .shakes = true,
     .working = "mixer run_ZQD.mp3"},
    {.kind = Kind::Holder, .picture = "T2NJCPlate1.png",
     .places = {{Glasses, {1054, 133}, 1, 9}, {Glasses + 1, {1008, 210}, 0.9f, 8}, {Glasses + 2, {967, 277}, 0.9f, 7}},
     .parts = {food("T2NJCPlate%d.png", 2, 4, drink, Arrival::Hop), food("T2NJCPlate%d.png", 5, 7, drink, Arrival::Drop)},
     .anchor = {0.5f, 0}, .item = 8, .recipes = {{drink, 505}}, .throwable = false,
     .emptied = "juice glass pick_vizi vevav.mp3"},
}};

const Line meat = {506, {
    {.kind = Kind::Source, .picture = "T4NCKNRaw1.png", .places = {{RawMeat, {149, 54}, 1, 10}},
     .parts = {part("T4NCKNRaw%d.png", 2, 10)}, .feeds = MeatPans},
    topping({Chips, {282, 53}, 1, 21}, "T4NCKNChips", 6, 5, MeatPlates, {.adds = chips, .needs = roast},
            "extra item add_ZQD.mp3"),
    topping({Chutney, {412, 49}, 1, 22}, "T4NCKNSauce", 4, 10, MeatPlates, {.adds = chutney, .needs = roast},
            "cream add_ZQD.mp3"),
    {.kind = Kind::Cooker, .picture = "T4NCKNPan1.png",
     .places = {{MeatPans, {194, 170}, 1, 20, {126, 169}}, {MeatPans + 1, {233, 257}, 0.9f, 19, {162, 259}},
                {MeatPans + 2, {266, 336}, 0.8f, 18, {199, 340}}},
     .parts = {{.picture = "T4NCKNPanBase2.png", .at = {-4, 0}, .from = Part::From::Middle, .z = -1},
               {.picture = "T4NCKNPanOil%d.png", .first = 1, .last = 9, .moving = true, .seen = Seen::Working},
               part("T4NCKNPan%d.png", 3, 3, Seen::Raw), part("T4NCKNPan%d.png", 4, 4, Seen::Cooked),
               part("T4NCKNPan%d.png", 5, 5, Seen::Burnt)},
     .item = 1, .onto = MeatPlates, .food = {{.adds = roast}}, .burns = true, .working = "deep fry_birthday.mp3",
     .adding = "extra item add_ZQD.mp3"},
    {.kind = Kind::Holder, .picture = "T4NCKNPlate1.png",
     .places = {{MeatPlates, {366, 164}, 1, 20}, {MeatPlates + 1, {385, 252}, 0.9f, 19}, {MeatPlates + 2, {406, 329}, 0.8f, 18}},
     .parts = {food("T4NCKNPlate%d.png", 2, 2, chips, Arrival::Pop), food("T4NCKNPlate%d.png", 3, 3, roast, Arrival::Pop),
               food("T4NCKNPlate%d.png", 4, 4, chutney, Arrival::Pop)},
     .item = 3,
     .recipes = {{roast, 506}, {roast | chips, 507}, {roast | chutney, 508}, {roast | chips | chutney, 509}},
     .emptied = "pan cake pick_ZQD.mp3"},
}};

const Line cake = {501, {
    {.kind = Kind::Source, .picture = "T2NCKRaw1.png", .places = {{Batter, {683, 61}, 1, 5}},
     .parts = {part("T2NCKRaw%d.png", 2, 6)}, .feeds = Ovens},
    {.kind = Kind::Cooker, .picture = "T2NCKOvenDoor#_2.png",
     .places = {{Ovens, {859, 71}, 1, 11, {940, 83}}, {Ovens + 1, {859, 152}, 1, 10, {933, 155}},
                {Ovens + 2, {859, 222}, 1, 9, {922, 226}}},
     .parts = {inOven("T2NCKItem1.png", Seen::Raw), inOven("T2NCKItem2.png", Seen::Cooked),
               inOven("T2NCKItem3.png", Seen::Burnt), door("T2NCKOvenDoor#_2.png", Seen::Open),
               door("T2NCKOvenDoor#_1.png", Seen::Shut), door("T2NCKOvenDoor#_1.png", Seen::Locked),
               door("T2NCKOvenDoorLock.png", Seen::Locked)},
     .item = 0, .onto = CakePlates, .food = {{.adds = sponge}}, .burns = true, .starting = "oven door_ZQD.mp3",
     .working = "oven run_tea party_3.mp3", .adding = "extra item add_ZQD.mp3"},
    topping({Strawberries, {542, 193}, 1, 20}, "T2NCKTopping1_", 3, 4, CakePlates, {.adds = strawberries, .needs = sponge},
            "extra item add_ZQD.mp3"),
    topping({Candles, {561, 309}, 1, 19}, "T2NCKTopping2_", 3, 9, CakePlates, {.adds = candles, .needs = sponge},
            "extra item add_ZQD.mp3"),
    {.kind = Kind::Holder, .picture = "T2NCKPlate1.png",
     .places = {{CakePlates, {697, 167}, 1, 20}, {CakePlates + 1, {686, 260}, 0.9f, 19}, {CakePlates + 2, {676, 345}, 0.8f, 18}},
     .parts = {food("T2NCKPlate%d.png", 2, 2, sponge, Arrival::Pop), food("T2NCKPlate%d.png", 3, 3, strawberries, Arrival::Pop),
               food("T2NCKPlate%d.png", 4, 5, candles, Arrival::Pop)},
     .item = 2,
     .recipes = {{sponge, 501}, {sponge | strawberries, 502}, {sponge | candles, 503}, {sponge | strawberries | candles, 504}},
     .emptied = "pizza plate pick_christmas truck.mp3"},
}};

const Plan plan = {
    .music = "birthday playarea music_qv.mp3",
    .sounds = {"mixer run_ZQD.mp3", "extra item add_ZQD.mp3", "oven door_ZQD.mp3", "oven run_tea party_3.mp3",
               "deep fry_birthday.mp3", "pizza plate pick_christmas truck.mp3", "juice glass pick_vizi vevav.mp3",
               "pan cake pick_ZQD.mp3", "dustbin throw.mp3", "cream add_ZQD.mp3"},
    .taps = {{{CakePlates, Strawberries, Candles, Batter, Ovens}},
             {{Glasses}, Taps::Takes::HitOrReady},
             {{MeatPlates, MeatPans, RawMeat, Chips, Chutney}}},
    .highlights = {{4, Strawberries}, {9, Candles}, {10, Chutney}, {5, Chips}},
    .tutorials = {{.dish = 501, .steps = {
        {.form = Step::Form::Wish, .station = Batter, .says = "Customer wants a Cake. Let's get cooking!", .customer = 0,
         .bubble = 0, .focus = {-15, 0}, .circle = 0.8f},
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
