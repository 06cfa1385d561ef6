#pragma once

#include "leveldata/truck_config.h"

// The Dhuleti party: dahi vada, kachori and ghughra.
class T11_PTCfg : public OneTruckConfig<T11_PTCfg, 11> {
public:
    T11_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT11(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
