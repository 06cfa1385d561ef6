/*
 * Follows a player out of a team and checks what becomes of those who stay. When a leader goes,
 * the best member inherits: the members' records move, a new team is written under the heir's id,
 * and the old one is removed last. Any of these steps can be lost, so a member who visits the hub
 * later finishes the work. The tests stop the process at various points, or show the game outdated
 * records, and check that nobody loses a team, is fetched back or is moved twice.
 */
#include "tests/teams/team_test.h"

namespace {

class Leaving : public TeamTest {
protected:
    void leave() {
        openHub();
        press("My Team");
        press("About");
        press("Leave");
        press("Yes");
    }
    // Long enough for what was cut short to be mended.
    void visitHub() {
        openHub();
        pass(5);
    }
    void showMembers() {
        openHub();
        press("My Team");
    }
    // The calls that were held back since the last time.
    void deliverLate() {
        // Calls the base class by name, past the host's own version that holds calls back. Calls
        // that were not held back are skipped, as they have arrived already.
        for (; delivered < host->calls.size(); ++delivered) {
            const Call& call = host->calls[delivered];
            if (host->lost.contains(call.method)) host->BackEnd::call("", call.method, "", call.arguments);
        }
    }
    // Its first member has left it, and nobody has handed it over.
    void addTeamWithoutLeader(const Texts& members) {
        // The team keeps the id of the member who left, while neither its list nor that member's
        // record connects the two any longer.
        addTeam(members);
        cloud().removeField(Kind::Team, members.front(), members.front());
        cloud().writeRecord(Kind::User, members.front(), {{"TeamID", "0"}});
    }
    bool exists(const std::string& team) { return !cloud().record(Kind::Team, team).empty(); }

