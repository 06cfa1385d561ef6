/*
 * Lays out the Winter kitchen as data: two lines of stations, the motions of their parts, and the
 * plan that joins them with taps, highlights and tutorials. On the egg line an egg goes from the
 * tray into a pan, from there onto a plate, and the bowls then add toppings. On the juice line the
 * machine fills the glasses by itself. Food is tracked as layer bits, and a holder's recipes turn
 * a set of bits into a dish id. The helpers at the top build rows, parts and tutorial steps that
 * would otherwise be written out several times.
 */
#include "trucks/t01_winter/stations.h"

#include "foundation/effects/motions.h"
#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"

namespace winter {
namespace {
namespace item {
// These must equal the ids in T1_PTCfg::menu(). They have a namespace of their own because salad,
// beans, sausage and spinach are also names of layers: item::salad is 5, the layer salad is 2.
constexpr ItemId plate{1}, pan{2}, juiceBowl{3}, salad{5}, sausage{6}, beans{7}, spinach{8};
}

// A bowl in front of the counter whose food goes on a plate.
Row bowl(Place place, const char* name, int last, ItemId item, Food food) {
    // Every bowl is tied to Plates, so a topping goes on a plate and not into a pan. What the
    // plate must already hold, or must not hold, comes in with food.
    return topping(std::move(place), name, last, item, Plates, food, "extra item add_ZQD.mp3",
                   {.seconds = 0.2f, .height = 10, .squashes = true, .bowl = 20});
}

// One of its pictures simmers.
Row simmering(Row bowl, std::vector<Part> parts) {
    // Replaces the row's parts instead of adding to them, so the caller has to list the still
    // pictures as well as the moving frames.
    bowl.parts = std::move(parts);
    return bowl;
}

// Half a shell, which opens to the left (-1) or to the right (1).
Part shell(int number, float side) {
    // side is captured by value, because the motion is made from a cue after this function has
    // returned.
    return part("T0EggPanEgg%d.png", number, Seen::Working).pinnedAt({89, 178}).doing([side](const Cue& c) {
        // The half slides and turns for one beat and fades for another, so it is gone after a
        // tenth of c.seconds. With 5 seconds that is 0.25 + 0.25 = 0.5.
        const float beat = 0.05f * c.seconds;
        return seq(both(moveBy({20 * side, 0}, beat), rotateBy(-10 * side, beat)), fadeOut(beat));
    });
}

// The ladle stirs, rises, waits while it pours, and comes back.
Motion ladle(const Cue& c) {
    // Five moves, a wait of four beats and the move back make ten beats, which fill c.seconds
    // exactly. With 5 seconds a beat is 0.5: the ladle is up at 2.5, waits until 4.5 and is back
    // at 5. The stream's pour(0.5f, 0.9f) and runDry use the same two moments, so a change to the
    // beats has to be made in all three.
    const float beat = 0.1f * c.seconds;
    // The last move goes to c.at, the part's own place; without it the ladle would stay where it
    // poured.
    return seq(moveTo({23, 132}, beat), moveTo({9, 114}, beat), moveTo({-27, 113}, beat), moveTo({0, 122}, beat),
               moveTo({-12, 236}, beat), wait(4 * beat), moveTo(c.at, beat));
}

Motion runDry(const Cue& c) { return seq(wait(0.5f * c.seconds), scaleTo(0, 0.4f * c.seconds)); }

Part onPlate(int first, int last, Layer layer, Vec2 anchor) {
    // anchor is the point the squash works around, given in parts of the picture, so toppings with
    // different anchors can share this motion.
    return food("T0EggPlate%d.png", first, last, layer).around(anchor).late(0, 0.01f).doing(hopWithSquash(20, 0.3f));
}

Part saucer(int place, Vec2 at, float scale) {
    // 6 - place gives 6, 5 and 4, each one below the 7, 6 and 5 of the glass at that place, which
    // keeps the saucer under its glass.
    return part("T0DrinkGlass1.png").only(place).inKitchen(at, 6 - place).scaled(scale);
}

// An egg into the pan and onto the plate, then these toppings, then to the customer.
std::vector<Step> eggWith(std::vector<int> toppings, const char* says = nullptr) {
    // The first entry must stay the tray's step, since the next line may replace it by index.
    std::vector<Step> steps = {{.station = Tray, .customer = 3}, {.form = Step::Form::Unseen, .station = Pans},
                               {.station = Pans}};
    // Null keeps the plain first step; a text turns it into a wish at the same station for the
    // same customer.
    if (says) steps[0] = wish(Tray, 3, says);
    // Toppings have to come in the order the bowls accept: sausage needs salad, so Salad stands
    // before Sausages. eggWith({Salad, Sausages}, text) gives six steps: the wish, two for the
    // pan, salad, sausage, plate.
    for (const int topping : toppings) steps.push_back({.station = topping});
    return steps + Step{.station = Plates};
}
}  // namespace

// The needs and without of the bowls mirror the recipes of the plates. Salad (2) and beans (4)
// exclude each other because no recipe has both; sausage builds on salad, spinach on beans. An egg
// with salad and sausage is 1 + 2 + 8 = 11, which is dish 504; egg, beans and spinach are 1 + 4 +
// 16 = 21, dish 506. A new topping therefore needs a layer bit, a bowl, a part on the plate and a
// recipe for each set it can complete. Pans and plates have four places each, the most that the
// menu's upgrades give.
const Line eggs = {502, {
    source({Tray, {341, 75}, 1, 10}, "T0EggRaw", 11, Pans,
           {.step = 0.01f, .seconds = 0.2f, .height = 20, .squashes = true}),
    bowl({Sausages, {535, 59}, 1, 10}, "T0EggSausage", 8, item::sausage, {.adds = sausage, .needs = egg | salad}),
    simmering(bowl({Salad, {700, 75}, 1, 10}, "T0EggGreenSauce", 5, item::salad,
                   {.adds = salad, .needs = egg, .without = beans}),
              {frames("T0EggGSauceAnim%d.png", 9, 0.1f).movedBy({11, 48}), part("T0EggGreenSauce%d.png", 3, 5)}),
    simmering(bowl({Beans, {858, 72}, 1, 10}, "T0EggBean", 7, item::beans,
                   {.adds = beans, .needs = egg, .without = salad}),
              {part("T0EggBean%d.png", 2), frames("T0EggBeanAnim%d.png", 17, 0.1f).movedBy({23, 47}),
               part("T0EggBean%d.png", 4, 7)}),
    bowl({Spinach, {1022, 65}, 1, 10}, "T0EggSpinach", 26, item::spinach, {.adds = spinach, .needs = egg | beans}),
    Row{.kind = Kind::Cooker, .picture = "T0EggPan#_1.png",
     .places = {{Pans, {412, 190}, 1, 7, {344, 182}, "1"}, {Pans + 1, {579, 193}, 1, 6, {524, 177}, "2"},
                {Pans + 2, {436, 306}, 0.85f, 5, {381, 305}, "1"}, {Pans + 3, {578, 308}, 0.85f, 4, {538, 305}, "2"}},
     .parts = {frames("T0EggRawAnim%d.png", 9, 0.1f, Seen::Raw).movedBy({54, 68})
                   .doing(swell(0, 0.07f, 0.2f), sounding("prawn steam_7_new year party.mp3", 0.07f)),
               frames("T0EggReadyAnim%d.png", 8, 0.1f, Seen::Cooked).movedBy({54, 68}),
               part("T0EggPanItem%d.png", 3, Seen::Burnt), shell(1, -1), shell(2, 1),
               part("T0EggPanEgg%d.png", 3, Seen::Working).pinnedAt({102, 112}).doing(pour(0.02f, 0.12f)),
               steam("DHCommonSteam.plist", {105, 85}), smoke("DHCommonSteamBurn.plist", {105, 85}),
               part("T0EggPan#_2.png").centred()},
     .item = item::pan, .onto = Plates, .food = {{.adds = egg}}, .burns = true,
     .fades = {.rawOut = {0.2f, 1}, .cookedIn = {0.2f, 0.8f}}, .adding = "extra item add.mp3"},
    Row{.kind = Kind::Holder, .picture = "T0EggPlate1.png",
     .places = {{Plates, {779, 202}, 1, 7}, {Plates + 1, {952, 202}, 1, 6},
                {Plates + 2, {752, 315}, 0.85f, 5}, {Plates + 3, {900, 315}, 0.85f, 4}},
     // The egg makes room for what comes beside it.
     .parts = {food("T0EggPlate%d.png", 2, egg).unless(salad | beans).movedBy({-15, -10}).doing(pop(0.1f)),
               food("T0EggPlate%d.png", 2, egg | salad), food("T0EggPlate%d.png", 2, egg | beans),
               onPlate(3, 5, salad, {0.25f, 0.6f}), onPlate(6, 8, beans, {0.25f, 0.6f}),
               onPlate(9, 10, sausage, {0.5f, 0.3f}).late(0, 0.05f)
                   .doing(seq(scaleTo(1.1f, 0.3f).eased(Ease::BackOut), scaleTo(1, 0.3f).eased(Ease::SineIn))),
               onPlate(11, 11, spinach, {0.5f, 0.3f})},
     .item = item::plate,
     .recipes = {{egg, 502}, {egg | salad, 503}, {egg | salad | sausage, 504}, {egg | beans, 505},
                 {egg | beans | spinach, 506}},
     .emptied = "donut plate pick_truck 1.mp3"},
}};

// Parts 3 and 4 of the machine have the same offset and both run ladle, so they move as one; part
// 4 also shrinks while the stream, part 5, is pouring. The glasses name the bowl's item and not
// the Juice Glass, since the menu lists one, two and three places for the bowl and none for the
// glass. Upgrading the bowl thus concerns both rows. Their only recipe is drink alone, dish 501.
const Line juice = {501, {
    Row{.kind = Kind::Machine, .picture = "T0DrinkJar1.png", .places = {{Machine, {136, 82}, 1, 10, {51, 72}}},
     .parts = {part("T0DrinkJar%d.png", 2), part("T0DrinkJar%d.png", 3).movedBy({-13, 99}).atWork(ladle),
               part("T0DrinkJar%d.png", 4).movedBy({-13, 99}).around({0.63f, 0.07f}).atWork(ladle, runDry),
               part("T0DrinkJar%d.png", 5, Seen::Working).movedBy({55, 112}).doing(pour(0.5f, 0.9f)),
               part("T0DrinkJar%d.png", 6, 7)},
     .item = item::juiceBowl, .onto = Glasses, .food = {{.adds = drink}}, .reach = Reach::Every,
     .landing = {pop(0.3f), jump(20, 0.3f)}, .apart = 0.3f, .working = "soup boil_coconut truck.mp3"},
    Row{.kind = Kind::Holder, .picture = "T0DrinkGlass3.png",
     .places = {{Glasses, {140, 161}, 1, 7}, {Glasses + 1, {178, 230}, 0.95f, 6}, {Glasses + 2, {215, 296}, 0.9f, 5}},
     .parts = {part("T0DrinkGlass%d.png", 2).movedBy({-33, -13}).atZ(-1),
               saucer(0, {154, 181}, 1), saucer(1, {191, 250}, 0.95f), saucer(2, {227, 314}, 0.9f)},
     .anchor = {0.5f, 0}, .item = item::juiceBowl, .recipes = {{drink, 501}}, .throwable = false,
     .hiddenWhenEmpty = true, .emptied = "soup pick_chicken truck.mp3"},
}};

// The lines are held by address, which works because eggs and juice live as long as the program.
// Machine is in neither tap group: its row passes the drink on to Glasses. The tutorials follow
// the lessons of the menu: level 1 teaches 502 and ends with a glass, level 2 the double order,
// and 503 to 506 share eggWith because they differ just in toppings and text.
const Plan plan = {
    .music = "christmas playarea music_qv.mp3",
    .lines = {&eggs, &juice},
    .taps = {{{Glasses}, Taps::Takes::HitOrReady}, {{Tray, Sausages, Salad, Beans, Spinach, Plates, Pans}}},
    .highlights = {Salad, Beans, Sausages, Spinach},
    .tutorials = {
        {.dish = 502, .steps = {
            wish(Tray, 3, "Customer wants a Egg Fry. Let's get cooking!"),
            {.form = Step::Form::Wait, .station = Pans, .ring = true},
            {.station = Pans, .bubble = 3},
            {.station = Plates, .bubble = 3},
            {.station = Glasses, .customer = 2},
            {.form = Step::Form::Free, .station = Tray},
        }},
        {.dish = 1010, .level = 2, .steps = {
            wish(Tray, 0, "Customer wants two Egg Fry."),
            {.form = Step::Form::Wish, .station = Tray, .says = "Customer wants two Egg Fry.", .bubble = 0},
        }},
        {.dish = 503, .steps = eggWith({Salad})},
        {.dish = 504, .steps = eggWith({Salad, Sausages}, "Customer wants a Sausage with Egg Fry. Let's prepare it!")},
        {.dish = 505, .steps = eggWith({Beans})},
        {.dish = 506, .steps = eggWith({Beans, Spinach})},
    },
};
}  // namespace winter
