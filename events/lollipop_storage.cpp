#include "events/lollipop_storage.h"

#include "engine/engine.h"

#include <algorithm>

int getCandyStorage() {
    constexpr int highestLevel = 1'000'000;  // far beyond what anybody can pay for
    return 5 * std::clamp(settings().getInt("HCandyStorage"), 1, highestLevel);
}
