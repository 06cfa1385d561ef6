/*
 * Sets out the whole kitchen as data: four lines of station rows, and the plan that joins them
 * with music, taps, highlights and lessons. Food travels between rows by station id: a source
 * feeds pans, a pan or machine puts its layer onto plates or cups, and the holder compares the
 * layers it has with its recipes to name a dish. The small functions at the top build rows, parts
 * and timed motions for these tables. The tables are built from top to bottom at program start, so
 * what a table uses must be defined above it.
 */
#include "trucks/t02_teaparty/stations.h"

#include "foundation/effects/motions.h"
#include "trucks/kitchen/lessons.h"

namespace teaparty {
namespace {
namespace item {
// These names need a namespace of their own: cream and cabbage are also food layers, and burgerPan
// is also a function below. Several rows may share one id, as the teapot and the cups do, or the
// oven and the sandwich plates.
constexpr ItemId hotDogPan{0}, burgerPan{1}, teaPot{2}, hotDogPlates{3}, burgerPlates{4}, sandwichOven{7},
    cream{12}, pickles{13}, cabbage{14};
}

// The hop storage() uses unless told otherwise. The sausages name it themselves, as their row is
// written out without storage(), while the buns pass one whose first value is 0.
constexpr Hop ripple{0.05f, 0.1f, 20};

// All pictures of this truck lie on the middle of their station.
Part inside(std::string picture, Seen seen = Seen::Always) { return part(std::move(picture), seen).centred(); }

// Shows the numbered picture of a plate for the given layers. The plate name carries a %d for the
// number, so number 2 of T2_BurgerUsePlate%d.png is the cabbage picture.
Part onPlate(const char* plate, int number, Layers layers) { return food(plate, number, layers).centred(); }

// Its pictures are numbered from 0.
Row storage(Place place, const std::string& name, int last, Row row, Hop hop = ripple) {
    // Picture 0 is the station itself and numbers 1 to last lie on it as parts: T2_BurgerStorage
    // with last 4 uses T2_BurgerStorage0.png and then 1 to 4. The picture, places, parts and hop
    // of the given row are overwritten here, so setting them in the argument has no effect. Its
    // other fields are kept.
    row.picture = name + "0.png";
    row.places = {std::move(place)};
    row.parts = {part(name + "%d.png", 1, last).centred()};
    row.hop = std::move(hop);
    return row;
}

// Makes the part of a row that puts one food straight onto plates, without a pan between. The kind
// is left at the default of Row, and storage() fills in the picture and place afterwards. A food
// without an item id of its own, such as the bread, leaves the last argument out.
Row adding(Food food, int plates, const char* sound, ItemId item = ItemId::None) {
    return {.item = item, .onto = plates, .food = {food}, .landing = {squash()}, .adding = sound};
}

// A little pot leans over the cup, and the tea rises.
Motion tilt(const Cue& c) { return seq(rotateTo(40, 0.05f * c.seconds), rotateTo(50, 0.9f * c.seconds)); }

Motion stream(const Cue& c) {
    // The part is set up around {0, 1}, so the stream grows out of that corner. Moving the pivot
    // to the opposite corner before the last step makes it shrink towards its other end, as if the
    // last tea ran out of the spout.
    return seq(rotateTo(-50, 0), sized(0, 0), wait(0.05f * c.seconds), scaleTo(1, 0.05f * c.seconds),
               wait(0.8f * c.seconds), pivot({1, 0}), scaleTo(0, 0.1f));
}

// Keeps time with the stream: the tea appears when the stream has reached full size at 0.1 of the
// time, and is full at 0.9 when the stream begins to shrink. Change these shares together with
// those in stream() and with the 0.1 and 0.9 given to the pouring sound.
Motion rise(const Cue& c) {
    return seq(sized(0, 0), wait(0.1f * c.seconds), sized(0.3f, 0.3f), scaleTo(1, 0.8f * c.seconds));
}

// The rim lies above the tea at depth 2. Each cup has its own copy, scaled like the cup's place:
// 1, 0.9 and 0.85.
Part rim(int place, float scale) { return inside("T2_TeaCup3.png").only(place).scaled(scale).atZ(2); }

// The gravy is gone after 0.7 of the cooking time: 0.1 of waiting, 0.4 of slow shrinking and
// fading, then 0.2 to vanish. With 10 seconds it starts to shrink at 1, is at 0.7 of its size at 5
// and has disappeared at 7.
Motion boilAway(const Cue& c) {
    const float t = c.seconds;
    return seq(wait(0.1f * t), both(scaleTo(0.7f, 0.4f * t), fadeTo(150, 0.4f * t)),
               both(scaleTo(0.5f, 0.2f * t), fadeOut(0.2f * t)));
}

// Each piece of meat has a dance of its own, which its raw and its cooked picture share.
Motion dance(int piece) {
    // Remainders spread the pieces without chance, so the same number gives the same dance each
    // time. Turns run from 3 to 8, to one side for odd pieces and to the other for even ones.
    // Piece 1 gets 3 + 5 = 8, and piece 2 gets 3 + 4 = 7 with a minus sign.
    const auto degrees = static_cast<float>((3 + piece * 5 % 6) * (piece % 2 ? 1 : -1));
    // Each coordinate lies between -2 and 2, and for no piece are both 0, so they all move. Piece
    // 1 goes {1, 0} and piece 2 goes {-1, 2}.
    const Vec2 way{static_cast<float>(piece * 3 % 5 - 2), static_cast<float>(piece * 2 % 5 - 2)};
    // Beats run from 0.1 to 0.3 seconds, which keeps neighbours out of step: piece 1 takes 0.24
    // and piece 2 takes 0.16.
    const float beat = 0.1f + 0.02f * static_cast<float>(piece * 7 % 11);
    // The second half undoes the shift of the first, so a piece does not wander off however long
    // it cooks. The moves are relative, so the piece must already lie on its point when the dance
    // begins.
    return forever(seq(both(rotateTo(degrees, beat), moveBy(way, beat)),
                       both(rotateTo(-degrees, beat), moveBy(way * -1, beat))));
}

// Each pan place has a stove of its own, because offset and scale differ from place to place.
// Depth -1 puts it behind the pan.
Part stove(int place, Vec2 away, float scale) {
    return part("T2_BR_Stove.png").only(place).centred(away).scaled(scale).atZ(-1);
}

// Twelve pieces of meat fall into each pan.
std::vector<Part> burgerPan() {
    // The depths build the pan up in layers: stove at -1, gravy at 2, meat at 3, rising gravy at
    // 4, steam and smoke at 6, and the upper part of the pan at 10 over all of them. The meat is
    // appended after these parts, but its depth still sets it between the two gravies.
    std::vector<Part> parts = {
        stove(0, {-1, 2}, 1), stove(1, {}, 0.99f), stove(2, {-2.4f, -2.4f}, 0.96f),
        inside("T2_BR_StovePanGravy.png", Seen::Working).atZ(2).doing(boilAway),
        inside("T2_BR_StovePanGravyUp.png", Seen::Working).atZ(4).doing(boilAway),
        steam("BDFFIdle.plist", {49, 75}).atZ(6), part("BDFFStart.plist", Seen::Filled).pinnedAt({49, 75}).atZ(6),
        smoke("BDFFBurn.plist", {49, 75}).atZ(6), inside("T2_BR_StovePanUp.png").atZ(10)};
    // One point for each meat picture, in the order of their numbers. Another point needs raw,
    // cooked and burnt pictures with the next number.
    constexpr Vec2 points[] = {{53, 105}, {57, 76}, {44, 91}, {70, 96}, {58, 94}, {39, 85},
                               {62, 83},  {77, 85}, {71, 77}, {50, 98}, {48, 78}, {34, 93}};
    // The number runs along with the points and starts at 1, like the picture names. It also picks
    // the dance and the delay, so a change in the order of the points changes which piece falls
    // first.
    for (int number = 1; const Vec2 at : points) {
        const auto piece = [&](const char* picture, Seen seen) {
            return part(picture, number, seen).pinnedAt(at).atZ(3);
        };
        // Pieces drop one after another, 0.03 seconds apart: the first at once, the twelfth after
        // 0.33.
        const float turn = 0.03f * static_cast<float>(number - 1);
        // The piece starts a little to the side and 50 above its point, and dances once it has
        // landed. Raw and cooked pictures are given the same delay and fall, so they stay on top
        // of each other while one fades into the other. The burnt picture has no fall, as the meat
        // is already lying in the pan by then.
        const Motion fall = seq(place(at + Vec2{5, 50}), moveTo(at, 0.05f).eased(Ease::SineOut), dance(number));
        parts.insert(parts.end(), {piece("T2_BR_StovePanMeat%d.png", Seen::Raw).late(turn).doing(fall),
                                   piece("T2_BR_StovePanMeatBurn%d.png", Seen::Burnt).doing(dance(number)),
                                   piece("T2_BR_StovePanMeatWhite%d.png", Seen::Cooked).late(turn).doing(fall)});
        ++number;
    }
    return parts;
}

// Shared by the raw and the cooked sausage. It must stay above the hotDog table, which uses it
// while it is being built at program start.
const Act plump = swell(0.2f, 0, 0.05f);

// The oil stays hidden for the first twentieth of the cooking time, the same 0.05 that is given to
// its frying sound. Then it shrinks and fades together over a full c.seconds.
Motion soakIn(const Cue& c) {
    return seq(hide(), wait(0.05f * c.seconds), show(), both(scaleTo(0, c.seconds), fadeTo(100, c.seconds)));
}

// The base on the plate, the food into the first pan and onto the base, then to the customer.
std::vector<Step> lessonWithBase(int base, int source, int pan, int plate, const char* says) {
    // The base has to come first, because the food from the pan needs it: a patty needs bread and
    // a sausage needs bun. The wait stands before the second step at the pan, so that the food can
    // cook before the player is sent to fetch it. Pan and plate are given as the first id of their
    // row, so the lesson plays on the first place of each.
    return {
        wish(base, 3, says),
        {.station = source},
        {.form = Step::Form::Wait, .station = pan, .focus = {-30, 0}},
        {.station = pan, .focus = {-30, 0}},
        {.station = plate, .bubble = 3},
    };
}

// The numbers name pictures, not layers: 1 is the lower bread, 2 the cabbage, 3 the patty and 4
// the upper bread.
constexpr const char* burgerPlate = "T2_BurgerUsePlate%d.png";
constexpr const char* hotDogPlate = "T2_HDUsePlate%d.png";
}  // namespace

// The pot puts drink onto the cups, and a cup with that layer is dish 501. The pot that leans is
// not the station itself but a second, smaller picture of it on the cup, shown while the cup is
// working, so each cup can show its own pouring. The stream is placed on that small pot and the
// steam on the tea, each by picture name, so renaming one of those pictures means changing both
// places.
const Line tea = {.dish = 501, .rows = {
    Row{.kind = Kind::Machine, .picture = "T2_TeaPot.png", .places = {{TeaPot, {154, 138}, 1, 5}},
     .parts = {part("T2_TeaPotSH.png").centred({0, -5}).atZ(-1)}, .anchor = {1, 0.73f},
     .item = item::teaPot, .onto = Cups, .food = {{.adds = drink}}, .reach = Reach::Each, .landing = {wait(0)}},
    Row{.kind = Kind::Holder, .picture = "T2_TeaCup1.png",
     .places = {{Cups, {122, 149}, 1, 7, {169, 197, 0.9f}}, {Cups + 1, {159, 226}, 0.9f, 6, {202, 269, 0.9f}},
                {Cups + 2, {195, 294}, 0.85f, 5, {236, 332, 0.9f}}},
     .parts = {inside("T2_TeaCup2.png", Seen::Cooked).doing(rise, sounding("drink pour_truck 2.mp3", 0.1f, 0.9f)),
               part("TPTeaSteam.plist", Seen::Filled).on("T2_TeaCup2.png").pinnedAt({38, 46}),
               rim(0, 1), rim(1, 0.9f), rim(2, 0.85f),
               part("T2_TeaPot.png", Seen::Working).movedBy({-105, 20}).scaled(0.7f).doing(tilt),
               part("T2_TeaPotPour.png", Seen::Working).on("T2_TeaPot.png").pinnedAt({149, 117}).around({0, 1})
                   .doing(stream)},
     .anchor = {0.5f, 0}, .item = item::teaPot, .fades = {.cookedIn = {0, 0}}, .recipes = {{drink, 501}},
     .throwable = false, .emptied = "tea plate pick_tea party_3.mp3", .served = "juice glass pick_truck 1.mp3"},
}, .under = {decor("T2_TeaPotStand.png", {74, -5}, 4)}};

// The shortest way from station to dish: the oven puts toast onto the plates, and toast alone
// makes dish 507. Plates and oven share one item id.
const Line sandwich = {507, {
    Row{.kind = Kind::Machine, .picture = "T2_OvenPart0.png", .places = {{Oven, {1036, 72}, 1, 3, {973, 32, 0.9f}}},
     .parts = {part("T2_SW_OvenItem%d.png", 1, 2, Seen::Working).centred(), steam("TPOvenSteam.plist", {89, 30}, 0.85f),
               inside("T2_OvenLight.png", Seen::Working).doing(faded(0), glow(242, 120, 0.25f)),
               inside("T2_OvenPart1.png"),
               inside("T2_OvenPart2.png", Seen::Idle), inside("T2_OvenPart3.png", Seen::Working)},
     .item = item::sandwichOven, .onto = SandwichPlates, .food = {{.adds = toast}}, .reach = Reach::Every,
     .landing = {squash()}, .shakes = {squash()}, .starting = "oven door_truck 2.mp3",
     .working = "oven run_truck 2.mp3", .adding = "oven door_truck 2.mp3"},
    Row{.kind = Kind::Holder, .picture = "T2_SandwichUsePlate0.png",
     .places = {{SandwichPlates, {1024, 173}, 1, 6}, {SandwichPlates + 1, {982, 251}, 0.9f, 5},
                {SandwichPlates + 2, {947, 324}, 0.8f, 4}},
     .parts = {food("T2_SandwichUsePlate%d.png", 1, 2, toast).centred()
                   .doing(seq(sized(1, 0), scaleTo(0.9f, 1.1f, 0.1f), scaleTo(1, 0.1f)))},
     .item = item::sandwichOven, .recipes = {{toast, 507}}, .served = "donut plate pick_truck 1.mp3"},
}};

// Bread goes on the plate first, the patty needs bread, and cabbage needs both, so a plate can
// hold 4, then 4 + 8 = 12, then 12 + 16 = 28. The last two are dishes 502 and 503. The upper bread
// has one entry for each of these three states, and unless() keeps them apart: at 12 the entry
// without cabbage shows, at 28 the one with it. A new topping needs this split extended, or two
// upper halves appear at once. In the pan, the cooked meat has faded in by 0.5, where the raw meat
// begins to fade out.
const Line burger = {502, {
    storage({Meat, {898, 47}, 1, 7}, "T2_BurgerStorage", 4, Row{.kind = Kind::Source, .feeds = BurgerPans}),
    storage({BurgerBread, {763, 73}, 1, 3}, "T2_BurgerBread", 3,
            adding({.adds = bread}, BurgerPlates, "cream add.mp3")),
    storage({Cabbage, {638, 59}, 1, 4}, "T2_CabageStorage", 4,
            adding({.adds = cabbage, .needs = bread | patty}, BurgerPlates, "topping add.mp3", item::cabbage)),
    Row{.kind = Kind::Holder, .picture = "T2_BurgerUsePlate0.png",
     .places = {{BurgerPlates, {714, 172}, 1, 6}, {BurgerPlates + 1, {695, 258}, 0.9f, 5},
                {BurgerPlates + 2, {683, 339}, 0.85f, 4}},
     .parts = {onPlate(burgerPlate, 1, bread).doing(grow(0.15f)),
               onPlate(burgerPlate, 2, cabbage).doing(seq(sized(0.8f, 0.8f), scaleTo(1, 0.05f))),
               onPlate(burgerPlate, 3, patty).late(0.05f),
               // The upper half rises with what lies under it.
               onPlate(burgerPlate, 4, bread).unless(patty).centred({0, -20}).doing(grow(0.15f)),
               onPlate(burgerPlate, 4, bread | patty).unless(cabbage).centred({0, 3}),
               onPlate(burgerPlate, 4, bread | patty | cabbage).centred({0, 5})},
     .item = item::burgerPlates, .recipes = {{bread | patty, 502}, {bread | patty | cabbage, 503}},
     .served = "noodles plate pick_truck 2.mp3"},
    Row{.kind = Kind::Cooker, .picture = "T2_BR_StovePan.png",
     .places = {{BurgerPans, {890, 160}, 1, 12, {933, 179, 0.9f}},
                {BurgerPans + 1, {856, 254}, 0.91f, 11, {897, 270, 0.9f}},
                {BurgerPans + 2, {833, 335}, 0.83f, 10, {869, 342, 0.9f}}},
     .parts = burgerPan(), .item = item::burgerPan, .onto = BurgerPlates, .food = {{.adds = patty, .needs = bread}},
     .landing = {squash()}, .burns = true,
     .fades = {.rawOut = {0.5f, 0.6f}, .cookedIn = {0.3f, 0.5f}, .cookedOut = {0, 1}, .burntIn = {0, 0}},
     .working = "impact fry_truck 7.mp3", .adding = "extra item add.mp3"},
}};

// The foods have a fixed order, each needing those before it: bun 32, sausage for 96, cream for
// 224, pickle for 480. The last three sums are dishes 504, 505 and 506, so a pickle cannot go on
// without cream. The bun has two pictures, 1 and 3, listed before and after the sausage so that it
// lies between them. The two sausage pictures are looked up by name when a pan is tapped, so
// renaming them means changing T2_TeaParty::stationTapped as well.
const Line hotDog = {504, {
    storage({Buns, {397, 67}, 1, 3}, "T2_HotdogBread", 3, adding({.adds = bun}, HotDogPlates, "extra item add.mp3"),
            {0, 0.1f, 20}),
    storage({Cream, {397, 181}, 1, 4}, "T2_HotdogCream", 2,
            adding({.adds = cream, .needs = bun | sausage}, HotDogPlates, "cream add.mp3", item::cream)),
    storage({Pickles, {420, 296}, 1, 4}, "T2_HotdogPickle", 7,
            adding({.adds = pickle, .needs = bun | sausage | cream}, HotDogPlates, "topping add.mp3", item::pickles)),
    Row{.kind = Kind::Holder, .picture = "T2_HDUsePlate0.png",
     .places = {{HotDogPlates, {553, 160}, 1, 6}, {HotDogPlates + 1, {554, 254}, 0.9f, 5},
                {HotDogPlates + 2, {548, 334}, 0.8f, 4}},
     .parts = {onPlate(hotDogPlate, 1, bun), onPlate(hotDogPlate, 2, sausage).doing(drop(20, 0.1f)),
               onPlate(hotDogPlate, 3, bun),
               onPlate(hotDogPlate, 5, pickle).doing(seq(sized(0.5f, 0.5f), scaleTo(1, 0.1f)), jump(30, 0.2f)),
               inside("T2_HDUsePlate6.png"), food(hotDogPlate, 4, cream)},
     .item = item::hotDogPlates,
     .recipes = {{bun | sausage, 504}, {bun | sausage | cream, 505}, {bun | sausage | cream | pickle, 506}},
     .served = "oven plate pick_truck 2.mp3"},
    Row{.kind = Kind::Cooker, .picture = "T2_HotdogStove.png",
     .places = {{HotDogPans, {261, 168}, 1, 5, {324, 145, 0.9f}},
                {HotDogPans + 1, {289, 249}, 0.9f, 5, {344, 223, 0.9f}},
                {HotDogPans + 2, {314, 320}, 0.8f, 5, {366, 303, 0.9f}}},
     .parts = {inside("T2_SausageOil.png", Seen::Working).doing(soakIn, sounding("meat fry_truck 12.mp3", 0.05f)),
               inside("T2_SausageOnPanRaw.png", Seen::Raw).doing(plump, jiggle(0.5f, 0.15f)),
               inside("T2_SausageOnPanReady.png", Seen::Cooked).doing(plump, jiggle(0.5f, 0.15f)),
               steam("CMNSteam.plist", {}).centred()},
     .builtIn = true, .item = item::hotDogPan, .onto = HotDogPlates, .food = {{.adds = sausage, .needs = bun}},
     .landing = {squash()}, .fades = {.rawOut = Fades::never}, .adding = "extra item add.mp3"},
    Row{.kind = Kind::Source, .picture = "T2_HotdogStorage0.png", .places = {{Sausages, {234, 61}, 1, 3}},
     .parts = {part("T2_HotdogStorage%d.png", 1).centred(), part("T2_HotdogStorage%d.png", 2).centred().atZ(0)},
     .feeds = HotDogPans, .feedsAll = true, .hop = ripple},
}};

// Lines are held by address, which works because they last as long as the program. The taps name
// rows by their first id. The teapot and the oven stand in none of the three groups, while the
// cups have a group of their own with a different rule for what counts as a tap. The lessons cover
// dishes 504 and 502, the plain hot dog and the plain burger, whose layers are laid by
// lessonWithBase.
const Plan plan = {
    .music = "tea party playarea music_qv.mp3",
    .lines = {&tea, &sandwich, &burger, &hotDog},
    .taps = {{.rows = {Cups}, .takes = Taps::Takes::HitOrReady, .notBusy = true},
             {{SandwichPlates, Meat, BurgerBread, Cabbage, BurgerPlates, BurgerPans}},
             {{HotDogPans, HotDogPlates, Sausages, Buns, Cream, Pickles}}},
    .highlights = {Cabbage, Oven, Cream, Pickles},
    .tutorials = {
        {.dish = 504, .steps = lessonWithBase(Buns, Sausages, HotDogPans, HotDogPlates,
                                              "Customer wants a Hotdog. Let's get cooking!")},
        {.dish = 502, .steps = lessonWithBase(BurgerBread, Meat, BurgerPans, BurgerPlates,
                                              "Customer wants a Burger. Let's get cooking!")},
    },
};
}  // namespace teaparty
