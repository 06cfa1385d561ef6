/*
 * Bundles truck 33's config, scene, plan and looks into one constant for other code.
 */
#pragma once

#include "trucks/t33_bbq/config.h"
#include "trucks/t33_bbq/stations.h"
#include "trucks/t33_bbq/t33_bbqparty.h"
#include "trucks/truck.h"

namespace bbq {
Looks looks();
inline constexpr Truck truck{33, T33_PTCfg::instance, T33_BBQParty::createScene, &plan, looks};
}  // namespace bbq
