#pragma once

#include "trucks/t28_easter/config.h"
#include "trucks/truck.h"

namespace easter {
inline constexpr Truck truck{28, T28_PTCfg::instance};
}
