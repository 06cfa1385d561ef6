#include "foundation/truck_table.h"

#include "foundation/globals.h"

#include <array>

namespace {

// By truck id, from 1.
// clang-format off
constexpr std::array names = {
    "Drink Party", "Birthday", "Tea Party", "Christmas", "PJ Party", "Valentine",
    "New Year Party", "Beach Party", "Kite Party", "Pool Party", "Holi Party", "St. Patrick's Day Party",
    "Hollywood Theme Party", "Mother's Day Party", "Under The Ocean Party", "Unicorn Party", "Chicken Party", "Father's Day",
    "Galaxy Party", "Carnival Party", "Coconut Party", "Drink Party", "Halloween Party", "Friendship Day",
    "Sweetheart Party", "Dhuleti Party", "Baby Shower", "Easter", "Eid", "Mothers Day",
    "Fathers Day", "Summer Party", "BBQ Party", "HighSchool Party", "Winter Wonder", "Hawaii Party",
};
// clang-format on
static_assert(names.size() == lastTruck);

}  // namespace

std::string getTruckName(int truck) {
    const bool known = truck >= 1 && truck <= lastTruck;
    return known ? names[static_cast<std::size_t>(truck - 1)] : "Truck";
}
