/*
 * Keeps one request for a truck's pack, from the tap to the message about its end. ask() makes the
 * request, follow() watches the app's progress in every step, and hearOfEnd(), polled by the node
 * on the map, tells the result once no window or hint is in the way. The request is shared by all
 * three and stays after the download stops, until the player has been told.
 */
#include "truckmap/pack_download.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/app/host_bridge.h"
#include "foundation/app/truck_packs.h"
#include "foundation/globals.h"
#include "foundation/translation.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/walk_through_hint.h"
#include "foundation/windows/window.h"

#include <optional>
#include <utility>

namespace {

constexpr float patience = 60;  // with an app that says nothing; then the player may ask again

struct Request {
    int truck;
    float heardAt;   // the app's last word
    bool isRunning;  // not when it is overdue, or comes with "Download All"
    float percentage = demoClass::getDownloadingPercentage();
    bool hasEnded = false;
};
std::optional<Request> request;  // it outlasts the map

// True once for each time that the app has set it.
bool takeFlag(const std::string& flag) {
    if (!settings().getBool(flag)) return false;
    settings().setBool(flag, false);
    settings().flush();
    return true;
}

bool hasArrived(int truck) { return settings().getBool(getZipFileName(truck)); }

void requestPack(int truck) {
    const std::string pack = getZipFileName(truck);
    // Clears the mark of an earlier arrival, which would otherwise end the new request at once.
    takeFlag(pack);
    request = {truck, stage().seconds(), !isDownloadStart && !demoClass::isDownloadRunning()};
    if (!request->isRunning) return;
    isDownloadStart = true;
    demoClass::DownloadFileFromURL(pack);
}

void hearOfEnd(Hub& map) {
    // The flag is taken first, so it is used up even when no request waits for it.
    if (takeFlag("isFileDownloadSuccess") && request && hasArrived(request->truck)) request->hasEnded = true;
    if (!request || !request->hasEnded || Window::frontmost() || WalkThroughHint::running()) return;
    map.tell(isTruckDownloaded(request->truck) ? "Your truck has arrived. Tap it to play!"
                                               : "Something went wrong, Please try again");
    request.reset();
}

}  // namespace

void PackDownload::ask(Hub& map, int truck) {
    if (!demoClass::CheckInternetConnection()) return demoClass::ShowInternetMsg(&map);
    if (!request || !request->isRunning) requestPack(truck);
    const std::string wait = MultiLanguage("Wait Until Truck Download Running!");
    // While one pack runs, a tap on another truck starts nothing, and the size shown is that of
    // the running one.
    map.tell(formatted("%s\n%.1f MB", wait.c_str(), getZipSize(request->truck)));
}

void PackDownload::follow() {
    if (!request || !request->isRunning) return;
    const float percentage = demoClass::getDownloadingPercentage();
    if (std::exchange(request->percentage, percentage) != percentage) request->heardAt = stage().seconds();
    request->hasEnded = !isDownloadStart || hasArrived(request->truck);
    // Last heard at second 100, a silent app is given up at 160. hasEnded stays false then, so a
    // late success can still be told.
    if (request->hasEnded || stage().seconds() >= request->heardAt + patience)
        request->isRunning = isDownloadStart = false;
}

PackDownload::PackDownload(Hub& map) {
    every(0.2f, [&map] { hearOfEnd(map); });
}
