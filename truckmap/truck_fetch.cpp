/*
 * Asks the cloud for a truck's progress and scores, then holds the map's input until the progress
 * is read, has failed or is overdue. ask() comes first, and its answer is meant as the longest
 * wait for the layer. The two share their state through the settings and isDataRecoverFail.
 */
#include "truckmap/truck_fetch.h"

#include "cloud/data_save.h"
#include "engine/engine.h"
#include "foundation/app/host_bridge.h"
#include "foundation/globals.h"
#include "foundation/windows/labels.h"
#include "foundation/windows/taps.h"
#include "teams/friend_data.h"

namespace {

constexpr float unnoticed = 0.3f;
constexpr float firstTime = 5;

bool wasRead(int truck) { return settings().getBool(DataSave::getTruckDocName(truck)); }

// False when that was done before.
bool askForScores(int truck) {
    const std::string asked = DataSave::getTruckScoreLocal(truck);
    if (settings().getBool(asked)) return false;
    settings().setBool(asked, true);
    settings().flush();
    DataSave::GetTruckScores(UserID, truck);
    for (const FriendData& row : FriendDetails) {
        // The player's own scores were asked for just above.
        if (!row.isSelf) DataSave::GetTruckScores(row.id, truck);
    }
    return true;
}

}  // namespace

float TruckFetch::ask(int truck) {
    if (!isAnyLogin() || !demoClass::CheckInternetConnection()) return 0;
    const bool isFirstTime = askForScores(truck);
    if (wasRead(truck)) return 0;
    // Reset before asking, or an earlier failure would end the new wait at once.
    isDataRecoverFail = false;
    DataSave::getTruckData(truck);
    return isFirstTime ? firstTime : unnoticed;
}

TruckFetch::TruckFetch(int truck, float longest, std::function<void()> then) {
    takeAllInput(*this);
    const auto showWaiting = [this] {
        writeText(this, "Loading...", {size().width / 2, size().height / 2},
                  {.size = 48, .box = {400, 60}, .colour = {}, .outline = {90, 50, 20}, .outlineWidth = 3});
    };
    // A wait of only 0.3 seconds ends without showing any text.
    if (longest > unnoticed) after(unnoticed, showWaiting);
    every(0.05f, [this, truck, then = std::move(then), end = stage().seconds() + longest] {
        if (!wasRead(truck) && !isDataRecoverFail && stage().seconds() < end) return;
        remove();
        then();
    });
}
