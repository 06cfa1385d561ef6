/*
 * Finds out which trucks have their sheet of pictures at hand, loads the sheets, and counts what
 * is still to be downloaded. Flags in the settings remember which sheets are loaded and which
 * packs were already renewed. Settings outlive the run but loaded pictures don't, so
 * forgetLoadedPacks must clear the first kind at launch. Files are looked for where the game finds
 * its own, and then in the writable folder where downloads lie.
 */
#include "foundation/app/truck_packs.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/app/host_app.h"
#include "foundation/globals.h"
#include "foundation/truck_table.h"

namespace {

constexpr float usualZipSize = 2.2f;  // in MB
constexpr auto leaderBoardKey = "IsLeaderBoardResLoad";

// Truck 1 has a name of its own: "Truck1-1.plist", but "ReTruck35-1.plist" for truck 35.
std::string sheetOf(int truck, const char* ending) {
    return formatted("%s%d-1.%s", truck == 1 ? "Truck" : "ReTruck", truck, ending);
}

// With the app, or among the downloads.
bool isThere(const std::string& file) {
    return !files().resolve(file).empty() || !files().resolve(files().writablePath() + file).empty();
}

// The sheet's pixels come compressed, or as a plain picture.
bool packIsThere(int truck) {
    if (!hostHasPacks()) return true;
    // The list of pictures is of no use without pixels, so it counts only together with at least
    // one of the two picture files.
    return isThere(sheetOf(truck, "plist")) && (isThere(sheetOf(truck, "pvr.ccz")) || isThere(sheetOf(truck, "png")));
}

std::string loadedKey(int truck) { return formatted("ResLoaded_%d", truck); }

// Truck 9 and all from 35 on share the empty key.
std::string refreshedKey(int truck) {
    if (truck < 1 || truck == 9 || truck > 34) return "";
    // Truck 5 gets "CompulsaryUpdateU1_T5", truck 7 "CompulsaryUpdateU2_T7" and truck 12
    // "CompulsaryUpdateU3_T12". A changed key reads as unset, and so would have the truck's pack
    // thrown away once more.
    const int update = truck < 7 ? 1 : truck == 7 ? 2 : 3;
    return formatted("CompulsaryUpdateU%d_T%d", update, truck);
}

// Sets the flag; true when it wasn't set before.
bool mark(const std::string& key) {
    if (settings().getBool(key)) return false;
    settings().setBool(key, true);
    settings().flush();
    return true;
}

}  // namespace

bool isTruckDownloaded(int truck) {
    // A loaded truck is answered here, before the check below could remove the files of a sheet in
    // use.
    if (!hostHasPacks() || settings().getBool(loadedKey(truck))) return true;
    // This question marks the key, so the files are removed only once. Only the writable folder is
    // cleared; a sheet that came with the app is still found by packIsThere afterwards.
    if (checkForCompulsaryZipUpdate(truck)) {
        for (const char* const ending : {"plist", "pvr.ccz", "png"}) files().removeWritable(sheetOf(truck, ending));
    }
    return packIsThere(truck);
}

bool loadTruckResource(int truck) {
    const OneFlush together;
    const std::string asked = formatted("TruckFile_%d", truck);
    // Noted before anything is checked, so the wish is on record even when the answer is false and
    // the pack has to be downloaded first.
    settings().setBool(asked, true);
    settings().setString("RES_ABLE_TO_LOAD", asked);
    settings().flush();
    if (settings().getBool(loadedKey(truck))) return true;
    if (!packIsThere(truck)) return false;
    loadSheet(sheetOf(truck, "plist"));
    // Set even if loadSheet found no file, as can happen in an app without packs; the truck then
    // counts as ready and isn't looked for again in this run.
    mark(loadedKey(truck));
    return true;
}

bool checkForCompulsaryZipUpdate(int truck) { return mark(refreshedKey(truck)); }

void forgetLoadedPacks() {
    const OneFlush together;
    // Truck 1 starts out as loaded and all others as not loaded, so isTruckDownloaded always has
    // truck 1 at hand.
    for (int truck = 1; truck <= lastTruck; ++truck) settings().setBool(loadedKey(truck), truck == 1);
    settings().setBool(leaderBoardKey, false);
    settings().flush();
}

int DownloadRemainTruck() {
    int missing = 0;
    for (int truck = 1; truck <= lastTruck; ++truck) {
        // Not a mere count: the question may throw away an outdated pack, which then counts as
        // missing.
        if (!isTruckDownloaded(truck)) ++missing;
    }
    return missing;
}

// An estimate that takes every pack for the usual size, not the one in the truck table: three
// missing trucks give 3 * 2.2 = 6.6 MB.
float getTruckDownloadSize() { return static_cast<float>(DownloadRemainTruck()) * usualZipSize; }

std::string getZipFileName(int truck) { return formatted(truck == 1 ? "TrResU1_%d.zip" : "ReTrRes_%d.zip", truck); }

float getZipSize(int truck) { return truckRow(truck).packSize; }

const std::vector<int>& getRedesignTruckList() {
    static const std::vector<int> trucks = {35, 3,  2,  4,  5,  6,  7,  8,  9,  10, 11, 12, 13, 14, 15, 16, 17, 18,
                                            19, 20, 21, 22, 23, 24, 25, 26, 27, 28, 29, 30, 31, 32, 36, 33, 34, 36};
    return trucks;
}

void loadLeaderBoardTexturePack() {
    // The mark lasts until forgetLoadedPacks clears it, so the sheet is asked for once in between.
    if (mark(leaderBoardKey)) loadSheet("Common_UI_Leaderboard_1.plist");
}

void loadSheet(const std::string& propertyList) {
    if (!pictures().hasSheet(propertyList) && isThere(propertyList)) pictures().addSheet(propertyList);
}
