#include "cloud/pull_callbacks.h"

#include "foundation/app/host_app.h"
#include "foundation/globals.h"
#include "foundation/progress/trucks_progress.h"

namespace {

Document shownDocument(const std::string& name) {
    return isProgressThere() ? documentNamed(name).value_or(Document{}) : Document{};
}

}  // namespace

namespace callbacks {

std::string getGlobalDocumentName() { return globalDocumentName; }
Texts getGlobalKeyName() { return shownDocument(globalDocumentName).keys(); }
std::vector<int> getGlobalKeyValue() { return shownDocument(globalDocumentName).values(); }

int getTotalTrucksNum() { return lastTruck; }

bool checkTruckLoadedOnce(int truck) { return isProgressThere() && getTruckStatus(truck) > 0; }

std::string getTruckDocumentName(int truck) { return truckDocumentName(truck); }
Texts getKeyName(int truck) { return shownDocument(truckDocumentName(truck)).keys(); }
std::vector<int> getKeyValue(int truck) { return shownDocument(truckDocumentName(truck)).values(); }

bool checkTruckScoreLoadedOnce(int truck) { return checkTruckLoadedOnce(truck); }
std::string getTruckScoreDocumentName(int truck) { return scoreDocumentName(truck); }
Texts getScoreKeyName(int truck) { return shownDocument(scoreDocumentName(truck)).keys(); }
std::vector<int> getScoreKeyValue(int truck) { return shownDocument(scoreDocumentName(truck)).values(); }

}  // namespace callbacks
