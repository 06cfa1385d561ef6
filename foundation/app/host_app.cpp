#include "foundation/app/host_app.h"

#include "engine/engine.h"
#include "foundation/app/host_inbox.h"

namespace {

std::unique_ptr<HostApp> app;

}  // namespace

void connectHost(std::unique_ptr<HostApp> host) {
    app = std::move(host);
    stage().everyStep([] {
        if (app) app->step();
        hearHost();
    });
}

std::optional<bool> callHost(const std::string& method, const std::string& signature,
                             const HostApp::Arguments& arguments) {
    if (!app) return std::nullopt;
    return app->call("org/vexbrane/cpp/AppActivity", method, signature, arguments);
}
