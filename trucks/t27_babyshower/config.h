#pragma once

#include "leveldata/truck_config.h"

// The Baby shower: waffles, donuts, fruit jellies and juice.
class T27_PTCfg : public OneTruckConfig<T27_PTCfg, 27> {
public:
    T27_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT27(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
