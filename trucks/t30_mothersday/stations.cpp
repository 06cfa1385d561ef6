/*
 * Lays out the Mother's Day kitchen as data: four lines of rows, each row with its places, its
 * pictures and the food it handles, and the plan that joins the lines. Food travels by station
 * ids: a source names the cooker it fills, a cooker or machine names the plates it serves, and a
 * topping names both its plates and the layer that must already lie there. Plates gather layers as
 * bits, and their recipes pair each sum of bits with a dish number. The helpers at the top supply
 * the motions and pictures that the rows share.
 */
#include "trucks/t30_mothersday/stations.h"

#include "foundation/effects/motions.h"
#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"

namespace mothersday {
namespace {
namespace item {
// Two rows may share one item. The mixer and the glasses both use mixture, the waffle maker and
// its plates waffleMaker, the bread grill and its plates breadGrill; the meat plates have an item
// of their own. Changing the item of one row therefore parts it from its partner.
constexpr ItemId meatGrill{2}, mixture{3}, pineapple{4}, meatPlate{5}, breadGrill{7}, beef{9}, cream{10},
    strawberry{11}, soup{12}, waffleMaker{13}, cheese{14}, iceCream{15}, soupPan{16};
}

// The %d in these patterns takes a picture number, so part(mixer, 2, 4) stands for
// T30N_Mixture2.png to T30N_Mixture4.png. The mixer's own .picture is number 1, which is why its
// parts begin at 2.
constexpr const char* mixer = "T30N_Mixture%d.png";
constexpr const char* glass = "T30N_Glass%d.png";
constexpr const char* iron = "T30N_WaffleMaker%d.png";
constexpr const char* wafflePlate = "T30N_WafflePlate%d.png";
constexpr const char* pan = "T30N_SoupMaker%d.png";
constexpr const char* grill = "T30N_Grill#_%d.png";
constexpr const char* meatPlate = "T30N_MeatPlate%d.png";
constexpr const char* breadGrill = "T30N_BreadGrill%d.png";
constexpr const char* breadPlate = "T30N_BreadPlate%d.png";
constexpr const char* added = "extra item add_tamber louxin.mp3";
// Shared by the six base pictures of the big grill, which are listed in three groups around the
// fire. They only fit together while all of them use this one position.
constexpr Vec2 bigGrill{583, 305};

// Globals of one file are built from top to bottom, and the lines below read these acts while they
// are being built. The acts must stay above the lines; further down they would be read before they
// exist.
const Act embers = glow(35, 252, 0.25f);
const Act meatSizzles = quiver(0.985f, 0.1f, 0.2f);
const Act breadSizzles = quiver(0.995f, 0.1f, 0.2f);

// The waffle maker snaps shut, and trembles from then on.
const Act snap = then(wobble(0.08f), quiver(0.985f, 0.05f, 0.1f));

// Puts off a motion by the same 0.1 that the waffle maker's shake waits, plus 0.08, the value
// given to the wobble in snap. Picture 4 is shown and picture 5 hidden through this one helper, so
// the two change places at the same moment. Change the numbers here and in .shakes together.
Act whenShut(Motion motion) { return later(0.1f, seq(wait(0.08f), motion)); }

// Both times scale with the cue's seconds, so a faster grill also has faster meat. With 5 seconds
// the drop gets 0.5 and the turn 0.4: the meat lies straight just before it lands.
Motion meatFalls(const Cue& c) { return both(drop(20, 0.1f * c.seconds)(c), turnFrom(-30, 0.08f * c.seconds)); }

// Toss and sizzle are chained in one motion, so the bread starts to tremble only after it has
// landed. The sizzle has to come last, as whatever follows it in the chain would have to wait for
// it.
Motion breadFalls(const Cue& c) {
    return seq(tossed(10, 0.025f * c.seconds, 0.05f * c.seconds, 0.05f * c.seconds)(c), breadSizzles(c));
}

// The vegetables melt into the soup.
Motion melt(const Cue& c) {
    // Shrinking and fading overlap and end together at 0.7 of the cue's seconds: 0.2 + 0.5 for the
    // one, 0.4 + 0.3 for the other. With 10 seconds the vegetables shrink from 2 to 7 and fade
    // from 4 to 7. If you change one track, keep the sums equal.
    return both(seq(wait(0.2f * c.seconds), scaleTo(0.2f, 0.5f * c.seconds)),
                seq(wait(0.4f * c.seconds), fadeOut(0.3f * c.seconds)));
}

// Nothing steams here once it is done.
Part cookingSteam() { return part("CMNSteam.plist", Seen::Working); }

// The three ways onto a plate: of what was cooked, of fruit and beef, and of what is soft.
Part dished(const char* plate, int first, int last, Layer layer, float delay = 0) {
    // The delay holds back the whole group, and each further picture follows 0.04 later. The bread
    // uses the delay to stack its slices, with 0, 0.04 and 0.08 for pictures 3, 9 and 14.
    return food(plate, first, last, layer).late(delay, 0.04f).doing(tossed(40));
}

// Pieces grow out of a point low on the picture, one after the other. For the upper beef of the
// bread, pictures 10 to 13 with 0.02 apart and a delay of 0.1, they start at 0.1, 0.12, 0.14 and
// 0.16.
Part popped(const char* plate, int first, int last, Layer layer, float apart, float delay = 0) {
    return food(plate, first, last, layer).around({0.4f, 0.2f}).late(delay, apart).doing(grow(0.14f));
}

Part dolloped(const char* plate, int first, int last, Layer layer) {
    return food(plate, first, last, layer).late(0, 0.03f).doing(tossed(35, 0.025f));
}
}  // namespace

// The shortest line: no source and no topping, just a mixer that fills every glass at once. The
// glasses are set to hide when empty, and setupDrink() shows them again for the start. They can't
// be thrown away, and their one recipe is the bare drink, dish 508.
const Line drink = {508, {
    Row{.kind = Kind::Machine, .picture = "T30N_Mixture1.png", .places = {{Mixer, {963, -26}, 1, 11, {1009, 94}}},
     .parts = {part(mixer, 2, 4),
               part(mixer, 5, Seen::Working).doing(alternate("T30N_Mixture5.png", "T30N_Mixture5_1.png", 0.07f)),
               part(mixer, 6), part(mixer, 7).around({0.5f, 0.8f}).atWork(sway(-8, 8, 0.13f)), part(mixer, 8)},
     .byCorner = true, .item = item::mixture, .onto = Glasses, .food = {{.adds = mixed}}, .reach = Reach::Every,
     .landing = {pop(0.1f), leap()}, .apart = 0.05f, .shakes = {quiver(1.035f)},
     .working = "mixer run_qv truck.mp3"},
    Row{.kind = Kind::Holder, .picture = "T30N_Glass1.png",
     .places = {{Glasses, {1082, 141}, 1, 9}, {Glasses + 1, {998, 160}, 1, 8}, {Glasses + 2, {1045, 204}, 1, 7}},
     .parts = {part(glass, 2, 3), food(glass, 4, 6, mixed), part(glass, 7, 8)},
     .anchor = {0.3f, 0.35f}, .item = item::mixture, .recipes = {{mixed, 508}}, .throwable = false,
     .hiddenWhenEmpty = true, .served = "pick 4_tamber louxin.mp3"},
}};

// The waffle maker waits for a tap and then serves every plate. Ice cream and strawberries both
// need the baked layer, so a plate without a waffle takes neither. That leaves four possible sums,
// and each has a recipe: with both toppings it is 2 + 4 + 8 = 14, dish 516. A new topping would
// double the recipes needed.
const Line waffle = {.dish = 513, .rows = {
    Row{.kind = Kind::Machine, .picture = "T30N_WaffleMaker1.png",
     .places = {{WaffleMaker, {814, 91}, 1, 5, {785, 73}}},
     .parts = {part(iron, 2, Seen::Raw).around({0.56f, 0.32f}).doing(swell(0, 0, 0.1f)), part(iron, 3, Seen::Cooked),
               part(iron, 4, Seen::Working).doing(hide(), whenShut(show())), part(iron, 5).atWork(whenShut(hide()))},
     .item = item::waffleMaker, .onto = WafflePlates, .food = {{.adds = baked}}, .reach = Reach::Every,
     .landing = {squash()}, .apart = 0.05f, .start = Start::ByTap, .needsRoom = false,
     .fades = {.rawOut = {0.2f, 1}, .cookedIn = {0.2f, 1}}, .shakes = {later(0.1f, snap)},
     .working = "toaster run_davozadar odudo_13.mp3", .adding = added},
    topping({Strawberries, {946, 346}, 1, 3}, "T30N_Strawberry", 13, item::strawberry, WafflePlates,
            {.adds = strawberry, .needs = baked}, added, {0.033f, 0.18f, 15, {2, 10, 13}}, squash()),
    topping({IceCream, {999, 278}, 1, 4}, "T30N_IceCream", 5, item::iceCream, WafflePlates,
            {.adds = iceCream, .needs = baked}, added, {0.05f, 0.18f, 35, {2, 5}}, squash()),
    Row{.kind = Kind::Holder, .picture = "T30N_WafflePlate1.png",
     .places = {{WafflePlates, {864, 163}, 1, 4}, {WafflePlates + 1, {847, 258}, 0.9f, 3},
                {WafflePlates + 2, {822, 340}, 0.8f, 2}},
     .parts = {part(wafflePlate, 2), food(wafflePlate, 4, baked).doing(overshoot(1.25f, 0.12f, 0.12f), jump(20, 0.24f)),
               dolloped(wafflePlate, 5, 5, iceCream),
               food(wafflePlate, 7, baked).doing(overshoot(1.25f, 0.12f, 0.12f), jump(20, 0.24f)),
               popped(wafflePlate, 8, 10, strawberry, 0.05f)},
     .item = item::waffleMaker,
     .recipes = {{baked, 513}, {baked | strawberry, 514}, {baked | iceCream, 515},
                 {baked | strawberry | iceCream, 516}},
     .served = "pick 2_tamber louxin.mp3"},
}, .under = {decor("T30N_WaffleTable.png", {831, 2}, 4)}};

// Soup is cooked like a dish, and goes over the meat like a topping. Pineapple and cheese go together only with it.
const Line meat = {.dish = 501, .rows = {
    source({RawMeat, {658, 185}, 1, 6}, "T30N_MeatRaw", 7, MeatGrills, {0.015f, 0.11f, 25, {2}}),
    source({RawSoup, {265, 40}, 1, 6}, "T30N_SoupRaw", 26, SoupPans, {0.0075f, 0.11f, 25, {2, 3, 5, 7, 16, 26}},
           item::soup),
    Row{.kind = Kind::Cooker, .picture = "T30N_SoupMaker1.png",
     .places = {{SoupPans, {403, 50}, 1, 9, {350, 88}, {}, -8}, {SoupPans + 1, {532, 50}, 1, 8, {482, 88}, {}, -4},
                {SoupPans + 2, {658, 50}, 1, 7, {614, 88}}},
     .parts = {frames("T30N_SoupRawFrm%d.png", 16, 0.05f, Seen::Raw).movedBy({18, 21}),
               frames("T30N_SoupReadyFrm%d.png", 16, 0.05f, Seen::Cooked).movedBy({18, 21}),
               part(pan, 4, 6, Seen::Working).doing(melt, jiggle(1, 0.09f, 3)), part(pan, 10, Seen::Burnt),
               cookingSteam().pinnedAt({70, 60}), smoke("CMNBurn.plist", {70, 60}), part(pan, 11)},
     .item = item::soupPan, .onto = MeatPlates, .food = {{.adds = soup, .needs = steak}}, .landing = {squash()},
     .burns = true, .fades = {.rawOut = {0.1f, 1}, .cookedIn = {0.1f, 0.8f}},
     .working = "soup boil_7_new year party.mp3", .adding = added},
    topping({Pineapple, {726, 261}, 1, 3}, "T30N_Pineapple", 7, item::pineapple, MeatPlates,
            {.adds = pineapple, .needs = steak}, added, {0.05f, 0.18f, 35, {2}}, squash()),
    topping({Cheese, {724, 341}, 1, 2}, "T30N_Cheese", 5, item::cheese, MeatPlates, {.adds = cheese, .needs = steak},
            added, {0.033f, 0.18f, 15, {2}}, squash()),
    Row{.kind = Kind::Cooker, .picture = "T30N_Grill#.png",
     .places = {{MeatGrills, {551, 281}, 1, 10, {514, 280}}, {MeatGrills + 1, {618, 315}, 1, 9, {650, 320}},
                {MeatGrills + 2, {566, 341}, 1, 8, {545, 354}}},
     .parts = {part(grill, 2, Seen::Raw).doing(meatFalls, meatSizzles), part(grill, 3, Seen::Cooked).doing(meatSizzles),
               part(grill, 4, Seen::Burnt), cookingSteam().centred().scaled(0.7f),
               smoke("CMNBurn.plist", {}, 0.7f).centred()},
     .item = item::meatGrill, .onto = MeatPlates, .food = {{.adds = steak}}, .landing = {squash()}, .burns = true,
     .fades = {.rawOut = {0.1f, 1}, .cookedIn = {0.1f, 0.8f}}, .working = "bbq fire_truck 13.mp3", .adding = added},
    Row{.kind = Kind::Holder, .picture = "T30N_MeatPlate1.png",
     .places = {{MeatPlates, {490, 174}, 1, 8}, {MeatPlates + 1, {427, 250}, 0.9f, 7},
                {MeatPlates + 2, {436, 338}, 0.8f, 6}},
     .parts = {dolloped(meatPlate, 3, 4, cheese), popped(meatPlate, 5, 5, pineapple, 0),
               popped(meatPlate, 7, 7, pineapple, 0, 0.05f), dished(meatPlate, 8, 8, soup),
               dished(meatPlate, 10, 11, steak)},
     .item = item::meatPlate,
     .recipes = {{steak, 501}, {steak | soup, 502}, {steak | soup | cheese, 503}, {steak | soup | pineapple, 504},
                 {steak | cheese, 505}, {steak | pineapple, 506}, {steak | soup | pineapple | cheese, 507}},
     .served = "pick 3_tamber louxin.mp3"},
}, .under = {decor("T30N_MeatTabel.png", {454, -16}, 3), decor("T30N_GrillBase%d.png", 1, 3, bigGrill, 7),
             decor("T30N_GrillBase4.png", bigGrill, 7).doing(embers),
             part("RE_T30BigGrillFire.plist").on("T30N_GrillBase4.png").centred(),
             decor("T30N_GrillBase%d.png", 5, 6, bigGrill, 7)}};

// One grill toasts for all three plates at once. Cream and beef need the toast layer, so the four
// recipes cover whatever a plate can hold; toast, beef and cream together make 256 + 512 + 1024 =
// 1792, dish 512. The plate lists its parts from the bottom of the stack to the top: slice, beef,
// slice, beef, slice, cream.
const Line bread = {509, {
    source({RawBread, {100, 47}, 1, 5}, "T30N_BreadRaw", 7, BreadGrill, {0.015f, 0.11f, 25, {4}}),
    topping({Cream, {198, 336}, 1, 5}, "T30N_Cream", 3, item::cream, BreadPlates, {.adds = cream, .needs = toast},
            "cream add_tamber louxin.mp3", {0.05f, 0.18f, 35}, squash()),
    topping({Beef, {140, 256}, 1, 5}, "T30N_Beef", 10, item::beef, BreadPlates, {.adds = beef, .needs = toast}, added,
            {0.033f, 0.18f, 15, {2}}, squash()),
    Row{.kind = Kind::Cooker, .picture = "T30N_BreadGrill1.png", .places = {{BreadGrill, {108, 149}, 1, 2, {47, 170}}},
     .parts = {part(breadGrill, 2).doing(embers), part("RE_T30SmallGrillFire.plist").pinnedAt({86, 45}),
               part(breadGrill, 3), part(breadGrill, 4, Seen::Raw).doing(breadFalls),
               part(breadGrill, 5, Seen::Cooked).doing(breadSizzles), part(breadGrill, 6, Seen::Burnt),
               cookingSteam().pinnedAt({86, 45}), smoke("CMNBurn.plist", {86, 45})},
     .item = item::breadGrill, .onto = BreadPlates, .food = {{.adds = toast}}, .reach = Reach::Every,
     .landing = {squash()}, .burns = true, .fades = {.rawOut = {0.8f, 0.9f}, .cookedIn = {0.1f, 0.8f}},
     .working = "bbq_patricks day.mp3", .adding = added},
    Row{.kind = Kind::Holder, .picture = "T30N_BreadPlate1.png",
     .places = {{BreadPlates, {263, 176}, 1, 8}, {BreadPlates + 1, {281, 273}, 0.9f, 7},
                {BreadPlates + 2, {318, 348}, 0.8f, 6}},
     .parts = {dished(breadPlate, 3, 3, toast), popped(breadPlate, 4, 8, beef, 0.02f),
               dished(breadPlate, 9, 9, toast, 0.04f), popped(breadPlate, 10, 13, beef, 0.02f, 0.1f),
               dished(breadPlate, 14, 14, toast, 0.08f), dolloped(breadPlate, 15, 16, cream)},
     .item = item::breadGrill,
     .recipes = {{toast, 509}, {toast | cream, 510}, {toast | beef, 511}, {toast | beef | cream, 512}},
     .served = "pick 1_tamber louxin.mp3"},
}};

// Holds pointers to the four lines, which live as long as the program, so they are never copied
// here. A tap group names a row by its first id alone: Glasses also covers Glasses + 1 and Glasses
// + 2. The mixer is in no group, while the waffle maker, which starts by tap, has to be in one.
// Each tutorial is tied to the plain dish of its line, and the one for meat goes on to the drink.
const Plan plan = {
    .music = "christmas playarea music_qv.mp3",
    .lines = {&drink, &waffle, &meat, &bread},
    .taps = {{{Glasses}, Taps::Takes::FirstReady},
             {{RawBread, Beef, Cream, BreadGrill, BreadPlates}},
             {{RawMeat, MeatGrills, RawSoup, Pineapple, Cheese, SoupPans, MeatPlates}},
             {{WaffleMaker, WafflePlates, IceCream, Strawberries}}},
    .highlights = {Strawberries, IceCream, RawSoup, SoupPans, Pineapple, Cheese, Beef, Cream},
    .tutorials = {
        {.dish = 501, .steps =
            wideAtFire(lesson(RawMeat, MeatGrills, MeatPlates, 1, "Customer wants a Meat. Let's get cooking!", 0.8f)) +
            wish(Glasses, 3, "Customer wants a Drink!", 0.8f)},
        {.dish = 509, .steps = wideAtFire(lesson(RawBread, BreadGrill, BreadPlates, 0,
                                                 "Customer wants a Grilled Bread Fish. Let's get cooking!", 0.8f))},
        {.dish = 513, .steps = wideAtFire(machineLesson(WaffleMaker, WaffleMaker, WafflePlates, 2,
                                                        "Customer wants a Waffle. Let's get cooking!", 0.8f))},
    },
};
}  // namespace mothersday
