/*
 * Describes the truck's three cooking lines as data, and the plan that ties them together. In each
 * line a machine or cooker hands food to a row of holders, which collect it as Layer bits, and the
 * holder's recipes turn a set of bits into a dish number. Rows refer to one another by the Ids in
 * stations.h and parts ride on one another by picture name, so both must match exactly.
 * T5_PajamaParty passes the plan to its Kitchen base and then each line to setupLine.
 */
#include "trucks/t05_pajama/stations.h"

#include "engine/random.h"
#include "engine/system.h"
#include "foundation/effects/kv_sound_action.h"
#include "foundation/effects/motions.h"
#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"

namespace pajama {
namespace {
namespace item {
// The nested namespace is needed because cabbage, onion and sauce are also Layer bits, and mixer,
// tacoPlate and fryer are also picture patterns below. A bare sauce is therefore the bit 32, while
// item::sauce is item 7. No row here refers to item 3. A machine and its holders may share an
// item, as the shake machine and its glasses do.
constexpr ItemId griller{0}, mixer{1}, tacoPlate{2}, cabbage{4}, onion{5}, fryer{6}, sauce{7};
}

// The %d is filled with a part number, and two numbers in a call give a first and a last:
// part(mixer, 2, 3) covers T5_JuiceMachine2.png and T5_JuiceMachine3.png.
constexpr const char* mixer = "T5_JuiceMachine%d.png";
// A full name and not a pattern, because the two particle parts use it to say which picture they
// sit on. The jar part and both on() calls must keep the same text.
constexpr const char* runningJar = "T5_JuiceMachine7_2.png";
constexpr const char* glass = "T5_SJGlass%d.png";
constexpr const char* fryer = "T5_FFFryer%d.png";
constexpr const char* friesPlate = "T5_FrenchFriesPlate%d.png";
constexpr const char* onGrill = "T5_TC_SausageOnGrill%d.png";
constexpr const char* tacoPlate = "T5_TacosPlate%d.png";

// Shared by the three topping bowls, so that cabbage, onions and sauce answer in the same way; the
// potatoes have their own values.
const Hop bowlHop{0.02f, 0.1f, 10};
// Used as the landing of both the shake machine and the fryer, so a change here shows on glasses
// and fries plates alike.
const Act getsFilled = wobble(0.1f, -0.15f);
// One hum, however many glasses are being filled.
const Act hum = forever(KvSoundAction::create("mixer run_truck 1.mp3", 60, true));
// Swaps between two pictures while the machine works. The second is the picture that part number 5
// of the mixer already shows.
const Act churn = alternate("T5_JuiceMachine5_2.png", "T5_JuiceMachine5.png");

// Gives one fry its endless drift in the oil. The function itself is handed to doing(), not a
// finished motion, so the random numbers are drawn when it is called and the fries need not move
// in step.
Motion simmer(const Cue&) {
    // One duration serves both halves, so a full cycle takes twice this time: 0.3 gives 0.6
    // seconds.
    const float seconds = randomBetween(0.25f, 0.4f);
    // Distance and tilt are drawn separately, so a fry may move by 2 and tilt by only 1.
    const auto way = static_cast<float>(randomInt(1, 2)), degrees = static_cast<float>(randomInt(1, 2));
    // The two moves cancel out, so a fry never wanders from its pinned spot however long the loop
    // runs. With way 2 and degrees 1 it goes by (2, -2) while turning to 1, then by (-2, 2) while
    // turning to -1. The turns are absolute angles and cannot add up either.
    return forever(seq(both(moveBy({way, -way}, seconds), rotateTo(degrees, seconds)),
                       both(moveBy({-way, way}, seconds), rotateTo(-degrees, seconds))));
}

// Both bubble effects share one spot, size and tilt and differ in when they are seen and how high
// they lie. The slow one stays on at z 2, the fast one joins at z 4 while the fryer works, and the
// steam lies between them at z 3.
Part bubbles(const char* file, Seen seen, int z) {
    // The zero duration makes the tilt of 5 degrees immediate, a fixed pose and not a movement.
    return part(file, seen).pinnedAt({100, 125}).atZ(z).doing(sized(0.9f, 0.8f), rotateTo(5, 0));
}

// Ten fries of three shapes swim in the basket and turn golden.
std::vector<Part> fryerParts() {
    // Where each fry is pinned on the basket picture. The loop below runs once per spot, so adding
    // or removing one changes the number of fries with no other edit.
    constexpr Vec2 spots[] = {{67, 53}, {85, 47}, {102, 49}, {61, 40}, {69, 31},
                              {84, 37}, {85, 25}, {96, 38}, {94, 32}, {67, 45}};
    // The fixed parts of the fryer come first, then the loop adds the fries. The basket runs
    // through 15 frames of 0.1 seconds, so one round takes 1.5 seconds.
    std::vector<Part> parts = {part(fryer, 2), frames("T5_FF_Machine3_%d.png", 15, 0.1f).movedBy({22, 85}),
                               part(fryer, 4, 6),
                               bubbles("PPFryerBubbleSlow.plist", Seen::Always, 2),
                               steam("PJGrillSteamCont.plist", {95, 112}).atZ(3),
                               bubbles("PPFryerBubbleFast.plist", Seen::Working, 4)};
    // Each spot adds two parts, the raw fry and its golden twin, so ten spots give twenty parts.
    for (int k = 0; const Vec2 at : spots) {
        // Shapes go round as 1, 2, 3, 1 and so on. With ten spots, shape 1 is used four times and
        // shapes 2 and 3 three times each.
        const int shape = k++ % 3 + 1;
        // Kept in a variable because it is needed twice: as the raw fry's picture and as the name
        // the golden fry attaches to.
        const std::string raw = formatted("T5_FF_MachineFF_%d_1.png", shape);
        // The basket is named by its first frame, T5_FF_Machine3_1.png, which is the animation's
        // pattern filled with 1. Renaming the frames above means changing this text too.
        parts.push_back(part(raw, Seen::Working).on("T5_FF_Machine3_1.png").pinnedAt(at).doing(simmer));
        // The golden fry sits centred on the raw one, so it takes its place and drift from there
        // and needs no spot or motion of its own. Raw names repeat on every third spot, so keep
        // each golden part directly behind its raw one.
        parts.push_back(part("T5_FF_MachineFF_%d_2.png", shape, Seen::Cooked).on(raw).centred());
    }
    return parts;
}

// The shift of 5 to the right is shared by the fire, smoke and steam, which keeps them lined up
// with each other. Callers give z from 1 for the fire up to 5 for the burnt steam.
Part overGrill(const char* file, Seen seen, int z) { return part(file, seen).centred({5, 0}).atZ(z); }

// Gives cabbage, onion and sauce the same fall onto the taco, growing for 0.08 seconds while
// dropping 80 in 0.15. For a single picture, first and last are equal, as in sprinkled(3, 3,
// cabbage). The sausage does not use this, as it falls from 60 without growing.
Part sprinkled(int first, int last, Layers layer) {
    return food(tacoPlate, first, last, layer).doing(grow(0.08f), drop(80, 0.15f));
}
}  // namespace

// The machine adds the drink bit to the glasses, and a glass holding just that bit matches dish
// 501. Two particle effects share one spot on the running jar: the white one stops emitting after
// 0.5 seconds and the strawberry one starts at 0.5, so the colour changes as the mixing goes on.
// Both times must change together or a gap or overlap appears. The three glasses use the Ids 5, 6
// and 7, counted on from Glasses. The anchor {0.5, 0} places machine and glasses by the middle of
// their bottom edge.
const Line strawberryShake = {501, {
    Row{.kind = Kind::Machine, .picture = "T5_JuiceMachine1.png", .places = {{ShakeMachine, {180, 301}, 1, 7}},
     .parts = {part(mixer, 2, 3), part(mixer, 4, Seen::Cooked), part(mixer, 5, Seen::Working).doing(churn),
               part(mixer, 6), part(mixer, 7, Seen::Idle), part(runningJar, Seen::Working),
               part("PJMSMachineParticleWhite.plist", Seen::Working).on(runningJar).pinnedAt({114, 65})
                   .doing(later(0.5f, stopEmitting())),
               part("PJMSMachineParticleStrawberry.plist", Seen::Working).on(runningJar).pinnedAt({114, 65})
                   .doing(emitsFrom(0.5f)),
               part(mixer, 8, 9).atWork(jiggle(1, 0.3f))},
     .anchor = {0.5f, 0}, .item = item::mixer, .onto = Glasses, .food = {{.adds = drink}}, .reach = Reach::Each,
     .landing = {getsFilled}, .shakes = {throb(1.03f, 1, 0.1f), hum}},
    Row{.kind = Kind::Holder, .picture = "T5_SJGlass1.png",
     .places = {{Glasses, {99, 110}, 1, 8, {31, 220}}, {Glasses + 1, {167, 176}, 0.95f, 8, {104, 278}},
                {Glasses + 2, {229, 241}, 0.9f, 8, {166, 329}}},
     .parts = {part(glass, 2), food(glass, 3, 4, drink), food(glass, 5, 7, drink).doing(grow(0.08f), drop(50, 0.08f)),
               part(glass, 8),
               food(glass, 9, drink).doing(grow(0.08f), seq(place({0, 50}), moveTo({}, 0.08f).eased(Ease::BounceOut))),
               part(glass, 10)},
     .anchor = {0.5f, 0}, .item = item::mixer, .recipes = {{drink, 501}}, .throwable = false,
     .emptied = "juice glass pick_truck 1.mp3"},
}};

// Potatoes name the Fryer as their target, and Start::BySource leaves the start to them, so the
// fryer has no tap entry of its own in the plan. It adds the fries bit to the plates, and that bit
// alone makes dish 502. The landings are set 0.1 seconds apart. The plates take the Ids 10 to 12;
// as they stand higher on the screen their scale falls from 1 to 0.9 and their z from 9 to 7, so
// nearer plates cover farther ones.
const Line frenchFries = {502, {
    Row{.kind = Kind::Machine, .picture = "T5_FFFryer1.png", .places = {{Fryer, {292, 21}, 1, 10, {370, 55}}},
     .parts = fryerParts(),
     .item = item::fryer, .onto = FriesPlates, .food = {{.adds = fries}}, .reach = Reach::Every,
     .landing = {getsFilled}, .apart = 0.1f,
     .start = Start::BySource, .needsRoom = false, .working = "deep fry_truck 1.mp3", .adding = "topping add.mp3"},
    Row{.kind = Kind::Holder, .picture = "T5_FrenchFriesPlate1.png",
     .places = {{FriesPlates, {298, 200}, 1, 9}, {FriesPlates + 1, {325, 274}, 0.95f, 8},
                {FriesPlates + 2, {345, 338}, 0.9f, 7}},
     .parts = {part(friesPlate, 2, 3), food(friesPlate, 4, 6, fries).late(0.1f).doing(grow(0.1f), jump(40, 0.1f)),
               part(friesPlate, 7, 9)},
     .item = item::fryer, .recipes = {{fries, 502}}, .throwable = false, .emptied = "donut plate pick_truck 1.mp3"},
    source({Potatoes, {139, 52}, 1, 2}, "T5_FrenchFrieRaw", 5, Fryer, {0.015f, 0.11f, 25}),
}};

// Sausages go from the tray to a grill and then to a plate, where toppings may follow. Each
// topping needs the sausage bit, and onion and sauce shut each other out through without. That
// leaves six possible sets, each with a recipe: sausage with cabbage is 4 | 8 = 12 and gives 504,
// and with onion as well 28 and gives 507. A new topping, or a loosened without, needs recipes for
// the new sets. The plate's parts run from back to front, with cabbage pictures 3 and 6 on either
// side of the sausage.
const Line tacos = {503, {
    Row{.kind = Kind::Cooker, .picture = "T5_TC_Gril1.png",
     .places = {{Grills, {840, 196}, 1, 5, {767, 189}}, {Grills + 1, {1002, 196}, 1, 4, {925, 197}},
                {Grills + 2, {804, 316}, 0.92f, 3, {735, 309}}, {Grills + 3, {947, 316}, 0.92f, 2, {874, 311}}},
     .parts = {overGrill("PJGrillFire.plist", Seen::Always, 1), part("T5_TC_Gril2.png").centred(),
               part(onGrill, 1, Seen::Raw).centred(), part(onGrill, 2, Seen::Cooked).centred(),
               part(onGrill, 3, Seen::Burnt).centred(),
               overGrill("PJGrillDotParticle.plist", Seen::Steaming, 2),
               overGrill("PJGrillDotParticleBurn.plist", Seen::Smoking, 3),
               overGrill("PJGrillSteamCont.plist", Seen::Steaming, 4),
               overGrill("PJGrillSteamContBurn.plist", Seen::Smoking, 5)},
     .item = item::griller, .onto = TacoPlates, .food = {{.adds = sausage}}, .burns = true,
     .fades = {.rawOut = Fades::never, .cookedOut = Fades::never, .burntIn = {0, 1}}, .shakes = {squash()},
     .working = "bbq fire_truck 13.mp3", .adding = "extra item add.mp3"},
    Row{.kind = Kind::Holder, .picture = "T5_TacosPlate1.png",
     .places = {{TacoPlates, {492, 203}, 1, 11}, {TacoPlates + 1, {647, 203}, 1, 10},
                {TacoPlates + 2, {506, 318}, 0.9f, 9}, {TacoPlates + 3, {640, 318}, 0.9f, 8}},
     .parts = {part(tacoPlate, 2), sprinkled(3, 3, cabbage),
               food(tacoPlate, 4, 5, sausage).late(0, 0.03f).doing(drop(60, 0.1f)),
               sprinkled(6, 6, cabbage), part(tacoPlate, 7), sprinkled(8, 11, onion).late(0.1f, 0.08f),
               sprinkled(12, 14, sauce).late(0.1f, 0.08f)},
     .item = item::tacoPlate,
     .recipes = {{sausage, 503}, {sausage | cabbage, 504}, {sausage | onion, 505}, {sausage | sauce, 506},
                 {sausage | cabbage | onion, 507}, {sausage | cabbage | sauce, 508}},
     .emptied = "oven plate pick_truck 2.mp3"},
    source({RawSausages, {989, 61}, 1, 1}, "T5_TacosRaw", 5, Grills),
    topping({Cabbage, {575, 78}, 1, 13}, "T5_TaccoCabbage", 3, item::cabbage, TacoPlates,
            {.adds = cabbage, .needs = sausage}, "cream add.mp3", bowlHop),
    topping({Onions, {458, 74}, 1, 13}, "T5_TaccoOnion", 9, item::onion, TacoPlates,
            {.adds = onion, .needs = sausage, .without = sauce}, "extra item add.mp3", bowlHop),
    topping({Sauce, {685, 75}, 1, 13}, "T5_TaccoRedChatni", 3, item::sauce, TacoPlates,
            {.adds = sauce, .needs = sausage, .without = onion}, "extra item add.mp3", bowlHop),
}};

// Gathers the lines by address, so they must be the same objects that are later passed to
// setupLine. The tap groups name nine of the eleven rows: ShakeMachine and Fryer are left out, as
// the player works them through Glasses and Potatoes. Only the topping bowls are highlighted. The
// tutorial for dish 503 joins its steps with +, so the taco lesson from tray to grill to plate
// comes first and the shake wish follows.
const Plan plan = {
    .music = "christmas playarea music_qv.mp3",
    .lines = {&strawberryShake, &frenchFries, &tacos},
    .taps = {{.rows = {Glasses}, .takes = Taps::Takes::HitOrReady, .backwards = true},
             {{FriesPlates, Potatoes}},
             {{Grills, TacoPlates, RawSausages, Cabbage, Onions, Sauce}}},
    .highlights = {Cabbage, Onions, Sauce},
    .tutorials = {
        {.dish = 503, .steps =
            wideAtFire(lesson(RawSausages, Grills, TacoPlates, 3, "Customer wants a Tacos. Let's get cooking!", 0.8f)) +
            wish(Glasses, 1, "Customer wants a Strawberry Shake!", 0.8f)},
    },
};
}  // namespace pajama
