#pragma once

#include "leveldata/truck_config.h"

// The Tea party: hot dogs, burgers, sandwiches and tea.
class T2_PTCfg : public OneTruckConfig<T2_PTCfg, 3> {
public:
    T2_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT2(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
