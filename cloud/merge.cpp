/*
 * Merges what the cloud holds into the settings. getDataResult() finds the document's layout by
 * its name and sends the player's own numbers to mergeOwn() and anyone else's to keepFriends().
 * For the player's own the larger number normally wins; the shared progress is compared as truck
 * and level together, and spending that the cloud hasn't heard of is taken off its balances first.
 * Keys outside the layout are ignored, apart from the second names of scores.
 */
#include "cloud/merge.h"

#include "cloud/spending.h"
#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/app/host_inbox.h"
#include "foundation/globals.h"
#include "foundation/progress/balances.h"
#include "foundation/progress/sums.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/translation.h"
#include "leveldata/trucks.h"

#include <algorithm>
#include <utility>

namespace {

using Numbers = DataSave::Numbers;

// Tells a key that is missing from one that holds 0.
std::optional<int> valueOf(const Numbers& numbers, const std::string& key) {
    const auto found = numbers.find(key);
    return found == numbers.end() ? std::nullopt : std::optional(found->second);
}

void keepLarger(const Document& own, const Numbers& stored) {
    for (const auto& [key, value, most] : own.entries) {
        const auto other = valueOf(stored, key);
        // Compared with the value from when the document was built. A missing or smaller number
        // changes nothing; with 3 here, 9 in the copy and a limit of 7, the result is 7.
        if (other && *other > value) settings().setInt(key, std::min(*other, most));
    }
}

// Some documents hold the best scores under their second name. It raises the first one too.
void keepScoresOfSecondName(const Document& scores, const Numbers& stored) {
    for (const auto& entry : scores.entries) {
        const std::string secondName = secondScoreKey(entry.key);
        const auto other = valueOf(stored, secondName);
        if (!other) continue;
        // With 500 under the first name and 300 under the second, a stored 800 raises both to 800,
        // while a stored 200 leaves them as they are. The settings are read afresh, since
        // keepLarger() may just have raised the first.
        const int best = std::max(*other, settings().getInt(secondName));
        settings().setInt(secondName, best);
        if (best > settings().getInt(entry.key)) settings().setInt(entry.key, best);
    }
}

// Truck ids don't rise in play order, and the level only means something together with its truck.
void keepFurther(const Numbers& stored) {
    constexpr auto top = "UDTopLevelNew", truck = "UDReachTruckNew", level = "UDReachTruckLevelNew";
    settings().setInt(top, std::max(settings().getInt(top), valueOf(stored, top).value_or(0)));

    const int otherTruck = valueOf(stored, truck).value_or(0);
    // A missing truck counts as 0. One that isn't in TruckSequence has no place in the play order,
    // so truck and level stay untouched.
    if (std::ranges::count(TruckSequence, otherTruck) == 0) return;
    const int otherLevel = std::clamp(valueOf(stored, level).value_or(1), 1, getTruckLevels(otherTruck));
    const std::pair own{getTruckIndex(settings().getInt(truck)), settings().getInt(level)};
    // Pairs compare the truck's place first and the level second. Against an own place 2 and level
    // 10, place 3 with level 1 is further, and so is place 2 with level 12, but not place 2 with
    // level 8.
    if (std::pair{getTruckIndex(otherTruck), otherLevel} <= own) return;
    settings().setInt(truck, otherTruck);
    settings().setInt(level, otherLevel);
}

// What was spent while the cloud didn't hear of it comes off the cloud's balance: the device's has paid already.
// True when there was any; it stays in the delta until the cloud has the new balance.
bool settleSpending(Numbers& stored) {
    const Numbers spending = spendingToSettle();
    // With 1000 in the cloud and 200 spent here, the copy drops to 800, the same as on the device.
    // Otherwise the larger 1000 would win and give the 200 back. The factor is a long long, so the
    // negation can't overflow an int.
    for (const auto& [balance, spent] : spending) stored[balance] = sumOf(stored[balance], -1LL * spent);
    forgetOfflineEarnings();
    return !spending.empty();
}

void takeUpBelongings() {
    getGlobalDataOnce = true;
    DifficultyMode = settings().getInt("DifficultyMode");
    LanguageID = settings().getInt("LanguageID");
    // The reward is offered once: either a reward count above 0 or the earlier check ends it here.
    if (settings().getInt("UDFBLoginReward_") > 0 || settings().getBool("CheckLoginOnce")) return;
    settings().setBool("GiveLoginReward", true);
    settings().setBool("CheckLoginOnce", true);
    DataSave::SaveUserData();
}

void mergeBelongings(const Document& own, Numbers stored) {
    const bool settled = settleSpending(stored);
    // Language ids would be compared like amounts, and a larger one would replace the player's own
    // choice.
    if (settings().getBool(isLanguageChosen)) stored.erase("LanguageID");
    keepLarger(own, stored);
    takeUpBelongings();
    // This document alone completes the recovery only when the full read is done already.
    if (isDataReadAllDone) isDataRecover = true;
    if (!settings().getBool("isReadAllOnc")) {
        settings().setBool("isReadAllOnc", true);
        isDataSyncFirstTime = true;
        DataSave::getInAppData();
    }
    if (!settled) return;
    // Or the next read would bring back what was spent.
    IsUpdateGDataBase = true;
    fromCloud(DataSave::SaveGlobalData);
}

void mergeOwn(const Document& own, const Numbers& stored) {
    settings().setBool(own.name, true);
    if (own.name == globalDocumentName) return mergeBelongings(own, stored);

    isDataRecover = true;
    if (isDataReadAllDone) takeUpBelongings();
    keepBetter(own, stored);
}

void keepFriends(const std::string& user, const Document& kind, const Numbers& stored) {
    if (!isSeenByFriends(kind.name)) return;
    for (const auto& entry : kind.entries) {
        // Overwritten and not merged, so a smaller value replaces the earlier one too.
        if (const auto value = valueOf(stored, entry.key)) settings().setInt(friendsKey(user, entry.key), *value);
    }
}

}  // namespace

void keepBetter(const Document& own, const Numbers& copy) {
    if (own.name == shareDocumentName) return keepFurther(copy);
    keepLarger(own, copy);
    if (isSeenByFriends(own.name)) keepScoresOfSecondName(own, copy);
}

void DataSave::getDataResult(const std::string& user, const std::string& document, const Numbers& stored) {
    const auto known = documentNamed(document);
    if (user.empty() || !known) return;
    const OneFlush together;
    if (user == UserID) {
        mergeOwn(*known, stored);
    } else {
        keepFriends(user, *known, stored);
    }
    settings().flush();
}

void DataSave::getDataResultWithMAP2(const std::string& user, const std::map<std::string, Numbers>& documents) {
    const OneFlush together;
    // The map goes by name, so "GlobalData" is merged before the purchases, the trucks and the
    // shared progress. A name that documentNamed() doesn't know, such as "UserData", is skipped.
    for (const auto& [name, stored] : documents) getDataResult(user, name, stored);
}
