/*
 * Checks that money and what it pays for are saved together, and that the cloud has the money once
 * a window is closed. WatchedSave copies the save folder before each SQLite commit, and Books
 * opens every copy with an engine of its own to see what a launch after a kill would find. The
 * watch must be in place before the game opens its database.
 */
#include "events/daily_tasks/daily_tasks.h"
#include "foundation/app/host_bridge.h"
#include "foundation/app/host_callbacks.h"
#include "foundation/progress/items.h"
#include "leveldata/truck_config.h"
#include "minigame/carnival_progress.h"
#include "robot/stranger/sight.h"
#include "shop/offer.h"
#include "shop/till.h"
#include "tests/game/event_map.h"
#include "tests/tournament/contest.h"
#include "tournament/entry.h"
#include "truckmap/early_unlock.h"

#include <sqlite3.h>

#include <filesystem>
#include <list>

namespace {

// A save folder that tells what a kill would have left of it, at any moment.
class WatchedSave {
public:
    // SQLite calls this for each connection opened from now on, not for those already open. That
    // is why Books names WatchedSave as its first base: it is built before EventMap, which gets
    // its path, and its folder outlives EventMap.
    WatchedSave() { sqlite3_auto_extension(reinterpret_cast<void (*)()>(&watchCommits)); }
    ~WatchedSave() { sqlite3_reset_auto_extension(); }

    const std::string& path() const { return folder_.path(); }

    // As it was before each commit, and at the end.
    std::list<TemporaryFolder> copiesDuring(const std::function<void()>& play) const {
        std::list<TemporaryFolder> copies;
        // The hook runs before the commit takes effect, so a copy shows what a kill at that moment
        // would leave.
        beforeCommit_ = [&] { std::filesystem::copy(path(), copies.emplace_back().path()); };
        play();
        // Takes the hook out and calls it one last time. That adds the final state, and no later
        // commit can reach `copies`, which is local.
        std::exchange(beforeCommit_, nullptr)();
        return copies;
    }

private:
    static int watchCommits(sqlite3* database, char**, const sqlite3_api_routines*) {
        const auto hook = [](void*) {
            // Commits outside copiesDuring() find no hook and pass unwatched.
            if (beforeCommit_) beforeCommit_();
            // Zero lets the commit go on; any other value would turn it into a rollback.
            return 0;
        };
        sqlite3_commit_hook(database, hook, nullptr);
        return SQLITE_OK;
    }

    // Static because SQLite's hook is a plain function without access to an object, so only one
    // recording can run at a time.
    static inline std::function<void()> beforeCommit_;
    TemporaryFolder folder_;
};

// A signed-in player with some money and five trucks, on the map.
class Books : protected WatchedSave, public EventMap {
protected:
    Books() : EventMap({1136, 640}, path()) {
        now = on(1, 25);
        auto app = std::make_unique<LocalHost>([] {}, BackEnd::Setup{.player = "Anna"});
        // The host moves to its new owner, but the object itself stays in place, so this pointer
        // holds as long as that host is connected.
        cloud = &app->backEnd().file();
        connectHost(std::move(app));
        INCDiamond(5000);
        setReachLevel(35, 4);
        demoClass::signIn();
        pass(3);  // the first sync
        enter(5);
    }

    void open(int id) {
        showing<Hub>()->OpenPopup(id);
        pass(1);
    }
    static void finishTask() {
        // The kind is set first, so that the 300 customers count towards this task.
        todaysTasks.setKind(0, task::customersServed);
        incDailyChallangeValue(task::customersServed, 300);
    }

    // From `deal` until the belongings or the `entry` have changed, a kill leaves all of the change or none of it; and
    // by then it is saved.
    void expectAllOrNothing(const std::function<void()>& deal, const std::function<int()>& entry) {
        const auto books = [&] { return std::pair{belongings(), entry()}; };
        const auto before = books();
        // The wait belongs to the recording, since a deal may take effect some frames after its
        // tap.
        const auto saves = copiesDuring([&] {
            deal();
            passUntil([&] { return books() != before; }, 2);
        });
        const auto after = books();
        // A deal that did nothing would otherwise pass, as every copy would match.
        ASSERT_NE(after.second, before.second);
        for (const TemporaryFolder& save : saves) {
            // While this engine lives, books() reads from the copy instead of the running game.
            const Engine nextLaunch({.saveFolder = save.path()});
            // A copy that differs from the old state must be the complete new one, so money taken
            // without the goods fails. The last copy is compared even if it equals the old state,
            // because by then the deal must be saved.
            if (books() != before || &save == &saves.back()) {
                EXPECT_EQ(books(), after);
            }
        }
    }

