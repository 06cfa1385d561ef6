/*
 * Ties number 31 to its config, scene factory, plan and looks in one compile-time constant.
 */
#pragma once

#include "trucks/t31_fathersday2/config.h"
#include "trucks/t31_fathersday2/stations.h"
#include "trucks/t31_fathersday2/t31_fathersday.h"
#include "trucks/truck.h"

namespace fathersday2 {
Looks looks();
// Only the addresses of plan and looks are taken, so the constant needs neither of their contents.
inline constexpr Truck truck{31, T31_PTCfg::instance, T31_FathersDay::createScene, &plan, looks};
}  // namespace fathersday2
