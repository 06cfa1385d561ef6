#pragma once

#include "leveldata/truck_config.h"

// The High-school party: bagels, hot dogs, waffles and watermelon juice.
class T34_PTCfg : public OneTruckConfig<T34_PTCfg, 34> {
public:
    T34_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
