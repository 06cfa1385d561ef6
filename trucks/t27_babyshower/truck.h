#pragma once

#include "trucks/t27_babyshower/config.h"
#include "trucks/truck.h"

namespace babyshower {
inline constexpr Truck truck{27, T27_PTCfg::instance};
}
