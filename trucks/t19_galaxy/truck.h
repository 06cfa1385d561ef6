/*
 * Joins the config, scene factory, plan and looks of truck 19 in one constant.
 */
#pragma once

#include "trucks/t19_galaxy/config.h"
#include "trucks/t19_galaxy/stations.h"
#include "trucks/t19_galaxy/t19_galaxy.h"
#include "trucks/truck.h"

namespace galaxy {
Looks looks();
// The number must match the 19 that the config class passes to OneTruckConfig.
inline constexpr Truck truck{19, T19_PTCfg::instance, T19_Galaxy::createScene, &plan, looks};
}  // namespace galaxy
