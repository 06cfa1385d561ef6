/*
 * Joins the config, scene factory, plan and looks of truck 18 in one constant.
 */
#pragma once

#include "trucks/t18_fathersday/config.h"
#include "trucks/t18_fathersday/stations.h"
#include "trucks/t18_fathersday/t18_fathersday.h"
#include "trucks/truck.h"

namespace fathersday {
Looks looks();
// Being inline, this is one object for all the files that include the header. The plan goes in by
// address, which is a constant expression whatever the plan holds.
inline constexpr Truck truck{18, T18_PTCfg::instance, T18_FathersDay::createScene, &plan, looks};
}  // namespace fathersday
