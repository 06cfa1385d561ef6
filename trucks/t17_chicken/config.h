#pragma once

#include "leveldata/truck_config.h"

// The Chicken party: roast chicken, meat, popcorn and soup.
class T17_PTCfg : public OneTruckConfig<T17_PTCfg, 17> {
public:
    T17_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
