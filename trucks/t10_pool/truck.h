/*
 * Ties the pool truck's configuration, scene, plan and looks together in one constant that other
 * code can include.
 */
#pragma once

#include "trucks/t10_pool/config.h"
#include "trucks/t10_pool/stations.h"
#include "trucks/t10_pool/t10_poolparty.h"
#include "trucks/truck.h"

namespace pool {
// Declared ahead of the constant below, which needs the name in order to store the function.
Looks looks();
// Everything here is a number, an address or a function's name, so the constant can be formed at
// compile time: looks and createScene are named, not called, and the plan is only pointed at,
// though its contents are filled in later. Being inline, it is one and the same object in every
// file that includes it.
inline constexpr Truck truck{10, T10_PTCfg::instance, T10_PoolParty::createScene, &plan, looks};
}  // namespace pool
