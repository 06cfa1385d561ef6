/*
 * Checks that money, boosters and achievements stay right when a signed-in player's device and the
 * cloud disagree or a launch ends badly. The tests run one launch after another, change balances
 * inside them and may edit the cloud's file between them; expectAfterSync() then compares both
 * sides over one more launch. The constructor's launch has to come first, since the sums below
 * start from its 1,015 diamonds and 10 boosters.
 */
#include "cloud/data_save.h"
#include "cloud/document_callbacks.h"
#include "events/achievements/achievements.h"
#include "foundation/app/host_bridge.h"
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/trucks_progress.h"
#include "tests/game/launches.h"

namespace {

// A signed-in player whose 1,015 diamonds the cloud knows.
class SignedInBooks : public Launches {
protected:
    SignedInBooks() {
        launch(phone, [] {
            signInOnTheMenu();
            watch(2);
            INCDiamond(1000);
            addBooster(booster::noBurn, 10);
            DataSave::SaveGlobalData();
            watch(0.1f);
        });
    }

    // The cloud is looked at after the launch is over, so a sync that corrects the device but not
    // the cloud fails too.
    void expectAfterSync(const TemporaryFolder& device, int diamonds) {
        launchToSplash(device, [&] {
            awaitSync();
            EXPECT_EQ(getDiamond(), diamonds);
        });
        EXPECT_EQ(inCloud(), diamonds);
    }
    void writeInCloud(const std::string& document, const Record& values) const {
        CloudFile(file()).writeDocument("Anna", document, values);
    }
    int inCloud() const { return numberIn(CloudFile(file()).document("Anna", "GlobalData")["GameDiamond"]); }

    TemporaryFolder phone;
};

TEST_F(SignedInBooks, ATruckThatWasOpenedEarlyStaysPaid) {
    launch(phone, [] {
        watch(2);
        press("MainPlayBTN1.png", 4);
        press("MapTruck3.png", 1.5f);
        press("272");
        EXPECT_EQ(getTruckStatus(TruckSequence[1]), 1);
    });
    // 1,015 - 272 = 743: the sync must neither refund the truck nor charge for it again.
    expectAfterSync(phone, 743);
}

TEST_F(SignedInBooks, NothingComesBackHoweverTheGameEnds) {
    const auto spend = [] {
        DECDiamond(100);
        decBooster(booster::noBurn, 1);
    };
    const auto save = DataSave::SaveGlobalData;
    const std::pair<const char*, std::function<void()>> cases[] = {
        {"killed as it saves", [&] { spend(), save(); }},
        {"earned, saved, spent", [&] { INCDiamond(50), save(), watch(0.1f), DECDiamond(50), spend(); }},
        {"without a connection", [&] { host->backEnd().setOnline(false), spend(), save(), watch(1); }},
        {"on a jammed line", [&] { host->backEnd().setJammed(true), spend(), save(), watch(1); }},
        {"saved while a read is under way",
         [&] {
             // One step lets the read begin, so the spending and its save fall between the request
             // and its answer.
             DataSave::readAllData();
             host->backEnd().step();
             spend(), save(), watch(1);
         }},
        {"the same after another read has failed",
         [&] {
             DataSave::readAllData();
             callbacks::readDataFailCallback();
             host->backEnd().setJammed(true);
             watch(0.1f);
             host->backEnd().setJammed(false);
             host->backEnd().step();
             spend(), save(), watch(1);
         }},
    };
    // Each case costs 100 diamonds and one booster, and is checked at the start of the next: 1,015
    // with 10 left, then 915 with 9. After the six cases 415 diamonds are left for the last check.
    for (int left = 10; const auto& [name, play] : cases) {
        SCOPED_TRACE(name);
        launch(phone, [&] {
            EXPECT_EQ(getDiamond(), 15 + 100 * left);
            EXPECT_EQ(getBooster(booster::noBurn), left);
            play();
        });
        --left;
    }
    expectAfterSync(phone, 415);
}

TEST_F(SignedInBooks, SpendingComesOffAnotherDevicesBalanceOnce) {
    launch(phone, [] {
        DECDiamond(150);
        GameApplication().applicationDidEnterBackground();
    });
    EXPECT_EQ(inCloud(), 865);
    launch(phone, [] {
        DECDiamond(50);
        demoClass::ExitGame();
    });
    EXPECT_EQ(inCloud(), 815);
    // The 200 spent so far are already in the cloud, so another device's 900 stands as it is. The
    // next 200 are spent without a save, so they come off the 1,000 and leave 800.
    writeInCloud("GlobalData", {{"GameDiamond", "900"}});
    expectAfterSync(phone, 900);

    launch(phone, [] { DECDiamond(200); });
    writeInCloud("GlobalData", {{"GameDiamond", "1000"}});
    expectAfterSync(phone, 800);
}

TEST_F(SignedInBooks, AReadWithoutAnAnswerDoesNotMakeSpendingCountTwice) {
    launch(phone, [this] {
        host->backEnd().setJammed(true);
        DataSave::getGlobalData();
        DECDiamond(200);
        DataSave::SaveGlobalData();
    });
    // The save has settled the 200, so a balance written later counts in full; taking them off
    // again would leave 1,800.
    writeInCloud("GlobalData", {{"GameDiamond", "2000"}});
    expectAfterSync(phone, 2000);
}

TEST_F(SignedInBooks, EachAccountOfAPhoneCountsForItsOwnAchievements) {
    constexpr int serve100 = 2, useAllBoosters = 15;
    const auto serve = [](int customers) {
        RunningTruck = 35;
        for (int i = 0; i < customers; ++i) addAchievementServeCustomer();
        return getAchievementPercentage(serve100);
    };
    const auto useTwoBoosters = [] {
        for (const int id : {booster::noBurn, booster::instaCook}) addAchievementUseAllBoosters(id);
        return getAchievementPercentage(useAllBoosters);
    };
    launch(phone, [&] {
        watch(2);
        EXPECT_EQ(serve(80), 80);
        EXPECT_EQ(useTwoBoosters(), 50);
    });
    const auto signInAsBert = [&] {
        demoClass::signIn();
        watch(2);
        // Bert starts at 0 on the same device: 81 here would mean that he took over the first
        // player's 80. That player goes on from 80 in the last launch.
        EXPECT_EQ(serve(1), 1);
        EXPECT_EQ(useTwoBoosters(), 50);
    };
    launch(phone, signInAsBert, "Bert");
    launch(phone, [&] {
        demoClass::signIn();
        watch(2);
        EXPECT_EQ(serve(1), 81);
    });
}

TEST_F(SignedInBooks, AFlagAboveOneCountsAsPaid) {
    writeInCloud("GlobalData", {{"UDFBLoginReward_", "2"}});
    writeInCloud("TruckDoc_35", {{"0Achievement_Progress_35", "100"}, {"FoodTruck35Achievement_0Claimed", "2"}});
    // An empty device, so what was paid is known from the cloud alone. The flags there say 2, and
    // neither the achievement nor the login reward may be given again.
    const TemporaryFolder tablet;
    launch(tablet, [] {
        signInOnTheMenu();
        awaitSync();
        claimAchievement(0);
        EXPECT_EQ(getDiamond(), 1015);
        EXPECT_FALSE(settings().getBool("GiveLoginReward"));
    });
}

}  // namespace
