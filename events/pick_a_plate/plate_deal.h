#pragma once

#include "events/gifts.h"

#include <array>
#include <vector>

constexpr Gift emptyGift{100, 0};
using PlateDeal = std::array<Gift, 4>;

// The gift codes of a run: boosters, diamonds and coins, and what the signature dish and the delivery box still need.
std::vector<int> platesPool();
// Four different gifts for the round. One is the empty one, except in the first round, in every fifth, and in a round
// that goes on after it.
PlateDeal dealPlates(std::vector<int> pool, bool continued);
