#pragma once

#include "leveldata/truck_config.h"

// The Coconut party: shrimp, fish, meat and coconut water.
class T21_PTCfg : public OneTruckConfig<T21_PTCfg, 21> {
public:
    std::string getImageNameT21(int id) const { return getImageName(id); }
};
