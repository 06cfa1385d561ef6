#pragma once

#include "leveldata/truck_config.h"

// The second Valentine party: waffles, cupcakes, pies and cookies.
class T25_PTCfg : public OneTruckConfig<T25_PTCfg, 25> {
public:
    T25_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT25(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
