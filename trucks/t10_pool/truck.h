#pragma once

#include "trucks/t10_pool/config.h"
#include "trucks/truck.h"

namespace pool {
inline constexpr Truck truck{10, T10_PTCfg::instance};
}
