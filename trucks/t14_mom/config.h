#pragma once

#include "leveldata/truck_config.h"

// The Mom party: skewers, pies, wontons and pudding.
class T14_PTCfg : public OneTruckConfig<T14_PTCfg, 14> {
public:
    std::string getImageNameT(int id) const { return getImageName(id); }
};
