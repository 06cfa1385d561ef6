#pragma once

#include "trucks/t29_eid/config.h"
#include "trucks/truck.h"

namespace eid {
inline constexpr Truck truck{29, T29_PTCfg::instance};
}
