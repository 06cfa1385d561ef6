#pragma once

#include "leveldata/truck_config.h"

// The Summer party: fish, french fries, candy, melon and coconut water.
class T32_PTCfg : public OneTruckConfig<T32_PTCfg, 32> {
public:
    T32_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