    CloudFile* cloud;
};

TEST_F(Books, AKillLeavesBothSidesOfADealOrNeither) {
    const Product& bundle = productOf(13);
    const auto buyBundle = [&] {
        callbacks::InAppPurchased(demoClass::purchaseKey(bundle.index));
        pass(0.1f);
    };
    const auto lookAtKitchen = [&] {
        // Leaves 100 coins.
        DECCoin(getCoin() - 100);  // so that it costs coins and diamonds
        RunningTruck = 35;
        showing<Hub>()->CheckForOpenLevelScreen(true);
        pass(0.5f);
        press("Upgrade", 0.5f);
    };
    const auto kitchenLevels = [] {
        int levels = 0;
        // The sum changes whichever item is upgraded.
        for (int item = 0; item <= truckConfig(35).lastItem(); ++item) levels += getItemLevel(35, item);
        return levels;
    };
    const auto offerTruck = [&] {
        stage().scene()->add(std::make_unique<EarlyUnlock>(TruckSequence[5]), 1000);
        pass(1);
    };
    const auto winTournament = [&] {
        cloud->writeRecord(CloudFile::Kind::User, "Anna", contestant(1, 1, 10));
        saveEntry({.state = Entry::State::In, .league = 1, .group = 1, .score = 10});
        pass(0.1f);
        open(popup::champion);
    };
    const auto lookAtTasks = [&] {
        finishTask();
        open(popup::dailyTasks);
    };
    // Waits 0 seconds after the tap, so the waiting is left to expectAllOrNothing(). The name is
    // captured by value because the function outlives this call.
    const auto tapping = [this](const std::string& button) { return [this, button] { press(button, 0); }; };

    // `prepare` runs unwatched; only the commits during `deal` are copied. A purchase is therefore
    // reported beforehand, and opening the store is the deal that pays it. The order matters for
    // the last two: the level without a gift follows the one won just before it.
    const struct {
        const char* name;
        std::function<void()> prepare, deal;
        std::function<int()> entry;  // the side of it that isn't among the belongings
    } cases[] = {
        {"a purchase", buyBundle, [&] { open(popup::store); }, [&] { return isBought(bundle); }},
        {"an upgrade", lookAtKitchen, tapping("UpgradeButtonDiamond.png"), kitchenLevels},
        {"a truck", offerTruck, tapping("Sc9Pop_GreenBTN.png"), [] { return getTruckStatus(TruckSequence[5]); }},
        {"the tournament's prize", winTournament, tapping("Collect"), [] { return ownEntry().takesPart(); }},
        {"a task", lookAtTasks, tapping("Claim"), [] { return todaysTasks.done(0); }},
        {"a carnival level with a gift", resetCarnivalOnce, winCarnivalLevel, getMiniGameRunningLevel},
        {"one without", [] {}, winCarnivalLevel, getMiniGameRunningLevel},
    };
    for (const auto& [name, prepare, deal, entry] : cases) {
        SCOPED_TRACE(name);
        prepare();
        expectAllOrNothing(deal, entry);
        dropWindows();
    }
}

TEST_F(Books, TheCloudHasTheMoneyWhenAWindowThatBroughtItIsClosed) {
    const auto stored = [this] {
        const Record global = cloud->document("Anna", "GlobalData");
        return std::pair{numberIn(fieldOf(global, "GameCoin")), numberIn(fieldOf(global, "GameDiamond"))};
    };
    // Done ahead for the last case, whose "Claim" needs a finished task.
    finishTask();
    const struct {
        int window;
        std::string button, cross;
    } cases[] = {
        {popup::store, "$ 1.99", "NWDCClose.png"},
        {popup::offer, priceOf(todaysOffer()), "MGS_Close.png"},
        {popup::heartShop, priceOf(productOf(product::heartPack)), ""},  // it closes by itself
        {popup::dailyTasks, "Claim", "NWDCClose.png"},
    };
    for (const auto& [window, button, cross] : cases) {
        SCOPED_TRACE(window);
        const std::pair before{getCoin(), getDiamond()};
        open(window);
        press(button, 3);
        if (!cross.empty()) press(cross, 1);
        const std::pair after{getCoin(), getDiamond()};
        // Pairs compare coins first, and diamonds only when the coins are equal: (200, 6) is more
        // than (200, 5), and so is (201, 0).
        EXPECT_GT(after, before);
        EXPECT_EQ(stored(), after);
        dropWindows();
    }
}

}  // namespace
