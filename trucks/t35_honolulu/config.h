#pragma once

#include "leveldata/truck_config.h"

// The Honolulu party: noodles, chicken dishes, musubi and pineapple juice.
class T35_PTCfg : public OneTruckConfig<T35_PTCfg, 36> {
public:
    T35_PTCfg() : OneTruckConfig(menu()) {}
    // Kind 2 asks for the second picture, which only dishes have.
    std::string getImageNameT(int id, int kind = 1) const;

private:
    static TruckTables menu();
    static const std::string_view levels;
};
