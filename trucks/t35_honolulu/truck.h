#pragma once

#include "trucks/t35_honolulu/config.h"
#include "trucks/truck.h"

namespace honolulu {
inline constexpr Truck truck{36, T35_PTCfg::instance};
}
