#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/application.h"
#include "foundation/boosters.h"
#include "foundation/currencies.h"
#include "foundation/globals.h"
#include "foundation/items.h"
#include "foundation/trucks_progress.h"
#include "game/connect.h"
#include "host/local_host.h"
#include "leveldata/trucks.h"
#include "levelplay/counter.h"
#include "levelplay/pt_pa_top_panel.h"
#include "robot/chef.h"
#include "robot/eyes.h"
#include "tests/support/game.h"
#include "tests/support/render.h"
#include "trucks/kitchen/kitchen.h"

#include <signal.h>
#include <sys/wait.h>
#include <unistd.h>

#include <string>

namespace {
constexpr int winter = 35;
constexpr int teaParty = 3;

// What must neither grow nor shrink when the game is killed.
std::string belongings() {
    std::string all = std::to_string(getCoin()) + " coins, " + std::to_string(getHearts()) + " hearts";
    for (const int truck : {winter, teaParty}) {
        all += ", truck " + std::to_string(truck) + " " + std::to_string(getTruckStatus(truck)) + ":";
        for (int level = 1; level <= getReachLevel(truck); ++level) all += " " + std::to_string(getNumberOfStar(truck, level));
    }
    return all;
}

Kitchen* runningKitchen() {
    for (Node* const child : stage().scene()->childList()) {
        if (auto* const kitchen = dynamic_cast<Kitchen*>(child)) return kitchen;
    }
    return nullptr;
}

// The whole game, played from its first second by looking and tapping.
class Player {
public:
    explicit Player(const std::string& saveFolder) : engine_({saveFolder, {}}) {
        connectHost(std::make_unique<LocalHost>([] {}));
        connectGame();
        GameApplication().applicationDidFinishLaunching({1136, 640});
    }

    void goToMap() {
        wait([] { return !tapPicture("MainPlayBTN1.png") && seeText("Winter Wonder"); }, "the map");
    }

    // From the map, or from the levels that open by themselves after one was played.
    void openLevels(const std::string& truck) {
        wait([&] { return seeText("Levels") || (seeText(truck) && tapPlay()); }, "the levels");
        watch(1.5f);
    }

    // Everything that the player can pay and has reached.
    void buyUpgrades() {
        tapText("Kitchen");
        watch(0.5f);
        for (int bought = 0; bought < 5 && tapPicture("UpgradeButton.png"); ++bought) watch(0.5f);
        tapText("Levels");
        watch(0.5f);
    }

    // The first level that hasn't given its key yet.
    void startLevel(int truck) {
        int level = 1;
        while (level < getReachLevel(truck) && getNumberOfStar(truck, level) > getLevelKeyIndex(truck, level)) ++level;
        tapText(std::to_string(level));
        wait([&] { return runningKitchen() || (seeText("Levels") && tapPlay()); }, "the kitchen");
    }

    // True when the level was won.
    bool cook() {
        Kitchen& kitchen = *runningKitchen();
        Chef chef(kitchen);
        int thoughts = 0;
        wait([&] {
            if (kitchen.child(PlayScene::resultTag)) return true;
            if (++thoughts % 15) return false;
            if (seeText("Tap anywhere to continue")) tapText("Tap anywhere to continue");
            if (!chef.followHand() && kitchen.panel().counter().came() > 0) chef.act();
            return false;
        }, "the end of the level", 600);
        return seeText("Next") || watchUntil([] { return seeText("Next"); }, 2);
    }

    // Until everybody has left, hungry.
    void doNothing() {
        Kitchen& kitchen = *runningKitchen();
        wait([&] {
            tapText("Tap anywhere to continue");
            if (isHintAvailable) Chef(kitchen).followHand();
            return kitchen.child(PlayScene::resultTag) != nullptr;
        }, "the level to be lost", 600);
    }

    void leaveResult(const std::string& button) {
        wait([&] { return !runningKitchen() || (tapText(button) && false); }, "the way back to the map");
    }

    void wait(const std::function<bool()>& done, const char* what, float most = 30) {
        if (watchUntil(done, most)) return;
        logLine("Waited in vain for %s.", what);
        saveStagePng(engine_, "/tmp/vain.png");
        _exit(2);
    }

private:
    static bool tapPlay() { return tapText("Play") && false; }

    Engine engine_;
};
}  // namespace

TEST(Road, LeadsFromNothingThroughTheFirstTwoTrucks) {
    const TemporaryFolder save;
    int told[2];
    ASSERT_EQ(pipe(told), 0);
    const pid_t child = fork();
    if (child == 0) {
        Player player(save.path());
        player.goToMap();
        // Winter to its last key.
        while (getTruckStatus(teaParty) == 0) {
            player.openLevels("Winter Wonder");
            player.buyUpgrades();
            player.startLevel(winter);
            if (!player.cook()) _exit(3);
            player.leaveResult("Next");
            watch(3);
        }
        const std::string state = belongings();
        if (write(told[1], state.data(), state.size()) < 0) _exit(4);
        player.openLevels("Tea Party");
        player.startLevel(teaParty);
        watch(12);
        kill(getpid(), SIGKILL);
    }
    close(told[1]);
    char text[1000] = {};
    const auto length = read(told[0], text, sizeof text - 1);
    int status = 0;
    waitpid(child, &status, 0);
    ASSERT_TRUE(WIFSIGNALED(status)) << "the first half of the road ended with " << WEXITSTATUS(status);
    ASSERT_GT(length, 0);

    Player player(save.path());
    watch(3);
    EXPECT_EQ(belongings(), text);
}
