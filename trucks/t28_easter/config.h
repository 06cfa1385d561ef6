#pragma once

#include "leveldata/truck_config.h"

// The Easter party: fish dishes, stuffed carrots, cakes and coffee.
class T28_PTCfg : public OneTruckConfig<T28_PTCfg, 28> {
public:
    T28_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
