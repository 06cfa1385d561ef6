#pragma once

#include <string>
#include <vector>

// What is open on the map, and what opens the rest. A truck opens once the player has all keys of the trucks before it,
// or earlier for diamonds.

enum class TruckState {
    Locked,
    Next,  // the first locked one: diamonds open it too
    Open,
};

TruckState getTruckState(int truck);
int getStarsOfTruck(int truck);
bool hasAllKeys(int truck);
// Where the keys are that won levels still hide, and what keys are for while there are none.
std::string howToGetKeys();

// Those that the player's keys open, in play order.
std::vector<int> earnedTrucks();
std::vector<int> openEarnedTrucks();
