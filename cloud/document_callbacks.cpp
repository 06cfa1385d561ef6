/*
 * Receives the app's answers about reading and writing documents and passes them to the game
 * through fromCloud(). An answer with numbers is ticked off in the open reads, merged by
 * getDataResult() and, if it is the player's own, followed by the saves that had to wait. An
 * answer that a document doesn't exist names no account, so it is first decided whose it is; for
 * the present account it opens the way for saving too.
 */
#include "cloud/document_callbacks.h"

#include "cloud/data_save.h"
#include "cloud/open_reads.h"
#include "cloud/pull_callbacks.h"
#include "cloud/records.h"
#include "cloud/spending.h"
#include "engine/engine.h"
#include "engine/trace.h"
#include "foundation/app/host_inbox.h"
#include "foundation/globals.h"
#include "foundation/progress/balances.h"

#include <algorithm>

namespace {

// In the next step: the player may just have come back to the game, which makes the answer an old one.
void saveWhatWaited() { fromCloud(DataSave::saveWhatWaited); }

}  // namespace

namespace callbacks {

void LoadData() {
    fromCloud([] { DataSave::readUnlessRead(globalDocumentName); });
}

void readDataCallback(const std::string& user, const std::string& document, const Texts& keys,
                      const std::vector<int>& values) {
    DataSave::Numbers stored;
    for (std::size_t i = 0; i < std::min(keys.size(), values.size()); ++i) stored.emplace(keys[i], values[i]);
    // Captured by value, as the references end with the callback while the task may run later.
    fromCloud([=] {
        traceLine("Database DR : UName : %s", user.c_str());
        // Compared when the task runs and not when the answer arrives, since the account may have
        // changed in between.
        const bool isOwn = user == UserID;
        readIsAnswered(document, isOwn);
        if (isOwn && document == globalDocumentName) balancesWereAnswered();
        DataSave::getDataResult(user, document, stored);
        // After the merge, so that the saves send the raised numbers and not the ones from before.
        if (isOwn) saveWhatWaited();
    });
}

void readDataFailCallback() {
    fromCloud([] {
        traceLine("readDataFailCallback");
        balancesWereAnswered();  // it doesn't say which read has failed
        isDataRecoverFail = true;
        DataSave::readHasFailed();
    });
}

// There is nothing that a write could destroy, so the document counts as read.
void readDataFailNoDocCallback(const std::string& document) {
    fromCloud([=] {
        // Any other name answers the full read.
        const bool isOfAll = document == globalDocumentName || !documentNamed(document);
        const std::string missing = isOfAll ? globalDocumentName : document;
        // The question itself uses up one expected answer, so it may be asked only once for each.
        // An answer meant for the earlier account leads to a new read for this one.
        if (!answersThisAccount(missing)) return DataSave::readUnlessRead(missing);
        if (!isAnyLogin()) return;
        // The document's name doubles as the settings key that marks it as read, as in mergeOwn().
        if (!isOfAll) settings().setBool(document, true);
        // Only the exact name means a new account. An unknown name also ends the full read, but
        // doesn't set off the first save.
        if (document == globalDocumentName) {
            getGlobalDataOnce = true;
            settings().setBool("isReadAllOnc", true);  // there is nothing to sync with
            forgetOfflineSpending();
            fromCloud(DataSave::saveNewAccount);
        }
        if (isOfAll) {
            traceLine("isDataRecoverFailNoDoc");
            balancesWereAnswered();
            isDataRecoverFailNoDoc = true;
        }
        settings().flush();
        saveWhatWaited();
    });
}

void readDataCallbackMAP(const std::string& user, const Texts& documents, const std::vector<Texts>& keys,
                         const std::vector<Texts>& values) {
    std::map<std::string, DataSave::Numbers> all;
    for (std::size_t i = 0; i < std::min({documents.size(), keys.size(), values.size()}); ++i) {
        DataSave::Numbers stored;
        for (const auto& [key, text] : recordOf(keys[i], values[i])) stored.emplace(key, numberIn(text));
        all.emplace(documents[i], std::move(stored));
    }
    fromCloud([=] {
        traceLine("readDataCallbackMAP Check Temp==lbusercount====%zu", all.size());
        const bool isOwn = user == UserID;
        readIsAnswered(globalDocumentName, isOwn);
        if (isOwn) balancesWereAnswered();
        DataSave::getDataResultWithMAP2(user, all);
        if (!isOwn) return;
        // Set after the merge, because mergeBelongings() and mergeOwn() look at this flag and
        // should still find its earlier value.
        isDataReadAllDone = true;
        saveWhatWaited();
    });
}

void readDataAllDoneCallback() {
    fromCloud([] {
        if (answersThisAccount(globalDocumentName)) isDataReadAllDone = true;
    });
}

void writeDataCallbackDone() {
    // This is called at once, while the flag waits for its turn in fromCloud().
    appHasWrittenAll();
    fromCloud([] { isWriteDataDone = true; });
}

void writeDataCallbackFail() {
    appHasWrittenAll();
    fromCloud([] { isWriteDataFail = true; });
}

}  // namespace callbacks
