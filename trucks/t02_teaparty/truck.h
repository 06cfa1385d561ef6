/*
 * Bundles the tea party's config, scene, plan and looks into one constant that describes the
 * truck.
 */
#pragma once

#include "trucks/t02_teaparty/config.h"
#include "trucks/t02_teaparty/stations.h"
#include "trucks/t02_teaparty/t2_teaparty.h"
#include "trucks/truck.h"

namespace teaparty {
Looks looks();
// The plan is given by address and the looks as a function, so this can be a compile-time constant
// although the plan's tables are built when the program starts.
inline constexpr Truck truck{3, T2_PTCfg::instance, T2_TeaParty::createScene, &plan, looks};
}  // namespace teaparty
