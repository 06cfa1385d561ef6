#pragma once

#include "trucks/t15_underwater/config.h"
#include "trucks/truck.h"

namespace underwater {
inline constexpr Truck truck{15, T15_PTCfg::instance};
}
