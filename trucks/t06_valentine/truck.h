/*
 * Ties truck number 6 to its config, scene factory, plan and looks in one record.
 */
#pragma once

#include "trucks/t06_valentine/config.h"
#include "trucks/t06_valentine/stations.h"
#include "trucks/t06_valentine/t6_valentine.h"
#include "trucks/truck.h"

namespace valentine {
Looks looks();
inline constexpr Truck truck{6, T6_PTCfg::instance, T6_Valentine::createScene, &plan, looks};
}  // namespace valentine
