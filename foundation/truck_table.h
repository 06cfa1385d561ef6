#pragma once

#include <string>

// What the game knows of a truck without its kitchen.
struct TruckRow {
    int id = 0;
    const char* name = "";  // its party's
    int levels = 0;
    float packSize = 0;  // its pictures, in MB
    // The cloud keeps its items and its dishes up to these ids, whatever its kitchen holds today.
    int lastItem = 0;
    int lastDish = 0;
    const char* welcome = "";  // the dish that the player is welcomed with
};

// For an id that isn't a truck's: "Truck", without any levels.
const TruckRow& truckRow(int truck);

std::string getTruckName(int truck);
