#pragma once

#include "trucks/t20_carnival/config.h"
#include "trucks/truck.h"

namespace carnival {
inline constexpr Truck truck{20, T20_PTCfg::instance};
}
