#pragma once

#include <memory>
#include <optional>
#include <string>
#include <variant>
#include <vector>

// The app around the game: ads, the store, sign-in, downloads. Its methods are looked up by name at every call,
// so the game also runs in an app that lacks some of them.
class HostApp {
public:
    using Argument = std::variant<std::string, std::vector<std::string>, std::vector<int>>;
    using Arguments = std::vector<Argument>;

    virtual ~HostApp() = default;
    // Calls a static method of a class, both named as Java writes them. Answers its yes or no (no where the method
    // has no result), and nothing when there is no such method.
    virtual std::optional<bool> call(const std::string& classPath, const std::string& method,
                                     const std::string& signature, const Arguments&) = 0;
    // Whether it can download the trucks' pictures (foundation/app/truck_packs.h).
    virtual bool hasPacks() { return false; }
    // At the start of every step of the game, also while it is paused.
    virtual void step() {}
};

// From now on the game runs in this app: calls go there, and what it reports is heard at the start of every step.
void connectHost(std::unique_ptr<HostApp>);

bool hostHasPacks();

// From any thread: whether the player's progress can be read. An app may ask for it before it has started the game.
bool isProgressThere();

constexpr auto hostActivity = "org/vexbrane/cpp/AppActivity";
// Calls a method of the app's activity. Without an app, no method is there.
std::optional<bool> callHost(const std::string& method, const std::string& signature = "()V",
                             const HostApp::Arguments& = {});
