#pragma once

#include "trucks/t09_kite/config.h"
#include "trucks/truck.h"

namespace kite {
inline constexpr Truck truck{9, T9_PTCfg::instance};
}
