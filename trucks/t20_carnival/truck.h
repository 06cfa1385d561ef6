/*
 * Bundles the Carnival's config, scene factory, plan and looks into one constant record, number
 * 20.
 */
#pragma once

#include "trucks/t20_carnival/config.h"
#include "trucks/t20_carnival/stations.h"
#include "trucks/t20_carnival/t20_carnival.h"
#include "trucks/truck.h"

namespace carnival {
Looks looks();
inline constexpr Truck truck{20, T20_PTCfg::instance, T20_Carnival::createScene, &plan, looks};
}  // namespace carnival
