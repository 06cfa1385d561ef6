/*
 * Lets several games use one cloud file and checks what one leaves there for the next. launch()
 * connects a back end to the file, and after a sign-in sync() reads everything and then writes
 * everything. A second device is a forked process that meets the first in the temporary folder.
 * Other tests lock, damage or block the file, start the game again, or lose the answers while the
 * map waits for them.
 */
#include "engine/system.h"
#include "events/achievements/achievements.h"
#include "foundation/app/startup.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/items.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/upward.h"
#include "game/connect.h"
#include "host/local_host.h"
#include "teams/fb_helper_static.h"
#include "tests/cloud/cloud_test.h"
#include "truckmap/truck_selection.h"

#include <sys/wait.h>
#include <unistd.h>

#include <filesystem>
#include <fstream>

namespace {

// Games whose cloud is one file.
class SharedCloud : public CloudTest {
protected:
    SharedCloud() {
        connectGame();
        InitDefaultConfiguration();
        LoadCommonPlists();
    }

    void launch(const std::string& player = "Anna") { connect({file, player, folder.path()}); }
    // A process of its own, with its own progress.
    void onAnotherDevice(const std::function<void()>& play) {
        // The child starts as a copy of this process, and what play() changes in memory stays in
        // the child. Whatever the parent sees later has come through the file.
        const pid_t device = fork();
        if (device == 0) {
            play();
            // _exit() runs no destructors, so the host is let go by hand first. The exit status is
            // 1 if an expectation failed in the child and 0 if not, which is how the parent learns
            // of it.
            connectHost(nullptr);
            _exit(HasFailure());
        }
        // Begins as a failure, so a waitpid() that writes nothing doesn't pass for success.
        int status = 1;
        waitpid(device, &status, 0);
        EXPECT_EQ(status, 0);
    }
    // Writes only if the read has reported its end, so false can mean that either half failed. The
    // flags are globals that keep their values between calls and have to be cleared first.
    bool sync() {
        isDataRecoverFail = isDataReadAllDone = isWriteDataDone = isWriteDataFail = false;
        DataSave::readAllData();
        settle();
        if (std::exchange(isDataReadAllDone, false)) DataSave::writeAllData();
        settle();
        return isWriteDataDone;
    }
    void win(int truck, int coins) {
        RunningTruck = truck;
        upward().LevelComplete(emptyScene(), coins);
        emptyScene();  // the results would open the sync card
    }

