/*
 * Ties the config, scene, plan and looks of truck 11 into one entry.
 */
#pragma once

#include "trucks/t11_dhuleti/config.h"
#include "trucks/t11_dhuleti/stations.h"
#include "trucks/t11_dhuleti/t11_dhuletiparty.h"
#include "trucks/truck.h"

namespace dhuleti {
Looks looks();
// Holds only a number and addresses, so it can be constexpr although the plan itself is filled in
// at start-up. Being inline, it is one object however many files include it.
inline constexpr Truck truck{11, T11_PTCfg::instance, T11_DhuletiParty::createScene, &plan, looks};
}  // namespace dhuleti
