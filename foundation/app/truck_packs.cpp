#include "foundation/app/truck_packs.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/globals.h"

#include <array>

namespace {

// In MB, by truck id, from 1.
constexpr std::array<float, lastTruck> zipSizes = {
    3.0f, 2.4f, 1.7f, 2.2f, 2.0f, 2.0f, 2.6f, 1.6f, 2.5f, 1.8f, 2.2f, 1.6f, 2.0f, 1.5f, 2.5f, 2.4f, 2.2f, 1.9f,
    2.2f, 1.8f, 2.3f, 1.8f, 1.7f, 1.6f, 1.6f, 3.3f, 2.1f, 1.5f, 2.1f, 2.0f, 2.7f, 2.2f, 1.9f, 2.1f, 2.0f, 3.3f};
constexpr float usualZipSize = 2.2f;

std::string sheetOf(int truck, const char* ending) {
    return formatted("%s%d-1.%s", truck == 1 ? "Truck" : "ReTruck", truck, ending);
}

// With the app, or among the downloads.
bool isThere(const std::string& file) {
    return !files().resolve(file).empty() || !files().resolve(files().writablePath() + file).empty();
}

}  // namespace

bool isTruckDownloaded(int truck) {
    const std::string sheet = sheetOf(truck, "plist");
    return pictures().hasSheet(sheet) || isThere(sheet) == isThere(sheetOf(truck, "png"));
}

bool loadTruckResource(int truck) {
    if (!isTruckDownloaded(truck)) return false;
    loadSheet(sheetOf(truck, "plist"));
    return true;
}

int DownloadRemainTruck() {
    int missing = 0;
    for (int truck = 1; truck <= lastTruck; ++truck) {
        if (!isTruckDownloaded(truck)) ++missing;
    }
    return missing;
}

float getTruckDownloadSize() { return static_cast<float>(DownloadRemainTruck()) * usualZipSize; }

std::string getZipFileName(int truck) { return formatted(truck == 1 ? "TrResU1_%d.zip" : "ReTrRes_%d.zip", truck); }

float getZipSize(int truck) {
    return truck >= 1 && truck <= lastTruck ? zipSizes[static_cast<std::size_t>(truck - 1)] : 2.0f;
}

const std::vector<int>& getRedesignTruckList() {
    static const std::vector<int> trucks = {35, 3,  2,  4,  5,  6,  7,  8,  9,  10, 11, 12, 13, 14, 15, 16, 17, 18,
                                            19, 20, 21, 22, 23, 24, 25, 26, 27, 28, 29, 30, 31, 32, 36, 33, 34, 36};
    return trucks;
}

void loadLeaderBoardTexturePack() { loadSheet("Common_UI_Leaderboard_1.plist"); }

void loadSheet(const std::string& propertyList) {
    if (!pictures().hasSheet(propertyList) && isThere(propertyList)) pictures().addSheet(propertyList);
}
