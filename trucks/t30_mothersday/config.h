#pragma once

#include "leveldata/truck_config.h"

// The Mother's Day party: meat with soup, grilled bread, waffles and drinks.
class T30_PTCfg : public OneTruckConfig<T30_PTCfg, 30> {
public:
    std::string getImageNameT(int id) const { return getImageName(id); }
};
