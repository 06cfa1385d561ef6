#pragma once

#include "trucks/kitchen/plan.h"

#include <optional>

// Short ways to write what most tables hold.

// A tray of raw food, and a bowl of something for on top. Their pictures begin with `name` and end with a number: the
// first is the station itself, those up to `last` lie on it. `landing` is the answer of the holder that gets the food.
Row source(Place, const std::string& name, int last, int feeds, Hop = {}, ItemId = ItemId::None);
Row topping(Place, const std::string& name, int last, ItemId, int onto, Food, std::string sound, Hop = {},
            std::optional<Act> landing = {});
// A source whose food is one of several that the same row cooks; `onto` where it goes to holders of its own.
Row bringing(Food, Row source, int onto = 0);
