#pragma once

#include "trucks/t12_patrick/config.h"
#include "trucks/truck.h"

namespace patrick {
inline constexpr Truck truck{12, T12_PTCfg::instance};
}
