/*
 * Sums up this truck for the rest of the program in one constant entry: its number, configuration,
 * scene factory, station plan and looks.
 */
#pragma once

#include "trucks/t25_valentine2/config.h"
#include "trucks/t25_valentine2/stations.h"
#include "trucks/t25_valentine2/t25_valentine2.h"
#include "trucks/truck.h"

namespace valentine2 {
Looks looks();
// Being inline, it is one object however many sources include it. It takes the address of plan,
// which is known early, but plan's contents are filled in later, so static initialisers elsewhere
// should not read through it.
inline constexpr Truck truck{25, T25_PTCfg::instance, T25_Valentine2::createScene, &plan, looks};
}  // namespace valentine2
