#pragma once

#include "trucks/t34_highschool/config.h"
#include "trucks/truck.h"

namespace highschool {
inline constexpr Truck truck{34, T34_PTCfg::instance};
}
