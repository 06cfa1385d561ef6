#pragma once

#include "trucks/t16_unicorn/config.h"
#include "trucks/truck.h"

namespace unicorn {
inline constexpr Truck truck{16, T16_PTCfg::instance};
}
