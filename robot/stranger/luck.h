#pragma once

#include <cstddef>

// Puts a stranger where random taps would seldom get.

// Rich and signed in, with the keys of so many trucks and half of the next one's.
void comeFar(std::size_t finishedTrucks);
// The test store gives everything away, so nobody would ever be short of anything.
void loseAllMoney();
// Tokens, flowers, tickets and whatever else the events collect.
void gainForEvents(int amount);
