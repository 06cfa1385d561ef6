#pragma once

#include "trucks/t25_valentine2/config.h"
#include "trucks/truck.h"

namespace valentine2 {
inline constexpr Truck truck{25, T25_PTCfg::instance};
}
