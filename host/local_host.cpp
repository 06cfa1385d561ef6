/*
 * Plays the part of the phone app on a desktop. A call by the game is looked up by method name,
 * first among fixed answers, then among actions, and goes on to the back end if neither knows it.
 * Delayed work waits in a queue ordered by game time, which step() empties as it falls due before
 * it lets the back end take its turn.
 */
#include "host/local_host.h"

#include "engine/engine.h"
#include "engine/solid.h"
#include "engine/system.h"
#include "foundation/app/host_bridge.h"
#include "foundation/app/host_callbacks.h"
#include "foundation/windows/labels.h"

#include <utility>

namespace {

// A product that doesn't start with "YES" isn't offered to the game at all. That case and a
// refusal by the game both end in the report "purchaseFailed".
void sell(const std::string& product) {
    if (!product.starts_with("YES") || !callbacks::InAppPurchased(product)) {
        callbacks::InAppPurchased("purchaseFailed");
        return;
    }
    showMessageBox("Test store", "This is a test store: nothing is charged.");
}

// At the foot of the screen, while a second press counts.
void showHint(const std::string& text) {
    constexpr int onTop = 100000;
    constexpr Size size{560, 56};
    Scene* const scene = stage().scene();
    Node* const hint = scene->add(std::make_unique<Solid>(size, Colour{0, 0, 0}), onTop);
    hint->setOpacity(170);
    // In a scene 1136 wide this gives x = (1136 - 560) / 2 = 288.
    hint->setPosition((scene->size().width - size.width) / 2, 30);
    writeText(hint, text, {size.width / 2, size.height / 2}, {.size = 32, .box = {520, 44}, .colour = {}});
    hint->run(seq(wait(2), remove()));
}

// The lambda keeps the pointer, not a copy of the text, so it needs a text that lives as long as
// the action, such as a string literal.
auto tell(const char* text) {
    return [text](const std::string&) { showMessageBox("Test app", text); };
}

}  // namespace

LocalHost::LocalHost(std::function<void()> quit, const BackEnd::Setup& cloud) : backEnd_(cloud) {
    answers_ = {
        {"isRewardVideoAvailable", true},
        {"isDownloadAllRunning", false},
        {"CheckInstalledAppVersion", false},
    };

    // The reward comes one second of game time later, out of step(), so the game's call has
    // returned by then.
    const auto playVideo = [this](const std::string&) { later(1, [] { callbacks::getReward(1); }); };
    actions_ = {
        {"showVideoAd", playVideo},
        {"showISVideoAd", playVideo},
        {"OpenSubscriptionStore", sell},
        {"showInternetMsg", tell("There is no internet connection.")},
        {"newFacebookIntent", openLink},
        {"FacebookRequest", tell("Here you would invite your friends.")},
        {"InAppReviewApp", tell("Here you would write a review.")},
        {"OpenEmailComposer", tell("Here you would write to the makers of the game.")},
        {"showexitmsg", [](const std::string&) { showHint("Press the back key again to leave."); }},
        {"exitgame", [quit = std::move(quit)](const std::string&) { quit(); }},
    };

    callbacks::GetCurrentVersion("1.0");
    // Even with a delay of 0 the sign-in waits for step(), so it doesn't run while this object is
    // still being built.
    if (backEnd_.wasSignedIn()) later(0, demoClass::signIn);
}

std::optional<bool> LocalHost::call(const std::string& classPath, const std::string& method,
                                    const std::string& signature, const Arguments& arguments) {
    if (const auto answer = answers_.find(method); answer != answers_.end()) return answer->second;
    const auto action = actions_.find(method);
    if (action == actions_.end()) return backEnd_.call(classPath, method, signature, arguments);
    // An action gets the first argument if that is a text, and otherwise an empty one.
    const auto* text = arguments.empty() ? nullptr : std::get_if<std::string>(&arguments.front());
    action->second(text ? *text : "");
    // False, and not nothing, because the method was found.
    return false;
}

// A task is taken out of the queue before it runs, so it may queue others itself. At second 4, a
// task due at 3 runs and one due at 5 stays.
void LocalHost::step() {
    while (!due_.empty() && due_.begin()->first <= stage().seconds()) due_.extract(due_.begin()).mapped()();
    backEnd_.step();
}

void LocalHost::later(float seconds, std::function<void()> task) {
    due_.emplace(stage().seconds() + seconds, std::move(task));
}
