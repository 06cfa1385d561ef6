#pragma once

#include "trucks/t14_mom/config.h"
#include "trucks/truck.h"

namespace mom {
inline constexpr Truck truck{14, T14_PTCfg::instance};
}
