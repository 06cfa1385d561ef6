/*
 * Bundles settings, scene factory, plan and looks as truck 24, one shared constant however many
 * files include it.
 */
#pragma once

#include "trucks/t24_friendship/config.h"
#include "trucks/t24_friendship/stations.h"
#include "trucks/t24_friendship/t24_friendship.h"
#include "trucks/truck.h"

namespace friendship {
Looks looks();
inline constexpr Truck truck{24, T24_PTCfg::instance, T24_Friendship::createScene, &plan, looks};
}  // namespace friendship
