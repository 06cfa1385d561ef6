/*
 * Bundles truck 22's number, config, scene factory, plan and looks into one constant.
 */
#pragma once

#include "trucks/t22_qv/config.h"
#include "trucks/t22_qv/stations.h"
#include "trucks/t22_qv/t22_qvparty.h"
#include "trucks/truck.h"

namespace qv {
Looks looks();
inline constexpr Truck truck{22, T22_PTCfg::instance, T22_QVParty::createScene, &plan, looks};
}  // namespace qv
