/*
 * Describes the truck's four production lines as constant tables and gathers them in plan. A
 * source supplies a row of cookers, a cooker or machine names the holder row it feeds in onto, and
 * a topping goes straight to a holder. Every food is a Layer bit, so the contents of a plate are
 * one combination of bits, and recipes pairs such a combination with a dish number. The small
 * functions ahead of the tables build the motions and parts that the rows use. Rows refer to one
 * another through the ids in stations.h, so numbering is changed there.
 */
#include "trucks/t13_hollywood/stations.h"

#include "engine/node.h"
#include "engine/random.h"
#include "foundation/effects/kv_sound_action.h"
#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"

namespace hollywood {
namespace {
namespace item {
// Item numbers, not place ids: item::fryer is 1, while the row Fryers starts at place 28. The
// inner namespace is needed because beerMaker, oven and others are also picture names below, and
// beef, mango, broccoli and pasta are also layers. One item may serve two rows, as item::oven does
// for the oven and its corn plates.
constexpr ItemId meatballPlate{0}, fryer{1}, sauceMaker{2}, grill{4}, sandwichPlate{5}, beerMaker{6}, oven{7},
    tomatoes{9}, beef{10}, mango{11}, broccoli{14}, pasta{15};
}

// In these names %d takes a picture number. A call with two numbers means a run with both ends
// included: part(grill, 1, 2) is followed by embers, picture 3, and then by part(grill, 4, 5).
constexpr const char* beerMaker = "T13N_Beer_Maker%d.png";
constexpr const char* glass = "T13N_Beer_Glass%d.png";
constexpr const char* oven = "T13N_Corn_Oven%d.png";
constexpr const char* grill = "T13N_Sandwich_Grill%d.png";
// Picture 3 of the grill, written out whole because the same name is given to part() and to
// within(): the two grill particle parts refer to this picture by it.
constexpr const char* embers = "T13N_Sandwich_Grill3.png";
constexpr const char* sandwichPlate = "T13N_Sandwich_Plate%d.png";
constexpr const char* fryer = "T13N_Meat_Fryer%d.png";
// Picture 2 of the fryer. The part itself and both bubble effects use this name, so a renamed
// picture needs only this one change.
constexpr const char* oil = "T13N_Meat_Fryer2.png";
constexpr const char* sauceMaker = "T13N_Tomato_Maker%d.png";
constexpr const char* meatballPlate = "T13N_Meat_Plate%d.png";
// Shared by the grills, the fryers and the four toppings; the sauce makers name a sound of their
// own in adding.
constexpr const char* added = "extra item add_ZQD.mp3";
// The glass pictures 2, 3 and 4 on the beer maker share this offset, so the empty, filling and
// full glass stay in one spot when it is changed.
constexpr Vec2 underTheTap{10, -4};
// Used both for the oven's place and for the decor of pictures 8 and 9 laid over the corn line.
// With separate values, moving the oven would leave that decor behind.
constexpr Vec2 ovenFront{207, 88};
// The step between pictures in the frames() animations of the beer maker, fryer and sauce maker. A
// run of 16 pictures takes 16 x 0.075 = 1.2 seconds, and the fryer's 15 take 1.125.
constexpr float frame = 0.075f;

// The width stays at 1 and only the height varies, from 0.99 to 1.03. The number is drawn when
// puffs() is called and is fixed in the Motion it returns, so restless() is given the function
// itself and not a finished Motion: a new height needs a new call.
Motion puffs(float seconds) { return scaleTo(1, randomBetween(0.99f, 1.03f), seconds); }

// One factor for width and height alike, at most 1, so the food shrinks a little but does not
// swell past its own size.
Motion shrivels(float seconds) { return scaleTo(randomBetween(0.96f, 1), seconds); }

// The random height is a target and not a step, so however often this is called the part stays
// within 2 of height 0 and does not drift away.
Motion bobs(float seconds) { return moveTo({0, randomBetween(-2, 2)}, seconds); }

// place() sets the starting point at once, so the movement begins from {19, -23} each time the
// motion runs, wherever the last run left the glass. The rise takes the whole of c.seconds and so
// keeps pace with the cue.
Motion beerRises(const Cue& c) { return seq(place({19, -23}), moveTo(c.at, c.seconds)); }

// The wait comes on top of the cue's time: the sound is given c.seconds in full, and the 0.2 is
// not taken off it.
Motion fireCatches(const Cue& c) { return seq(wait(0.2f), KvSoundAction::create("bbq fire_truck 13.mp3", c.seconds)); }

Motion liftedForBeef(const Cue& c) { return seq(place({0, -8}), moveTo({0, 25}, 0.1f), moveTo(c.at, 0.1f)); }

// Keeps the cooked balls out of sight for 0.06 seconds, which is two of the 0.03 steps that
// separate the two raw balls, and then gives them the same deepFried(45, 0.7f) motion. deepFried()
// returns a function of the cue, hence the second pair of brackets.
Motion friedBallsFollow(const Cue& c) { return seq(hide(), wait(0.06f), show(), deepFried(45, 0.7f)(c)); }

Part florets(int first, int last, int before) {
    // The gap serves twice, inside a run and for the start of the next, so that the rhythm holds
    // across both calls.
    constexpr float apart = 0.014f;
    return food(sandwichPlate, first, last, broccoli).late(apart * static_cast<float>(before), apart)
        .doing(jump(40, 0.2f));
}

// Takes a single picture, so two meatballs mean two calls, each with its own delay. Picture 2
// starts at once; picture 6 waits 0.05 seconds, because it is listed between the two lots of
// noodles.
Part meatballs(int number, float delay) {
    return food(meatballPlate, number, meat).late(delay).doing(grow(0.01f), jump(30, 0.2f));
}

// The noodles of a run start 0.01 apart, and delay must count those of earlier runs. noodles(3, 5,
// 0) starts at 0, 0.01 and 0.02, so noodles(7, 9, 0.03f) carries straight on and the six pictures
// fall as one shower.
Part noodles(int first, int last, float delay) {
    return food(meatballPlate, first, last, pasta).late(delay, 0.01f).doing(grow(0.01f), drop(50, 0.14f));
}
}  // namespace

// The beer maker adds lager to the row starting at Glasses, and lager alone is the recipe for 504.
// As in the other lines, the number at the head is the dish of the first recipe. Both rows carry
// item::beerMaker, so machine and glasses hang on one item. Row's named fields must be written in
// the order in which Row declares them, a rule of the language for designated initializers, and a
// field left out takes its default.
const Line beer = {504, {
    Row{.kind = Kind::Machine, .picture = "T13N_Beer_Maker1.png", .places = {{BeerMaker, {150, 362}, 1, 5, {129, 420}}},
     .parts = {part(beerMaker, 2), frames("T13N_Beer_Maker2_%d.png", 16, frame).movedBy({15, 143}), part(beerMaker, 3),
               part(glass, 2).movedBy(underTheTap), part(beerMaker, 4, Seen::Working),
               part(glass, 3, Seen::Working).movedBy(underTheTap).doing(beerRises), part(glass, 4).movedBy(underTheTap),
               part(beerMaker, 5), part(beerMaker, 6, Seen::Working), part(beerMaker, 7, Seen::Idle),
               part(beerMaker, 8, Seen::Working)},
     .item = item::beerMaker, .onto = Glasses, .food = {{.adds = lager}}, .reach = Reach::Every,
     .working = "drink pour_truck 2.mp3"},
    Row{.kind = Kind::Holder, .picture = "T13N_Beer_Glass1.png",
     .places = {{Glasses, {132, 232}, 1, 6}, {Glasses + 1, {87, 189}, 1, 7}, {Glasses + 2, {38, 151}, 1, 8}},
     .parts = {food(glass, 2, 4, lager).around({0.6f, 0.05f}).doing(overshoot(1.3f, 0.12f, 0.08f)),
               food(glass, 5, 8, lager).late(0.12f, 0.03f).doing(drop(40, 0.12f))},
     .anchor = {0.5f, 0.1f}, .item = item::beerMaker, .recipes = {{lager, 504}}, .throwable = false,
     .emptied = "juice glass pick_truck 1.mp3"},
}};

// The oven bakes whether there is room or not.
const Line corn = {.dish = 510, .rows = {
    Row{.kind = Kind::Machine, .picture = "T13N_Corn_Oven1.png", .places = {{Oven, ovenFront, 1, 2, {128, 114}}},
     .parts = {part(oven, 2), part(oven, 3, Seen::Raw).doing(grow(0.1f)), part(oven, 4, Seen::Cooked).doing(grow(0.1f)),
               steam("T10_Steam.plist", {}, 0.55f).centred().late(0.09f).doing(atHeight(32)),
               part(oven, 5, Seen::Shut).late(0.12f).doing(glow(80, 190, 0.55f)),
               part(oven, 6).doing(showing("T13N_Corn_Oven6.png"))
                   .atWork(seq(wait(0.09f), showing("T13N_Corn_Oven7.png")))},
     .item = item::oven, .onto = CornPlates, .food = {{.adds = cobs}}, .reach = Reach::Every, .start = Start::ByTap,
     .needsRoom = false, .fades = {.rawOut = {0.9f, 1}}, .starting = "oven door_ZQD.mp3",
     .working = "oven run_ZQD.mp3"},
    Row{.kind = Kind::Holder, .picture = "T13N_Corn_Plate1.png",
     .places = {{CornPlates, {213, 186}, 1, 10}, {CornPlates + 1, {251, 263}, 0.92f, 9},
                {CornPlates + 2, {284, 334}, 0.86f, 8}},
     .parts = {food("T13N_Corn_Plate%d.png", 2, 6, cobs).late(0, 0.05f).doing(drop(35, 0.14f))},
     .item = item::oven, .recipes = {{cobs, 510}}, .throwable = false, .emptied = "oven plate pick_truck 2.mp3"},
}, .over = {decor(oven, 8, 9, ovenFront, 5)}};

// The needs of the toppings and the recipes have to agree. Beef needs toast, and mango and
// broccoli each need beef, so five contents can arise: 4, 12, 44, 28 and 60 as sums of bits, the
// dishes 505 to 509 in that order. A new topping calls for a recipe for every new combination it
// allows. Picture 12, the top slice, is listed twice: once for toast without beef and once for
// toast with beef. The two conditions exclude each other, so one slice shows, and only the second
// is lifted.
const Line sandwich = {505, {
    Row{.kind = Kind::Cooker, .picture = "T13N_Sandwich_Grill1.png",
     .places = {{Grills, {352, 166}, 1, 9, {386, 146}}, {Grills + 1, {377, 250}, 0.92f, 8, {405, 235, 0.91f}},
                {Grills + 2, {402, 329}, 0.85f, 7, {430, 320, 0.81f}}},
     .parts = {part(grill, 1, 2), part(embers).doing(smoulder()),
               part("T13N_ParticleGrill%d.plist", 1, 2).within(embers), part(grill, 4, 5),
               part(grill, 6, Seen::Raw).doing(rock(40, 10), restless(0.2f, puffs)),
               part(grill, 7, Seen::Cooked).doing(rock(40, 10), restless(0.2f, puffs), fireCatches),
               part(grill, 8, Seen::Burnt), steam("T10_Steam.plist", {}, 0.9f).centred({0, -10}),
               smoke("DHCommonSteamBurn.plist", {}, 0.9f).centred({0, -10})},
     .item = item::grill, .onto = SandwichPlates, .food = {{.adds = toast}}, .burns = true,
     .fades = {.rawOut = {0.7f, 1}, .cookedOut = {0.75f, 1}}, .adding = added},
    Row{.kind = Kind::Holder, .picture = "T13N_Sandwich_Plate1.png",
     .places = {{SandwichPlates, {638, 166}, 1, 12}, {SandwichPlates + 1, {631, 255}, 0.93f, 11},
                {SandwichPlates + 2, {622, 339}, 0.85f, 10}},
     .parts = {florets(2, 9, 0), food(sandwichPlate, 10, toast).doing(rock(35)),
               food(sandwichPlate, 11, beef).doing(grow(0.16f)),
               food(sandwichPlate, 12, toast).unless(beef).movedBy({0, -8}).late(0.04f).doing(rock(35)),
               food(sandwichPlate, 12, toast | beef).doing(liftedForBeef), florets(13, 14, 8),
               food(sandwichPlate, 15, 21, mango).late(0, 0.016f).doing(jump(40, 0.24f))},
     .item = item::sandwichPlate,
     .recipes = {{toast, 505}, {toast | beef, 506}, {toast | beef | broccoli, 507}, {toast | beef | mango, 508},
                 {toast | beef | broccoli | mango, 509}},
     .emptied = "donut plate pick_truck 1.mp3"},
    source({Bread, {344, 57}, 1, 10}, "T13N_Sandwich_BreadRaw", 6, Grills, {0.02f, 0.2f, 18}),
    topping({Beef, {495, 160}, 1, 13}, "T13N_Sandwich_Beef", 6, item::beef, SandwichPlates,
            {.adds = beef, .needs = toast}, added, {0.025f, 0.2f, 20, {2, 6}}),
    topping({Mango, {502, 257}, 1, 12}, "T13N_Sandwich_Mango", 7, item::mango, SandwichPlates,
            {.adds = mango, .needs = beef}, added, {0.025f, 0.2f, 35}),
    topping({Broccoli, {512, 331}, 1, 11}, "T13N_Sandwich_Broccoli", 7, item::broccoli, SandwichPlates,
            {.adds = broccoli, .needs = beef}, added, {0.03f, 0.2f, 20, {4}}),
}};

// Meatballs and sauce come onto a plate in either order, and the pasta after both. Sauce alone is no dish.
const Line meatball = {.dish = 501, .rows = {
    Row{.kind = Kind::Cooker, .picture = "T13N_Meat_Fryer1.png",
     .places = {{Fryers, {923, 181}, 1, 12, {973, 165}}, {Fryers + 1, {886, 262}, 0.93f, 11, {934, 248, 0.91f}},
                {Fryers + 2, {851, 334}, 0.85f, 10, {898, 326, 0.81f}}},
     .parts = {part(oil), frames("T13N_Meat_Fryer2_%d.png", 15, frame).movedBy({10, 15}),
               part("T13N_BubbleMin.plist").within(oil),
               part(fryer, 3, 4, Seen::Raw).late(0, 0.03f).doing(deepFried(45, 0.7f)),
               part(fryer, 5, 6, Seen::Cooked).atWork(friedBallsFollow).doing(restless(0.2f, shrivels)),
               part(fryer, 7, 8, Seen::Burnt).doing(restless(0.2f, shrivels)),
               part("T13N_BubbleMax.plist", Seen::Working).within(oil),
               steam("T10_Steam.plist", {68, 52}, 0.78f), smoke("DHCommonSteamBurn.plist", {68, 52}, 0.78f),
               part(fryer, 9, 10)},
     .item = item::fryer, .onto = MeatballPlates, .food = {{.adds = meat}}, .burns = true,
     .working = "deep fry_ZQD.mp3", .adding = added},
    Row{.kind = Kind::Cooker, .picture = "T13N_Tomato_Maker1.png",
     .places = {{SauceMakers, {1069, 190}, 1, 12, {1113, 179}},
                {SauceMakers + 1, {1018, 266}, 0.92f, 11, {1073, 272, 0.91f}},
                {SauceMakers + 2, {975, 338}, 0.86f, 10, {1030, 348, 0.81f}}},
     .parts = {frames("T13N_Tomato_Maker3_%d.png", 16, frame, Seen::Raw).movedBy({14, 13}).doing(grow(0.1f)),
               part(sauceMaker, 4, 9, Seen::Raw).doing(grow(0.1f), restless(0.25f, bobs)),
               frames("T13N_Tomato_Maker10_%d.png", 16, frame, Seen::Cooked).movedBy({14, 14}).doing(grow(0.1f)),
               part(sauceMaker, 11, Seen::Burnt), steam("T10_Steam.plist", {60, 58}, 0.75f),
               smoke("DHCommonSteamBurn.plist", {60, 58}, 0.75f), part(sauceMaker, 12, 13)},
     .item = item::sauceMaker, .onto = MeatballPlates, .food = {{.adds = sauce}}, .burns = true,
     .working = "meat fry_truck 12.mp3", .adding = "cream add_ZQD.mp3"},
    Row{.kind = Kind::Holder, .picture = "T13N_Meat_Plate1.png",
     .places = {{MeatballPlates, {788, 158}, 1, 12}, {MeatballPlates + 1, {760, 252}, 0.93f, 11},
                {MeatballPlates + 2, {734, 334}, 0.85f, 10}},
     .parts = {meatballs(2, 0), noodles(3, 5, 0), meatballs(6, 0.05f), noodles(7, 9, 0.03f),
               food(meatballPlate, 10, 11, sauce).around({0.65f, 0.25f}).doing(rock(35)), part(meatballPlate, 12, 14)},
     .item = item::meatballPlate, .recipes = {{meat, 501}, {meat | sauce, 502}, {meat | sauce | pasta, 503}},
     .emptied = "noodles plate pick_truck 2.mp3"},
    source({Tomatoes, {1068, 83}, 1, 16}, "T13N_Tomato_Raw", 13, SauceMakers, {0.015f, 0.2f, 30, {2, 3, 13}},
           item::tomatoes),
    source({RawMeatballs, {942, 86}, 1, 15}, "T13N_Meat_Raw", 8, Fryers, {0.014f, 0.22f, 30}),
    topping({Pasta, {792, 55}, 1, 2}, "T13N_Meat_Pasta", 7, item::pasta, MeatballPlates,
            {.adds = pasta, .needs = meat | sauce}, added, {0.03f, 0.2f, 25, {2, 5, 6}}),
}, .under = {decor("T13N_Tomato_MakerPanBack.png", {1046, 234}, 4)}};

// Holds pointers to the four lines, which must therefore live as long as the plan; as
// namespace-scope constants they do. The tap groups follow the order of lines and between them
// name every row but BeerMaker, which fills glasses without a tap of its own. Rows that work
// together share a group: bread, grills, plates and toppings form one. The two tutorials teach 501
// and 505, the first dishes of their lines, by naming the raw food, its cooker and its plate in
// that order.
const Plan plan = {
    .music = "birthday playarea music_qv.mp3",
    .thrown = "dustbin throw.mp3",
    .lines = {&beer, &corn, &sandwich, &meatball},
    .taps = {{{Glasses}, Taps::Takes::FirstReady},
             {{Oven, CornPlates}},
             {{Bread, Grills, SandwichPlates, Beef, Mango, Broccoli}},
             {{Pasta, RawMeatballs, Tomatoes, MeatballPlates, Fryers, SauceMakers}}},
    .highlights = {Beef, Mango, Broccoli, Pasta, Oven},
    .tutorials = {
        {.dish = 501, .steps = lesson(RawMeatballs, Fryers, MeatballPlates, 3,
                                      "Customer wants a Meat Ball. Let's get cooking!", 0.8f)},
        {.dish = 505, .steps = lesson(Bread, Grills, SandwichPlates, 0,
                                      "Customer wants a Sandwich. Let's get cooking!", 0.8f)},
    },
};
}  // namespace hollywood
