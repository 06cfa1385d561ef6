#include "trucks/t01_winter/stations.h"

#include "trucks/kitchen/rows.h"

namespace winter {
namespace {
enum Layer : Layers { egg = 1, salad = 2, beans = 4, sausage = 8, spinach = 16, drink = 32 };

// A bowl in front of the counter whose food goes on a plate, with these parts in place of its numbered pictures.
Row bowl(Place place, const char* name, std::vector<Part> parts, int item, Food food) {
    Row row = topping(std::move(place), name, 0, item, Plates, food, "extra item add_ZQD.mp3");
    row.parts = std::move(parts);
    return row;
}

Part onPlate(int first, int last, Layer layer, Vec2 anchor, Arrival arrival = Arrival::Hop) {
    return {.picture = "T0EggPlate%d.png", .first = first, .last = last, .anchor = anchor, .seen = Seen::Food,
            .layers = layer, .arrival = arrival};
}

// An egg into the pan and onto the plate, then these toppings, then to the customer.
std::vector<Step> eggWith(std::vector<int> toppings, const char* says = nullptr) {
    std::vector<Step> steps = {{.station = Tray, .customer = 3}, {.form = Step::Form::Wait, .station = Pans}, {.station = Pans}};
    if (says) steps[0] = {.form = Step::Form::Wish, .station = Tray, .says = says, .customer = 3, .bubble = 3};
    for (const int topping : toppings) steps.push_back({.station = topping});
    steps.push_back({.station = Plates});
    return steps;
}

const std::vector<Place> pans = {
    {Pans, {412, 190}, 1, 7, {344, 182}, "1"},
    {Pans + 1, {579, 193}, 1, 6, {524, 177}, "2"},
    {Pans + 2, {436, 306}, 0.85f, 5, {381, 305}, "1"},
    {Pans + 3, {578, 308}, 0.85f, 4, {538, 305}, "2"},
};
const std::vector<Place> plates = {
    {Plates, {779, 202}, 1, 7},
    {Plates + 1, {952, 202}, 1, 6},
    {Plates + 2, {752, 315}, 0.85f, 5},
    {Plates + 3, {900, 315}, 0.85f, 4},
};
const std::vector<Place> glasses = {
    {Glasses, {140, 161}, 1, 7},
    {Glasses + 1, {178, 230}, 0.95f, 6},
    {Glasses + 2, {215, 296}, 0.9f, 5},
};
}  // namespace

const Line eggs = {502, {
    source({Tray, {341, 75}, 1, 10}, "T0EggRaw", 11, Pans),
    topping({Sausages, {535, 59}, 1, 10}, "T0EggSausage", 8, 6, Plates, {.adds = sausage, .needs = egg | salad},
            "extra item add_ZQD.mp3"),
    bowl({Salad, {700, 75}, 1, 10}, "T0EggGreenSauce",
         {moving("T0EggGSauceAnim%d.png", 9, {11, 48}), part("T0EggGreenSauce%d.png", 3, 5)}, 5,
         {.adds = salad, .needs = egg, .without = beans}),
    bowl({Beans, {858, 72}, 1, 10}, "T0EggBean",
         {part("T0EggBean%d.png", 2, 2), moving("T0EggBeanAnim%d.png", 17, {23, 47}), part("T0EggBean%d.png", 4, 7)}, 7,
         {.adds = beans, .needs = egg, .without = salad}),
    topping({Spinach, {1022, 65}, 1, 10}, "T0EggSpinach", 26, 8, Plates, {.adds = spinach, .needs = egg | beans},
            "extra item add_ZQD.mp3"),
    {.kind = Kind::Cooker, .picture = "T0EggPan#_1.png", .places = pans,
     .parts = {moving("T0EggRawAnim%d.png", 9, {54, 68}, Seen::Raw),
               moving("T0EggReadyAnim%d.png", 8, {54, 68}, Seen::Cooked),
               {.picture = "T0EggPanItem3.png", .seen = Seen::Burnt},
               {.picture = "T0EggPan#_2.png", .from = Part::From::Middle, .z = 6}},
     .item = 2, .onto = Plates, .food = {{.adds = egg}}, .burns = true,
     .working = "prawn steam_7_new year party.mp3", .adding = "extra item add.mp3"},
    {.kind = Kind::Holder, .picture = "T0EggPlate1.png", .places = plates,
     .parts = {{.picture = "T0EggPlate2.png", .at = {-15, -10}, .seen = Seen::Food, .layers = egg, .arrival = Arrival::Pop},
               onPlate(3, 5, salad, {0.25f, 0.6f}),
               onPlate(6, 8, beans, {0.25f, 0.6f}),
               onPlate(9, 10, sausage, {0.5f, 0.3f}, Arrival::Grow),
               onPlate(11, 11, spinach, {0.5f, 0.3f})},
     .item = 1,
     .recipes = {{egg, 502}, {egg | salad, 503}, {egg | salad | sausage, 504}, {egg | beans, 505},
                 {egg | beans | spinach, 506}},
     .emptied = "donut plate pick_truck 1.mp3"},
}};

const Line juice = {501, {
    {.kind = Kind::Machine, .picture = "T0DrinkJar1.png", .places = {{Machine, {136, 82}, 1, 10, {51, 72}}},
     .parts = {{"T0DrinkJar%d.png", 2, 2}, {"T0DrinkJar%d.png", 6, 7}},
     .item = 3, .onto = Glasses, .food = {{.adds = drink}}, .reach = Reach::Every,
     .working = "soup boil_coconut truck.mp3"},
    {.kind = Kind::Holder, .picture = "T0DrinkGlass3.png", .places = glasses,
     .parts = {{.picture = "T0DrinkGlass2.png", .at = {-33, -13}, .z = -1}},
     .anchor = {0.5f, 0}, .item = 3, .recipes = {{drink, 501}}, .throwable = false, .hiddenWhenEmpty = true,
     .emptied = "soup pick_chicken truck.mp3"},
}};

const Plan plan = {
    .music = "christmas playarea music_qv.mp3",
    .sounds = {"dustbin throw.mp3", "soup boil_coconut truck.mp3", "extra item add.mp3", "prawn steam_7_new year party.mp3",
               "extra item add_ZQD.mp3", "soup pick_chicken truck.mp3", "donut plate pick_truck 1.mp3"},
    .taps = {{{Glasses}, Taps::Takes::HitOrReady}, {{Tray, Sausages, Salad, Beans, Spinach, Plates, Pans}}},
    .highlights = {{5, Salad}, {7, Beans}, {6, Sausages}, {8, Spinach}},
    .tutorials = {
        {.dish = 502, .steps = {
            {.form = Step::Form::Wish, .station = Tray, .says = "Customer wants a Egg Fry. Let's get cooking!",
             .customer = 3, .bubble = 3},
            {.form = Step::Form::Wait, .station = Pans},
            {.station = Pans, .bubble = 3},
            {.station = Plates, .bubble = 3},
            {.station = Glasses, .customer = 2},
            {.form = Step::Form::Free, .station = Tray},
        }},
        {.dish = 1010, .level = 2, .steps = {
            {.form = Step::Form::Wish, .station = Tray, .says = "Customer wants two Egg Fry.", .customer = 0, .bubble = 0},
            {.station = Tray, .bubble = 0},
        }},
        {.dish = 503, .steps = eggWith({Salad})},
        {.dish = 504, .steps = eggWith({Salad, Sausages}, "Customer wants a Sausage with Egg Fry. Let's prepare it!")},
        {.dish = 505, .steps = eggWith({Beans})},
        {.dish = 506, .steps = eggWith({Beans, Spinach})},
    },
};
}  // namespace winter
