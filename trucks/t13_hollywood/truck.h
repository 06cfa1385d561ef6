/*
 * Joins the truck's number, settings, scene, plan and looks in one constant, so that other code
 * can reach all of them through a single name.
 */
#pragma once

#include "trucks/t13_hollywood/config.h"
#include "trucks/t13_hollywood/stations.h"
#include "trucks/t13_hollywood/t13_hollywoodparty.h"
#include "trucks/truck.h"

namespace hollywood {
// Only the address is stored below; the table itself is built when someone calls the function.
Looks looks();
// It can be constexpr although the plan is filled at run time, because it holds only addresses,
// and these are fixed. Being inline, it is one and the same object in every source file that
// includes this header.
inline constexpr Truck truck{13, T13_PTCfg::instance, T13_HollywoodParty::createScene, &plan, looks};
}  // namespace hollywood
