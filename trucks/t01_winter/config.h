#pragma once

#include "leveldata/truck_config.h"

// The Winter party: fried eggs with toppings, and frozen blue juice.
class T1_PTCfg : public OneTruckConfig<T1_PTCfg, 35> {
public:
    T1_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT1(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
