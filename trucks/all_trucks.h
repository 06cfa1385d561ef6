#pragma once

#include "engine/node.h"

#include <memory>
#include <string>

struct StandIn;

struct Plan;

// Enters every truck of the game.
void addAllTrucks();
// What stands in for a picture of the running truck, or of the menu of any. Null for all other pictures.
const StandIn* truckStandIn(const std::string& picture);

const Plan* planOf(int truck);  // null for an unknown id
// The kitchen of a truck, ready for the level that is set. Null for an unknown id.
std::unique_ptr<Scene> createTruckScene(int truck);

// Opens a level at once, for trying things out: the player has come that far, with the boosters that are open by then,
// and owns what it brings at this upgrade level. What the levels before it explained isn't explained again.
std::unique_ptr<Scene> tryLevel(int truck, int level, int subLevel, int itemLevel = 1);
