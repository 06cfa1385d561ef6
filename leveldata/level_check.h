#pragma once

#include "leveldata/level_rows.h"
#include "leveldata/truck_tables.h"

#include <string>
#include <vector>

// What is wrong with a truck's levels, a line for each fault; none when every level can be played and won.
std::vector<std::string> levelFaults(const TruckTables&, int levels);
std::vector<std::string> rowFaults(const TruckTables&, const LevelRow&);

bool needsHelp(const TruckTables&, int level, int subLevel);

// The orders of all customers who can come within the limit. When they run out the first one comes again.
std::vector<Order> servedOrders(const LevelRow&);
// What a dish sells for when its items have this upgrade level.
int dishPrice(const TruckTables&, int dish, int itemLevel);
