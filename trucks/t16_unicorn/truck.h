/*
 * Ties truck number 16, its tables, scene factory, plan and looks into one constant.
 */
#pragma once

#include "trucks/t16_unicorn/config.h"
#include "trucks/t16_unicorn/stations.h"
#include "trucks/t16_unicorn/t16_unicorn.h"
#include "trucks/truck.h"

namespace unicorn {
Looks looks();
inline constexpr Truck truck{16, T16_PTCfg::instance, T16_Unicorn::createScene, &plan, looks};
}  // namespace unicorn
