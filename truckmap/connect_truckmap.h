#pragma once

#include <vector>

// Enters what the foundation needs from here. Trucks without a kitchen are shown as coming soon.
void connectTruckMap(std::vector<int> trucksWithKitchen);