    // Index of the first call that deliverLate has not looked at. It outlives a single call of
    // that method, so nothing is delivered twice. Clearing host->calls does not reset it.
    std::size_t delivered = 0;
};

TEST_F(Leaving, TheBestMemberTakesOverHoweverLateTheTeamsAreWritten) {
    addPlayerOfLevel("Abel", 12);
    addPlayerOfLevel("Bert", 30);
    addPlayerOfLevel("Cleo", 30);
    addTeam({"Anna", "Abel", "Bert", "Cleo"}, {{"TeamIcon", "7"}});
    post("Anna", "Abel", "Hello");
    host->lost = {"LBRemoveMemberFromTeam", "LBSubmitTeam", "LBRemoveTeam"};
    leave();
    // Each write is held back in turn. It must have been sent once, and the following one must
    // wait until it has arrived. If the old team went before the new one was stored, a break in
    // between would lose both.
    for (const auto& [awaited, next] :
         {std::pair("LBRemoveMemberFromTeam", "LBSubmitTeam"), {"LBSubmitTeam", "LBRemoveTeam"}}) {
        pass(2);
        EXPECT_EQ(host->count(awaited), 1);
        EXPECT_EQ(host->count(next), 0) << "too early";
        deliverLate();
    }
    pass(2);
    EXPECT_TRUE(waits());
    deliverLate();
    pass(1);

    EXPECT_TRUE(hubIsInFront() && sees("Create Team"));
    EXPECT_EQ(rows(), Texts{"Anna's team|Members|3/100"});
    EXPECT_FALSE(exists("Anna"));
    // The levels of those who stay: 12 + 30 + 30 = 72. Anna's own 23 is no longer in it.
    EXPECT_EQ(storedTeam("Bert", "TeamScore"), "72");
    EXPECT_EQ(storedTeam("Bert", "TeamIcon"), "7");
    EXPECT_EQ(cloud().usersInTeam("Bert"), (Texts{"Abel", "Bert", "Cleo"}));
    EXPECT_EQ(chatOf("Bert"),
              (Texts{"Abel: Hello", "Anna: Leader has left the team....", "Bert: has become the new leader...."}));
}

TEST_F(Leaving, AMemberBringsTheNumbersUpToDate) {
    addPlayerOfLevel("Bert", 10);
    addPlayerOfLevel("Cleo", 20);
    addPlayerOfLevel("Dora", 5);
    addTeam({"Bert", "Anna", "Cleo", "Dora"});
    leave();
    EXPECT_TRUE(hubIsInFront());
    // Three members remain, with 10 + 20 + 5 = 35 levels. No other field is sent, so the rest of
    // the record is left as it is.
    EXPECT_EQ(lastCall("LBUpdateTeam").pairs(), (Record{{"Member", "3"}, {"TeamScore", "35"}}));
}

TEST_F(Leaving, TheLastOneLeavesNoRecord) {
    addTeam({"Anna"});
    leave();
    EXPECT_TRUE(hubIsInFront() && sees("FB_TeamBadge500.png"));
    EXPECT_FALSE(exists("Anna"));
}

TEST_F(Leaving, WhoIsListedButElsewhereOrUnknownStaysOutOfTheNewTeam) {
    addPlayerOfLevel("Away", 90);
    // Away would be the best at level 90, but her own record names Cleo's team. Abel stands in the
    // list without a user record. That leaves Bert, who inherits even though his level is missing.
    addTeam({"Anna", "Away", "Bert"}, {{"Abel", "Has no record"}});
    addTeam({"Cleo", "Away"});
    cloud().removeField(Kind::Team, "Anna", "TeamDESC");
    cloud().removeField(Kind::User, "Bert", "ReachLevel");
    leave();
    EXPECT_EQ(getTeamMember(cloud().record(Kind::Team, "Bert")), Texts{"Bert"});
    EXPECT_EQ(storedUser("Away", "TeamID"), "Cleo");
    EXPECT_FALSE(exists("Anna"));
}

TEST_F(Leaving, TheOldTeamStaysWhenTheNewOneNeverComes) {
    addTeam({"Anna", "Bert"});
    host->lost = {"LBSubmitTeam"};
    leave();
    pass(10.5f);
    EXPECT_TRUE(sees(noInternet) && !sees("Leave"));
    // The old record may go only after the new one is known to exist. Anna herself is out all the
    // same.
    EXPECT_TRUE(exists("Anna"));
    stage().backKey();
    pass(2);
    EXPECT_TRUE(hubIsInFront() && sees("Create Team"));
}

TEST_F(Leaving, ASilentCloudLeavesThePlayerInTheTeamAndFreeToGoOn) {
    addTeam({"Bert", "Anna"});
    host->lost = {"LBUpdateUser", "LBRemoveMemberFromTeam"};
    leave();
    pass(10);
    EXPECT_TRUE(sees(noInternet));
    stage().backKey();
    pass(2);
    EXPECT_FALSE(waits());
    press("No", 1.5f);
    EXPECT_TRUE(sees("Leave") && !sees("Yes"));
}

TEST_F(Leaving, AMemberFinishesTheHandingOverWhereverItStopped) {
    addPlayerOfLevel("Cleo", 30);
    // The three places where it can stop: nobody has moved, the heir has, or Anna has followed
    // her. In the last two, Cleo's record names a team that does not exist yet.
    for (const Texts& moved : {Texts{}, {"Cleo"}, {"Cleo", "Anna"}}) {
        addTeamWithoutLeader({"Bert", "Anna", "Cleo"});
        post("Bert", "Cleo", "Hello");
        // Once one record points to the heir, the choice is made. Choosing again by level would
        // now give Anna, 99 against 30, and split the members between two teams.
        for (const auto& member : moved) cloud().writeRecord(Kind::User, member, {{"TeamID", "Cleo"}});
        // Since Cleo was chosen, Anna has risen above her.
        if (!moved.empty()) cloud().writeRecord(Kind::User, "Anna", {{"ReachLevel", "99"}});
        visitHub();
        EXPECT_FALSE(exists("Bert") || waits() || sees("Create Team"));
        EXPECT_EQ(cloud().usersInTeam("Cleo"), (Texts{"Anna", "Cleo"}));
        EXPECT_EQ(chatOf("Cleo"), (Texts{"Cleo: Hello", "Cleo: has become the new leader...."}));
        cloud().removeTeam("Cleo");
    }
}

// Bert leaves, one of the others inherits, and Bert founds a new team, which gets his id again.
TEST_F(Leaving, AHandingOverThatIsOnlyHalfHeardIsLeftAlone) {
    for (const Texts& after : {Texts{"Anna", "Cleo"}, {"Cleo", "Anna"}}) {
        const std::string heir = after.front();
        addTeam({"Bert", "Anna", "Cleo"});
        settle();
        // Copies of what the game had heard at four moments: before the handing over, with both
        // teams present, after the old one went, and after Bert's new founding. Each is taken
        // after settle, when the game has caught up with the cloud.
        const Records users = LBUserDetailsNew, teams = LBTeamDetailsNew;
        addTeamWithoutLeader({"Bert", "Anna", "Cleo"});
        addTeam(after);
        settle();
        const Records usersAfter = LBUserDetailsNew, bothTeams = LBTeamDetailsNew;
        cloud().removeTeam("Bert");
        settle();
        const Records teamsAfter = LBTeamDetailsNew;
        addTeam({"Bert"});
        settle();
        const Records usersAnew = LBUserDetailsNew, teamsAnew = LBTeamDetailsNew;
        Records usersHalfway = users;
        // Only the heir's move has been heard here, not that of the others.
        usersHalfway[heir] = usersAfter.at(heir);

        const std::pair<Records, Records> heard[] = {
            {users, bothTeams},         {users, teamsAfter}, {users, teamsAnew}, {usersHalfway, bothTeams},
            {usersHalfway, teamsAfter}, {usersAfter, teams}, {usersAnew, teams}, {usersAnew, bothTeams}};
        for (int number = 0; const auto& [ofUsers, ofTeams] : heard) {
            // Users from one moment are paired with teams from another, which can look like a
            // handing over that stopped. The cloud itself is complete, so any write during the
            // visit would damage a sound team.
            LBUserDetailsNew = ofUsers;
            LBTeamDetailsNew = ofTeams;
            host->calls.clear();
            visitHub();
            EXPECT_TRUE(std::ranges::none_of(host->calls, RecordWrites::isWrite)) << heir << ", " << number;
            ++number;
        }
        for (const char* const team : {"Anna", "Bert", "Cleo"}) cloud().removeTeam(team);
    }
}

TEST_F(Leaving, NothingIsMendedWhileTheRecordsCannotBeHeardAnew) {
    addTeamWithoutLeader({"Bert", "Anna"});
    settle();
    host->calls.clear();
    // Mending depends on fetching the records again first. With that call lost, the hub must give
    // up waiting and write nothing.
    host->lost = {"LBSetBothListner"};
    openHub();
    pass(13);
    EXPECT_TRUE(std::ranges::none_of(host->calls, RecordWrites::isWrite));
    EXPECT_FALSE(waits());
}

TEST_F(Leaving, WhoLeavesAHalfHeardTeamByHandTakesNoOtherDown) {
    addTeam({"Bert", "Anna", "Cleo"});
    showMembers();
    press("About");
    press("Leave");
    const Records users = LBUserDetailsNew;
    addTeamWithoutLeader({"Bert", "Anna", "Cleo"});
    addTeam({"Cleo", "Anna"});
    settle();
    // Put back after settle, which would otherwise replace it with the current records. Anna still
    // seems to be in Bert's team, although Cleo's has taken over.
    LBUserDetailsNew = users;
    press("Yes");
    EXPECT_TRUE(exists("Cleo") && !exists("Bert"));
}

// Cleo's way out of Dora's team was cut short, so both teams list her.
TEST_F(Leaving, AMemberWhoIsListedElsewhereTooHoldsNoHandingOverUp) {
    addTeam({"Dora", "Cleo"});
    addTeam({"Anna", "Bert", "Cleo"});
    leave();
    EXPECT_FALSE(exists("Anna"));
    EXPECT_EQ(cloud().usersInTeam("Bert"), (Texts{"Bert", "Cleo"}));
}

TEST_F(Leaving, ATeamThatStillBearsTheNewLeadersIdIsHandedOverFirst) {
    // Bert is to inherit Anna's team under his own id, but his former team, where Dora remains,
    // still uses it. Dora has to take that one over first, or its record would be overwritten.
    addTeamWithoutLeader({"Bert", "Dora"});
    addTeam({"Anna", "Bert"});
    leave();
    EXPECT_EQ(getTeamMember(cloud().record(Kind::Team, "Bert")), Texts{"Bert"});
    EXPECT_EQ(storedTeam("Bert", "TeamName"), "Anna's team");
    EXPECT_EQ(storedTeam("Dora", "TeamName"), "Bert's team");
}

TEST_F(Leaving, AListThatStillHasThePlayerDoesNotCostThemTheirTeam) {
    addTeam({"Bert", "Anna"});
    addTeam({"Cleo", "Anna"});
    visitHub();
    // Where list and record disagree, the player's own record decides: Anna is struck from Bert's
    // list and stays with Cleo.
    EXPECT_EQ(getTeamMember(cloud().record(Kind::Team, "Bert")), Texts{"Bert"});
    EXPECT_EQ(storedUser("Anna", "TeamID"), "Cleo");
    EXPECT_EQ(chatOf("Cleo"), Texts{});
}

TEST_F(Leaving, ALateHandingOverFetchesNobodyBack) {
    addTeam({"Anna", "Bert"});
    host->lost = {"LBSubmitTeam"};
    leave();
    cloud().removeTeam("Anna");
    addTeam({"Cleo", "Bert"});
    // The held-back calls of the handing over turn up after Bert has joined Cleo. The cloud has to
    // turn them down, or they would pull him out of his new team.
    EXPECT_FALSE(as("Anna", {lastCall("LBUpdateUser"), lastCall("LBSubmitTeam")}));
}

TEST_F(Leaving, ThePlayerLeavesTheTeamThatTheyAreInNow) {
    addTeam({"Bert", "Anna", "Cleo"});
    showMembers();
    press("About");
    cloud().removeTeam("Bert");
    addTeam({"Cleo", "Anna"});
    // The window was opened for Bert's team, but Anna has moved to Cleo's since. Leaving must
    // apply to the team she is in now.
    press("Leave");
    press("Yes");
    EXPECT_TRUE(hubIsInFront() && sees("Create Team"));
    EXPECT_EQ(getTeamMember(cloud().record(Kind::Team, "Cleo")), Texts{"Cleo"});
}

TEST_F(Leaving, WhoLeavesHalfwayThroughAHandingOverStaysOut) {
    addTeam({"Bert", "Anna", "Cleo"});
    showMembers();
    press("About");
    addTeamWithoutLeader({"Bert", "Anna", "Cleo"});
    // Anna's record already points to the heir's team, which is not there yet. Finishing the
    // handing over must not put her on its list after she has left.
    cloud().writeRecord(Kind::User, "Anna", {{"TeamID", "Cleo"}});
    press("Leave");
    press("Yes", 5);
    EXPECT_TRUE(hubIsInFront() && sees("Create Team"));
    EXPECT_FALSE(exists("Bert") || exists("Anna"));
    EXPECT_EQ(getTeamMember(cloud().record(Kind::Team, "Cleo")), Texts{"Cleo"});
}

TEST_F(Leaving, TheLeaderOfAFullTeamMakesRoom) {
    addPlayerOfLevel("Mona", 20);
    Texts members = crowd("Anna", 99);
    members.push_back("Mona");
    addTeam(members);
    showMembers();
    EXPECT_EQ(rows().front(), "Anna|Leader|Levels|23");
    pressOnRow("Mona", "Remove");
    EXPECT_EQ(lastCall("LBUpdateTeam").pairs(), (Record{{"Member", "99"}}));
    EXPECT_EQ(storedUser("Mona", "TeamID"), "0");
    EXPECT_TRUE(sees("99/100") && !sees("Mona"));
    press("Chat", 1.5f);
    EXPECT_EQ(rows(), Texts{"Mona left the team"});
}

TEST_F(Leaving, WhoHasGoneAlreadyIsNotRemovedFromTheirNewTeam) {
    addTeam({"Anna", "Mona"});
    addTeam({"Bert", "Mona"});
    showMembers();
    pressOnRow("Mona", "Remove");
    EXPECT_TRUE(sees("Please refresh data,Member has already left!"));
    // The outdated row still offers Remove. Resetting Mona's record to "0" would throw her out of
    // Bert's team.
    EXPECT_EQ(storedUser("Mona", "TeamID"), "Bert");
}

TEST_F(Leaving, AMemberRemovesNobodyAndSeesAtOnceWhenTheyAreRemoved) {
    addTeam({"Bert", "Anna", "Cleo"});
    showMembers();
    EXPECT_EQ(rows(), (Texts{"Anna|Levels|23", "Bert|Leader|Levels|1", "Cleo|Levels|1"}));
    cloud().writeRecord(Kind::User, "Anna", {{"TeamID", "0"}});
    settle();
    EXPECT_TRUE(sees("Create Team") && !sees("My Team"));
}

}  // namespace
