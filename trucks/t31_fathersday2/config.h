#pragma once

#include "leveldata/truck_config.h"

// The second Father's Day party: sizzler plates, churros and orange juice.
class T31_PTCfg : public OneTruckConfig<T31_PTCfg, 31> {
public:
    T31_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT31(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
