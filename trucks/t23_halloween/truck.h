/*
 * Bundles settings, scene factory, plan and looks as truck 23, one shared constant however many
 * files include it.
 */
#pragma once

#include "trucks/t23_halloween/config.h"
#include "trucks/t23_halloween/stations.h"
#include "trucks/t23_halloween/t23_halloween.h"
#include "trucks/truck.h"

namespace halloween {
Looks looks();
inline constexpr Truck truck{23, T23_PTCfg::instance, T23_HalloweenParty::createScene, &plan, looks};
}  // namespace halloween
