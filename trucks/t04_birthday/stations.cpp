#include "trucks/t04_birthday/stations.h"

#include "trucks/kitchen/rows.h"

namespace birthday {
namespace {
namespace item {
constexpr ItemId cakeOven{0}, pan{1}, cakePlate{2}, meatPlate{3}, strawberryFlavour{4}, chips{5},
    juicer{8}, happyBirthday{9}, chutney{10};
}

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
               {.picture = "T2NJuicer%d_2.png", .first = 3, .last = 4, .seen = Seen::Working, .acts = {glow(90, 255, 0.5f)}}},
     .item = item::juicer, .onto = Glasses, .food = {{.adds = drink}}, .reach = Reach::Every, .shakes = {throb(0.98f, 1.03f, 0.1f)},
     .working = "mixer run_ZQD.mp3"},
    {.kind = Kind::Holder, .picture = "T2NJCPlate1.png",
     .places = {{Glasses, {1054, 133}, 1, 9}, {Glasses + 1, {1008, 210}, 0.9f, 8}, {Glasses + 2, {967, 277}, 0.9f, 7}},
     .parts = {food("T2NJCPlate%d.png", 2, 4, drink).doing(jump(20, 0.3f)), food("T2NJCPlate%d.png", 5, 7, drink).doing(drop(20, 0.1f))},
     .anchor = {0.5f, 0}, .item = item::juicer, .recipes = {{drink, 505}}, .throwable = false,
     .emptied = "juice glass pick_vizi vevav.mp3"},
}};

const Line meat = {506, {
    {.kind = Kind::Source, .picture = "T4NCKNRaw1.png", .places = {{RawMeat, {149, 54}, 1, 10}},
     .parts = {part("T4NCKNRaw%d.png", 2, 10)}, .feeds = MeatPans},
    topping({Chips, {282, 53}, 1, 21}, "T4NCKNChips", 6, item::chips, MeatPlates, {.adds = chips, .needs = roast},
            "extra item add_ZQD.mp3"),
    topping({Chutney, {412, 49}, 1, 22}, "T4NCKNSauce", 4, item::chutney, MeatPlates, {.adds = chutney, .needs = roast},
            "cream add_ZQD.mp3"),
    {.kind = Kind::Cooker, .picture = "T4NCKNPan1.png",
     .places = {{MeatPans, {194, 170}, 1, 20, {126, 169}}, {MeatPans + 1, {233, 257}, 0.9f, 19, {162, 259}},
                {MeatPans + 2, {266, 336}, 0.8f, 18, {199, 340}}},
     .parts = {{.picture = "T4NCKNPanBase2.png", .at = {-4, 0}, .from = Part::From::Middle, .z = -1},
               {.picture = "T4NCKNPanOil%d.png", .first = 1, .last = 9, .frameSeconds = 0.1f, .seen = Seen::Working},
               part("T4NCKNPan%d.png", 3, Seen::Raw), part("T4NCKNPan%d.png", 4, Seen::Cooked),
               part("T4NCKNPan%d.png", 5, Seen::Burnt),
               steam("DHCommonSteam.plist", {}).centred(), smoke("DHCommonSteamBurn.plist", {}).centred()},
     .item = item::pan, .onto = MeatPlates, .food = {{.adds = roast}}, .burns = true, .working = "deep fry_birthday.mp3",
     .adding = "extra item add_ZQD.mp3"},
    {.kind = Kind::Holder, .picture = "T4NCKNPlate1.png",
     .places = {{MeatPlates, {366, 164}, 1, 20}, {MeatPlates + 1, {385, 252}, 0.9f, 19}, {MeatPlates + 2, {406, 329}, 0.8f, 18}},
     .parts = {food("T4NCKNPlate%d.png", 2, chips).doing(pop(0.1f)), food("T4NCKNPlate%d.png", 3, roast).doing(pop(0.1f)),
               food("T4NCKNPlate%d.png", 4, chutney).doing(pop(0.1f))},
     .item = item::meatPlate,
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
               door("T2NCKOvenDoorLock.png", Seen::Locked),
               steam("DHCommonSteam.plist", {}).centred(), smoke("DHCommonSteamBurn.plist", {}).centred()},
     .item = item::cakeOven, .onto = CakePlates, .food = {{.adds = sponge}}, .burns = true, .starting = "oven door_ZQD.mp3",
     .working = "oven run_tea party_3.mp3", .adding = "extra item add_ZQD.mp3"},
    topping({Strawberries, {542, 193}, 1, 20}, "T2NCKTopping1_", 3, item::strawberryFlavour, CakePlates, {.adds = strawberries, .needs = sponge},
            "extra item add_ZQD.mp3"),
    topping({Candles, {561, 309}, 1, 19}, "T2NCKTopping2_", 3, item::happyBirthday, CakePlates, {.adds = candles, .needs = sponge},
            "extra item add_ZQD.mp3"),
    {.kind = Kind::Holder, .picture = "T2NCKPlate1.png",
     .places = {{CakePlates, {697, 167}, 1, 20}, {CakePlates + 1, {686, 260}, 0.9f, 19}, {CakePlates + 2, {676, 345}, 0.8f, 18}},
     .parts = {food("T2NCKPlate%d.png", 2, sponge).doing(pop(0.1f)), food("T2NCKPlate%d.png", 3, strawberries).doing(pop(0.1f)),
               food("T2NCKPlate%d.png", 4, 5, candles).doing(pop(0.1f))},
     .item = item::cakePlate,
     .recipes = {{sponge, 501}, {sponge | strawberries, 502}, {sponge | candles, 503}, {sponge | strawberries | candles, 504}},
     .emptied = "pizza plate pick_christmas truck.mp3"},
}};

const Plan plan = {
    .music = "birthday playarea music_qv.mp3",
    .lines = {&juice, &meat, &cake},
    .taps = {{{CakePlates, Strawberries, Candles, Batter, Ovens}},
             {{Glasses}, Taps::Takes::HitOrReady},
             {{MeatPlates, MeatPans, RawMeat, Chips, Chutney}}},
    .highlights = {Strawberries, Candles, Chutney, Chips},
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
