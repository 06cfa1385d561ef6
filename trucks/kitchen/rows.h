#pragma once

#include "trucks/kitchen/plan.h"

// Short ways to write what most tables hold.

// A tray of raw food, and a bowl of something for on top. Their pictures begin with `name` and end with a number: the
// first is the station itself, those up to `last` lie on it.
Row source(Place, const std::string& name, int last, int feeds, Hop = {}, ItemId = ItemId::None);
Row topping(Place, const std::string& name, int last, ItemId, int onto, Food, std::string sound, Hop = {});
// A source whose food is one of several that the same row cooks; `onto` where it goes to holders of its own.
Row bringing(Food, Row source, int onto = 0);
// The holder that gets this row's food answers in this way.
Row landingWith(Act, Row);

// Teaches a dish to be served at this place of the counter: raw food to the fire, done food to the plate, the plate to
// the customer.
std::vector<Step> lesson(int source, int cooker, int plate, int place, std::string says, float circle = 1);
// The same with a machine that fills the plate by itself. `starter` is its source, or the machine once more.
std::vector<Step> machineLesson(int starter, int machine, int plate, int place, std::string says, float circle = 1);
// The same with a machine that fills a stock, from which the food is tapped onto the plate.
std::vector<Step> stockLesson(int machine, int stock, int plate, int place, std::string says, float circle = 1);
// One after the other.
std::vector<Step> operator+(std::vector<Step>, const std::vector<Step>&);
std::vector<Step> operator+(std::vector<Step>, Step);
// The same steps with the circle so far from the place of these stations and, where that is given, so large.
struct Focus {
    int station;
    Vec2 away;
    float circle = 0;
    bool fromMiddle = false;  // `away` counts from the station's middle
};
std::vector<Step> focused(std::vector<Step>, const std::vector<Focus>&);
// The same steps with the ring on those that wait.
std::vector<Step> ringed(std::vector<Step>);
