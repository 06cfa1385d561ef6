#pragma once

#include "leveldata/truck_config.h"

// The Dhuleti party: dahi vada, kachori and ghughra.
class T11_PTCfg : public OneTruckConfig<T11_PTCfg, 11> {
public:
    std::string getImageNameT11(int id) const { return getImageName(id); }
};
