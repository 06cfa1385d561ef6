/*
 * Describes the Summer kitchen as data: five lines for coconut water, melon, candy, fries and
 * fish, joined by one plan. Within a line, machines and cookers put a food layer on the row named
 * by onto, toppings add another layer once the one they need is there, and the holder's recipes
 * turn the set of layers into a dish id. The motions and part builders before the lines time their
 * pictures against the length of a run, so pictures that work together depend on matching
 * fractions of c.seconds.
 */
#include "trucks/t32_summer/stations.h"

#include "engine/random.h"
#include "foundation/effects/motions.h"
#include "leveldata/item.h"
#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/kitchen/station.h"

namespace summer {
namespace {
namespace item {
// Item ids as in config.cpp. They have a namespace of their own because grapes and beans are also
// food layers, and grill and fridge are also picture names below.
constexpr ItemId grill{1}, fryer{3}, fishPlate{4}, friesPlate{5}, coconutMachine{6}, fridge{7}, watermelon{10},
    beans{12}, sauce{13}, chutney{14}, grapes{15};
}

constexpr const char* machine = "T32N_DrinkMachine%d.png";
constexpr const char* glass = "T32N_DrinkGlass%d.png";
constexpr const char* watermelon = "T32N_WaterMelon%d.png";
constexpr const char* fridge = "T32N_Fridge%d.png";
// The stand is drawn in four layers at depths 3, 5, 7 and 9, and the fryers stand at 8, 6 and 4.
// The third fryer, at 4, is thus in front of the layer at 3 and behind the one at 5.
constexpr const char* stand = "T32N_FryerBase%d.png";
// Pictures 2 to 5 are raw fries, 6 to 9 cooked and 10 to 13 burnt; bubbles() uses picture 1 as an
// outline.
constexpr const char* fryer = "T32N_Fryer%d.png";
constexpr const char* friesPlate = "T32N_FFPlate%d.png";
constexpr const char* grill = "T32N_Grill%d.png";
constexpr const char* fishPlate = "T32N_FishPlate%d.png";
constexpr const char* added = "extra item add_tamber louxin.mp3";
constexpr const char* creamed = "cream add_tamber louxin.mp3";
// The layers of a stand and its lock pictures share one point, which keeps them aligned. inTheOil
// shifts raw, cooked and burnt fries alike, so they do not jump when their state changes.
constexpr Vec2 fryerStand{885, 213}, grillStand{480, 121}, inTheOil{30, 25};

// The tap is down after a tenth of the run, just before waterRises() shows the water at 0.11.
// later() gives an Act, so it is called with the cue to get a Motion for both().
Motion tapGoesDown(const Cue& c) {
    return both(moveTo({8, -20}, 0.1f * c.seconds), later(0.08f, scaleTo(1, 0.9f, 0.02f * c.seconds))(c));
}

// Hidden before it is placed lower, so the jump is not seen. The shares 0.11 and 0.89 fill the run
// exactly: in 6 seconds the water waits 0.66 and rises for 5.34.
Motion waterRises(const Cue& c) {
    return seq(hide(), place({8, -30}), wait(0.11f * c.seconds), show(), moveTo({}, 0.89f * c.seconds));
}

// Three strokes, each one slice deeper in the melon.
Motion knife(const Cue& c) {
    // Down and up take 0.15 each, so three strokes after an approach of 0.05 end at 0.95 of the
    // run, or 6.65 of 7 seconds.
    const float way = 0.15f * c.seconds;
    const auto stroke = [way](int z, Vec2 down, float up) {
        // The sound stands between the two moves, so it comes when the blade has reached the
        // bottom. The way up keeps x, so the knife leaves the cut straight.
        return seq(atDepth(z), moveTo(down, way), heard("knife cut_coconut truck.mp3"), moveTo({down.x, up}, way));
    };
    // Depths 6, 5 and 4 put the blade behind slice pictures 5, 4 and 3, which lie at 7, 6 and 5.
    // The first cut ends at 0.05 + 0.15 = 0.2 and the third at 0.65 + 0.15 = 0.8, the moments
    // given to fallsOff() for pictures 5 and 3, so change them together.
    return seq(atDepth(6), both(moveTo({62, 44}, 0.05f * c.seconds), turnFrom(30, 0.05f * c.seconds)),
               stroke(6, {72, 0}, 48), stroke(5, {79, 6}, 53), stroke(4, {89, 10}, 53), hide());
}

// Tips and moves a slice for a tenth of the run, then hides it. The pictures that come next wait
// for the end of the fall: 0.45 + 0.1 = 0.55 for picture 6, and 0.8 + 0.1 = 0.9 for picture 7. The
// values are captured by copy, because the Act runs after this call has returned.
Act fallsOff(float when, float degrees, Vec2 to) {
    return later(when, [=](const Cue& c) {
        return seq(both(rotateTo(degrees, 0.1f * c.seconds), moveTo(to, 0.1f * c.seconds)), hide());
    });
}

// The fridge gets a mould with every upgrade. The jug goes from one to the next, in the first 60 % of a run.
struct Mould {
    // Shared by the filling, the stick and the jug while it is at this mould, so that all three
    // lie among the same fridge pictures.
    int z;
    Vec2 jug;
    // A share of the stick picture's size, not pixels: the point from which stick() lets it grow.
    Vec2 stickFoot;
};
// One entry for each place the fridge can have. jugPours() indexes this up to mouldsOwned(), so a
// fourth place in config.cpp would need a fourth entry here.
constexpr Mould moulds[] = {{3, {160, 278}, {0.47f, 0.9f}}, {7, {204, 243}, {0.65f, 0.78f}},
                            {12, {105, 253}, {0.27f, 0.82f}}};

// From 1 to 3 by upgrade. It must not be 0, as turnAtMould() divides by it.
int mouldsOwned() { return itemDetails(item::fridge).places(); }
// The jug's time for one mould, the way there included: 3.6 seconds for a single mould in a run of
// 6, and 0.8 for each of three in a run of 4.
float turnAtMould(const Cue& c) { return 0.6f * c.seconds / static_cast<float>(mouldsOwned()); }
// Has to stay shorter than turnAtMould(), because pouring and filling last for the difference: at
// the top upgrade 0.8 - 0.24 leaves 0.56 seconds.
float wayToMould(const Cue& c) { return 0.06f * c.seconds; }

// Builds one stretch for each owned mould. Together they last turnAtMould() times the number of
// moulds, which is 0.6 of the run, and then the jug is hidden.
Motion jugPours(const Cue& c) {
    std::vector<Motion> round = {rotateTo(60, 0)};
    for (int i = 0; i < mouldsOwned(); ++i) {
        // The jug takes the mould's depth before it swings over. It changes picture only on
        // arrival and changes back before it leaves for the next mould.
        round.push_back(seq(atDepth(moulds[i].z), swingTo(moulds[i].jug, 0, wayToMould(c)),
                            showing("T32N_ChocoJug1.png"), rotateTo(-5, turnAtMould(c) - wayToMould(c)),
                            showing("T32N_ChocoJug.png")));
    }
    return seq(seq(round), hide());
}

// Runs the act if the mould, counted from 0, is owned, and hides the part if not: mould 1 needs
// two places. The check is inside the lambda because the parts are built once, when the candy line
// is initialised at start-up, while the number of places can grow later.
Act withMould(int mould, Act act = wait(0)) {
    return [=](const Cue& c) { return mould < mouldsOwned() ? act(c) : hide(); };
}

// The filling waits until the jug has done the moulds before it and reached this one, then rises
// for the rest of the turn. With three moulds in a run of 4 seconds, mould 2 starts at 2 * 0.8 +
// 0.24 = 1.84 and is full at 2.4.
Part filling(int mould) {
    const std::string picture = numbered("T32N_CandyIMG", mould + 1);
    const Act rises = [mould](const Cue& c) {
        return seq(hide(), wait(static_cast<float>(mould) * turnAtMould(c) + wayToMould(c)), show(),
                   drop(-40, turnAtMould(c) - wayToMould(c))(c));
    };
    // Cut to its own outline, so that the filling stays out of sight where it is still below its
    // place; the negative drop brings it up from there.
    return part(picture, Seen::Working).cutTo(picture, {136, 132}).atZ(moulds[mould].z).doing(withMould(mould, rises));
}

Part stick(int mould) {
    const Act grows = [mould](const Cue& c) {
        // Flat until mould + 1 turns are over, which is also when the filling of this mould stops
        // rising, so the stick comes up out of a full mould.
        return seq(sized(1, 0), wait(static_cast<float>(mould + 1) * turnAtMould(c)), scaleTo(1, 0.05f));
    };
    return part("T32N_CandyStick%d.png", mould + 1, Seen::Working).around(moulds[mould].stickFoot)
        .atZ(moulds[mould].z).doing(withMould(mould, grows));
}

// Pictures go in at their number + 1, which leaves room for the fillings: the second, at 7, lies
// between picture 5 at 6 and picture 7 at 8, and the third, at 12, between picture 10 at 11 and
// picture 12 at 13.
std::vector<Part> fridgeParts() {
    std::vector<Part> parts;
    for (int number = 2; number <= 15; ++number) {
        Part picture = part(fridge, number).atZ(number + 1);
        // Pictures 5 to 7 belong to the second mould and 10 to 12 to the third, so they stay
        // hidden until that mould is owned.
        if (number >= 5 && number <= 7) picture = picture.doing(withMould(1));
        if (number >= 10 && number <= 12) picture = picture.doing(withMould(2));
        parts.push_back(picture);
    }
    // All three moulds get their parts, owned or not, since withMould() decides only when the
    // parts act.
    for (int mould = 0; mould < 3; ++mould) parts.insert(parts.end(), {filling(mould), stick(mould)});
    parts.push_back(part("RE_T32CandySmoke.plist").pinnedAt({150, 185}).atZ(14));
    // The depth of 100 is just the start; jugPours() moves the jug to the depth of each mould in
    // turn.
    parts.push_back(part("T32N_ChocoJug.png", Seen::Working).pinnedAt({261, 270}).atZ(100).doing(jugPours));
    return parts;
}

// Cut to the fryer's outline, so that no bubble shows outside it.
Part bubbles(const char* file, Seen seen) { return part(file, seen).cutTo("T32N_Fryer1.png", {}).centred(); }

// A function and not a ready motion, so the height is drawn anew for each call and the fries can
// fall from different heights.
Motion friesFall(const Cue& c) { return drop(randomBetween(30, 40), 0.06f)(c); }

// Called for pictures 2 and 7, with the fries listed between them. Both are tied to the fried
// layer, so the carton comes and goes with the fries.
Part carton(int number) { return food(friesPlate, number, fried).around({0.5f, 0.25f}).doing(pop(0.12f)); }

// Raw and cooked fish share the same movement, but the cooked one is given a delay of 0.035.
Part flungFish(int number, Seen seen, float delay) {
    return part(grill, number, seen).late(delay).doing(slidIn({0, 50}, 30, 0.12f), sizzle(0.02f));
}

// Only three fish of the tray are loose, and mist lies on its ice.
Row fishTray() {
    // The list names the pictures that stay put. Of 2 to 21 it leaves out 10, 11 and 12, which are
    // the loose fish.
    Row tray = source({RawFish, {470, 31}, 1, 14}, "T32N_FishRaw", 21, Grills,
                      {0.015f, 0.11f, 25, {2, 3, 4, 5, 6, 7, 8, 9, 13, 14, 15, 16, 17, 18, 19, 20, 21}, true});
    tray.parts.push_back(part("VnSodaSteam.plist").centred().atZ(2).doing(atHeight(35)));
    return tray;
}

// The first lesson shows all three dishes of the first level; the orders light up only where the chef speaks, and for
// the drink.
std::vector<Step> firstLesson() {
    std::vector<Step> steps =
        lesson(RawFish, Grills, FishPlates, 0, "Customer wants a Grilled Fish. Let's get cooking!", 0.8f) +
        machineLesson(Fridge, Fridge, CandyPlates, 3, "Customer wants a Candy. Let's get cooking!", 0.8f);
    // Index 3 counts through the joined list, so it points elsewhere if the number of steps before
    // it changes. back() is the last candy step here, because the drink is added afterwards.
    steps[3].bubble = steps.back().bubble = -1;
    // The drink is added after the bubbles are switched off, so its order still lights up. It
    // needs no step for the machine, which is not set to start by a tap.
    return focused(steps, {{Fridge, {0, 50}}}) + serving(Glasses, 2, 0.8f);
}
}  // namespace

// The glasses carry the machine's item id, because item 8, the glass, has no places in the menu;
// machine and glasses thus share one count of places. Unlike the melon and the fridge, this
// machine is not set to Start::ByTap. The glass pictures begin 0, 0.07 and 0.14 late, so the drink
// is put together in stages.
const Line drink = {505, {
    Row{.kind = Kind::Machine, .picture = "T32N_DrinkMachine1.png",
     .places = {{DrinkMachine, {33, 262}, 1, 4, {170, 370}}},
     .parts = {part(machine, 2),
               part("T32N_DMGlassLiq.png", Seen::Working).cutTo("T32N_DrinkMachineClip.png", {102, 47})
                   .doing(waterRises),
               part("RE_T32CoconutWater.plist", Seen::Working).pinnedAt({94, 77}).doing(emitsFrom(0.1f)),
               part(machine, 3, 4), part(machine, 5).around({0.5f, 0.6f}).atWork(tapGoesDown)},
     .anchor = {0.6f, 0.15f}, .byCorner = true, .item = item::coconutMachine, .onto = Glasses,
     .food = {{.adds = coconut}}, .reach = Reach::Every, .landing = {squash()}, .apart = 0.05f,
     .shakes = {later(0.1f, quiver(0.985f, 0.07f, 0.1f)), sounding("juice pour_vizi vevav.mp3", 0.15f, 0.85f)}},
    Row{.kind = Kind::Holder, .picture = "T32N_DrinkGlass1.png",
     .places = {{Glasses, {209, 298}, 1, 7}, {Glasses + 1, {281, 328}, 1, 6}, {Glasses + 2, {229, 374}, 1, 5}},
     .parts = {food(glass, 2, coconut).around({0.72f, 0.05f}).doing(pop(0.1f)),
               food(glass, 3, coconut).around({0.5f, 0.7f}).late(0.07f).doing(slidIn({30, 30}, 70, 0.08f)),
               food(glass, 4, coconut).around({0.45f, 0.7f}).late(0.14f).doing(grow(0.06f)),
               food(glass, 5, coconut).late(0.14f),
               food(glass, 6, coconut).around({0.69f, 0.7f}).late(0.14f).doing(grow(0.06f))},
     .item = item::coconutMachine, .recipes = {{coconut, 505}}, .throwable = false,
     .emptied = "pick 4_tamber louxin.mp3"},
}};

// The machine puts melon on the plates and the topping adds grapes. Grapes need melon first, since
// no recipe has grapes alone: melon is 509 and melon | grapes is 510. The plates use the
// watermelon's item id, and with it its one to three places, because item 11 lists none.
const Line fruit = {.dish = 509, .rows = {
    Row{.kind = Kind::Machine, .picture = "T32N_WaterMelon1.png", .places = {{Watermelon, {235, 76}, 1, 14, {147, 95}}},
     .parts = {part(watermelon, 2).atZ(4),
               part(watermelon, 3).atZ(5).around({0.55f, 0.4f}).atWork(fallsOff(0.8f, -50, {-15, -20})),
               part(watermelon, 4).atZ(6).around({0.5f, 0.35f}).atWork(fallsOff(0.45f, -50, {-10, -20})),
               part(watermelon, 5).atZ(7).around({0.55f, 0.35f})
                   .atWork(fallsOff(0.2f, -30, {-30, -20}), fading(0, 0.25f, 0.3f)),
               part(watermelon, 6, Seen::Working).atZ(8).doing(hide(), later(0.55f, show())),
               part(watermelon, 7, Seen::Working).atZ(9).doing(hide(), later(0.9f, show())),
               part(watermelon, 8, Seen::Working).movedBy({75, 40}).doing(knife)},
     .item = item::watermelon, .onto = FruitPlates, .food = {{.adds = melon}}, .reach = Reach::Every,
     .landing = {squash()}, .apart = 0.05f, .start = Start::ByTap, .needsRoom = false},
    Row{.kind = Kind::Holder, .picture = "T32N_FruitPlate1.png",
     .places = {{FruitPlates, {223, 148}, 1, 12}, {FruitPlates + 1, {73, 155}, 1, 11},
                {FruitPlates + 2, {169, 208}, 1, 10}},
     .parts = {food("T32N_FruitPlate%d.png", 2, 4, grapes).doing(grow(0.12f)),
               food("T32N_FruitPlate%d.png", 5, 7, melon).late(0, 0.06f).doing(tossed(35, 0.07f, 0.14f, 0.11f))},
     .item = item::watermelon, .recipes = {{melon, 509}, {melon | grapes, 510}}, .emptied = "pick 1_tamber louxin.mp3"},
    topping({Grapes, {64, 65}, 1, 14}, "T32N_Grapes", 15, item::grapes, FruitPlates, {.adds = grapes, .needs = melon},
            added, {0.02f, 0.2f, 35, {2, 3, 4, 13, 14}}, squash()),
}, .under = {decor("T32N_FruitTable.png", {202, 15}, 8)}};

// A tap starts the fridge, which puts lolly on the plates. The plates go by the fridge's item id,
// so there are as many as there are moulds. Those further up are smaller and drawn behind: sizes
// 1, 0.9 and 0.8 at depths 6, 5 and 4.
const Line candy = {.dish = 506, .rows = {
    Row{.kind = Kind::Machine, .picture = "T32N_Fridge1.png", .places = {{Fridge, {1059, -28}, 1, 10, {1042, 28}}},
     .parts = fridgeParts(), .item = item::fridge, .onto = CandyPlates, .food = {{.adds = lolly}},
     .reach = Reach::Every, .landing = {squash()}, .start = Start::ByTap, .needsRoom = false,
     .working = "toaster run_davozadar odudo_13.mp3"},
    Row{.kind = Kind::Holder, .picture = "T32N_CandyPlate1.png",
     .places = {{CandyPlates, {1053, 163}, 1, 6}, {CandyPlates + 1, {1006, 252}, 0.9f, 5},
                {CandyPlates + 2, {966, 332}, 0.8f, 4}},
     .parts = {part("T32N_CandyPlate%d.png", 2, 5),
               food("T32N_CandyPlate%d.png", 6, lolly).doing(tossed(25, 0.03f, 0.14f, 0.11f))},
     .item = item::fridge, .recipes = {{lolly, 506}}, .throwable = false, .emptied = "pick 3_tamber louxin.mp3"},
}, .under = {decor("T32N_CandyTable.png", {1059, -28}, 8)}};

// Each fryer is sunk between two layers of the stand.
const Line fries = {.dish = 507, .rows = {
    Row{.kind = Kind::Cooker, .picture = "T32N_Fryer0.png",
     .places = {{Fryers, {894, 141}, 1, 8, {840, 170}}, {Fryers + 1, {862, 227}, 0.9f, 6, {815, 258}},
                {Fryers + 2, {834, 305}, 0.8f, 4, {795, 339}}},
     .parts = {frames("T32N_FryerOil%d.png", 10, 0.1f), bubbles("DHOilBubbleConti.plist", Seen::Always),
               part(fryer, 2, 5, Seen::Raw).movedBy(inTheOil).doing(swell(0, 0, 0.1f), jiggle(1, 0.09f, 3)),
               part(fryer, 6, 9, Seen::Cooked).movedBy(inTheOil).doing(jiggle(1, 0.09f, 3)),
               part(fryer, 10, 13, Seen::Burnt).movedBy(inTheOil),
               bubbles("DHOilBubbleStart.plist", Seen::Working).doing(later(0.5f, stopEmitting())),
               steam("CMNSteam.plist", {83, 45}, 0.8f), smoke("CMNBurn.plist", {83, 45}, 0.8f),
               part("T32_NFryerLock2.png", Seen::Locked).only(1).inKitchen(fryerStand, 13),
               part("T32_NFryerLock3.png", Seen::Locked).only(2).inKitchen(fryerStand, 11)},
     .builtIn = true, .item = item::fryer, .onto = FriesPlates, .food = {{.adds = fried}}, .landing = {squash()},
     .burns = true, .halfTimeToLearn = true, .fades = {.rawOut = {0.6f, 0.8f}, .cookedIn = {0.3f, 0.8f}},
     .working = "deep fry_truck 1.mp3", .adding = added},
    Row{.kind = Kind::Holder, .picture = "T32N_FFPlate1.png",
     .places = {{FriesPlates, {745, 164}, 1, 8}, {FriesPlates + 1, {729, 251}, 0.9f, 7},
                {FriesPlates + 2, {718, 331}, 0.8f, 6}},
     .parts = {carton(2), food(friesPlate, 3, 6, fried).late(0.1f, 0.05f).doing(friesFall), carton(7),
               food(friesPlate, 8, sauce).around({0.3f, 0.15f}).doing(overshoot(1.2f, 0.14f, 0.12f))},
     .item = item::friesPlate, .recipes = {{fried, 507}, {fried | sauce, 508}}, .emptied = "pick 2_tamber louxin.mp3"},
    source({Potatoes, {870, 38}, 1, 10}, "T32N_Potato", 9, Fryers, {0.01f, 0.18f, 30, {2, 8}}),
    topping({Sauce, {741, 33}, 1, 3}, "T32N_Sauce", 3, item::sauce, FriesPlates, {.adds = sauce, .needs = fried},
            creamed, {0.015f, 0.11f, 25}, squash()),
}, .under = {decor(stand, 1, 2, fryerStand, 3), decor(stand, 3, 6, fryerStand, 5), decor(stand, 7, 10, fryerStand, 7),
             decor(stand, 11, 13, fryerStand, 9)}};

// Raw fish goes from the tray to a grill and, once grilled, to a plate. Beans and chutney may
// follow in either order, since a recipe is a set of layers: grilled | chutney is 503, and with
// beans as well it is 504. Both need grilled first, so a plate cannot hold a topping without its
// fish. The plates are an item of their own here, upgraded apart from the grills. The fire is
// attached to T32N_GrillBase2.png by name, so renaming that picture means changing both places.
const Line fish = {.dish = 501, .rows = {
    Row{.kind = Kind::Cooker, .picture = "T32N_Grill1.png",
     .places = {{Grills, {376, 125}, 1, 10, {377, 167}}, {Grills + 1, {484, 125}, 1, 10, {483, 167}},
                {Grills + 2, {588, 125}, 1, 10, {593, 167}}},
     .parts = {flungFish(2, Seen::Raw, 0), flungFish(3, Seen::Cooked, 0.035f), part(grill, 4, Seen::Burnt),
               steam("CMNSteam.plist", {}, 0.7f).centred(), smoke("CMNBurn.plist", {}, 0.7f).centred(),
               part("T32N_GrillLock#.png", Seen::Locked).inKitchen(grillStand, 10)},
     .item = item::grill, .onto = FishPlates, .food = {{.adds = grilled}}, .landing = {squash()}, .burns = true,
     .halfTimeToLearn = true, .fades = {.rawOut = {0.7f, 1}}, .working = "bbq fire_truck 13.mp3", .adding = added},
    Row{.kind = Kind::Holder, .picture = "T32N_FishPlate1.png",
     .places = {{FishPlates, {375, 328}, 1, 8}, {FishPlates + 1, {491, 328}, 1, 7}, {FishPlates + 2, {608, 328}, 1, 6}},
     .parts = {food(fishPlate, 2, beans).around({0.78f, 0.55f}).doing(tossed(30, 0.08f, 0.14f, 0.11f)),
               food(fishPlate, 3, chutney).around({0.4f, 0.25f}).doing(overshoot(1.2f, 0.14f, 0.12f)),
               food(fishPlate, 4, grilled).around({0.42f, 0.25f}).doing(drop(30, 0.14f), turnFrom(-30, 0.1f))},
     .item = item::fishPlate,
     .recipes = {{grilled, 501}, {grilled | beans, 502}, {grilled | chutney, 503}, {grilled | beans | chutney, 504}},
     .emptied = "pick 2_tamber louxin.mp3"},
    fishTray(),
    topping({Beans, {397, 220}, 1, 9}, "T32N_Beans", 4, item::beans, FishPlates, {.adds = beans, .needs = grilled},
            added, {0.026f, 0.18f, 35}, squash()),
    topping({Chutney, {562, 223}, 1, 9}, "T32N_Chutney", 4, item::chutney, FishPlates,
            {.adds = chutney, .needs = grilled}, creamed, {0, 0.22f, 35}, squash()),
}, .under = {decor("T32N_GrillBase%d.png", 0, 1, grillStand, 10),
             decor("T32N_GrillBase2.png", grillStand, 10).doing(glow(60, 252, 0.2f)),
             part("RE_T32FishGrillFire.plist").on("T32N_GrillBase2.png").pinnedAt({175, 20}),
             decor("T32N_GrillBase%d.png", 3, 4, grillStand, 10)}};

// Keeps the addresses of the lines, which stay valid because the lines live at namespace scope as
// long as the program. DrinkMachine is in no tap group, as it is not started by a tap. The
// highlights are the four topping rows. The tutorials belong to 501, 507 and 509, the first dish
// of each lesson in config.cpp, and their steps are built once, when the plan is initialised.
const Plan plan = {
    .music = "tea party playarea music_qv.mp3",
    .lines = {&drink, &fruit, &candy, &fries, &fish},
    .taps = {{{Glasses}, Taps::Takes::FirstReady},
             {{Watermelon, Grapes, FruitPlates}},
             {{Fryers, Sauce, Potatoes, FriesPlates}},
             {{FishPlates, RawFish, Beans, Chutney, Grills}},
             {{Fridge}},
             {{CandyPlates}, Taps::Takes::FirstReady}},
    .highlights = {Sauce, Grapes, Beans, Chutney},
    .tutorials = {
        {.dish = 501, .steps = firstLesson()},
        {.dish = 507, .steps = lesson(Potatoes, Fryers, FriesPlates, 3,
                                      "Customer wants a Frech Fries. Let's get cooking!", 0.8f)},
        {.dish = 509, .steps = machineLesson(Watermelon, Watermelon, FruitPlates, 3,
                                             "Customer wants a Watermelon. Let's get cooking!", 0.8f)},
    },
};
}  // namespace summer
