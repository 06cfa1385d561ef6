#pragma once

#include "leveldata/truck_config.h"

// The Mom party: skewers, pies, wontons and pudding.
class T14_PTCfg : public OneTruckConfig<T14_PTCfg, 14> {
public:
    T14_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
