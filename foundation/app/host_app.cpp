#include "foundation/app/host_app.h"

#include "engine/engine.h"
#include "foundation/app/host_inbox.h"
#include "foundation/app/host_purchases.h"

namespace {

std::unique_ptr<HostApp> app;

}  // namespace

void connectHost(std::unique_ptr<HostApp> host) {
    app = std::move(host);
    showFilesToHost();
    acceptPurchases();
    stage().everyStep([] {
        if (app) app->step();
        hearHost();
    });
}

bool hostHasPacks() { return app && app->hasPacks(); }

std::optional<bool> callHost(const std::string& method, const std::string& signature,
                             const HostApp::Arguments& arguments) {
    if (!app) return std::nullopt;
    return app->call(hostActivity, method, signature, arguments);
}
