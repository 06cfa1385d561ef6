/*
 * Keeps the boosters the player holds, those picked for the next level, and the pictures for item
 * codes. Holdings are ordinary balances under a key made from the id, so changeBalance does the
 * saving and keeps the delta. The lollipop storage and the daily tasks are reached through
 * upward().
 */
#include "foundation/progress/boosters.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/globals.h"
#include "foundation/progress/balances.h"
#include "foundation/progress/task_kinds.h"
#include "foundation/upward.h"

#include <algorithm>
#include <map>

namespace {

struct Looks {
    const char* small;
    const char* large;
};
// Also covers coins, diamonds and unlimited hearts, which are item codes but no boosters.
const std::map<int, Looks> looks = {
    {coinsItem, {"NWGiftIcon1.png", "CommonBigCoin.png"}},
    {diamondsItem, {"NWGiftIcon2.png", "CommonBigDiamond1.png"}},
    {booster::instaServe, {"NWBoost_InstaServe.png", "BoosterIconBig4.png"}},
    {booster::calmAll, {"PABooaster_PatienceRefuelled.png", ""}},
    {booster::noBurn, {"PABooaster_NoBurn.png", "BoosterIconBig3.png"}},
    {booster::instaCook, {"NWBoost_InstaCook.png", "BoosterIconBig2.png"}},
    {booster::lollipop, {"PT_LollipopProgressLollipop.png", "BoosterIconBig9.png"}},
    {booster::extraTime, {"LS_Booster5_1.png", "BoosterIconBig7.png"}},
    {booster::extraCustomers, {"LS_Booster6_1.png", "BoosterIconBig8.png"}},
    {booster::extraChance, {"LS_Booster7_1.png", "BoosterIconBig6.png"}},
    {booster::doubleCoins, {"NWBoost_DoubleCoin.png", "BoosterIconBig1.png"}},
    {booster::magicServe, {"NWBoost_MagicDish.png", "BoosterIconBig5.png"}},
    {unlimitedHeartsItem, {"UITopPanelInifinityHeart.png", ""}},
};

std::string selectedKey(int id) { return formatted("BoosterSelectedFromStartup_%d", id); }

}  // namespace

std::string boosterBalance(int id) { return formatted("Power_Counter_%d", id); }
int getBooster(int id) { return balanceOf(boosterBalance(id)); }

void addBooster(int id, int n) {
    if (id == booster::lollipop && upward().getCandyStorage) {
        // With room for 5 and 3 held, adding 4 gives 2. The inner max matters when paid lollipops
        // have already gone past the storage: the room would be negative, and adding would take
        // some away.
        n = std::min(n, std::max(upward().getCandyStorage() - getBooster(id), 0));
    }
    addPaidBooster(id, n);
}

void addPaidBooster(int id, int n) { changeBalance(boosterBalance(id), n); }

void decBooster(int id, int n) {
    IsUpdateGDataBase = true;
    // With none held, neither the daily task nor the delta moves.
    if (getBooster(id) == 0) return;
    const OneFlush together;
    // One call counts as one use for the task, whatever n is.
    upward().incDailyChallangeValue(task::boostersUsed, 1);
    // Multiplying by a long long widens n first, so that even the smallest int can be negated.
    changeBalance(boosterBalance(id), -1LL * n);
}

bool getBoosterSelectedFromStartUp(int id) { return settings().getBool(selectedKey(id)); }

void setBoosterSelectedFromStartUp(int id, bool selected) {
    settings().setBool(selectedKey(id), selected);
    settings().flush();
}

void resetAllBoosterSelectedFromStartUp() {
    const OneFlush together;
    for (const int id : allBoosters) setBoosterSelectedFromStartUp(id, false);
}

// The check comes first because at() throws for a code that isn't in the map.
std::string getBoosterImage(int code) { return looks.contains(code) ? looks.at(code).small : ""; }
std::string getBoostBIGImageName(int code) { return looks.contains(code) ? looks.at(code).large : ""; }

int getComboPrice(int dishes) {
    if (dishes == 3) return 10;
    return dishes == 4 || dishes == 5 ? 15 : 0;
}
