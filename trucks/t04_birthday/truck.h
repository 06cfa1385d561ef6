#pragma once

#include "trucks/t04_birthday/config.h"
#include "trucks/t04_birthday/stations.h"
#include "trucks/t04_birthday/t4_birthdayparty.h"
#include "trucks/truck.h"

namespace birthday {
// Handed over below as a function and not as a value, so the table is built only when someone
// calls it.
Looks looks();
// Can be constexpr although the plan is built at run time, because only the plan's address is
// stored.
inline constexpr Truck truck{2, T4_PTCfg::instance, T4_BirthdayParty::createScene, &plan, looks};
}  // namespace birthday
