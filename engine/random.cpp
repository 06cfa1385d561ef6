#include "engine/random.h"

#include <random>

namespace {

std::mt19937& source() {
    static std::mt19937 numbers{std::random_device{}()};
    return numbers;
}

}  // namespace

void seedRandom(std::uint32_t seed) { source().seed(seed); }

std::uint32_t random32() { return static_cast<std::uint32_t>(source()()); }

// As many bits as a float holds, so that it never rounds up to 1.
float randomPart() { return static_cast<float>(random32() >> 8) * 0x1p-24f; }

float randomBetween(float low, float high) { return low + (high - low) * randomPart(); }

int randomInt(int low, int high) {
    if (high <= low) return low;
    const auto choices = static_cast<std::int64_t>(high) - low + 1;
    return static_cast<int>(low + random32() % choices);
}
