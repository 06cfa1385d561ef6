/*
 * Lays out the second Father's Day kitchen as data: juice, churros and sizzler plates, and the
 * plan that joins the three lines. Juice and churros go straight from mixer or fryer to their
 * glasses or plates, where toppings are added. Sizzler food takes a longer way, from a raw source
 * to a cooker, then into a storage with room for three portions, and from there to the one plate.
 * Helpers build the rows and part lists that resemble each other, and run while the lines are
 * being built at start-up.
 */
#include "trucks/t31_fathersday2/stations.h"

#include "foundation/effects/motions.h"
#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"

#include <algorithm>

namespace fathersday2 {
namespace {
namespace item {
// These are the ids of the items in config.cpp. Ids 8 and 16 have no constant here: the dough is
// given no item, and the glasses use mixure, whose three upgrade levels allow 1, 2 and 3 places.
constexpr ItemId choco{0}, gems{1}, strawberry{2}, cream{3}, tikkiRaw{4}, riceRaw{5},
    fishRaw{6}, cheeseRaw{7}, tikkiGriller{9}, ricePan{10}, mixure{11}, fishGriller{12},
    cheesePan{13}, churroFryer{14}, churroPlate{15};
}

constexpr const char* glass = "T31N_Juice_Glass%d.png";
constexpr const char* basket = "T31N_Churro_FryerItem#_%d.png";
constexpr const char* churroPlate = "T31N_Churro_Plate%d.png";
constexpr const char* cheesePan = "T31N_SZCheesePan%d.png";
constexpr const char* sizzlerPlate = "T31N_SZPlate%d.png";
constexpr Vec2 fryer{1075, 70};
// Indexed by basket, in the same order as the places of Baskets in churro; a basket that moves
// needs its oil moved too. Being constexpr, the points are ready before churro is built.
constexpr Vec2 oil[] = {{1094, 38}, {1100, 104}, {1028, 82}};  // of its three baskets

// Gives the hops of this kitchen the same second value, 0.18, so that rows differ only in step,
// height and the pictures that stay put.
Hop hop(float step, float height, std::vector<int> stay = {}) { return {step, 0.18f, height, std::move(stay)}; }

// Three oranges fall into the mixer, one after the other and behind its front, and whirl.
Motion whirl(const Cue& c) {
    // All times hang on the cue's seconds, apart from the half second between one orange and the
    // next. With 7 seconds a beat is 0.35, and neighbouring oranges start 0.5 apart.
    const float beat = 0.05f * c.seconds;
    // A round lasts four beats. The orange fades out at the end of its path and goes back while it
    // fades in, so the return isn't seen as a jump.
    const Motion round = seq(both(moveTo({60, 109}, 2 * beat), fadeIn(2 * beat)),
                             both(moveTo({80, 124}, 2 * beat), fadeOut(2 * beat)));
    // Depth 10 lies before the mixer's front, which is at 6, and depth 1 behind it: the orange
    // comes in from above and slips behind the front for its last fall. With 7 seconds it then
    // makes 4 rounds (0.6 * 7 = 4.2, cut to 4) of 1.4 seconds each. The max keeps one round when
    // the time is so short that the cut gives 0.
    return seq(hide(), atDepth(10), wait(beat + 0.5f * static_cast<float>(c.number)), show(), moveTo({27, 214}, beat),
               atDepth(1), moveTo({55, 134}, beat), repeat(std::max(1, static_cast<int>(0.6f * c.seconds)), round));
}

// Works on its own copy of the parts, so the caller's list stays as it was. Steam and burning
// smoke get the same spot, size and depth. The pans pass depth 2 and put their front picture at 3,
// which lets the fumes rise from behind the rim.
std::vector<Part> withFumes(std::vector<Part> parts, Vec2 at, float scale, int z) {
    parts.push_back(steam("T10_Steam.plist", at, scale).atZ(z));
    parts.push_back(smoke("DHCommonSteamBurn.plist", at, scale).atZ(z));
    return parts;
}

// Places 0 to 2 use pictures 3 to 5. The frame may be a number or a pattern: oilPicture(1, "1")
// names T31N_Churro_Fryer4_1.png, and oilPicture(1, "%d") leaves the number open for frames().
std::string oilPicture(int place, const std::string& frame) {
    return "T31N_Churro_Fryer" + std::to_string(3 + place) + "_" + frame + ".png";
}

// The first frame of the oil serves as the mask, so bubbles show only where there is oil. The
// place indexes oil directly and must be 0, 1 or 2.
Part bubbles(const char* file, Seen seen, int place, int z) {
    return part(file, seen).cutTo(oilPicture(place, "1"), oil[place], 0.1f).inKitchen({}, z);
}

// What lies beneath the baskets, all at depth 10. The small bubbles are always there; the big ones
// belong to the baskets and show only while one is working.
std::vector<Part> fryerBody() {
    std::vector<Part> parts = {decor("T31N_Churro_Fryer1.png", {1065, -13}, 10),
                               decor("T31N_Churro_Fryer2.png", fryer, 10)};
    for (int place = 0; place < 3; ++place)
        parts.push_back(frames(oilPicture(place, "%d"), 11, 0.075f).inKitchen(oil[place], 10));
    parts.push_back(decor("T31N_Churro_Fryer%d.png", 6, 8, fryer, 10));
    for (int place = 0; place < 3; ++place) parts.push_back(bubbles("T13N_BubbleMin.plist", Seen::Always, place, 10));
    return parts;
}

// A basket that the player doesn't own hangs over a cover.
std::vector<Part> fryerBasket() {
    std::vector<Part> parts = {
        part(basket, 2, Seen::Raw).doing(deepFried(40, 0.8f)), part(basket, 3, Seen::Cooked).doing(deepFried(40, 0.8f)),
        part(basket, 4, Seen::Burnt), steam("T10_Steam.plist", {}, 0.9f).centred(),
        smoke("DHCommonSteamBurn.plist", {}, 0.9f).centred(), part(basket, 1, Seen::Locked)};
    for (int place = 0; place < 3; ++place) {
        // The three baskets share this one list of parts, so whatever belongs to a single basket
        // has to be limited with only(). Without it each basket would bubble in all three places.
        parts.push_back(bubbles("T13N_BubbleMax.plist", Seen::Working, place, 15).only(place));
        // The first basket has no cover, as the fryer has one place from the start. Places 1 and 2
        // take pictures 9 and 10.
        if (place > 0)
            parts.push_back(part("T31N_Churro_Fryer%d.png", 8 + place, Seen::Locked).only(place).inKitchen(fryer, 12));
    }
    return parts;
}

// For stations with a single place that feed a storage. The row adds no food layer itself; that
// happens when a portion goes from the storage to the plate. Callers may still change the row they
// get back, as grill() does with its fades.
Row cooker(Place place, const std::string& name, std::vector<Part> parts, ItemId item, int storage, const char* sound) {
    return Row{.kind = Kind::Cooker, .picture = name + "1.png", .places = {std::move(place)}, .parts = std::move(parts),
            .item = item, .onto = storage, .landing = {squash()}, .burns = true, .halfTimeToLearn = true,
            .working = sound, .adding = "extra item add.mp3"};
}

// Tikki and fish are flung over the embers, from the left (-1) or the right (1).
Row grill(Place place, const std::string& name, ItemId item, int storage, float side, Vec2 fumes, float fumeScale) {
    const std::string picture = name + "%d.png";
    // Ties the sparks to picture 2 of the same grill, so they follow the grill wherever it is
    // placed.
    const auto sparks = [&](const char* file) {
        return part(file).within(name + "2.png").scaled(0.8f);
    };
    // The sign of side mirrors both the start and the turn: -1 begins at {-20, 30} with -40, 1 at
    // {20, 30} with 40. Raw and cooked food share the motion.
    const auto flung = [&](int number, Seen seen) {
        return part(picture, number, seen).doing(slidIn({20 * side, 30}, 40 * side, 0.12f), throb(1.03f, 1.02f, 0.2f));
    };
    const std::vector<Part> parts = {
        part(picture, 2), part(picture, 3).doing(smoulder()), sparks("T19N_ParticleGrill1.plist"),
        sparks("T19N_ParticleGrill2.plist"), part(picture, 4), flung(5, Seen::Raw), flung(6, Seen::Cooked),
        part(picture, 7, Seen::Burnt)};
    Row row = cooker(std::move(place), name, withFumes(parts, fumes, fumeScale, 1), item, storage,
                     "bbq fire_truck 13.mp3");
    row.fades.rawOut = {0.6f, 1};
    return row;
}

// The two pieces of cheese fall 0.03 apart, and the cooked ones start 0.06 later than the raw ones
// did. Small bubbles are always seen, big ones only while the pan works. Picture 9 is the front
// and sits at depth 3, over the fumes at 2.
std::vector<Part> cheesePanParts() {
    const auto inOil = [](const char* file, Seen seen) {
        return part(file, seen).within("T31N_SZCheesePan2.png", {0, 28});
    };
    return withFumes({part(cheesePan, 2), frames("T31N_SZCheesePan2_%d.png", 11, 0.075f).movedBy({8, 54}),
                      inOil("T13N_BubbleMin.plist", Seen::Always),
                      part(cheesePan, 3, 4, Seen::Raw).late(0, 0.03f).doing(deepFried(45, 0.7f)),
                      part(cheesePan, 5, 6, Seen::Cooked).late(0.06f, 0.03f).doing(deepFried(45, 0.7f)),
                      part(cheesePan, 7, 8, Seen::Burnt), inOil("T13N_BubbleMax.plist", Seen::Working),
                      part(cheesePan, 9).atZ(3)},
                     {68, 92}, 0.88f, 2);
}

// Raw and cooked rice are two animations of 11 frames at the same offset, so one can take the
// other's place without a shift. The last picture lies over the fumes, as in the cheese pan.
std::vector<Part> ricePanParts() {
    return withFumes({part("T31N_SZRicePan2.png"),
                      frames("T31N_SZRicePan3_%d.png", 11, 0.075f, Seen::Raw).movedBy({16, 44}).doing(grow(0.1f)),
                      frames("T31N_SZRicePan4_%d.png", 11, 0.075f, Seen::Cooked).movedBy({16, 44}).doing(grow(0.1f)),
                      part("T31N_SZRicePan5.png", Seen::Burnt), part("T31N_SZRicePan6.png").atZ(3)},
                     {75, 80}, 0.87f, 2);
}

// Stands there as long as the player doesn't own the station.
Row behind(const char* picture, Vec2 at, Row row) {
    // The picture is placed in the kitchen, not relative to the station, but as a part of the row
    // it still goes away when the station is no longer locked.
    row.parts.push_back(part(picture, Seen::Locked).inKitchen(at, 8));
    return row;
}

// Three portions wait between the fire and the plate, each in one or two pictures that land around these pivots.
Row storage(Place place, const std::string& name, ItemId item, Layer layer, const std::vector<Vec2>& pivots) {
    constexpr int room = 3;
    Row row = {.kind = Kind::Topping, .picture = name + "1.png", .places = {std::move(place)}, .item = item,
               .onto = SizzlerPlate, .food = {{.adds = layer}}, .landing = {squash()}, .stock = Stock::Delivered,
               .holds = room, .hop = hop(0.033f, 35), .adding = "extra item add.mp3"};
    // Pictures per portion: 3 pivots give 1, the 6 of the cheese give 2. The number of pivots must
    // be a multiple of three. With fewer than three this is 0 and the division below fails; with
    // four, the last picture would belong to a fourth portion, for which there is no room.
    const int each = static_cast<int>(pivots.size()) / room;
    const Act lands = layer == cheese ? rock(40, 10, 0.35f) : rock(30, 20, 0.35f);
    for (int i = 0; const Vec2 pivot : pivots) {
        // Pictures are numbered from 2 and portions from 1. For cheese, pictures 2 and 3 make
        // portion 1, 4 and 5 portion 2, 6 and 7 portion 3, and the second of each pair lands 0.1
        // later. Fish gets the depths 3, 2 and 1, so its first portion lies on top; the other
        // foods all stay at 1.
        row.parts.push_back(portion(name + "%d.png", 2 + i, 2 + i, 1 + i / each).around(pivot)
                                .atZ(layer == fish ? room - i : 1).late(0.1f * static_cast<float>(i % each))
                                .doing(lands));
        ++i;
    }
    return row;
}

std::vector<Step> churroLesson() {
    return orderLit(ringed(lesson(Dough, Baskets, ChurroPlates, 3, "Customer wants Churro. Let's get cooking!")));
}
}  // namespace

// The mixer fills every glass in one go, and cream and strawberries need the drink first, so four
// recipes are enough. In the glass the strawberry lies between two pictures of cream, and the last
// two pictures of the drink are listed after them.
const Line juice = {516, {
    Row{.kind = Kind::Machine, .picture = "T31N_Juice_Mixer1.png", .places = {{Mixer, {89, 124}, 1, 5, {33, 134}}},
     .parts = {part("T31N_Juice_Mixer2.png"), part("T31N_Juice_Mixer3.png", Seen::Working),
               part("T31N_Juice_Mixer4.png", Seen::Cooked),
               frames("T31N_MixerRawAnim%d.png", 9, 0.075f, Seen::Raw).movedBy({31, 131}),
               frames("T31N_MixerReadyAnim%d.png", 8, 0.075f, Seen::Cooked).movedBy({31, 131}),
               part("T31N_Juice_Mixer%d.png", 7, 9, Seen::Working).movedBy({-42, 245}).doing(whirl),
               part("T31N_Juice_Mixer10.png").atZ(6), part("T31N_Juice_Mixer11.png")},
     .anchor = {0.5f, 0.2f}, .item = item::mixure, .onto = Glasses, .food = {{.adds = drink}}, .reach = Reach::Every,
     .landing = {squash()}, .halfTimeToLearn = true, .fades = {.rawOut = {0.5f, 0.6f}, .cookedIn = {0.5f, 0.6f}},
     .shakes = {throb(1.02f, 1.03f, 0.1f)}, .working = "mixer run_truck 1.mp3"},
    topping({Cream, {175, 331}, 1, 4}, "T31N_Juice_Cream", 3, item::cream, Glasses, {.adds = cream, .needs = drink},
            "cream add.mp3", hop(0.04f, 35), squash()),
    topping({Strawberries, {296, 317}, 1, 4}, "T31N_Juice_Strawberry", 16, item::strawberry, Glasses,
            {.adds = strawberry, .needs = drink}, "extra item add.mp3", hop(0.014f, 30, {2, 3, 11, 12, 13}), squash()),
    Row{.kind = Kind::Holder, .picture = "T31N_Juice_Glass1.png",
     .places = {{Glasses, {192, 138}, 1, 10}, {Glasses + 1, {291, 167}, 1, 9}, {Glasses + 2, {225, 202}, 1, 8}},
     .parts = {food(glass, 2, 5, drink).around({0.6f, 0.16f}).doing(grow(0.12f)),
               food(glass, 6, cream).doing(grow(0.15f)),
               food(glass, 7, strawberry).doing(drop(40, 0.15f)), food(glass, 8, cream).doing(grow(0.15f)),
               food(glass, 9, 10, drink).around({0.6f, 0.16f}).doing(grow(0.12f))},
     .anchor = {0.7f, 0.22f}, .item = item::mixure,
     .recipes = {{drink, 516}, {drink | strawberry, 517}, {drink | cream, 518}, {drink | strawberry | cream, 519}},
     .emptied = "juice glass pick_truck 1.mp3"},
}};

// The depths make the baskets hang inside the fryer: its body is at 10, the baskets are at 14, 13
// and 12, and its front, listed under .over, is at 15. A new depth for a basket has to stay
// between 10 and 15. The baskets serve the plates directly, with no storage between, so this row
// adds the churros layer itself.
const Line churro = {.dish = 520, .rows = {
    Row{.kind = Kind::Cooker, .picture = "T31N_Churro_FryerItem#_1.png",
     .places = {{Baskets, {1093, 44}, 1, 14, {1056, 22}}, {Baskets + 1, {1108, 109}, 1, 13, {1129, 130}},
                {Baskets + 2, {1034, 81}, 1, 12, {979, 105}}},
     .parts = fryerBasket(), .item = item::churroFryer, .onto = ChurroPlates, .food = {{.adds = churros}},
     .landing = {squash()}, .burns = true, .halfTimeToLearn = true, .working = "deep fry_truck 1.mp3",
     .adding = "extra item add.mp3"},
    source({Dough, {893, 63}, 1, 1}, "T31N_Churro_Raw", 3, Baskets, hop(0.033f, 35)),
    topping({Gems, {846, 320}, 1, 9}, "T31N_Churro_Gems", 7, item::gems, ChurroPlates, {.adds = gems, .needs = churros},
            "extra item add.mp3", hop(0.033f, 35), squash()),
    topping({Choco, {887, 199}, 1, 10}, "T31N_Churro_Choco", 4, item::choco, ChurroPlates,
            {.adds = chocolate, .needs = churros}, "cream add.mp3", hop(0.033f, 35), squash()),
    Row{.kind = Kind::Holder, .picture = "T31N_Churro_Plate1.png",
     .places = {{ChurroPlates, {1035, 181}, 1, 9}, {ChurroPlates + 1, {992, 261}, 0.9f, 8},
                {ChurroPlates + 2, {952, 331}, 0.8f, 7}},
     // The shadow of the gems comes when they have landed.
     .parts = {part(churroPlate, 2), food(churroPlate, 3, 5, churros).doing(rock(35)),
               food(churroPlate, 6, chocolate).around({0.55f, 0.75f}).doing(grow(0.2f)), part(churroPlate, 7),
               food(churroPlate, 8, gems).late(0.15f).doing(seq(faded(0), fadeIn(0.25f))),
               food(churroPlate, 9, 16, gems).late(0.024f, 0.024f).doing(drop(50, 0.18f)), part(churroPlate, 17, 18)},
     .item = item::churroPlate,
     .recipes = {{churros, 520}, {churros | chocolate, 521}, {churros | gems, 522}, {churros | chocolate | gems, 523}},
     .emptied = "donut plate pick_truck 1.mp3"},
}, .under = fryerBody(), .over = {decor("T31N_Churro_Fryer8.png", fryer, 15), decor("T31N_UpBase.png", {816, 39}, 1)}};

// A cooker's .onto is a storage here, and only the storage leads to the plate. No food needs
// another one first, so they can arrive in any order and every mixture needs a recipe: four foods
// give 2 * 2 * 2 * 2 - 1 = 15, dishes 501 to 515. A fifth food would call for 31. Cookers other
// than the tikki grill are wrapped in behind(), which shows a picture in their place until the
// player owns them.
const Line sizzler = {502, {
    source({RawTikki, {391, 52}, 1, 1}, "T31N_SZTikkiRaw", 14, TikkiGrill, hop(0.012f, 30, {2, 10, 11, 12, 13}),
           item::tikkiRaw),
    source({RawRice, {511, 42}, 1, 1}, "T31N_SZRiceRaw", 6, RicePan, hop(0.033f, 10, {2, 5, 6}), item::riceRaw),
    source({RawFish, {742, 41}, 1, 1}, "T31N_SZFishRaw", 8, FishGrill, hop(0.023f, 30, {2, 3, 6, 7, 8}), item::fishRaw),
    source({RawCheese, {621, 30}, 1, 1}, "T31N_SZCheeseRaw", 7, CheesePan, hop(0.02f, 30, {2, 5}), item::cheeseRaw),
    storage({Tikki, {414, 242}, 1, 5}, "T31N_SZTikkiStorage", item::tikkiRaw, tikki,
            {{0.25f, 0.6f}, {0.48f, 0.6f}, {0.75f, 0.6f}}),
    storage({Fish, {718, 245}, 1, 5}, "T31N_SZFishStorage", item::fishRaw, fish,
            {{0.25f, 0.5f}, {0.5f, 0.5f}, {0.75f, 0.5f}}),
    storage({Rice, {422, 320}, 1, 3}, "T31N_SZRiceStorage", item::riceRaw, rice,
            {{0.25f, 0.75f}, {0.75f, 0.55f}, {0.25f, 0.35f}}),
    storage({Cheese, {709, 328}, 1, 3}, "T31N_SZCheeseStorage", item::cheeseRaw, cheese,
            {{0.82f, 0.55f}, {0.68f, 0.55f}, {0.55f, 0.55f}, {0.42f, 0.55f}, {0.3f, 0.55f}, {0.15f, 0.55f}}),
    grill({TikkiGrill, {376, 147}, 1, 6, {324, 118}}, "T31N_SZTikkiGriller", item::tikkiGriller, Tikki, -1,
          {72, 55}, 0.85f),
    behind("CH1T31_MixCheeseLock.png", {592, 144},
           cooker({CheesePan, {642, 143}, 1, 8, {610, 116}}, "T31N_SZCheesePan", cheesePanParts(), item::cheesePan,
                  Cheese, "deep fry_truck 1.mp3")),
    behind("CH1T31_MixFishLock.png", {727, 156},
           grill({FishGrill, {770, 148}, 1, 6, {744, 119}}, "T31N_SZFishGriller", item::fishGriller, Fish, 1,
                 {73, 55}, 0.9f)),
    behind("CH1T31_MixAvocadoLock.png", {470, 144},
           cooker({RicePan, {509, 179}, 1, 7, {475, 125}}, "T31N_SZRicePan", ricePanParts(), item::ricePan, Rice,
                  "noodles boil_7_new year party.mp3")),
    Row{.kind = Kind::Holder, .picture = "T31N_SZPlate1.png", .places = {{SizzlerPlate, {557, 314}, 1, 4}},
     .parts = {food(sizzlerPlate, 2, fish).around({0.5f, 0.75f}).doing(rock(45)),
               food(sizzlerPlate, 3, 4, cheese).late(0, 0.1f)
                   .doing(slidIn({0, 100}, 110, 0.2f), seq(sized(1, 0.7f), scaleTo(1, 0.2f))),
               food(sizzlerPlate, 5, tikki).around({0.25f, 0.5f}).doing(rock(35)),
               food(sizzlerPlate, 6, rice).around({0.5f, 0.25f}).doing(rock(30, 15, 0.35f))},
     .recipes = {{rice, 501}, {cheese, 502}, {tikki, 503}, {fish, 504}, {rice | cheese, 505}, {fish | cheese, 506},
                 {fish | tikki, 507}, {fish | rice, 508}, {tikki | cheese, 509}, {rice | tikki, 510},
                 {fish | rice | cheese, 511}, {tikki | fish | rice, 512}, {tikki | rice | cheese, 513},
                 {fish | tikki | cheese, 514}, {tikki | fish | rice | cheese, 515}},
     .emptied = "noodles plate pick_truck 2.mp3"},
}};

// The cheese lesson is spelled out step by step because its food passes a storage, a stop that
// lesson() has no argument for: take the cheese, wait for the pan, empty it, then tap the storage
// and the plate. Its last step turns to the glasses for the other customer. Tap groups name rows
// by their first id, and the mixer is in none of them.
const Plan plan = {
    .music = "tea party playarea music_qv.mp3",
    .thrown = "dustbin throw.mp3",
    .lines = {&juice, &churro, &sizzler},
    .taps = {{{Glasses, Strawberries, Cream}},
             {{Baskets, ChurroPlates, Gems, Choco, Dough}},
             {{SizzlerPlate, TikkiGrill, FishGrill, RicePan, CheesePan, Rice, Tikki, Fish, Cheese,
               RawRice, RawTikki, RawFish, RawCheese}}},
    .highlights = {Dough, Gems, Choco, RawRice, RawTikki, RawFish, RawCheese},
    .tutorials = {
        {.dish = 502, .steps = {
            wish(RawCheese, 3, "Customer wants Cheese Roll. Let's get cooking!"),
            {.form = Step::Form::Wait, .station = CheesePan, .ring = true},
            {.station = CheesePan, .bubble = 3},
            {.station = Cheese, .bubble = 3},
            {.station = SizzlerPlate, .bubble = 3},
            {.station = Glasses, .customer = 1, .bubble = 1, .focus = {0, 30}},
        }},
        {.dish = 520, .steps = churroLesson()},
    },
    .lessonsHideRings = true,
};
}  // namespace fathersday2
