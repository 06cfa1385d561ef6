#pragma once

#include "trucks/t34_highschool/config.h"
#include "trucks/t34_highschool/stations.h"
#include "trucks/t34_highschool/t34_highschoolparty.h"
#include "trucks/truck.h"

namespace highschool {
Looks looks();
inline constexpr Truck truck{34, T34_PTCfg::instance, T34_HighSchoolParty::createScene, &plan, looks};
}  // namespace highschool
