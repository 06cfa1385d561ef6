#include "engine/engine.h"
#include "engine/random.h"
#include "engine/system.h"
#include "events/daily_tasks/daily_tasks.h"
#include "events/happiness/happiness_goals.h"
#include "foundation/app/application.h"
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/items.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/window.h"
#include "game/connect.h"
#include "host/local_host.h"
#include "leveldata/truck_config.h"
#include "leveldata/trucks.h"
#include "levelplay/counter.h"
#include "levelplay/pt_pa_top_panel.h"
#include "robot/chef.h"
#include "robot/eyes.h"
#include "teams/login_reward.h"
#include "tests/support/game.h"
#include "trucks/kitchen/kitchen.h"

#include <signal.h>
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <array>
#include <string>
#include <vector>

namespace {
constexpr int winter = 35;
constexpr int teaParty = 3;

// What must neither grow nor shrink when the game is killed.
std::string belongings() {
    std::string all = std::to_string(getCoin()) + " coins, " + std::to_string(getHearts()) + " hearts";
    for (const int truck : {winter, teaParty}) {
        all += ", truck " + std::to_string(truck) + " " + std::to_string(getTruckStatus(truck)) + ":";
        for (int level = 1; level <= getReachLevel(truck); ++level)
            all += " " + std::to_string(getNumberOfStar(truck, level));
    }
    return all;
}

// The coins of a player without diamonds: what levels, tasks and goals have paid, less what the kitchens cost.
int coinsEarnedAndKept() {
    int coins = 50 + (isLoginRewardPaid() ? loginCoins : 0) + happinessCoins * todaysHappiness.doneCount();
    for (int row = 0; row < DailyRows::count; ++row) coins += todaysTasks.done(row) ? taskInRow(row).coins : 0;
    for (const int truck : {winter, teaParty}) {
        for (int level = 1; level <= getTruckLevels(truck); ++level) {
            for (int part = 1; part <= 3; ++part) coins += getTruckLevelScore(truck, level, part);
        }
        for (int item = 0; item <= truckConfig(truck).lastItem(); ++item) {
            const std::vector<int>& costs = truckConfig(truck).getItemDetails(item).upgradeCost;
            for (int level = 1; level < getItemLevel(truck, item); ++level) coins -= costs.at(level);
        }
    }
    return coins;
}

// Everything that the player could put a finger on.
void collectInSight(const Node& node, std::vector<Vec2>& places) {
    if (!node.visible() || node.scaleX() == 0) return;
    const Vec2 middle = node.worldPoint({node.size().width / 2, node.size().height / 2});
    if (Rect{{0, 0}, stage().size()}.contains(middle)) places.push_back(middle);
    for (const auto& child : node.children()) collectInSight(*child, places);
}

Kitchen* runningKitchen() {
    for (Node* const child : stage().scene()->childList()) {
        if (auto* const kitchen = dynamic_cast<Kitchen*>(child)) return kitchen;
    }
    return nullptr;
}

// It has no store and no videos: coins have to be earned.
struct HostWithoutOffers : HostApp {
    std::optional<bool> call(const std::string&, const std::string&, const std::string&, const Arguments&) override {
        return std::nullopt;
    }
};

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
        wait([&] { return !turnsDownPopup() && (seeText("Levels") || (seeText(truck) && tapPlay())); }, "the levels");
        watch(1.5f);
    }

    // Everything that the player can pay and has reached.
    void buyUpgrades() {
        tapText("Upgrade");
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
        if (!cookFor(600)) giveUp("the end of the level");
        return seeText("Continue") || watchUntil([] { return seeText("Continue"); }, 2);
    }

    // True when the level has ended within these seconds.
    static bool cookFor(float most) {
        Kitchen* const kitchen = runningKitchen();
        Chef chef(*kitchen);
        int thoughts = 0;
        return watchUntil(
            [&] {
                if (runningKitchen() != kitchen || kitchen->child(PlayScene::resultTag)) return true;
                if (++thoughts % 15) return false;
                if (seeText("Tap anywhere to continue")) tapText("Tap anywhere to continue");
                if (!chef.followHand() && kitchen->panel().counter().came() > 0) chef.act();
                return false;
            },
            most);
    }

    // Until everybody has left, hungry.
    void doNothing() {
        Kitchen& kitchen = *runningKitchen();
        wait([&] { return !kitchen.child(PlayScene::resultTag); }, "the level to go on");
        wait(
            [&] {
                tapText("Tap anywhere to continue");
                if (isHintAvailable) Chef(kitchen).followHand();
                return kitchen.child(PlayScene::resultTag) != nullptr;
            },
            "the level to be lost", 600);
    }

    void leaveResult(const std::string& button) {
        wait([&] { return !runningKitchen() || (tapText(button) && false); }, "the way back to the map");
    }

    void wait(const std::function<bool()>& done, const char* what, float most = 30) {
        if (!watchUntil(done, most)) giveUp(what);
    }

