#pragma once

#include "trucks/t26_dhuleti2/config.h"
#include "trucks/truck.h"

namespace dhuleti2 {
inline constexpr Truck truck{26, T26_PTCfg::instance};
}
