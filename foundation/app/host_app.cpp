/*
 * Holds the one connected app and passes calls to it. Connecting also hooks a routine into the
 * stage's steps, which lets the app work and then hears its reports.
 */
#include "foundation/app/host_app.h"

#include "engine/engine.h"
#include "foundation/app/host_inbox.h"
#include "foundation/app/host_purchases.h"

#include <atomic>

namespace {

std::unique_ptr<HostApp> app;
// Atomic because isProgressThere may be asked from any thread, where reading the pointer itself
// could clash with its assignment.
std::atomic<bool> wasConnected = false;

}  // namespace

void connectHost(std::unique_ptr<HostApp> host) {
    app = std::move(host);
    wasConnected = true;
    showFilesToHost();
    acceptPurchases();
    stage().everyStep([] {
        // The app goes first, so what it reports during its step is heard in the same step.
        if (app) app->step();
        hearHost();
    });
}

bool hostHasPacks() { return app && app->hasPacks(); }

bool isProgressThere() { return wasConnected; }

std::optional<bool> callHost(const std::string& method, const std::string& signature,
                             const HostApp::Arguments& arguments) {
    // An empty answer means that nobody was asked, which callers can tell apart from a no.
    if (!app) return std::nullopt;
    return app->call(hostActivity, method, signature, arguments);
}
