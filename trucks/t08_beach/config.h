#pragma once

#include "leveldata/truck_config.h"

// The Beach party: marshmallows, hot dogs, moon fills and juice.
class T8_PTCfg : public OneTruckConfig<T8_PTCfg, 8> {
public:
    std::string getImageNameT(int id) const { return getImageName(id); }
};
