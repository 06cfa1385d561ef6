/*
 * Holds the fixed facts about the trucks in one constant table and finds a row by its id. truckRow
 * falls back to a neutral row, so callers get a usable reference for any number, and getTruckName
 * builds on it. The rows are constant and live as long as the program, so the reference may be
 * kept.
 */
#include "foundation/truck_table.h"

#include "foundation/globals.h"

#include <algorithm>

namespace {

// Look trucks up by id and not by name: 1 and 22 are both "Drink Party".
constexpr TruckRow trucks[] = {
    {1, "Drink Party", 40, 3.0f, 17, 509, ""},
    {2, "Birthday", 30, 2.4f, 11, 509, "Cake"},
    {3, "Tea Party", 20, 1.7f, 14, 507, "Burger"},
    {4, "Christmas", 30, 2.2f, 13, 509, "Pizza"},
    {5, "PJ Party", 30, 2.0f, 9, 508, "Tacos"},
    {6, "Valentine", 40, 2.0f, 14, 510, "Pancake"},
    {7, "New Year Party", 40, 2.6f, 13, 510, "Steak"},
    {8, "Beach Party", 30, 1.6f, 14, 510, "HotDog"},
    {9, "Kite Party", 30, 2.5f, 13, 508, "Pongal"},
    {10, "Pool Party", 30, 1.8f, 14, 511, "Bread"},
    {11, "Holi Party", 30, 2.2f, 12, 511, "Dahi vada"},
    {12, "St. Patrick's Day Party", 30, 1.6f, 12, 511, "Bell Paper Egg"},
    {13, "Hollywood Theme Party", 40, 2.0f, 15, 510, "MeatBall"},
    {14, "Mother's Day Party", 30, 1.5f, 14, 509, "Pancake Skewer"},
    {15, "Under The Ocean Party", 40, 2.5f, 16, 516, "Lemony Hummus Crab"},
    {16, "Unicorn Party", 40, 2.4f, 17, 513, "Donut"},
    {17, "Chicken Party", 30, 2.2f, 15, 518, "Chicken"},
    {18, "Father's Day", 30, 1.9f, 15, 518, "Cake"},
    {19, "Galaxy Party", 30, 2.2f, 14, 514, "Meat"},
    {20, "Carnival Party", 30, 1.8f, 13, 508, "Tacos"},
    {21, "Coconut Party", 30, 2.3f, 12, 517, "Shrimp"},
    {22, "Drink Party", 30, 1.8f, 17, 509, "Smoothie"},
    {23, "Halloween Party", 40, 1.7f, 16, 521, "Pumpkin"},
    {24, "Friendship Day", 30, 1.6f, 13, 510, "Waffle"},
    {25, "Sweetheart Party", 30, 1.6f, 14, 510, "Waffle"},
    {26, "Dhuleti Party", 30, 3.3f, 15, 510, "Misal Pau"},
    {27, "Baby Shower", 30, 2.1f, 16, 516, "Waffle"},
    {28, "Easter", 30, 1.5f, 16, 513, "Grilled Fish"},
    {29, "Eid", 30, 2.1f, 16, 514, "BBQ"},
    {30, "Mothers Day", 30, 2.0f, 16, 516, "Meat"},
    {31, "Fathers Day", 30, 2.7f, 16, 523, "Cheese roll"},
    {32, "Summer Party", 30, 2.2f, 15, 510, "Grilled Fish"},
    {33, "BBQ Party", 30, 1.9f, 14, 510, "BBQ"},
    {34, "HighSchool Party", 30, 2.1f, 18, 514, "HotDog"},
    {35, "Winter Wonder", 10, 2.0f, 8, 506, "Egg Fry"},
    {36, "Hawaii Party", 30, 3.3f, 15, 513, "Hawaiian Chicken"},
};
// Stops the build when a truck is added here but not to lastTruck, or the other way round. It
// compares the count only, not the ids.
static_assert(std::size(trucks) == lastTruck);
// The fields left out keep their defaults, so it has id 0, no levels and empty texts, and loops
// over its levels do nothing.
constexpr TruckRow unknown{.name = "Truck", .packSize = 2};

}  // namespace

const TruckRow& truckRow(int truck) {
    const auto* const row = std::ranges::find(trucks, truck, &TruckRow::id);
    // Searches by the id field, so the rows could stand in any order; of two with the same id, the
    // first would win.
    return row == std::end(trucks) ? unknown : *row;
}

std::string getTruckName(int truck) { return truckRow(truck).name; }
