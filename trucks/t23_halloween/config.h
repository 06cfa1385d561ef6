#pragma once

#include "leveldata/truck_config.h"

// The Halloween party: pumpkins, sausages, cakes of three shapes and mocktails.
class T23_PTCfg : public OneTruckConfig<T23_PTCfg, 23> {
public:
    T23_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT23(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
