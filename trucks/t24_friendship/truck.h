#pragma once

#include "trucks/t24_friendship/config.h"
#include "trucks/t24_friendship/standins.h"
#include "trucks/t24_friendship/stations.h"
#include "trucks/t24_friendship/t24_friendship.h"
#include "trucks/truck.h"

namespace friendship {
inline constexpr Truck truck{24, T24_PTCfg::instance, T24_Friendship::createScene, &plan, addFriendshipStandIns};
}
