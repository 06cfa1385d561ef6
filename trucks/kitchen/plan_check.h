#pragma once

#include "leveldata/truck_tables.h"
#include "trucks/kitchen/plan.h"

#include <string>
#include <vector>

// What is wrong with the plan of a kitchen, a line for each fault; none when the kitchen will do all that it says.
std::vector<std::string> planFaults(const Plan&, const TruckTables&);
