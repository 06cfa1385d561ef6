#pragma once

#include "trucks/t21_coconut/config.h"
#include "trucks/truck.h"

namespace coconut {
inline constexpr Truck truck{21, T21_PTCfg::instance};
}
