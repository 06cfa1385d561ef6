/*
 * Plays one monthly tournament across launches on different days and devices, and checks what each
 * player is paid and what the cloud record holds afterwards. Rivals are written straight into the
 * cloud file. The player's own moves go through visit, which starts the game on a given folder and
 * date, clears the map and runs a lambda there. The folder is the device's memory, so using one
 * again continues that device and a new one begins empty. The tests set player before visit, which
 * passes it to the launch.
 */
#include "events/event_registry.h"
#include "foundation/app/host_bridge.h"
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/timers.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/upward.h"
#include "foundation/windows/window.h"
#include "tests/game/launches.h"
#include "tests/tournament/contest.h"
#include "tournament/group_table.h"
#include "tournament/milestones.h"
#include "tournament/standing.h"

namespace {

constexpr int league = 3;
constexpr int winnersBooster = 5006;
// Merged into a rival's record to place it in that month. The test of records without a month
// passes empty fields instead.
const Record january{{"LeagueMonth", "202401"}}, february{{"LeagueMonth", "202402"}};

// Anna cooks in the third league, on devices that she leaves alone for weeks.
class TournamentMonths : public Launches {
protected:
    TournamentMonths() { addPlayer("Anna", {{"LeagueReach", std::to_string(league)}}); }

    // A launch that goes to the map, signed in.
    void visit(const TemporaryFolder& device, std::time_t moment, const std::function<void()>& play) {
        // The moment has to be set before launch, because the game starts inside that call.
        launchTime = moment;
        const auto onTheMap = [&] {
            // A device that is still signed in from an earlier visit skips this, so a second visit
            // continues that session.
            if (!isAnyLogin()) {
                demoClass::signIn();
                watch(6);
            }
            for (std::size_t i = 0; i < 5; ++i) setTruckStatus(TruckSequence[i], 1);
            // Hints already marked as seen do not come up between the presses of a test. Both
            // loops include their last id.
            for (int id = event::signatureDish; id <= event::deliveryBox; ++id) markSeen(formatted("Event%d", id));
            for (int booster = 5000; booster <= 5009; ++booster) markSeen(formatted("Booster%d", booster));
            stage().show(upward().TruckMap(35));
            // Closing one window can uncover another, so this asks again until none is left and
            // play begins on the bare map.
            watch(1);
            while (Window* const window = Window::frontmost()) window->remove();
            play();
            watch(0.2f);
        };
        launch(device, onTheMap, player);
    }
    static void markSeen(const std::string& tutorial) { settings().setBool("HubHintSeen_" + tutorial, true); }

    static void openRow() { press(GetEventIconImage(event::tournament), 1.5f); }
    // The points are added directly and not cooked for. Start has to come first, because the
    // running tournament is read from a global after it.
    static void joinAndScore(int points) {
        openRow();
        press("Start", 1.5f);
        INCTRMScore(WhichTournamentStarted, points);
    }
    // The count is taken before the row opens, so a prize paid twice fails here just as one not
    // paid does.
    static void collectFirstPrize() {
        const int before = getBooster(winnersBooster);
        openRow();
        press("Collect", 3.5f);
        EXPECT_EQ(getBooster(winnersBooster), before + 1);
    }
    // In a group of five, so that the winner rises.
    void winJanuaryOn(const TemporaryFolder& device) {
        addRivals(4, 10, january);
        visit(device, on(1, 19, 18), [] { joinAndScore(50); });
    }

    void addPlayer(const std::string& id, Record fields) {
        fields.merge(Record{{"ID", id}, {"DisplayName", id}});
        CloudFile(file()).writeRecord(CloudFile::Kind::User, id, fields);
    }
    // The counter runs on between calls, so no rival overwrites another: after four cooks for
    // January, nine for February are Cook5 to Cook13.
    void addRivals(int count, int score, Record fields) {
        fields.merge(contestant(league, 1, score));
        for (int i = 0; i < count; ++i) addPlayer(formatted("Cook%d", ++rivals), fields);
    }
    // Reads the cloud file afresh, so it shows what a visit has sent up and not what the device
    // remembers.
    std::string stored(const std::string& field, const std::string& id = "Anna") const {
        return fieldOf(CloudFile(file()).record(CloudFile::Kind::User, id), field);
    }

