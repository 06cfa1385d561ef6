/*
 * Takes one player's progress through sign-ins, syncs and restarts on two devices, and compares
 * the coins in the game with the documents in the cloud file. Each launch on the same folder
 * continues that device, so a test tells its story as a row of launches. Most sums start from the
 * 250 coins and 15 diamonds of the first sign-in. awaitSync has to come before a check of anything
 * that travels through the cloud.
 */
#include "foundation/app/host_bridge.h"
#include "foundation/globals.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/items.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/upward.h"
#include "foundation/windows/window.h"
#include "tests/game/launches.h"

namespace {

constexpr int winter = 35;
constexpr int teaParty = 3;

// As the kitchen reports it.
void winLevel(int truck, int coins) {
    // LevelComplete is handed just the scene and the coins. The truck and level go through these
    // globals, so they must be set first.
    RunningTruck = truck;
    WhichLevel = WhichSubLevel = 1;
    upward().LevelComplete(*stage().scene(), coins);
    watch(0.5f);
    // The results have to be in front by now. Removing them leaves the scene below free for the
    // next press.
    Window::frontmost()->remove();
}

// One player's devices.
class TwoDevices : public Launches {
protected:
    // A failed ASSERT leaves this function but not the test that called it, which goes on to its
    // next line.
    static void openMap() {
        press("MainPlayBTN1.png", 3);
        ASSERT_TRUE(seeText("Winter Wonder"));
    }

    Record stored(const std::string& document) const { return CloudFile(file()).document("Anna", document); }

