/*
 * Describes the stations of the Galaxy party as data: four lines of rows, and the plan that joins
 * them. Food moves along a line by the .onto ids, from the machines for juice and cookies straight
 * to their glasses and plates, from raw dough through the fryers to the dough plates, and from
 * griller and rice maker to shelves that feed the one meat plate. A row adds its layer bit to what
 * it fills, and the holder's recipes turn the collected bits into a dish id. The constants are
 * built from top to bottom, so helpers and lists stand above the lines that use them.
 */
#include "trucks/t19_galaxy/stations.h"

#include "engine/node.h"
#include "foundation/effects/motions.h"
#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"

namespace galaxy {
namespace {
namespace item {
// These numbers must equal the first column of the items table in the config, since the rows name
// their upgrades by them. The namespace is needed because griller, fryer, doughPlate, juiceMachine
// and oven are also picture patterns below, and dip, sauce, asparagus and onion are also layers.
constexpr ItemId griller{0}, fryer{1}, doughPlate{2}, juiceMachine{3}, riceMaker{5}, oven{8}, dip{9}, sauce{10},
    asparagus{11}, onion{12};
}

// The %d takes the number that a part asks for, so part(griller, 4) means T19N_Meat_Griller4.png.
// Number 1 is the station itself and is named in full as the row's .picture, which is why parts
// made from these patterns start at 2.
constexpr const char* juiceMachine = "T19N_Juice_Machine%d.png";
constexpr const char* glass = "T19N_Juice_Glass%d.png";
constexpr const char* oven = "T19N_Cookie_Oven%d.png";
constexpr const char* cookiePlate = "T19N_Cookie_Plate%d.png";
constexpr const char* fryer = "T19N_Dough_Pan%d.png";
constexpr const char* doughPlate = "T19N_Dough_Plate%d.png";
constexpr const char* griller = "T19N_Meat_Griller%d.png";
constexpr const char* meatPlate = "T19N_Meat_Plate%d.png";
constexpr const char* ovenDoor = "oven door_ZQD.mp3";
constexpr const char* added = "extra item add.mp3";
constexpr const char* poured = "cream add.mp3";
constexpr const char* smallPick = "donut plate pick_truck 1.mp3";
constexpr const char* largePick = "noodles plate pick_truck 2.mp3";
// Used by the oven and the rice maker. The griller sets its own fade instead, as its raw steak
// does go out.
constexpr Fades staysRaw{.rawOut = Fades::never};  // the cooked food only covers it

// The dough line uses these places for its cooker row and hotOil() walks them again for the oil,
// so a moved fryer takes its oil along. The list must stay above doughLine, whose initializer
// calls hotOil(); further down, it would not be built yet. The ids run from 22 to 24, right up to
// DoughPlates at 25.
const std::vector<Place> fryers = {{Fryers, {549, 191}, 1, 10, {593, 150}},
                                   {Fryers + 1, {413, 191}, 1, 9, {451, 150, 0.89f}},
                                   {Fryers + 2, {282, 191}, 1, 8, {318, 150, 0.79f}}};
// Step in z from a fryer down to its oil, and also the step given to its lock picture. Fryers at z
// 10, 9 and 8 get their oil at 6, 5 and 4.
constexpr int underFryer = -4;

// The oil is hot in all three fryers, also under a lock.
std::vector<Part> hotOil() {
    std::vector<Part> parts;
    // The counter picks the picture set by position in the list, not by id: the first place gets
    // T19N_Dough_PanBack1, the third T19N_Dough_PanBack3. Reordering the fryers would therefore
    // swap their oil pictures.
    for (int number = 1; const Place& place : fryers) {
        const std::string back = "T19N_Dough_PanBack" + std::to_string(number++);
        const int z = place.z + underFryer;
        // Four parts for one fryer, twelve in all, and the four share one z. The bubbles are cut
        // to picture _2 so that they do not show outside the oil.
        parts.insert(parts.end(), {
            decor(back + "_1.png", place.at, z), frames(back + "_2_%d.png", 11, 0.075f).pinnedAt(place.at).atZ(z),
            part("CMNBubbleMin.plist").movedBy({0, -10}).cutTo(back + "_2.png", place.at, 0.1f).atZ(z),
            decor(back + "_3.png", place.at, z),
        });
    }
    // The result goes into the line's .under, apart from the parts of the cooker row, which are
    // tied to the state of a fryer.
    return parts;
}

// One round takes 0.2 seconds, half hidden and half shown, and has no end of its own. The juice
// machine puts it on a picture that is seen while it works.
const Act juiceFlickers = forever(seq(hide(), wait(0.1f), show(), wait(0.1f)));

// Picture 4 is the raw steak and picture 5 the cooked one. Both are made here so that they keep
// the same slide and the same spitting motion.
Part steak(int number, Seen seen) {
    return part(griller, number, seen).doing(slidIn({20, 40}, 30, 0.12f), spit(0.99f, 1.04f));
}

// The embers are placed against picture 2 of the griller, not against the station, so the two
// effects stay on that picture.
Part embers(const char* file) { return part(file).within("T19N_Meat_Griller2.png", {0, -10}).scaled(0.8f); }

// The rice maker stacks three of these: one seen at all times, one for raw and one for cooked
// rice. Sharing the picture count, the pace and the offset keeps them lying on one another as they
// run.
Part boiling(const char* pictures, Seen seen) { return frames(pictures, 15, 0.075f, seen).movedBy({10, 25}); }

// The first, second or third portion on its shelf. Of the steaks the first lies uppermost.
Part storedMeat(int count, Vec2 pivot) {
    // Picture 1 is the empty shelf, so portion n uses picture n + 1. Portion 1 shows picture 2 at
    // z 3, portion 2 shows picture 3 at z 2, and portion 3 shows picture 4 at z 1.
    return stocked("T19N_Meat_Storage%d.png", count + 1, count, 0.02f).around(pivot).atZ(4 - count).doing(rock(40));
}

Part storedRice(int count, Vec2 pivot) {
    // The pictures are numbered as for the meat, portion 1 being picture 2, but the rice sets no
    // z.
    return stocked("T19N_Meat_RiceStorage%d.png", count + 1, count, 0.05f).around(pivot).doing(tossed(40, 0.07f));
}
}  // namespace

// One machine place serves three glasses. Both rows name item::juiceMachine, whose menu entry
// lists 1, 2 and 3 places, so the glasses depend on the machine's upgrade and not on the Glass
// item, which has coins but no places. The machine adds the juice bit, and the glass turns that
// single bit into dish 513.
const Line juiceLine = {513, {
    Row{.kind = Kind::Machine, .picture = "T19N_Juice_Machine1.png",
     .places = {{JuiceMachine, {1094, 154}, 1, 11, {1042, 136}}},
     .parts = {part(juiceMachine, 2, 4), part(juiceMachine, 5, Seen::Working).doing(juiceFlickers),
               part(juiceMachine, 6, 7)},
     .item = item::juiceMachine, .onto = Glasses, .food = {{.adds = juice}}, .reach = Reach::Every,
     .landing = {squash()}, .shakes = {throb(0.99f, 0.99f, 0.08f)}, .working = "mixer run_truck 1.mp3"},
    Row{.kind = Kind::Holder, .picture = "T19N_Juice_Glass1.png",
     .places = {{Glasses, {996, 162}, 1, 9}, {Glasses + 1, {957, 237}, 0.9f, 8}, {Glasses + 2, {927, 298}, 0.8f, 7}},
     .parts = {food(glass, 2, 4, juice).around({0.25f, 0.25f}).doing(grow(0.12f)),
               food(glass, 5, 7, juice).late(0.1f, 0.06f).doing(drop(40, 0.12f))},
     .anchor = {0.3f, 0.12f}, .item = item::juiceMachine, .recipes = {{juice, 513}}, .throwable = false,
     .emptied = "juice glass pick_truck 1.mp3"},
}};

// The oven waits for a tap and may start without room on the plates, as .needsRoom is false.
// During work two pictures change over at 0.2 seconds: number 6 hides after that wait, just when
// number 5 comes in. As with the juice, the plates name the machine's item, here item::oven,
// because the Cookie Plate item lists no places. The plate turns the cookie bit into dish 514.
const Line cookieLine = {514, {
    Row{.kind = Kind::Machine, .picture = "T19N_Cookie_Oven1.png", .places = {{Oven, {103, 77}, 1, 1, {34, 67}}},
     .parts = {part(oven, 2, Seen::Raw).around({0.5f, 0.25f}).doing(grow(0.15f)),
               part(oven, 3, Seen::Cooked).around({0.5f, 0.25f}).doing(grow(0.15f)),
               steam("T10_Steam.plist", {98, 29}, 0.55f),
               part(oven, 4, Seen::Working).around({0.55f, 0.22f}).late(0.1f)
                   .doing(faded(0), glow(90, 255, 0.4f), throb(0.95f, 0.95f, 0.4f)),
               part(oven, 5, Seen::Working).late(0.2f), part(oven, 6).atWork(seq(wait(0.2f), hide()))},
     .item = item::oven, .onto = CookiePlates, .food = {{.adds = cookie}}, .reach = Reach::Every, .landing = {squash()},
     .start = Start::ByTap, .needsRoom = false, .halfTimeToLearn = true, .fades = staysRaw,
     .starting = ovenDoor, .working = "oven run_tea party_3.mp3", .ending = ovenDoor},
    Row{.kind = Kind::Holder, .picture = "T19N_Cookie_Plate1.png",
     .places = {{CookiePlates, {97, 156}, 1, 9}, {CookiePlates + 1, {149, 245}, 0.9f, 8},
                {CookiePlates + 2, {192, 318}, 0.8f, 7}},
     .parts = {part(cookiePlate, 2), food(cookiePlate, 3, 4, cookie).late(0, 0.05f).doing(tossed(50, 0.05f))},
     .item = item::oven, .recipes = {{cookie, 514}}, .throwable = false, .emptied = smallPick},
}};

// Raw dough goes to the fryers and from there to the plates. This cooker is the one row in the
// file that sets .burns, so it also has a picture for burnt dough. Onion and sauce need dough on
// the plate first, which leaves four possible mixtures, and the recipes name all four: with dough
// 32, sauce 64 and onion 128, a plate holding all three has 224 and is dish 512. A new topping
// would double the mixtures to be listed.
const Line doughLine = {.dish = 509, .rows = {
    Row{.kind = Kind::Cooker, .picture = "T19N_Dough_Pan1.png", .places = fryers,
     .parts = {part(fryer, 2, 3, Seen::Raw).around({0.5f, 0.4f}).late(0, 0.03f).doing(deepFried(30, 0.7f)),
               part(fryer, 4, Seen::Cooked).around({0.5f, 0.4f}).late(0.06f).doing(deepFried(30, 0.7f)),
               part(fryer, 5, Seen::Burnt),
               part("CMNBubbleMax.plist", Seen::Working).within("T19N_Dough_PanBack#_2.png", {0, -10}),
               steam("T10_Steam.plist", {74, 39}, 0.95f), smoke("DHCommonSteamBurn.plist", {74, 39}, 0.95f),
               part("T19N_Dough_PanLock#.png", Seen::Locked).beside({}, underFryer)},
     .item = item::fryer, .onto = DoughPlates, .food = {{.adds = dough}}, .landing = {squash()}, .burns = true,
     .halfTimeToLearn = true, .working = "deep fry_ZQD.mp3", .adding = added},
    Row{.kind = Kind::Holder, .picture = "T19N_Dough_Plate1.png",
     .places = {{DoughPlates, {564, 319}, 1, 14}, {DoughPlates + 1, {435, 318}, 1, 13},
                {DoughPlates + 2, {304, 319}, 1, 12}},
     .parts = {food(doughPlate, 2, 4, onion).around({0.6f, 0.6f}).late(0, 0.03f).doing(tossed(30, 0.05f)),
               food(doughPlate, 5, 6, dough).around({0.25f, 0.5f}).doing(rock(35)),
               food(doughPlate, 7, 9, sauce).around({0.6f, 0.45f}).doing(rock(35))},
     .item = item::doughPlate,
     .recipes = {{dough, 509}, {dough | sauce, 510}, {dough | onion, 511}, {dough | sauce | onion, 512}},
     .emptied = largePick},
    topping({Onion, {245, 44}}, "T19N_Dough_Onion", 10, item::onion, DoughPlates, {.adds = onion, .needs = dough},
            added, {0.014f, 0.18f, 35, {9}}, squash()),
    topping({Sauce, {396, 48}}, "T19N_Dough_Sauce", 5, item::sauce, DoughPlates, {.adds = sauce, .needs = dough},
            poured, {0.033f, 0.18f, 35}, squash()),
    source({RawDough, {543, 43}}, "T19N_Dough_Raw", 4, Fryers, {0.033f, 0.18f, 35}),
}, .under = hotOil()};

// Meat and rice are made by the batch and wait on their shelves for the one plate.
const Line meatLine = {501, {
    Row{.kind = Kind::Machine, .picture = "T19N_Meat_Griller1.png", .places = {{Griller, {858, 25}, 1, 10, {917, 30}}},
     .parts = {part(griller, 2), embers("T19N_ParticleGrill1.plist"), embers("T19N_ParticleGrill2.plist"),
               part(griller, 3), steak(4, Seen::Raw), steak(5, Seen::Cooked),
               steam("T10_Steam.plist", {78, 80}, 0.95f).doing(emitsFrom(0.1f))},
     .item = item::griller, .onto = MeatStorage, .landing = {wobble(0.1f)}, .start = Start::ByTap,
     .needsRoom = false, .halfTimeToLearn = true, .fades = {.rawOut = {0.6f, 1}}, .working = "bbq fire_truck 13.mp3"},
    Row{.kind = Kind::Topping, .picture = "T19N_Meat_Storage1.png", .places = {{MeatStorage, {838, 142}, 1, 6}},
     .parts = {storedMeat(1, {0.5f, 0.5f}), storedMeat(2, {0.75f, 0.4f}), storedMeat(3, {0.25f, 0.5f})},
     .item = item::griller, .onto = MeatPlate, .food = {{.adds = meat}}, .landing = {squash()},
     .stock = Stock::Delivered, .adding = added, .emptied = smallPick},
    Row{.kind = Kind::Machine, .picture = "T19N_Meat_RiceMaker1.png",
     .places = {{RiceMaker, {708, 41}, 1, 10, {751, 30}}},
     .parts = {part("T19N_Meat_RiceMakerStove.png").inKitchen({707, -7}, 9),
               boiling("T19N_Meat_RiceMaker2_%d.png", Seen::Always),
               boiling("T19N_Meat_RiceMaker3_%d.png", Seen::Raw).late(0.15f).doing(grow(0.05f)),
               boiling("T19N_Meat_RiceMaker4_%d.png", Seen::Cooked).late(0.15f).doing(grow(0.05f)),
               steam("T10_Steam.plist", {65, 70}, 0.83f).doing(emitsFrom(0.1f)), part("T19N_Meat_RiceMaker5.png")},
     .item = item::riceMaker, .onto = RiceStorage, .landing = {wobble(0.1f)}, .start = Start::ByTap,
     .needsRoom = false, .halfTimeToLearn = true, .fades = staysRaw, .working = "noodles boil_7_new year party.mp3"},
    Row{.kind = Kind::Topping, .picture = "T19N_Meat_RiceStorage1.png", .places = {{RiceStorage, {704, 139}, 1, 6}},
     .parts = {storedRice(1, {0.52f, 0.55f}), storedRice(2, {0.25f, 0.5f}), storedRice(3, {0.6f, 0.4f})},
     .item = item::riceMaker, .onto = MeatPlate, .food = {{.adds = rice, .needs = meat}}, .landing = {squash()},
     .stock = Stock::Delivered, .adding = added, .emptied = smallPick},
    topping({Dip, {819, 239}}, "T19N_Meat_Dip", 3, item::dip, MeatPlate, {.adds = dip, .needs = meat}, poured,
            {0.038f, 0.18f, 35}, squash()),
    topping({Asparagus, {693, 242}}, "T19N_Meat_Asparagus", 9, item::asparagus, MeatPlate,
            {.adds = asparagus, .needs = meat}, added, {0.02f, 0.22f, 35, {9}}, squash()),
    Row{.kind = Kind::Holder, .picture = "T19N_Meat_Plate1.png", .places = {{MeatPlate, {765, 323}, 1, 4}},
     .parts = {food(meatPlate, 2, 4, asparagus).around({0.3f, 0.6f}).late(0.1f, 0.03f).doing(drop(60, 0.15f)),
               food(meatPlate, 5, 6, meat).around({0.6f, 0.52f}).doing(rock(35)),
               food(meatPlate, 7, rice).around({0.48f, 0.51f}).doing(tossed(45, 0.07f)),
               food(meatPlate, 8, meat).around({0.6f, 0.52f}).doing(rock(35)),
               food(meatPlate, 9, dip).around({0.4f, 0.4f}).doing(rock(35)), part(meatPlate, 10)},
     .recipes = {{meat, 501}, {meat | dip, 502}, {meat | dip | asparagus, 503}, {meat | dip | asparagus | rice, 504},
                 {meat | dip | rice, 505}, {meat | rice, 506}, {meat | asparagus, 507}, {meat | rice | asparagus, 508}},
     .emptied = largePick},
}};

// The lines stand in the order in which the scene sets them up. JuiceMachine is missing from the
// tap groups because nothing about it waits for a tap, while the oven, griller and rice maker
// start by one and are listed. The highlighted stations are the four made with topping(). The
// tutorial is filed under dish 501 but runs on: the plus joins the dough steps to the meat steps,
// matching the two dishes of the menu's first lesson. Lines are held by address, so they must
// outlive the plan, which they do as globals.
const Plan plan = {
    .music = "playarea music_qv.mp3",
    .thrown = "dustbin throw.mp3",
    .lines = {&juiceLine, &cookieLine, &doughLine, &meatLine},
    .taps = {{{Glasses}, Taps::Takes::FirstReady},
             {{RawDough, Fryers, DoughPlates, Sauce, Onion}},
             {{Griller, RiceMaker, MeatStorage, RiceStorage, Dip, Asparagus, MeatPlate}},
             {{CookiePlates}, Taps::Takes::FirstReady},
             {{Oven}}},
    .highlights = {Onion, Sauce, Dip, Asparagus},
    .tutorials = {
        {.dish = 501, .steps =
            focused(stockLesson(Griller, MeatStorage, MeatPlate, 3, "Customer wants a Meat. Let's get cooking!", 0.9f),
                    {{MeatStorage, {}, 0.8f}}) +
            focused(lesson(RawDough, Fryers, DoughPlates, 0, "Customer wants a Dough. Let's get cooking!", 0.8f),
                    {{Fryers, {6, 0}}})},
    },
};
}  // namespace galaxy
