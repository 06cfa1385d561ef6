#pragma once

#include "leveldata/truck_config.h"

// The Galaxy party: meat dishes, filled dough, cookies and rainbow juice.
class T19_PTCfg : public OneTruckConfig<T19_PTCfg, 19> {
public:
    T19_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT19(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
