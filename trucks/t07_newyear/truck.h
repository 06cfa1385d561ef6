#pragma once

#include "trucks/t07_newyear/config.h"
#include "trucks/truck.h"

namespace newyear {
inline constexpr Truck truck{7, T7_PTCfg::instance};
}
