/*
 * Binds number 30 to its config, scene factory, plan and looks in one constant.
 */
#pragma once

#include "trucks/t30_mothersday/config.h"
#include "trucks/t30_mothersday/stations.h"
#include "trucks/t30_mothersday/t30_mothersday.h"
#include "trucks/truck.h"

namespace mothersday {
Looks looks();
inline constexpr Truck truck{30, T30_PTCfg::instance, T30_MothersDay::createScene, &plan, looks};
}  // namespace mothersday
