/*
 * Bundles the coconut truck's number, menu, scene, plan and looks into one constant.
 */
#pragma once

#include "trucks/t21_coconut/config.h"
#include "trucks/t21_coconut/stations.h"
#include "trucks/t21_coconut/t21_coconut.h"
#include "trucks/truck.h"

namespace coconut {
Looks looks();
inline constexpr Truck truck{21, T21_PTCfg::instance, T21_Coconut::createScene, &plan, looks};
}  // namespace coconut
