/*
 * Plays the ways into a team: joining at once, asking a private team, being admitted by its
 * leader, and changing from one team to another. The tests alter the cloud between opening a
 * window and pressing its button, so what was true on opening may no longer hold. A join touches
 * both the team's list and the player's own record, and the tests check that the two agree in the
 * end, also when one of the writes is lost.
 */
#include "teams/membership/fb_ot_info.h"
#include "tests/teams/team_test.h"

namespace {

class Joining : public TeamTest {
protected:
    void pressJoin(const std::string& team) {
        open<FB_OTInfo>(team);
        press("Join");
    }
    void changeTo(const std::string& team) {
        // Goes through the list of top teams, as a player would. If she is in a team already, Join
        // first asks, and the tests answer with Yes.
        openHub();
        press("Top Team");
        press(team + "'s team");
        press("Join");
    }
    void setRequests(const std::string& team, const std::string& askers) {
        cloud().writeRecord(Kind::Team, team, {{"TeamRequest", askers}});
    }
};

TEST_F(Joining, ATeamTakesWhoHasItsLevelWhileItHasRoom) {
    addTeam({"High"}, {{"RequiredLevel", "24"}});
    addTeam(crowd("Full", 100));
    // Both limits are met exactly: Anna's level is 23 and she becomes the hundredth member.
    addTeam(crowd("Open", 99), {{"RequiredLevel", "23"}});
    pressJoin("High");
    EXPECT_TRUE(sees("Your level is not high enough!"));
    pressJoin("Full");
    EXPECT_TRUE(sees("This Team is Full!"));
    EXPECT_EQ(host->count("LBSubmitTeam"), 0);

    post("Open", "Open", "Before your time");
    openHub();
    press("Teams");
    // The suggestions leave out the team that asks for level 24 and the one that is full.
    EXPECT_EQ(rows(), Texts{"Open's team|Members|99/100"});
    press("Open's team");
    press("Join");
    EXPECT_TRUE(hubIsInFront() && sees("100/100"));
    press("Chat");
    ASSERT_EQ(rows().size(), 2U);
    EXPECT_TRUE(sees("Before your time") && sees("Anna joined the team"));
}

TEST_F(Joining, JoinLooksAtTheTeamAsItIsNow) {
    addTeam(crowd("Late", 99));
    open<FB_OTInfo>("Late");
    // The window was opened at 99 members, but the hundredth has come since. Join must go by the
    // new count and send nothing.
    addTeam(crowd("Late", 100));
    settle();
    press("Join", 2.5f);
    cloud().removeTeam("Late");
    settle();
    press("Join");
    EXPECT_TRUE(sees("Sync Your Data Properly Or Open Leaderboard again"));
    EXPECT_EQ(host->count("LBSubmitTeam"), 0);
}

TEST_F(Joining, ASearchIgnoresCaseAndLeadsAllTheWayIntoTheTeam) {
    addTeam(crowd("Bert", 9), {{"TeamName", "Soup Stars"}});
    addTeam(crowd("Cleo", 10), {{"TeamName", "hot SOUP"}});
    addTeam({"Dora"}, {{"TeamName", "Salads"}});
    openHub();
    press("Teams");
    press("Search");
    write("Enter Name...", "sO");
    press("Search");
    EXPECT_TRUE(sees("Please Enter at least 3 Character."));
    write("sO", "u");
    press("Search");
    // Ten members come before nine, which a comparison of the counts as text would turn round.
    EXPECT_EQ(rows(), (Texts{"hot SOUP|Members|10|Join", "Soup Stars|Members|9|Join"}));
    pressOnRow("Soup Stars", "Join");
    press("Join");
    EXPECT_TRUE(hubIsInFront() && sees("10/100"));
    EXPECT_EQ(storedUser("Anna", "TeamID"), "Bert");
}

TEST_F(Joining, APrivateTeamIsAskedOnceAndByWholeIds) {
    // "Anna2" begins with "Anna", so a plain search in the text would take Anna's request as
    // already made.
    addTeam({"Bert"}, {{"TeamType", "Private"}, {"TeamRequest", "Anna2,"}});
    pressJoin("Bert");
    press("Requesting");
    open<FB_OTInfo>("Bert");
    press("Requesting");
    EXPECT_EQ(storedTeam("Bert", "TeamRequest"), "Anna2,Anna,");
    EXPECT_EQ(host->count("LBUpdateTeam"), 1);
    EXPECT_EQ(storedUser("Anna", "TeamID"), "0");
}

TEST_F(Joining, TheLeadersAnswerStrikesOutOnlyThatRequest) {
    for (const auto* asker : {"cook12", "cook1", "chef8"}) addPlayer(asker);
    addTeam({"Anna"}, {{"TeamRequest", "cook12,cook1,"}});
    openHub();
    // The third request arrives while the hub is open and has to show up without opening it again.
    setRequests("Anna", "cook12,cook1,chef8,");
    settle();
    EXPECT_EQ(rows().size(), 3U);
    // "cook1" is also the beginning of "cook12". Striking out must work on whole entries, so that
    // "cook1,chef8," is left.
    pressOnRow("cook12(lv.1)", "No");
    EXPECT_EQ(storedTeam("Anna", "TeamRequest"), "cook1,chef8,");

    addTeam({"chef8"});
    pressOnRow("cook1(lv.1)", "Yes");
    EXPECT_EQ(storedUser("cook1", "TeamID"), "Anna");
    pressOnRow("chef8(lv.1)", "Yes");
    EXPECT_TRUE(sees("chef8 has already joined another team."));
    // An empty list of requests is stored as "0", not as an empty text.
    EXPECT_EQ(storedTeam("Anna", "TeamRequest"), "0");
    EXPECT_EQ(rows(), Texts{"cook1 joined the team"});
}

TEST_F(Joining, AFullTeamAdmitsNobodyEvenBeforeItsRecordSaysSo) {
    for (const auto* asker : {"cook1", "cook2"}) addPlayer(asker);
    addTeam(crowd("Anna", 99), {{"TeamRequest", "cook1,cook2,"}});
    openHub();
    // The jam holds cook1's admission back, so the record still says 99 while the place is already
    // promised. cook2 must be refused both during the jam and after it, and his request stays in
    // the list.
    host->setJammed(true);
    pressOnRow("cook1(lv.1)", "Yes");
    for (const bool held : {true, false}) {
        host->setJammed(held);
        pass(2.5f);
        pressOnRow("cook2(lv.1)", "Yes");
        EXPECT_TRUE(sees("This Team is Full!"));
    }
    EXPECT_EQ(host->count("LBSubmitTeam"), 1);
    EXPECT_EQ(storedTeam("Anna", "TeamRequest"), "cook2,");
}

TEST_F(Joining, ALeaderChangesTeamsAndLeavesTheOldOneInOrder) {
    addTeam({"Anna", "Bert"});
    addTeam({"Cleo"});
    post("Anna", "Bert", "Old talk");
    changeTo("Cleo");
    press("Yes");
    EXPECT_TRUE(hubIsInFront() && sees("2/100"));
    EXPECT_EQ(storedUser("Bert", "TeamID"), "Bert");
    EXPECT_EQ(cloud().record(Kind::Team, "Anna"), Record{});
    press("Chat");
    EXPECT_EQ(rows(), Texts{"Anna joined the team"});
}

TEST_F(Joining, NobodyLeavesForATeamThatWouldNotTakeThem) {
    addTeam({"Bert", "Anna"});
    const std::pair<Record, const char*> changes[] = {
        {{{"TeamType", "Private"}}, "To join private team , first leave your current team."},
        {{{"Member", "100"}}, "This Team is Full!"},
    };
    for (const auto& [change, message] : changes) {
        addTeam({"Cleo"});
        changeTo("Cleo");
        // The change comes after the question has been asked, so Yes must look at the team once
        // more before it gives up the old one. Otherwise Anna would end up without a team.
        cloud().writeRecord(Kind::Team, "Cleo", change);
        settle();
        press("Yes");
        EXPECT_TRUE(sees(message)) << message;
        EXPECT_EQ(storedUser("Anna", "TeamID"), "Bert");
    }
}

TEST_F(Joining, AChangeWhoseJoinIsLostSaysSo) {
    addTeam({"Bert", "Anna"});
    addTeam({"Cleo"});
    changeTo("Cleo");
    // Leaving gets through and joining does not, so Anna is in no team. That is why the second
    // Join, with the cloud answering again, needs no Yes.
    host->lost = {"LBSubmitTeam", "LBSubmitScore"};
    press("Yes", 11);
    EXPECT_TRUE(sees("You have left your team, but could not join this one.") && sees(noInternet));
    host->lost.clear();
    pass(2);
    stage().backKey();
    pass(2);
    press("Join");
    EXPECT_TRUE(hubIsInFront());
    EXPECT_EQ(storedUser("Anna", "TeamID"), "Cleo");
}

// The team lists Anna already when she opens the hub. Her own record follows at once, or when the hub has given it up.
TEST_F(Joining, ASlowJoinEndsAsAJoinOrAsNone) {
    for (const bool inTime : {true, false}) {
        addPlayer("Anna");
        addTeam({"Bert"});
        host->lost = {"LBSubmitScore"};
        pressJoin("Bert");
        pass(10);
        host->lost.clear();
        openHub();
        if (!inTime) pass(5);
        // Sends the lost write of Anna's record again. In time, it completes the join. Too late,
        // the hub has already struck her from Bert's list, and her record, which now names a team
        // without her, must go back to "0".
        EXPECT_TRUE(as("Anna", {lastCall("LBSubmitScore")}));
        pass(5);
        if (!inTime) openHub();
        pass(5);
        EXPECT_EQ(getTeamMember(cloud().record(Kind::Team, "Bert")), inTime ? (Texts{"Anna", "Bert"}) : Texts{"Bert"});
        EXPECT_EQ(storedUser("Anna", "TeamID"), inTime ? "Bert" : "0");
        cloud().removeTeam("Bert");
    }
}

}  // namespace
