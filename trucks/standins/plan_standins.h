#pragma once

#include "trucks/standins/looks.h"

#include <string>
#include <unordered_map>

struct TruckTables;

// The stand-ins of one truck, derived from its plan, its menu and its looks: every picture of its stations, its dishes
// as they lie on their holders, and its upgrades.
class PlanStandIns {
public:
    PlanStandIns(const Plan&, const TruckTables&, Looks);

    // Null for a picture that isn't this truck's.
    const StandIn* find(const std::string& picture);

private:
    Looks looks_;
    std::unordered_map<std::string, StandIn> known_;
};