    TemporaryFolder phone, tablet;
    std::string player = "Anna";  // of the next visit
    int rivals = 0;
};

// Nine rivals with 100 points stand above Bert's 1, so he is tenth. If January's five were counted
// too, with their 10 and 50 points, he would be fifteenth. Anna's win must outlast his joining:
// she collects it a day later and rises from league 3 to 4.
TEST_F(TournamentMonths, JanuaryAndFebruaryShareAGroupButNoTable) {
    winJanuaryOn(phone);
    addRivals(9, 100, february);
    addPlayer("Bert", {{"LeagueReach", std::to_string(league)}});
    player = "Bert";
    visit(tablet, on(2, 11), [] {
        joinAndScore(1);
        EXPECT_EQ(UserTRMRank(), 10);
    });
    EXPECT_EQ(stored("LeagueGroup", "Bert"), "1");

    player = "Anna";
    visit(phone, on(2, 12), collectFirstPrize);
    EXPECT_EQ(stored("LeagueReach"), "4");
}

TEST_F(TournamentMonths, WhoeverComesLaterSeesTheWholeJanuary) {
    constexpr int cooks = 10;
    // Place 1 is CookB and place 10 is CookK. Letters keep names in the order of places, where
    // numbers would sort Cook10 before Cook2.
    const auto nameOf = [](int place) { return formatted("Cook%c", 'A' + place); };
    for (int place = 1; place <= cooks; ++place) {
        // Place 1 gets 8 points and place 8 gets 1. Places 9 and 10 tie at nothing, and the test
        // expects them ranked in the order of their names.
        addPlayer(nameOf(place), contestant(league, 1, std::max(0, 9 - place)));  // the last two have no points
        addPlayer(nameOf(place), january);
    }
    std::map<int, int> inFebruary;  // by league
    // The order is mixed so that cooks who have already moved to another league come before ones
    // who have not. Each must still find ten members in January's table.
    for (const int place : {4, 9, 1, 7, 2, 10, 8, 5, 3, 6}) {
        SCOPED_TRACE(place);
        // Places 1 and 2 rise to league 4, places 8 to 10 fall to league 2, and the five between
        // stay in league 3.
        const int nextLeague = place <= 2 ? league + 1 : place >= 8 ? league - 1 : league;
        ++inFebruary[nextLeague];
        player = nameOf(place);
        // A new folder for each cook, so January's result can come from the cloud alone.
        visit(TemporaryFolder(), on(2, 2), [&] {
            EXPECT_EQ(shortTRMMAP().members.size(), cooks);
            EXPECT_EQ(UserTRMRank(), place);
            const int before = getBooster(winnersBooster);
            openRow();
            press(place <= prizePlaces ? "Collect" : "NWRateClose.png", 3.5f);
            EXPECT_EQ(getBooster(winnersBooster), before + (place == 1));
            joinAndScore(1);
            watch(0.2f);
            // February's table holds those of the same league who have joined so far. Place 4 is
            // the first in league 3 and finds itself alone; place 7 then makes two.
            EXPECT_EQ(std::ssize(shortTRMMAP().members), inFebruary[nextLeague]);
        });
        EXPECT_EQ(stored("LeagueRunning", player), std::to_string(nextLeague));
    }
}

// The tablet still remembers January's 50 points when the phone has been paid and has scored 70.
// It must show the running contest, with no prize to collect, and add its 5 to the 70. Building on
// its own 50 would store 55.
TEST_F(TournamentMonths, TheSecondDeviceNeitherPaysAgainNorWipesFebruary) {
    visit(phone, on(1, 19), [] { joinAndScore(50); });  // alone, so she meets the same league and group again
    visit(tablet, on(1, 19), [] { EXPECT_EQ(GetTRMScore(league), 50); });
    visit(phone, on(2, 2), [] {
        collectFirstPrize();
        joinAndScore(70);
    });
    visit(tablet, on(2, 3), [] {
        openRow();
        EXPECT_TRUE(seeText("Make combos to improve your score!"));
        INCTRMScore(WhichTournamentStarted, 5);
    });
    EXPECT_EQ(stored("League3Score"), "75");
}

// The phone takes the prize at noon on the twentieth. An hour later the tablet, where January was
// won, must offer neither the prize nor a new start. In February it joins league 4, so the rise
// made on the phone has reached it.
TEST_F(TournamentMonths, OnTheTwentiethTheDeviceWithTheLaterHourCannotJoinAgain) {
    winJanuaryOn(tablet);
    visit(phone, on(1, 19, 9), [] {});
    visit(phone, on(1, 20, 12), collectFirstPrize);
    visit(tablet, on(1, 20, 13), [] {
        openRow();
        EXPECT_TRUE(seeText("Tournament is finished try again next time."));
    });
    visit(tablet, on(2, 1), [] { joinAndScore(3); });
    EXPECT_EQ(stored("League4Score"), "3");
}

// The phone has never run before, so the prize comes from the cloud. January's 50 points must not
// be carried over: the new score is 3 and not 53.
TEST_F(TournamentMonths, ANewPhonePaysJanuaryAndBeginsFebruaryAtNothing) {
    winJanuaryOn(tablet);
    visit(phone, on(2, 5), [] {
        collectFirstPrize();
        joinAndScore(3);
    });
    visit(tablet, on(2, 6), [] { EXPECT_FALSE(IsTournamentCompleted()); });
    EXPECT_EQ(stored("League4Score"), "3");
}

// The record says 40 points and the device says 50. Adding 5 must give 55, so the device's own
// entry counts as long as its round, 7, is the current one.
TEST_F(TournamentMonths, AnEntryAndRecordsThatNameNoMonthGoByTheDevicesRounds) {
    addRivals(4, 10, {});
    addPlayer("Anna", contestant(league, 1, 40));
    launchTime = on(1, 10);
    launchToSplash(phone, [] {
        const std::pair<const char*, int> scoring[] = {{"TRMEntryState_Anna", 2}, {"TRMEntryLeague_Anna", league},
                                                       {"TRMEntryGroup_Anna", 1}, {"TRMEntryScore_Anna", 50},
                                                       {"TRMEntryRound_Anna", 7}, {"TRMRound", 7}};
        for (const auto& [key, value] : scoring) settings().setInt(key, value);
        // Ten days in seconds. Counted from January 10, the visit on the eleventh lies within them
        // and the one on February 3 beyond.
        SaveTimeCommon(eventTimerSlot(event::tournament), 10 * 24 * 3600);
    });
    visit(phone, on(1, 11), [] { INCTRMScore(WhichTournamentStarted, 5); });
    EXPECT_EQ(stored("League3Score"), "55");
    visit(phone, on(2, 3), [] {
        collectFirstPrize();
        joinAndScore(3);
    });
    EXPECT_EQ(stored("League4Score"), "3");
}

// Opened boxes belong to the account. Anna's box stays shut for her on the tablet, while Bert
// opens his own on the phone where she opened hers. Both 600 and 130 points are enough for box 0.
TEST_F(TournamentMonths, EachAccountOpensItsBoxesOnceOnWhateverDevice) {
    constexpr int boxBooster = 5002;
    for (const auto* cook : {"Anna", "Bert"}) addPlayer(cook, {{"LeagueReach", "1"}});
    visit(phone, on(1, 10), [] {
        joinAndScore(600);
        EXPECT_TRUE(openMilestoneBox(0));
    });
    visit(tablet, on(1, 11), [] { EXPECT_FALSE(openMilestoneBox(0)); });
    player = "Bert";
    visit(phone, on(1, 12), [] {
        joinAndScore(130);
        EXPECT_TRUE(openMilestoneBox(0));
    });
    player = "Anna";
    visit(tablet, on(2, 2), [] {
        const int before = getBooster(boxBooster);
        openRow();
        press("Collect", 3.5f);
        EXPECT_EQ(getBooster(boxBooster), before + 1) << "the winner's, and no box any more";
    });
}

}  // namespace
