/*
 * Bundles the baby shower's number, config, scene factory, plan and looks into one Truck constant.
 */
#pragma once

#include "trucks/t27_babyshower/config.h"
#include "trucks/t27_babyshower/stations.h"
#include "trucks/t27_babyshower/t27_babyshower.h"
#include "trucks/truck.h"

namespace babyshower {
Looks looks();
inline constexpr Truck truck{27, T27_PTCfg::instance, T27_BabyShower::createScene, &plan, looks};
}  // namespace babyshower