    TemporaryFolder phone, tablet;
};

// The gift of 250 and the 100 won make 350. Signing out and in again must leave it there; a second
// gift would make 600.
TEST_F(TwoDevices, TheFirstSignInPaysOnceAndAWonLevelGoesUp) {
    launch(phone, [] {
        signInOnTheMenu();
        watch(2);
        EXPECT_TRUE(seeText("Like Us"));
        EXPECT_EQ(std::pair(getCoin(), getDiamond()), std::pair(250, 15));
        openMap();
        winLevel(winter, 100);
        press("N1_PTMainSetting.png");
        press("Sign Out");
        press("Log Out");
        press("Sign in With Facebook", 0.1f);
        awaitSync();
        watch(8);
        EXPECT_EQ(std::pair(getCoin(), getDiamond()), std::pair(350, 15));
    });
    // The expected size grows by two fields with each truck, so a field added to or dropped from
    // the document shows up here.
    EXPECT_EQ(stored("GlobalData").size(), 54U + 2 * lastTruck);
    EXPECT_FALSE(stored("GlobalData").contains("HGameHearts"));
    EXPECT_EQ(stored("TruckDoc_35").size(), 127U);
    EXPECT_EQ(stored("Truck_35_ScoreDoc").size(), 30U);
}

// On the phone 250, 400 and 250 make 900 coins. The tablet must reach the same 900 at its first
// sign-in, with no second gift. Winning there with 200 is below the 250 already stored for that
// truck and pays nothing.
TEST_F(TwoDevices, TheSecondDeviceFindsEverything) {
    constexpr int upgraded = 2;
    launch(phone, [] {
        signInOnTheMenu();
        watch(2);
        setTruckStatus(teaParty, 1);
        openMap();
        winLevel(winter, 400);
        winLevel(teaParty, 250);
        setItemLevel(teaParty, upgraded, 2);
        press("N1_PTMainSetting.png");
        press("Sync Progress", 0.2f);
        awaitSync();
        EXPECT_EQ(getCoin(), 900);
        EXPECT_FALSE(seeText("Sync Progress")) << "the map is new";
    });
    // Kept from before the tablet starts, to show that the poorer win there leaves the document as
    // it was.
    const Record truck = stored("TruckDoc_3");
    launch(tablet, [] {
        signInOnTheMenu();
        awaitSync();
        EXPECT_EQ(getCoin(), 900);
        EXPECT_EQ(getNumberOfStar(teaParty, 1), 1);
        EXPECT_EQ(settings().getInt("UDReachTruckNew"), teaParty);
        openMap();
        EXPECT_EQ(getItemLevel(teaParty, upgraded), 2);
        winLevel(teaParty, 200);
        EXPECT_EQ(getCoin(), 900) << "the best score came too";
    });
    EXPECT_EQ(stored("TruckDoc_3"), truck);
    EXPECT_EQ(stored("GlobalData")["GameCoin"], "900");
}

TEST_F(TwoDevices, ASignInOverTheResultsSyncsThereAndEndsOnTheMap) {
    launch(phone, [] {
        signInOnTheMenu();
        watch(2);
        press("N1_PTMainSetting.png");  // a save point
    });
    launch(tablet, [] {
        // LevelComplete needs a scene to work on. This one is empty and is not the map, so seeing
        // the map's text later proves that the sync led there.
        stage().show(std::make_unique<Scene>());
        upward().LevelComplete(*stage().scene(), 100);
        demoClass::signIn();
        awaitSync();
        EXPECT_TRUE(seeText("Winter Wonder"));
    });
    EXPECT_EQ(stored("Truck_35_ScoreDoc").size(), 30U);
}

// 250 and 300 make 550, and 50 go while signed out. Taking the cloud's sum would bring back 550,
// and taking the 50 off twice would give 450. The restart checks that the next sync keeps 500.
TEST_F(TwoDevices, WhatWasSpentWhileSignedOutIsSpentOnce) {
    launch(phone, [] {
        signInOnTheMenu();
        watch(2);
        INCCoin(300);
        press("N1_PTMainSetting.png");
        press("Sign Out");
        press("Log Out");
        DECCoin(50);
        press("Sign in With Facebook", 0.1f);
        awaitSync();
        EXPECT_EQ(getCoin(), 500);
    });
    launchToSplash(phone, [] {
        awaitSync();
        EXPECT_EQ(getCoin(), 500);
    });
    EXPECT_EQ(stored("GlobalData")["GameCoin"], "500");
}

TEST_F(TwoDevices, MusicAndLanguageSurviveAKillAndASync) {
    // Picking a language has to end on the main menu with no window open. The number in the
    // picture's name is not the LanguageID: picture 2 sets 3.
    const auto pickLanguage = [](const std::string& name) {
        press("Language");
        press(name);
        EXPECT_TRUE(seePicture("MainBG.png") && !Window::frontmost());
    };
    launch(phone, [&] {
        signInOnTheMenu();
        watch(2);
        openMap();
        press("N1_PTMainSetting.png");
        tapAt({695, 490});
        watch(0.5f);
        pickLanguage("MultiName1_2.png");
    });
    launch(phone, [&] {
        watch(3);
        EXPECT_EQ(music, 0);
        EXPECT_EQ(LanguageID, 3);
        // Offline, the new choice cannot go up, so the cloud is left with the older language. The
        // sync of the next launch must keep 0.
        host->backEnd().setOnline(false);
        press("N1_PTMainSetting.png");
        pickLanguage("MultiName1_0.png");
    });
    launchToSplash(phone, [] {
        awaitSync();
        EXPECT_EQ(LanguageID, 0);
    });
}

TEST_F(TwoDevices, TheLoginGiftWaitsOverARestartAndIsPaidAsItOpens) {
    launch(phone, [] {
        settings().setBool("GiveLoginReward", true);
        // Nothing else happens in this launch, so the flag is written out at once for the next one
        // to find.
        settings().flush();
    });
    launch(phone, [] {
        press("MainPlayBTN1.png", 0);
        // The launch ends as soon as the gift is seen and nobody closes it. The coins found in the
        // next launch were therefore paid when it opened.
        EXPECT_TRUE(watchUntil([] { return seeText("Facebook Login Reward"); }, 4));
    });
    launch(phone, [] {
        EXPECT_EQ(std::pair(getCoin(), getDiamond()), std::pair(250, 15));
        // Asking for the gift once more must neither show it nor add to the 250.
        settings().setBool("GiveLoginReward", true);
        openMap();
        EXPECT_FALSE(Window::frontmost());
        EXPECT_EQ(getCoin(), 250);
    });
}

TEST_F(TwoDevices, TheMapAsksForARatingOnceAfterTheLoginGift) {
    launch(phone, [] {
        settings().setBool("GiveLoginReward", true);
        settings().setBool("RateusOpenOnce", true);
        setTruckStatus(teaParty, 1);
        openMap();
        // The wait is long because the gift comes first. The 250 coins checked next show that it
        // was paid before the question appeared.
        EXPECT_TRUE(watchUntil([] { return seeText("Rate Now!"); }, 7));
        EXPECT_EQ(getCoin(), 250);
        watch(0.5f);
        press("NWRateClose.png");
        EXPECT_TRUE(seeText("Levels"));
        // A new map gets the same chance to ask, and must not take it.
        stage().show(upward().TruckMap(winter));
        watch(2);
        EXPECT_FALSE(seeText("Rate Now!"));
    });
}

}  // namespace
