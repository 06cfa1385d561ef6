#pragma once

#include "leveldata/truck_config.h"

// The Hollywood party: meatballs, sandwiches, corn and beer.
class T13_PTCfg : public OneTruckConfig<T13_PTCfg, 13> {
public:
    std::string getImageNameT13(int id) const { return getImageName(id); }
};
