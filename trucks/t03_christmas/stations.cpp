#include "trucks/t03_christmas/stations.h"

#include "trucks/kitchen/rows.h"

namespace christmas {
namespace {
enum Layer : Layers { brew = 1, cupcakes = 2, sponge = 4, cream = 8, trees = 16, crust = 32, sauce = 64, chips = 128 };

Part glow(std::string picture, int number, int z = 1, Vec2 at = {}) {
    return {.picture = std::move(picture), .first = number, .last = number, .at = at, .z = z, .seen = Seen::Working, .glows = true};
}

// Raw, done and burnt, one number after the other.
void addFood(std::vector<Part>& parts, const std::string& picture, int first, Vec2 at) {
    for (const Seen seen : {Seen::Raw, Seen::Cooked, Seen::Burnt}) {
        parts.push_back({.picture = picture, .first = first, .last = first, .at = at, .seen = seen});
        ++first;
    }
}

std::vector<Part> cakeOven() {
    const std::string picture = "T4N_CKOven%d.png";
    std::vector<Part> parts = {glow(picture, 2)};
    addFood(parts, picture, 4, {55, 34});
    parts.insert(parts.end(), {glow(picture, 8, 5), part(picture, 9, 9, Seen::Shut, 5), part(picture, 10, 10, Seen::Open, 5),
                               part(picture, 11, 11, Seen::Always, 5), part(picture, 12, 12, Seen::Open, 5),
                               part(picture, 13, 13, Seen::Shut, 5), part(picture, 14, 14, Seen::Always, 5)});
    return parts;
}

std::vector<Part> pizzaPan() {
    const std::string picture = "T4N_PZOvenPan%d.png";
    std::vector<Part> parts;
    addFood(parts, picture, 2, {});
    parts.insert(parts.end(), {part(picture, 5, 5), glow(picture, 6, 1, {-5, 46})});
    return parts;
}

// A pizza makes room for what lies beside it: there is a picture of it alone, with one and with two.
std::vector<Part> pizzaPlate() {
    const std::string picture = "T4N_PZOvenPlate%d.png";
    const Layers both = crust | sauce | chips;
    return {
        food(picture, 2, 2, crust, Arrival::Grow, sauce | chips),
        food(picture, 3, 3, chips, Arrival::Drop, sauce),
        food(picture, 4, 4, sauce, Arrival::Drop, chips),
        food(picture, 5, 6, both, Arrival::Show),
        food(picture, 7, 7, crust | sauce, Arrival::Show, chips),
        food(picture, 7, 7, crust | chips, Arrival::Show, sauce),
        food(picture, 8, 8, both, Arrival::Show),
        food(picture, 9, 9, crust | sauce, Arrival::Show, chips),
        food(picture, 9, 9, crust | chips, Arrival::Show, sauce),
        food(picture, 10, 10, both, Arrival::Show),
    };
}
}  // namespace

const Line coffee = {505, {
    {.kind = Kind::Machine, .picture = "T4N_CFMachine1.png", .places = {{CoffeeMachine, {90, 270}, 1, 7, {108, 378}}},
     .parts = {part("T4N_CFMachine%d.png", 2, 3, Seen::Always, 30), part("T4N_CFMachine%d.png", 4, 4, Seen::Working, 30),
               part("T4N_CFMachine%d.png", 5, 5, Seen::Cooked, 30), part("T4N_CFMachine%d.png", 6, 6, Seen::Working, 30),
               {.picture = "CPCoffeePour.plist", .at = {124, 109}, .from = Part::From::Point, .z = 30, .seen = Seen::Working},
               part("T4N_CFMachine%d.png", 7, 10, Seen::Always, 30)},
     .anchor = {0, 0}, .item = 2, .onto = Cups, .food = {{.adds = brew}}, .reach = Reach::Every,
     .working = "coffee pour_christmas truck.mp3"},
    {.kind = Kind::Holder, .picture = "T4N_CFPlate1.png",
     .places = {{Cups, {131, 217}, 1, 8}, {Cups + 1, {81, 167}, 1, 9}, {Cups + 2, {24, 120}, 1, 10}},
     .parts = {food("T4N_CFPlate%d.png", 2, 4, brew, Arrival::Show),
               {.picture = "CPCoffeeBubble.plist", .at = {30, 66}, .from = Part::From::Point, .seen = Seen::Food, .layers = brew,
                .arrival = Arrival::Show}},
     .anchor = {0, 0}, .item = 2, .recipes = {{brew, 505}}, .throwable = false,
     .emptied = "coffee cup pick_christmas truck.mp3"},
}};

const Line cupcake = {506, {
    {.kind = Kind::Machine, .picture = "T4N_CCOven1.png", .places = {{CupcakeOven, {548, 76}, 1, 2, {623, 92}}},
     .parts = {{.picture = "T4N_CCOven%d.png", .first = 2, .last = 2, .at = {47, 4}, .seen = Seen::Working},
               {.picture = "T4N_CCOven%d.png", .first = 3, .last = 3, .at = {47, 4}, .seen = Seen::Raw},
               {.picture = "T4N_CCOven%d.png", .first = 4, .last = 4, .at = {47, 4}, .seen = Seen::Cooked},
               {.picture = "T4N_CCOven%d.png", .first = 5, .last = 5, .at = {47, 4}, .seen = Seen::Working},
               glow("T4N_CCOven%d.png", 6), part("T4N_CCOven%d.png", 7, 7, Seen::Working),
               part("T4N_CCOven%d.png", 8, 8, Seen::Idle),
               {.picture = "T4N_CCOven%d.png", .first = 9, .last = 10, .from = Part::From::Middle, .z = 5}},
     .item = 9, .onto = CupcakePlates, .food = {{.adds = cupcakes}}, .reach = Reach::Every, .start = Start::ByTap,
     .needsRoom = false, .starting = "oven door_patricks day.mp3", .working = "oven run_ZQD.mp3"},
    {.kind = Kind::Holder, .picture = "T4N_CCPlate1.png",
     .places = {{CupcakePlates, {552, 175}, 1, 9}, {CupcakePlates + 1, {554, 257}, 0.93f, 8},
                {CupcakePlates + 2, {554, 334}, 0.85f, 7}},
     .parts = {part("T4N_CCPlate%d.png", 2, 2), food("T4N_CCPlate%d.png", 3, 4, cupcakes, Arrival::Hop),
               part("T4N_CCPlate%d.png", 5, 6)},
     .item = 9, .recipes = {{cupcakes, 506}}, .throwable = false, .emptied = "pick 5_tamber louxin.mp3"},
}};

const Line cake = {507, {
    source({Batter, {124, 74}, 1, 2}, "T4N_CKRaw", 2, CakeOvens),
    topping({Cream, {388, 59}, 1, 11}, "T4N_CKCream", 3, 7, CakePlates, {.adds = cream, .needs = sponge}, "cream add_ZQD.mp3"),
    topping({Trees, {254, 68}, 1, 10}, "T4N_CKTree", 5, 10, CakePlates, {.adds = trees, .needs = sponge | cream},
            "extra item add_ZQD.mp3"),
    {.kind = Kind::Cooker, .picture = "T4N_CKOven1.png",
     .places = {{CakeOvens, {258, 171}, 1, 9, {310, 163}}, {CakeOvens + 1, {293, 263}, 0.92f, 8, {333, 251}},
                {CakeOvens + 2, {325, 345}, 0.85f, 7, {361, 333}}},
     .parts = cakeOven(), .item = 1, .onto = CakePlates, .food = {{.adds = sponge}}, .burns = true,
     .starting = "oven door_ZQD.mp3", .working = "oven run_birthday.mp3", .adding = "extra item add_ZQD.mp3"},
    {.kind = Kind::Holder, .picture = "T4N_CKPlate1.png",
     .places = {{CakePlates, {409, 173}, 1, 9}, {CakePlates + 1, {423, 254}, 0.92f, 8}, {CakePlates + 2, {439, 336}, 0.86f, 7}},
     .parts = {food("T4N_CKPlate%d.png", 2, 2, sponge, Arrival::Grow), food("T4N_CKPlate%d.png", 3, 3, cream, Arrival::Drop),
               food("T4N_CKPlate%d.png", 4, 7, trees, Arrival::Hop)},
     .item = 4, .recipes = {{sponge, 507}, {sponge | cream, 508}, {sponge | cream | trees, 509}},
     .emptied = "pick 2_tamber louxin.mp3"},
}};

const Line pizza = {501, {
    source({Dough, {814, 63}, 1, 2}, "T4N_PZRaw", 8, PizzaPans),
    topping({Sauce, {824, 207}, 1, 6}, "T4N_PZSauce", 3, 8, PizzaPlates, {.adds = sauce, .needs = crust}, "cream add_ZQD.mp3"),
    topping({Chips, {798, 303}, 1, 5}, "T4N_PZFries", 8, 11, PizzaPlates, {.adds = chips, .needs = crust},
            "extra item add_ZQD.mp3"),
    {.kind = Kind::Cooker, .picture = "T4N_PZOvenPan1.png",
     .places = {{PizzaPans, {1043, 236}, 1, 5, {948, 259}}, {PizzaPans + 1, {1019, 145}, 0.95f, 4, {937, 162}},
                {PizzaPans + 2, {996, 61}, 0.9f, 3, {923, 77}}},
     .parts = pizzaPan(), .item = 0, .onto = PizzaPlates, .food = {{.adds = crust}}, .burns = true,
     .working = "bbq_christmas truck.mp3", .adding = "extra item add_ZQD.mp3"},
    {.kind = Kind::Holder, .picture = "T4N_PZOvenPlate1.png",
     .places = {{PizzaPlates, {693, 173}, 1, 9}, {PizzaPlates + 1, {680, 261}, 0.93f, 8},
                {PizzaPlates + 2, {672, 342}, 0.88f, 7}},
     .parts = pizzaPlate(), .item = 3,
     .recipes = {{crust, 501}, {crust | sauce, 502}, {crust | chips, 503}, {crust | sauce | chips, 504}},
     .emptied = "bbq pick_patricks day.mp3"},
}};

const Plan plan = {
    .music = "christmas playarea music_qv.mp3",
    .sounds = {"coffee pour_christmas truck.mp3", "oven door_patricks day.mp3", "oven run_ZQD.mp3", "extra item add_ZQD.mp3",
               "bbq_christmas truck.mp3", "cream add_ZQD.mp3", "oven door_ZQD.mp3", "oven run_birthday.mp3",
               "coffee cup pick_christmas truck.mp3", "pick 5_tamber louxin.mp3", "bbq pick_patricks day.mp3",
               "pick 2_tamber louxin.mp3", "dustbin throw.mp3"},
    .taps = {{{Cups}, Taps::Takes::HitOrReady},
             {{CakePlates, Trees, Cream, Batter, CakeOvens, PizzaPlates, Dough, Chips, Sauce, PizzaPans}},
             {{CupcakePlates, CupcakeOven}}},
    .highlights = {{7, Cream}, {10, Trees}, {8, Sauce}, {11, Chips}},
    .tutorials = {{.dish = 501, .steps = {
        {.form = Step::Form::Wish, .station = Dough, .says = "Customer wants a Pizza. Let's get cooking!", .customer = 0,
         .bubble = 0, .circle = 0.8f},
        {.form = Step::Form::Wait, .station = PizzaPans, .circle = 0.8f},
        {.station = PizzaPans, .circle = 0.8f},
        {.station = PizzaPlates, .bubble = 0, .circle = 0.8f},
        {.form = Step::Form::Wish, .station = Batter, .says = "Customer wants a Charlotte Cake. Let's get cooking!",
         .customer = 3, .bubble = 3, .circle = 0.8f},
        {.form = Step::Form::Wait, .station = CakeOvens, .circle = 0.8f},
        {.station = CakeOvens, .circle = 0.8f},
        {.station = CakePlates, .bubble = 3, .circle = 0.8f},
        {.station = Cups, .customer = 2, .bubble = 2, .circle = 0.8f},
    }}},
};
}  // namespace christmas
