#pragma once

#include "events/gifts.h"

#include <vector>

// Draws what is in an event's gift box of 1, 2, 3 or 5 cards, and grants it: a booster, then 5 diamonds, half an hour
// of hearts and two more boosters. In a booster's place there may be tickets, or one of these ingredients.
std::vector<Gift> grantGiftBox(int cards, const std::vector<int>& ingredients);

// One of the six boosters that such a box may hold.
Gift drawBoxBooster();
