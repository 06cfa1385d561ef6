/*
 * Ties truck number 15, its tables, scene factory, plan and looks together in one compile-time
 * constant.
 */
#pragma once

#include "trucks/t15_underwater/config.h"
#include "trucks/t15_underwater/stations.h"
#include "trucks/t15_underwater/t15_underwaterparty.h"
#include "trucks/truck.h"

namespace underwater {
Looks looks();
inline constexpr Truck truck{15, T15_PTCfg::instance, T15_UnderWaterParty::createScene, &plan, looks};
}  // namespace underwater
