#include "trucks/t02_teaparty/stations.h"

namespace teaparty {
namespace {
namespace item {
constexpr ItemId hotDogPan{0}, burgerPan{1}, teaPot{2}, hotDogPlates{3}, burgerPlates{4}, sandwichOven{7},
    cream{12}, pickles{13}, cabbage{14};
}

// All pictures of this truck lie on the middle of their station.
Part centred(std::string picture, int first = 0, int last = 0, Vec2 at = {}) {
    return {.picture = std::move(picture), .first = first, .last = last, .at = at, .from = Part::From::Middle};
}

Part seen(Seen when, std::string picture, Vec2 at = {}) {
    return {.picture = std::move(picture), .at = at, .from = Part::From::Middle, .seen = when};
}

Part onPlate(std::string picture, Layers layers, Vec2 at = {}, Layers without = 0) {
    return {.picture = std::move(picture), .at = at, .from = Part::From::Middle, .seen = Seen::Food, .layers = layers,
            .without = without};
}

Row topping(Place place, const char* picture, Part contents, ItemId item, int onto, Food adds, const char* sound) {
    return {.kind = Kind::Topping, .picture = picture, .places = {place}, .parts = {std::move(contents)}, .item = item,
            .onto = onto, .food = {adds}, .adding = sound};
}

// Twelve pieces of meat fry in each pan.
std::vector<Part> meat() {
    constexpr Vec2 points[] = {{53, 105}, {57, 76}, {44, 91}, {70, 96}, {58, 94}, {39, 85},
                               {62, 83},  {77, 85}, {71, 77}, {50, 98}, {48, 78}, {34, 93}};
    std::vector<Part> parts = {{.picture = "T2_BR_Stove.png", .from = Part::From::Middle, .z = -1},
                               {.picture = "T2_BR_StovePanUp.png", .from = Part::From::Middle, .z = 4},
                               seen(Seen::Raw, "T2_BR_StovePanGravy.png"),
                               seen(Seen::Raw, "T2_BR_StovePanGravyUp.png"),
                               steam("DHCommonSteam.plist", {}).centred().atZ(5), smoke("DHCommonSteamBurn.plist", {}).centred().atZ(5)};
    int number = 1;
    for (const Vec2 at : points) {
        const auto piece = [&](Seen when, const char* picture) {
            parts.push_back({.picture = picture, .first = number, .last = number, .at = at, .from = Part::From::Point, .z = 3, .seen = when});
        };
        piece(Seen::Raw, "T2_BR_StovePanMeat%d.png");
        piece(Seen::Cooked, "T2_BR_StovePanMeatWhite%d.png");
        piece(Seen::Burnt, "T2_BR_StovePanMeatBurn%d.png");
        ++number;
    }
    return parts;
}

// The base on the plate, the food into the first pan and onto the base, then to the customer.
std::vector<Step> lesson(int base, int source, int pan, int plate, const char* says) {
    return {
        {.form = Step::Form::Wish, .station = base, .says = says, .customer = 3, .bubble = 3},
        {.station = source},
        {.form = Step::Form::Wait, .station = pan, .focus = {-30, 0}},
        {.station = pan, .focus = {-30, 0}},
        {.station = plate, .bubble = 3},
    };
}
}  // namespace

const Line tea = {501, {
    {.kind = Kind::Machine, .picture = "T2_TeaPot.png", .places = {{TeaPot, {154, 138}, 1, 5}}, .anchor = {1, 0.73f},
     .item = item::teaPot, .onto = Cups, .food = {{.adds = drink}}, .reach = Reach::Each, .working = "drink pour_truck 2.mp3"},
    {.kind = Kind::Holder, .picture = "T2_TeaCup1.png",
     .places = {{Cups, {122, 149}, 1, 7, {169, 197}}, {Cups + 1, {159, 226}, 0.9f, 6, {202, 269}},
                {Cups + 2, {195, 294}, 0.85f, 5, {236, 332}}},
     .parts = {seen(Seen::Cooked, "T2_TeaCup2.png"), onPlate("T2_TeaCup2.png", drink), centred("T2_TeaCup3.png"),
               onPlate("TPTeaSteam.plist", drink, {0, 20})},
     .anchor = {0.5f, 0}, .item = item::teaPot, .recipes = {{drink, 501}}, .throwable = false,
     .emptied = "tea plate pick_tea party_3.mp3"},
}};

const Line sandwich = {507, {
    {.kind = Kind::Machine, .picture = "T2_OvenPart0.png", .places = {{Oven, {1036, 72}, 1, 3, {973, 32}}},
     .parts = {seen(Seen::Working, "T2_SW_OvenItem1.png"), seen(Seen::Working, "T2_SW_OvenItem2.png"),
               {.picture = "T2_OvenLight.png", .from = Part::From::Middle, .seen = Seen::Working, .acts = {glow(90, 255, 0.5f)}},
               seen(Seen::Working, "TPOvenSteam.plist"), centred("T2_OvenPart1.png"), seen(Seen::Idle, "T2_OvenPart2.png"),
               seen(Seen::Working, "T2_OvenPart3.png")},
     .item = item::sandwichOven, .onto = SandwichPlates, .food = {{.adds = toast}}, .reach = Reach::Every,
     .starting = "oven door_truck 2.mp3", .working = "oven run_truck 2.mp3", .adding = "oven door_truck 2.mp3"},
    {.kind = Kind::Holder, .picture = "T2_SandwichUsePlate0.png",
     .places = {{SandwichPlates, {1024, 173}, 1, 6}, {SandwichPlates + 1, {982, 251}, 0.9f, 5},
                {SandwichPlates + 2, {947, 324}, 0.8f, 4}},
     .parts = {onPlate("T2_SandwichUsePlate1.png", toast).doing(pop(0.1f)), onPlate("T2_SandwichUsePlate2.png", toast).doing(pop(0.1f))},
     .item = item::sandwichOven, .recipes = {{toast, 507}}, .emptied = "donut plate pick_truck 1.mp3"},
}};

const Line burger = {502, {
    {.kind = Kind::Source, .picture = "T2_BurgerStorage0.png", .places = {{Meat, {898, 47}, 1, 7}},
     .parts = {centred("T2_BurgerStorage%d.png", 1, 4)}, .feeds = BurgerPans},
    topping({BurgerBread, {763, 73}, 1, 3}, "T2_BurgerBread0.png", centred("T2_BurgerBread%d.png", 1, 3), ItemId::None,
            BurgerPlates, {.adds = bread}, "cream add.mp3"),
    topping({Cabbage, {638, 59}, 1, 4}, "T2_CabageStorage0.png", centred("T2_CabageStorage%d.png", 1, 4), item::cabbage, BurgerPlates,
            {.adds = cabbage, .needs = bread | patty}, "topping add.mp3"),
    {.kind = Kind::Holder, .picture = "T2_BurgerUsePlate0.png",
     .places = {{BurgerPlates, {714, 172}, 1, 6}, {BurgerPlates + 1, {695, 258}, 0.9f, 5},
                {BurgerPlates + 2, {683, 339}, 0.85f, 4}},
     .parts = {onPlate("T2_BurgerUsePlate1.png", bread).doing(pop(0.1f)),
               onPlate("T2_BurgerUsePlate2.png", cabbage).doing(pop(0.1f)),
               onPlate("T2_BurgerUsePlate3.png", patty),
               // The upper half rises with what lies under it.
               onPlate("T2_BurgerUsePlate4.png", bread, {0, -20}, patty).doing(pop(0.1f)),
               onPlate("T2_BurgerUsePlate4.png", bread | patty, {0, 3}, cabbage),
               onPlate("T2_BurgerUsePlate4.png", bread | patty | cabbage, {0, 5})},
     .item = item::burgerPlates, .recipes = {{bread | patty, 502}, {bread | patty | cabbage, 503}},
     .emptied = "noodles plate pick_truck 2.mp3"},
    {.kind = Kind::Cooker, .picture = "T2_BR_StovePan.png",
     .places = {{BurgerPans, {890, 160}, 1, 12, {933, 179}}, {BurgerPans + 1, {856, 254}, 0.91f, 11, {897, 270}},
                {BurgerPans + 2, {833, 335}, 0.83f, 10, {869, 342}}},
     .parts = meat(), .item = item::burgerPan, .onto = BurgerPlates, .food = {{.adds = patty, .needs = bread}}, .burns = true,
     .working = "impact fry_truck 7.mp3", .adding = "extra item add.mp3"},
}};

const Line hotDog = {504, {
    {.kind = Kind::Cooker, .picture = "T2_HotdogStove.png",
     .places = {{HotDogPans, {261, 168}, 1, 5, {324, 145}}, {HotDogPans + 1, {289, 249}, 0.9f, 5, {344, 223}},
                {HotDogPans + 2, {314, 320}, 0.8f, 5, {366, 303}}},
     .parts = {seen(Seen::Working, "T2_SausageOil.png"), seen(Seen::Raw, "T2_SausageOnPanRaw.png"),
               seen(Seen::Cooked, "T2_SausageOnPanReady.png"), steam("DHCommonSteam.plist", {}).centred()},
     .item = item::hotDogPan, .onto = HotDogPlates, .food = {{.adds = sausage, .needs = bun}}, .working = "meat fry_truck 12.mp3",
     .adding = "extra item add.mp3"},
    {.kind = Kind::Holder, .picture = "T2_HDUsePlate0.png",
     .places = {{HotDogPlates, {553, 160}, 1, 6}, {HotDogPlates + 1, {554, 254}, 0.9f, 5},
                {HotDogPlates + 2, {548, 334}, 0.8f, 4}},
     .parts = {onPlate("T2_HDUsePlate1.png", bun), onPlate("T2_HDUsePlate2.png", sausage).doing(drop(20, 0.1f)),
               onPlate("T2_HDUsePlate3.png", bun), onPlate("T2_HDUsePlate5.png", pickle).doing(jump(20, 0.3f)),
               centred("T2_HDUsePlate6.png"), onPlate("T2_HDUsePlate4.png", cream)},
     .item = item::hotDogPlates,
     .recipes = {{bun | sausage, 504}, {bun | sausage | cream, 505}, {bun | sausage | cream | pickle, 506}},
     .emptied = "oven plate pick_truck 2.mp3"},
    {.kind = Kind::Source, .picture = "T2_HotdogStorage0.png", .places = {{Sausages, {234, 61}, 1, 3}},
     .parts = {centred("T2_HotdogStorage%d.png", 1, 2)}, .feeds = HotDogPans, .feedsAll = true},
    topping({Buns, {397, 67}, 1, 3}, "T2_HotdogBread0.png", centred("T2_HotdogBread%d.png", 1, 3), ItemId::None, HotDogPlates,
            {.adds = bun}, "extra item add.mp3"),
    topping({Cream, {397, 181}, 1, 4}, "T2_HotdogCream0.png", centred("T2_HotdogCream%d.png", 1, 2), item::cream, HotDogPlates,
            {.adds = cream, .needs = bun | sausage}, "cream add.mp3"),
    topping({Pickles, {420, 296}, 1, 4}, "T2_HotdogPickle0.png", centred("T2_HotdogPickle%d.png", 1, 7), item::pickles, HotDogPlates,
            {.adds = pickle, .needs = bun | sausage | cream}, "topping add.mp3"),
}};

const Plan plan = {
    .music = "tea party playarea music_qv.mp3",
    .lines = {&tea, &sandwich, &burger, &hotDog},
    .taps = {{{Cups}, Taps::Takes::HitOrReady},
             {{SandwichPlates, Meat, BurgerBread, Cabbage, BurgerPlates, BurgerPans}},
             {{HotDogPans, HotDogPlates, Sausages, Buns, Cream, Pickles}}},
    .highlights = {Cabbage, Oven, Cream, Pickles},
    .tutorials = {
        {.dish = 504, .steps = lesson(Buns, Sausages, HotDogPans, HotDogPlates, "Customer wants a Hotdog. Let's get cooking!")},
        {.dish = 502, .steps = lesson(BurgerBread, Meat, BurgerPans, BurgerPlates, "Customer wants a Burger. Let's get cooking!")},
    },
};
}  // namespace teaparty
