/*
 * Takes a player through a month's tournament on the map: the row appears, Start joins a league,
 * wins add points, and after the end a prize or thanks settles the record. The clock is set by
 * hand with on(month, day), and Line can jam, lose calls or report no connection, so a test can
 * pick the moment at which the cloud falls silent. relaunchAt() clears what memory holds of the
 * contest, so what shows afterwards has to come from the saved state and the cloud.
 */
#include "foundation/progress/timers.h"
#include "results/level_complete.h"
#include "tests/cloud/cloud_test.h"
#include "tests/game/event_map.h"
#include "tests/tournament/contest.h"
#include "tournament/milestones.h"
#include "tournament/standing.h"

namespace {

constexpr auto finished = "Tournament is finished try again next time.";
constexpr auto cross = "NWRateClose.png";

// The desktop's cloud behind a line that can be spoilt, and a connection that can be cut.
class Line : public TestHost {
public:
    using TestHost::TestHost;

    bool connected = true;

    std::optional<bool> call(const std::string& classPath, const std::string& method, const std::string& signature,
                             const Arguments& arguments) override {
        // Answers this one question here; everything else, lost and jammed calls included, is left
        // to TestHost.
        if (method == "isInternetConnected") return connected;
        return TestHost::call(classPath, method, signature, arguments);
    }
};

class TournamentMap : public EventMap {
protected:
    explicit TournamentMap(Size screen = {1136, 640}) : EventMap(screen) {
        now = on(1, 1);
        auto made = std::make_unique<Line>(BackEnd::Setup{.player = "Anna"});
        line = made.get();
        connectHost(std::move(made));
    }

    void signIn() {
        demoClass::signIn();
        pass(6);  // the first sync
    }
    void addPlayer(const std::string& id, Record fields) {
        // merge() leaves fields that are already there alone, so a caller's own ID or DisplayName
        // wins.
        fields.merge(Record{{"ID", id}, {"DisplayName", id}});
        line->file().writeRecord(CloudFile::Kind::User, id, fields);
    }
    void addRivals(int count, int league, int group, int score) {
        // The number runs on over calls, so a later group doesn't overwrite the cooks of an
        // earlier one.
        for (int i = 0; i < count; ++i) addPlayer(formatted("Cook%d", ++rivals), contestant(league, group, score));
    }
    void arriveIn(int league) {
        addPlayer("Anna", {{"LeagueReach", std::to_string(league)}});
        signIn();
        enter(5);
    }
    void joinIn(int league) {
        arriveIn(league);
        openRow(event::tournament);
        press("Start");
    }
    void relaunchAt(std::time_t moment) {
        now = moment;
        // A launch starts without these in memory; left standing, they could stand in for what the
        // cloud holds.
        forgetRecords();
        WhichTournamentStarted = 0;
        enter(5);
    }
    void win(int points) {
        UserTRMScoreCount = points;
        LevelComplete::LevelValues(10);
    }
    std::string stored(const std::string& field) {
        return fieldOf(line->file().record(CloudFile::Kind::User, "Anna"), field);
    }
    static bool seeRow() { return seePicture(GetEventIconImage(event::tournament)); }

