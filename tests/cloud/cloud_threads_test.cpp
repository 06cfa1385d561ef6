/*
 * Runs the app's callbacks on one thread while the game's own thread earns coins, saves and steps
 * the engine, both working on the same cloud data for 100 rounds. The checks come after both have
 * finished and look at what the rounds left behind.
 */
#include "cloud/data_save.h"
#include "cloud/document_callbacks.h"
#include "cloud/pull_callbacks.h"
#include "cloud/record_callbacks.h"
#include "cloud/records.h"
#include "engine/engine.h"
#include "foundation/app/host_app.h"
#include "foundation/globals.h"
#include "foundation/progress/currencies.h"
#include "teams/fb_helper_static.h"

#include <gtest/gtest.h>

#include <atomic>
#include <thread>

// The app pulls documents and reports on a thread of its own while the game syncs. Built a second time with the thread
// sanitizer.
TEST(CloudThreads, TheAppPullsAndReportsWithoutRaces) {
    constexpr int rounds = 100;
    Engine engine;
    connectHost(nullptr);
    isSignIn = true;
    UserID = "Anna";
    DataSave::writeAllData();

    std::atomic<int> done = 0;
    std::thread app([&] {
        // Assigning i++ stores the number of the round just finished, so done reaches 100 only
        // after the last callback has returned.
        for (int i = 1; i <= rounds; done = i++) {
            const std::string number = std::to_string(i);
            EXPECT_EQ(callbacks::getGlobalKeyName().size(), callbacks::getGlobalKeyValue().size());
            EXPECT_EQ(callbacks::getKeyValue(35).size(), 127);
            callbacks::checkTruckLoadedOnce(35);
            callbacks::readDataCallback("Anna", "GlobalData", {"GameDiamond"}, {i});
            callbacks::readDataCallbackMAP("Anna", {"TruckDoc_35"}, {{"ItemLevel_35_0"}}, {{"2"}});
            callbacks::FBUserDetails({"id"}, {"Anna"});
            callbacks::FBFriendUserDetails({{"Bert", "Bert", "", ""}});
            callbacks::LBUserDetails({{"Anna"}, {{"ID", "ReachLevel"}}, {{"Anna", number}}});
            callbacks::LBChatUpdateDetails({{"Bert"}, {{number}}, {{"Hello"}}});
        }
    });
    while (done < rounds) {
        INCCoin(1);
        DataSave::writeAllData();
        engine.step(1 / 60.0f);
    }
    app.join();
    // Callbacks made after the loop's last step still need one, or the checks could miss round
    // 100.
    engine.step(1 / 60.0f);

    EXPECT_EQ(getDiamond(), rounds);
    EXPECT_EQ(fieldOf(LBUserDetailsNew, "Anna", "ReachLevel"), std::to_string(rounds));
    // Each round posts under its own number as key, so none replaces another.
    EXPECT_EQ(LBTChatTemp.size(), rounds);
}
