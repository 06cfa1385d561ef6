#pragma once

#include "trucks/t05_pajama/config.h"
#include "trucks/truck.h"

namespace pajama {
inline constexpr Truck truck{5, T5_PTCfg::instance};
}
