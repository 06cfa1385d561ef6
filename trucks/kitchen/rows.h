#pragma once

#include "trucks/kitchen/plan.h"

// Short ways to write what most tables hold. The pictures of a station are numbered: the first is the station itself,
// the others lie on it.

Part part(std::string picture, int first, int last, Seen = Seen::Always, int z = 1);
// One picture that changes through all the numbers.
Part moving(std::string picture, int last, Vec2 at, Seen = Seen::Always);
// Lies on a holder together with these layers.
Part food(std::string picture, int first, int last, Layers, Arrival = Arrival::Pop, Layers without = 0);

// A tray of raw food, and a bowl of something for on top. Their pictures begin with `name` and end with the number.
Row source(Place, const std::string& name, int last, int feeds, int item = Row::noItem);
Row topping(Place, const std::string& name, int last, int item, int onto, Food, std::string sound);

// Teaches a dish to be served at this place of the counter: raw food to the fire, done food to the plate, the plate to
// the customer.
std::vector<Step> lesson(int source, int cooker, int plate, int place, std::string says, std::vector<Step> then = {});
