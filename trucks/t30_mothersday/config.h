#pragma once

#include "leveldata/truck_config.h"

// The Mother's Day party: meat with soup, grilled bread, waffles and drinks.
class T30_PTCfg : public OneTruckConfig<T30_PTCfg, 30> {
public:
    T30_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
