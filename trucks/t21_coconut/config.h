#pragma once

#include "leveldata/truck_config.h"

// The Coconut party: shrimp, fish, meat and coconut water.
class T21_PTCfg : public OneTruckConfig<T21_PTCfg, 21> {
public:
    T21_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT21(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
