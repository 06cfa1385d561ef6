#include "trucks/t31_fathersday2/stations.h"

#include "trucks/kitchen/rows.h"

namespace fathersday2 {
namespace {
namespace item {
constexpr ItemId choco{0}, gems{1}, strawberry{2}, cream{3}, tikkiRaw{4}, riceRaw{5},
    fishRaw{6}, cheeseRaw{7}, tikkiGriller{9}, ricePan{10}, mixure{11}, fishGriller{12},
    cheesePan{13}, churroFryer{14}, churroPlate{15};
}

Row cooker(Place place, const std::string& name, std::vector<Part> parts, ItemId item, int storage, const char* sound) {
    parts.insert(parts.end(), {steam("DHCommonSteam.plist", {}).centred(), smoke("DHCommonSteamBurn.plist", {}).centred()});
    return {.kind = Kind::Cooker, .picture = name + "1.png", .places = {place}, .parts = std::move(parts), .item = item,
            .onto = storage, .burns = true, .halfTimeToLearn = true, .working = sound, .adding = "extra item add.mp3"};
}

// Tikki and fish lie over the embers.
Row grill(Place place, const std::string& name, ItemId item, int storage) {
    const std::string picture = name + "%d.png";
    Part embers = part(picture, 3);
    embers.acts = {glow(90, 255, 0.5f)};
    const Part sparks = {.picture = "T19N_ParticleGrill1.plist", .from = Part::From::Middle, .scale = 0.8f};
    return cooker(place, name,
                  {part(picture, 2), embers, sparks, part(picture, 4), part(picture, 5, Seen::Raw),
                   part(picture, 6, Seen::Cooked), part(picture, 7, Seen::Burnt)},
                  item, storage, "bbq fire_truck 13.mp3");
}

// Stands there as long as the player doesn't own the station.
Row behind(const char* picture, Vec2 at, Row row) {
    row.parts.push_back({.picture = picture, .at = at, .from = Part::From::Kitchen, .seen = Seen::Locked});
    return row;
}

// Three portions wait between the fire and the plate.
Row storage(Place place, const std::string& name, int piecesEach, ItemId item, Layer layer) {
    constexpr int room = 3;
    Row row = {.kind = Kind::Topping, .picture = name + "1.png", .places = {place}, .item = item, .onto = SizzlerPlate,
               .food = {{.adds = layer}}, .stock = Stock::Delivered, .holds = room, .adding = "extra item add.mp3"};
    for (int portion = 1; portion <= room; ++portion) {
        const int first = 2 + (portion - 1) * piecesEach;
        row.parts.push_back({.picture = name + "%d.png", .first = first, .last = first + piecesEach - 1,
                             .seen = Seen::Portion, .portion = portion});
    }
    return row;
}
}  // namespace

const Line juice = {516, {
    {.kind = Kind::Machine, .picture = "T31N_Juice_Mixer1.png", .places = {{Mixer, {89, 124}, 1, 5, {33, 134}}},
     .parts = {part("T31N_Juice_Mixer%d.png", 2), part("T31N_Juice_Mixer%d.png", 3, 4, Seen::Working),
               frames("T31N_MixerRawAnim%d.png", 9, 0.1f, Seen::Raw).movedBy({31, 131}),
               frames("T31N_MixerReadyAnim%d.png", 8, 0.1f, Seen::Cooked).movedBy({31, 131}),
               part("T31N_Juice_Mixer%d.png", 11),
               {.picture = "T31N_Juice_Mixer%d.png", .first = 10, .last = 10, .z = 6}},
     .anchor = {0.5f, 0.2f}, .item = item::mixure, .onto = Glasses, .food = {{.adds = drink}}, .reach = Reach::Every,
     .halfTimeToLearn = true, .shakes = {throb(0.98f, 1.03f, 0.1f)}, .working = "mixer run_truck 1.mp3"},
    topping({Cream, {175, 331}, 1, 4}, "T31N_Juice_Cream", 3, item::cream, Glasses, {.adds = cream, .needs = drink}, "cream add.mp3"),
    topping({Strawberries, {296, 317}, 1, 4}, "T31N_Juice_Strawberry", 16, item::strawberry, Glasses, {.adds = strawberry, .needs = drink},
            "extra item add.mp3"),
    {.kind = Kind::Holder, .picture = "T31N_Juice_Glass1.png",
     .places = {{Glasses, {192, 138}, 1, 10}, {Glasses + 1, {291, 167}, 1, 9}, {Glasses + 2, {225, 202}, 1, 8}},
     .parts = {food("T31N_Juice_Glass%d.png", 2, 5, drink).doing(pop(0.1f)),
               food("T31N_Juice_Glass%d.png", 6, cream).doing(pop(0.1f)),
               food("T31N_Juice_Glass%d.png", 7, strawberry).doing(drop(20, 0.1f)),
               food("T31N_Juice_Glass%d.png", 8, cream).doing(pop(0.1f)),
               food("T31N_Juice_Glass%d.png", 9, 10, drink).doing(pop(0.1f))},
     .anchor = {0.7f, 0.22f}, .item = item::mixure,
     .recipes = {{drink, 516}, {drink | strawberry, 517}, {drink | cream, 518}, {drink | strawberry | cream, 519}},
     .emptied = "juice glass pick_truck 1.mp3"},
}};

const Line churro = {520, {
    source({Dough, {893, 63}, 1, 1}, "T31N_Churro_Raw", 3, Baskets),
    {.kind = Kind::Cooker, .picture = "T31N_Churro_FryerItem#_1.png",
     .places = {{Baskets, {1093, 44}, 1, 14, {1056, 22}}, {Baskets + 1, {1108, 109}, 1, 13, {1129, 130}},
                {Baskets + 2, {1034, 81}, 1, 12, {979, 105}}},
     .parts = {part("T31N_Churro_FryerItem#_%d.png", 2, Seen::Raw),
               part("T31N_Churro_FryerItem#_%d.png", 3, Seen::Cooked),
               part("T31N_Churro_FryerItem#_%d.png", 4, Seen::Burnt),
               {.picture = "T13N_BubbleMax.plist", .from = Part::From::Middle, .seen = Seen::Working},
               steam("DHCommonSteam.plist", {}).centred(), smoke("DHCommonSteamBurn.plist", {}).centred()},
     .item = item::churroFryer, .onto = ChurroPlates, .food = {{.adds = churros}}, .burns = true, .halfTimeToLearn = true,
     .working = "deep fry_truck 1.mp3", .adding = "extra item add.mp3"},
    topping({Gems, {846, 320}, 1, 9}, "T31N_Churro_Gems", 7, item::gems, ChurroPlates, {.adds = gems, .needs = churros},
            "extra item add.mp3"),
    topping({Choco, {887, 199}, 1, 10}, "T31N_Churro_Choco", 4, item::choco, ChurroPlates, {.adds = chocolate, .needs = churros},
            "cream add.mp3"),
    {.kind = Kind::Holder, .picture = "T31N_Churro_Plate1.png",
     .places = {{ChurroPlates, {1035, 181}, 1, 9}, {ChurroPlates + 1, {992, 261}, 0.9f, 8},
                {ChurroPlates + 2, {952, 331}, 0.8f, 7}},
     .parts = {part("T31N_Churro_Plate%d.png", 2),
               food("T31N_Churro_Plate%d.png", 3, 5, churros).doing(jump(20, 0.3f)),
               food("T31N_Churro_Plate%d.png", 6, chocolate).doing(pop(0.3f)),
               part("T31N_Churro_Plate%d.png", 7),
               food("T31N_Churro_Plate%d.png", 8, 16, gems).doing(drop(20, 0.1f)),
               part("T31N_Churro_Plate%d.png", 17, 18)},
     .item = item::churroPlate,
     .recipes = {{churros, 520}, {churros | chocolate, 521}, {churros | gems, 522}, {churros | chocolate | gems, 523}},
     .emptied = "donut plate pick_truck 1.mp3"},
}};

const Line sizzler = {502, {
    source({RawTikki, {391, 52}, 1, 1}, "T31N_SZTikkiRaw", 14, TikkiGrill, {}, item::tikkiRaw),
    source({RawRice, {511, 42}, 1, 1}, "T31N_SZRiceRaw", 6, RicePan, {}, item::riceRaw),
    source({RawFish, {742, 41}, 1, 1}, "T31N_SZFishRaw", 8, FishGrill, {}, item::fishRaw),
    source({RawCheese, {621, 30}, 1, 1}, "T31N_SZCheeseRaw", 7, CheesePan, {}, item::cheeseRaw),
    storage({Tikki, {414, 242}, 1, 5}, "T31N_SZTikkiStorage", 1, item::tikkiRaw, tikki),
    storage({Fish, {718, 245}, 1, 5}, "T31N_SZFishStorage", 1, item::fishRaw, fish),
    storage({Rice, {422, 320}, 1, 3}, "T31N_SZRiceStorage", 1, item::riceRaw, rice),
    storage({Cheese, {709, 328}, 1, 3}, "T31N_SZCheeseStorage", 2, item::cheeseRaw, cheese),
    grill({TikkiGrill, {376, 147}, 1, 6, {324, 118}}, "T31N_SZTikkiGriller", item::tikkiGriller, Tikki),
    behind("CH1T31_MixFishLock.png", {727, 156},
           grill({FishGrill, {770, 148}, 1, 6, {744, 119}}, "T31N_SZFishGriller", item::fishGriller, Fish)),
    behind("CH1T31_MixCheeseLock.png", {592, 144},
           cooker({CheesePan, {642, 143}, 1, 8, {610, 116}}, "T31N_SZCheesePan",
                  {part("T31N_SZCheesePan%d.png", 2), frames("T31N_SZCheesePan2_%d.png", 11, 0.1f).movedBy({8, 54}),
                   part("T31N_SZCheesePan%d.png", 3, 4, Seen::Raw), part("T31N_SZCheesePan%d.png", 5, 6, Seen::Cooked),
                   part("T31N_SZCheesePan%d.png", 7, 8, Seen::Burnt),
                   {.picture = "T13N_BubbleMax.plist", .at = {0, 28}, .from = Part::From::Middle, .seen = Seen::Working},
                   part("T31N_SZCheesePan%d.png", 9)},
                  item::cheesePan, Cheese, "deep fry_truck 1.mp3")),
    behind("CH1T31_MixAvocadoLock.png", {470, 144},
           cooker({RicePan, {509, 179}, 1, 7, {475, 125}}, "T31N_SZRicePan",
                  {part("T31N_SZRicePan%d.png", 2), frames("T31N_SZRicePan3_%d.png", 11, 0.1f, Seen::Raw).movedBy({16, 44}),
                   frames("T31N_SZRicePan4_%d.png", 11, 0.1f, Seen::Cooked).movedBy({16, 44}),
                   part("T31N_SZRicePan%d.png", 5, Seen::Burnt), part("T31N_SZRicePan%d.png", 6)},
                  item::ricePan, Rice, "noodles boil_7_new year party.mp3")),
    {.kind = Kind::Holder, .picture = "T31N_SZPlate1.png", .places = {{SizzlerPlate, {557, 314}, 1, 4}},
     .parts = {food("T31N_SZPlate%d.png", 2, fish).doing(jump(20, 0.3f)),
               food("T31N_SZPlate%d.png", 3, 4, cheese).doing(drop(20, 0.1f)),
               food("T31N_SZPlate%d.png", 5, tikki).doing(jump(20, 0.3f)),
               food("T31N_SZPlate%d.png", 6, rice).doing(jump(20, 0.3f))},
     .recipes = {{rice, 501}, {cheese, 502}, {tikki, 503}, {fish, 504}, {rice | cheese, 505}, {fish | cheese, 506},
                 {fish | tikki, 507}, {fish | rice, 508}, {tikki | cheese, 509}, {rice | tikki, 510},
                 {fish | rice | cheese, 511}, {tikki | fish | rice, 512}, {tikki | rice | cheese, 513},
                 {fish | tikki | cheese, 514}, {tikki | fish | rice | cheese, 515}},
     .emptied = "noodles plate pick_truck 2.mp3"},
}};

const Plan plan = {
    .music = "tea party playarea music_qv.mp3",
    .thrown = "dustbin throw.mp3",
    .lines = {&juice, &churro, &sizzler},
    .taps = {{{Glasses, Strawberries, Cream}},
             {{Baskets, ChurroPlates, Gems, Choco, Dough}},
             {{SizzlerPlate, TikkiGrill, FishGrill, RicePan, CheesePan, Rice, Tikki, Fish, Cheese, RawRice, RawTikki, RawFish,
               RawCheese}}},
    .highlights = {Dough, Gems, Choco, RawRice, RawTikki, RawFish, RawCheese},
    .tutorials = {
        {.dish = 502, .steps = {
            {.form = Step::Form::Wish, .station = RawCheese, .says = "Customer wants Cheese Roll. Let's get cooking!",
             .customer = 3, .bubble = 3},
            {.form = Step::Form::Wait, .station = CheesePan},
            {.station = CheesePan, .bubble = 3},
            {.station = Cheese, .bubble = 3},
            {.station = SizzlerPlate, .bubble = 3},
            {.station = Glasses, .customer = 1, .bubble = 1},
        }},
        {.dish = 520, .steps = lesson(Dough, Baskets, ChurroPlates, 3, "Customer wants Churro. Let's get cooking!")},
    },
};
}  // namespace fathersday2
