/*
 * Sets out the Chicken party's kitchen as data: four lines of rows that hand food on to one
 * another, joined in one plan from which the scene is built. A row says which layers it adds and
 * onto which row, and a holder's recipes turn the layers on it into a dish number. Soup and
 * popcorn go from a machine to their holders, chicken from the raw pile over the grills to plates,
 * and meat from the pan over the storages to plates. The helpers at the top build the parts,
 * motions and rows that the lines share.
 */
#include "trucks/t17_chicken/stations.h"

#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"

namespace chicken {
namespace {
namespace item {
// These have a namespace of their own because the same words are used outside it for picture
// names, such as grill, and for food layers. Mixing them up changes the meaning: item::celery is
// item 11, while plain celery is the layer with value 8.
constexpr ItemId grill{0}, meatPan{1}, chickenPlate{2}, soupMaker{3}, fryer{4}, meatPlate{5}, rawChicken{7},
    broccoli{9}, celery{11}, lemon{12}, rice{13}, potato{14}, onion{15};
}

// The name patterns from here on have a %d for the picture number, so part(soupMaker, 3) stands
// for T17N_SoupMaker3.png.
constexpr const char* soupMaker = "T17N_SoupMaker%d.png";
constexpr const char* soupCup = "T17N_SoupCup%d.png";
constexpr const char* fryer = "T17N_Fryer%d.png";
constexpr const char* popcornPlate = "T17N_PPPlate%d.png";
constexpr const char* grill = "T17N_Grill%d.png";
constexpr const char* chickenPlate = "T17N_ChickenPlate%d.png";
constexpr const char* meatPan = "T17N_MeatPan%d.png";
constexpr const char* meatStorage = "T17N_MeatStorage%d.png";
constexpr const char* meatPlate = "T17N_MeatPlate%d.png";
constexpr const char* added = "extra item add_tamber louxin.mp3";

// These acts must stay above the lines that use them. Globals of one source file that are built at
// run time are built in the order they are written, so a line placed higher would take up an act
// that isn't built yet.
const Act slowBounce = wobble(), quickBounce = wobble(0.1f);
const Act shiver = quiver(0.985f, 0.1f, 0.2f);

// The slide takes a tenth of the cue's time, so it keeps pace with faster grills: 0.7 seconds of
// 7, but 0.3 of 3.
Motion ontoTheGrill(const Cue& c) { return slidIn({15, 30}, 20, 0.1f * c.seconds)(c); }

// The two shares add up to the whole cue: of 6 seconds it waits 1.8 and scales for 4.2. The oil is
// set to 1.2 times its size where this is used, so going to 1 makes it shrink.
Motion oilShrinks(const Cue& c) { return seq(wait(0.3f * c.seconds), scaleTo(1, 0.7f * c.seconds)); }

// Both bubble effects of the fryer come through here, so they are cut by the same picture at the
// same spot.
Part bubbles(const char* file, Seen seen) { return part(file, seen).cutTo("T17N_Fryer2.png", {78, 78}); }

// Used in pairs with poppedBite at the same spot, so that a raw piece seems to turn into a popped
// one where it lies. Move one of a pair and the other must move with it.
Part rawBite(Vec2 at) {
    return part("T17N_FryerRawItem.png", Seen::Raw).movedBy(at).doing(swell(0.7f, 0, 0.4f), jiggle(1, 0.09f, 3));
}

Part poppedBite(Vec2 at) {
    return part("T17N_FryerReadyItem.png", Seen::Cooked).movedBy(at).doing(jiggle(1, 0.09f, 3));
}

// Each topping needs the roast on the plate first and is refused where the layer in `without`
// already lies; 0 rules nothing out. Potato and onion have to name each other, as one alone would
// bar only one order of adding. A plate with roast and celery is 1 + 8 = 9; potato makes it 13,
// dish 505. With lemon or not, celery or not, and potato, onion or neither, there are 2 x 2 x 3 =
// 12 plates, and the recipes below list all of them.
Row forChicken(Place place, const char* name, int last, ItemId item, Layers adds, Layers without, Hop hop) {
    return topping(place, name, last, item, ChickenPlates, {adds, roast, without}, added, hop, slowBounce);
}

// The meat must lie on the plate first. Rice and broccoli hop alike and differ only in the numbers
// in `stay`, so this takes those alone, where forChicken takes a whole Hop.
Row forMeat(Place place, const char* name, int last, ItemId item, Layers adds, std::vector<int> stay) {
    return topping(place, name, last, item, MeatPlates, {adds, meat}, added, {0.03f, 0.3f, 25, stay}, quickBounce);
}
}  // namespace

// One pot fills every cup, and pot and cups go by the same item number. In a cup the seven
// pictures 3 to 9 start 0.02 seconds apart, which takes up 7 x 0.02 = 0.14 seconds; pictures 11
// and 12 carry on from there, so their 0.14 must follow any change in that count or step. Fields
// named with a dot have to keep the order in which their type declares them, or this won't
// compile.
const Line soupLine = {.dish = 501, .rows = {
    Row{.kind = Kind::Machine, .picture = "T17N_SoupMaker1.png", .places = {{SoupMaker, {66, 115}, 1, 10, {109, 103}}},
     .parts = {frames("T17N_SoupFrm%d.png", 16, 0.1f).movedBy({3, 10}).scaled(0.93f), part(soupMaker, 3),
               part(soupMaker, 4).movedBy({3, 10}).scaled(0.93f),
               part("RE_T17SoupFire.plist", Seen::Working).pinnedAt({58, 73}),
               steam("RE_T17SoupSteam.plist", {58, 73})},
     .item = item::soupMaker, .onto = SoupCups, .food = {{.adds = soup}}, .reach = Reach::Every,
     .landing = {slowBounce}, .working = "soup boil_7_new year party.mp3"},
    Row{.kind = Kind::Holder, .picture = "T17N_SoupCup1.png",
     .places = {{SoupCups, {96, 195}, 1, 9}, {SoupCups + 1, {137, 265}, 0.9f, 8}, {SoupCups + 2, {170, 328}, 0.8f, 7}},
     .parts = {part(soupCup, 2), food(soupCup, 3, 9, soup).late(0, 0.02f).doing(pop(0.1f)), part(soupCup, 10),
               food(soupCup, 11, 12, soup).late(0.14f, 0.02f).doing(pop(0.1f))},
     .item = item::soupMaker, .recipes = {{soup, 501}}, .emptied = "pick 3_tamber louxin.mp3"},
}, .under = {decor("T17N_SoupStove.png", {75, 76}, 10)}};

const Line popcornLine = {.dish = 502, .rows = {
    Row{.kind = Kind::Machine, .picture = "T17N_Fryer1.png", .places = {{Fryer, {1047, 54}, 1, 10, {991, 76}}},
     .parts = {frames("T17N_CornOil%d.png", 11, 0.1f).movedBy({16, 31}),
               bubbles("DHOilBubbleConti.plist", Seen::Always),
               rawBite({40, 73}), poppedBite({40, 73}), rawBite({83, 67}), poppedBite({83, 67}),
               rawBite({56, 40}), poppedBite({56, 40}),
               part(fryer, 3, Seen::Working).atZ(3).doing(fading(0, 0.2f, 0.5f)),
               bubbles("DHOilBubbleStart.plist", Seen::Working).atZ(3).doing(later(0.6f, stopEmitting())),
               steam("CMNSteam.plist", {78, 77}).atZ(3), part(fryer, 4).atZ(3)},
     .item = item::fryer, .onto = PopcornPlates, .food = {{.adds = popcorn}}, .reach = Reach::Every,
     .landing = {quickBounce}, .apart = 0.05f, .start = Start::ByTap, .needsRoom = false,
     .fades = {.rawOut = {0.5f, 0.7f}, .cookedIn = {0.3f, 0.6f}}, .working = "deep fry_birthday.mp3", .adding = added},
    Row{.kind = Kind::Holder, .picture = "T17N_PPPlate1.png",
     .places = {{PopcornPlates, {1022, 171}, 1, 8}, {PopcornPlates + 1, {981, 248}, 0.9f, 7},
                {PopcornPlates + 2, {944, 316}, 0.8f, 6}},
     .parts = {food(popcornPlate, 2, 5, popcorn).late(0, 0.03f).doing(grow(0.08f)),
               food(popcornPlate, 7, 13, popcorn).late(0, 0.03f).doing(grow(0.08f), jump(50, 0.15f)),
               part(popcornPlate, 14), food(popcornPlate, 15, popcorn)},
     .item = item::fryer, .recipes = {{popcorn, 502}}, .emptied = "pick 2_tamber louxin.mp3"},
}, .under = {decor("T17N_FryerBase%d.png", 1, 2, {989, -24}, 9)}};

// Potato and onion never share a plate.
const Line chickenLine = {503, {
    source({RawChicken, {210, 50}, 1, 10}, "T17N_ChickenRaw", 4, Grills,
           {.step = 0.02f, .seconds = 0.2f, .height = 30, .stay = {2}, .wobbles = 0.2f}, item::rawChicken),
    forChicken({Potato, {385, 153}, 1, 9}, "T17N_Potato", 12, item::potato, potato, onion,
               {0.015f, 0.11f, 25, {2, 3, 11, 12}}),
    forChicken({Lemon, {412, 241}, 1, 8}, "T17N_Lemon", 7, item::lemon, lemon, 0, {0.02f, 0.11f, 25, {2, 4, 5}}),
    forChicken({Celery, {429, 326}, 1, 7}, "T17N_Celery", 7, item::celery, celery, 0, {0.02f, 0.11f, 25, {4, 7}}),
    forChicken({Onion, {386, 34}, 1, 10}, "T17N_Onion", 8, item::onion, onion, potato, {0.02f, 0.11f, 25, {2, 4, 5}}),
    Row{.kind = Kind::Cooker, .picture = "T17N_Grill1.png",
     .places = {{Grills, {234, 152}, 1, 9, {292, 156}}, {Grills + 1, {269, 231}, 0.92f, 8, {317, 231}},
                {Grills + 2, {299, 301}, 0.85f, 7, {343, 301}}},
     .parts = {part(grill, 2).doing(glow(45, 252, 0.45f)), part(grill, 3),
               part("RE_T17GrillFire.plist").pinnedAt({75, 43}),
               part(grill, 4), part(grill, 6, Seen::Raw).doing(ontoTheGrill, shiver),
               part(grill, 7, Seen::Cooked).atWork(shiver).doing(quiver(0.97f, 0.1f, 0.2f)),
               part(grill, 8, Seen::Burnt),
               part("RE_T17GrillDot.plist", Seen::Working).pinnedAt({75, 43}),
               part("CMNSteam.plist", Seen::Working).pinnedAt({77, 42}).scaled(0.85f),
               smoke("CMNBurn.plist", {77, 42}, 0.85f)},
     .item = item::grill, .onto = ChickenPlates, .food = {{.adds = roast}}, .landing = {slowBounce}, .burns = true,
     .halfTimeToLearn = true, .fades = {.rawOut = {0.6f, 1}, .cookedIn = {0.4f, 0.9f}},
     .working = "bbq_patricks day.mp3", .adding = added},
    Row{.kind = Kind::Holder, .picture = "T17N_ChickenPlate1.png",
     .places = {{ChickenPlates, {544, 153}, 1, 15}, {ChickenPlates + 1, {547, 249}, 0.9f, 14},
                {ChickenPlates + 2, {556, 331}, 0.8f, 13}},
     .parts = {food(chickenPlate, 2, 5, celery).late(0, 0.05f).doing(pop(0.2f)),
               food(chickenPlate, 7, roast).doing(rock(40, 20)),
               food(chickenPlate, 8, 10, lemon).late(0, 0.05f).doing(drop(50, 0.15f)),
               food(chickenPlate, 11, 17, potato).scaled(1.2f).late(0, 0.03f).doing(grow(0.15f), jump(30, 0.3f)),
               food(chickenPlate, 19, 21, onion).late(0, 0.05f).doing(drop(50, 0.1f))},
     .item = item::chickenPlate,
     .recipes = {{roast, 503}, {roast | celery, 504}, {roast | celery | potato, 505}, {roast | celery | onion, 506},
                 {roast | lemon, 507}, {roast | lemon | celery, 508}, {roast | lemon | celery | potato, 509},
                 {roast | lemon | celery | onion, 510}, {roast | lemon | potato, 511}, {roast | lemon | onion, 512},
                 {roast | potato, 513}, {roast | onion, 514}},
     .emptied = "pick 6_tamber louxin.mp3"},
}};

// Meat takes one stop more than the other foods. The pan names no food of its own; it delivers to
// the storages, which hold one portion each and add the meat layer to a plate. Pan and storages
// share an item number. As rice and broccoli both need meat, four plates can arise and all have a
// recipe: with all three the layers are 32 + 64 + 128 = 224, dish 518. The pan's raw and cooked
// pictures, 3 to 9 and 10 to 16, are seven each.
const Line meatLine = {.dish = 515, .rows = {
    Row{.kind = Kind::Machine, .picture = "T17N_MeatPan1.png", .places = {{MeatPan, {748, 50}, 1, 10, {681, 66}}},
     .parts = {frames("T17N_MeatOil%d.png", 17, 0.1f, Seen::Working).movedBy({28, 23}).scaled(1.2f).doing(oilShrinks),
               part(meatPan, 3, 9, Seen::Raw).doing(jiggle(1, 0.09f)),
               part(meatPan, 10, 16, Seen::Cooked).doing(jiggle(1, 0.09f)),
               steam("CMNSteam.plist", {80, 60}), part(meatPan, 17)},
     .item = item::meatPan, .onto = MeatStorages, .reach = Reach::Every, .landing = {quickBounce}, .apart = 0.05f,
     .start = Start::ByTap, .needsRoom = false, .fades = {.rawOut = {0.5f, 0.7f}, .cookedIn = {0.3f, 0.6f}},
     .working = "meat fry_truck 34.mp3", .adding = added},
    Row{.kind = Kind::Holder, .picture = "T17N_MeatPlate1.png",
     .places = {{MeatPlates, {887, 152}, 1, 9}, {MeatPlates + 1, {852, 239}, 0.9f, 8},
                {MeatPlates + 2, {823, 314}, 0.8f, 7}},
     .parts = {food(meatPlate, 3, 12, meat).doing(rock(30, 10)),
               food(meatPlate, 13, rice).around({0.65f, 0.45f}).late(0.1f).doing(grow(0.1f)),
               food(meatPlate, 14, 16, broccoli).late(0.1f).doing(drop(30, 0.1f)), part(meatPlate, 17)},
     .item = item::meatPlate,
     .recipes = {{meat, 515}, {meat | broccoli, 516}, {meat | rice, 517}, {meat | rice | broccoli, 518}},
     .emptied = "pick 4_tamber louxin.mp3"},
    Row{.kind = Kind::Topping, .picture = "T17N_MeatStorage1.png",
     .places = {{MeatStorages, {674, 130}, 1, 9}, {MeatStorages + 1, {772, 130}, 1, 8},
                {MeatStorages + 2, {717, 181}, 1, 7}},
     .parts = {portion(meatStorage, 2, 13, 1).late(0, 0.01f).doing(grow(0.08f), jump(50, 0.15f)),
               part(meatStorage, 14)},
     .item = item::meatPan, .onto = MeatPlates, .food = {{.adds = meat}}, .landing = {slowBounce},
     .stock = Stock::Delivered, .holds = 1, .adding = added, .emptied = "pick 4_tamber louxin.mp3"},
    forMeat({Rice, {701, 252}, 1, 6}, "T17N_Rice", 6, item::rice, rice, {2, 4, 5}),
    forMeat({Broccoli, {683, 330}, 1, 5}, "T17N_Broccoli", 11, item::broccoli, broccoli, {11}),
}, .under = {decor("T17N_MeatPanBack%d.png", 1, 2, {703, -16}, 9)}};

// The lines are held by address, so they have to live as long as the plan, which they do as
// globals. Soup has no tutorial of its own: its wish is joined to the end of the chicken lesson,
// outside `focused`, which touches only the steps given to it. The meat lesson names three
// stations because of the stop at the storages. The popcorn lesson names the fryer twice, as it
// has no source to begin from.
const Plan plan = {
    .music = "birthday playarea music_qv.mp3",
    .lines = {&soupLine, &popcornLine, &chickenLine, &meatLine},
    .taps = {{{SoupCups}, Taps::Takes::FirstReady},
             {{MeatPlates, MeatPan}},
             {{MeatStorages}, Taps::Takes::FirstReady},
             {{Rice, Broccoli}},
             {{RawChicken, Grills, ChickenPlates, Onion, Potato, Lemon, Celery}},
             {{Fryer}},
             {{PopcornPlates}, Taps::Takes::FirstReady}},
    .highlights = {Lemon, Celery, Onion, Rice, Broccoli},
    .tutorials = {
        {.dish = 503, .steps =
            focused(lesson(RawChicken, Grills, ChickenPlates, 1, "Customer wants a Chicken. Let's get cooking!", 0.8f),
                    {{Grills, {10, 10}}}) +
            wish(SoupCups, 0, "Customer wants a Soup.", 0.8f)},
        {.dish = 515, .steps =
            focused(stockLesson(MeatPan, MeatStorages, MeatPlates, 3, "Customer wants a Meat. Let's get cooking!",
                                0.8f),
                    {{MeatPan, {-15, 20}}, {MeatStorages, {}, 0.7f}})},
        {.dish = 502, .steps =
            machineLesson(Fryer, Fryer, PopcornPlates, 2, "Customer wants Chicken Popcorn. Let's get cooking!", 0.8f)},
    },
};
}  // namespace chicken
