#pragma once

#include "leveldata/truck_config.h"

// The Beach party: marshmallows, hot dogs, moon fills and juice.
class T8_PTCfg : public OneTruckConfig<T8_PTCfg, 8> {
public:
    T8_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
