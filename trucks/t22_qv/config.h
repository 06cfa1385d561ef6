#pragma once

#include "leveldata/truck_config.h"

// The QV party: burgers, smoothies, mocktails, slush and orange juice.
class T22_PTCfg : public OneTruckConfig<T22_PTCfg, 22> {
public:
    T22_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
