#pragma once

#include "trucks/t18_fathersday/config.h"
#include "trucks/truck.h"

namespace fathersday {
inline constexpr Truck truck{18, T18_PTCfg::instance};
}
