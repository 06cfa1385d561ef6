#pragma once

#include <algorithm>
#include <cstdint>
#include <vector>

// The game's one source of chance. A test that seeds it sees the same level every time.
void seedRandom(std::uint32_t seed);

std::uint32_t random32();
float randomPart();  // 0 up to, but not, 1
float randomBetween(float low, float high);
int randomInt(int low, int high);  // both included

template <class T>
void shuffle(std::vector<T>& items) {
    // Written out, since std::shuffle gives another order on another library.
    for (std::size_t i = items.size(); i > 1; --i) std::swap(items[i - 1], items[random32() % i]);
}
