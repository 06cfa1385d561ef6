#include "truckmap/pack_download.h"

#include "engine/engine.h"
#include "foundation/app/host_bridge.h"
#include "foundation/app/truck_packs.h"
#include "foundation/globals.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/walk_through_hint.h"
#include "foundation/windows/window.h"

#include <optional>

namespace {

constexpr float patience = 60;  // with an app that says nothing; then the player may ask again

struct Request {
    int truck;
    float since;
};
std::optional<Request> request;  // it outlasts the map

// True once after a pack has come.
bool takeSuccess() {
    constexpr auto flag = "isFileDownloadSuccess";
    if (!settings().getBool(flag)) return false;
    settings().setBool(flag, false);
    settings().flush();
    return true;
}

bool isRunning() {
    if (!request) return isDownloadStart || demoClass::isDownloadRunning();
    return isDownloadStart && stage().seconds() < request->since + patience;
}

void hearOfEnd(Hub& map) {
    if (takeSuccess() && request) isDownloadStart = false;
    if (!request || isDownloadStart || Window::frontmost() || WalkThroughHint::running()) return;
    map.tell(isTruckDownloaded(request->truck) ? "Your truck has arrived. Tap it to play!"
                                               : "The download has failed. Please try again!");
    request.reset();
}

}  // namespace

void PackDownload::ask(Hub& map, int truck) {
    if (!demoClass::CheckInternetConnection()) return demoClass::ShowInternetMsg(&map);
    if (!isRunning()) {
        takeSuccess();
        isDownloadStart = true;
        request = {truck, stage().seconds()};
        demoClass::DownloadFileFromURL(getZipFileName(truck));
    }
    map.tell(request && request->truck != truck ? "Another truck is on its way. Please try again in a moment!"
                                                : "This truck is on its way. Please try again in a moment!");
}

PackDownload::PackDownload(Hub& map) {
    every(0.2f, [&map] { hearOfEnd(map); });
}
