#pragma once

#include "leveldata/truck_config.h"

// The Unicorn party: donuts, noodles, bento and lemonade.
class T16_PTCfg : public OneTruckConfig<T16_PTCfg, 16> {
public:
    T16_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT16(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