    TemporaryFolder folder;
    const std::string file = folder.path() + "/cloud.db";
};

TEST_F(SharedCloud, ASecondDeviceFindsTheTrucks) {
    onAnotherDevice([this] {
        launch();
        signIn();
        setTruckStatus(3, 1);
        win(35, 300);
        win(3, 550);
        setItemLevel(3, 0, 2);
        EXPECT_TRUE(sync());
        DataSave::getTruckData(3);
        settle();
        setAchievementPercentage(0, 80);
        DataSave::SaveTruckData(3);  // and the game ends at once
    });
    launch();
    // Taken before this device signs in, so that the loop below can show that its first sync
    // changes none of these documents.
    const Records before = cloud().documentsOf("Anna");
    signIn();
    EXPECT_TRUE(isDataSyncFirstTime);
    ASSERT_TRUE(sync());
    // The other device won 300 and 550; the remaining 50 were there without a win.
    EXPECT_EQ(getCoin(), 900);
    EXPECT_EQ(getNumberOfStar(3, 1), 1);
    EXPECT_EQ(getItemLevel(3, 0), 2);
    EXPECT_EQ(settings().getInt("UDReachTruckNew"), 3);
    for (const auto& [name, values] : before) EXPECT_EQ(cloud().document("Anna", name), values) << name;

    // The other device has already won 550 on this truck, so 500 adds no coins.
    win(3, 500);
    EXPECT_EQ(getCoin(), 900);
    addAchievementServeCustomer();
    // The 80 comes from the save that the other device didn't wait for; one customer makes it 82.
    EXPECT_EQ(getAchievementPercentage(0), 82);
}

TEST_F(SharedCloud, TeamMatesHearEachOtherAndNobodyWaitsForALock) {
    launch();
    addTeam({"Anna", "Bert"});
    signInAndListen();
    DataSave::LBChatReadAllMsg("Anna");
    settle();

    CloudFile berts(file);
    // The transaction holds the write lock until the COMMIT, so Bert's message can't be seen yet
    // and Anna's can't be stored. Sending has to return all the same, as the COMMIT comes further
    // down in this very function.
    berts.database().run("BEGIN IMMEDIATE");
    berts.post("Anna", {"Bert", "first"});
    DataSave::LBChatSendMsg("Anna", "second", "Anna");
    pass(1);
    EXPECT_TRUE(LBTChatTemp.empty());
    berts.database().run("COMMIT");
    settle();
    ASSERT_EQ(LBTChatTemp.size(), 2);
    EXPECT_EQ(LBTChatTemp.begin()->second.text, "first");
    EXPECT_EQ(berts.chat("Anna"), LBTChatTemp);
}

TEST_F(SharedCloud, AnUnusableFileFailsTheSyncAndIsNoEmptyAccount) {
    std::ofstream(file) << "not a folder";
    // The path leads below a plain file, so no database can be opened or made there.
    connect({file + "/below a file", "Anna"});
    signInAndListen();
    EXPECT_TRUE(isAnyLogin());
    EXPECT_FALSE(sync());
    EXPECT_TRUE(isDataRecoverFail);
    EXPECT_FALSE(getGlobalDataOnce || areRecordsKnown());
    DataSave::writeAllData();
    settle();
    EXPECT_TRUE(isWriteDataFail && !isWriteDataDone);
}

TEST_F(SharedCloud, ADamagedFileIsPutAsideAndTheGameFillsANewOne) {
    std::vector<std::string> said;
    setSystemHandlers({.messageBox = [&](const std::string& title, const std::string&) { said.push_back(title); }});
    // Opening for input and output keeps what is in the file, where a plain ofstream would empty
    // it first. The bytes before the offset stay as they are.
    const auto damage = [this](std::streamoff from) {
        std::fstream(file, std::ios::in | std::ios::out | std::ios::binary).seekp(from) << std::string(20000, 'x');
    };
    std::ofstream(file) << std::string(5000, 'x');
    launch();
    signIn();
    INCCoin(100);
    EXPECT_TRUE(sync());
    EXPECT_EQ(said, std::vector<std::string>{"The cloud is damaged"});
    EXPECT_TRUE(std::filesystem::exists(file + ".damaged"));

    // The host lets go of the file before it is overwritten.
    connectHost(nullptr);
    damage(4096);  // behind a sound beginning
    launch();
    signIn();
    EXPECT_TRUE(sync());
    // The new file is filled from the game's own progress: the 100 coins added above and the 50
    // from before.
    EXPECT_EQ(cloud().document("Anna", "GlobalData")["GameCoin"], "150");
    EXPECT_EQ(said.size(), 2);
    // The handler refers to a local variable, so it must be gone before the test returns.
    setSystemHandlers({});
}

TEST_F(SharedCloud, WhoeverWasSignedInIsAgainAtTheNextLaunch) {
    // Launches again with the same file and folder and waits for a sign-in that nobody asks for.
    // The global isSignIn would outlive this launch, as the process stays the same, so it is
    // cleared by hand.
    const auto whoComesBack = [this](const std::string& player) {
        connectHost(nullptr);
        isSignIn = false;
        connectHost(std::make_unique<LocalHost>([] {}, BackEnd::Setup{file, player, folder.path()}));
        pass(3);
        return isAnyLogin() ? UserID : "nobody";
    };
    launch("Bert");
    signIn();
    EXPECT_EQ(whoComesBack("Cleo"), "nobody");
    EXPECT_EQ(whoComesBack(""), "Bert");
    FBHelperStatic::Logout();
    EXPECT_EQ(whoComesBack(""), "nobody");
}

TEST_F(SharedCloud, TheMapReadsATruckBeforeItsLevelsOpenAndTheyAreSavedAtTheirClose) {
    addPlayer("Bert");
    cloud().writeDocument("Bert", "Truck_35_ScoreDoc", {{"UDTruckScore_35_1_1", "77"}});
    cloud().writeDocument("Anna", "TruckDoc_35",
                          {{"setReachLevel_35", "4"}, {"ItemLevel_35_0", "2"}, {"Truck_35_InitOnce", "1"}});
    signIn();
    auto* const map = emptyScene().add(std::make_unique<TruckSelection>());
    pass(0.3f);
    EXPECT_TRUE(ownRecord());
    EXPECT_EQ(host->count("LBSetBothListner"), 1);

    DataSave::forgetWhatWasRead();  // as after a launch: the sign-in has read the truck
    host->lost = {"readDataFromDocument"};
    map->visit(35);
    pass(1);
    EXPECT_TRUE(find(map, "Loading...") && !map->child(popup::levels));
    ASSERT_TRUE(passUntil([&] { return map->child(popup::levels); }, 5));  // the cloud is silent
    map->child(popup::levels)->remove();
    map->visit(35);
    // Stops at whichever shows first, the levels or the waiting text; the next line tells which it
    // was.
    ASSERT_TRUE(passUntil([&] { return map->child(popup::levels) || find(map, "Loading..."); }, 0.5f));
    EXPECT_TRUE(map->child(popup::levels)) << "nobody waits twice";
    map->child(popup::levels)->remove();

    host->lost.clear();
    // Forgotten once more, now that answers get through, so the values below have to come from the
    // cloud.
    DataSave::forgetWhatWasRead();
    map->visit(35);
    ASSERT_TRUE(passUntil([&] { return map->child(popup::levels); }, 0.2f));
    EXPECT_EQ(WhichLevel, 4);
    EXPECT_EQ(getItemLevel(35, 0), 2);
    EXPECT_EQ(friendsScore("Bert", 35, 1, 1), 77);

    setItemLevel(35, 0, 3);
    settings().setInt("d250", 1);
    pass(2);
    stage().backKey();
    pass(2);
    EXPECT_EQ(cloud().document("Anna", "TruckDoc_35")["ItemLevel_35_0"], "3");
    EXPECT_EQ(cloud().document("Anna", "InAppData")["d250"], "1");
}

}  // namespace
