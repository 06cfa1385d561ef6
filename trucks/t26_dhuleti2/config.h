#pragma once

#include "leveldata/truck_config.h"

// The second Dhuleti party: misal, gota, malpuwa, halwa and jaljira.
class T26_PTCfg : public OneTruckConfig<T26_PTCfg, 26> {
public:
    T26_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
