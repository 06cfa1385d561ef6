#pragma once

#include "leveldata/truck_config.h"

// The Under-water party: crab, fish, ships and mocktails.
class T15_PTCfg : public OneTruckConfig<T15_PTCfg, 15> {
public:
    std::string getImageNameT15(int id) const { return getImageName(id); }
};
