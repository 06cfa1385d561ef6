/*
 * Gathers number, tables, scene factory, plan and looks of the Easter truck in one constant.
 */
#pragma once

#include "trucks/t28_easter/config.h"
#include "trucks/t28_easter/stations.h"
#include "trucks/t28_easter/t28_easter.h"
#include "trucks/truck.h"

namespace easter {
Looks looks();
inline constexpr Truck truck{28, T28_PTCfg::instance, T28_Easter::createScene, &plan, looks};
}  // namespace easter
