/*
 * Exercises the shared records of players, teams and chats, as seen from Anna's game and from
 * other players. Anna's calls go through DataSave to the host and on to the cloud, whose reports
 * come back through callbacks into the game's copies once settle has run. Other players write to
 * the cloud directly, through as or post, so Anna's copy can be older than what is stored when she
 * writes. Several tests turn on this gap: the cloud has to merge or refuse writes made from an old
 * copy, and a group of writes takes effect as a whole or not at all.
 */
#include "cloud/record_callbacks.h"
#include "engine/system.h"
#include "foundation/progress/trucks_progress.h"
#include "teams/fb_helper_static.h"
#include "tests/cloud/cloud_test.h"

namespace {

// The values go by position, without field names, so their order and number matter; a list of two
// is not even sent, as a later test shows.
Texts teamLedBy(const std::string& id) {
    return {id, id, "Cooks", "1", "India", "3", "Public", "0", "1", "0", "Hi", "0"};
}

// What DataSave::LBJoinTeam sends from a snapshot in which the team has one member.
std::vector<Call> joining(const std::string& team, const std::string& user) {
    // The Member value of 2 rests on the sender's copy. When two players join at once both send
    // it, and the cloud still has to arrive at 3.
    return {{"LBChatSendMsg", {team, user, Texts{user}, Texts{notice::joined}}},
            {"LBSubmitTeam", {team, team, Texts{"Member", user}, Texts{"2", user}}},
            {"LBSubmitScore", {user, user, Texts{"TeamID"}, Texts{team}}}};
}

Call updating(const char* method, const std::string& id, const std::string& name, const std::string& value) {
    return {method, {id, Texts{name}, Texts{value}}};
}

// The chat is walked in the order of its keys, so the result also shows whether the keys sort in
// the order of posting.
Texts linesOf(const Chat& chat) {
    Texts lines;
    for (const auto& [key, entry] : chat) lines.push_back(entry.poster + ": " + entry.text);
    return lines;
}

class CloudRecords : public CloudTest {
protected:
    // Sets the counter to zero and makes it the one that acknowledged writes add to. The function
    // that acknowledged calls returns this number, although its name sounds like a yes or no.
    void nameStep() {
        settings().setInt("Step", 0);
        demoClass::setMapUpdateCount("Step");
    }
    static int acknowledged() { return demoClass::isMapUpdateCount("Step"); }
};

TEST_F(CloudRecords, ANewPlayerGetsARecordAndTheLeagueFieldsOnce) {
    setTruckStatus(35, 1);
    setReachLevel(35, 7);
    signInAndListen();
    ASSERT_TRUE(areRecordsKnown());
    EXPECT_EQ(LBUserDetailsNew["Anna"].size(), enum_LBUserDetail.size());
    EXPECT_EQ(ownRecord()->level, 7);
    EXPECT_EQ(ownRecord()->trucks, 1);

    DataSave::LBUpdateUser("Anna", {"League1Score"}, {"40"});
    // The country is changed in the cloud behind the game's back, and then the listeners start
    // again. The country goes back to India, while the 40 points stay and no second record is
    // submitted.
    cloud().writeRecord(Kind::User, "Anna", {{"Country", "Peru"}});
    DataSave::LBSetBothListener();
    settle();
    EXPECT_EQ(ownRecord()->leagueScores[0], 40);
    EXPECT_EQ(ownRecord()->country, "India");
    EXPECT_EQ(host->count("LBSubmitScore"), 1);

    // Reports are taken in even while the stage is paused.
    stage().pause();
    addPlayer("Bert", {{"League1Score", "90"}});
    settle();
    EXPECT_EQ(findPlayer("Bert")->leagueScores[0], 90);
}

TEST_F(CloudRecords, TwoJoinAtOnceAndTheLeaderRemovesOne) {
    addPlayer("Bert");
    addPlayer("Cleo");
    signInAndListen();
    nameStep();
    DataSave::LBCreateTeam(teamLedBy("Anna"));
    DataSave::LBChatReadAllMsg("Anna");
    settle();
    // Founding a team counts two acknowledged writes, just as joining one does.
    EXPECT_EQ(acknowledged(), 2);

    EXPECT_TRUE(as("Bert", joining("Anna", "Bert")));
    EXPECT_TRUE(as("Cleo", joining("Anna", "Cleo")));
    settle();
    EXPECT_EQ(ownTeam()->members, (Texts{"Anna", "Bert", "Cleo"}));
    EXPECT_EQ(LBTeamDetailsNew["Anna"]["Member"], "3");

    DataSave::LBRemoveMemberFromTeam("Anna", "Cleo");
    settle();
    EXPECT_EQ(LBTeamDetailsNew["Anna"]["Member"], "2");
    EXPECT_EQ(findPlayer("Cleo")->team, "");
    EXPECT_EQ(linesOf(LBTChatTemp),
              (Texts{"Bert: joined the team....", "Cleo: joined the team....", "Cleo: left the team...."}));
}

TEST_F(CloudRecords, AJoinCountsTwoWritesOrFailsAsAWhole) {
    addTeam({"Bert"});
    addTeam({"Cleo"});
    signInAndListen();
    nameStep();
    // The game has not heard of the removal when it joins, so it writes to a team that is gone.
    // The whole group fails: the player's TeamID stays 0 and the write does not bring the team
    // back.
    cloud().removeTeam("Cleo");
    DataSave::LBJoinTeam("Cleo", "Anna");
    settle();
    EXPECT_TRUE(isMAPUpdateFail);
    EXPECT_EQ(acknowledged(), 0);
    EXPECT_EQ(storedUser("Anna", "TeamID"), "0");
    EXPECT_FALSE(findTeam("Cleo"));

    DataSave::LBJoinTeam("Bert", "Anna");
    // Looked at before settle, this is the call as it was sent: the last but one of a join, which
    // names just the new member and the new count.
    EXPECT_EQ(host->calls[host->calls.size() - 2].pairs(), (Record{{"Anna", "Anna"}, {"Member", "2"}}));
    settle();
    EXPECT_EQ(acknowledged(), 2);
    EXPECT_EQ(ownTeam()->id, "Bert");
}

TEST_F(CloudRecords, DissolvingATeamFreesOnlyThoseWhoAreStillInIt) {
    addTeam({"Anna", "Bert", "Cleo"});
    // Cleo is still listed in Anna's team although she has joined Dora's. Removing the old team
    // must not clear her new TeamID.
    addTeam({"Dora", "Cleo"});
    signInAndListen();
    DataSave::LBRemoveTeam("Anna");
    settle();
    EXPECT_FALSE(findTeam("Anna"));
    EXPECT_EQ(storedUser("Bert", "TeamID"), "0");
    EXPECT_EQ(storedUser("Cleo", "TeamID"), "Dora");
}

TEST_F(CloudRecords, NobodyWritesWhatIsNotTheirs) {
    addTeam({"Anna", "Bert"});
    addTeam({"Cleo"});
    addPlayer("Dora");
    Texts crowd;
    for (int i = 0; i < mostMembers; ++i) crowd.push_back(formatted("cook%d", i));
    addTeam(crowd);
    const std::string gift = post("Anna", "Bert", HeartGift{"Anna", "1", "Anna"}.text());
    // The gift is for Anna; Bert, who posted it, tries to mark it as accepted below.
    const Texts accepted{HeartGift{"Anna", "1", "Anna", true}.text()};

    // Each entry is one player and a group of writes that has to be refused. Cleo leads a team of
    // her own when she tries to join Anna's, cook0's team already has mostMembers, and Dora tries
    // to enter a team without the rest of a join. An outsider may change TeamRequest, as the next
    // test shows, but the last entry names no player at all.
    const std::pair<const char*, std::vector<Call>> refused[] = {
        {"Bert", {{"LBRemoveMemberFromTeam", {"Anna", "Anna"}}}},
        {"Bert", {{"LBRemoveTeam", {"Anna"}}}},
        {"Bert", {updating("LBUpdateUser", "Anna", "DisplayName", "Fool")}},
        {"Bert", {updating("LBUpdateUser", "Bert", "ID", "Anna")}},
        {"Bert", {updating("LBUpdateUser", "Nobody", "TeamID", "0")}},
        {"Bert", {{"LBChatSendMsg", {"Anna", "Anna", Texts{"Anna"}, Texts{"I resign"}}}}},
        {"Bert", {{"LBChatUpdateKey", {"Anna", "Bert", Texts{gift}, accepted}}}},
        {"Bert", joining("Anna", "Dora")},
        {"Cleo", joining("Anna", "Cleo")},
        {"Dora", joining("cook0", "Dora")},
        {"Dora", {updating("LBUpdateTeam", "Anna", "TeamName", "Mine")}},
        {"Dora", {updating("LBUpdateTeam", "Anna", "Dora", "Dora")}},
        {"Dora", {{"LBSubmitTeam", {"Anna", "Anna", Texts{"TeamID", "Anna"}, Texts{"Anna", "Fool"}}}}},
        {"Anna", {{"LBSubmitTeam", {"Anna", "Anna", Texts{"TeamID", "Anna"}, Texts{"Anna", "Anna"}}}}},
        {"Dora", {{"LBChatSendMsg", {"Anna", "Dora", Texts{"Dora"}, Texts{"Hello"}}}}},
        {"Dora", {{"LBCopyTeamChatDoc", {"Anna", "Dora"}}}},
        {"", {updating("LBUpdateTeam", "Anna", "TeamRequest", "0")}},
    };
    // Comparing the last change shows that a refused group leaves nothing behind, not even its
    // first writes.
    const auto before = cloud().lastChange();
    for (const auto& [player, writes] : refused) EXPECT_FALSE(as(player, writes)) << player << writes.back().method;
    EXPECT_EQ(cloud().lastChange(), before);

    signInAndListen();
    // Anna is not in Cleo's team, so asking for its chat must bring her nothing.
    post("Cleo", "Cleo", "Our secret");
    DataSave::LBChatReadAllMsg("Cleo");
    settle();
    EXPECT_TRUE(LBTChatDetailsNew.empty());
}

TEST_F(CloudRecords, NoRequestToJoinGetsLost) {
    addTeam({"Anna"}, {{"TeamRequest", "Bert,"}});
    signInAndListen();
    // Cleo's list lacks Bert and Dora's lacks Cleo, as if each was written from an older copy. The
    // cloud has to add the new names rather than replace the list, and Anna's 0 takes away only
    // Bert, which leaves Cleo and Dora.
    EXPECT_TRUE(as("Cleo", {updating("LBUpdateTeam", "Anna", "TeamRequest", "Cleo,")}));
    EXPECT_TRUE(as("Dora", {updating("LBUpdateTeam", "Anna", "TeamRequest", "Bert,Dora,")}));
    DataSave::LBUpdateTeam("Anna", {"TeamRequest"}, {"0"});  // she has only seen Bert's
    settle();
    EXPECT_EQ(ownTeam()->requests, (Texts{"Cleo", "Dora"}));
}

TEST_F(CloudRecords, ChatKeepsItsOrderAndWaitsForTheBox) {
    // With the clock standing still, the lines share one second, and the digits after the point
    // keep them apart and in order; the key of the third line ends in 000002.
    setWallClock([] { return 1'800'000'000; });
    addTeam({"Bert", "Anna"});
    addTeam({"Cleo"});
    signInAndListen();
    DataSave::LBChatSendMsg("Bert", "one", "Anna");
    settle();
    post("Bert", "Bert", "two");
    // Quotes, SQL and a format mark have to come back as plain text.
    DataSave::LBChatSendMsg("Bert", "'); DROP TABLE chat; %s", "Anna");
    settle();
    EXPECT_EQ(linesOf(LBTChatTemp), (Texts{"Anna: one", "Bert: two", "Anna: '); DROP TABLE chat; %s"}));
    EXPECT_EQ(LBTChatTemp.rbegin()->first, "1800000000.000002");
    EXPECT_EQ(host->count("LBStartTeamChatListner"), 1);

    // Clearing the flag says that the box has taken the lines. The next one then starts a new list
    // instead of joining the three old ones.
    IsChatUpdateInBox = false;
    post("Bert", "Bert", "four");
    settle();
    EXPECT_EQ(linesOf(LBTChatTemp), Texts{"Bert: four"});

    // Nothing arrives from a team that Anna is not in, and the line left over from her own chat is
    // cleared.
    DataSave::LBChatReadAllMsg("Cleo");
    settle();
    EXPECT_FALSE(IsChatUpdateInBox);
    EXPECT_TRUE(LBTChatTemp.empty());
}

TEST_F(CloudRecords, AGiftReachesOnlyItsAskerAndStaysAccepted) {
    addTeam({"Bert", "Anna", "Anna2"});
    HeartGift gift{"Anna", post("Bert", "Anna", heartRequest), "Bert"};
    const std::string key = post("Bert", "Bert", gift.text());
    // Anna2 begins with Anna, and the line after it has the gift's text inside another sentence.
    // Neither may count as a gift for Anna.
    post("Bert", "Bert", HeartGift{"Anna2", "1", "Bert"}.text());
    post("Bert", "Bert", "see " + gift.text());
    setTruckStatus(35, 1);
    setReachLevel(35, 10);
    signInAndListen();
    DataSave::LBChatReadAllHeartReqest();
    // Level 10 on truck 35 is not enough for the request to go out; it does once truck 3 has been
    // opened.
    EXPECT_EQ(host->count("LBChatReadAllHeartReqest"), 0);

    setTruckStatus(3, 1);
    DataSave::LBChatReadAllHeartReqest();
    settle();
    EXPECT_EQ(LBTChatHeartRequest, (Chat{{key, {"Bert", gift.text()}}}));

    gift.accepted = true;
    DataSave::LBChatUpdateKey("Bert", "Bert", {key}, {gift.text()});
    // Signing out follows at once, without settle, yet the gift is still found accepted after
    // signing in again.
    FBHelperStatic::Logout();
    EXPECT_TRUE(LBTChatHeartRequest.empty());
    signInAndListen();
    DataSave::LBChatReadAllHeartReqest();
    settle();
    EXPECT_EQ(LBTChatHeartRequest[key].text, "Heart Sent(Anna){" + gift.request + "}[Bert]Heart Accept");
}

TEST_F(CloudRecords, TheTeamGoesOnWhenItsLeaderLeaves) {
    addTeam({"Anna", "Bert", "Cleo"});
    const std::string key = post("Anna", "Bert", HeartGift{"Cleo", "1", "Anna"}.text());
    signInAndListen();
    nameStep();
    DataSave::LBRemoveMemberFromTeam("Anna", "Anna");
    // Waits just for the first acknowledgement. The team still exists under its old id at this
    // point, so its chat can be carried over to the new one.
    ASSERT_TRUE(passUntil([] { return acknowledged() > 0; }, 1));
    EXPECT_EQ(findTeam("Anna")->members, (Texts{"Bert", "Cleo"}));

    DataSave::LBCreateTeamRunTime(teamLedBy("Bert"), {"Bert", "Cleo"});
    settle();
    // The old team goes last, and without freeing Cleo, who already belongs to the new one.
    DataSave::LBRemoveTeamRunTime("Anna");
    settle();
    EXPECT_FALSE(isMAPUpdateFail);
    EXPECT_FALSE(findTeam("Anna"));
    EXPECT_EQ(findPlayer("Cleo")->team, "Bert");
    EXPECT_EQ(storedTeam("Bert", "Member"), "2");
    // The moved gift names the new team in its square brackets, and the check below shows that it
    // keeps its key.
    EXPECT_EQ(linesOf(cloud().chat("Bert")),
              (Texts{"Bert: Heart Sent(Cleo){1}[Bert]", "Anna: Leader has left the team....",
                     "Bert: has become the new leader...."}));
    EXPECT_EQ(cloud().giftsFor("Cleo").begin()->first, key);
}

TEST_F(CloudRecords, AMemberWhoFoundsTheTeamAgainCarriesItsChatOver) {
    addTeam({"Bert", "Anna", "Cleo"});
    post("Bert", "Cleo", "Hello");
    // Bert is no longer a member, though the team is still filed under that id. Cleo, an ordinary
    // member, founds the new team, and the old chat has to come along.
    cloud().removeField(Kind::Team, "Bert", "Bert");
    signInAndListen();
    DataSave::LBCreateTeamRunTime(teamLedBy("Cleo"), {"Cleo", "Anna"});
    settle();
    EXPECT_EQ(linesOf(cloud().chat("Cleo")).at(0), "Cleo: Hello");
}

TEST_F(CloudRecords, WhatTheAppGetsWrongDoesNoHarm) {
    addTeam({"Anna"});
    signIn();
    // The host does not have this method, so no answer will come, and the mark for a running
    // update must not stay set.
    host->missing = {"LBSetBothListner"};
    DataSave::LBSetBothListener();
    EXPECT_FALSE(isUserMAPUpdating);

    host->missing.clear();
    // While the host is jammed no snapshot arrives, and a single change must not pass for one.
    host->setJammed(true);
    DataSave::LBSetBothListener();
    callbacks::LBUserUpdateDetails({{"Bert"}, {{"ID"}}, {{"Bert"}}});  // before the snapshot
    settle();
    EXPECT_FALSE(areRecordsKnown());
    host->setJammed(false);
    settle();
    ASSERT_TRUE(ownTeam());

    // Four ids come with three lists. Anna's ReachLevel is given twice and the first value, 5,
    // counts; her empty key is skipped and AvtarPic has no value. Ghost has no ID and Surplus no
    // fields, so neither becomes a player. Bert's level does not fit an int of 32 bits and ends as
    // 0, the missing name becomes Player, and a team that does not exist counts as none.
    callbacks::LBUserUpdateDetails(
        {{"Anna", "Ghost", "Bert", "Surplus"},
         {{"ReachLevel", "ReachLevel", "", "AvtarPic"}, {"TeamID"}, {"ID", "ReachLevel", "TeamID"}},
         {{"5", "6", "7"}, {"0"}, {"Bert", "99999999999", "Gone"}}});
    // Other comes without a TeamID and is dropped.
    callbacks::LBTeamUpdateDetails({{"Anna", "Other"}, {{"TeamID", "Anna"}, {"TeamName"}}, {{"Anna", "A"}, {"No id"}}});
    callbacks::LBDataUpdateSuccessCB();
    settle();
    EXPECT_EQ(ownRecord()->level, 5);
    EXPECT_EQ(ownRecord()->name, "Anna");
    EXPECT_EQ(allPlayers().size(), 2);
    EXPECT_EQ(findPlayer("Bert")->level, 0);
    EXPECT_EQ(findPlayer("Bert")->name, "Player");
    EXPECT_EQ(findPlayer("Bert")->team, "");
    EXPECT_EQ(LBTeamDetailsNew, (Records{{"Anna", {{"TeamID", "Anna"}, {"Anna", "A"}}}}));
    EXPECT_FALSE(settings().has(""));

    host->calls.clear();
    // Too few values for a team, a player nobody knows and a team that does not exist: none of
    // these leads to a call.
    DataSave::LBCreateTeam({"Anna", "Anna"});
    DataSave::LBUpdateUser("Nobody", {"TeamID"}, {"0"});
    DataSave::LBJoinTeam("Nowhere", "Anna");
    EXPECT_TRUE(host->calls.empty());
}

// A back end that refuses the write and reports what it has, or another device in another country.
TEST_F(CloudRecords, ARecordThatDoesNotStayMendedIsLeftAlone) {
    signInAndListen();
    host->lost = {"LBUpdateUser"};
    host->calls.clear();
    // A report of Peru makes the game write India again. With the writes lost this could go on for
    // as long as reports come, so it ends after 5 writes in 20 reports; the player's own write is
    // the sixth.
    for (int reports = 0; reports < 20; ++reports) {
        callbacks::LBUserUpdateDetails({{"Anna"}, {{"Country"}}, {{"Peru"}}});
        settle();
    }
    EXPECT_EQ(host->count("LBUpdateUser"), 5);
    DataSave::LBUpdateUser("Anna", {"Country"}, {"India"});
    EXPECT_EQ(host->count("LBUpdateUser"), 6) << "the player's own changes always go";
}

TEST_F(CloudRecords, OfflineAWriteFailsAndTheNewsWait) {
    signInAndListen();
    host->setOnline(false);
    addPlayer("Bert");
    // This write fails and is not repeated later, so the avatar is still 0 once the game is online
    // again. The news of Bert waits and then arrives.
    DataSave::LBUpdateUser("Anna", {"AvtarPic"}, {"3"});
    settle();
    EXPECT_TRUE(isMAPUpdateFail);
    EXPECT_FALSE(findPlayer("Bert"));
    host->setOnline(true);
    settle();
    EXPECT_TRUE(findPlayer("Bert"));
    EXPECT_EQ(ownRecord()->avatar, 0);
}

}  // namespace
