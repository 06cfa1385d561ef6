#pragma once

#include "leveldata/truck_config.h"

// The Carnival: tacos, barbecue skewers, corn dogs and lemonade.
class T20_PTCfg : public OneTruckConfig<T20_PTCfg, 20> {
public:
    T20_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
