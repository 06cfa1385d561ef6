/*
 * Plays the monthly tournament from joining to payout against a test cloud, with lost writes,
 * restarts, other devices and clocks that jump. Anna's record is put on the cloud before she signs
 * in, and relaunch() starts over with only what the device has saved. Names in host->lost are
 * calls that get lost while they stand there, and settle() lets the remaining traffic finish.
 * Tests move the field `now` to reach another day and mostly call activateTournament() or
 * relaunch() next, so that the game takes notice. stored() reads the cloud's side, to be compared
 * with what the device believes.
 */
#include "tournament/standing.h"

#include "events/event_registry.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/timers.h"
#include "foundation/progress/trucks_progress.h"
#include "leveldata/trucks.h"
#include "tests/cloud/cloud_test.h"
#include "tests/tournament/contest.h"
#include "tournament/connect_tournament.h"
#include "tournament/group_table.h"
#include "tournament/milestones.h"

#include <limits>

namespace {

class Standing : public CloudTest {
protected:
    Standing() {
        setWallClock([this] { return now; });
        // Emptied before connecting, so that nothing an earlier test left here runs in this one.
        onUserRecords.clear();
        connectTournament();
        for (std::size_t i = 0; i < 5; ++i) setTruckStatus(TruckSequence[i], 1);
    }
    ~Standing() override { setWallClock({}); }

    // The record is written before the sign-in, so the first records to arrive already name the
    // league.
    void arriveIn(int league) {
        addPlayer("Anna", {{"LeagueReach", std::to_string(league)}});
        signInAndListen();
    }
    void joinIn(int league) {
        arriveIn(league);
        // A failed ASSERT leaves only this helper; the test that called it goes on.
        ASSERT_TRUE(joinTournament());
        settle();
    }
    // All that a launch forgets is gone; then the map is entered, and the records are asked for.
    void relaunch() {
        forgetRecords();
        WhichTournamentStarted = 0;
        activateTournament();
        // The answer arrives with settle(), not here. A test can therefore act in between, while
        // the device still has no records.
        DataSave::LBSetBothListener();
    }
    // Writes to the cloud directly, as another device would, and waits until the game has heard of
    // it.
    void changeOwnRecord(const Record& fields) {
        cloud().writeRecord(Kind::User, "Anna", fields);
        settle();
    }
    std::string stored(const std::string& field) { return storedUser("Anna", field); }

