#pragma once

#include "leveldata/truck_config.h"

// The Pool party: wrapped sausages, meat bread, donuts and smoothies.
class T10_PTCfg : public OneTruckConfig<T10_PTCfg, 10> {
public:
    T10_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT10(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
