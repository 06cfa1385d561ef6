#pragma once

#include "leveldata/truck_config.h"

// The Father's Day party: cakes, meat, jellies and cherry juice.
class T18_PTCfg : public OneTruckConfig<T18_PTCfg, 18> {
public:
    T18_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
