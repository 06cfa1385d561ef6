/*
 * Bundles what makes up truck 5 into a single constant: its number, its config, the function that
 * creates its scene, its plan and its looks.
 */
#pragma once

#include "trucks/t05_pajama/config.h"
#include "trucks/t05_pajama/stations.h"
#include "trucks/t05_pajama/t5_pajamaparty.h"
#include "trucks/truck.h"

namespace pajama {
// Defined in standins.cpp. The record below keeps the function and not its result, so no Looks is
// built until somebody calls it.
Looks looks();
// It holds addresses of functions and of the plan, which are known at compile time even though the
// plan's contents need not be. With inline, every file that includes this header shares one
// object.
inline constexpr Truck truck{5, T5_PTCfg::instance, T5_PajamaParty::createScene, &plan, looks};
}  // namespace pajama
