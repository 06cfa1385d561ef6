#include "trucks/kitchen/rows.h"

#include <algorithm>

Row source(Place place, const std::string& name, int last, int feeds, Hop hop, ItemId item) {
    return {.kind = Kind::Source,
            .picture = name + "1.png",
            .places = {std::move(place)},
            .parts = {part(name + "%d.png", 2, last)},
            .item = item,
            .feeds = feeds,
            .hop = std::move(hop)};
}

Row topping(Place place, const std::string& name, int last, ItemId item, int onto, Food adds, std::string sound,
            Hop hop) {
    return {.kind = Kind::Topping,
            .picture = name + "1.png",
            .places = {std::move(place)},
            .parts = {part(name + "%d.png", 2, last)},
            .item = item,
            .onto = onto,
            .food = {adds},
            .hop = std::move(hop),
            .adding = std::move(sound)};
}

Row bringing(Food raw, Row tray, int onto) {
    tray.food = {raw};
    tray.onto = onto;
    return tray;
}

Row landingWith(Act answer, Row row) {
    row.landing = {std::move(answer)};
    return row;
}

std::vector<Step> lesson(int source, int cooker, int plate, int place, std::string says, float circle) {
    std::vector<Step> steps = machineLesson(source, cooker, plate, place, std::move(says), circle);
    steps.insert(steps.end() - 1, {.station = cooker, .circle = circle});
    return steps;
}

std::vector<Step> machineLesson(int starter, int machine, int plate, int place, std::string says, float circle) {
    return {
        {.form = Step::Form::Wish,
         .station = starter,
         .says = std::move(says),
         .customer = place,
         .bubble = place,
         .circle = circle},
        {.form = Step::Form::Wait, .station = machine, .circle = circle},
        {.station = plate, .bubble = place, .circle = circle},
    };
}

std::vector<Step> stockLesson(int machine, int stock, int plate, int place, std::string says, float circle) {
    std::vector<Step> steps = machineLesson(machine, machine, plate, place, std::move(says), circle);
    steps.insert(steps.end() - 1, {.station = stock, .circle = circle});
    return steps;
}

std::vector<Step> operator+(std::vector<Step> steps, const std::vector<Step>& more) {
    steps.insert(steps.end(), more.begin(), more.end());
    return steps;
}

std::vector<Step> operator+(std::vector<Step> steps, Step last) {
    steps.push_back(std::move(last));
    return steps;
}

std::vector<Step> focused(std::vector<Step> steps, const std::vector<Focus>& focuses) {
    for (Step& step : steps) {
        const auto focus = std::ranges::find(focuses, step.station, &Focus::station);
        if (focus == focuses.end()) continue;
        step.focus = focus->away;
        step.fromMiddle = focus->fromMiddle;
        if (focus->circle > 0) step.circle = focus->circle;
    }
    return steps;
}

std::vector<Step> ringed(std::vector<Step> steps) {
    for (Step& step : steps) step.ring = step.form == Step::Form::Wait;
    return steps;
}