    Line* line;
    int rivals = 0;
};

TEST_F(TournamentMap, TheRowIsThereFromTheFirstToTheTwentieth) {
    enter(4);
    signIn();
    enter(4);
    EXPECT_FALSE(seeRow());
    EXPECT_EQ(stored("LeagueReach"), "0");

    // The row comes up though the league isn't stored yet, and opening it then asks for a sync.
    // Once the jam ends, LeagueReach goes from 0 to 1.
    line->setJammed(true);
    relaunchAt(on(1, 1));
    openRow(event::tournament);
    EXPECT_TRUE(seeText("Please sync your Leaderboard progress properly!"));
    dropWindows();
    line->setJammed(false);
    pass(0.2f);
    EXPECT_EQ(stored("LeagueReach"), "1");

    line->connected = false;
    openRow(event::tournament);
    EXPECT_TRUE(seeText("Please Check Your Internet Connection And Try Again..!"));
    dropWindows();
    line->connected = true;

    // The end is on(1, 20). A day before it, 86,400 seconds read 1d 0h; one second later 86,399
    // are under a day, and the text changes to hours and minutes, 23:59.
    for (const auto& [moment, shown] :
         {std::pair{on(1, 1, 10, 1), "18d 23h"}, {on(1, 19), "1d 0h"}, {on(1, 19) + 1, "23:59"}}) {
        now = moment;
        pass(0.3f);
        EXPECT_TRUE(seeText(shown)) << shown;
    }
    now = on(1, 20);
    openRow(event::tournament);
    EXPECT_TRUE(seeText(finished));
    // Anna never pressed Start in January, so there is no result to show and the row is gone.
    relaunchAt(on(1, 21));
    EXPECT_FALSE(seeRow());

    relaunchAt(on(2, 1));
    isSignIn = false;
    openRow(event::tournament);
    EXPECT_TRUE(seeText("Please sign in to participate in tournament."));
    enter(5);
    EXPECT_FALSE(seeRow());
}

TEST_F(TournamentMap, AFirstSignInOnTheMapBringsTheRow) {
    enter(5);
    EXPECT_FALSE(seeRow());
    signIn();
    dropWindows();
    openRow(event::tournament);
    EXPECT_EQ(front(), popup::tournamentStart);
}

TEST_F(TournamentMap, AfterTheTwentiethTheRowComesWithTheRecordsResult) {
    now = on(1, 25);
    signIn();
    // A contest that was played but not settled: this is what brings the row after the twentieth.
    addPlayer("Anna", contestant(1, 1, 5));
    addPlayer("Anna", {{"LeagueMonth", "202401"}});
    enter(5);
    openRow(event::tournament);
    EXPECT_EQ(front(), popup::champion);
}

TEST_F(TournamentMap, TheTutorialLeadsToStart) {
    arriveIn(1);
    settings().setBool("HubHintSeen_Event2", false);
    enterWithTutorial(5);
    EXPECT_EQ(followTutorial(), (std::vector{2029, 2011, 2036}));
    EXPECT_EQ(stored("LeagueRunning"), "1");
}

TEST_F(TournamentMap, StartJoinsOnceAndWinsCountBeforeAnyEcho) {
    addRivals(10, 2, 1, 1);
    addRivals(10, 2, 2, 1);
    // Groups 1 and 2 are full with ten, and 3 has room, so Start must pick group 3.
    addRivals(4, 2, 3, 10);
    // Scores from before: joining writes zeros over them, or the sum below would be 912 instead of
    // 12.
    addPlayer("Anna", {{"League2Score", "900"}, {"League5Score", "900"}});
    arriveIn(2);
    openRow(event::tournament);
    EXPECT_TRUE(seeText("Serve dishes to win The Tournament and earn prizes!"));
    line->setJammed(true);
    line->calls.clear();
    press("Start", 0.05f);
    press("Start");
    ASSERT_EQ(line->count("LBUpdateUser"), 1);
    EXPECT_EQ(std::get<Texts>(std::ranges::find(line->calls, "LBUpdateUser", &Call::method)->arguments[2]),
              (Texts{"3", "2", "2", "0", "0", "0", "0", "0", "202401"}));

    win(7);
    win(5);
    enter(5);
    openRow(event::tournament);
    EXPECT_EQ(front(), popup::tournamentTable);
    EXPECT_TRUE(find(Window::frontmost(), "12"));
    line->setJammed(false);
    pass(0.2f);
    EXPECT_EQ(stored("League2Score"), "12");

    // 12 and 1 make 13. The 50 come at the end of the contest and no longer count.
    relaunchAt(on(1, 19));
    win(1);
    now = on(1, 20);
    win(50);
    pass(0.2f);
    EXPECT_EQ(stored("League2Score"), "13");
}

TEST_F(TournamentMap, StartAfterTheEndJoinsNothing) {
    arriveIn(1);
    openRow(event::tournament);
    now = on(1, 20);
    line->calls.clear();
    // The window was opened in time, so Start has to look at the clock again by itself.
    press("Start");
    EXPECT_TRUE(seeText(finished));
    EXPECT_EQ(line->count("LBUpdateUser"), 0);

    now = on(2, 2);
    enter(5);
    openRow(event::tournament);
    press("Start");
    openRow(event::tournament);
    EXPECT_EQ(front(), popup::tournamentTable);
    EXPECT_FALSE(seeText("Finish"));
    press(cross);
    EXPECT_EQ(front(), 0);
}

class TournamentPrize : public TournamentMap, public testing::WithParamInterface<std::time_t> {};
INSTANTIATE_TEST_SUITE_P(LateOrNextMonth, TournamentPrize, testing::Values(on(1, 25), on(2, 3)));

TEST_P(TournamentPrize, WaitsForCollectAndComesOnce) {
    joinIn(1);
    std::vector<int> expected = belongings();
    // Six boosters, one of each; belongings() keeps 5000 at 2, so 5002 is at 4.
    for (const int booster : {5002, 5003, 5000, 5009, 5006, 5005}) ++expected[static_cast<std::size_t>(booster - 4998)];
    // Seen but not collected, the prize has to come back at the next launch.
    for (int launch = 0; launch < 2; ++launch) {
        relaunchAt(GetParam());
        setEventActive(event::deliveryBox, false);
        openRow(event::tournament);
        ASSERT_EQ(front(), popup::champion);
    }
    // The record's update gets lost, so the settling has to be made up for at the next launch,
    // without a second prize.
    line->lost = {"LBUpdateUser"};
    press("Collect", 0.4f);
    press("Collect", 3);
    EXPECT_EQ(front(), 0);
    EXPECT_EQ(belongings(), expected);
    EXPECT_EQ(timeLeft(unlimitedHeartsSlot, 1800), 1800);

    line->lost.clear();
    relaunchAt(GetParam());
    EXPECT_EQ(stored("LeagueRunning"), "0");
    ASSERT_EQ(seeRow(), GetParam() == on(2, 3));
    if (!seeRow()) return;
    openRow(event::tournament);
    EXPECT_EQ(front(), popup::tournamentStart);
}

TEST_F(TournamentMap, TheTableLeadsToThePrizeWhenTimeRunsOut) {
    addRivals(2, 3, 1, 50);
    joinIn(3);
    openRow(event::tournament);
    press("TRMLB_PanelGiftbox0.png", 1);
    EXPECT_TRUE(seeText("30m"));
    for (const auto& [button, rule] : {std::pair{"TRMStartPopup_Info.png", "Top 6 players get prize!"},
                                       {"TRMLeagueListInfoBTN.png", "Move up to higher leagues!"}}) {
        press(button);
        EXPECT_TRUE(seeText(rule));
        press("OK");
    }
    now = on(1, 20);
    pass(0.3f);
    EXPECT_TRUE(seeText("Finish"));
    EXPECT_TRUE(seeText("Make combos to improve your score!"));
    press(cross);
    ASSERT_EQ(front(), popup::champion);
    // The record stays in its league until Collect; closing the table by itself settles nothing.
    EXPECT_EQ(stored("LeagueRunning"), "3");
    press("Collect");
    EXPECT_EQ(stored("LeagueReach"), "2");  // the last of three
}

TEST_F(TournamentMap, TheSeventhGetsThanksAndIsSettledAtTheClose) {
    // Six rivals with 50 against 0 put Anna seventh, one place below the last prize.
    addRivals(6, 3, 1, 50);
    joinIn(3);
    relaunchAt(on(1, 25));
    const std::vector<int> before = belongings();
    EXPECT_TRUE(find(seePicture(GetEventIconImage(event::tournament)), "7"));
    openRow(event::tournament);
    EXPECT_TRUE(seeText("Thanks for playing! Try again next time"));
    press(cross);
    EXPECT_EQ(front(), 0);
    EXPECT_EQ(belongings(), before);
    EXPECT_EQ(stored("LeagueRunning"), "0");
}

TEST_F(TournamentMap, TheFirstLeaguesBoxesOpenInOrder) {
    joinIn(1);
    win(600);
    enter(5);
    const auto isMarked = [] {
        return find(seePicture(GetEventIconImage(event::tournament)), "AllEventListScroll_Exclamation.png") != nullptr;
    };
    EXPECT_TRUE(isMarked());
    openRow(event::tournament);
    const int customers = getBooster(5006), noBurn = getBooster(5002);
    // `each` is the total gained so far. Boxes 3 and 2 stay shut until 1 is open; 1 gives one of
    // each booster, 2 gives two more, and 600 points do not reach box 3.
    for (const auto& [box, each] : {std::pair{3, 0}, {2, 0}, {1, 1}, {2, 3}, {3, 3}}) {
        press(formatted("TRMLB_CustTargetGiftbox%d.png", box), 3);
        EXPECT_EQ(getBooster(5006), customers + each) << box;
        EXPECT_EQ(getBooster(5002), noBurn + each) << box;
    }
    press(cross);
    EXPECT_FALSE(isMarked());

    // 600 + 1,400 = 2,000, past the 1,250 of the third box, while the two opened ones stay opened
    // after the relaunch.
    win(1400);
    relaunchAt(now);
    openRow(event::tournament);
    EXPECT_TRUE(seeText("2000/1250"));
    EXPECT_EQ(openedMilestoneBoxes(), 2);
    EXPECT_FALSE(seePicture("TRMLB_CustTargetGiftbox2.png"));
}

}  // namespace
