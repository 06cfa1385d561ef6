/*
 * Bundles what the game needs of the Winter truck, its number, config, scene, plan and looks, into
 * one constant.
 */
#pragma once

#include "trucks/t01_winter/config.h"
#include "trucks/t01_winter/stations.h"
#include "trucks/t01_winter/t1_winter.h"
#include "trucks/truck.h"

namespace winter {
Looks looks();
// 35 repeats the number in T1_PTCfg's base class, and the two have to agree. The rest are
// addresses of functions and of the plan, so the constant can exist before the plan is filled.
// Being inline, it is one object for all files that include it.
inline constexpr Truck truck{35, T1_PTCfg::instance, T1_Winter::createScene, &plan, looks};
}  // namespace winter