    std::time_t now = on(1, 1);
};

TEST(Leagues, TheBestFifthRisesAndTheLastFalls) {
    const struct {
        // A fifth of 10 is 2, so place 2 rises and place 3 stays; place 7 stays and place 8 falls.
        // League 5 has none above it and league 1 none below. A fifth of 3 or of 1 rounds down to
        // nobody, so even the first stays, while 5 members let one rise.
        int league, place, members, next;
    } cases[] = {{3, 2, 10, 4},  {3, 3, 10, 3}, {3, 5, 10, 3}, {3, 7, 10, 3}, {3, 8, 10, 2}, {5, 1, 10, 5},
                 {1, 10, 10, 1}, {3, 1, 3, 3},  {3, 1, 1, 3},  {3, 1, 5, 4},  {3, 2, 2, 2}};
    for (const auto& [league, place, members, next] : cases) {
        EXPECT_EQ(leagueAfter(league, place, members), next) << place << " of " << members << " in " << league;
    }
}

TEST_F(Standing, RunningEventsTakeThePlaceOfSomePrizes) {
    SaveTimeCommon(eventTimerSlot(event::signatureDish));
    setEventActive(event::signatureDish, true);
    setEventActive(event::deliveryBox, true);
    const std::vector<Gift> withTickets{{9, 1}, {20, 2}, {4, 1}, {10, 30}};
    int deliveries = 0;
    for (int draw = 0; draw < 400; ++draw) {
        const Prizes prizes = drawPrizes();
        // The second prize tells which kind of draw this was, and the first prize has to agree
        // with it: both change together or neither does.
        const bool delivery = prizes[1] == withTickets;
        deliveries += delivery;
        ASSERT_EQ(prizes[0][1], (delivery ? Gift{18, 3} : Gift{4, 1}));
        ASSERT_EQ(prizes[0][2], (Gift{13, 7}));
        ASSERT_TRUE((delivery || prizes[1][1] == Gift{14, 5}));
        ASSERT_EQ(prizes[2][0], (Gift{15, 4}));
    }
    // One draw in four is expected to be a delivery, 100 of 400. The standard deviation is about
    // 8.7, so a margin of 30 hardly ever fails by chance.
    EXPECT_NEAR(deliveries, 100, 30);
}

TEST_F(Standing, TheTableHoldsTheOwnGroupAndTrustsNoRecord) {
    addPlayer("a", contestant(2, 1, 5));
    addPlayer("b", contestant(2, 1, 5));
    addPlayer("c", contestant(2, 1, 7));
    addPlayer("otherGroup", contestant(2, 2, 9));
    addPlayer("otherLeague", contestant(3, 1, 9));
    addPlayer("noLeague", contestant(77, 1, 9));
    // A LeagueResult holds month, league, group and score. This one matches Anna's month, league
    // and group, so a player who has already settled still stands in the table, with 1 point.
    addPlayer("settled", {{"LeagueResult", "202401 2 1 1"}});
    // Each of these breaks one thing: another month, another league, no score, a number too many,
    // a negative score, no numbers at all. None may enter the table.
    for (const char* other : {"202312 2 1 9", "202401 3 1 9", "202401 2 1", "202401 2 1 9 9", "202401 2 1 -9", "many"})
        addPlayer(other, {{"LeagueResult", other}});
    joinIn(2);
    // Anna, a, b, c and settled make five.
    EXPECT_EQ(GetTRMGroupMember(1), 5);
    INCTRMScore(2, 8);
    Texts order;
    for (const Ranked& member : shortTRMMAP().members) order.push_back(member.id);
    EXPECT_EQ(order, (Texts{"Anna", "c", "b", "a", "settled"}));
    settle();

    // Too high a league, a negative one, a word and a number that does not fit an int all have to
    // count as no tournament and league 1.
    for (const char* nonsense : {"6", "-1", "many", "99999999999"}) {
        changeOwnRecord({{"LeagueRunning", nonsense}, {"LeagueReach", nonsense}, {"LeagueMonth", nonsense}});
        EXPECT_EQ(WhichTournamentStarted, 0) << nonsense;
        EXPECT_EQ(GetUserTRMReach(), 1) << nonsense;
        EXPECT_TRUE(canJoinTournament()) << nonsense;
    }
}

TEST_F(Standing, WhenAllGroupsAreFullOneTakesAnEleventh) {
    // Ten groups of ten: Cook0 to Cook9 are in group 1, Cook90 to Cook99 in group 10. Anna has no
    // points yet and the others have 1 each, so she ranks eleventh wherever she is put.
    for (int i = 0; i < 100; ++i) addPlayer("Cook" + std::to_string(i), contestant(1, i / 10 + 1, 1));
    joinIn(1);
    EXPECT_EQ(UserTRMRank(), 11);
}

TEST_F(Standing, PointsAddUpWhateverBecomesOfTheirEcho) {
    joinIn(2);
    // Both scores are added before either can come back from the cloud, and the second must not
    // overwrite the first: 7 + 5 = 12. The 100 points are for league 3, where Anna does not play,
    // and are dropped.
    host->setJammed(true);
    INCTRMScore(2, 7);
    INCTRMScore(2, 5);
    INCTRMScore(3, 100);
    host->setJammed(false);
    settle();
    EXPECT_EQ(stored("League2Score"), "12");

    // The 3 points are lost on the way but kept on the device. With the 1 added before the records
    // arrive, the cloud must end at 12 + 3 + 1 = 16.
    host->lost = {"LBUpdateUser"};
    INCTRMScore(2, 3);
    host->lost.clear();
    relaunch();
    EXPECT_EQ(WhichTournamentStarted, 2);
    INCTRMScore(2, 1);  // before the records are there
    settle();
    EXPECT_EQ(stored("League2Score"), "16");

    // Only 7 below the largest int, so adding 10 has to stop at the limit instead of overflowing.
    changeOwnRecord({{"League2Score", "2147483640"}});
    INCTRMScore(2, 10);
    settle();
    EXPECT_EQ(numberIn(stored("League2Score")), std::numeric_limits<int>::max());
    // With nothing left to send, activating again must not write.
    const long writes = host->count("LBUpdateUser");
    activateTournament();
    EXPECT_EQ(host->count("LBUpdateUser"), writes);
}

TEST_F(Standing, ALostJoinIsSentAgainWithItsPoints) {
    arriveIn(4);
    // Neither the join nor its 9 points reach the cloud. The device has to remember both and send
    // them once the records are there.
    host->lost = {"LBUpdateUser"};
    joinTournament();
    INCTRMScore(4, 9);
    host->lost.clear();
    relaunch();
    settle();
    EXPECT_EQ(stored("LeagueRunning"), "4");
    EXPECT_EQ(stored("League4Score"), "9");
}

TEST_F(Standing, ALostJoinIsDroppedWhenAnotherDeviceHasSettledItsMonth) {
    arriveIn(4);
    host->lost = {"LBUpdateUser"};
    joinTournament();
    host->lost.clear();
    now = on(2, 3);
    // The cloud now says that January is done, so the join still waiting on the device is void,
    // and the record shows no running tournament.
    changeOwnRecord({{"LeagueMonth", "202401"}});
    EXPECT_FALSE(IsTournamentCompleted());
    EXPECT_EQ(stored("LeagueRunning"), "0");

    // A lost join for February is another matter: January's settlement does not cover it, so it is
    // sent again.
    host->lost = {"LBUpdateUser"};
    joinTournament();
    host->lost.clear();
    relaunch();
    settle();
    EXPECT_EQ(stored("LeagueMonth"), "202402");
}

TEST_F(Standing, AnOlderGamesJoinDoesNotBringASettledMonthBack) {
    joinIn(2);
    now = on(2, 3);
    activateTournament();
    ASSERT_TRUE(completeTournament(shortTRMMAP()));
    settle();
    // contestant() names no LeagueMonth, as an older game would not. January is already settled,
    // so the join has to count for February, which the completion on the 25th confirms.
    changeOwnRecord(contestant(2, 1, 6));
    activateTournament();
    EXPECT_EQ(WhichTournamentStarted, 2);
    now = on(2, 25);
    EXPECT_TRUE(IsTournamentCompleted());
}

TEST_F(Standing, AResultWaitsIntoTheNextMonthAndIsSettledOnce) {
    // Together with Anna that makes five, so the first place is enough to rise from league 3 to 4.
    for (int i = 0; i < 4; ++i) addPlayer("Cook" + std::to_string(i), contestant(3, 1, 1));
    joinIn(3);
    INCTRMScore(3, 20);
    // One minute before ten on the 20th the tournament is still running and cannot be completed.
    now = on(1, 20, 9, 59);
    EXPECT_FALSE(completeTournament(shortTRMMAP()));

    now = on(2, 3);
    relaunch();
    EXPECT_FALSE(completeTournament(shortTRMMAP()));  // no table yet
    settle();
    // Points that come after the end do not count, and no new tournament can be joined while the
    // old result is unsettled.
    INCTRMScore(3, 5);
    EXPECT_EQ(GetTRMScore(3), 20);
    EXPECT_FALSE(joinTournament());

    const int before = getBooster(5002);
    const GroupTable table = shortTRMMAP();
    // The prize is given although the write is lost. The second call with the same table must be
    // refused, or it would be paid twice.
    host->lost = {"LBUpdateUser"};
    EXPECT_TRUE(completeTournament(table));
    EXPECT_FALSE(completeTournament(table));
    relaunch();
    settle();
    EXPECT_FALSE(IsTournamentCompleted());
    EXPECT_FALSE(joinTournament());  // or the old points would pass for new ones

    host->lost.clear();
    relaunch();
    settle();
    // One booster in all, after two calls and two relaunches; only the write was repeated.
    EXPECT_EQ(getBooster(5002), before + 1);
    EXPECT_EQ(stored("LeagueReach"), "4");
    EXPECT_EQ(stored("League3Score"), "0");
    EXPECT_TRUE(joinTournament());
    EXPECT_EQ(WhichTournamentStarted, 4);
    EXPECT_FALSE(IsTournamentCompleted());
}

TEST_F(Standing, ATournamentOfADistantMonthIsNoObstacle) {
    arriveIn(2);
    // Two years ahead, in January 2026. The 40 points are earned there and stored before the clock
    // returns to 2024.
    now = on(1, 5) + 2 * 366 * 24 * 3600;
    activateTournament();
    ASSERT_TRUE(joinTournament());
    INCTRMScore(2, 40);
    settle();
    now = on(1, 5);
    // The new join and its 3 points are lost too, so the cloud still shows the distant month until
    // the next relaunch. It must then hold 3, not 43 or 40.
    host->lost = {"LBUpdateUser"};
    relaunch();
    settle();
    EXPECT_TRUE(joinTournament());
    INCTRMScore(2, 3);
    host->lost.clear();
    relaunch();
    settle();
    EXPECT_EQ(stored("LeagueMonth"), "202401");
    EXPECT_EQ(stored("League2Score"), "3");

    // Nor does a clock that is behind cost anything.
    now = on(1, 5) - 366 * 24 * 3600;
    // A year back, the running tournament must neither end nor be dropped; in February it is
    // complete with its 3 points.
    activateTournament();
    EXPECT_FALSE(IsTournamentCompleted());
    now = on(2, 3);
    activateTournament();
    EXPECT_TRUE(IsTournamentCompleted());
    EXPECT_EQ(shortTRMMAP().members.front().score, 3);

    // Nor does it bring a paid tournament back whose settlement got lost.
    host->lost = {"LBUpdateUser"};
    ASSERT_TRUE(completeTournament(shortTRMMAP()));
    // The prize is paid but the cloud does not know it. Going back a year and forward again must
    // not offer the result a second time.
    now = on(1, 5) - 366 * 24 * 3600;
    activateTournament();
    now = on(2, 3);
    activateTournament();
    EXPECT_FALSE(IsTournamentCompleted());
}

TEST_F(Standing, TheNextMonthMayHaveBegunElsewhere) {
    arriveIn(2);
    now = on(1, 31, 20);
    Record joined = contestant(2, 1, 6);
    // Here it is still the evening of January 31, but the other device has joined for February. A
    // month ahead of the own clock has to be accepted.
    joined["LeagueMonth"] = "202402";
    changeOwnRecord(joined);
    EXPECT_EQ(WhichTournamentStarted, 2);
}

// The last of three comes back when the others have settled later tournaments too.
TEST_F(Standing, WhoComesBackAfterMonthsFindsTheirOldRivals) {
    addPlayer("older", {{"LeagueResult", "202401 2 1 7"}});
    arriveIn(2);
    for (int month = 1; month <= 6; ++month) {
        now = on(month, 3);
        activateTournament();
        ASSERT_TRUE(joinTournament());
        // The score is the month's number, so the results of the six months can be told apart: 1
        // point in January, 6 in June.
        INCTRMScore(2, month);
        settle();
        now = on(month, 25);
        ASSERT_TRUE(completeTournament(shortTRMMAP()));
        activateTournament();  // sends it again
        settle();
        // Puts Anna back into league 2, whatever the result did to her league, so that the next
        // round can be played there again.
        changeOwnRecord({{"LeagueReach", "2"}});
    }
    EXPECT_EQ(stored("LeagueResult"), "202406 2 1 6");

    Record late = contestant(2, 1, 0);
    late["LeagueMonth"] = "202401";
    // Bert has 0 points in January's group. He is third only if both older's 7 points and Anna's 1
    // are found, although her LeagueResult now speaks of June.
    addPlayer("Bert", late);
    settle();
    UserID = "Bert";
    activateTournament();
    EXPECT_TRUE(IsTournamentCompleted());
    EXPECT_EQ(UserTRMRank(), 3);
}

TEST_F(Standing, AResultBelongsToItsAccount) {
    joinIn(1);
    now = on(2, 3);
    // Bert has joined nothing, so Anna's finished tournament must not show for him. It has to be
    // there again when she returns.
    UserID = "Bert";
    activateTournament();
    EXPECT_FALSE(IsTournamentCompleted());
    EXPECT_GT(tournamentTimeLeft(), 0);
    UserID = "Anna";
    activateTournament();
    EXPECT_TRUE(IsTournamentCompleted());
}

TEST_F(Standing, WhatAnotherDeviceHasDoneCounts) {
    arriveIn(2);
    changeOwnRecord(contestant(2, 1, 40));
    EXPECT_EQ(WhichTournamentStarted, 2);

    // It has collected January's prize and joined the same group again.
    forgetRecords();
    now = on(2, 3);
    cloud().writeRecord(Kind::User, "Anna", contestant(2, 1, 6));
    relaunch();
    settle();
    EXPECT_FALSE(IsTournamentCompleted());
    EXPECT_EQ(stored("League2Score"), "6");

    now = on(2, 25);
    // The table is taken while the result is still open. Then another device settles it, and
    // completing with the old table must pay nothing.
    const GroupTable table = shortTRMMAP();
    EXPECT_TRUE(IsTournamentCompleted());
    changeOwnRecord({{"LeagueRunning", "0"}, {"LeagueGroup", "0"}});
    EXPECT_FALSE(completeTournament(table));
}

TEST_F(Standing, OnlyANewTournamentClosesTheMilestoneBoxes) {
    joinIn(1);
    INCTRMScore(1, 1250);
    // The boxes open in order: box 1 is refused while box 0 is closed, though the points would do.
    EXPECT_FALSE(openMilestoneBox(1));
    for (int box = 0; box < 3; ++box) {
        EXPECT_TRUE(isAnyMilestoneBoxReady());
        EXPECT_TRUE(openMilestoneBox(box));
        // The box is tried again before the records arrive, so the device itself has to know that
        // it is open.
        relaunch();
        EXPECT_FALSE(openMilestoneBox(box));
        settle();
    }
    EXPECT_FALSE(isAnyMilestoneBoxReady());

    now = on(2, 1);
    activateTournament();
    completeTournament(shortTRMMAP());
    settle();
    joinTournament();
    // The first box needs 125 points: 124 leave it closed, and 1 more opens it.
    INCTRMScore(1, 124);
    EXPECT_FALSE(isAnyMilestoneBoxReady());
    INCTRMScore(1, 1);
    EXPECT_TRUE(openMilestoneBox(0));
    settle();

    // Another device settles this one, and joins the next.
    now = on(3, 3);
    // 130 points are above the 125 of the first box, so it can be opened as soon as the new month
    // is known.
    Record joined = contestant(1, 1, 130);
    joined["LeagueMonth"] = "202403";
    changeOwnRecord(joined);
    EXPECT_TRUE(openMilestoneBox(0));
    relaunch();
    settle();
    EXPECT_FALSE(openMilestoneBox(0));
}

TEST_F(Standing, AnAppThatKeepsOnlyTheUsualFieldsIsNotAskedForTheBoxes) {
    joinIn(1);
    INCTRMScore(1, 600);
    EXPECT_TRUE(openMilestoneBox(0));
    settle();
    // Leaves the record as an app would that does not keep these two fields. Their absence must
    // not make the device write them again at each launch, nor forget the box that was opened.
    for (const char* field : {"LeagueBoxes", "LeagueMonth"}) cloud().removeField(Kind::User, "Anna", field);
    const long writes = host->count("LBUpdateUser");
    relaunch();
    settle();
    EXPECT_EQ(host->count("LBUpdateUser"), writes);
    EXPECT_EQ(openedMilestoneBoxes(), 1);
}

TEST_F(Standing, AnEarlySaveKnowsItsBoxes) {
    joinIn(1);
    INCTRMScore(1, 600);
    settle();
    // Takes the save back to an earlier form, with just a count of opened boxes. A count of 1
    // means that box 0 is open and box 1 is next.
    engine.settings.forget("TRMEntryBoxes_Anna");
    settings().setInt("TRM1GiftGetCount", 1);
    EXPECT_FALSE(openMilestoneBox(0));
    relaunch();
    settle();
    EXPECT_EQ(openedMilestoneBoxes(), 1);
    EXPECT_TRUE(openMilestoneBox(1));
}

}  // namespace
