#pragma once

#include "leveldata/truck_config.h"

// The New Year party: steak, shrimp, noodles and juice.
class T7_PTCfg : public OneTruckConfig<T7_PTCfg, 7> {
public:
    T7_PTCfg() : OneTruckConfig(menu()) {}

private:
    static TruckTables menu();
    static const std::string_view levels;
};
