/*
 * Checks that founding a team costs five diamonds, and that this price is taken once, given back
 * once or not taken at all. The tests fill in the hub's form, then get in the way of the cloud:
 * calls are lost, held back, or answered for another write. Afterwards they compare the player's
 * diamonds with the team record. A payment stays open until the team appears or the wait runs out,
 * and a visit to the hub or settleFounding can close it.
 */
#include "teams/membership/founding.h"
#include "cloud/record_callbacks.h"
#include "tests/teams/team_test.h"

namespace {

class Founding : public TeamTest {
protected:
    // GoogleTest builds a new fixture for each test, so each one starts with exactly the price of
    // one team.
    Founding() { setDiamonds(5); }

    static void setDiamonds(int diamonds) {
        // Goes through the counting functions: with 5 in hand and 4 wanted, it takes 5 away and
        // adds 4.
        DECDiamond(getDiamond());
        INCDiamond(diamonds);
    }
    void fillInTheForm() {
        openHub();
        write("Enter Name...", "Abc");
    }
};

TEST_F(Founding, FiveDiamondsAndThreeLettersMakeATeam) {
    openHub();
    write("Enter Name...", "Ab");
    press("Create");
    EXPECT_TRUE(sees("Team name must be at least 3 characters!"));
    EXPECT_EQ(getDiamond(), 5);

    // The field is found by the text it shows now, so this write goes on from "Ab" and makes
    // "Abc", the shortest name that is accepted.
    write("Ab", "c");
    write("Enter Description...", "Soup");
    press("FB_CT_LArrow.png");
    press("Change");
    press("FB_TeamBadge8.png");
    press("Ok");
    press("Change");
    // Badge 9 is picked but the chooser is closed without Ok, so the record must still hold 8.
    press("FB_TeamBadge9.png");
    press("FB_T_CloseButton.png", 1.5f);
    press("Create");
    EXPECT_EQ(getDiamond(), 0);
    EXPECT_EQ(cloud().record(Kind::Team, "Anna"), (Record{{"TeamID", "Anna"},
                                                          {"Leader", "Anna"},
                                                          {"TeamName", "Abc"},
                                                          {"Member", "1"},
                                                          {"Country", "India"},
                                                          {"TeamIcon", "8"},
                                                          {"TeamType", "Private"},
                                                          {"TeamScore", "23"},
                                                          {"RequiredLevel", "23"},
                                                          {"Help", "0"},
                                                          {"TeamDESC", "Soup"},
                                                          {"TeamRequest", "0"},
                                                          {"Anna", "Anna"}}));
    EXPECT_EQ(rows(), Texts{"Anna|Leader|Levels|23"});
    EXPECT_TRUE(sees("1/100") && sees("FB_TeamBadge8.png") && !sees("Create Team"));
}

TEST_F(Founding, NothingIsSentWithoutDiamondsConnectionOrRecord) {
    const std::pair<std::function<void()>, const char*> obstacles[] = {
        {[] { setDiamonds(4); }, "You do not have enough diamond to play"},
        {[this] { host->setOnline(false); }, noInternet},
        {[] { LBUserDetailsNew.clear(); }, "Sync Your Data Properly Or Open Leaderboard again"},
    };
    for (const auto& [setUp, message] : obstacles) {
        fillInTheForm();
        // The obstacle comes after the form, which needs an open hub. The balance is read after
        // the obstacle, because the first one lowers it to 4 by itself.
        setUp();
        const int before = getDiamond();
        press("Create");
        EXPECT_TRUE(sees(message)) << message;
        EXPECT_EQ(getDiamond(), before);
        host->setOnline(true);
        setDiamonds(5);
    }
    EXPECT_EQ(host->count("LBSubmitTeam"), 0);
}

TEST_F(Founding, TheDiamondsComeBackOnceWhenTheCloudFailsOrStaysSilent) {
    host->lost = {"LBSubmitTeam"};
    for (const bool saysSo : {true, false}) {
        fillInTheForm();
        press("Create");
        // A success that belongs to another write must not pass for the founding's: the window
        // still waits and the diamonds stay spent.
        callbacks::LBDataUpdateSuccessCB();  // of some other write
        stage().backKey();
        pass(2);
        EXPECT_TRUE(waits());
        EXPECT_EQ(getDiamond(), 0);

        if (saysSo) callbacks::LBDataUpdateFailCB();
        // A reported failure brings the diamonds back within half a second. Silence has to run
        // into the time limit, hence the longer wait.
        pass(saysSo ? 0.5f : 7.5f);
        EXPECT_TRUE(sees(noInternet) && sees("Abc") && !sees("FB_LB_RoundLoad0.png"));
        EXPECT_EQ(getDiamond(), 5);
        pass(11);
        settleFounding();
        EXPECT_EQ(getDiamond(), 5);
    }
}

TEST_F(Founding, ATeamThatComesAfterTheRefundCostsWhatIsLeft) {
    fillInTheForm();
    host->setJammed(true);
    press("Create", 11);
    // The wait has run out and the 5 diamonds are back. Spending 2 leaves 3, so the late team
    // takes 3 and the balance ends at 0, not at -2. The other 2 are not claimed later: the 5 added
    // below stay whole.
    DECDiamond(2);
    host->setJammed(false);
    stage().backKey();
    pass(2);
    EXPECT_TRUE(sees("1/100"));
    EXPECT_EQ(getDiamond(), 0);
    INCDiamond(5);
    openHub();
    EXPECT_EQ(getDiamond(), 5);
}

TEST_F(Founding, AnInheritedTeamCostsNothing) {
    host->lost = {"LBSubmitTeam"};
    for (const bool hasTheSameName : {false, true}) {
        fillInTheForm();
        press("Create", 11);
        // In this round the inherited team bears the very name that was asked for, so the name
        // alone cannot tell it from a late founding. What differs is that the hub has seen Anna in
        // Bert's team in between.
        if (hasTheSameName) {
            addTeam({"Bert", "Anna"}, {{"TeamName", "Abc"}});
            openHub();
            cloud().removeTeam("Bert");
        }
        addTeam({"Anna"}, {{"TeamName", hasTheSameName ? "Abc" : "Ab"}});
        openHub();
        EXPECT_EQ(getDiamond(), 5);
        cloud().removeTeam("Anna");
    }
}

TEST_F(Founding, OnlyTheAccountThatPaidSettlesIt) {
    fillInTheForm();
    host->lost = {"LBSubmitTeam"};
    press("Create");
    emptyScene();
    UserID = "Bert";
    settleFounding();
    EXPECT_EQ(getDiamond(), 0);
    UserID = "Anna";
    settleFounding();
    EXPECT_EQ(getDiamond(), 5);
}

TEST_F(Founding, APaymentThatNamesNoAccountIsSettledOnce) {
    for (const bool cameAbout : {false, true}) {
        if (cameAbout) addTeam({"Anna"});
        settings().setBool("IsTeamPaidFor", true);
        // Without a team the open payment is refunded, 5 + 5 = 10. In the second round the team
        // exists, so the balance stays at 10. The second visit must find nothing left to settle.
        openHub();
        openHub();
        EXPECT_EQ(getDiamond(), 10);
    }
}

TEST_F(Founding, TheTeamThatThePlayerLeftIsHandedOverFirst) {
    fillInTheForm();
    addTeam({"Anna", "Bert"});
    post("Anna", "Bert", "Hello");
    // Anna is out of the team, but its record still bears her id, which the new team needs too.
    // Bert must have taken the old one over before the founding writes there, or he and the chat
    // would end up in Anna's new team.
    cloud().writeRecord(Kind::User, "Anna", {{"TeamID", "0"}});
    cloud().removeField(Kind::Team, "Anna", "Anna");
    press("Create", 5);
    EXPECT_EQ(rows(), Texts{"Anna|Leader|Levels|23"});
    EXPECT_EQ(chatOf("Anna"), Texts{});
    EXPECT_EQ(storedUser("Bert", "TeamID"), "Bert");
    EXPECT_EQ(getDiamond(), 0);
}

TEST_F(Founding, ARecordThatNamesNoExistingTeamMeansNoTeam) {
    cloud().writeRecord(Kind::User, "Anna", {{"TeamID", "Gone"}});
    fillInTheForm();
    EXPECT_TRUE(sees("FB_TeamBadge500.png") && sees("Teams") && !sees("My Team"));
    press("Create");
    EXPECT_EQ(storedUser("Anna", "TeamID"), "Anna");
}

TEST_F(Founding, ATeamOfWhichThePlayersRecordDoesNotTellYetIsNotFoundedOver) {
    fillInTheForm();
    host->setJammed(true);
    addTeam({"Anna", "Bert"});
    // While the cloud is jammed, the team is put into the local list by hand. Anna's own record
    // still names no team, so the list alone has to stop the founding.
    LBTeamDetailsNew["Anna"] = cloud().record(Kind::Team, "Anna");
    press("Create");
    host->setJammed(false);
    pass(3);
    EXPECT_TRUE(sees("You are already member of another team please leave it Or Refresh Data Properly"));
    EXPECT_EQ(storedTeam("Anna", "TeamName"), "Anna's team");
    EXPECT_EQ(getDiamond(), 5);
}

TEST_F(Founding, AnotherTabEmptiesTheFormWithOneTapAfterTheEnterKey) {
    fillInTheForm();
    stopTyping();
    press("Top Team");
    press("Create Team");
    EXPECT_TRUE(sees("Enter Name..."));
}

}  // namespace
