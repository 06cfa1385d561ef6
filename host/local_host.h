#pragma once

#include "host/backend/back_end.h"

#include <functional>
#include <map>
#include <string>

// The desktop's stand-in for the app around the game: a store that charges nothing, videos that are over in a moment,
// and a cloud in a file.
class LocalHost : public HostApp {
public:
    // `quit` ends the program.
    explicit LocalHost(std::function<void()> quit, const BackEnd::Setup& = {});

    std::optional<bool> call(const std::string& classPath, const std::string& method, const std::string& signature,
                             const Arguments&) override;
    void step() override;

    BackEnd& backEnd() { return backEnd_; }

private:
    void later(float seconds, std::function<void()> task);

    BackEnd backEnd_;
    std::map<std::string, bool> answers_;
    std::map<std::string, std::function<void(const std::string& text)>> actions_;
    std::multimap<float, std::function<void()>> due_;  // by game time
};
