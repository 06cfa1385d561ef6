/*
 * Asks for the map at truck 21 if that truck's status is 1, and otherwise at the first entry of
 * TruckSequence, which must not be empty.
 */
#include "foundation/app/farthest_page.h"

#include "foundation/globals.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/upward.h"

std::unique_ptr<Scene> createFarthestMapPage() {
    constexpr int firstOfSecondPage = 21;
    return upward().TruckMap(getTruckStatus(firstOfSecondPage) == 1 ? firstOfSecondPage : TruckSequence.front());
}
