/*
 * Sends the player's documents to the cloud through the host app, but holds progress back until
 * the cloud's copy has been read. The save points for progress pass through mustWait, which puts
 * an unread document into `unsaved` and asks for it; saveWhatWaited sends it once its read flag is
 * set. Without a connection mustWait clears the read flags and sets waitsForConnection, which lets
 * saveOnceOnline start saveProgress later.
 */
#include "cloud/data_save.h"

#include "cloud/open_reads.h"
#include "cloud/pull_callbacks.h"
#include "cloud/spending.h"
#include "engine/engine.h"
#include "engine/system.h"
#include "engine/trace.h"
#include "foundation/app/host_app.h"
#include "foundation/app/host_bridge.h"
#include "foundation/app/host_inbox.h"
#include "foundation/app/host_purchases.h"
#include "foundation/globals.h"
#include "foundation/progress/balances.h"
#include "foundation/progress/sums.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/upward.h"
#include "leveldata/progress.h"

#include <algorithm>
#include <set>
#include <utility>

namespace {

// Doesn't look at the read flags: callers have to pass mustWait first.
void DataSaveOnServer(const Document& document) {
    if (!isAnyLogin()) return;
    callHost("addDataToDocument", "(Ljava/lang/String;Ljava/lang/String;[Ljava/lang/String;[I)V",
             {UserID, document.name, document.keys(), document.values()});
}

void DataGetFromServer(const std::string& user, const Document& document) {
    if (!isAnyLogin() || user.empty()) return;
    // Only the player's own reads are noted as open, and before the call, so that no answer can
    // come ahead of the note.
    if (user == UserID) readWasAsked(document.name);
    callHost("readDataFromDocument", "(Ljava/lang/String;Ljava/lang/String;[Ljava/lang/String;)V",
             {user, document.name, document.keys()});
}

// What is yet to be written.
std::set<std::string> unsaved;
bool waitsForConnection = false;

// The global document's flag is a variable and ends with the program. The others are settings
// under the document's own name and outlast it, which is why forgetWhatWasRead clears them at
// launch.
bool wasRead(const std::string& document) {
    return document == globalDocumentName ? getGlobalDataOnce : settings().getBool(document);
}

void readDocument(const std::string& document) {
    if (document == globalDocumentName) return DataSave::getGlobalData();
    DataGetFromServer(UserID, *documentNamed(document));
}

void saveDocument(const std::string& document) {
    if (document == globalDocumentName) return DataSave::SaveGlobalData();
    DataSaveOnServer(*documentNamed(document));
}

void forgetDocumentsWereRead() {
    getGlobalDataOnce = false;
    settings().setBool(inAppDocumentName, false);
    settings().setBool(shareDocumentName, false);
    for (int truck = 1; truck <= lastTruck; ++truck) {
        settings().setBool(truckDocumentName(truck), false);
        settings().setBool(scoreDocumentName(truck), false);
    }
}

// Another device may have been further, so what wasn't read waits for the answer. While there is no connection another
// device may be in use, and write any document.
bool mustWait(const std::string& document) {
    const bool isOnline = demoClass::CheckInternetConnection();
    // Offline this makes wasRead false below, so the save waits even if the document had been
    // read.
    if (!isOnline) {
        forgetDocumentsWereRead();
        waitsForConnection = true;
    }
    if (wasRead(document)) return false;
    unsaved.insert(document);
    if (isOnline) readDocument(document);
    return true;
}

void saveOnceRead(const std::string& document) {
    if (isAnyLogin() && !mustWait(document)) saveDocument(document);
}

void forgetThatAllIsKnown() {
    isDataReadAllDone = false;
    isDataOutdated = true;
    forgetDocumentsWereRead();
    settings().flush();
}

// False when the app can't do that.
bool askForAllDocuments(const std::string& method) {
    return callHost(method, "(Ljava/lang/String;)V", {UserID}).has_value();
}

// After `send` the cloud has the balances as they are.
void handOverBalances(void (*send)()) {
    forgetOfflineEarnings();
    send();
    if (demoClass::CheckInternetConnection()) balancesWereHandedOver();
}

}  // namespace

void DataSave::SaveGlobalData() {
    // mustWait stands last because it queues and asks for the document, which is wanted only if
    // there is something to save.
    if (!isAnyLogin() || !IsUpdateGDataBase || mustWait(globalDocumentName)) return;
    traceLine("Save Global Data===>");
    handOverBalances([] { DataSaveOnServer(GlobalDataEntry()); });
    // Cleared only after sending, so a change that had to wait stays marked.
    IsUpdateGDataBase = false;
}

void DataSave::SaveTruckData(int truck) {
    if (!isAnyLogin() || !IsUpdateTDataBase || mustWait(truckDocumentName(truck))) return;
    traceLine("##FB : User Id ON Save : %s", UserID.c_str());
    DataSaveOnServer(Truck_DataEntry(truck));
    IsUpdateTDataBase = false;
}

void DataSave::SaveTruckScores(int truck) { saveOnceRead(scoreDocumentName(truck)); }
void DataSave::SaveShareInfo() { saveOnceRead(shareDocumentName); }
void DataSave::SaveInAppData() { saveOnceRead(inAppDocumentName); }

void DataSave::SaveUserData() {
    if (!isAnyLogin() || settings().getBool("isSavedUserData")) return;
    // Stored before the call, so that later saves and launches don't send it again.
    settings().setBool("isSavedUserData", true);
    settings().flush();
    callHost("addDataToDocument", "(Ljava/lang/String;Ljava/lang/String;[Ljava/lang/String;[Ljava/lang/String;)V",
             {UserID, userDocumentName, Texts{"UDUserName", "UDUserEmail"}, Texts{FirstName, UserEmail}});
}

