/*
 * Lays out the beach kitchen as data: four lines of stations, the motions of their pictures, and
 * the plan that joins them. In each line a grill or machine passes its food onto a holder, where
 * the layers lying together are looked up as a dish. Toppings add a layer of their own once the
 * layers they need are there. The small functions at the top turn a cue, with its place and
 * duration, into a motion. The lines copy these motions, so the motions must be defined first.
 */
#include "trucks/t08_beach/stations.h"

#include "engine/node.h"
#include "engine/random.h"
#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"

namespace beach {
namespace {
namespace item {
// These must equal the item ids in the truck's menu, since upgrades and unlock levels are kept
// there. The namespace is needed because names such as meatGrill and marshPlate are used again
// below for pictures.
constexpr ItemId marshGrill{1}, meatGrill{2}, jug{3}, marshPlate{4}, hotDogPlate{5}, bread{7}, cheese{8}, biscuit{9},
    oven{10}, cabbage{11}, chocolate{12};
}

// The number is filled in by the part that uses the pattern. Picture 1 of a set is usually given
// in full as the row's own picture.
constexpr const char* glass = "T8N_DrinkGlass%d.png";
// Picture 2 of the glass set, written out because other parts are attached to it by this exact
// name.
constexpr const char* pourGlass = "T8N_DrinkGlass2.png";
// Pictures 2 and 3 are the raw and cooked food, 4 the glow while baking, and 5 and 6 the door shut
// and open.
constexpr const char* oven = "T8N_MFOven%d.png";
constexpr const char* skewer = "T8N_MarshGrill%d.png";
// Pictures 2 to 4 are the marshmallow, 5 to 7 the biscuits and 8 the chocolate.
constexpr const char* marshPlate = "T8N_MarshPlate%d.png";
constexpr const char* meatGrill = "T8N_MeatGrill%d.png";
// The bun layer has two pictures, 2 and 9. They stand at the two ends of the parts list so that
// the fillings come between them.
constexpr const char* hotDogPlate = "T8N_HotDogPlate%d.png";
// Played both when baking starts and when it ends.
constexpr const char* ovenDoor = "oven door_left side_lvl 8.mp3";
constexpr const char* added = "EXTRA ITEM  ADD_COMMON.mp3";
// All four hot dog recipes contain this pair, and cheese and cabbage need it, so neither can go on
// a bun that has no sausage yet.
constexpr Layers inBun = bun | sausage;

// The sources and toppings here share these timings and differ only in the pictures that stay put.
// The raw marshmallows write out their own hop, with 0.015 in place of 0.02.
Hop hopping(std::vector<int> stay = {}) { return {0.02f, 0.11f, 25, std::move(stay)}; }

// Every picture on a grill swells in a beat of its own.
Act simmer(float least, float most) {
    // The random size is drawn when the act is given a cue, not when simmer is called. Drawn
    // outside the lambda, one value would be shared by all the pictures using that act. The limits
    // are captured by copy because they outlive this call.
    return [=](const Cue& c) { return quiver(randomBetween(least, most), 0.1f, 0.2f)(c); };
}

// This and the next act are built at start-up, in the order they are written, and are copied into
// the lines below. They must stay above those lines.
const Act toasting = simmer(1.02f, 1.04f);
// Half the range of toasting, so sausages stir less than marshmallows.
const Act frying = simmer(1.01f, 1.02f);

// The growth has to end before the quiver starts, as both change the size. The quiver goes last
// because nothing after it is meant to run.
Motion puffsUp(const Cue& c) { return seq(grow(0.15f)(c), toasting(c)); }

// Times are shares of the cue's duration, so a faster jug keeps the same rhythm. At 5 seconds the
// jug swings over for 0.5, holds for 0.5, then sways between 5 below its full tilt and the full
// tilt.
Motion jugTilts(const Cue& c) {
    const float tenth = 0.1f * c.seconds;
    return seq(swingTo(jugLifted, jugTilted, tenth), wait(tenth), sway(jugTilted - 5, jugTilted, 1)(c));
}

// The glass under the jug is placed by its corner, and grows from its foot.
Motion glassComes(const Cue& c) {
    // The glass is full size after 0.03 + 0.07 = 0.1 of the pour, the moment the stream appears.
    // At 5 seconds that is 0.15 of waiting and 0.35 of growing.
    return seq(byItsCorner(), sized(0, 0), wait(0.03f * c.seconds), scaleTo(1, 0.07f * c.seconds));
}

Motion juiceRises(const Cue& c) {
    // The juice starts 27 lower and stays hidden until the stream has reached full size at 0.2. It
    // then rises for 0.75, so it is up at 0.95 of the pour, just before the end: at 5 seconds,
    // from 1 to 4.75.
    return seq(hide(), place({0, -27}), wait(0.2f * c.seconds), show(), moveTo({}, 0.75f * c.seconds));
}

Motion streamRuns(const Cue& c) {
    // Appears at 0.1 of the pour and has full size at 0.2. The trembling that follows takes a
    // fixed second each way whatever the duration, and has no end of its own, so it must be the
    // last step.
    return seq(hide(), sized(0.7f, 0.7f), wait(0.1f * c.seconds), show(), scaleTo(1, 0.1f * c.seconds),
               forever(seq(moveTo({51, 36}, 1), moveTo(c.at, 1))));
}

// The glasses that are full together pop one after the other.
Part juiceIn(int place) {
    // Each place needs a part of its own because the delay differs: 0, 0.05 and 0.1 seconds.
    return food(glass, 2, 6, juice).only(place).around({0.5f, 0.15f}).late(0.05f * static_cast<float>(place))
        .doing(pop(0.08f), jump(30, 0.15f));
}

// The layer is one below the grill of the same place: grills lie at 10, 9 and 8, their coals at 9,
// 8 and 7. Change both together.
Part coals(int place) { return part("T8N_MarshGrillBack#.png").only(place).inKitchen(marshGrill, 9 - place); }

// Uses the same point and layers as the coals, but is seen only while the place is locked.
Part cover(int place) {
    return part("T8N_MarshGrillLock#.png", Seen::Locked).only(place).inKitchen(marshGrill, 9 - place);
}
}  // namespace

// The jug fills the glasses, and each full glass is dish 509 by itself. Both rows carry the jug's
// item, so the glasses follow the jug's upgrades and have no entry of their own. The parts seen
// while pouring hang on the poured glass, so that glass must be listed before them and keep its
// name. Their motions share one timeline: glass, stream, then rising juice.
const Line drink = {509, {
    Row{.kind = Kind::Machine, .picture = "T8N_DrinkPot1.png", .places = {{Jug, {989, 351}, 1, 6}},
     .parts = {part("T8N_DrinkPot%d.png", 2, 8),
               part(pourGlass, Seen::Working).inKitchen({933, 280}, 7).around({0.5f, 0.15f}).doing(glassComes),
               part(glass, 3, Seen::Working).on(pourGlass).doing(juiceRises),
               part("T8N_DrinkPourIMG.png", Seen::Working).on(pourGlass).movedBy({50, 40}).around({0.7f, 0.9f})
                   .doing(streamRuns),
               part(glass, 5, Seen::Working).on(pourGlass)},
     .item = item::jug, .onto = Glasses, .food = {{.adds = juice}}, .reach = Reach::Each, .shakes = {jugTilts},
     .working = "DRINK POUR_TRUCK 1.mp3"},
    Row{.kind = Kind::Holder, .picture = "T8N_DrinkGlass1.png",
     .places = {{Glasses, {893, 336}, 1, 9, {891, 338}}, {Glasses + 1, {919, 263}, 1, 10, {916, 257}},
                {Glasses + 2, {1017, 262}, 1, 11, {1012, 256}}},
     .parts = {juiceIn(0), juiceIn(1), juiceIn(2)},
     .item = item::jug, .recipes = {{juice, 509}}, .throwable = false, .emptied = "PICK 4_COMMON.mp3"},
}};

// The oven bakes whether there is room or not. Each plate is a picture of the whole tray.
const Line moonFill = {.dish = 510, .rows = {
    Row{.kind = Kind::Machine, .picture = "T8N_MFOven1.png", .places = {{Oven, {936, -12}, 1, 1, {1000, 75}}},
     .parts = {part(oven, 2, Seen::Raw).around({0.5f, 0.25f}).doing(swell(0.5f, 0, 0.1f)), part(oven, 3, Seen::Cooked),
               steam("CMNSteam.plist", {85, 35}, 0.6f), part(oven, 4, Seen::Working).doing(glow(100, 255, 0.5f)),
               part(oven, 5, Seen::Shut), part(oven, 6, Seen::Open),
               part("T8N_MFPlate0.png").inKitchen(moonFillTray, 10),
               part("T8N_MFPlate4.png").inKitchen(moonFillTray, 11)},
     .anchor = {0.4f, 0.1f}, .byCorner = true, .item = item::oven, .onto = MoonFillPlates, .food = {{.adds = pastry}},
     .reach = Reach::Every, .landing = {pop(0.08f), jump(40, 0.15f)}, .apart = 0.1f, .start = Start::ByTap,
     .needsRoom = false,
     .fades = {.rawOut = {0.6f, 1}, .cookedIn = {0.4f, 0.7f}}, .starting = ovenDoor,
     .working = "oven run_left side_lvl 8.mp3", .ending = ovenDoor},
    Row{.kind = Kind::Holder, .picture = "T8N_MFPlate#.png",
     .places = {{MoonFillPlates, moonFillTray, 1, 10}, {MoonFillPlates + 1, moonFillTray, 1, 10},
                {MoonFillPlates + 2, moonFillTray, 1, 10}},
     .item = item::oven, .recipes = {{pastry, 510}}, .throwable = false, .hiddenWhenEmpty = true,
     .emptied = "PICK 5_COMMON.mp3"},
}, .under = {decor("T8N_OvenBoard.png", {984, 57}, 1)}};

// A raw marshmallow goes to the grill, then to a plate as dish 501. Biscuit and chocolate each
// need only the marshmallow, so they can be added in either order, and the four recipes cover each
// mix that can arise: marshmallow with biscuit is 502, and chocolate on top makes 504. Grills and
// plates stand further back at each place, so they get smaller, at 1, 0.9 and 0.8, and their layer
// drops by one to let the nearer one cover them. The raw pictures fade out from 0.4 to 0.9 while
// the cooked ones come in from 0.2 to 0.6, so the skewer does not vanish in between.
const Line marsh = {.dish = 501, .rows = {
    Row{.kind = Kind::Cooker, .picture = "T8N_MarshGrill1.png",
     .places = {{MarshGrills, {196, 136}, 1, 10, {122, 147}}, {MarshGrills + 1, {221, 205}, 0.9f, 9, {154, 213, 0.9f}},
                {MarshGrills + 2, {249, 272}, 0.8f, 8, {185, 276, 0.8f}}},
     .parts = {part(skewer, 2, Seen::Filled), part(skewer, 3, 5, Seen::Raw).doing(toasting),
               part(skewer, 6, 8, Seen::Cooked).atWork(toasting).doing(puffsUp), part(skewer, 9, 11, Seen::Burnt),
               part(skewer, 12, Seen::Filled), steam("CMNSteam.plist", {50, 53}), smoke("CMNBurn.plist", {50, 53}),
               coals(0), coals(1), coals(2), cover(0), cover(1), cover(2),
               part("T23_ParticleGrill%d.plist", 1, 2).beside({}, -2).scaled(0.65f)},
     .item = item::marshGrill, .onto = MarshPlates, .food = {{.adds = marshmallow}}, .burns = true,
     .fades = {.rawOut = {0.4f, 0.9f}, .cookedIn = {0.2f, 0.6f}, .cookedOut = {0.8f, 1}},
     .working = "bbq fire_truck 13.mp3", .adding = added},
    Row{.kind = Kind::Holder, .picture = "T8N_MarshPlate1.png",
     .places = {{MarshPlates, {429, 82}, 1, 14}, {MarshPlates + 1, {443, 182}, 0.9f, 13},
                {MarshPlates + 2, {455, 273}, 0.8f, 12}},
     .parts = {food(marshPlate, 2, 4, marshmallow).late(0, 0.03f).doing(grow(0.08f), jump(50, 0.15f)),
               food(marshPlate, 5, 7, biscuit).late(0, 0.03f).doing(grow(0.08f), jump(30, 0.15f)),
               food(marshPlate, 8, chocolate).doing(grow(0.08f), drop(80, 0.15f))},
     .item = item::marshPlate,
     .recipes = {{marshmallow, 501}, {marshmallow | biscuit, 502}, {marshmallow | chocolate, 503},
                 {marshmallow | biscuit | chocolate, 504}},
     .emptied = "PICK 1_COMMON.mp3"},
    Row{.kind = Kind::Source, .picture = "T8N_MarshRaw1.png", .places = {{RawMarsh, {-7, -48}, 1, 12}},
     .parts = {part("T8N_MarshRaw%d.png", 2, 12)}, .anchor = {0.5f, 0.2f}, .byCorner = true, .feeds = MarshGrills,
     .hop = {0.015f, 0.11f, 25, {2, 12}}},
    topping({Biscuits, {310, 111}, 1, 13}, "T8N_Biscuit", 14, item::biscuit, MarshPlates,
            {.adds = biscuit, .needs = marshmallow}, added, hopping({2, 3, 4, 5, 6, 7, 12, 13})),
    topping({Chocolate, {345, 266}, 1, 8}, "T8N_Chocolate", 5, item::chocolate, MarshPlates,
            {.adds = chocolate, .needs = marshmallow}, "CREAM ADD_COMMON.mp3", hopping()),
}, .under = {decor("T8N_MarshGrillEffect.png", marshGrill, 5).doing(glow(150, 255, 1)),
             decor("T8N_MarshBeral.png", {90, -30}, 11)}};

// The bun comes first: a sausage goes on no empty plate.
const Line hotDog = {.dish = 505, .rows = {
    Row{.kind = Kind::Cooker, .picture = "T8N_MeatGrill1.png",
     .places = {{MeatGrills, {818, 127}, 1, 12, {876, 132}}, {MeatGrills + 1, {796, 203}, 0.9f, 11, {849, 208, 0.9f}},
                {MeatGrills + 2, {776, 272}, 0.8f, 10, {821, 276, 0.8f}}},
     .parts = {frames("T8N_MeatOil%d.png", 11, 0.1f, Seen::Filled).movedBy({30, 13}).doing(simmer(0.98f, 0.99f)),
               part("DHOilBubbleConti.plist", Seen::Filled).cutTo("T8N_MeatGrill2.png", {74, 44}, 0.1f),
               part(meatGrill, 3, Seen::Raw).doing(frying), part(meatGrill, 4, Seen::Cooked).doing(frying),
               part(meatGrill, 5, Seen::Burnt), steam("CMNSteam.plist", {80, 45}), smoke("CMNBurn.plist", {80, 45})},
     .item = item::meatGrill, .onto = HotDogPlates, .food = {{.adds = sausage, .needs = bun}}, .burns = true,
     .fades = {.cookedIn = {0.2f, 0.6f}}, .working = "meat fry_truck 12.mp3", .adding = added},
    Row{.kind = Kind::Holder, .picture = "T8N_HotDogPlate1.png",
     .places = {{HotDogPlates, {584, 85}, 1, 14}, {HotDogPlates + 1, {582, 185}, 0.9f, 13},
                {HotDogPlates + 2, {578, 272}, 0.8f, 12}},
     .parts = {food(hotDogPlate, 2, bun).doing(pop(0.18f), drop(20, 0.1f)),
               food(hotDogPlate, 3, cabbage).around({0.5f, 0.6f}).late(0.1f).doing(pop(0.1f)),
               food(hotDogPlate, 4, 7, cheese).late(0.1f, 0.08f).doing(pop(0.1f)),
               food(hotDogPlate, 8, sausage).around({0.5f, 0.6f}).doing(pop(0.1f)),
               food(hotDogPlate, 9, bun).doing(pop(0.18f), drop(20, 0.1f))},
     .item = item::hotDogPlate,
     .recipes = {{inBun, 505}, {inBun | cheese, 506}, {inBun | cabbage, 507}, {inBun | cheese | cabbage, 508}},
     .emptied = "PICK 3_COMMON.mp3"},
    source({RawSausages, {872, 46}, 1, 12}, "T8N_MeatRaw", 6, MeatGrills, hopping()),
    topping({Buns, {716, 79}, 1, 13}, "T8N_Bread", 3, item::bread, HotDogPlates, {.adds = bun}, added, hopping()),
    topping({Cheese, {698, 181}, 1, 11}, "T8N_Cheese", 7, item::cheese, HotDogPlates, {.adds = cheese, .needs = inBun},
            added, hopping({7})),
    topping({Cabbage, {684, 272}, 1, 12}, "T8N_Cabbage", 5, item::cabbage, HotDogPlates,
            {.adds = cabbage, .needs = inBun}, added, hopping({2, 5})),
}, .over = {decor("T8N_MeatBeral.png", {869, -43}, 11)}};

// Joins the four lines with taps, highlights and lessons. Lines are held by address, so they must
// live as long as the plan, as these namespace constants do. The lessons are for dishes 505, 501
// and 510, which the menu teaches in stages 1, 3 and 16. The hot dog steps are written out because
// the bun must be on the plate before the sausage: bun, raw sausage, wait, grill, plate. They end
// with a glass of juice, since stage 1 teaches that drink too. The highlighted stations are the
// four toppings, which the basic dishes do without.
const Plan plan = {
    .music = "PLAY AREA MUSIC.mp3",
    .lines = {&drink, &moonFill, &marsh, &hotDog},
    .taps = {{{MoonFillPlates}, Taps::Takes::FirstReady},
             {{Oven}},
             {{Glasses}, Taps::Takes::FirstReady},
             {{MarshPlates, RawMarsh, Biscuits, Chocolate, MarshGrills}},
             {{MeatGrills, Buns, Cheese, Cabbage, RawSausages, HotDogPlates}}},
    .highlights = {Cheese, Cabbage, Biscuits, Chocolate},
    .tutorials = {
        {.dish = 505, .steps = {
            wish(Buns, 3, "Customer wants a HotDog. Let's get cooking!", 0.8f),
            {.station = RawSausages, .circle = 0.8f},
            {.form = Step::Form::Wait, .station = MeatGrills, .circle = 0.8f},
            {.station = MeatGrills, .circle = 0.8f},
            {.station = HotDogPlates, .bubble = 3, .circle = 0.8f},
            serving(Glasses, 2, 0.8f),
        }},
        {.dish = 501, .steps = focused(lesson(RawMarsh, MarshGrills, MarshPlates, 3,
                                              "Customer wants a MarshMellow. Let's get cooking!", 0.8f),
                                       {{MarshGrills, {}, 0.7f}})},
        {.dish = 510, .steps = focused(machineLesson(Oven, Oven, MoonFillPlates, 0,
                                                     "Customer wants a MoonFill. Let's get cooking!", 0.8f),
                                       {{.station = Oven, .away = {0, -40}, .fromMiddle = true},
                                        {MoonFillPlates, {35, 0}}})},
    },
};
}  // namespace beach
