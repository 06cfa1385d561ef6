/*
 * Answers the app's questions about the player's documents, looking each one up anew at every
 * call. If the account changes while a full write is open, leaveDocumentsToApp copies all
 * documents into leftToApp, and shownDocument prefers that copy to the live documents until the
 * last open write has ended. The count of writes and the copy share one mutex, because the calls
 * may come from any thread.
 */
#include "cloud/pull_callbacks.h"

#include "engine/system.h"
#include "foundation/app/host_app.h"
#include "foundation/globals.h"

#include <algorithm>
#include <mutex>

namespace {

std::mutex door;  // guards what follows
int openWrites = 0;
std::vector<Document> leftToApp;

Document shownDocument(const std::string& name) {
    if (!isProgressThere()) return {};
    const std::lock_guard lock(door);
    const auto left = std::ranges::find(leftToApp, name, &Document::name);
    return left != leftToApp.end() ? *left : documentNamed(name).value_or(Document{});
}

}  // namespace

void appWritesAll() {
    const std::lock_guard lock(door);
    ++openWrites;
}

void appHasWrittenAll() {
    const std::lock_guard lock(door);
    // A surplus report leaves the count at 0; a negative one would make the next write look
    // closed.
    openWrites = std::max(openWrites - 1, 0);
    if (openWrites == 0) leftToApp.clear();
}

void leaveDocumentsToApp() {
    const std::lock_guard lock(door);
    // A second change of account during the same writes keeps the first copy, since that is the
    // account being written.
    if (openWrites > 0 && leftToApp.empty()) leftToApp = allDocuments();
}

bool appWritesOldAccount() {
    const std::lock_guard lock(door);
    return !leftToApp.empty();
}

namespace callbacks {

std::string getGlobalDocumentName() { return globalDocumentName; }
Texts getGlobalKeyName() { return shownDocument(globalDocumentName).keys(); }
std::vector<int> getGlobalKeyValue() { return shownDocument(globalDocumentName).values(); }

int getTotalTrucksNum() { return lastTruck; }

bool checkTruckLoadedOnce(int truck) {
    const Document global = shownDocument(globalDocumentName);
    // Truck 3 is looked up as "setTruckStatus_3"; without such an entry it counts as locked.
    const auto status = std::ranges::find(global.entries, formatted("setTruckStatus_%d", truck), &Document::Entry::key);
    return status != global.entries.end() && status->value > 0;
}

std::string getTruckDocumentName(int truck) { return truckDocumentName(truck); }
Texts getKeyName(int truck) { return shownDocument(truckDocumentName(truck)).keys(); }
std::vector<int> getKeyValue(int truck) { return shownDocument(truckDocumentName(truck)).values(); }

bool checkTruckScoreLoadedOnce(int truck) { return checkTruckLoadedOnce(truck); }
std::string getTruckScoreDocumentName(int truck) { return scoreDocumentName(truck); }
Texts getScoreKeyName(int truck) { return shownDocument(scoreDocumentName(truck)).keys(); }
std::vector<int> getScoreKeyValue(int truck) { return shownDocument(scoreDocumentName(truck)).values(); }

}  // namespace callbacks
