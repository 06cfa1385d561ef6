#pragma once

#include "leveldata/truck_config.h"

// The Under-water party: crab, fish, ships and mocktails.
class T15_PTCfg : public OneTruckConfig<T15_PTCfg, 15> {
public:
    T15_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT15(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
