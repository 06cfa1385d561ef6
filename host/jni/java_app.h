#pragma once

#include "foundation/app/host_app.h"

#include <jni.h>

// The real app around the game, on a phone: its methods are Java's.
class JavaApp : public HostApp {
public:
    explicit JavaApp(JNIEnv*);

    // From threads that Java knows, as the one that draws the game is.
    std::optional<bool> call(const std::string& classPath, const std::string& method, const std::string& signature,
                             const Arguments&) override;
    bool hasPacks() override { return hasPacks_; }

private:
    JavaVM* machine_ = nullptr;
    bool hasPacks_;
};
