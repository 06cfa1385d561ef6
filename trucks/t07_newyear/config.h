#pragma once

#include "leveldata/truck_config.h"

// The New Year party: steak, shrimp, noodles and juice.
class T7_PTCfg : public OneTruckConfig<T7_PTCfg, 7> {};
