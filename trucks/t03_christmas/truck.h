#pragma once

#include "trucks/t03_christmas/config.h"
#include "trucks/t03_christmas/stations.h"
#include "trucks/t03_christmas/t3_christmas.h"
#include "trucks/truck.h"

namespace christmas {
Looks looks();
// Being inline, it is one and the same object in all files that include it. It holds addresses of
// functions and of the plan, not their results, so making the constant builds neither a scene nor
// any looks.
inline constexpr Truck truck{4, T3_PTCfg::instance, T3_Christmas::createScene, &plan, looks};
}  // namespace christmas
