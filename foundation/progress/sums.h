#pragma once

#include <algorithm>
#include <limits>

// Adds to a saved number. Near the limits of an int the sum stays there instead of turning over.
inline int sumOf(long long a, long long b) {
    using Limits = std::numeric_limits<int>;
    return static_cast<int>(std::clamp<long long>(a + b, Limits::min(), Limits::max()));
}
