/*
 * Describes the four cooking lines as constant tables of rows and joins them into one plan. Food
 * travels between rows by id: a source names the row it fills, a cooker or machine names the
 * holders it serves through onto, and a topping names the plates it lands on. What lies on a
 * holder is a set of Layer bits, and the holder's recipes turn that set into a dish number. The
 * motion functions near the top take a Cue and stretch their steps to its seconds, so the pictures
 * keep pace with the cooking. The plan points at the lines rather than holding them, so they have
 * to live as long as it does.
 */
#include "trucks/t10_pool/stations.h"

#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"

namespace pool {
namespace {
namespace item {
// These names sit in a namespace of their own because the same words are used twice more: oven,
// fryer, breadPlate and sausagePlate are also picture patterns below, and meat, tomato, cheese,
// spinach and strawberry are also Layer bits. Without the item:: prefix a row would pick up a
// pattern or a bit instead of an item number. The numbers are not consecutive, so a new item needs
// its own value and cannot be counted on from its neighbour.
constexpr ItemId oven{0}, fryer{1}, breadPlate{2}, drinkMaker{3}, sausagePlate{4}, donutFryer{7}, meat{8}, tomato{10},
    cheese{11}, spinach{12}, strawberry{14};
}

// In this pattern and the others below, %d takes a picture number. A part given two numbers covers
// that range, so part(maker, 2, 17) draws on numbers 2 to 17.
constexpr const char* maker = "T10N_Drink_Maker%d.png";
// Number 2 of the maker pattern, written out in full because the pieces placed with on(jug) refer
// to this one picture by its name. If the file is renamed, both this and the pattern have to
// change.
constexpr const char* jug = "T10N_Drink_Maker2.png";
constexpr const char* glass = "T10N_Drink_Glass%d.png";
// The numbers are split by state: 3 to 5 show the food raw, 6 to 8 cooked and 9 to 11 burnt, while
// 2 and 12 carry no state and belong to the basket itself. New pictures have to keep to these
// ranges or the ranges in the row must move with them.
constexpr const char* basket = "T10N_PS_Fryer%d.png";
// Number 1 is the bare plate, given as the row's own picture. The rest follow the layers: 2 to 5
// belong to the sausage, 6 to the spinach and 7 to 9 to the tomato.
constexpr const char* sausagePlate = "T10N_PS_Plate%d.png";
constexpr const char* fryer = "T10N_Donut_Fryer%d.png";
constexpr const char* donutPlate = "T10N_Donut_Plate%d.png";
// Numbers follow the oven's state: 2 raw, 3 cooked, 4 burnt, 5 shut. Number 6 is listed twice,
// once for an empty oven and once for a filled one, where it waits 0.1 seconds and hides just as
// number 7 comes in. That handover is what shuts the door.
constexpr const char* oven = "T10N_MB_OvenFood%d.png";
// Number 12, the top of the bread, is listed twice: once for bread without meat, where it rocks
// into place, and once for bread with meat, where it moves up by 35 and back. The unless(meat) on
// the first keeps the two from showing together.
constexpr const char* breadPlate = "T10N_MB_Plate%d.png";
// Shared by the spinach, strawberry, meat and cheese toppings; the tomato has a sound of its own.
constexpr const char* added = "extra item add_ZQD.mp3";
// Both the sausage baskets and the donut fryer use this while they work.
constexpr const char* frying = "deep fry_birthday.mp3";
// Played when a sausage plate or a bread plate is emptied. Glasses and donut plates name their own
// sounds.
constexpr const char* picked = "cake pick_christmas truck.mp3";

// Of a glass's time, the jug takes a tenth to tilt and a tenth to come back. In between it pours, and
// drifts to the right.
Motion drift(const Cue& c) { return moveBy({22, -9}, 0.8f * c.seconds); }

// The three shares, 0.1 + 0.8 + 0.1, add up to the whole cue. With a cue of 5 seconds the jug
// tilts for 0.5, pours for 4 and straightens for 0.5. If one share changes, streamRuns and
// smoothieRises have to follow, since they count on the same tenth at the start.
Motion jugPours(const Cue& c) { return seq(rotateTo(40, 0.1f * c.seconds), drift(c), rotateTo(0, 0.1f * c.seconds)); }

// Waits out the jug's tilt unseen, then makes the very same drift, so the stream stays at the
// spout. In a cue of 5 seconds it shows from 0.5 to 4.5 and is hidden again before the jug turns
// back.
Motion streamRuns(const Cue& c) { return seq(hide(), wait(0.1f * c.seconds), show(), drift(c), hide()); }

// Size zero keeps the drink out of sight while the jug tilts. It then starts at 0.85 by 0.3,
// nearly full width but shallow, and grows to full size over the time of the pouring, so the glass
// is full at 0.9 of the cue, just as the stream stops.
Motion smoothieRises(const Cue& c) {
    return seq(sized(0, 0), wait(0.1f * c.seconds), sized(0.85f, 0.3f), scaleTo(1, 0.8f * c.seconds));
}

// One act for both the raw and the cooked food in a basket, so the two move alike. It has to stay
// above potatoSausage, because objects at file scope are set up from top to bottom and that table
// uses it.
const Act dropsIntoOil = deepFried(25, 0.7f, 0.2f);

// The ring grows from 0.7 to full size over the whole cue and jiggles meanwhile. jiggle gives back
// an act, not a motion, hence the second call with the cue. The raw and the cooked pictures each
// use this, so each starts again from 0.7.
Motion swellsInOil(const Cue& c) { return seq(sized(0.7f, 0.7f), both(scaleTo(1, c.seconds), jiggle(1, 0.12f)(c))); }

// Bubbles are seen only over the oil: small ones all the time, big ones while something fries.
Part smallBubbles(const char* oil, Vec2 at = {}) { return part("CMNBubbleMin.plist").within(oil, at); }

// The oil argument names the picture the bubbles are kept within, and at shifts them against it.
// The baskets leave the shift at zero, while the donut fryer passes {-15, 16} to both kinds of
// bubbles so that they stay together.
Part bigBubbles(const char* oil, Vec2 at = {}) { return part("CMNBubbleMax.plist", Seen::Working).within(oil, at); }

// In the middle of an oven's floor.
Part inOven(Part fumes) { return fumes.centred().scaled(0.8f).doing(atHeight(22)); }
}  // namespace

// The machine itself never moves: every glass has a jug of its own, made of the machine's pictures.
const Line drink = {.dish = 501, .rows = {
    Row{.kind = Kind::Machine, .picture = "T10N_Drink_Maker1.png", .places = {{DrinkMaker, {96, 66}, 1, 15}},
     .parts = {part(maker, 2, 17)}, .item = item::drinkMaker, .onto = Glasses, .food = {{.adds = smoothie}},
     .reach = Reach::Each, .working = "coffee pour_christmas truck.mp3", .heard = {0.1f, 0.9f}},
    Row{.kind = Kind::Holder, .picture = "T10N_Drink_Glass1.png",
     .places = {{Glasses, {92, 144}, 1, 9, {140, 195}}, {Glasses + 1, {127, 234}, 1, 8, {169, 285}},
                {Glasses + 2, {158, 320}, 1, 7, {202, 373}}},
     .parts = {part(jug, Seen::Working).movedBy({-83, 55}).doing(jugPours),
               part(maker, 2, 6, Seen::Working).on(jug),
               part("T10N_Drink_MakerPour.png", Seen::Working).movedBy({27, 28}).doing(streamRuns),
               part(glass, 2, Seen::Cooked).around({0.6f, 0.1f}).doing(smoothieRises),
               food(glass, 3, 6, smoothie).late(0, 0.05f).doing(drop(40, 0.12f)), part(glass, 7)},
     .anchor = {0.5f, 0}, .item = item::drinkMaker, .fades = {.cookedIn = {0, 0}}, .recipes = {{smoothie, 501}},
     .throwable = false, .emptied = "coffee cup pick_christmas truck.mp3"},
}, .under = {decor("T10N_BaseTable.png", {92, -17}, 7)}};

// Raw sausages go to the baskets, the baskets serve the plates, and tomato and spinach go onto a
// plate. Both toppings need the sausage first, which matters because no recipe exists for a
// topping alone. A plate with sausage and spinach holds 2 | 8 = 10 and is dish 504; adding tomato
// makes 14, dish 505, whichever topping came first. The second and third places are drawn smaller,
// about 0.9 and 0.8, and the baskets' second positions shrink to match the plates.
const Line potatoSausage = {502, {
    Row{.kind = Kind::Cooker, .picture = "T10N_PS_Fryer1.png",
     .places = {{Baskets, {852, 192}, 1, 9, {913, 172}}, {Baskets + 1, {829, 270}, 0.9f, 8, {886, 257, 0.9f}},
                {Baskets + 2, {806, 338}, 0.82f, 7, {863, 330, 0.8f}}},
     .parts = {part(basket, 2), frames("T10N_PS_Fryer2_%d.png", 11, 0.075f), smallBubbles("T10N_PS_Fryer2_1.png"),
               part(basket, 3, 5, Seen::Raw).late(0, 0.03f).doing(dropsIntoOil),
               part(basket, 6, 8, Seen::Cooked).late(0.09f).doing(dropsIntoOil), part(basket, 9, 11, Seen::Burnt),
               bigBubbles("T10N_PS_Fryer2_1.png"), steam("T10_Steam.plist", {80, 45}),
               smoke("DHCommonSteamBurn.plist", {80, 45}), part(basket, 12)},
     .item = item::fryer, .onto = SausagePlates, .food = {{.adds = sausage}}, .burns = true, .working = frying},
    Row{.kind = Kind::Holder, .picture = "T10N_PS_Plate1.png",
     .places = {{SausagePlates, {708, 163}, 1, 9}, {SausagePlates + 1, {693, 256}, 0.9f, 8},
                {SausagePlates + 2, {681, 340}, 0.8f, 7}},
     .parts = {food(sausagePlate, 2, sausage).late(0.2f).doing(seq(faded(0), fadeIn(0.1f))),  // their shadow
               food(sausagePlate, 3, 5, sausage).late(0.05f, 0.05f).doing(drop(65, 0.12f)),
               food(sausagePlate, 6, spinach).around({0.75f, 0.25f})
                   .doing(grow(0.06f), seq(moveTo({0, 30}, 0.16f), moveTo({}, 0.12f))),
               food(sausagePlate, 7, 9, tomato).around({0.5f, 0.2f}).doing(rock(35))},
     .item = item::sausagePlate,
     .recipes = {{sausage, 502}, {sausage | tomato, 503}, {sausage | spinach, 504}, {sausage | tomato | spinach, 505}},
     .emptied = picked},
    source({RawSausages, {889, 59}, 1, 2}, "T10N_PS_Raw", 11, Baskets, {0.01f, 0.15f, 35}),
    topping({Tomato, {748, 64}, 1, 14}, "T10N_PS_Tomato", 6, item::tomato, SausagePlates,
            {.adds = tomato, .needs = sausage}, "cream add_ZQD.mp3", {0.025f, 0.18f, 35}),
    topping({Spinach, {575, 309}, 1, 12}, "T10N_PS_Spinach", 12, item::spinach, SausagePlates,
            {.adds = spinach, .needs = sausage}, added, {0.02f, 0.18f, 35, {5, 6, 7, 8, 9, 10, 11, 12}}),
}};

// The fryer fries whether there is room or not.
const Line donut = {.dish = 510, .rows = {
    Row{.kind = Kind::Machine, .picture = "T10N_Donut_Fryer1.png",
     .places = {{DonutFryer, {1062, 42}, 1, 16, {1026, 31}}},
     .parts = {part(fryer, 2), frames("T10N_Donut_Fryer2_%d.png", 11, 0.075f).movedBy({-1, -1}),
               part(fryer, 3, 4, Seen::Raw).doing(swellsInOil), part(fryer, 5, 6, Seen::Cooked).doing(swellsInOil),
               part(fryer, 7),
               smallBubbles("T10N_Donut_Fryer2_1.png", {-15, 16}), bigBubbles("T10N_Donut_Fryer2_1.png", {-15, 16}),
               steam("T10_Steam.plist", {107, 80})},
     .item = item::donutFryer, .onto = DonutPlates, .food = {{.adds = doughRing}}, .reach = Reach::Every,
     .start = Start::ByTap, .needsRoom = false, .halfTimeToLearn = true, .working = frying},
    Row{.kind = Kind::Holder, .picture = "T10N_Donut_Plate1.png",
     .places = {{DonutPlates, {1007, 181}, 1, 12}, {DonutPlates + 1, {968, 265}, 0.9f, 11},
                {DonutPlates + 2, {934, 339}, 0.84f, 10}},
     .parts = {food(donutPlate, 2, 3, doughRing).doing(rock(35)),
               food(donutPlate, 4, 5, strawberry).doing(seq(place({0, 20}), moveTo({}, 0.2f).eased(Ease::BackOut)))},
     .item = item::donutFryer, .recipes = {{doughRing, 510}, {doughRing | strawberry, 511}},
     .emptied = "cup cake pick_christmas truck.mp3"},
    topping({Strawberries, {1068, 280}, 1, 8}, "T10N_Donut_Strawberry", 10, item::strawberry, DonutPlates,
            {.adds = strawberry, .needs = doughRing}, added, {0.01f, 0.15f, 35}),
}, .under = {decor("T10N_BaseTable.png", {1066, -16}, 7).mirrored()}};

// An oven's door shuts a moment after the bread went in. The top of the bread lifts to let the meat in.
const Line meatBread = {.dish = 506, .rows = {
    Row{.kind = Kind::Cooker, .picture = "T10N_MB_OvenFood1.png",
     .places = {{Ovens, {266, 79}, 1, 7, {214, 53}}, {Ovens + 1, {272, 159}, 1, 6, {217, 138}},
                {Ovens + 2, {278, 238}, 1, 5, {223, 223}}},
     .parts = {part(oven, 2, Seen::Raw).doing(grow(0.1f)), part(oven, 3, Seen::Cooked).doing(grow(0.1f)),
               part(oven, 4, Seen::Burnt),
               inOven(steam("T10_Steam.plist", {})).late(0.1f),
               part(oven, 5, Seen::Shut).late(0.12f).doing(glow(50, 170, 0.55f)),
               inOven(smoke("DHCommonSteamBurn.plist", {})), part(oven, 6, Seen::Empty),
               part(oven, 6, Seen::Filled).doing(seq(wait(0.1f), hide())), part(oven, 7, Seen::Filled).late(0.1f),
               part(oven, 1, Seen::Locked), part(oven, 8, Seen::Locked)},
     .item = item::oven, .onto = BreadPlates, .food = {{.adds = bread}}, .burns = true, .fades = {.rawOut = {0.9f, 1}},
     .starting = "oven door_ZQD.mp3", .working = "oven run_tea party_3.mp3"},
    Row{.kind = Kind::Holder, .picture = "T10N_MB_Plate1.png",
     .places = {{BreadPlates, {442, 169}, 1, 14}, {BreadPlates + 1, {455, 262}, 0.9f, 13},
                {BreadPlates + 2, {464, 343}, 0.8f, 12}},
     .parts = {food(breadPlate, 2, 3, bread).around({0.5f, 0.35f}).late(0, 0.03f).doing(rock(40, 10)),
               food(breadPlate, 4, 11, meat).late(0, 0.01f).doing(grow(0.2f)),
               food(breadPlate, 12, bread).unless(meat).around({0.5f, 0.35f}).late(0.06f).doing(rock(40, 10)),
               food(breadPlate, 12, bread | meat).doing(seq(moveTo({0, 35}, 0.1f), moveTo({}, 0.1f))),
               food(breadPlate, 13, 14, cheese).late(0, 0.035f).doing(drop(50, 0.14f))},
     .item = item::breadPlate,
     .recipes = {{bread, 506}, {bread | cheese, 507}, {bread | meat, 508}, {bread | meat | cheese, 509}},
     .emptied = picked},
    source({RawBread, {441, 50}, 1, 14}, "T10N_MB_Raw", 12, Ovens, {0.015f, 0.18f, 35}),
    topping({Meat, {606, 60}, 1, 15}, "T10N_MB_Meat", 11, item::meat, BreadPlates, {.adds = meat, .needs = bread},
            added, {0.01f, 0.18f, 35}),
    topping({Cheese, {580, 174}, 1, 14}, "T10N_MB_Cheese", 9, item::cheese, BreadPlates,
            {.adds = cheese, .needs = bread}, added, {0.015f, 0.18f, 35}),
}, .under = {decor("T10N_MB_Oven%d.png", 1, 5, {294, 213}, 3), decor("T10N_MB_Oven6.png", {445, 190}, 8)}};

// Gathers what the kitchen needs beyond the rows. The tap groups stand in the same order as the
// lines, and only the glasses ask for FirstReady. DrinkMaker is in no group, whereas DonutFryer
// is, as it starts by a tap. The highlights are exactly the rows made with topping. Each tutorial
// is tied to the first dish of its line, 506 for bread and 502 for sausage, and the bread one goes
// on with a wish for a smoothie. A new station or topping has to be entered here as well as in its
// line.
const Plan plan = {
    .music = "christmas playarea music_qv.mp3",
    .thrown = "dustbin throw.mp3",
    .lines = {&drink, &potatoSausage, &donut, &meatBread},
    .taps = {{{Glasses}, Taps::Takes::FirstReady},
             {{RawSausages, Tomato, Spinach, Baskets, SausagePlates}},
             {{DonutFryer, DonutPlates, Strawberries}},
             {{RawBread, Ovens, BreadPlates, Meat, Cheese}}},
    .highlights = {Tomato, Spinach, Strawberries, Meat, Cheese},
    .tutorials = {
        {.dish = 506, .steps = wideAtFire(lesson(RawBread, Ovens, BreadPlates, 0,
                                                 "Customer wants a Meat Bread. Let's get cooking!", 0.8f)) +
            wish(Glasses, 1, "Customer wants a Strawberry Smoothie!", 0.8f)},
        {.dish = 502, .steps = wideAtFire(lesson(RawSausages, Baskets, SausagePlates, 1,
                                                 "Customer wants a Potato Sausage. Let's get cooking!", 0.8f))},
    },
};
}  // namespace pool
