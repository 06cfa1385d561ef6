/*
 * Bundles the New Year truck's number, configuration, scene maker, plan and looks into one
 * constant.
 */
#pragma once

#include "trucks/t07_newyear/config.h"
#include "trucks/t07_newyear/stations.h"
#include "trucks/t07_newyear/t7_newyear.h"
#include "trucks/truck.h"

namespace newyear {
Looks looks();
// Being inline, this is one object however many sources include the header.
inline constexpr Truck truck{7, T7_PTCfg::instance, T7_NewYear::createScene, &plan, looks};
}  // namespace newyear
