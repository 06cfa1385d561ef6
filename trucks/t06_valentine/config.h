#pragma once

#include "leveldata/truck_config.h"

// The Valentine party: pancakes, donuts, meat and juice.
class T6_PTCfg : public OneTruckConfig<T6_PTCfg, 6> {
public:
    T6_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT6(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
