#pragma once

#include "leveldata/truck_config.h"

// The BBQ party: chicken and vegetable skewers, pizza and soup.
class T33_PTCfg : public OneTruckConfig<T33_PTCfg, 33> {
public:
    std::string getImageNameT(int id) const { return getImageName(id); }
};
