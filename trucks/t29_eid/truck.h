/*
 * Gathers number, tables, scene factory, plan and looks of the Eid truck in one constant.
 */
#pragma once

#include "trucks/t29_eid/config.h"
#include "trucks/t29_eid/stations.h"
#include "trucks/t29_eid/t29_eid.h"
#include "trucks/truck.h"

namespace eid {
Looks looks();
inline constexpr Truck truck{29, T29_PTCfg::instance, T29_Eid::createScene, &plan, looks};
}  // namespace eid
