/*
 * Gathers the config, scene factory, plan and looks of truck 9 into one constant record.
 */
#pragma once

#include "trucks/t09_kite/config.h"
#include "trucks/t09_kite/stations.h"
#include "trucks/t09_kite/t9_kiteparty.h"
#include "trucks/truck.h"

namespace kite {
Looks looks();
// Only the address of plan is taken here, which is a constant even though plan itself is defined
// elsewhere; reading its contents would not be allowed in a constexpr. Being inline, the record is
// one and the same object wherever this header is included.
inline constexpr Truck truck{9, T9_PTCfg::instance, T9_KiteParty::createScene, &plan, looks};
}  // namespace kite
