/*
 * Plays through the exchange of progress documents between a game and the cloud of the test:
 * signing in, reading, merging, saving and signing out. A test puts documents into the cloud or
 * calls the app's callbacks directly, lets the answers arrive with settle, and then compares the
 * settings with what is stored. The order of these steps matters, since a save is held back until
 * the document has been read, and spending is settled against the balance that was read.
 */
#include "cloud/document_callbacks.h"
#include "cloud/pull_callbacks.h"
#include "cloud/sync_progress.h"
#include "foundation/app/startup.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/items.h"
#include "foundation/progress/trucks_progress.h"
#include "teams/fb_helper_static.h"
#include "teams/friend_data.h"
#include "tests/cloud/cloud_test.h"

namespace {

class CloudDocuments : public CloudTest {
protected:
    CloudDocuments() {
        InitDefaultConfiguration();
        LoadCommonPlists();
    }

    std::string stored(const std::string& document, const std::string& key) {
        return fieldOf(cloud().document("Anna", document), key);
    }
    // Reads before it writes and lets the answers arrive in between, so that the write carries the
    // merged values.
    void sync() {
        DataSave::readAllData();
        settle();
        isDataReadAllDone = false;
        DataSave::writeAllData();
        settle();
    }
    void signOut() {
        FBHelperStatic::Logout();
        settle();
    }
};

TEST_F(CloudDocuments, AFirstSignInSavesTheGame) {
    cloud().writeDocument("Anna", "TruckDoc_3", {{"setReachLevel_3", "7"}});  // of another device, which then went away
    setTruckStatus(3, 1);
    setReachLevel(3, 2);
    setNumberOfStar(3, 1, 2);
    DataSave::saveWonLevel(35);
    // Progress made before signing in is kept without a single call to the host.
    EXPECT_TRUE(host->calls.empty());

    signIn();
    EXPECT_FALSE(isDataSyncFirstTime);
    const Records documents = cloud().documentsOf("Anna");
    EXPECT_EQ(documents.size(), 7);
    EXPECT_EQ(documents.at("GlobalData").size(), 54 + 2 * lastTruck);
    EXPECT_EQ(documents.at("TruckDoc_35").size(), 127);
    EXPECT_EQ(documents.at("Truck_35_ScoreDoc").size(), 30);
    EXPECT_EQ(stored("GlobalData", "GameCoin"), "50");
    EXPECT_EQ(stored("GlobalData", "HGameHearts"), "");
    // The cloud has level 7 for truck 3 and the game level 2. The higher one ends up on both
    // sides, while the stars that only the game has are added to the same document.
    EXPECT_EQ(stored("TruckDoc_3", "Truck_3_Level_1"), "2");
    EXPECT_EQ(stored("TruckDoc_3", "setReachLevel_3"), "7");
    EXPECT_EQ(getReachLevel(3), 7);
}

TEST_F(CloudDocuments, TheAppCanFetchWhatThePlayerHasNowAtAnyTime) {
    using namespace callbacks;
    // Names and values are two lists that match by position. A name that is missing gives an index
    // just past the end, and at then throws instead of returning a wrong value.
    const auto shown = [](const std::string& key) {
        const Texts keys = getGlobalKeyName();
        return getGlobalKeyValue().at(static_cast<std::size_t>(std::ranges::find(keys, key) - keys.begin()));
    };
    EXPECT_EQ(shown("GameDiamond"), 10);
    DECDiamond(4);
    setTruckStatus(3, 1);
    setItemLevel(3, 0, 2);
    EXPECT_EQ(shown("GameDiamond"), 6);
    // Truck 3 has been opened and truck 4 has not. 99 is a number without a truck, which gets
    // false here and an empty list of names below.
    EXPECT_TRUE(checkTruckLoadedOnce(3) && !checkTruckLoadedOnce(4) && !checkTruckLoadedOnce(99));
    EXPECT_EQ(getKeyValue(3), Truck_DataEntry(3).values());
    EXPECT_EQ(getScoreKeyName(3).size(), 60);
    EXPECT_TRUE(getKeyName(99).empty());
}

TEST_F(CloudDocuments, AFullReadMayFindNothingUnderAnyNameButASingleDocuments) {
    signIn();
    // The host leaves the full read unanswered, so the two callbacks below take the place of its
    // answer. The name of one truck's document does not end the wait, whereas the player's id
    // fails the read as a whole.
    host->lost = {"readDataFromAllDocument"};
    SyncProgress::open(emptyScene());
    callbacks::readDataFailNoDocCallback("TruckDoc_3");
    settle();
    EXPECT_TRUE(find(stage().scene(), "Sync In Progress..."));
    callbacks::readDataFailNoDocCallback("Anna");
    settle();
    EXPECT_TRUE(find(stage().scene(), "Data Sync Failed. Try Again!"));
}

TEST_F(CloudDocuments, NothingIsWrittenBeforeItWasRead) {
    cloud().writeDocument("Anna", "GlobalData", {{"GameCoin", "900"}, {"LanguageID", "3"}});
    cloud().writeDocument("Anna", "TruckDoc_35", {{"ItemLevel_35_0", "3"}});
    cloud().writeDocument("Anna", "InAppData", {{"d250", "2"}});
    host->lost = {"readDataFromDocument"};
    signIn();
    host->lost.clear();
    // Both saves are asked for while the reads are still unanswered. Sending them would put the 50
    // coins of a new game over the 900 in the cloud.
    DataSave::SaveGlobalData();
    DataSave::SaveTruckData(35);
    EXPECT_EQ(host->count("addDataToDocument"), 0);

    settle();
    EXPECT_EQ(getCoin(), 900);
    EXPECT_EQ(LanguageID, 3);
    EXPECT_EQ(getItemLevel(35, 0), 3);
    EXPECT_TRUE(isDataSyncFirstTime && settings().getBool("GiveLoginReward"));
    EXPECT_EQ(stored("UserData", "UDUserName"), "Anna");

    DECCoin(100);
    // The field is what follows the last dot of the flag: d250 was read as 2 and becomes 3, offer4
    // was not there and becomes 1.
    for (const auto* const bought : {"1.d250", ".offer4"}) {
        const std::string flag = std::string("YEScom.zelvinorath.tamberlouxin") + bought;
        settings().setBool(flag, true);
        DataSave::updateInAppData(flag);
    }
    DataSave::SaveInAppData();
    DataSave::SaveGlobalData();
    settle();
    EXPECT_EQ(stored("GlobalData", "GameCoin"), "800");
    EXPECT_EQ(stored("InAppData", "d250"), "3");
    EXPECT_EQ(stored("InAppData", "offer4"), "1");
}

TEST_F(CloudDocuments, WhatWasSpentWhileSignedOutIsPaidOnce) {
    // In these cases the result is the larger of the local balance and the cloud's less what was
    // spent. With 550 held locally and 50 spent, 900 gives 850, while 300 would give 250 and loses
    // to the local 500. A negative amount adds nothing: 900 stays 900.
    const struct {
        int inCloud, spent, after, delta;
    } cases[] = {{550, 50, 500, 0}, {300, 50, 500, 0}, {900, 50, 850, 0}, {900, -20, 900, 0}};
    for (const auto& one : cases) {
        SCOPED_TRACE(one.inCloud);
        cloud().writeDocument("Anna", "GlobalData", {{"GameCoin", std::to_string(one.inCloud)}});
        settings().setInt("GameCoin", 550);
        DECCoin(one.spent);
        signIn();
        // This reads and writes once more after signing in. If the amount spent had not been
        // cleared by then, the 50 would be taken off twice, giving 800 instead of 850.
        sync();
        EXPECT_EQ(getCoin(), one.after);
        EXPECT_EQ(stored("GlobalData", "GameCoin"), std::to_string(one.after));
        EXPECT_EQ(getPurchaseCoin(), one.delta);
        signOut();
    }
}

TEST_F(CloudDocuments, SpendingCountsUntilTheBalanceIsReadOrKnownToBeMissing) {
    // No balance is stored yet, so the 6 diamonds left are simply saved and the amount spent goes
    // back to zero.
    DECDiamond(4);
    signIn();
    EXPECT_EQ(getPurchaseDiamond(), 0);
    signOut();
    EXPECT_EQ(stored("GlobalData", "GameDiamond"), "6");

    host->lost = {"readDataFromDocument"};
    signIn();
    // The stored 6 less these 5 is 1. If the amount were forgotten while the read is unanswered,
    // the cloud's 6 would win over the local 1.
    DECDiamond(5);
    sync();
    EXPECT_EQ(getDiamond(), 1);
}

TEST_F(CloudDocuments, TheSharedProgressIsThatFurtherOnTheRoad) {
    // Truck numbers do not follow the road: 3 lies beyond 35, and 2 beyond 4. On the same truck
    // the higher level wins, so 3/5 beats 3/2, and the unknown truck 99 is ignored.
    const struct {
        int ownTruck, ownLevel, otherTruck, otherLevel, truck, level;
    } cases[] = {
        {35, 10, 3, 2, 3, 2}, {3, 2, 35, 10, 3, 2}, {4, 9, 2, 1, 2, 1}, {3, 2, 3, 5, 3, 5}, {3, 2, 99, 7, 3, 2}};
    signIn();
    for (const auto& one : cases) {
        settings().setInt("UDReachTruckNew", one.ownTruck);
        settings().setInt("UDReachTruckLevelNew", one.ownLevel);
        DataSave::getDataResult("Anna", "User_Share_Info",
                                {{"UDReachTruckNew", one.otherTruck}, {"UDReachTruckLevelNew", one.otherLevel}});
        EXPECT_EQ(settings().getInt("UDReachTruckNew"), one.truck);
        EXPECT_EQ(settings().getInt("UDReachTruckLevelNew"), one.level);
    }
}

TEST_F(CloudDocuments, ADocumentOnlyChangesItsOwnKeys) {
    using namespace callbacks;
    const std::string purchase = "YEScom.zelvinorath.tamberlouxin1.d5000";
    DECHearts(3);
    signIn();
    // There are five keys but four values, so GameCoin has none and stays at 50. The purchase flag
    // and the hearts are not taken from this document; the hearts stay at the 2 left after
    // spending three.
    readDataCallback("Anna", "GlobalData", {purchase, "HGameHearts", "GameDiamond", "setTruckStatus_35", "GameCoin"},
                     {1, 5, 70, 2});
    // GameCoin is the name of a key and not of a document, so GameTools keeps its 100.
    readDataCallback("Anna", "GameCoin", {"GameTools"}, {999});
    readDataFailNoDocCallback("GameCoin");
    // A friend's score is kept under the friend's id and leaves the player's own score for the
    // same level at 0.
    readDataCallback("Power_Counter", "Truck_4_ScoreDoc", {"5000", "UDTruckScore_4_1_1"}, {99, 900});
    readDataCallback("Bert", "TruckDoc_4", {"Truck_4_Level_1"}, {3});
    // Surplus has no lists to go with it. In TruckDoc_5 a level of 77 is cut to 30, the first of
    // two equal keys counts, text that is no number is dropped, and so is a key of truck 6. In the
    // score document the name with New is stored under the one without it, and 4294967297 is
    // refused, as it would wrap to 1 in 32 bits.
    readDataCallbackMAP(
        "Anna", {"TruckDoc_5", "Truck_3_ScoreDoc", "Surplus"},
        {{"setReachLevel_5", "Truck_5_Level_1", "Truck_5_Level_1", "Truck_5_Level_2", "Truck_6_Level_1"},
         {"UDTruckScoreNew_3_5_2", "UDTruckScore_3_1_1"}},
        {{"77", "2", "3", "many", "3"}, {"640", "4294967297"}});
    settle();

    const std::pair<std::string, int> expected[] = {
        {purchase, 0},          {"HGameHearts", 2},          {"GameDiamond", 70},       {"setTruckStatus_35", 1},
        {"GameCoin", 50},       {"GameTools", 100},          {"Power_Counter_5000", 0}, {"Bert_Truck_4_Level_1", 0},
        {"Truck_4_Level_1", 0}, {"setReachLevel_5", 30},     {"Truck_5_Level_1", 2},    {"Truck_5_Level_2", 0},
        {"Truck_6_Level_1", 0}, {"UDTruckScore_3_5_2", 640}, {"UDTruckScore_3_1_1", 0}, {"UDTruckScore_4_1_1", 0}};
    for (const auto& [key, value] : expected) EXPECT_EQ(settings().getInt(key), value) << key;
    EXPECT_EQ(friendsScore("Power_Counter", 4, 1, 1), 900);
}

TEST_F(CloudDocuments, FriendsShowTheirScoresAndNothingElse) {
    addPlayer("Bert");
    cloud().writeDocument("Bert", "User_Share_Info", {{"UDTopLevelNew", "12"}});
    cloud().writeDocument("Bert", "GlobalData", {{"GameCoin", "5"}});
    cloud().writeDocument("Anna", "GlobalData", {{"GameCoin", "5"}});
    signIn();
    ASSERT_EQ(FriendDetails.size(), 3);
    EXPECT_EQ(FriendDetails[1].id, ChefID);
    EXPECT_EQ(settings().getInt("Bert_UDTopLevelNew"), 12);
    EXPECT_FALSE(isDataRecoverFailNoDoc || isDataRecoverFail);  // although the chef has no document

    // These calls go straight to the host instead of through DataSave. The read is reported as
    // failed and Bert's 5 coins stay as they were.
    callHost("addDataToDocument", "", {"Bert", "GlobalData", Texts{"GameCoin"}, std::vector{0}});
    callHost("readDataFromDocument", "", {"Bert", "GlobalData", Texts{"GameCoin"}});
    settle();
    EXPECT_TRUE(isDataRecoverFail);
    EXPECT_EQ(cloud().document("Bert", "GlobalData")["GameCoin"], "5");

    // Anna is already known, and Cleo's entry is one field short. Neither is added, so the first
    // cook comes right after the two entries at the front, and the list stops at 100.
    std::vector<Texts> friends{{"Anna", "Me", "", ""}, {"Cleo", "Cleo", ""}};
    for (int i = 0; i < 120; ++i) friends.push_back({std::to_string(i), "Cook", "", ""});
    callbacks::FBFriendUserDetails(friends);
    settle();
    EXPECT_EQ(FriendDetails.size(), 100);
    EXPECT_EQ(FriendDetails[2].id, "0");
}

TEST_F(CloudDocuments, TheNextAccountInheritsOnlyTheProgress) {
    addTeam({"Anna"});
    post("Anna", "Anna", "Hello");
    signInAndListen();
    DataSave::getTruckData(35);
    DataSave::LBChatReadAllMsg("Anna");
    settle();
    signOut();
    // The answer belongs to the account that has just left, so it must not mark the global data as
    // read for the next one.
    callbacks::readDataFailNoDocCallback("GlobalData");  // a late answer
    post("Anna", "Anna", "Anybody there?");
    settle();
    EXPECT_FALSE(FBHelperStatic::isLoggedIn() || getGlobalDataOnce || settings().getBool("TruckDoc_35"));
    EXPECT_FALSE(IsLBChatListner || IsChatUpdateInBox || areRecordsKnown());
    EXPECT_TRUE(FriendDetails.empty() && LBTChatDetailsNew.empty() && LBUserDetailsNew.empty());

    // Without a connection the login ends in one message and leaves nobody signed in.
    host->setOnline(false);
    FBHelperStatic::Login();
    settle();
    EXPECT_EQ(host->count("showInternetMsg"), 1);
    EXPECT_FALSE(isAnyLogin());
}

}  // namespace
