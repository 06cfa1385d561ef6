#pragma once

#include "leveldata/truck_config.h"

// The BBQ party: chicken and vegetable skewers, pizza and soup.
class T33_PTCfg : public OneTruckConfig<T33_PTCfg, 33> {
public:
    T33_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
