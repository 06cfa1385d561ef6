/*
 * Gathers what the game needs to offer this party into one constant entry: its number,
 * configuration, scene factory, plan and looks.
 */
#pragma once

#include "trucks/t12_patrick/config.h"
#include "trucks/t12_patrick/stations.h"
#include "trucks/t12_patrick/t12_patrickparty.h"
#include "trucks/truck.h"

namespace patrick {
// Passed to the entry as a function and not called there, so the looks are built when someone asks
// for them.
Looks looks();
// Being inline, this is one object however many sources include the header. It can be constexpr
// although the plan is filled in at run time, because just the plan's address is stored; code that
// runs during static initialisation must not read through it yet.
inline constexpr Truck truck{12, T12_PTCfg::instance, T12_PatrickParty::createScene, &plan, looks};
}  // namespace patrick
