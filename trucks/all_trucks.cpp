#include "trucks/all_trucks.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/globals.h"
#include "foundation/progress/items.h"
#include "foundation/progress/trucks_progress.h"
#include "leveldata/trucks.h"
#include "trucks/t01_winter/config.h"
#include "trucks/t01_winter/standins.h"
#include "trucks/t01_winter/t1_winter.h"
#include "trucks/t02_teaparty/config.h"
#include "trucks/t02_teaparty/standins.h"
#include "trucks/t02_teaparty/t2_teaparty.h"
#include "trucks/t03_christmas/config.h"
#include "trucks/t03_christmas/standins.h"
#include "trucks/t03_christmas/t3_christmas.h"
#include "trucks/t04_birthday/config.h"
#include "trucks/t04_birthday/standins.h"
#include "trucks/t04_birthday/t4_birthdayparty.h"
#include "trucks/t05_pajama/config.h"
#include "trucks/t06_valentine/config.h"
#include "trucks/t07_newyear/config.h"
#include "trucks/t08_beach/config.h"
#include "trucks/t09_kite/config.h"
#include "trucks/t10_pool/config.h"
#include "trucks/t11_dhuleti/config.h"
#include "trucks/t12_patrick/config.h"
#include "trucks/t13_hollywood/config.h"
#include "trucks/t14_mom/config.h"
#include "trucks/t15_underwater/config.h"
#include "trucks/t16_unicorn/config.h"
#include "trucks/t17_chicken/config.h"
#include "trucks/t18_fathersday/config.h"
#include "trucks/t19_galaxy/config.h"
#include "trucks/t20_carnival/config.h"
#include "trucks/t21_coconut/config.h"
#include "trucks/t22_qv/config.h"
#include "trucks/t23_halloween/config.h"
#include "trucks/t23_halloween/standins.h"
#include "trucks/t23_halloween/t23_halloween.h"
#include "trucks/t24_friendship/config.h"
#include "trucks/t24_friendship/standins.h"
#include "trucks/t24_friendship/t24_friendship.h"
#include "trucks/t25_valentine2/config.h"
#include "trucks/t26_dhuleti2/config.h"
#include "trucks/t27_babyshower/config.h"
#include "trucks/t28_easter/config.h"
#include "trucks/t29_eid/config.h"
#include "trucks/t30_mothersday/config.h"
#include "trucks/t31_fathersday2/config.h"
#include "trucks/t31_fathersday2/standins.h"
#include "trucks/t31_fathersday2/t31_fathersday.h"
#include "trucks/t32_summer/config.h"
#include "trucks/t33_bbq/config.h"
#include "trucks/t34_highschool/config.h"
#include "trucks/t35_honolulu/config.h"

#include <algorithm>

namespace {

struct Truck {
    int id;
    TruckConfig& (*config)();
    std::unique_ptr<Scene> (*kitchen)() = nullptr;  // of one that can be played
    void (*standIns)() = nullptr;                   // for artwork that is missing
};

// In play order.
const Truck trucks[] = {
    {35, T1_PTCfg::instance, T1_Winter::createScene, addWinterStandIns},
    {3, T2_PTCfg::instance, T2_TeaParty::createScene, addTeaPartyStandIns},
    {4, T3_PTCfg::instance, T3_Christmas::createScene, addChristmasStandIns},
    {2, T4_PTCfg::instance, T4_BirthdayParty::createScene, addBirthdayStandIns},
    {5, T5_PTCfg::instance},
    {6, T6_PTCfg::instance},
    {7, T7_PTCfg::instance},
    {8, T8_PTCfg::instance},
    {9, T9_PTCfg::instance},
    {10, T10_PTCfg::instance},
    {11, T11_PTCfg::instance},
    {12, T12_PTCfg::instance},
    {13, T13_PTCfg::instance},
    {14, T14_PTCfg::instance},
    {15, T15_PTCfg::instance},
    {16, T16_PTCfg::instance},
    {17, T17_PTCfg::instance},
    {18, T18_PTCfg::instance},
    {19, T19_PTCfg::instance},
    {20, T20_PTCfg::instance},
    {21, T21_PTCfg::instance},
    {22, T22_PTCfg::instance},
    {23, T23_PTCfg::instance, T23_HalloweenParty::createScene, addHalloweenStandIns},
    {24, T24_PTCfg::instance, T24_Friendship::createScene, addFriendshipStandIns},
    {25, T25_PTCfg::instance},
    {26, T26_PTCfg::instance},
    {27, T27_PTCfg::instance},
    {28, T28_PTCfg::instance},
    {29, T29_PTCfg::instance},
    {30, T30_PTCfg::instance},
    {31, T31_PTCfg::instance, T31_FathersDay::createScene, addFathersDay2StandIns},
    {32, T32_PTCfg::instance},
    {33, T33_PTCfg::instance},
    {34, T34_PTCfg::instance},
    {36, T35_PTCfg::instance},
};

}  // namespace

void addAllTrucks() {
    for (const Truck& truck : trucks) {
        addTruck(truck.id, truck.config);
        if (truck.standIns) truck.standIns();
    }
}

std::vector<int> trucksWithKitchen() {
    std::vector<int> ids;
    for (const Truck& truck : trucks) {
        if (truck.kitchen) ids.push_back(truck.id);
    }
    return ids;
}

std::unique_ptr<Scene> createTruckScene(int truck) {
    const auto found =
        std::find_if(std::begin(trucks), std::end(trucks), [truck](const Truck& t) { return t.id == truck; });
    return found == std::end(trucks) || !found->kitchen ? nullptr : found->kitchen();
}

std::unique_ptr<Scene> tryLevel(int truck, int level, int subLevel, int itemLevel) {
    const OneFlush together;
    RunningTruck = truck;
    WhichLevel = level;
    WhichSubLevel = subLevel;
    setTruckStatus(truck, 1);
    setReachLevel(truck, level);
    if (level > 1) settings().setInt(formatted("TruckIntroHint%d", truck), 1);  // whoever came this far knows the truck
    CMNCfgOnLevelScreen(truck);
    for (int item = ItemStart; item <= ItemEnd; ++item) {
        const int highest = static_cast<int>(CMNGetItemDetails(item).upgradeCost.size());
        if (getItemLevel(truck, item) > 0) setItemLevel(truck, item, std::clamp(itemLevel, 1, highest));
    }
    CMNUpdateItemLevel();
    GenerateOrderAndTargetGlobal(truck, level, subLevel);
    return createTruckScene(truck);
}
