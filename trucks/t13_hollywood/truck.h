#pragma once

#include "trucks/t13_hollywood/config.h"
#include "trucks/truck.h"

namespace hollywood {
inline constexpr Truck truck{13, T13_PTCfg::instance};
}
