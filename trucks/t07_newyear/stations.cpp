/*
 * Describes the four cooking lines of this truck as data and gives them their movements. Raw food
 * goes from a source to a cooker, then to a plate, where toppings may join it; juice and noodles
 * start in a machine that fills glasses or bowls. What lies on a plate is a set of ingredients,
 * and the recipes turn that set into a dish id. The helpers at the top build parts and motions,
 * mostly timed as shares of the cue's seconds, so they stretch with the cooking time. The plan at
 * the end ties the lines to taps, highlights and lessons.
 */
#include "trucks/t07_newyear/stations.h"

#include "engine/particles.h"
#include "engine/random.h"
#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"
#include "trucks/kitchen/scenery.h"

namespace newyear {
namespace {
namespace item {
// A machine and the row it fills share one id: juicePot serves the jug and its glasses, noodlePot
// the pan and its bowls. Grill and steak plate, or cooker and shrimp plate, have separate ones.
// The numbers 5 and 6 are not used here, so the list must not be closed up by renumbering.
constexpr ItemId grill{0}, cooker{1}, juicePot{2}, steakPlate{3}, shrimpPlate{4}, mayo{7}, sauce{8}, noodlePot{9},
    cucumber{10}, eggplant{11};
}

// The %d in these names takes the picture number, so part(jug, 5, 7) covers pictures 5 to 7. Some
// names, such as steakPlate, also exist as ids, and the item:: in front keeps the two apart.
constexpr const char* jug = "T7N_DKJug%d.png";
constexpr const char* jugStand = "T7N_DKJugBase%d.png";
constexpr const char* pan = "T7N_SHPan%d.png";
constexpr const char* shrimpPlate = "T7N_SHPlate%d.png";
constexpr const char* onGrill = "T7N_SteakGrillItem%d.png";
constexpr const char* steakPlate = "T7N_SKPlate%d.png";
constexpr const char* noodlePan = "T7N_NDPan%d.png";
constexpr const char* bowl = "T7N_NDPlate%d.png";
constexpr const char* added = "extra item add_ZQD.mp3";

Hop hopping(float step) { return {step, 0.25f, 25, {}, true, 20}; }

// Something that swims: away to ever new spots, and back.
Act floating(int degrees) {
    return [degrees](const Cue& c) {
        // The target is worked out when the call runs, not when the motion is built, so each round
        // of the loop picks a fresh spot up to 2 aside and 5 up or down. With degrees 0 the piece
        // shifts without turning.
        const Motion away = callWith([degrees](Node& node) {
            const Vec2 to = node.position() + Vec2{randomBetween(-2, 2), randomBetween(-5, 5)};
            node.run(swingTo(to, static_cast<float>(randomInt(-degrees, degrees)), 0.3f).eased(Ease::SineInOut));
        });
        // The swing runs on the node itself and not as a step of this sequence, so the wait of 0.6
        // has to cover its 0.3 seconds and leaves a short rest. Going back to c.at each round
        // keeps the random steps from adding up and carrying the piece away.
        return forever(seq(away, wait(0.6f), moveTo(c.at, 0.3f).eased(Ease::SineInOut)));
    };
}

// Along this way the jug is swirled.
const std::vector<Vec2> jugsWay = {
    {81, 119}, {82, 121}, {84, 123}, {86, 125}, {90, 125}, {92, 126}, {96, 127}, {97, 127},
    {105, 126}, {108, 125}, {110, 124}, {111, 123}, {113, 120}, {113, 119}, {113, 116}, {111, 114},
    {107, 113}, {103, 112}, {100, 110}, {96, 110}, {93, 110}, {91, 110}, {89, 111}, {85, 112},
    {84, 113}, {83, 113}, {82, 114}, {80, 115}, {80, 116}, {79, 117}, {78, 118}, {77, 119}};

// From wall to wall of the swinging jug.
Motion slosh(const Cue& c) {
    const auto [x, y] = c.at;
    // Times grow with the distance, at 40 units in a fifth of the cue, so fruits swim equally fast
    // wherever they start. With x = 60 and 10 seconds, both are 0.2 * 10 * 20 / 40 = 1 second. x
    // must lie between 40 and 80, or one of the times turns negative; the fruits below stand from
    // 40 to 79.
    const float right = 0.2f * c.seconds * (80 - x) / 40, left = 0.2f * c.seconds * (x - 40) / 40;
    // Each of the three rounds ends at 45, not at the start, so the last move is needed to bring
    // the fruit home before it floats again.
    return seq(wait(0.1f * c.seconds),
               repeat(3, seq(moveTo({80, y + 5}, right), moveTo({x, y + 5}, right), moveTo({45, y}, left))),
               moveTo(c.at, 0.05f * c.seconds));
}

Part fruit(int number, Vec2 at) { return part(jug, number).movedBy(at).doing(floating(0)).atWork(slosh); }

// The cast is unchecked, so this may be given only to a part made from a particle file, as the
// jug's bubbles are. On a plain picture it would be undefined behaviour.
const Motion staysInJug =
    callWith([](Node& node) { static_cast<Particles&>(node).setMovement(Particles::Movement::Grouped); });

// The seven steps add up to zero, so the piece is back where it began after 1.7 seconds. If one
// step changes, another must balance it, or the endless loop walks the shrimp out of the pan. The
// size r is drawn once per call, so shrimps differ but each keeps its own beat.
Motion tumble(const Cue&) {
    const auto r = static_cast<float>(randomInt(2, 4));
    return forever(seq(moveBy({r, r}, 0.2f), moveBy({0, -r}, 0.3f), moveBy({-r, r}, 0.3f), moveBy({r, -r}, 0.2f),
                       moveBy({-r, 0}, 0.3f), moveBy({r, r}, 0.2f), moveBy({-r, -r}, 0.2f)));
}

// The drop has to come first, as nothing placed after the endless tumble would be reached.
Motion dropAndTumble(const Cue& c) { return seq(drop(20, 0.05f * c.seconds)(c), tumble(c)); }

// Over the pan for as long as the shrimps cook.
Motion hover(const Cue& c) {
    constexpr Vec2 aside{-30, 30};
    // The shares add up to the whole cue: 0.05 + 0.1 + 0.8 + 0.05 = 1. For 10 seconds it comes in
    // from 0.5 to 1.5, stays until 9.5, and leaves as the sound starts. Hiding first keeps the
    // jump to the side unseen.
    return seq(hide(), swingTo(aside, -20, 0), wait(0.05f * c.seconds), show(), swingTo({}, 0, 0.1f * c.seconds),
               wait(0.8f * c.seconds), heard("prawn release_7_new year party.mp3"),
               swingTo(aside, -20, 0.05f * c.seconds));
}

Part laid(const char* plate, int first, int last, Layers layer) {
    return food(plate, first, last, layer).late(0, 0.03f).doing(drop(60, 0.1f));
}

Part sliced(const char* plate, int first, int last, Layers layer) {
    return food(plate, first, last, layer).late(0.1f, 0.08f).doing(grow(0.08f), drop(80, 0.15f));
}

const Act sizzling = quiver(0.99f, 0.2f, 0.2f);

// The steak lands raw, is tossed up, and comes down on its grilled side.
Motion tossedUp(const Cue& c) {
    // The landing takes a fixed 0.2 seconds while the toss waits for 0.4 of the cue, so the cue
    // must last over half a second for the two not to overlap. For 10 seconds the raw side rises
    // from 4 to 4.5 and then hides.
    return both(seq(swingTo({20, 50}, 80, 0), swingTo({}, 0, 0.2f)),
                seq(wait(0.4f * c.seconds), swingTo({0, 70}, 80, 0.05f * c.seconds), hide()));
}

// Takes over from tossedUp at the same moment, 0.45 of the cue, and at the same height of 70, so
// two pictures pass for one steak. The angle goes on from 280 where the raw side left off at 80,
// as if it had turned over in the air. Change these values in both motions together.
Motion comesDown(const Cue& c) {
    return seq(hide(), swingTo({0, 70}, 280, 0), wait(0.45f * c.seconds), show(), swingTo(c.at, 0, 0.05f * c.seconds));
}

// All is a little smaller on the grills at the back.
std::vector<Part> grillParts() {
    std::vector<Part> parts;
    for (int grill = 0; grill < 3; ++grill) {
        const auto back = static_cast<float>(grill);
        // The grill places themselves keep scale 1, so the shrinking is done here: 1, 0.9 and 0.8,
        // with the meat moved down by 0, 5 and 10.
        const float scale = 1 - 0.1f * back;
        const auto meat = [&](int number, Seen seen) {
            return part(onGrill, number, seen).movedBy({0, -5 * back}).scaled(scale);
        };
        // The steam starts at x = 72, 62 and 52, while the fire dots just below move by 5 a grill,
        // to 72, 67 and 62.
        const Vec2 over{72 - 10 * back, 21};
        // Six parts are made for every grill and bound to it with only, 18 in all. Without that,
        // each grill would show the meat of all three, one over the other. The index must follow
        // the order of the Grills places in the steak line.
        for (const Part& one : {part("ComGrillDot.plist").pinnedAt({72 - 5 * back, 21}).scaled(scale).atZ(-1),
                                meat(1, Seen::Raw).doing(tossedUp, sizzling),
                                meat(2, Seen::Cooked).doing(comesDown, sizzling),
                                meat(3, Seen::Burnt).doing(sizzling), steam("DHCommonSteam.plist", over).denser(50),
                                smoke("DHCommonSteamBurn.plist", over)})
            parts.push_back(one.only(grill));
    }
    return parts;
}

std::vector<Part> grillStands() {
    std::vector<Part> parts;
    // These spots lie within three units of the Grills places in the steak line, such as {410,
    // 183} for {409, 186}, so both lists must be moved together.
    for (int number = 1; const Vec2 at : {Vec2{410, 183}, Vec2{427, 263}, Vec2{439, 329}}) {
        const std::string stand = numbered("T7N_SteakGrillBase", number);
        parts.push_back(decor(stand, at, 3));
        // The number is raised here, after the stand has used it, so stand 1 gets glow 1. The glow
        // finds its stand by the picture name.
        parts.push_back(part("T7N_SteakGrillGlow%d.png", number++).on(stand).centred().doing(glow(150, 255, 1)));
    }
    return parts;
}

// The move takes half as long as the fade, so the noodles are under before they are gone.
Motion sinkIn(const Cue& c) { return both(fadeOut(0.2f * c.seconds), moveBy({-10, -30}, 0.1f * c.seconds)); }

// Up from 0.3 to 0.4 of the cue and down from 0.6 to 0.8, the same moments at which noodle picture
// 6 fades in and out below. Shift one and the other must follow.
Motion wellUp(const Cue& c) {
    return seq(wait(0.3f * c.seconds), moveTo({0, 5}, 0.1f * c.seconds), wait(0.2f * c.seconds),
               moveTo({0, -5}, 0.2f * c.seconds));
}
}  // namespace

// One jug fills the three glasses. It stands at layer 12, between the back of its stand at 12 and
// the front at 13. This line is built at start-up and uses jugsWay and staysInJug, so those must
// stay above it in the file.
const Line juice = {.dish = 510, .rows = {
    // The jug's lowest picture is gone while it is in the air.
    Row{.kind = Kind::Machine, .picture = "T7N_DKJug2.png", .places = {{Jug, {88, 80}, 1, 12, {144, 96}}},
     .parts = {part(jug, 1).atZ(-1).doing(faded(0), fadeIn(0.1f)).atWork(fadeOut(0.1f)), part(jug, 3, 4),
               part("T7JugBubble.plist").pinnedAt({96, 48}).doing(rotateTo(-10, 0), staysInJug),
               part(jug, 5, 7).doing(floating(0)),
               fruit(8, {60, 65}), fruit(9, {79, 93}), fruit(10, {55, 40}), fruit(11, {40, 49}), fruit(12, {70, 33}),
               frames("T7N_DKJugLiq%d.png", 16, 0.1f).movedBy({42, 88}), part(jug, 14, 15)},
     .anchor = {0.45f, 0.6f}, .item = item::juicePot, .onto = Glasses, .food = {{.adds = drink}}, .reach = Reach::Every,
     .apart = 0.03f, .shakes = {swirl(jugsWay)}},
    Row{.kind = Kind::Holder, .picture = "T7N_DKGlass1.png",
     .places = {{Glasses, {98, 143}, 1, 8}, {Glasses + 1, {134, 212}, 0.95f, 7}, {Glasses + 2, {173, 281}, 0.87f, 6}},
     .parts = {food("T7N_DKGlass%d.png", 2, 8, drink).doing(sized(1, 0), scaleTo(1, 0.1f).eased(Ease::BackOut))},
     .anchor = {0.5f, 0}, .item = item::juicePot, .recipes = {{drink, 510}}, .throwable = false,
     .emptied = "pick 6_tamber louxin.mp3"},
}, .under = {part(jugStand, 1, 2).movedBy({-3, -30}).atZ(12)},
   .over = {part(jugStand, 3, 4).movedBy({-3, -30}).atZ(13)}};

// Both toppings need prawns, so a plate can hold prawns alone, with mayo, with cucumber or with
// both, and the four recipes cover just these sets. A new topping would double the sets and needs
// a recipe for each new one. The three pans and three plates use slots that follow one another,
// counted from the first.
const Line shrimp = {506, {
    Row{.kind = Kind::Cooker, .picture = "T7N_SHPan1.png",
     .places = {{Pans, {555, 188}, 1, 11, {608, 207}}, {Pans + 1, {556, 271}, 0.9f, 10, {602, 291}},
                {Pans + 2, {557, 346}, 0.8f, 9, {598, 374}}},
     .parts = {part(pan, 2, 6, Seen::Raw).late(0, 0.01f).doing(dropAndTumble),
               part(pan, 7, 11, Seen::Cooked).doing(tumble),
               part(pan, 12, 16, Seen::Burnt).doing(tumble),
               steam("DHCommonSteam.plist", {66, 45}, 0.85f).denser(30).doing(emitsFrom(0.3f)),
               smoke("DHCommonSteamBurn.plist", {66, 45}, 0.85f), part(pan, 17),
               part(pan, 18, Seen::Working).doing(hover)},
     .item = item::cooker, .onto = ShrimpPlates, .food = {{.adds = prawns}}, .burns = true,
     .working = "egg boil_chicken truck.mp3", .adding = added},
    Row{.kind = Kind::Holder, .picture = "T7N_SHPlate1.png",
     .places = {{ShrimpPlates, {706, 176}, 1, 11}, {ShrimpPlates + 1, {693, 263}, 0.9f, 10},
                {ShrimpPlates + 2, {681, 342}, 0.81f, 9}},
     .parts = {sliced(shrimpPlate, 2, 5, cucumber), food(shrimpPlate, 6, mayo).late(0.1f).doing(drop(80, 0.15f)),
               laid(shrimpPlate, 7, 11, prawns)},
     .item = item::shrimpPlate,
     .recipes = {{prawns, 506}, {prawns | mayo, 507}, {prawns | cucumber, 508}, {prawns | mayo | cucumber, 509}},
     .emptied = "pick 2_tamber louxin.mp3"},
    source({RawShrimps, {715, 50}, 1, 1}, "T7N_SHShrimp", 10, Pans, hopping(0.05f)),
    topping({Mayo, {847, 219}, 1, 6}, "T7N_SHMayo", 12, item::mayo, ShrimpPlates, {.adds = mayo, .needs = prawns},
            "cream add_ZQD.mp3", hopping(0.02f)),
    topping({Cucumbers, {811, 307}, 1, 5}, "T7N_SHCucum", 7, item::cucumber, ShrimpPlates,
            {.adds = cucumber, .needs = prawns}, added, hopping(0.02f)),
}};

// The fades are switched off for raw and cooked meat, since the toss itself hides one picture and
// shows the other at 0.45 of the time; a fade would show through it. Only burning blends in, from
// 0.5 to 0.8. Sauce and eggplant need beef first, so the four recipes again cover each set a plate
// can reach.
const Line steak = {.dish = 502, .rows = {
    Row{.kind = Kind::Cooker, .picture = "T7N_SteakGrill#.png",
     .places = {{Grills, {409, 186}, 1, 11, {349, 201}}, {Grills + 1, {426, 266}, 1, 10, {365, 281, 0.93f}},
                {Grills + 2, {439, 332}, 1, 9, {384, 353, 0.86f}}},
     .parts = grillParts(), .item = item::grill, .onto = SteakPlates, .food = {{.adds = beef}}, .burns = true,
     .fades = {.rawOut = Fades::never, .cookedIn = {0, 0}, .burntIn = {0.5f, 0.8f}},
     .working = "bbq_pj party_zorvi.mp3"},
    Row{.kind = Kind::Holder, .picture = "T7N_SKPlate1.png",
     .places = {{SteakPlates, {248, 168}, 1, 11}, {SteakPlates + 1, {283, 258}, 0.9f, 10},
                {SteakPlates + 2, {312, 340}, 0.8f, 9}},
     .parts = {laid(steakPlate, 2, 5, beef),
               food(steakPlate, 6, sauce).around({0.3f, 0.2f}).doing(pop(0.18f), jump(20, 0.18f)),
               sliced(steakPlate, 7, 10, eggplant)},
     .item = item::steakPlate,
     .recipes = {{beef, 502}, {beef | sauce, 503}, {beef | eggplant, 504}, {beef | sauce | eggplant, 505}},
     .emptied = "pick 1_tamber louxin.mp3"},
    Row{.kind = Kind::Source, .picture = "T7N_SKMeatN1.png", .places = {{RawSteaks, {278, 48}, 1, 12}},
     .parts = {part("T7N_SKMeatN%d.png", 3, 7)}, .feeds = Grills, .hop = hopping(0.02f)},
    Row{.kind = Kind::Topping, .picture = "T7N_SKSauce1.png", .places = {{Sauce, {408, 52}, 1, 10}},
     .parts = {part("T7N_SKSauce2.png").movedBy({1, 19}), part("T7N_SKSauce3.png").around({0.35f, 0.5f})},
     .item = item::sauce, .onto = SteakPlates, .food = {{.adds = sauce, .needs = beef}}, .adding = added},
    topping({Eggplants, {539, 48}, 1, 11}, "T7N_SKEggPlant", 7, item::eggplant, SteakPlates,
            {.adds = eggplant, .needs = beef}, added, hopping(0.02f)),
}, .under = grillStands()};

const Line noodle = {.dish = 501, .rows = {
    // Dry noodles sink into the water, it foams and wells up, and the soft ones rise.
    Row{.kind = Kind::Machine, .picture = "T7N_NDPan1.png", .places = {{NoodlePan, {1032, 76}, 1, 13, {955, 102}}},
     .parts = {part(noodlePan, 2),
               frames("T7N_NDPanWaterAnim1_%d.png", 16, 0.1f, Seen::Working).movedBy({25, 38})
                   .doing(fading(0, 0.5f, 0.8f)),
               frames("T7N_NDPanWaterAnim2_%d.png", 11, 0.1f, Seen::Working).movedBy({25, 38})
                   .doing(faded(0), fading(255, 0.5f, 0.6f)),
               part(noodlePan, 5, Seen::Working).movedBy({0, -10})
                   .doing(faded(0), fading(255, 0.2f, 0.3f), fading(0, 0.8f, 0.9f)),
               part(noodlePan, 6, Seen::Working).movedBy({0, -10})
                   .doing(faded(0), fading(255, 0.3f, 0.4f), fading(0, 0.6f, 0.8f), wellUp),
               part(noodlePan, 7, 10, Seen::Working).movedBy({20, 30}).late(0, 0.05f).doing(sinkIn),
               part(noodlePan, 11, 13, Seen::Cooked).doing(floating(2)), part(noodlePan, 14),
               steam("CMNSteam.plist", {76, 74}, 0.8f).denser(30)},
     .item = item::noodlePot, .onto = Bowls, .food = {{.adds = noodles}}, .reach = Reach::Every, .apart = 0.03f,
     .start = Start::ByTap, .fades = {.cookedIn = {0.6f, 0.8f}}, .working = "noodles boil_7_new year party.mp3"},
    Row{.kind = Kind::Holder, .picture = "T7N_NDPlate1.png",
     .places = {{Bowls, {1002, 187}, 1, 12}, {Bowls + 1, {959, 265}, 0.9f, 11}, {Bowls + 2, {922, 335}, 0.82f, 10}},
     .parts = {part(bowl, 2), food(bowl, 3, 4, noodles), part(bowl, 5, 6)},
     .item = item::noodlePot, .recipes = {{noodles, 501}}, .throwable = false, .emptied = "pick 4_tamber louxin.mp3"},
}, .under = {decor("T7N_NDPanStove.png", {1088, 2}, 12)}};

// The lines are held by address, so they must live as long as the plan, as they do at namespace
// level. The four groups of taps follow the same order as the lines. The jug is in no group, while
// the noodle pan must be in one because it starts by a tap. The lessons fit the level rows: dish
// 502 with level 1, where 1.1 opens with 2 and then 10, and dish 506 with level 3, where 3.1 opens
// with 6.
const Plan plan = {
    .music = "tea party playarea music_qv.mp3",
    .thrown = "dustbin throw.mp3",
    .lines = {&juice, &shrimp, &steak, &noodle},
    .taps = {{.rows = {Glasses}, .takes = Taps::Takes::HitOrReady, .backwards = true},
             {{Cucumbers, Mayo, RawShrimps, Pans, ShrimpPlates}},
             {{Grills, SteakPlates, RawSteaks, Sauce, Eggplants}},
             {{NoodlePan, Bowls}}},
    .highlights = {Sauce, Eggplants, Cucumbers, Mayo},
    .tutorials = {
        {.dish = 502, .level = 1, .steps =
            wideAtFire(lesson(RawSteaks, Grills, SteakPlates, 0, "Customer wants a Steak. Let's get cooking!", 0.8f)) +
            wish(Glasses, 1, "Customer wants a Drink!", 0.8f)},
        {.dish = 506, .level = 3, .steps =
            wideAtFire(lesson(RawShrimps, Pans, ShrimpPlates, 3,
                              "Customer wants a Shrimp . Let's get cooking!", 0.8f))},
    },
};
}  // namespace newyear
