#include "cloud/pull_callbacks.h"

#include "foundation/globals.h"
#include "foundation/progress/trucks_progress.h"

#include <map>
#include <mutex>
#include <set>

namespace {

struct Shown {
    std::map<std::string, Document> documents;
    std::set<int> unlockedTrucks;

    void add(const Document& document) { documents[document.name] = document; }
};

std::mutex door;  // guards what follows
Shown shown;

Document shownDocument(const std::string& name) {
    const std::lock_guard lock(door);
    const auto found = shown.documents.find(name);
    return found == shown.documents.end() ? Document{} : found->second;
}

}  // namespace

void showDocumentsToHost() {
    Shown now;
    now.add(GlobalDataEntry());
    for (int truck = 1; truck <= lastTruck; ++truck) {
        now.add(Truck_DataEntry(truck));
        now.add(getTruckScoresKey(truck));
        if (getTruckStatus(truck) > 0) now.unlockedTrucks.insert(truck);
    }
    const std::lock_guard lock(door);
    std::swap(shown, now);
}

namespace callbacks {

std::string getGlobalDocumentName() { return globalDocumentName; }
Texts getGlobalKeyName() { return shownDocument(globalDocumentName).keys(); }
std::vector<int> getGlobalKeyValue() { return shownDocument(globalDocumentName).values(); }

int getTotalTrucksNum() { return lastTruck; }

bool checkTruckLoadedOnce(int truck) {
    const std::lock_guard lock(door);
    return shown.unlockedTrucks.contains(truck);
}

std::string getTruckDocumentName(int truck) { return truckDocumentName(truck); }
Texts getKeyName(int truck) { return shownDocument(truckDocumentName(truck)).keys(); }
std::vector<int> getKeyValue(int truck) { return shownDocument(truckDocumentName(truck)).values(); }

bool checkTruckScoreLoadedOnce(int truck) { return checkTruckLoadedOnce(truck); }
std::string getTruckScoreDocumentName(int truck) { return scoreDocumentName(truck); }
Texts getScoreKeyName(int truck) { return shownDocument(scoreDocumentName(truck)).keys(); }
std::vector<int> getScoreKeyValue(int truck) { return shownDocument(scoreDocumentName(truck)).values(); }

}  // namespace callbacks
