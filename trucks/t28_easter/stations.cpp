/*
 * Describes the Easter kitchen's cake, carrot, coffee and fish lines as data and joins them in one
 * plan. In a line, a machine or cooker makes a food layer and names the row of plates or cups it
 * goes onto; toppings add layers once the layer they need is there, and the recipes turn a set of
 * layers into a dish number. The helpers before the lines build the motions, many of them from the
 * cue's cooking time, so that they still fit after an upgrade shortens it. Rows refer to each
 * other by station id.
 */
#include "trucks/t28_easter/stations.h"

#include "engine/node.h"
#include "engine/random.h"
#include "foundation/effects/motions.h"
#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"

namespace easter {
namespace {
namespace item {
// These numbers are the item ids of the table in config.cpp and must change with it: cooker{5} is
// the "Cooker" there. A holder may carry its machine's item: the cake plates use oven, whose entry
// has the places 1, 2, 3, while the Cake Plate entry has none.
constexpr ItemId fishPlate{0}, fishGrill{1}, coffeeMaker{3}, carrotGrill{4}, cooker{5}, oven{7}, cabbage{10},
    chocolate{11}, marshmallow{12}, egg{13}, meat{14}, cream{15};
}

// The %d takes the number of the part: part(oven, 2) means T28N_Oven2.png. The same holds for the
// patterns below.
constexpr const char* oven = "T28N_Oven%d.png";
constexpr const char* cakePlate = "T28N_CakePlate%d.png";
constexpr const char* carrotGrill = "T28N_CarrotGrill%d.png";
constexpr const char* carrotPlate = "T28N_CarrotPlate%d.png";
constexpr const char* cup = "T28N_CoffeeCup%d.png";
constexpr const char* fishGrill = "T28N_FishGrill%d.png";
constexpr const char* fishPlate = "T28N_FishPlate%d.png";
constexpr const char* cooker = "T28N_Cooker%d.png";
constexpr const char* ovenDoor = "oven door_patricks day.mp3";
constexpr const char* addItem = "extra item add_tamber louxin.mp3";
constexpr const char* addCream = "cream add_tamber louxin.mp3";
constexpr float putIn = 0.05f;  // of the cooking time
// Used both by jugPours and as the place of the jug's front picture in the coffee line. The two
// pictures cover each other only while they share this point.
constexpr Vec2 pouringFrom{1046, 74};

// Grows from nothing while rising 40, then settles to its place and true size, in 0.14 + 0.14 =
// 0.28 seconds whatever the cooking time. It must stay above the lines: objects in one file are
// initialised in order of definition, and cake takes this one while it is being built.
const Motion creamLands = seq(sized(0, 0), both(moveTo({0, 40}, 0.14f), scaleTo(1.1f, 0.06f)),
                              both(moveTo({}, 0.14f), scaleTo(1, 0.1f)));

// The raw cake pops up during the putIn share and quivers after that. The cooked picture has the
// same quiver, delayed by the same share, so change both together.
Motion cakeRises(const Cue& c) { return seq(pop(putIn * c.seconds)(c), quiver(0.992f)(c)); }

// From this place, size and angle onto the grill.
Act laidOn(Vec2 from, float scale, float degrees) {
    // The slide lasts a share of the cooking time, which is known only from the cue: at 7 seconds
    // it takes 0.35. The place, size and angle are captured by value because the act outlives this
    // call.
    return [=](const Cue& c) { return slidIn(from, degrees, putIn * c.seconds, scale)(c); };
}

// Raw and cooked carrots share this act, so the movement stays alike while one picture fades into
// the other. The delay equals the slide of laidOn; a shorter one would shake the carrots before
// they lie on the grill.
const Act carrotsSizzle = later(putIn, quiver(0.99f));
// Works as for the carrots, with the pace given as a range.
const Act fishSizzles = later(putIn, quiver(0.99f, 0.1f, 0.2f));

// Each of the four turns draws its own time as the motion is built, and forever then repeats those
// same times, so a round lasts between 0.2 and 0.32 seconds. Ending at 0 degrees lets the next
// round join without a jump.
Motion lidRattles(const Cue&) {
    const auto turn = [](float degrees) { return rotateTo(degrees, randomBetween(0.05f, 0.08f)); };
    return forever(seq(turn(-8), turn(0), turn(8), turn(0)));
}

// Picture 1 is the row's own, so the bowls start at picture 2: index 0 gives picture 2 with 1 as
// the second number, index 2 gives picture 4 with 3.
Part riceBowl(int index) {
    return stocked("T28N_RiceStorage%d.png", index + 2, index + 1, 0.03f).doing(tossed(45, 0.03f));
}

// The steps take 1 + 1 + 7 + 1 = 10 beats, which is the whole cooking time. At 6 seconds a beat is
// 0.6: the jug swings over for 0.6, waits 0.6, tips from -60 to -70 degrees for 4.2 and swings
// home for 0.6. Going back to c.at at 0 degrees leaves it ready for the next cup.
Motion jugPours(const Cue& c) {
    const float beat = 0.1f * c.seconds;
    return seq(swingTo(pouringFrom, -60, beat), wait(beat), rotateTo(-70, 7 * beat), swingTo(c.at, 0, beat));
}

// The front of the jug lies over the stream, corner on corner with the jug.
Motion frontFollows(const Cue& c) {
    const float beat = 0.1f * c.seconds;
    // Keeps step with jugPours and must change with it. The front stays hidden for the first beat,
    // while the jug swings over, but is already turned to -60 so that it fits when shown. It then
    // waits and tips for the same 1 + 7 beats and hides after beat 9, just as the jug starts back.
    return seq(hide(), byItsCorner(), rotateTo(-60, 0), wait(beat), show(), wait(beat), rotateTo(-70, 7 * beat),
               hide());
}

Motion coffeeRises(const Cue& c) { return seq(place({0, -40}), wait(0.2f * c.seconds), moveTo({}, 0.7f * c.seconds)); }

// The cup row calls this twice, with marshmallows after each call: drink pictures 13 and 14 come
// after marshmallows 5 to 12 and before 15 and 16. Merging the calls would lose that order.
Part poured(int first, int last) {
    return food(cup, first, last, drink).around({0.48f, 0.24f}).doing(bounce(0.12f, 1.25f, 0));
}

// delay is when the first picture falls, and each next one follows 0.02 seconds later. Pictures 5
// to 12 start at 0.02 and end at 0.16, which is why the second group, 15 and 16, is given 0.18: it
// carries on the same row of drops.
Part sprinkled(int first, int last, float delay) {
    // The height is drawn when the act is called, between 25 and 40, while the fall lasts 0.14
    // seconds from any height, so higher pieces fall faster.
    const auto fall = [](const Cue& c) { return drop(randomBetween(25, 40), 0.14f)(c); };
    return food(cup, first, last, marshmallows).late(delay, 0.02f).doing(fall);
}
}  // namespace

// Glows between dim and full brightness at a pace drawn from least to most when the act is called,
// so flames started by separate calls need not flicker in step. Unlike the helpers above it stands
// outside the unnamed namespace, so other files can link to it.
Act flames(int dim, float least, float most) {
    return [=](const Cue& c) { return glow(dim, 255, randomBetween(least, most))(c); };
}

// The oven starts by a tap and its cake goes to the plates: baked alone is dish 512, and cream,
// which needs baked, makes it 513. Oven picture 5 appears at putIn, at the moment picture 6
// disappears and the door sounds, so these three delays belong together. The plates take the ids
// CakePlates to CakePlates + 2, which other rows must leave free. On a plate, cream picture 3
// lands first and pictures 5 to 8 follow at 0.05, 0.1, 0.15 and 0.2 seconds.
const Line cake = {.dish = 512, .rows = {
    Row{.kind = Kind::Machine, .picture = "T28N_Oven1.png", .places = {{Oven, {915, 53}, 1, 2, {852, 72}}},
     .parts = {part(oven, 2, Seen::Raw).around({0.5f, 0.2f}).doing(cakeRises),
               part(oven, 3, Seen::Cooked).around({0.5f, 0.2f}).doing(later(putIn, quiver(0.992f))),
               steam("CMNSteam.plist", {108, 45}, 0.7f),
               part("T28N_OvenEffect.png", Seen::Shut).doing(faded(0), later(putIn, flames(80, 0.2f, 0.3f))),
               part(oven, 4),
               part(oven, 5, Seen::Shut).doing(hide(), later(putIn, show()), sounding(ovenDoor, putIn)),
               part(oven, 6).atWork(later(putIn, hide()))},
     .item = item::oven, .onto = CakePlates, .food = {{.adds = baked}}, .reach = Reach::Every, .landing = {squash()},
     .apart = 0.05f, .start = Start::ByTap, .needsRoom = false, .working = "oven run_patricks day.mp3",
     .ending = ovenDoor},
    Row{.kind = Kind::Holder, .picture = "T28N_CakePlate1.png",
     .places = {{CakePlates, {874, 167}, 1, 9}, {CakePlates + 1, {841, 261}, 0.9f, 8},
                {CakePlates + 2, {812, 344}, 0.8f, 7}},
     .parts = {food(cakePlate, 2, baked).doing(bounce(0.12f, 1.25f, 20)), food(cakePlate, 3, cream).doing(creamLands),
               food(cakePlate, 5, 8, cream).late(0.05f, 0.05f).doing(creamLands)},
     .item = item::oven, .recipes = {{baked, 512}, {baked | cream, 513}}, .emptied = "cake pick_christmas truck.mp3"},
    topping({Cream, {729, 33}, 1, 2}, "T28N_Cream", 9, item::cream, CakePlates, {.adds = cream, .needs = baked},
            addCream, {0.033f, 0.18f, 35, {3, 8, 9}}, squash()),
}, .over = {decor("T28N_OvenUp%d.png", 1, 3, {915, 53}, 10)}};

// Carrots are no dish until they have one topping, and they take no second.
const Line carrot = {510, {
    Row{.kind = Kind::Machine, .picture = "T28N_CarrotGrill1.png",
     .places = {{CarrotGrill, {153, 2}, 1, 10, {213, 84}}},
     .parts = {part(carrotGrill, 2, 3), part(carrotFlames).doing(flames(35, 0.05f, 0.08f)), part(carrotGrill, 5),
               part(carrotGrill, 7, Seen::Raw).around({0.5f, 0.65f}).doing(laidOn({20, 20}, 1.2f, 30), carrotsSizzle),
               part(carrotGrill, 8, Seen::Cooked).around({0.5f, 0.65f}).doing(carrotsSizzle),
               steam("CMNSteam.plist", {85, 145}, 0.9f),
               part("RE_T17GrillFire.plist", Seen::Working).pinnedAt({85, 170}).doing(emitsFrom(putIn))},
     .item = item::carrotGrill, .onto = CarrotPlates, .food = {{.adds = carrots}}, .reach = Reach::Every,
     .landing = {squash()}, .apart = 0.05f, .start = Start::ByTap, .needsRoom = false, .halfTimeToLearn = true,
     .fades = {.rawOut = {0.8f, 1}, .cookedIn = {0, 0.8f}}, .working = "bbq fire_truck 13.mp3"},
    Row{.kind = Kind::Holder, .picture = "T28N_CarrotPlate1.png",
     .places = {{CarrotPlates, {227, 191}, 1, 9}, {CarrotPlates + 1, {261, 269}, 0.9f, 8},
                {CarrotPlates + 2, {291, 339}, 0.8f, 7}},
     .parts = {food(carrotPlate, 2, carrots).doing(drop(70, 0.1f)),
               food(carrotPlate, 3, chocolate).doing(bounce(0.12f, 1.25f, 15)),
               food(carrotPlate, 4, 5, meat).late(0, 0.01f).doing(bounce(0.12f, 1.25f, 15)),
               food(carrotPlate, 6, carrots).doing(drop(70, 0.1f)), part(carrotPlate, 7)},
     .item = item::carrotGrill, .recipes = {{carrots | chocolate, 510}, {carrots | meat, 511}},
     .emptied = "pick 6_tamber louxin.mp3"},
    topping({Meat, {168, 307}, 1, 6}, "T28N_Meat", 4, item::meat, CarrotPlates,
            {.adds = meat, .needs = carrots, .without = chocolate}, addCream, {0.033f, 0.18f, 40, {2}}, squash()),
    topping({Chocolate, {109, 188}, 1, 6}, "T28N_Chocolate", 7, item::chocolate, CarrotPlates,
            {.adds = chocolate, .needs = carrots, .without = meat}, addCream, {0.018f, 0.18f, 40}, squash()),
}};

// The coffee maker has no start by tap, unlike the oven, the carrot grill and the rice cooker.
// While it works, the jug, its front and the rising coffee run on the same tenths of the cooking
// time, and the sound's 0.15 to 0.9 lies within the jug's stay over the cup, from 0.1 to 0.9. The
// coffee is at z 3 and picture 3 of the cup at z 4, so the coffee rises behind it. Drink alone is
// dish 508; marshmallows need drink and make it 509.
const Line coffee = {.dish = 508, .rows = {
    Row{.kind = Kind::Machine, .picture = "T28N_CoffeeMaker1.png",
     .places = {{CoffeeMaker, {1083, 44}, 1, 11, {1115, 160}}},
     .parts = {part("T28N_CoffeeMaker%d.png", 2, 3),
               part("T28N_CoffeeMakerUp.png", Seen::Working).inKitchen(pouringFrom, 14).doing(frontFollows),
               part(pourCup).inKitchen({1025, 35}, 11).around({}),
               part("T28N_CoffeeActionCup2.png", Seen::Working).on(pourCup).atZ(3).doing(coffeeRises),
               part("T28N_CoffeeActionCup3.png").on(pourCup).atZ(4)},
     .byCorner = true, .item = item::coffeeMaker, .onto = Cups, .food = {{.adds = drink}}, .reach = Reach::Every,
     .landing = {squash()}, .shakes = {jugPours, sounding("tea pour_tea party_3.mp3", 0.15f, 0.9f)}},
    Row{.kind = Kind::Holder, .picture = "T28N_CoffeeCup1.png",
     .places = {{Cups, {1000, 156}, 1, 9}, {Cups + 1, {1041, 224}, 0.95f, 8}, {Cups + 2, {957, 243}, 0.95f, 7}},
     .parts = {poured(2, 4), sprinkled(5, 12, 0.02f), poured(13, 14), sprinkled(15, 16, 0.18f)},
     .anchor = {0.5f, 0.3f}, .item = item::coffeeMaker, .recipes = {{drink, 508}, {drink | marshmallows, 509}},
     .emptied = "coffee cup pick_christmas truck.mp3"},
    topping({Marshmallows, {961, 339}, 1, 6}, "T28N_Marshmello", 23, item::marshmallow, Cups,
            {.adds = marshmallows, .needs = drink}, addItem, {0.01f, 0.18f, 25, {2, 3, 19}}, squash()),
}, .under = {decor("T28N_CoffeeJugStand.png", {1092, 34}, 10)}};

// Fish with nothing but egg is no dish yet.
const Line fish = {501, {
    Row{.kind = Kind::Cooker, .picture = "T28N_FishGrill1.png",
     .places = {{FishGrills, {399, 167}, 1, 9, {332, 180}}, {FishGrills + 1, {417, 252}, 0.9f, 8, {353, 258, 0.9f}},
                {FishGrills + 2, {432, 329}, 0.8f, 7, {377, 335, 0.8f}}},
     .parts = {part(fishGrill, 2), part(fishFlames).doing(flames(60, 0.2f, 0.3f)),
               part("RE_T22GrillFire.plist").pinnedAt({80, 45}), part(fishGrill, 4),
               part(fishGrill, 5, Seen::Raw).doing(laidOn({-50, 60}, 1, -70), fishSizzles),
               part(fishGrill, 6, Seen::Cooked).doing(fishSizzles), part(fishGrill, 7, Seen::Burnt),
               steam("CMNSteam.plist", {80, 50}, 0.9f), smoke("CMNBurn.plist", {80, 50}, 0.9f),
               part("RE_T17GrillFire.plist", Seen::Working).pinnedAt({82, 43}).doing(emitsFrom(putIn))},
     .item = item::fishGrill, .onto = FishPlates, .food = {{.adds = grilled}}, .landing = {squash()}, .burns = true,
     .halfTimeToLearn = true, .fades = {.rawOut = {0.7f, 0.9f}, .cookedIn = {0.2f, 0.7f}, .cookedOut = {0.75f, 1}},
     .working = "bbq_patricks day.mp3", .adding = addItem},
    Row{.kind = Kind::Holder, .picture = "T28N_FishPlate1.png",
     .places = {{FishPlates, {566, 156}, 1, 9}, {FishPlates + 1, {568, 256}, 0.9f, 8},
                {FishPlates + 2, {570, 345}, 0.8f, 7}},
     .parts = {food(fishPlate, 2, cabbage).around({0.4f, 0.2f}).doing(grow(0.14f)),
               food(fishPlate, 4, 7, grilled).late(0, 0.04f).doing(tossed(40)),
               food(fishPlate, 8, egg).doing(tossed(35, 0.025f)),
               food(fishPlate, 9, rice).around({0.2f, 0.38f}).late(0.06f).doing(tossed(15, 0.06f)),
               part(fishPlate, 10)},
     .item = item::fishPlate,
     .recipes = {{grilled, 501}, {grilled | rice, 502}, {grilled | cabbage, 503}, {grilled | cabbage | rice, 504},
                 {grilled | egg | rice, 505}, {grilled | egg | cabbage, 506}, {grilled | egg | cabbage | rice, 507}},
     .emptied = "pick 2_tamber louxin.mp3"},
    source({RawFish, {386, 42}, 1, 10}, "T28N_FishRaw", 4, FishGrills, {0.05f, 0.18f, 35}),
    topping({Egg, {686, 343}, 1, 9}, "T28N_Egg", 6, item::egg, FishPlates, {.adds = egg, .needs = grilled}, addItem,
            {0.05f, 0.18f, 35, {5, 6}}, squash()),
    topping({Cabbage, {704, 269}, 1, 9}, "T28N_Cabbage", 6, item::cabbage, FishPlates,
            {.adds = cabbage, .needs = grilled}, addItem, {0.033f, 0.18f, 15, {4}}, squash()),
    Row{.kind = Kind::Topping, .picture = "T28N_RiceStorage1.png", .places = {{Rice, {724, 175}, 1, 9}},
     .parts = {riceBowl(0), riceBowl(1), riceBowl(2)},
     .item = item::cooker, .onto = FishPlates, .food = {{.adds = rice, .needs = grilled}}, .landing = {squash()},
     .stock = Stock::Delivered, .hop = {0.033f, 0.18f, 35}, .adding = addItem},
    Row{.kind = Kind::Machine, .picture = "T28N_Cooker1.png", .places = {{RiceCooker, {566, -81}, 1, 10, {518, 71}}},
     .parts = {part(cooker, 2, 4, Seen::Working), part(cooker, 5, Seen::Cooked).doing(grow(0.1f)),
               part(cooker, 6, Seen::Working), part(cooker, 7),
               part(cooker, 8, Seen::Working).around({0.5f, 0.8f}).doing(lidRattles)},
     .anchor = {0.5f, 0}, .item = item::cooker, .onto = Rice, .landing = {squash()}, .start = Start::ByTap,
     .needsRoom = false, .shakes = {quiver(1.035f)}, .working = "soup boil_coconut truck.mp3"},
}};

// Holds pointers to the lines, which live as long as the program does, so no copies are needed.
// The tap groups follow the lines and name each row by its first id; CoffeeMaker is left out, as
// it isn't started by a tap. The tutorial teaches the fish from raw to plate and then asks for a
// coffee: dishes 501 and 508 are the two that config.cpp unlocks at level 1, so no later item is
// needed.
const Plan plan = {
    .music = "christmas playarea music_qv.mp3",
    .lines = {&cake, &carrot, &coffee, &fish},
    .taps = {{{Cups, Marshmallows}},
             {{CarrotPlates, Chocolate, Meat, CarrotGrill}},
             {{FishPlates, RawFish, FishGrills, Rice, RiceCooker, Cabbage, Egg}},
             {{CakePlates, Oven, Cream}}},
    .highlights = {Marshmallows, Chocolate, Meat, CarrotGrill, Cream, Oven, Egg, Cabbage, RiceCooker},
    .tutorials = {
        {.dish = 501,
         .steps = lesson(RawFish, FishGrills, FishPlates, 2, "Customer wants a Fish. Let's get cooking!", 0.7f) +
                  wish(Cups, 3, "Customer wants a Coffee!", 0.7f)},
    },
};
}  // namespace easter
