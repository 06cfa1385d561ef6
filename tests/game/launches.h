#pragma once

#include "engine/system.h"
#include "foundation/app/application.h"
#include "game/connect.h"
#include "host/local_host.h"
#include "robot/eyes.h"
#include "tests/support/game.h"

#include <signal.h>
#include <sys/wait.h>
#include <unistd.h>

// Devices that share one cloud, with a save folder each. Every launch is a process of its own, so that nothing outlasts
// it but what was written.
class Launches : public testing::Test {
protected:
    // From the main menu until `play` is done and the game is killed.
    void launch(const TemporaryFolder& device, const std::function<void()>& play, const std::string& player = "Anna") {
        const auto fromTheMenu = [&] {
            watchUntil([] { return seeText("Live Support"); }, 5);
            watch(2.1f);
            play();
        };
        launchToSplash(device, fromTheMenu, player);
    }

    // The same from before the first frame.
    void launchToSplash(const TemporaryFolder& device, const std::function<void()>& play,
                        const std::string& player = "Anna") {
        fflush(stdout);
        const pid_t child = fork();
        if (child == 0) {
            if (launchTime) setWallClock([this] { return launchTime + static_cast<std::time_t>(stage().seconds()); });
            Engine engine({device.path(), {}});
            std::unique_ptr<LocalHost> app = makeHost({file(), player, device.path()});
            host = app.get();
            connectHost(std::move(app));
            connectGame();
            GameApplication().applicationDidFinishLaunching({1136, 640});
            play();
            die();
        }
        int status = 0;
        waitpid(child, &status, 0);
        EXPECT_TRUE(WIFSIGNALED(status) && WTERMSIG(status) == SIGKILL) << "see the failure above";
    }

    // Ends the running launch at once.
    static void die() {
        fflush(stdout);
        if (HasFailure()) _exit(1);
        kill(getpid(), SIGKILL);
    }

    virtual std::unique_ptr<LocalHost> makeHost(const BackEnd::Setup& setup) {
        return std::make_unique<LocalHost>([] {}, setup);
    }

    static void press(const std::string& what, float waiting = 0.8f) {
        EXPECT_TRUE(tapText(what) || tapPicture(what)) << what;
        watch(waiting);
    }
    static void signInOnTheMenu() {
        press("Login To Save Progress");
        press("Login", 0.2f);
    }
    static void awaitSync() {
        EXPECT_TRUE(watchUntil([] { return seeText("Data Sync Success!"); }, 3));
        watch(2.2f);
    }

    std::string file() const { return cloud.path() + "/cloud.db"; }

    TemporaryFolder cloud;
    std::time_t launchTime = 0;  // what the device's clock shows at the next launch; 0: the real time
    LocalHost* host = nullptr;   // within a launch
};
