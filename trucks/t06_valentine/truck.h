#pragma once

#include "trucks/t06_valentine/config.h"
#include "trucks/truck.h"

namespace valentine {
inline constexpr Truck truck{6, T6_PTCfg::instance};
}
