/*
 * Keeps the progress of several accounts apart on one device. The settings name the present owner;
 * when another account signs in, the owner's numbers move to keys that start with "Waiting_", and
 * those waiting for the newcomer are merged back through keepBetter(). If nobody owns the device,
 * nothing is put aside and the newcomer's waiting numbers are merged into what is there.
 */
#include "cloud/device_owner.h"

#include "cloud/merge.h"
#include "cloud/pull_callbacks.h"
#include "engine/engine.h"
#include "foundation/app/startup.h"
#include "foundation/globals.h"
#include "foundation/progress/balances.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/translation.h"
#include "foundation/upward.h"

namespace {

constexpr auto ownerKey = "ProgressOf";

// With an empty key this is the mark that something waits for the account, such as "Waiting_A7_".
std::string waitingKey(const std::string& account, const std::string& key) { return "Waiting_" + account + "_" + key; }

// With what the cloud doesn't have: what was spent since it last heard, the choice of a language, and the counts behind
// the achievements.
std::vector<Document> progress() {
    std::vector<Document> documents = allDocuments();
    Document unsent{"", {{isLanguageChosen, settings().getInt(isLanguageChosen)}}};
    for (const auto& balance : allBalances()) unsent.entries.push_back({deltaKey(balance), deltaOf(balance)});
    for (const auto& counter : upward().achievementCounters())
        unsent.entries.push_back({counter, settings().getInt(counter)});
    documents.push_back(unsent);
    return documents;
}

Texts keysOf(const Document& document) {
    Texts keys = document.keys();
    // Scores are also stored under a second name that the document doesn't list. Both have to
    // move, or one player's scores would stay behind for the next.
    if (!document.name.ends_with("_ScoreDoc")) return keys;
    for (const auto& entry : document.entries) keys.push_back(secondScoreKey(entry.key));
    return keys;
}

void putProgressAside(const std::string& owner) {
    settings().setBool(waitingKey(owner, ""), true);
    for (const Document& document : progress()) {
        for (const auto& key : keysOf(document)) {
            // A key that was never set is left out, so that it doesn't come back later as a stored
            // 0.
            if (!settings().has(key)) continue;
            settings().setInt(waitingKey(owner, key), settings().getInt(key));
            settings().forget(key);
        }
    }
}

void takeBack(const std::string& account) {
    if (!settings().getBool(waitingKey(account, ""))) return;
    settings().forget(waitingKey(account, ""));
    for (const Document& document : progress()) {
        DataSave::Numbers waiting;
        for (const auto& key : keysOf(document)) {
            const std::string place = waitingKey(account, key);
            if (settings().has(place)) waiting[key] = settings().getInt(place);
            settings().forget(place);
        }
        // Merged rather than copied, because the device may hold progress made while nobody owned
        // it.
        keepBetter(document, waiting);
    }
}

}  // namespace

void leaveDeviceToNextAccount() { settings().forget(ownerKey); }

void handDeviceTo(const std::string& account) {
    const std::string owner = settings().getString(ownerKey);
    if (owner == account) return;
    const OneFlush together;
    settings().setString(ownerKey, account);
    settings().flush();
    if (owner.empty()) return takeBack(account);

    // This and the next step come before putProgressAside(), which takes the first account's
    // numbers out of the settings.
    upward().deliverPurchases();  // they are the first account's
    leaveDocumentsToApp();
    putProgressAside(owner);
    takeBack(account);
    // A first truck that is still at 0 after takeBack() shows an account without progress here,
    // which needs something to start with.
    if (getTruckStatus(TruckSequence.front()) == 0) giveFirstBelongings();
    LanguageID = settings().getInt("LanguageID");
    IsUpdateGDataBase = IsUpdateTDataBase = true;
    if (upward().MainScreen) stage().show(upward().MainScreen());
}
