/*
 * Ties the truck's number, config, scene, plan and looks together in one constant entry.
 */
#pragma once

#include "trucks/t26_dhuleti2/config.h"
#include "trucks/t26_dhuleti2/stations.h"
#include "trucks/t26_dhuleti2/t26_dhuleti2.h"
#include "trucks/truck.h"

namespace dhuleti2 {
Looks looks();
// Only addresses are stored, so the entry can be constexpr although plan is filled at start-up.
inline constexpr Truck truck{26, T26_PTCfg::instance, T26_Dhuleti2::createScene, &plan, looks};
}  // namespace dhuleti2
