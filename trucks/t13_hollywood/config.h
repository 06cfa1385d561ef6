#pragma once

#include "leveldata/truck_config.h"

// The Hollywood party: meatballs, sandwiches, corn and beer.
class T13_PTCfg : public OneTruckConfig<T13_PTCfg, 13> {
public:
    T13_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT13(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
