#pragma once

#include "leveldata/truck_config.h"

// The Eid party: barbecue, kababs, korma and mehalabya.
class T29_PTCfg : public OneTruckConfig<T29_PTCfg, 29> {
public:
    T29_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT29(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
