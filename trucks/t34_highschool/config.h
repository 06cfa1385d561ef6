#pragma once

#include "leveldata/truck_config.h"

// The High-school party: bagels, hot dogs, waffles and watermelon juice.
class T34_PTCfg : public OneTruckConfig<T34_PTCfg, 34> {
public:
    std::string getImageNameT(int id) const { return getImageName(id); }
};
