#pragma once

#include "leveldata/truck_config.h"

// The Chicken party: roast chicken, meat, popcorn and soup.
class T17_PTCfg : public OneTruckConfig<T17_PTCfg, 17> {
public:
    std::string getImageNameT(int id) const { return getImageName(id); }
};
