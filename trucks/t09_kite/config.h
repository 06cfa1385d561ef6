#pragma once

#include "leveldata/truck_config.h"

// The Kite party: puranpoli, laddus, pongal and sugarcane juice.
class T9_PTCfg : public OneTruckConfig<T9_PTCfg, 9> {
public:
    T9_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT9(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