private:
    [[noreturn]] static void giveUp(const char* what) {
        logLine("Waited in vain for %s.", what);
        _exit(2);
    }

    // Of those that come by themselves.
    static bool turnsDownPopup() {
        const Window* const front = Window::frontmost();
        if (!front || front->tag() == popup::levels) return false;
        stage().backKey();
        return true;
    }

    static bool tapPlay() { return tapText("Play") && false; }

    Engine engine_;
};
}  // namespace

// The first half of the road, up to a kill in the middle of a level. Tells what the player owned before that level.
[[noreturn]] void playWinterAndDie(const std::string& save, int told) {
    Player player(save);
    player.goToMap();
    while (getTruckStatus(teaParty) == 0) {
        player.openLevels("Winter Wonder");
        player.buyUpgrades();
        player.startLevel(winter);
        player.cook();
        player.leaveResult("Continue");
        watch(3);
    }
    player.openLevels("Tea Party");
    player.startLevel(teaParty);
    const std::string state = belongings();
    if (write(told, state.data(), state.size()) < 0) _exit(3);
    watch(12);
    kill(getpid(), SIGKILL);
    _exit(4);
}

TEST(Road, LeadsFromNothingThroughTheFirstTwoTrucks) {
    const TemporaryFolder save;
    int told[2];
    ASSERT_EQ(pipe(told), 0);
    const pid_t child = fork();
    if (child == 0) playWinterAndDie(save.path(), told[1]);
    close(told[1]);
    char owned[1000] = {};
    EXPECT_GT(read(told[0], owned, sizeof owned - 1), 0);
    int status = 0;
    waitpid(child, &status, 0);
    ASSERT_TRUE(WIFSIGNALED(status)) << "it ended with " << WEXITSTATUS(status);

    Player player(save.path());
    player.goToMap();
    EXPECT_EQ(belongings(), owned);
    constexpr int pan = 2;
    EXPECT_GT(getItemLevel(winter, pan), 1) << "it was bought on the way";

    // The tea party's guests get nothing; three more come for a booster, and go hungry too.
    player.openLevels("Tea Party");
    player.startLevel(teaParty);
    const int coins = getCoin();
    player.doNothing();
    player.wait([] { return getBooster(5006) == 2 || (tapText("Use") && false); }, "the second chance");
    player.doNothing();
    player.wait([] { return seeText("Aww.. You Lost!") || (tapPicture("NWRateClose.png") && false); }, "the end");
    EXPECT_EQ(getHearts(), 4);
    player.leaveResult("Try Again");
    player.openLevels("Tea Party");
    EXPECT_EQ(getCoin(), coins);
}

// Two fingers, on anything, at any moment, also while things fade; now and then the back key, or a chef who finishes
// the level.
TEST(Road, PaysAndChargesOnceHoweverWildTheTaps) {
    seedRandom(1);
    const Player player("");
    connectHost(std::make_unique<HostWithoutOffers>());
    watch(3);
    const auto below = [](std::size_t most) { return random32() % most; };
    for (int taps = 0; taps < 2000 || (getReachLevel(winter) <= 3 && taps < 10000); ++taps) {
        DECDiamond(getDiamond());
        std::vector<Vec2> places;
        collectInSight(*stage().scene(), places);
        // What was drawn last lies in front.
        const auto anywhere = [&] {
            return places[places.size() - 1 - below(std::min<std::size_t>(places.size(), 40))];
        };
        const std::array fingers{anywhere(), anywhere()};
        for (const int finger : {0, 1}) stage().touchBegan(finger, fingers.at(finger));
        watch(0.02f * static_cast<float>(below(3)));
        for (const int finger : {0, 1}) stage().touchEnded(finger, fingers.at(finger));
        for (const char* const way : {"Play", "Continue", "Upgrade", "OK"}) {
            if (below(4) == 0) tapText(way);
        }
        if (below(2) == 0) tapPicture("UpgradeButton.png");
        if (below(40) == 0) stage().backKey();
        watch(0.02f * static_cast<float>(below(50)));
        if (runningKitchen() && below(2) == 0) Player::cookFor(60);
        ASSERT_EQ(getCoin(), coinsEarnedAndKept()) << "after " << taps << " taps";
    }
    EXPECT_GT(getReachLevel(winter), 3);
}
