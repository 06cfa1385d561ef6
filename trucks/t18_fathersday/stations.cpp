/*
 * Sets out the Father's Day kitchen as data: fruit jellies, meat, cakes and cherry juice, each a
 * line of rows, joined in one plan. Raw food goes from a source to a cooker and on to plates,
 * toppings go straight onto plates, and the jug fills the glasses. What may be added when is
 * settled by each topping's `needs`, and a holder's recipes turn its layers into a dish number.
 * The helpers at the top keep rows of one kind alike and build the jug's and ovens' many parts.
 */
#include "trucks/t18_fathersday/stations.h"

#include "engine/node.h"
#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"

namespace fathersday {
namespace {
namespace item {
// The numbers are those of the item table in config.cpp. Items 5, 7 and 8 have no name here: the
// raw cake and raw meat are set up without an item, and the glasses go by the jug's.
constexpr ItemId oven{0}, meatPan{1}, jug{2}, cakePlate{3}, meatPlate{4}, kiwi{6}, mustache{9}, greenSauce{10},
    cream{11}, bow{12}, pineapple{13}, orange{14}, blueberry{15};
}

constexpr const char* fruitPlate = "T18N_FruitPlate%d.png";
constexpr const char* meatPan = "T18N_MeatPan%d.png";
constexpr const char* meatPlate = "T18N_MeatPlate%d.png";
constexpr const char* oven = "T18N_Oven%d.png";
constexpr const char* cakePlate = "T18N_CakePlate%d.png";
constexpr const char* jug = "T18N_DrinkJug%d.png";
constexpr const char* glass = "T18N_DrinkGlass%d.png";
constexpr const char* ovenDoor = "oven door_patricks day.mp3";
constexpr const char* added = "extra item add_tamber louxin.mp3";
constexpr Vec2 ovenFront{754, 80};  // the doors of all three are pictures of the whole front
// Shared by the meat pans and the ovens. The cooked picture starts to come in at 0.4, before the
// raw one starts to go at 0.6, and is whole at 0.9, before the raw one is gone at 1, so the food
// never fades out in between.
constexpr Fades browning{.rawOut = {0.6f, 1}, .cookedIn = {0.4f, 0.9f}};

Hop bowlHop(float step, std::vector<int> stay) {
    return {.step = step, .seconds = 0.2f, .height = 40, .stay = std::move(stay), .wobbles = 0.3f};
}

// The food has no `needs`, so the plate takes fruit in any order: kiwi then orange gives the same
// layers as orange then kiwi, and so the same dish, 516. The three fruits make seven plates that
// aren't empty, and the recipes below list all seven.
Row bowlOfFruit(Place place, const char* name, int last, ItemId item, Layers adds, std::vector<int> stay) {
    return topping(place, name, last, item, FruitPlate, {adds}, added, bowlHop(0.02f, stay), wobble(0.2f, 0.3f));
}

// The first step sets the small size at once; without it the jelly would already be full size and
// scaling to 1 would show nothing. Growing and jumping both take 0.2 seconds, so they end
// together.
Part jelly(int number, Layers fruit) {
    return food(fruitPlate, number, fruit).doing(seq(sized(0.3f, 0.3f), scaleTo(1, 0.2f)), jump(40, 0.2f));
}

// Takes a whole Food because the three toppings differ in what they need: bow and cream are
// refused until the cake is there, while the mustache needs nothing. So mustache first and cake
// after it still makes dish 503.
Row forCake(Place place, const char* name, int last, ItemId item, Food adds, const char* sound, std::vector<int> stay) {
    return topping(place, name, last, item, CakePlates, adds, sound, bowlHop(0.01f, stay), wobble(0.1f, 0.3f));
}

// The steps add up to 0.2 seconds, the length of the sauce's jump on the plate. The last turn back
// to 0 is needed, or the sauce would stay tilted by 20.
const Act sauceShakes = seq(rotateTo(-20, 0.07f), rotateTo(0, 0.03f), rotateTo(20, 0.02f), wait(0.06f),
                            rotateTo(0, 0.02f));

// Each oven lies over the door of the one before it.
std::vector<Part> withDoors(std::vector<Part> parts) {
    // Adds nine parts, three for each oven. They are placed in the kitchen and not in the oven,
    // since all three doors share the one front, so `only` has to tie each to its place. The
    // depths are 1, 2 and 3, the same as those of the ovens themselves in the line below.
    for (const int place : {0, 1, 2}) {
        for (const Part& front : {part("T18N_OvenDoor#_0.png", Seen::Working), part("T18N_OvenDoor#_1.png", Seen::Idle),
                                  part("T18N_OvenLock#.png", Seen::Locked)})
            parts.push_back(front.inKitchen(ovenFront, place + 1).only(place));
    }
    return parts;
}

// A closed loop: the first and last points are both {985, 400}, so the jug ends where it began and
// doesn't jump when the swirl is over. The loop is small, 38 wide and 23 high.
const std::vector<Vec2> JugMovePoint = {
    {985, 400}, {986, 401}, {987, 401}, {988, 401}, {989, 401}, {990, 401}, {991, 401}, {992, 401}, {993, 401},
    {994, 401}, {996, 400}, {998, 400}, {999, 399}, {1001, 399}, {1002, 398}, {1003, 398}, {1004, 397}, {1005, 395},
    {1006, 394}, {1008, 394}, {1009, 393}, {1010, 393}, {1010, 392}, {1010, 391}, {1011, 389}, {1011, 387}, {1011, 385},
    {1010, 383}, {1010, 381}, {1008, 381}, {1006, 380}, {1004, 379}, {1004, 379}, {1002, 378}, {1000, 378}, {997, 378},
    {993, 379}, {989, 380}, {984, 382}, {981, 384}, {980, 386}, {979, 387}, {977, 387}, {976, 387}, {974, 388},
    {974, 389}, {973, 389}, {973, 391}, {974, 393}, {974, 394}, {975, 394}, {975, 395}, {975, 396}, {977, 397},
    {979, 398}, {979, 399}, {980, 399}, {981, 400}, {982, 401}, {983, 401}, {984, 401}, {985, 401}, {985, 400},
};

// Swims in the jug. While that is swirled it goes round: out by one side to the far point, and back by the other.
Part inJug(int number, Vec2 rest, Vec2 out, Vec2 far, Vec2 back) {
    // The lambda copies the four points because it is called after this function has returned,
    // when references to them would no longer hold.
    return part(jug, number).movedBy(rest).doing(afloat()).atWork([=](const Cue& c) {
        // Half a round takes an eighth of the cue. Of 6 seconds the piece waits 0.6, then makes
        // three rounds of 2 x 0.75 seconds and is back at 5.1, within the cue. Each round ends at
        // `rest`, where the piece was placed, so it floats on without a jump.
        const float way = 0.125f * c.seconds;
        return seq(wait(0.1f * c.seconds),
                   repeat(3, seq(bezierTo(rest, out, far, way), bezierTo(far, back, rest, way))));
    });
}

// The glass comes up from nothing, first tall and narrow, then low and wide, and settles at its
// own size after 0.3 seconds.
const Act glassPops =
    seq(sized(0, 0), scaleTo(0.9f, 1.2f, 0.1f), scaleTo(1.2f, 0.9f, 0.1f), scaleTo(1, 0.1f).eased(Ease::BackOut));
}  // namespace

// Nothing is cooked, and any fruit may come first.
const Line fruitLine = {514, {
    bowlOfFruit({Kiwi, {145, 60}, 1, 8}, "T18N_Kiwi", 8, item::kiwi, kiwi, {4, 5, 7}),
    bowlOfFruit({Orange, {154, 148}, 1, 7}, "T18N_Orange", 7, item::orange, orange, {4, 5, 7}),
    bowlOfFruit({Blueberry, {170, 238}, 1, 6}, "T18N_BBerry", 8, item::blueberry, blueberry, {3, 4, 6}),
    Row{.kind = Kind::Holder, .picture = "T18N_FruitPlate1.png", .places = {{FruitPlate, {208, 319}, 1, 5}},
     .parts = {jelly(2, blueberry), jelly(3, kiwi), jelly(4, orange)},
     .recipes = {{orange, 512}, {blueberry, 513}, {kiwi, 514}, {kiwi | blueberry, 515}, {kiwi | orange, 516},
                 {blueberry | orange, 517}, {kiwi | blueberry | orange, 518}},
     .emptied = "pick 2_tamber louxin.mp3"},
}};

// The toppings form a chain: the sauce needs meat, and the pineapple needs meat and sauce. So meat
// with pineapple alone can't arise, and three recipes cover every plate that has meat. A new
// topping with a looser `needs` would call for more recipes. The steam and the smoke are set at
// the same spot and size, so they should be moved together.
const Line meatLine = {509, {
    Row{.kind = Kind::Cooker, .picture = "T18N_MeatPan1.png",
     .places = {{MeatPans, {302, 171}, 1, 10, {348, 174}}, {MeatPans + 1, {335, 261}, 0.9f, 9, {373, 260}},
                {MeatPans + 2, {365, 342}, 0.8f, 8, {400, 342}}},
     .parts = {frames("T18N_MeatOil%d.png", 15, 0.1f, Seen::Filled).movedBy({21, 24}),
               part(meatPan, 3, Seen::Raw).doing(jiggle(1, 0.9f)),
               part(meatPan, 4, Seen::Cooked).doing(jiggle(1, 0.9f)),
               part(meatPan, 5, Seen::Burnt), part(meatPan, 6),
               part("CMNSteam.plist", Seen::Working).pinnedAt({70, 55}).scaled(0.85f),
               smoke("CMNBurn.plist", {70, 55}, 0.85f)},
     .item = item::meatPan, .onto = MeatPlates, .food = {{.adds = meat}}, .landing = {wobble(0.2f, 0.3f)},
     .burns = true, .halfTimeToLearn = true, .fades = browning, .working = "meat fry_truck 12.mp3", .adding = added},
    Row{.kind = Kind::Holder, .picture = "T18N_MeatPlate1.png",
     .places = {{MeatPlates, {459, 164}, 1, 9}, {MeatPlates + 1, {474, 249}, 0.9f, 8},
                {MeatPlates + 2, {486, 325}, 0.8f, 7}},
     .parts = {food(meatPlate, 2, greenSauce).doing(grow(0.08f), jump(30, 0.2f), sauceShakes),
               food(meatPlate, 3, 4, pineapple).late(0, 0.05f).doing(grow(0.08f)),
               food(meatPlate, 5, 8, meat).late(0, 0.02f).doing(jump(30, 0.2f))},
     .item = item::meatPlate, .recipes = {{meat, 509}, {meat | greenSauce, 510}, {meat | greenSauce | pineapple, 511}},
     .emptied = "pick 1_tamber louxin.mp3"},
    source({RawMeat, {290, 35}, 1, 10}, "T18N_MeatRaw", 8, MeatPans,
           {.step = 0.02f, .seconds = 0.2f, .height = 30, .stay = {2}, .wobbles = 0.2f}),
    topping({GreenSauce, {447, 53}, 1, 1}, "T18N_GreenSauce", 4, item::greenSauce, MeatPlates,
            {.adds = greenSauce, .needs = meat}, added, {}, wobble(0.1f)),
    topping({Pineapple, {623, 182}, 1, 11}, "T18N_Pineapple", 5, item::pineapple, MeatPlates,
            {.adds = pineapple, .needs = meat | greenSauce}, added, bowlHop(0.02f, {2}), wobble(0.1f)),
}};

// The mustache may lie on a plate before the cake does. A cake with only a bow is no dish yet.
const Line cakeLine = {.dish = 501, .rows = {
    source({RawCake, {1021, 53}, 1, 1}, "T18N_CakeRaw", 1, Ovens, {.wobbles = 0.2f}),
    Row{.kind = Kind::Cooker, .picture = "T18N_Oven1.png",
     .places = {{Ovens, {892, 48}, 1, 1, {868, 76}, "0"}, {Ovens + 1, {768, 48}, 1, 2, {740, 76}, "1"},
                {Ovens + 2, {645, 48}, 1, 3, {614, 76}, "2"}},
     .parts = withDoors({part(oven, 2, Seen::Raw), part(oven, 3, Seen::Cooked), part(oven, 4, Seen::Burnt),
                         part(oven, 5, Seen::Working).doing(glow(40, 250, 0.95f)),
                         steam("CMNSteam.plist", {55, 25}, 0.85f), smoke("CMNBurn.plist", {55, 25}, 0.85f)}),
     .item = item::oven, .onto = CakePlates, .food = {{.adds = cake}}, .landing = {wobble(0.2f)}, .burns = true,
     .halfTimeToLearn = true, .fades = browning,
     .starting = ovenDoor, .working = "oven run_patricks day.mp3", .ending = ovenDoor, .adding = added},
    Row{.kind = Kind::Holder, .picture = "T18N_CakePlate1.png",
     .places = {{CakePlates, {781, 169}, 1, 9}, {CakePlates + 1, {759, 260}, 0.9f, 8},
                {CakePlates + 2, {739, 338}, 0.8f, 7}},
     .parts = {food(cakePlate, 2, mustache).movedBy({66, 66}).doing(jump(30, 0.2f)),
               food(cakePlate, 3, cake).doing(drop(30, 0.15f)),
               food(cakePlate, 4, cream).doing(overshoot(1.5f, 0.1f, 0.1f)),
               food(cakePlate, 5, bow).doing(jump(20, 0.2f))},
     .item = item::cakePlate,
     .recipes = {{cake, 501}, {cake | cream, 502}, {cake | mustache, 503}, {cake | cream | bow, 504},
                 {cake | cream | mustache, 505}, {cake | mustache | bow, 506}, {cake | cream | mustache | bow, 507}},
     .emptied = "pick 2_tamber louxin.mp3"},
    forCake({Mustache, {994, 162}, 1, 10}, "T18N_Mustache", 7, item::mustache, {.adds = mustache}, added, {7}),
    forCake({Bow, {614, 333}, 1, 8}, "T18N_Bow", 10, item::bow, {.adds = bow, .needs = cake}, added, {2, 9}),
    forCake({Cream, {619, 270}, 1, 9}, "T18N_CoatCream", 2, item::cream, {.adds = cream, .needs = cake},
            "cream add_tamber louxin.mp3", {}),
}, .under = {decor("T18N_OvenBack.png", ovenFront, 1)}};

// One jug fills every glass, and both go by the jug's item. The ten pieces 4 to 13 each get a path
// of their own, with the two bends on opposite sides: piece 4 goes from {10, 50} out by {52, 75}
// to {88, 50} and back by {52, 24}. Unlike the other holders here, the glasses are marked as not
// throwable.
const Line drinkLine = {508, {
    Row{.kind = Kind::Machine, .picture = "T18N_DrinkJug1.png", .places = {{DrinkJug, {985, 339}, 1, 6, {1014, 350}}},
     .parts = {part(jug, 2, 3),
               inJug(4, {10, 50}, {52, 75}, {88, 50}, {52, 24}), inJug(5, {16, 24}, {30, 67}, {77, 63}, {65, 26}),
               inJug(6, {17, 37}, {33, 77}, {77, 77}, {69, 35}), inJug(7, {96, 52}, {50, 27}, {14, 57}, {57, 87}),
               inJug(8, {90, 39}, {35, 33}, {20, 76}, {72, 82}), inJug(9, {25, 24}, {4, 56}, {60, 55}, {58, 28}),
               inJug(10, {78, 59}, {53, 28}, {14, 49}, {42, 83}), inJug(11, {75, 46}, {49, 28}, {18, 46}, {51, 80}),
               inJug(12, {81, 43}, {37, 32}, {15, 63}, {63, 81}), inJug(13, {65, 27}, {22, 40}, {27, 81}, {78, 67}),
               part(jug, 14), part(jug, 15, 17).doing(afloat()), part(jug, 18)},
     .item = item::jug, .onto = Glasses, .food = {{.adds = juice}}, .reach = Reach::Every, .landing = {glassPops},
     .shakes = {swirl(JugMovePoint)}},
    Row{.kind = Kind::Holder, .picture = "T18N_DrinkGlass1.png",
     .places = {{Glasses, {986, 227}, 1, 9}, {Glasses + 1, {902, 242}, 1, 8}, {Glasses + 2, {873, 305}, 1, 7}},
     .parts = {part(glass, 2), food(glass, 3, 6, juice), part(glass, 7),
               food(glass, 8, 9, juice).late(0.1f, 0.03f).doing(drop(20, 0.1f))},
     .anchor = {0.4f, 0.15f}, .item = item::jug, .recipes = {{juice, 508}}, .throwable = false,
     .emptied = "pick 4_tamber louxin.mp3"},
}};

// The lines are held by address and must live as long as the plan. The highlighted toppings are
// those that unlock after level 1 in config.cpp, so Kiwi and Mustache aren't among them. The first
// tutorial joins three pieces with +, and they run in that order: the cake lesson, the wish for a
// fruit, which points at the kiwi, and a last step at the fruit plate. Jelly thus needs no
// tutorial of its own.
const Plan plan = {
    .music = "PLAY AREA MUSIC.mp3",
    .thrown = "dustbin throw.mp3",
    .lines = {&fruitLine, &meatLine, &cakeLine, &drinkLine},
    .taps = {{{Glasses}, Taps::Takes::FirstReady},
             {{CakePlates, Mustache, Cream, Bow, Ovens, RawCake}},
             {{MeatPlates, RawMeat, GreenSauce, Pineapple, MeatPans}},
             {{Kiwi, Orange, Blueberry, FruitPlate}}},
    .highlights = {Cream, Bow, GreenSauce, Pineapple, Orange, Blueberry},
    .tutorials = {
        {.dish = 501, .steps =
            lesson(RawCake, Ovens, CakePlates, 3, "Customer wants a Cake. Let's get cooking!", 0.8f) +
            wish(Kiwi, 2, "Customer wants a Fruit!", 0.6f) +
            Step{.station = FruitPlate, .bubble = 2, .circle = 0.6f}},
        {.dish = 509, .steps =
            focused(lesson(RawMeat, MeatPans, MeatPlates, 3, "Customer wants a Meat. Let's get cooking!", 0.8f),
                    {{MeatPans, {}, 0.9f}})},
    },
};
}  // namespace fathersday
