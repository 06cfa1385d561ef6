/*
 * Checks the lists of best players and teams: their order, their limit of a hundred rows, and how
 * they cope with odd or missing values. Most of the tests fill the cloud first and read the rows
 * as joined texts. The last two walk through nearly all the windows with damaged records, where
 * getting to the end is already part of the result.
 */
#include "teams/chat/fb_mail_box.h"
#include "teams/profile/fb_avtar.h"
#include "teams/rankings/ranking.h"
#include "tests/teams/team_test.h"

namespace {

class Rankings : public TeamTest {
protected:
    void back() {
        stage().backKey();
        pass(1.3f);
    }
    void tapFirstRow() {
        tap(*listIn(*Window::frontmost())->rows().front());
        pass(1);
    }
    // For a member of one team, who ranks another one first.
    void openEverything() {
        openHub();
        for (const auto* tab : {"Top Player", "Top Team"}) press(tab, 0.4f);
        tapFirstRow();
        // A failed ASSERT leaves only this helper, not the test that called it, so the test goes
        // on with its next line.
        ASSERT_TRUE(sees("Team Score:"));
        press("Join");
        openHub();
        press("Top Team", 0.4f);
        press("Search");
        write("Enter Name...", "tea");
        press("Search", 0.4f);
        back();
        if (sees("My Team")) {
            press("My Team", 0.4f);
            press("About");
        } else {
            press("Teams", 0.4f);
        }
        open<FB_MailBox>();
        open<FB_Avtar>();
    }
};

TEST_F(Rankings, TiesFallTheSameWayOnEveryDevice) {
    Texts order;
    for (const Ranked& one : exchangeSort({{"a", 9}, {"b", 1}, {"c", 9}, {"d", 12}})) order.push_back(one.id);
    // Equal values need not keep their order. d changes places with a, then c with b, then a with
    // b, which puts c before a. The result depends on the order of the input alone.
    EXPECT_EQ(order, (Texts{"d", "c", "a", "b"}));
}

TEST_F(Rankings, AloneThereIsOnlyThePlayer) {
    openHub();
    for (const auto* tab : {"Teams", "Top Team"}) {
        press(tab);
        EXPECT_EQ(rows(), Texts{});
    }
    press("Top Player");
    EXPECT_EQ(rows(), Texts{"Anna|Levels|23"});
}

TEST_F(Rankings, TheBestHundredAreListedFromTheTopAndAnewAfterAChange) {
    for (int i = 1; i <= 101; ++i) {
        addPlayerOfLevel(formatted("cook%d", i), i);
        // Only numbers 50 and 100 get "India" with a capital, so the country's list must hold two
        // teams and tell the spellings apart.
        addTeam({formatted("cook%d", i)}, {{"Country", i % 50 == 0 ? "India" : "india"}});
    }
    openHub();
    press("Top Team");
    ASSERT_EQ(rows().size(), 100U);
    // There are 101 teams for 100 rows, so cook1's drops out and cook2's comes last.
    EXPECT_EQ(rows().back(), "100|cook2's team|Members|1/100|Levels|2");
    EXPECT_NEAR(find(Window::frontmost(), "cook101's team")->worldPosition().y, 530, 3);
    press("India");
    EXPECT_EQ(rows(), (Texts{"cook100's team|Members|1/100|Levels|100", "cook50's team|Members|1/100|Levels|50"}));

    addTeam({"cook50", "cook99"});
    press("Top Player");
    EXPECT_EQ(rows().at(2), "cook99|cook50's team|Levels|99");
    press("cook99");
    EXPECT_EQ(rows(), (Texts{"cook99|Levels|99", "cook50|Leader|Levels|50"}));
    back();
    press("Top Team");
    // cook50's team now counts 50 + 99 = 149 and passes cook101's. The list must be sorted anew
    // when its tab is opened again.
    EXPECT_EQ(rows().front(), "cook50's team|Members|2/100|Levels|149");
}

TEST_F(Rankings, EachLevelStandsBesideItsOwnerWhateverTheRecordsHold) {
    const std::string longName(20'000, 'W');
    addPlayer("Bert", {{"ReachLevel", "2147483647"}, {"DisplayName", longName}, {"AvtarPic", "99"}});
    addPlayer("Cleo", {{"ReachLevel", "2147483647"}, {"AvtarFrame", "2147483647"}});
    addPlayer("Dora", {{"ReachLevel", "-5"}});
    addPlayer("../x", {{"ReachLevel", "abc"}});
    addPlayerOfLevel("Emil", 7);
    // Abel is put into the list without a user record or a place in the member count, so the team
    // shows 5 members but six rows.
    addTeam({"Bert", "Cleo", "Dora", "../x", "Emil"}, {{"Abel", "Abel"}, {"TeamName", longName}, {"TeamIcon", "-1"}});
    addTeam({"Anna"}, {{"TeamRequest", "Bert,,../x,Abel"}});
    cloud().putChatEntry("Anna", "1e99", {"../x", "Hello"});
    openEverything();

    openHub();
    press("Top Team");
    const std::string cut = "WWWWWWWWWWWWWWWWWWWW…";
    // Two members already have the largest int, so the sum stops at that value instead of
    // overflowing.
    EXPECT_EQ(rows().front(), cut + "|Members|5/100|Levels|2147483647");
    tapFirstRow();
    // Levels of -5 and "abc" count as 0, as does Abel's missing one, and he appears as "Player".
    EXPECT_EQ(rows(), (Texts{cut + "|Leader|Levels|2147483647", "Cleo|Levels|2147483647", "Emil|Levels|7",
                             "4|Player|Levels|0", "5|Dora|Levels|0", "6|../x|Levels|0"}));
}

TEST_F(Rankings, EveryWindowOpensWhicheverFieldIsMissing) {
    const auto without = [this](Records& records, const std::string& field) {
        SCOPED_TRACE(field);
        // Level 50 keeps Bert's team above Cleo's, which has 1 + 23 = 24. So the first row that
        // openEverything taps is a team Anna is not in.
        addPlayerOfLevel("Bert", 50);
        addTeam({"Bert"});
        addTeam({"Cleo", "Anna"});
        post("Cleo", "Cleo", heartRequest);
        // Fetches whole records again, because the round before erased a field from the local
        // ones.
        DataSave::LBSetBothListener();
        settle();
        // Without the jam, an update from the cloud could bring the erased field back while the
        // windows are being opened.
        host->setJammed(true);
        for (auto& [id, record] : records) record.erase(field);
        openEverything();
        host->setJammed(false);
        settle();
    };
    for (const auto* field : enum_TeamDetail) without(LBTeamDetailsNew, field);
    for (const auto* field : {"ID", "DisplayName", "Country", "ReachLevel", "TeamID", "AvtarPic", "AvtarFrame"}) {
        without(LBUserDetailsNew, field);
    }
}

}  // namespace
