#pragma once

#include "leveldata/truck_config.h"

// The Christmas party: pizza, cake, cupcakes and coffee.
class T3_PTCfg : public OneTruckConfig<T3_PTCfg, 4> {
public:
    T3_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT3(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
