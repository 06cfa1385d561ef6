#pragma once

#include "leveldata/truck_config.h"

// The Honolulu party: noodles, chicken dishes, musubi and pineapple juice.
class T35_PTCfg : public OneTruckConfig<T35_PTCfg, 36> {
public:
    std::string getImageNameT(int id) const { return getImageName(id); }
};
