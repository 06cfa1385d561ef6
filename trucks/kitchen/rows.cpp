#include "trucks/kitchen/rows.h"

Part part(std::string picture, int first, int last, Seen seen, int z) {
    return {.picture = std::move(picture), .first = first, .last = last, .z = z, .seen = seen};
}

Part moving(std::string picture, int last, Vec2 at, Seen seen) {
    return {.picture = std::move(picture), .first = 1, .last = last, .moving = true, .at = at, .seen = seen};
}

Part food(std::string picture, int first, int last, Layers layers, Arrival arrival, Layers without) {
    return {.picture = std::move(picture),
            .first = first,
            .last = last,
            .seen = Seen::Food,
            .layers = layers,
            .without = without,
            .arrival = arrival};
}

Row source(Place place, const std::string& name, int last, int feeds, int item) {
    return {.kind = Kind::Source,
            .picture = name + "1.png",
            .places = {std::move(place)},
            .parts = {part(name + "%d.png", 2, last)},
            .item = item,
            .feeds = feeds};
}

Row topping(Place place, const std::string& name, int last, int item, int onto, Food adds, std::string sound) {
    return {.kind = Kind::Topping,
            .picture = name + "1.png",
            .places = {std::move(place)},
            .parts = {part(name + "%d.png", 2, last)},
            .item = item,
            .onto = onto,
            .food = {adds},
            .adding = std::move(sound)};
}

std::vector<Step> lesson(int source, int cooker, int plate, int place, std::string says, std::vector<Step> then) {
    std::vector<Step> steps = {
        {.form = Step::Form::Wish, .station = source, .says = std::move(says), .customer = place, .bubble = place},
        {.form = Step::Form::Wait, .station = cooker},
        {.station = cooker},
        {.station = plate, .bubble = place},
    };
    steps.insert(steps.end(), then.begin(), then.end());
    return steps;
}
