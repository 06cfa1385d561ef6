/*
 * Ties truck number 32 to its config, scene factory, plan and looks in one compile-time record.
 */
#pragma once

#include "trucks/t32_summer/config.h"
#include "trucks/t32_summer/stations.h"
#include "trucks/t32_summer/t32_summerparty.h"
#include "trucks/truck.h"

namespace summer {
Looks looks();
inline constexpr Truck truck{32, T32_PTCfg::instance, T32_SummerParty::createScene, &plan, looks};
}  // namespace summer
