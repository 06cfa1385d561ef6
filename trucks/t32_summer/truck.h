#pragma once

#include "trucks/t32_summer/config.h"
#include "trucks/truck.h"

namespace summer {
inline constexpr Truck truck{32, T32_PTCfg::instance};
}
