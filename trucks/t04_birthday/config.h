#pragma once

#include "leveldata/truck_config.h"

// The Birthday party: cakes, grilled meat and strawberry juice.
class T4_PTCfg : public OneTruckConfig<T4_PTCfg, 2> {
public:
    T4_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT4(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
