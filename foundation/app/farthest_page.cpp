#include "foundation/app/farthest_page.h"

#include "foundation/globals.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/upward.h"

#include <algorithm>

std::unique_ptr<Scene> createFarthestMapPage() {
    constexpr int firstOfSecondPage = 21;
    const auto secondPage = std::ranges::find(TruckSequence, firstOfSecondPage);
    const auto owned = std::find_if(secondPage, TruckSequence.end(), [](int id) { return getTruckStatus(id) == 1; });
    return upward().TruckMap(owned == TruckSequence.end() ? TruckSequence.front() : *owned);
}
