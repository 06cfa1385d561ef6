/*
 * Lays out the Carnival's four production lines as constant data and ties them together in one
 * plan. Food moves from a source, topping or machine towards the row named as its target, and a
 * holder's recipes turn the layers gathered there into a dish number. Rows refer to each other by
 * place id and foods by layer bit, so a change to either has to be carried through recipes, tap
 * groups and tutorials. The small functions at the top supply the motions and the rows that differ
 * in few details.
 */
#include "trucks/t20_carnival/stations.h"

#include "engine/node.h"
#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"

namespace carnival {
namespace {
namespace item {
// The numbers skip 5, 9 and 11, so each one is written out and none may be derived from its
// position.
constexpr ItemId pan{0}, tacosPlate{1}, grill{2}, bbqPlate{3}, jug{4}, fryer{6}, paneer{7}, veg{8}, cabbage{10},
    chana{12};
}

constexpr const char* jug = "T20N_DrinkJug%d.png";
constexpr const char* fryer = "T20N_Fryer%d.png";
constexpr const char* pan = "T20N_TacosPan%d.png";
constexpr const char* tacosPlate = "T20N_TacosPlate%d.png";
constexpr const char* added = "extra item add_tamber louxin.mp3";

// Splits the time it is given: a tenth waiting, the rest rising. With c.seconds at 5, the wait
// takes 0.5 and the move 4.5, so both finish with the pouring however fast the jug is.
Motion lemonadeRises(const Cue& c) {
    return seq(sized(0.8f, 0.8f), wait(0.1f * c.seconds), moveTo({5, 46}, 0.9f * c.seconds));
}

// Shared by the fryer and the taco pans, for the raw and the cooked pictures alike, so a change
// here shows in both lines.
const Act frying = jiggle(1, 0.09f, 3);

Motion laidOnGrill(const Cue& c) {
    // Indexed by c.number without a check, so there must be one angle for each stick, numbered
    // from 0. The values repeat the tilts in the places of the Sticks row, where the third leaves
    // out its 0. A fifth stick needs an entry in both.
    constexpr float degrees[] = {-8, -5, 0, 5};
    const float seconds = 0.1f * c.seconds;
    // The stick starts a little too large and tilted to -10, then settles to full size and its own
    // angle within a tenth of c.seconds.
    return seq(sized(1.1f, 1.1f), rotateTo(-10, 0), both(scaleTo(1, seconds), rotateTo(degrees[c.number], seconds)));
}

std::vector<Part> onStick() {
    const Act pulse = sizzle(0.02f);
    std::vector<Part> parts;
    // Pictures of a filling are numbered from 0 in three runs of equal length: raw, cooked, burnt.
    // Paneer with 4 pieces uses 0 to 3, 4 to 7 and 8 to 11; veg with 5 uses 0 to 4, 5 to 9 and 10
    // to 14. The count passed in therefore has to match the picture set, or the states get mixed
    // up.
    const auto thread = [&](const char* picture, int pieces, Layer layer) {
        parts.push_back(part(picture, 0, pieces - 1, Seen::Raw).with(layer).doing(then(pop(0.1f), pulse)));
        parts.push_back(part(picture, pieces, 2 * pieces - 1, Seen::Cooked).with(layer).atWork(pulse));
        parts.push_back(part(picture, 2 * pieces, 3 * pieces - 1, Seen::Burnt).with(layer));
    };
    thread("T20N_StickPaneer%d.png", 4, paneer);
    thread("T20N_StickVeg%d.png", 5, veg);
    parts.push_back(steam("CMNSteam.plist", {}).centred({0, 10}).atZ(2).doing(sized(0.6f, 1.1f)));
    parts.push_back(smoke("CMNBurn.plist", {}).centred({0, 10}).atZ(2).doing(sized(0.6f, 1.1f)));
    return parts;
}

Part kebabOnPlate(int first, int last, Layer layer) {
    return food("T20N_BBQPlate%d.png", first, last, layer).late(0, 0.01f).doing(rock(30, 10, 0.4f));
}

// Fixes what the taco toppings have in common: the target plates, the sound and the wobble. Chana
// passes no hop and gets the default one.
Row forTacos(Place place, const char* name, int last, ItemId item, Food adds, Hop hop = {}) {
    return topping(std::move(place), name, last, item, TacosPlates, adds, added, std::move(hop), wobble());
}

// Both kebab lessons differ only in the tray and the text. The tray is passed twice, as the
// lesson's starting station and as the place to focus on.
std::vector<Step> kebabLesson(int tray, const char* says) {
    return focused(lesson(tray, Sticks, BbqPlates, 3, says, 0.8f), {{tray, {}, 0.9f}});
}
}  // namespace

// The jug adds lemonade to the glasses, and that single layer already completes dish 505. The
// three glasses take the ids 5 to 7, directly below the fryer's 8, so a fourth would collide with
// it. They share the jug's item instead of having their own.
const Line drink = {505, {
    Row{.kind = Kind::Machine, .picture = "T20N_DrinkJug1.png", .places = {{Jug, {1046, 403}, 1, 3, {1039, 426}}},
     .parts = {part(jug, 2, 5).doing(afloat()),
               part("RE_T20LemonadeBubble.plist").cutTo("T20N_DrinkJugClip.png", {112, 92}, 0.1f).movedBy({4, -49}),
               part(jug, 6, 7), part(jug, 8, Seen::Working),
               part(jug, 9, Seen::Working).movedBy({3, 12}).doing(lemonadeRises),
               part(jug, 10, Seen::Working).around({0.2f, 0.31f}).doing(swell(0, 0, 0.1f)), part(jug, 11),
               part(jug, 12, Seen::Working)},
     .item = item::jug, .onto = Glasses, .food = {{.adds = lemonade}}, .reach = Reach::Every,
     .landing = {pop(0.1f), leap()}, .apart = 0.05f, .shakes = {sounding("drink pour_truck 2.mp3", 0.1f)}},
    Row{.kind = Kind::Holder, .picture = "T20N_DrinkGlass1.png",
     .places = {{Glasses, {882, 320}, 1, 7}, {Glasses + 1, {913, 256}, 1, 8}, {Glasses + 2, {995, 256}, 1, 9}},
     .parts = {food("T20N_DrinkGlass%d.png", 2, 5, lemonade)}, .anchor = {0.5f, 0.15f}, .item = item::jug,
     .recipes = {{lemonade, 505}}, .throwable = false, .emptied = "pick 4_tamber louxin.mp3"},
}};

// Frying starts by a tap. The three corn dogs share one position, because each picture has the
// size of the whole plate and shows its corn dog in a different spot; spreading the places out
// would shift them twice. As the row is hidden when empty, the plate itself is put underneath as
// separate decoration.
const Line cornDogs = {.dish = 508, .rows = {
    Row{.kind = Kind::Machine, .picture = "T20N_Fryer1.png", .places = {{Fryer, {1058, 69}, 1, 12, {1007, 78}}},
     .parts = {part(fryer, 2), frames("T20N_FryerOil%d.png", 11, 0.05f).movedBy({28, 52}),
               part("DHOilBubbleConti.plist").cutTo("T20N_Fryer3.png", {90, 97}),
               part(fryer, 4, Seen::Raw).doing(swell(0.8f, 0, 0.4f), frying),
               part(fryer, 5, Seen::Cooked).doing(frying), part(fryer, 6, Seen::Working).doing(fading(0, 0.3f, 0.6f)),
               part("DHOilBubbleStart.plist", Seen::Working).cutTo("T20N_Fryer3.png", {90, 97})
                   .doing(later(0.65f, stopEmitting())),
               steam("CMNSteam.plist", {92, 102}), part(fryer, 7, 9)},
     .item = item::fryer, .onto = CornDogs, .food = {{.adds = cornDog}}, .reach = Reach::Every,
     .landing = {springUp()}, .apart = 0.05f, .start = Start::ByTap, .needsRoom = false,
     .fades = {.rawOut = {0.5f, 0.9f}, .cookedIn = {0.3f, 0.6f}},
     .working = "deep fry_ZQD.mp3", .adding = added},
    Row{.kind = Kind::Holder, .picture = "T20N_CornDog#.png",
     .places = {{CornDogs, {999, 170}, 1, 9}, {CornDogs + 1, {999, 170}, 1, 10}, {CornDogs + 2, {999, 170}, 1, 11}},
     .item = item::fryer, .recipes = {{cornDog, 508}}, .throwable = false, .hiddenWhenEmpty = true,
     .emptied = "pick 3_tamber louxin.mp3"},
}, .under = {decor("T20N_CornDogPlate.png", {999, 170}, 8)}};

// The needs set the order of building: a shell first, then beef from the pan, then chana or
// cabbage in either order. Recipes are sums of layer bits: shell 16 and beef 32 make 48, dish 501;
// chana's 64 makes it 112, dish 502; cabbage's 128 instead makes 176, dish 503; both make 240,
// dish 504. A shell alone matches no recipe. The shell has two plate pictures, 2 and 11, listed
// before and after the fillings.
const Line tacos = {501, {
    Row{.kind = Kind::Cooker, .picture = "T20N_TacosPan1.png",
     .places = {{Pans, {88, 176}, 1, 9, {43, 202}}, {Pans + 1, {144, 271}, 0.9f, 8, {93, 292}},
                {Pans + 2, {193, 360}, 0.87f, 7, {154, 377}}},
     .parts = {frames("T20N_BeefOil%d.png", 11, 0.05f, Seen::Filled).movedBy({25, 15}),
               part(pan, 3, 15, Seen::Raw).doing(frying), part(pan, 16, 28, Seen::Cooked).doing(frying),
               part(pan, 29, Seen::Burnt),
               part("CMNSteam.plist", Seen::Working).centred(), smoke("CMNBurn.plist", {}).centred(), part(pan, 30)},
     .item = item::pan, .onto = TacosPlates, .food = {{.adds = beef, .needs = shell}}, .landing = {wobble()},
     .burns = true, .halfTimeToLearn = true, .fades = {.rawOut = {0.5f, 0.9f}, .cookedIn = {0.3f, 0.6f}},
     .working = "meat fry_truck 34.mp3", .adding = added},
    Row{.kind = Kind::Holder, .picture = "T20N_TacosPlate1.png",
     .places = {{TacosPlates, {369, 163}, 1, 9}, {TacosPlates + 1, {391, 256}, 0.9f, 8},
                {TacosPlates + 2, {410, 339}, 0.8f, 7}},
     .parts = {food(tacosPlate, 2, shell).doing(drop(65, 0.15f)),
               food(tacosPlate, 3, 8, beef).late(0, 0.05f).doing(drop(50, 0.15f)),
               food(tacosPlate, 9, cabbage).doing(rock(40, 20)), food(tacosPlate, 10, chana).doing(grow(0.15f)),
               food(tacosPlate, 11, shell).doing(drop(65, 0.15f))},
     .item = item::tacosPlate,
     .recipes = {{shell | beef, 501}, {shell | beef | chana, 502}, {shell | beef | cabbage, 503},
                 {shell | beef | chana | cabbage, 504}},
     .emptied = "pick 3_tamber louxin.mp3"},
    source({Beef, {141, 56}, 1, 1}, "T20N_BeefRaw", 11, Pans, {0.05f, 0.1f, 25, {2, 3, 11}}),
    forTacos({Chana, {284, 305}, 1, 7}, "T20N_Chana", 2, item::chana, {.adds = chana, .needs = shell | beef}),
    forTacos({Shells, {352, 49}, 1, 1}, "T20N_Tacos", 5, ItemId::None, {.adds = shell}, {0.018f, 0.18f, 25}),
    forTacos({Cabbage, {239, 191}, 1, 8}, "T20N_Cabbage", 7, item::cabbage, {.adds = cabbage, .needs = shell | beef},
             {0.035f, 0.15f, 40, {7}}),
}};

// Paneer and veg exclude each other, so a stick holds one or the other. This has to stay mutual:
// both together would be 4 + 8 = 12, for which the plates have no recipe. The sticks name no food
// of their own, since the two sources say what they add. There are four sticks but three plates,
// so a full grill cannot be cleared onto empty plates in one go.
const Line kebab = {506, {
    bringing({.adds = paneer, .without = veg},
             source({Paneer, {808, 218}, 1, 3}, "T20N_PannerRaw", 8, Sticks, {0.02f, 0.2f, 25}, item::paneer)),
    bringing({.adds = veg, .without = paneer},
             source({Veg, {846, 114}, 1, 8}, "T20N_VegRaw", 8, Sticks, {0.025f, 0.2f, 25, {2, 6}}, item::veg)),
    Row{.kind = Kind::Cooker, .picture = "T20N_Stick.png",
     .places = {{Sticks, {732, 174}, 1, 4, {718, 115}, {}, -8}, {Sticks + 1, {663, 173}, 1, 5, {643, 115}, {}, -5},
                {Sticks + 2, {577, 175}, 1, 6, {548, 115}}, {Sticks + 3, {496, 172}, 1, 7, {468, 115}, {}, 5}},
     .parts = onStick(), .item = item::grill, .onto = BbqPlates, .landing = {wobble(0.15f, -0.2f)},
     .burns = true, .halfTimeToLearn = true, .fades = {.rawOut = Fades::never}, .shakes = {laidOnGrill},
     .working = "bbq fire_truck 13.mp3", .adding = added},
    Row{.kind = Kind::Holder, .picture = "T20N_BBQPlate1.png",
     .places = {{BbqPlates, {546, 327}, 1, 9}, {BbqPlates + 1, {659, 328}, 1, 8}, {BbqPlates + 2, {773, 337}, 1, 7}},
     .parts = {kebabOnPlate(2, 9, veg), kebabOnPlate(10, 16, paneer)},
     .item = item::bbqPlate, .recipes = {{paneer, 506}, {veg, 507}}, .emptied = "pick 2_tamber louxin.mp3"},
}};

// Points to the lines rather than holding them, which works because they live as long as the
// program. A new row needs its first id in a tap group here; glasses and corn dogs have groups of
// their own that take the first ready one. The lemonade has no tutorial to itself but is taught by
// the last step of the taco tutorial, with customer 1.
const Plan plan = {
    .music = "christmas playarea music_qv.mp3",
    .lines = {&drink, &cornDogs, &tacos, &kebab},
    .taps = {{{Glasses}, Taps::Takes::FirstReady},
             {{CornDogs}, Taps::Takes::FirstReady},
             {{Fryer, Pans, Shells, Chana, Cabbage, Beef, TacosPlates, BbqPlates, Paneer, Veg, Sticks}}},
    .highlights = {Chana, Cabbage},
    .tutorials = {
        {.dish = 501, .steps = {
            wish(Shells, 0, "Customer wants Tacos. Let's get cooking!", 0.8f),
            {.station = Beef, .bubble = 0, .circle = 0.8f},
            {.form = Step::Form::Wait, .station = Pans, .circle = 0.8f},
            {.station = Pans, .circle = 0.8f},
            {.station = TacosPlates, .bubble = 0, .circle = 0.8f},
            {.station = Glasses, .customer = 1, .bubble = 1, .focus = {10, 20}, .circle = 0.8f}}},
        {.dish = 506, .steps = kebabLesson(Paneer, "Customer wants a Paneer Kebab BBQ. Let's get cooking!")},
        {.dish = 507, .steps = kebabLesson(Veg, "Customer wants a Veg Kebab BBQ. Let's get cooking!")},
        {.dish = 508, .steps =
            machineLesson(Fryer, Fryer, CornDogs, 3, "Customer wants CornDog. Let's get cooking!", 0.8f)},
    },
};
}  // namespace carnival
