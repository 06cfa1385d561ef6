#pragma once

#include "trucks/t08_beach/config.h"
#include "trucks/truck.h"

namespace beach {
inline constexpr Truck truck{8, T8_PTCfg::instance};
}
