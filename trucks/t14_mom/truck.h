/*
 * Bundles what makes up truck 14 into one constant: its number, configuration, scene, plan and
 * looks.
 */
#pragma once

#include "trucks/t14_mom/config.h"
#include "trucks/t14_mom/stations.h"
#include "trucks/t14_mom/t14_momparty.h"
#include "trucks/truck.h"

namespace mom {
Looks looks();
// Only addresses are stored, so nothing is built or called here, and the plan need not be ready
// yet. Being inline, it is one object however many files include this header.
inline constexpr Truck truck{14, T14_PTCfg::instance, T14_MomParty::createScene, &plan, looks};
}  // namespace mom
