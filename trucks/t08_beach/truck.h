/*
 * Ties the Beach party's config, scene factory, plan and looks into one truck entry.
 */
#pragma once

#include "trucks/t08_beach/config.h"
#include "trucks/t08_beach/stations.h"
#include "trucks/t08_beach/t8_beachparty.h"
#include "trucks/truck.h"

namespace beach {
Looks looks();
// Inline, so every file that includes this shares one object; looks goes in as a function, so no
// Looks is built until it is called.
inline constexpr Truck truck{8, T8_PTCfg::instance, T8_BeachParty::createScene, &plan, looks};
}  // namespace beach
