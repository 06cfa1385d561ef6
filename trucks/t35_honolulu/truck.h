#pragma once

#include "trucks/t35_honolulu/config.h"
#include "trucks/t35_honolulu/stations.h"
#include "trucks/t35_honolulu/t35_honululuparty.h"
#include "trucks/truck.h"

namespace honolulu {
Looks looks();
inline constexpr Truck truck{36, T35_PTCfg::instance, T35_HonululuParty::createScene, &plan, looks};
}  // namespace honolulu
