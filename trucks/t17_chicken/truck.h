#pragma once

#include "trucks/t17_chicken/config.h"
#include "trucks/truck.h"

namespace chicken {
inline constexpr Truck truck{17, T17_PTCfg::instance};
}
