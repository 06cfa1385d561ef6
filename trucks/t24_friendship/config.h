#pragma once

#include "leveldata/truck_config.h"

// The Friendship party: waffles, tikkis, pancakes and juice.
class T24_PTCfg : public OneTruckConfig<T24_PTCfg, 24> {
public:
    T24_PTCfg() : OneTruckConfig(menu()) {}
    std::string getImageNameT(int id) const { return getImageName(id); }

private:
    static TruckTables menu();
    static const std::string_view levels;
};