void DataSave::saveProgress() {
    // Cleared first, as the save points below may set it again.
    waitsForConnection = false;
    // Taken out as a whole, because the save points below refill `unsaved`.
    const std::set<std::string> waiting = std::exchange(unsaved, {});
    SaveGlobalData();
    SaveTruckData(RunningTruck);
    for (const auto& document : waiting) {
        // What is back in `unsaved` was just asked for or found offline; a second try would only
        // repeat that.
        if (!unsaved.contains(document)) saveOnceRead(document);
    }
}

void DataSave::saveOnceOnline() {
    if (waitsForConnection && demoClass::CheckInternetConnection()) saveProgress();
}

// It doesn't say which one, but until the belongings are read no save point can write them.
void DataSave::readHasFailed() {
    if (!isAnyLogin() || demoClass::CheckInternetConnection()) return;
    unsaved.insert(globalDocumentName);
    // Lets saveOnceOnline go to work, which asks for the global document again if it is still
    // unread.
    waitsForConnection = true;
}

void DataSave::saveWonLevel(int truck) {
    SaveGlobalData();
    SaveTruckData(truck);
    SaveTruckScores(truck);
    SaveShareInfo();
    LBUpdateUser(UserID, {"ReachLevel", "ReachTruck"},
                 {std::to_string(getReachLevelGlobal()), std::to_string(getReachTruckGlobal())});
}

void DataSave::saveNewAccount() {
    IsUpdateGDataBase = true;
    SaveGlobalData();
    SaveInAppData();
    SaveShareInfo();
    for (const int truck : TruckSequence) {
        if (getTruckStatus(truck) == 0) continue;
        // Not SaveTruckData: it clears IsUpdateTDataBase after one truck, and the next would be
        // skipped.
        saveOnceRead(truckDocumentName(truck));
        SaveTruckScores(truck);
    }
}

void DataSave::saveWhatWaited() {
    for (const auto& document : std::exchange(unsaved, {})) {
        if (wasRead(document)) {
            saveOnceRead(document);
        } else {
            // Goes back without a new read, unlike in saveProgress.
            unsaved.insert(document);
        }
    }
}

void DataSave::updateInAppData(const std::string& flag) {
    // For "shop.pack.coins" this is "coins". Without a dot rfind gives npos, npos + 1 is 0, and
    // the whole flag is the key.
    const std::string count = flag.substr(flag.rfind('.') + 1);
    settings().setInt(count, sumOf(settings().getInt(count), purchasesOf(flag)));
    settings().flush();
}

void DataSave::getGlobalData() {
    if (!isAnyLogin()) return;
    balancesWereAskedFor();
    DataGetFromServer(UserID, GlobalDataEntry());
}

void DataSave::readUnlessRead(const std::string& document) {
    if (!wasRead(document)) readDocument(document);
}

void DataSave::getTruckData(int truck) { DataGetFromServer(UserID, Truck_DataEntry(truck)); }
void DataSave::getInAppData() { DataGetFromServer(UserID, InAppDataEntry()); }
void DataSave::GetTruckScores(const std::string& user, int truck) { DataGetFromServer(user, getTruckScoresKey(truck)); }
void DataSave::GetShareInfo(const std::string& user) { DataGetFromServer(user, shareDocument()); }

void DataSave::readAllData() {
    if (!isAnyLogin()) return;
    balancesWereAskedFor();
    // Noted here, as this way doesn't pass through DataGetFromServer.
    readWasAsked(globalDocumentName);
    askForAllDocuments("readDataFromAllDocument");
}

// Sends without asking mustWait, so it belongs after the answer to readAllData.
void DataSave::writeAllData() {
    if (!isAnyLogin()) return;
    appWritesAll();
    handOverBalances([] {
        // If the app can't do it, the writing begun by appWritesAll is ended at once.
        if (!askForAllDocuments("addDataToDocumentAll")) appHasWrittenAll();
    });
}

std::string DataSave::getTruckDocName(int truck) { return truckDocumentName(truck); }

std::string DataSave::getTruckScoreLocal(int truck) { return formatted("TruckDocLocalOnce_%d", truck); }

void DataSave::forgetWhatWasRead() {
    forgetOpenReads();
    leaveReadsOpen();
    // Saves that still wait are dropped, not sent.
    unsaved.clear();
    waitsForConnection = false;
    forgetDocumentsWereRead();
    for (int truck = 1; truck <= lastTruck; ++truck) settings().setBool(getTruckScoreLocal(truck), false);
    settings().flush();
}

void DataSave::readAgain() {
    // Also done right away, so that a save point before the lambda runs has to wait.
    forgetThatAllIsKnown();
    fromCloud([] {
        forgetThatAllIsKnown();  // an answer that came while the game was away is just as old
        forgetOpenReads();
        // A copy, since the two documents added here are to be read but needn't be written. The
        // set keeps a document that also waits from being read twice.
        std::set<std::string> documents = unsaved;
        documents.insert({globalDocumentName, truckDocumentName(RunningTruck)});
        std::ranges::for_each(documents, readDocument);
    });
}

// To be called once, before the launch: each call adds another entry to atLaunch, while the other
// two hooks are just replaced.
void connectCloud() {
    upward().atLaunch.push_back(DataSave::forgetWhatWasRead);
    upward().saveInCloud = DataSave::saveProgress;
    upward().readCloudAgain = DataSave::readAgain;
}
