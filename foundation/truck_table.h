#pragma once

#include <string>

// What a truck's party is called; "Truck" for an id that isn't one.
std::string getTruckName(int truck);
