#pragma once

#include "trucks/t19_galaxy/config.h"
#include "trucks/truck.h"

namespace galaxy {
inline constexpr Truck truck{19, T19_PTCfg::instance};
}
