#pragma once

#include "leveldata/truck_config.h"

// The Summer party: fish, french fries, candy, melon and coconut water.
class T32_PTCfg : public OneTruckConfig<T32_PTCfg, 32> {
public:
    std::string getImageNameT(int id) const { return getImageName(id); }
};
