#pragma once

#include "trucks/t11_dhuleti/config.h"
#include "trucks/truck.h"

namespace dhuleti {
inline constexpr Truck truck{11, T11_PTCfg::instance};
}
