/*
 * Describes the Friendship kitchen as data: four lines of stations, gathered with their taps and
 * tutorials in one plan. Food follows `onto` from a cooker or machine to a plate or glass,
 * toppings add their own layer bits there, and `recipes` turns the combined bits into a dish. The
 * helpers above the lines build the moving pictures. Pouring and filling are timed as shares of
 * the cue's seconds, so they stay in step when an upgrade makes a station faster.
 */
#include "trucks/t24_friendship/stations.h"

#include "foundation/effects/motions.h"
#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"

namespace friendship {
namespace {
namespace item {
// These must equal the item ids in the truck's configuration, since a station finds its upgrades
// through them.
constexpr ItemId waffleMachine{0}, wafflePlate{1}, tikkiPan{2}, juiceMachine{3}, tikkiPlate{4}, mayo{5},
    oven{8}, strawberry{11}, spinach{12}, iceCream{13};
}

constexpr const char* pan = "T24N_TikkiPan%d.png";
constexpr const char* iron = "T24N_WaffleMachine%d.png";
constexpr const char* inOven = "T24N_OvenItem%d.png";
constexpr const char* plop = "extra item add_tamber louxin.mp3";
constexpr const char* squirt = "cream add_tamber louxin.mp3";

// The bowls share one hop and squash, and differ in the step between pictures and in the picture
// numbers passed as `stay`, none by default.
Row bowl(Place place, const char* name, int last, ItemId item, int plates, Food food, const char* sound, float step,
         std::vector<int> stay = {}) {
    const Hop hop{step, 0.18f, 35, std::move(stay)};
    return topping(std::move(place), name, last, item, plates, food, sound, hop, squash());
}

// All food is tossed onto its plate, picture by picture.
Part plated(const char* plate, int first, int last, Layer layer, float apart = 0) {
    // `apart` staggers the pictures of one layer. Spinach has pictures 2 to 8 at 0.018, so the
    // last starts 6 x 0.018 = 0.108 after the first. Left at 0, they all start together.
    return food(plate, first, last, layer).late(0, apart).doing(tossed(40));
}

// The bubbles are cut to the shape of the pan's second picture, which keeps them inside it.
Part inOil(const char* particles, Seen seen) { return part(particles, seen).cutTo("T24N_TikkiPan2.png", {66, 85}); }

// A ladle pours batter twice, in the first fifth of the time; then the lid comes down.
Motion ladleTwice(const Cue& c) {
    // The shares add up to 0.01 + 0.09 + 0.01 + 0.09 = 0.2, which is 1.4 seconds of a 7 second
    // waffle. The move between the pours also resets turn and scale, without which the second tip
    // would have nothing left to change.
    const float move = 0.01f * c.seconds;
    const Motion tip = both(scaleTo(1, 1.1f, 9 * move), rotateTo(5, 9 * move));
    return seq(moveTo({-10, -5}, move), tip, both(moveTo({-58, 11}, move), scaleTo(1, move), rotateTo(0, move)), tip,
               hide());
}

// The batter left in the ladle. It is attached to the ladle's picture and shrinks as the ladle
// tips, each pour going on from the size the one before left.
Part inLadle(int number, Vec2 anchor, Size first, Size second) {
    // The sizes are captured by value because the motion is made later, after this function has
    // returned.
    return part(iron, number, Seen::Working).on("T24N_WaffleMachine13.png").around(anchor).doing([=](const Cue& c) {
        // A pour takes 0.01 + 0.09 of the time, the same beat as ladleTwice. Change both together,
        // or the batter shrinks while the ladle is level.
        const auto pourTo = [&](Size left) {
            return seq(hide(), wait(0.01f * c.seconds), show(), scaleTo(left.width, left.height, 0.09f * c.seconds));
        };
        return seq(pourTo(first), pourTo(second));
    });
}

// It spreads from a point, once this part of the time is over.
Part batter(int number, Vec2 anchor, float from) {
    // The two batters start at 0.01 and 0.11 and grow for 0.09, exactly while the ladle is tipped
    // over them.
    return part(iron, number, Seen::Raw).around(anchor).doing(swell(0, from, from + 0.09f));
}

// Runs the motion once pouring is over, plus a fixed 0.08 seconds. At 7 seconds of cooking that is
// 1.4 + 0.08 = 1.48. The open and closed lids both change through this, so they swap at the same
// moment.
Act withTheLid(Motion motion) { return later(0.2f, seq(wait(0.08f), std::move(motion))); }

// Both acts must stay above the waffle line, which uses them: constants in one file that are built
// at start-up are built from top to bottom.
const Act clampShut = then(wobble(0.08f), quiver(0.992f, 0.1f, 0.2f));
const Act springOpen = wobble(0.08f, -0.1f);

// The pancake's ladle, what runs out of it, and the batter that spreads.
Motion ladleOnce(const Cue& c) {
    // Arrives after 0.05 of the time, tips for 0.2 and is gone at 0.25. The three motions below
    // end at 0.25 too, when the cooked pancake begins to fade in; in a 6 second oven that is 1.5
    // seconds.
    return seq(moveTo({49, 18}, 0.05f * c.seconds), rotateTo(-40, 0.2f * c.seconds), hide());
}

Motion runOut(const Cue& c) { return seq(wait(0.1f * c.seconds), scaleTo(0.4f, 0.15f * c.seconds)); }

// Hidden before its first wait, so the stream can't be seen until the ladle has arrived at 0.05.
Motion trickle(const Cue& c) {
    return seq(hide(), sized(1, 0.6f), wait(0.05f * c.seconds), show(), scaleTo(1, 0.05f * c.seconds),
               wait(0.15f * c.seconds), hide());
}

Motion spread(const Cue& c) {
    return seq(hide(), sized(0.2f, 0.2f), wait(0.1f * c.seconds), show(), scaleTo(1, 0.15f * c.seconds));
}

// The three plates share one position, so `only` picks the plate and the anchor makes the pancake
// grow out of that plate's spot. It swells to 1.2 while rising 40, then settles to its real size
// and place, 0.2 seconds in all.
Part pancakeOn(int place, Vec2 anchor) {
    return food("T24N_PanCakePlate#_%d.png", 2, cake).only(place).around(anchor)
        .doing(seq(sized(0, 0), both(moveTo({0, 40}, 0.1f), scaleTo(1.2f, 0.06f)),
                   both(moveTo({}, 0.1f), scaleTo(1, 0.1f))));
}

// The juice tap lifts, opens and trembles; the juice rises, and fruit sinks in bit by bit.
Motion hum(const Cue& c) {
    // The targets are counted from the tap's own place, so each tap trembles where it stands. The
    // lift follows the cooking time, but the tremble keeps its fixed 0.15 seconds at any upgrade
    // level.
    const Vec2 lifted = c.at + Vec2{0, 3};
    return seq(moveTo(lifted, 0.1f * c.seconds),
               forever(seq(moveTo(lifted + Vec2{1, 0}, 0.15f), moveTo(lifted, 0.15f))));
}

Motion pullLever(const Cue& c) { return rotateTo(20, 0.1f * c.seconds); }

Motion startRunning(const Cue& c) { return seq(sized(1, 0.4f), scaleTo(1, 0.1f * c.seconds)); }

// Waits 0.1 while the lever is pulled, then rises for the other 0.9, so the glass is full just as
// the time runs out.
Motion rise(const Cue& c) {
    return seq(hide(), place({-3, -44}), wait(0.1f * c.seconds), show(), moveTo({}, 0.9f * c.seconds));
}

// Fruit numbered below 6 comes in one by one: number 2 waits until 0.3 + 0.2 = 0.5 and has sunk in
// by 0.58. From 6 up it waits until 0.95 and lands at 1, on top of juice that has finished rising.
Motion sinkIn(const Cue& c) {
    const bool onTop = c.number >= 6;
    const float from = onTop ? 0.95f : 0.3f + 0.1f * static_cast<float>(c.number);
    return seq(hide(), place({0, 15}), wait(from * c.seconds), show(), moveTo({}, (onTop ? 0.05f : 0.08f) * c.seconds));
}
}  // namespace

// Mayo and spinach both need a patty on the plate, but not each other, and either may come first
// because the bits add up the same: 4 + 8 + 16 = 28 is dish 509. A row's places take consecutive
// ids, so pans 16 to 18 end right before the plates at 19.
const Line tikki = {.dish = 506, .rows = {
    Row{.kind = Kind::Cooker, .picture = "T24N_TikkiPan1.png",
     .places = {{TikkiPans, {97, 167}, 1, 7, {54, 233}}, {TikkiPans + 1, {146, 258}, 0.9f, 6, {102, 322}},
                {TikkiPans + 2, {193, 342}, 0.8f, 5, {150, 401}}},
     // It bubbles in the first half of the time, and steams in the second.
     .parts = {frames("T24N_TikkiOil%d.png", 11, 0.1f).movedBy({1, 36}),
               part(pan, 3, 6, Seen::Raw).doing(jiggle(1, 0.09f)),
               part(pan, 7, 10, Seen::Cooked).doing(jiggle(1, 0.09f)), part(pan, 11, 14, Seen::Burnt),
               inOil("DHOilBubbleConti.plist", Seen::Always),
               inOil("DHOilBubbleStart.plist", Seen::Working).doing(later(0.5f, stopEmitting())),
               steam("DHCommonSteam.plist", {65, 80}).doing(emitsFrom(0.5f)),
               smoke("DHCommonSteamBurn.plist", {65, 80}), part(pan, 15)},
     .item = item::tikkiPan, .onto = TikkiPlates, .food = {{.adds = patty}}, .landing = {squash()}, .burns = true,
     .working = "deep fry_ZQD.mp3", .adding = plop},
    Row{.kind = Kind::Holder, .picture = "T24N_TikkiPlate1.png",
     .places = {{TikkiPlates, {450, 177}, 1, 9}, {TikkiPlates + 1, {418, 261}, 0.9f, 8},
                {TikkiPlates + 2, {433, 342}, 0.8f, 7}},
     .parts = {plated("T24N_TikkiPlate%d.png", 2, 8, spinach, 0.018f),
               plated("T24N_TikkiPlate%d.png", 9, 12, patty, 0.04f), plated("T24N_TikkiPlate%d.png", 13, 13, mayo)},
     .item = item::tikkiPlate,
     .recipes = {{patty, 506}, {patty | mayo, 507}, {patty | spinach, 508}, {patty | mayo | spinach, 509}},
     .emptied = "pick 1_tamber louxin.mp3"},
    bowl({Spinach, {311, 323}, 1, 9}, "T24N_Spinach", 10, item::spinach, TikkiPlates, {.adds = spinach, .needs = patty},
         plop, 0.015f, {2}),
    bowl({Mayo, {264, 207}, 1, 9}, "T24N_Mayo", 4, item::mayo, TikkiPlates, {.adds = mayo, .needs = patty}, squirt,
         0.06f),
    source({RawTikki, {177, 59}, 1, 1}, "T24N_TikkiRaw", 10, TikkiPans, {0.014f, 0.18f, 35, {2, 10}}),
}, .over = {decor("T24N_Box1.png", {332, 90}, 1)}};

// Everything turns on the first fifth of the time: the ladle pours until 0.2, then the lid closes,
// the running sound starts and raw batter begins to fade into cooked waffle. Move one of these and
// the others must follow. Strawberry has two pictures, listed before and after the ice cream, and
// both belong to the same layer, so one strawberry shows both.
const Line waffle = {501, {
    Row{.kind = Kind::Cooker, .picture = "T24N_WaffleMachine1.png",
     .places = {{WaffleIrons, {1064, 197}, 1, 9, {1083, 215}}, {WaffleIrons + 1, {1008, 283}, 0.9f, 8, {1021, 303}},
                {WaffleIrons + 2, {960, 361}, 0.8f, 7, {983, 386}}},
     .parts = {part(iron, 2), batter(3, {0.6f, 0.35f}, 0.01f), batter(4, {0.3f, 0.45f}, 0.11f), part(iron, 11, 12),
               part(iron, 5, 6, Seen::Cooked), part(iron, 7, 8, Seen::Burnt), smoke("CMNBurn.plist", {65, 53}),
               part(iron, 9, Seen::Working)
                   .doing(hide(), withTheLid(show()), sounding("toaster run_davozadar odudo_13.mp3", 0.2f)),
               part(iron, 10).atWork(withTheLid(hide())),
               part(iron, 13, Seen::Working).movedBy({-44, -6}).around({0.65f, 0.67f}).doing(ladleTwice),
               inLadle(14, {0.67f, 0.7f}, {0.9f, 0.9f}, {0.6f, 0.6f}),
               inLadle(15, {0.7f, 0.75f}, {0.9f, 1}, {0.8f, 0.95f})},
     .item = item::waffleMachine, .onto = WafflePlates, .food = {{.adds = wafer}}, .landing = {squash()}, .burns = true,
     .fades = {.rawOut = {0.2f, 1}, .cookedIn = {0.2f, 1}}, .shakes = {later(0.2f, clampShut)},
     .whenDone = {springOpen}, .adding = plop},
    Row{.kind = Kind::Holder, .picture = "T24N_WafflePlate1.png",
     .places = {{WafflePlates, {675, 168}, 1, 9}, {WafflePlates + 1, {717, 256}, 0.9f, 8},
                {WafflePlates + 2, {701, 340}, 0.8f, 7}},
     .parts = {plated("T24N_WafflePlate%d.png", 2, 3, wafer, 0.04f), plated("T24N_WafflePlate%d.png", 4, 4, strawberry),
               plated("T24N_WafflePlate%d.png", 5, 5, iceCream), plated("T24N_WafflePlate%d.png", 6, 6, strawberry)},
     .item = item::wafflePlate,
     .recipes = {{wafer, 501}, {wafer | strawberry, 502}, {wafer | iceCream, 503},
                 {wafer | strawberry | iceCream, 504}},
     .emptied = "pick 2_tamber louxin.mp3"},
    source({Dough, {821, 75}, 1, 1}, "T24N_WaffleRaw", 6, WaffleIrons),
    bowl({Strawberries, {867, 229}, 1, 10}, "T24N_Strawberry", 10, item::strawberry, WafflePlates,
         {.adds = strawberry, .needs = wafer}, plop, 0.03f, {10}),
    bowl({IceCream, {831, 336}, 1, 9}, "T24N_IceCream", 7, item::iceCream, WafflePlates,
         {.adds = iceCream, .needs = wafer}, squirt, 0.03f, {2, 6}),
}};

// The plates stand so close together that they share one place.
const Line pancake = {.dish = 510, .rows = {
    Row{.kind = Kind::Machine, .picture = "T24N_Oven#.png",
     .places = {{Ovens, {462, 47}, 1, 3, {421, 95}, "0"}, {Ovens + 1, {566, 47}, 1, 3, {532, 95}, "1"},
                {Ovens + 2, {671, 47}, 1, 3, {643, 95}, "2"}},
     .parts = {part(inOven, 0, Seen::Working).movedBy({10, 0}).doing(sounding("bbq fire_truck 13.mp3", 0.25f, 0.5f)),
               part(inOven, 1, Seen::Raw).movedBy({10, 0}).doing(spread),
               part(inOven, 2, Seen::Cooked).movedBy({10, 0}), part(inOven, 3, Seen::Working).movedBy({10, 0}),
               part(inOven, 4, Seen::Working).movedBy({59, -32}).around({0.15f, 0.6f}).doing(ladleOnce),
               part(inOven, 5, Seen::Working).on("T24N_OvenItem4.png").around({0.1f, 0.6f}).doing(runOut),
               part(inOven, 6, Seen::Working).movedBy({45, 33}).around({0.6f, 0.8f}).doing(trickle)},
     .item = item::oven, .onto = PancakePlates, .food = {{.adds = cake}}, .landing = {squash()},
     .halfTimeToLearn = true, .fades = {.rawOut = Fades::never, .cookedIn = {0.25f, 1}}, .adding = squirt},
    Row{.kind = Kind::Holder, .picture = "T24N_PanCakePlate#_1.png",
     .places = {{PancakePlates, {566, 294}, 1, 12, {}, "0"}, {PancakePlates + 1, {566, 294}, 1, 13, {}, "1"},
                {PancakePlates + 2, {566, 294}, 1, 14, {}, "2"}},
     .parts = {pancakeOn(0, {0.7f, 0.4f}), pancakeOn(1, {0.22f, 0.4f}), pancakeOn(2, {0.45f, 0.08f})},
     .item = item::oven, .recipes = {{cake, 510}}, .throwable = false, .emptied = "pick 3_tamber louxin.mp3"},
}, .under = {decor("T24N_OvenBack1.png", {565, 84}, 1),
             decor("T24N_OvenBack2.png", {565, 84}, 1).doing(glow(35, 252, 0.25f)),
             decor("T24N_OvenBack%d.png", 3, 6, {565, 84}, 1), decor("T24N_PanCakePlateBack.png", {572, 277}, 5)}};

// Glasses name the juice machine as their item, as the pancake plates name the oven. Each pair
// therefore goes by one item's upgrades, and a tap always has its glass. There is no source row,
// so the player has nothing to put in. The juice's fade is cut to {0, 0} because `rise` already
// brings it into view.
const Line drink = {.dish = 505, .rows = {
    Row{.kind = Kind::Holder, .picture = "T24N_DrinkGlass1.png",
     .places = {{Glasses, {942, 28}, 1, 3, {936, 113}}, {Glasses + 1, {998, 28}, 1, 2, {1006, 113}},
                {Glasses + 2, {1054, 28}, 1, 1, {1076, 113}}},
     .parts = {part("T24N_DrinkPourIMG.png", Seen::Filled).movedBy({29, 23}).around({0.1f, 1})
                   .doing(startRunning, sounding("juice pour_vizi vevav.mp3", 0.1f)),
               part("T24N_DrinkGlass2.png", Seen::Cooked).cutTo("T24N_DrinkGlass2.png", {37, 46}).doing(rise),
               frames("T24N_DrinkTopFrm%d.png", 16, 0.1f).on("T24N_DrinkGlass2.png").pinnedAt({20, 42}),
               part("T24N_DrinkGlass%d.png", 3, 10, Seen::Filled).doing(sinkIn), part("T24N_DrinkGlass%d.png", 11)},
     .anchor = {0.4f, 0.15f}, .item = item::juiceMachine, .fades = {.cookedIn = {0, 0}}, .recipes = {{juice, 505}},
     .throwable = false, .emptied = "pick 4_tamber louxin.mp3"},
    Row{.kind = Kind::Machine, .picture = "T24N_DMachine1.png",
     .places = {{JuiceTaps, {948, 88}, 1, 4}, {JuiceTaps + 1, {1004, 88}, 1, 3}, {JuiceTaps + 2, {1060, 88}, 1, 2}},
     .parts = {part("T24N_DMachine2.png").movedBy({17, -15}).around({0.05f, 0.7f}).atWork(pullLever)},
     .item = item::juiceMachine, .onto = Glasses, .food = {{.adds = juice}}, .reach = Reach::Each, .landing = {wait(0)},
     .shakes = {hum}},
}, .under = {decor("T24N_DMachineBack1.png", {996, 91}, 1)}, .over = {decor("T24N_DMachineUp1.png", {996, 91}, 4)}};

// The first two tap groups list plates, raw food, toppings and cooker, while pancakes and juice
// have just their plates or glasses, served from the first that is ready. The waffle lesson goes
// on to serve a glass, which covers both dishes taught on level 1. The pancake lesson has no
// cooking step: it waits for the oven, then points at the plates.
const Plan plan = {
    .music = "tea party playarea music_qv.mp3",
    .lines = {&tikki, &waffle, &pancake, &drink},
    .taps = {{{TikkiPlates, RawTikki, Mayo, Spinach, TikkiPans}},
             {{WafflePlates, Dough, Strawberries, IceCream, WaffleIrons}},
             {{PancakePlates}, Taps::Takes::FirstReady},
             {{Glasses}, Taps::Takes::FirstReady}},
    .highlights = {Strawberries, IceCream, Mayo, Spinach},
    .tutorials = {
        {.dish = 501, .steps = lesson(Dough, WaffleIrons, WafflePlates, 3,
                                      "Customer wants a Waffle. Let's get cooking!", 0.8f) +
                               serving(Glasses, 1, 0.8f)},
        {.dish = 506, .steps = focused(
            lesson(RawTikki, TikkiPans, TikkiPlates, 0, "Customer wants a Tikki. Let's get cooking!", 0.8f),
            {{TikkiPans, {}, 0.9f}})},
        {.dish = 510, .steps = {
            {.form = Step::Form::Wait, .station = Ovens, .customer = 1, .circle = 0.9f},
            {.station = PancakePlates, .bubble = 1, .circle = 0.8f},
        }},
    },
};
}  // namespace friendship
