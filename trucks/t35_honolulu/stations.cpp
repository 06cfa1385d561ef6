/*
 * Lays out the four cooking lines of the Honolulu kitchen as data and joins them into one plan.
 * The helpers at the top build parts and motions; most motions are timed as shares of c.seconds,
 * so they keep their rhythm when an upgrade shortens the cooking. In a line, machines and cookers
 * pass food through .onto to a holder, toppings add layers to it, and the holder's recipes turn
 * the collected layers into a dish id. The plan then adds taps, highlights and tutorials, which
 * refer to rows by their ids.
 */
#include "trucks/t35_honolulu/stations.h"

#include "foundation/effects/motions.h"
#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"

namespace honolulu {
namespace {
namespace item {
// These must equal the item ids in config.cpp, where a row's cooking times and number of places
// are listed.
constexpr ItemId griller{0}, juicer{1}, noodlePan{2}, cooker{5}, musubiPan{7}, egg{10}, pineapple{11}, broccoli{12},
    sausage{13}, noodlePlate{14}, chickenPlate{15};
}

// Some of these names also exist in item, where they are ids. Here they are pictures, so the rows
// below need the item:: prefix for the ids.
constexpr const char* noodlePlate = "T35_ND_Plate%d.png";
constexpr const char* grillerBody = "T35_CK_GrillerPart1.png";
constexpr const char* chickenPlate = "T35_CK_Plate%d.png";
constexpr const char* cooker = "T35_CK_Cooker%d.png";
constexpr const char* rawMusubi = "T35_Musubi_Pan3.png";
constexpr const char* musubiPlate = "T35_Musubi_Plate%d.png";
constexpr const char* juicer = "T35_PJ_Machine_%d.png";
// Shared by the griller's body and its lock covers, so that they stay on top of each other.
constexpr Vec2 griller{977, 222};

// Rows differ in the step and the stay list; the other two values are common to all of them.
Hop hopping(float step, std::vector<int> stay = {}) { return {step, 0.11f, 25, std::move(stay)}; }

// The turn is relative but the move goes to a fixed point. With 0 seconds it sets a starting pose,
// which a second call with the opposite angle undoes.
Motion turnedBy(float degrees, Vec2 to, float seconds) { return both(rotateBy(degrees, seconds), moveTo(to, seconds)); }

// Each bubble has a size and a pace of its own.
void addBubbles(std::vector<Part>& parts, const std::vector<Vec2>& spots, Seen seen, Act cooking, Act afterwards) {
    for (int i = 0; const Vec2 at : spots) {
        // Since 3 and 7 share no factor with 10, ten spots get each size and each pace from 0 to 9
        // once, in different orders. The fifth bubble, i = 4, has size 2 and pace 8, hence a scale
        // of 0.388 and a frame time of 0.12. An eleventh spot would repeat the first.
        const auto size = static_cast<float>(i * 3 % 10), pace = static_cast<float>(i * 7 % 10);
        parts.push_back(frames("CmnFryBubble%d.png", 15, 0.04f + 0.01f * pace, seen).movedBy(at)
                            .scaled(0.3f + 0.044f * size).doing(afterwards).atWork(cooking));
        ++i;
    }
}

// The dry noodles fall in one by one and sink.
Motion noodleFalls(const Cue& c, Vec2 from, float turn) {
    const float t = c.seconds;
    // Each noodle waits 0.005 of the time longer than the one before, and the twelfth, turn 11,
    // waits 0.055. That is also when all of them start to sink, so more noodles need a longer
    // second wait. With 7 seconds the sinking runs from 0.385 to 1.435 and the fading ends at
    // 2.835.
    return both(seq(hide(), place(from), wait(0.005f * t * turn), show(), moveTo({0, 15}, 0.02f * t)),
                seq(wait(0.055f * t), both(moveTo({0, 5}, 0.15f * t), scaleTo(0.5f, 0.15f * t)), fadeOut(0.2f * t)));
}

// The broth and its bubbles are there twice: while they boil, and to fade when the noodles burn.
std::vector<Part> noodlePan() {
    const auto water = [](const char* name, Seen seen) { return frames(name, 0, 10, 0.05f, seen).movedBy({38, 43}); };
    std::vector<Part> parts = {
        part("T35_ND_NoodleBurn.png", Seen::Burnt), water("T35_ND_WaterRawAnim%d.png", Seen::Raw).atZ(0),
        water("T35_ND_WaterReadyAnim%d.png", Seen::Working).atZ(0).doing(then(faded(0), fading(255, 0.25f, 1))),
        water("T35_ND_WaterReadyAnim%d.png", Seen::Cooked).atZ(0).atWork(hide()),
        part("T35_ND_WaterBurn.png", Seen::Burnt).atZ(0),
        part("T35_ND_NoodleReady.png", Seen::Cooked).atZ(0).atWork(jiggle(2, 0.5f))};

    constexpr Vec2 above[] = {{13, 42}, {0, 34}, {9, 31}, {31, 52}, {14, 37}, {30, 46},
                              {-35, 37}, {-8, 37}, {-20, 29}, {-47, 41}, {-30, 34}, {-38, 41}};
    // The act outlives this function, so it must hold a copy of the table, which [=] gives it.
    // c.number counts from 0, and the twelve pictures need twelve starting points.
    const auto falls = [=](const Cue& c) { return noodleFalls(c, above[c.number], static_cast<float>(c.number)); };
    parts.push_back(part("T35_ND_NoodleRaw%d.png", 1, 12, Seen::Working).around({0.5f, 0.3f}).doing(falls));

    constexpr Colour clear{201, 255, 255}, broth{255, 182, 126};
    const std::vector<Vec2> spots = {{56, 86}, {76, 96}, {96, 93}, {104, 76}, {91, 57},
                                     {70, 58}, {59, 66}, {76, 75}, {91, 68}, {111, 91}};
    const Act clouds = later(0.4f, [=](const Cue& c) { return tintTo(broth, 0.1f * c.seconds); });
    // The two sets share their spots and hide at opposite times: the first after cooking, the
    // second during it. Otherwise each bubble would be drawn twice.
    addBubbles(parts, spots, Seen::Working, then(tintTo(clear, 0), clouds), hide());
    addBubbles(parts, spots, Seen::Cooked, hide(), tintTo(broth, 0));

    parts.push_back(steam("CMNSteam.plist", {}, 0.9f).centred({0, -5}).doing(emitting(2), later(1, emitting(1))));
    parts.push_back(smoke("CMNBurn.plist", {}, 0.9f).centred({0, -5}));
    parts.push_back(part("T35_ND_Pan2.png"));
    return parts;
}

// The chicken goes up raw and comes down brown.
Motion rawSide(const Cue& c) {
    const float beat = 0.05f * c.seconds;
    // The angles cancel out, so the chicken lands level. It leaves the grill at 0.5 of the time
    // and is at the top at 0.55, where the row's fades swap the raw picture for the brown one.
    // With 7 seconds that is 3.5 and 3.85.
    return both(seq(turnedBy(-60, c.at + Vec2{0, 100}, 0), turnedBy(60, c.at, beat), sizzle(0.04f)(c)),
                seq(wait(0.5f * c.seconds), turnedBy(90, c.at + Vec2{0, 110}, beat)));
}

Motion brownSide(const Cue& c) {
    // Picks up at the height where rawSide ends and lands at 0.6 of the time. The wait of 0.55 has
    // to match rawSide and both fades in the row, or the chicken would vanish or show twice in the
    // air.
    return seq(turnedBy(-90, c.at + Vec2{0, 110}, 0), wait(0.55f * c.seconds), turnedBy(90, c.at, 0.05f * c.seconds));
}

// Both ember effects share this placement on the griller's body; they differ in their file alone.
Part embers(const char* file) {
    return part(file).on(grillerBody).pinnedAt({127, 177}).atZ(2)
        .doing(emittingWithin({40, 100}), skewTo(-10, 0, 0), rotateTo(-8, 0));
}

// A plate has room for two of the three extras: this one fits as long as one of the others is missing.
std::vector<Food> besideOneOf(Layers extra, Layers one, Layers other) {
    // Two entries express "not both". Rice on chicken with egg, 1 + 4, fails the entry without egg
    // but passes the one without pineapple, giving 7, which is dish 509. On chicken with egg and
    // pineapple, 13, both entries fail. Needing chicken keeps extras off an empty plate.
    return {{.adds = extra, .needs = chicken, .without = one}, {.adds = extra, .needs = chicken, .without = other}};
}

Row forChicken(Place place, const char* name, int last, ItemId item, std::vector<Food> fits, int stays) {
    // topping() takes a single food, so it gets an empty one here and the whole list is put in its
    // place afterwards.
    Row bowl = topping(std::move(place), name, last, item, ChickenPlates, {}, "extra item add.mp3",
                       hopping(0.025f, {stays}), squash());
    bowl.food = std::move(fits);
    return bowl;
}

Part riceBowl(int number) { return stocked("T35_CK_RiceStorage%d.png", number, number, 0.03f).doing(bounce(0.1f)); }

Part inCooker(const char* name, Seen seen) { return frames(name, 0, 10, 0.05f, seen).movedBy({39, 132}); }

Motion foams(const Cue& c) {
    const float t = c.seconds;
    // The shares 0.2, 0.5, 0.2 and 0.1 add up to the whole cooking time. With 5 seconds the foam
    // starts to show at 1, is full at 3.5 and is gone at 5.
    return seq(faded(0), sized(0.6f, 0.6f), wait(0.2f * t), both(fadeIn(0.5f * t), scaleTo(1.05f, 0.5f * t)),
               wait(0.2f * t), fadeOut(0.1f * t));
}

Motion lidSwings(const Cue& c) {
    const float beat = 0.05f * c.seconds;
    // The lid starts open, shuts in the first 0.05 of the time and opens in the last 0.05, with
    // the sound just before it moves. The wait of 0.9 fills the rest, so a longer beat needs a
    // shorter wait.
    return seq(turnedBy(60, {85, 50}, 0), turnedBy(-60, {}, beat), wait(0.9f * c.seconds),
               heard("prawn release_7_new year party.mp3"), turnedBy(60, {85, 50}, beat));
}

Motion panTosses(const Cue& c) {
    const float beat = 0.05f * c.seconds;
    // Three arguments stretch width and height separately, two scale both alike: the pan grows
    // taller on the way up and returns to its normal size here.
    return seq(both(turnedBy(-6, c.at + Vec2{20, 35}, beat), scaleTo(1, 1.2f, beat)),
               both(turnedBy(6, c.at, beat), scaleTo(1, beat)));
}

Motion somersault(const Cue& c) {
    // 90 and 270 degrees make one full turn, so the musubi lands upright. Its two beats match
    // those of panTosses, and both are started by later(0.6f), so pan and musubi move together.
    // The top of the jump, 0.6 + 0.05, is the 0.65 at which the row takes the raw picture out.
    return seq(turnedBy(90, {0, 70}, 0.05f * c.seconds), turnedBy(270, {}, 0.05f * c.seconds));
}

std::vector<Part> musubiPan() {
    // The cooked picture hangs on the raw one, found by its file name, so that it follows the same
    // somersault.
    std::vector<Part> parts = {
        part(rawMusubi, Seen::Raw).around({0.45f, 0.7f}).atZ(2)
            .doing(grow(0.05f), jiggle(3, 0.5f), later(0.6f, somersault)),
        part("T35_Musubi_Pan4.png", Seen::Cooked).on(rawMusubi),
        frames("T35_PJ_MusubiOil%d.png", 0, 10, 0.05f, Seen::Working).movedBy({27, 87})
            .doing([](const Cue& c) { return scaleTo(0.3f, c.seconds); }),
        steam("CMNSteam.plist", {78, 114}, 0.75f).atZ(2)};
    addBubbles(parts, {{50, 126}, {87, 132}, {36, 109}, {66, 131}, {62, 111}, {77, 118}, {51, 94}, {86, 104},
                       {111, 122}, {97, 140}}, Seen::Working, tintTo({249, 209, 112}, 0), hide());
    return parts;
}

Motion wrapped() {
    // Counted from its own start, the second picture comes at 0.13 seconds and the third at 0.21.
    // These are fixed times, because the wrapping belongs to the plate and not to the cooking.
    return seq(showing("T35_Musubi_Plate5.png"), sized(0, 0), scaleTo(1, 0.05f), wait(0.08f),
               showing("T35_Musubi_Plate6.png"), wait(0.08f), showing("T35_Musubi_Plate7.png"));
}

Motion juiceRuns(const Cue& c) {
    // The stream reaches full height in the first 0.05 of the time and shrinks to 0.3 over the
    // remaining 0.95. The part's pivot lies at its upper edge, so it shortens from below.
    return seq(sized(1, 0), scaleTo(1, 0.05f * c.seconds), scaleTo(1, 0.3f, 0.95f * c.seconds));
}

// Shared by the tutorials of dishes 505 and 506, which differ here in the words alone.
std::vector<Step> grilling(const char* says) {
    return focused(lesson(RawChicken, Griller, ChickenPlates, 0, says, 0.8f), {{ChickenPlates, {}, 0.9f}});
}
}  // namespace

// The extern declaration in stations.h gives this const its external linkage; without that include
// it would be private to this file. The 501 is the line's dish. Sausage and broccoli need noodles
// on the plate first, and the layers then add up: 16 + 32 + 64 is dish 504.
const Line noodleLine = {501, {
    Row{.kind = Kind::Cooker, .picture = "T35_ND_Pan1.png",
     .places = {{NoodlePans, {351, 195}, 1, 8, {416, 182}}, {NoodlePans + 1, {375, 285}, 0.9f, 7, {436, 274}},
                {NoodlePans + 2, {397, 366}, 0.8f, 6, {450, 354}}},
     .parts = noodlePan(), .item = item::noodlePan, .onto = NoodlePlates, .food = {{.adds = noodles}},
     .landing = {squash()}, .burns = true, .fades = {.rawOut = {0.95f, 1}}, .working = "egg boil_chicken truck.mp3",
     .adding = "extra item add.mp3"},
    Row{.kind = Kind::Holder, .picture = "T35_ND_Plate1.png",
     .places = {{NoodlePlates, {520, 161}, 1, 9}, {NoodlePlates + 1, {528, 252}, 0.9f, 8},
                {NoodlePlates + 2, {532, 333}, 0.8f, 7}},
     .parts = {food(noodlePlate, 2, 4, noodles).late(0, 0.03f).doing(bounce(0.05f, 1)),
               food(noodlePlate, 5, 9, broccoli).late(0, 0.03f).doing(bounce(0.1f, 1)),
               food(noodlePlate, 10, sausage).doing(bounce(0.1f, 1))},
     .item = item::noodlePlate,
     .recipes = {{noodles, 501}, {noodles | sausage, 502}, {noodles | broccoli, 503},
                 {noodles | sausage | broccoli, 504}},
     .emptied = "pick 3_tamber louxin.mp3"},
    topping({Sausages, {569, 45}, 1, 10}, "T35_ND_Sausage", 6, item::sausage, NoodlePlates,
            {.adds = sausage, .needs = noodles}, "cream add.mp3", hopping(0.02f, {3, 4}), squash()),
    topping({Broccoli, {725, 46}, 1, 10}, "T35_ND_Broccoli", 5, item::broccoli, NoodlePlates,
            {.adds = broccoli, .needs = noodles}, "extra item add.mp3", hopping(0.02f, {5}), squash()),
    source({RawNoodles, {432, 49}, 1, 9}, "T35_ND_Raw", 7, NoodlePans, hopping(0.02f, {4})),
}};

// The seven recipes are chicken alone, with one extra, and with each pair of extras; besideOneOf()
// keeps a third extra off, so no recipe is needed for it. The cooker delivers to the Rice row,
// which holds a stock and tops the plates from there. Lock covers exist for the second and third
// grill, as the first is there from the start.
const Line chickenLine = {.dish = 505, .rows = {
    Row{.kind = Kind::Cooker, .picture = "T35_CK_Griller1.png",
     .places = {{Griller, {1010, 187}, 1, 9, {955, 159}}, {Griller + 1, {966, 267}, 0.9f, 8, {912, 248}},
                {Griller + 2, {928, 340}, 0.8f, 7, {872, 328}}},
     .parts = {part("T35_CK_ChickenOnGrillRaw.png", Seen::Raw).movedBy({38, 6}).doing(rawSide),
               part("T35_CK_ChickenOnGrillReady.png", Seen::Cooked).movedBy({38, 6}).atZ(0)
                   .atWork(brownSide, sizzle(0.04f)),
               part("T35_CK_ChickenOnGrillBurn.png", Seen::Burnt).movedBy({38, 6}).atZ(0),
               steam("CMNSteam.plist", {}, 0.9f).centred(), smoke("CMNBurn.plist", {}, 0.9f).centred(),
               part("T35_CK_GrillerLock#.png", Seen::Locked).only(1).inKitchen(griller, 8),
               part("T35_CK_GrillerLock#.png", Seen::Locked).only(2).inKitchen(griller, 7)},
     .item = item::griller, .onto = ChickenPlates, .food = {{.adds = chicken}}, .landing = {squash()}, .burns = true,
     .fades = {.rawOut = {0.55f, 0.55f}, .cookedIn = {0.55f, 0.55f}}, .working = "bbq_pj party_zorvi.mp3",
     .adding = "extra item add.mp3"},
    Row{.kind = Kind::Holder, .picture = "T35_CK_Plate1.png",
     .places = {{ChickenPlates, {695, 158}, 1, 9}, {ChickenPlates + 1, {682, 258}, 0.9f, 8},
                {ChickenPlates + 2, {669, 347}, 0.8f, 7}},
     .parts = {food(chickenPlate, 2, chicken).doing(bounce(0.1f, 1)),
               food(chickenPlate, 3, egg).around({0.65f, 0.6f}).doing(bounce(0.1f, 1)),
               food(chickenPlate, 4, rice).around({0.25f, 0.4f}).doing(bounce(0.1f)),
               food(chickenPlate, 5, 7, pineapple).around({0.5f, 0.1f}).late(0, 0.02f).doing(bounce(0.1f, 1))},
     .item = item::chickenPlate,
     .recipes = {{chicken, 505}, {chicken | rice, 506}, {chicken | egg, 507}, {chicken | pineapple, 508},
                 {chicken | egg | rice, 509}, {chicken | egg | pineapple, 510}, {chicken | pineapple | rice, 511}},
     .emptied = "pick 2_tamber louxin.mp3"},
    source({RawChicken, {1051, 55}, 1, 9}, "T35_Chicken_Raw", 6, Griller, hopping(0.02f, {2, 6})),
    Row{.kind = Kind::Topping, .picture = "T35_CK_RiceStorage0.png", .places = {{Rice, {854, 174}, 1, 10}},
     .parts = {riceBowl(1), riceBowl(2), riceBowl(3)},
     .item = item::cooker, .onto = ChickenPlates, .food = besideOneOf(rice, egg, pineapple), .landing = {squash()},
     .stock = Stock::Delivered, .hop = hopping(0.02f), .adding = "extra item add.mp3"},
    Row{.kind = Kind::Machine, .picture = "T35_CK_Cooker0.png", .places = {{RiceCooker, {870, -119}, 1, 10, {948, 33}}},
     .parts = {inCooker("T35_CK_RiceWater%d.png", Seen::Working),
               inCooker("T35_CK_RiceRawAnim%d.png", Seen::Raw)
                   .doing([](const Cue& c) { return drop(25, 0.02f * c.seconds)(c); }),
               part(cooker, 3, Seen::Cooked), steam("CMNSteam.plist", {108, 137}, 1.5f),
               inCooker("T35_CK_Rice2Water%d.png", Seen::Working), part(cooker, 5, Seen::Working).doing(foams),
               part(cooker, 6), part(cooker, 7, Seen::Working).around({0.6f, 0.8f}).doing(lidSwings)},
     .anchor = {0.5f, 0}, .item = item::cooker, .onto = Rice, .landing = {squash()}, .start = Start::ByTap,
     .needsRoom = false, .fades = {.rawOut = {0.9f, 1}, .cookedIn = {0.05f, 1}}, .shakes = {throb(1.01f, 1.01f, 0.1f)},
     .working = "noodles boil_7_new year party.mp3", .adding = "cream add.mp3"},
    forChicken({Pineapple, {794, 348}, 1, 6}, "T35_CK_Pineapple", 6, item::pineapple,
               besideOneOf(pineapple, rice, egg), 3),
    forChicken({Eggs, {820, 255}, 1, 6}, "T35_CK_Egg", 5, item::egg, besideOneOf(egg, rice, pineapple), 2),
}, .under = {decor(grillerBody, griller, 2), part("T35_CK_GrillerPart%d.png", 2, 3).on(grillerBody),
             decor("JX2T24_GrillParticle.plist", {970, 249}, 2).doing(emittingWithin({40, 100}), rotateTo(-30, 0)),
             embers("T23_ParticleGrill1.plist"), embers("T23_ParticleGrill2.plist")}};

// The plates use the pan's item, because the Musubi Plate in config.cpp has no number of places:
// upgrading the one pan from 1 to 3 also brings more plates. Reach::Every lets a single run serve
// them all.
const Line musubiLine = {.dish = 513, .rows = {
    Row{.kind = Kind::Machine, .picture = "T35_Musubi_Pan1.png", .places = {{MusubiPan, {289, 16}, 1, 10, {329, 34}}},
     .parts = musubiPan(), .anchor = {0.55f, 0.4f}, .item = item::musubiPan, .onto = MusubiPlates,
     .food = {{.adds = musubi}}, .reach = Reach::Every, .landing = {squash()}, .start = Start::ByTap,
     .needsRoom = false, .fades = {.rawOut = {0.65f, 0.65f}, .cookedIn = {0.4f, 0.5f}},
     .shakes = {later(0.6f, panTosses)}, .working = "meat fry_truck 34.mp3", .adding = "extra item add.mp3"},
    Row{.kind = Kind::Holder, .picture = "T35_Musubi_Plate0.png",
     .places = {{MusubiPlates, {223, 170}, 1, 5}, {MusubiPlates + 1, {244, 257}, 0.9f, 4},
                {MusubiPlates + 2, {291, 338}, 0.8f, 3}},
     .parts = {food(musubiPlate, 1, 2, musubi).late(0, 0.05f).doing(bounce(0.1f)), part(musubiPlate, 3, 4),
               food(musubiPlate, 5, musubi).late(0.13f).doing(wrapped())},
     .item = item::musubiPan, .recipes = {{musubi, 513}}, .throwable = false, .emptied = "pick 1_tamber louxin.mp3"},
}, .under = {decor("T35_Musubi_Stove.png", {279, 34}, 6)}};

// The glasses take their places from the juicer's item, as the plates do from the musubi pan's.
// The juicer sets no Start, while the rice cooker and the musubi pan ask for a tap.
const Line juiceLine = {.dish = 512, .rows = {
    Row{.kind = Kind::Holder, .picture = "T35_PJ_Glass1.png",
     .places = {{Glasses, {98, 195}, 1, 6}, {Glasses + 1, {132, 279}, 0.9f, 5}, {Glasses + 2, {182, 349}, 0.8f, 4}},
     .parts = {food("T35_PJ_Glass%d.png", 2, 9, juice).late(0, 0.01f).doing(bounce(0.1f))},
     .item = item::juicer, .recipes = {{juice, 512}}, .throwable = false, .emptied = "pick 6_tamber louxin.mp3"},
    Row{.kind = Kind::Machine, .picture = "T35_PJ_Machine_0.png", .places = {{Juicer, {114, 13}, 1, 7, {160, 41}}},
     .parts = {part(juicer, 1),
               part(juicer, 2, Seen::Working).doing([](const Cue& c) { return drop(-40, c.seconds)(c); }),
               frames("T35_PJ_JuiceFrame%d.png", 0, 6, 0.03f, Seen::Working).movedBy({84, 93}).around({0.4f, 1})
                   .doing(juiceRuns),
               part(juicer, 3, 5), part(juicer, 6, Seen::Idle), part(juicer, 7, Seen::Working)},
     .anchor = {0.6f, 0.3f}, .item = item::juicer, .onto = Glasses, .food = {{.adds = juice}}, .reach = Reach::Every,
     .landing = {squash()}, .shakes = {throb(1.02f, 1.02f, 0.07f)}, .working = "mixer run_qv truck.mp3",
     .adding = "extra item add.mp3"},
}, .under = {decor("T35_PJ_MachineBack.png", {95, 54}, 4)}};

// The lines are held by address, so they must live as long as the plan, as these globals do. Taps
// and highlights name a row by its first id; the Juicer is in no tap group, and the highlights are
// the five topping rows. The tutorial for 505 goes on to serve a glass, which covers the juice
// that is unlocked at the same level.
const Plan plan = {
    .music = "birthday playarea music_qv.mp3",
    .thrown = "dustbin throw.mp3",
    .lines = {&noodleLine, &chickenLine, &musubiLine, &juiceLine},
    .taps = {{{MusubiPan, MusubiPlates}},
             {{ChickenPlates, RawChicken, Pineapple, Eggs, Rice, RiceCooker, Griller}},
             {{NoodlePlates, RawNoodles, Broccoli, Sausages, NoodlePans}},
             {{Glasses}, Taps::Takes::HitOrReady}},
    .highlights = {Rice, Eggs, Pineapple, Sausages, Broccoli},
    .tutorials = {
        {.dish = 505, .steps = grilling("Customer wants Hawaiian Chicken. Let's get cooking!") +
                               serving(Glasses, 1, 0.8f)},
        {.dish = 501, .steps = focused(lesson(RawNoodles, NoodlePans, NoodlePlates, 3,
                                              "Customer wants Noodles. Let's get cooking!", 0.8f),
                                       {{NoodlePans, {}, 0.9f}})},
        {.dish = 506, .steps = focused(
            withStock(grilling("Customer wants Hawaiian Chicken With Rice. Let's get cooking!"), RiceCooker, Rice),
            {{RiceCooker, {10, 170}, 1}})},
        {.dish = 513, .steps = focused(machineLesson(MusubiPan, MusubiPan, MusubiPlates, 1,
                                                     "Customer wants a Musubi. Let's get cooking!", 0.8f),
                                       {{MusubiPan, {-15, 30}, 0.9f}})},
    },
};
}  // namespace honolulu
