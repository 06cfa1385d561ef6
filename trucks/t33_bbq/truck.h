#pragma once

#include "trucks/t33_bbq/config.h"
#include "trucks/truck.h"

namespace bbq {
inline constexpr Truck truck{33, T33_PTCfg::instance};
}
