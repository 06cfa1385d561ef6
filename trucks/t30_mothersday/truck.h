#pragma once

#include "trucks/t30_mothersday/config.h"
#include "trucks/truck.h"

namespace mothersday {
inline constexpr Truck truck{30, T30_PTCfg::instance};
}
