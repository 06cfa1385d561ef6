#pragma once

#include "trucks/t22_qv/config.h"
#include "trucks/truck.h"

namespace qv {
inline constexpr Truck truck{22, T22_PTCfg::instance};
}
