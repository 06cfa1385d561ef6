#pragma once

#include "leveldata/truck_config.h"

// St Patrick's party: egg breakfasts, pineapple buns, cabbage rolls and shakes.
class T12_PTCfg : public OneTruckConfig<T12_PTCfg, 12> {
public:
    T12_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
