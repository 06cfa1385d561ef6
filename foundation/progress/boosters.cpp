#include "foundation/progress/boosters.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/globals.h"
#include "foundation/progress/sums.h"
#include "foundation/upward.h"

#include <algorithm>
#include <map>

namespace {

constexpr int lollipop = 5004;
constexpr int boosterUseTask = 3;  // the daily task that counts boosters

struct Looks {
    const char* small;
    const char* large;
};
const std::map<int, Looks> looks = {
    {2626, {"NWGiftIcon1.png", "CommonBigCoin.png"}},
    {2627, {"NWGiftIcon2.png", "CommonBigDiamond1.png"}},
    {5000, {"NWBoost_InstaServe.png", "BoosterIconBig4.png"}},
    {5001, {"PABooaster_PatienceRefuelled.png", ""}},
    {5002, {"PABooaster_NoBurn.png", "BoosterIconBig3.png"}},
    {5003, {"NWBoost_InstaCook.png", "BoosterIconBig2.png"}},
    {5004, {"PT_LollipopProgressLollipop.png", "BoosterIconBig9.png"}},
    {5005, {"LS_Booster5_1.png", "BoosterIconBig7.png"}},
    {5006, {"LS_Booster6_1.png", "BoosterIconBig8.png"}},
    {5007, {"LS_Booster7_1.png", "BoosterIconBig6.png"}},
    {5008, {"NWBoost_DoubleCoin.png", "BoosterIconBig1.png"}},
    {5009, {"NWBoost_MagicDish.png", "BoosterIconBig5.png"}},
    {5010, {"UITopPanelInifinityHeart.png", ""}},
};

std::string countKey(int id) { return formatted("Power_Counter_%d", id); }
std::string selectedKey(int id) { return formatted("BoosterSelectedFromStartup_%d", id); }

}  // namespace

int getBooster(int id) { return std::max(settings().getInt(countKey(id)), 0); }

void addBooster(int id, int n) {
    settings().setInt(countKey(id), sumOf(getBooster(id), n));
    if (upward().getCandyStorage) {
        settings().setInt(countKey(lollipop), std::min(getBooster(lollipop), upward().getCandyStorage()));
    }
    settings().flush();
    IsUpdateGDataBase = true;
}

void decBooster(int id, int n) {
    IsUpdateGDataBase = true;
    if (getBooster(id) == 0) return;
    const OneFlush together;
    upward().incDailyChallangeValue(boosterUseTask, 1);
    settings().setInt(countKey(id), std::max(sumOf(getBooster(id), -1LL * n), 0));
    settings().flush();
}

bool getBoosterSelectedFromStartUp(int id) { return settings().getBool(selectedKey(id)); }

void setBoosterSelectedFromStartUp(int id, bool selected) {
    settings().setBool(selectedKey(id), selected);
    settings().flush();
}

void resetAllBoosterSelectedFromStartUp() {
    const OneFlush together;
    for (int id = 5000; id <= 5009; ++id) setBoosterSelectedFromStartUp(id, false);
}

std::string getBoosterImage(int code) { return looks.contains(code) ? looks.at(code).small : ""; }
std::string getBoostBIGImageName(int code) { return looks.contains(code) ? looks.at(code).large : ""; }

int getComboPrice(int dishes) {
    if (dishes == 3) return 10;
    return dishes == 4 || dishes == 5 ? 15 : 0;
}
