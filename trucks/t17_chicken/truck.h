/*
 * Ties the config, scene, plan and looks of the Chicken party together as truck 17, in one
 * compile-time constant.
 */
#pragma once

#include "trucks/t17_chicken/config.h"
#include "trucks/t17_chicken/stations.h"
#include "trucks/t17_chicken/t17_chickenp.h"
#include "trucks/truck.h"

namespace chicken {
Looks looks();
inline constexpr Truck truck{17, T17_PTCfg::instance, T17_ChickenP::createScene, &plan, looks};
}  // namespace chicken
