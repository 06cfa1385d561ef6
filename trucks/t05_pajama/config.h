#pragma once

#include "leveldata/truck_config.h"

// The Pajama party: tacos, french fries and strawberry shakes.
class T5_PTCfg : public OneTruckConfig<T5_PTCfg, 5> {
public:
    T5_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT5(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
