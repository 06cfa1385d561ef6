/*
 * Plays sign-ins, changes of account, bad lines and returns from the background against a cloud in
 * memory, and checks that each account keeps its own progress, in the game and in the cloud.
 * SlowApp answers the game's calls: a write of one document lands at once, while reads and the
 * write of everything wait as pieces in `work`. The tests decide when these pieces run, in which
 * order, and which reads fail. Accounts connects the app and offers the steps the tests are made
 * of, such as signInAs, work and sync.
 */
#include "cloud/document_callbacks.h"
#include "cloud/pull_callbacks.h"
#include "cloud/sync_progress.h"
#include "engine/system.h"
#include "foundation/app/application.h"
#include "foundation/app/host_callbacks.h"
#include "foundation/app/startup.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/upward.h"
#include "leveldata/trucks.h"
#include "teams/fb_helper_static.h"
#include "tests/cloud/cloud_test.h"

#include <deque>

namespace {

using Numbers = DataSave::Numbers;

// An app that gets around to its work one piece at a time. A write replaces what its cloud had.
class SlowApp : public HostApp {
public:
    std::map<std::string, std::map<std::string, Numbers>> cloud;  // by account and document
    std::deque<std::function<void()>> work;
    int failing = 0;  // every so many reads fail
    bool isOnline = true;
    int questions = 0;  // whether it is

    std::optional<bool> call(const std::string&, const std::string& method, const std::string&,
                             const Arguments& arguments) override {
        const Call call{method, arguments};
        const std::string user = call.text(0), document = call.text(1);
        // Counts the question, then answers it. This has to come before the check below, since the
        // game asks it offline too.
        if (method == "isInternetConnected") return ++questions, isOnline;
        // Offline, a call is dropped and no callback tells of it. Pieces queued earlier still run,
        // but what they write comes through here as well and is lost.
        if (!isOnline) return false;
        if (method == "addDataToDocument") cloud[user][document] = numbersIn(call.pairs());
        // The pieces copy the names, because these locals are gone by the time a piece runs.
        if (method == "readDataFromDocument") work.push_back([=, this] { read(user, document); });
        if (method == "readDataFromAllDocument") work.push_back([=, this] { readAll(user); });
        if (method == "addDataToDocumentAll") work.push_back([=, this] { writeFrom(0, user); });
        return false;
    }

private:
    // With 1 every read fails, with 2 every second one, with 0 none. Reads are counted only while
    // `failing` is set, and the count goes on from test step to test step, so which read fails
    // first depends on those before.
    bool fails() { return failing > 0 && ++reads_ % failing == 0; }

    static Numbers numbersIn(const Record& pairs) {
        Numbers numbers;
        for (const auto& [key, value] : pairs) numbers[key] = numberIn(value);
        return numbers;
    }

    void write(const std::string& user, const std::string& document, const Texts& keys,
               const std::vector<int>& values) {
        call("", "addDataToDocument", "", {user, document, keys, values});
    }

    void read(const std::string& user, const std::string& document) {
        if (fails()) return callbacks::readDataFailCallback();
        // contains() looks without adding the document, which [] below would do with an empty one.
        if (!cloud[user].contains(document)) return callbacks::readDataFailNoDocCallback(document);
        Texts keys;
        std::vector<int> values;
        for (const auto& [key, value] : cloud[user][document]) {
            keys.push_back(key);
            values.push_back(value);
        }
        callbacks::readDataCallback(user, document, keys, values);
    }

    // The documents a full read covers: the belongings, and two for each truck that the game
    // counts as loaded at the moment the piece runs. User_Share_Info and InAppData are not among
    // them.
    static Texts unlockedDocuments() {
        Texts names{callbacks::getGlobalDocumentName()};
        for (int truck = 1; truck <= callbacks::getTotalTrucksNum(); ++truck) {
            if (!callbacks::checkTruckLoadedOnce(truck)) continue;
            names.push_back(callbacks::getTruckDocumentName(truck));
            names.push_back(callbacks::getTruckScoreDocumentName(truck));
        }
        return names;
    }

    void readAll(const std::string& user) {
        // A full read counts as one read, however many documents it brings.
        if (fails()) return callbacks::readDataFailCallback();
        // The three lists run in step: entry i of `keys` and `values` belongs to document i of
        // `found`. Unlike in read(), the values travel as text.
        Texts found;
        std::vector<Texts> keys, values;
        for (const auto& name : unlockedDocuments()) {
            if (!cloud[user].contains(name)) continue;
            found.push_back(name);
            keys.emplace_back();
            values.emplace_back();
            for (const auto& [key, value] : cloud[user][name]) {
                keys.back().push_back(key);
                values.back().push_back(std::to_string(value));
            }
        }
        if (found.empty()) return callbacks::readDataFailNoDocCallback(user);
        callbacks::readDataCallbackMAP(user, found, keys, values);
    }

    // One truck after the other; 0 stands for the belongings.
    void writeFrom(int truck, const std::string& user) {
        // Each piece writes one truck and queues the next, so a test can change the account in
        // between. The account stays the one first named, whereas the values are those the game
        // holds when the piece runs. Trucks that aren't loaded use up a piece too: with 3 trucks
        // there are 5 pieces, for 0 to 3 and for the report at the end.
        if (truck > callbacks::getTotalTrucksNum()) return callbacks::writeDataCallbackDone();
        if (truck == 0) {
            write(user, callbacks::getGlobalDocumentName(), callbacks::getGlobalKeyName(),
                  callbacks::getGlobalKeyValue());
        } else if (callbacks::checkTruckLoadedOnce(truck)) {
            write(user, callbacks::getTruckDocumentName(truck), callbacks::getKeyName(truck),
                  callbacks::getKeyValue(truck));
            write(user, callbacks::getTruckScoreDocumentName(truck), callbacks::getScoreKeyName(truck),
                  callbacks::getScoreKeyValue(truck));
        }
        work.push_back([=, this] { writeFrom(truck + 1, user); });
    }

    int reads_ = 0;
};

// Anna has just begun, and shares her phone with others who have come far on theirs.
class Accounts : public GameTest {
protected:
    Accounts() {
        auto made = std::make_unique<SlowApp>();
        // connectHost takes over the app, so this pointer is good only until the destructor
        // connects nothing in its place.
        app = made.get();
        connectHost(std::move(made));
        InitDefaultConfiguration();
        LoadCommonPlists();
    }
    ~Accounts() override { connectHost(nullptr); }

    // Keep the values in step with expectVeteran().
    void addVeteran(const std::string& account) {
        app->cloud[account] = {{"GlobalData", {{"GameCoin", 90000}, {"setTruckStatus_3", 1}, {"setTruckStatus_35", 1}}},
                               {"TruckDoc_35", {{"setReachLevel_35", 9}}},
                               {"Truck_35_ScoreDoc", {{"UDTruckScore_35_1_1", 640}}},
                               {"TruckDoc_3", {{"setReachLevel_3", 7}}},
                               {"User_Share_Info", {{"UDTopLevelNew", 16}}},
                               {"InAppData", {{"d250", 2}}}};
    }
    void expectVeteran(const std::string& account) {
        // A document or key that has gone missing reads as 0 here and so fails the comparison too.
        auto& documents = app->cloud[account];
        EXPECT_EQ(documents["GlobalData"]["GameCoin"], 90000);
        EXPECT_EQ(documents["TruckDoc_35"]["setReachLevel_35"], 9);
        EXPECT_EQ(documents["Truck_35_ScoreDoc"]["UDTruckScore_35_1_1"], 640);
        EXPECT_EQ(documents["TruckDoc_3"]["setReachLevel_3"], 7);
        EXPECT_EQ(documents["User_Share_Info"]["UDTopLevelNew"], 16);
        EXPECT_EQ(documents["InAppData"]["d250"], 2);
    }

    // As after a change in the phone's settings.
    void signInAs(const std::string& account) {
        callbacks::GetSignedInAccountName(account);
        callbacks::SignInSuccessfully();
        callbacks::FBUserDetails({"id", "name"}, {account, account});
        callbacks::LoadData();
        // What the game asks for now stays in app->work until a test runs it.
        pass(0.02f);
    }
    void work(int pieces = 1000, bool newestFirst = false) {
        for (; pieces > 0 && !app->work.empty(); --pieces) {
            // The piece is copied and taken out before it runs, because it may queue others, and
            // popping the newest afterwards would drop one of those. These count towards `pieces`
            // as well, so the loop ends even if the queue never does.
            const auto piece = newestFirst ? app->work.back() : app->work.front();
            newestFirst ? app->work.pop_back() : app->work.pop_front();
            piece();
            pass(0.02f);
        }
    }
    // To its end, though the player may have to try again.
    void sync() {
        for (int tries = 0; tries < 5; ++tries) {
            SyncProgress::open(emptyScene());
            // The game may ask for more once time has passed, so the sync has come to rest only
            // when the queue is still empty after that.
            do {
                work();
                pass(0.1f);
            } while (!app->work.empty());
            if (find(stage().scene(), "Data Sync Success!")) return;
        }
        ADD_FAILURE() << "no sync succeeds";
    }
    // In the middle of a sync, and another one begins at once.
    void changeTo(const std::string& account, int piecesBefore, bool newestFirst) {
        SyncProgress::open(emptyScene());
        work(piecesBefore);
        signInAs(account);
        SyncProgress::open(emptyScene());
        // With `newestFirst`, answers for the new account overtake those still due from the old
        // one. The win is then saved between the two, when progress could most easily end up in
        // the wrong account.
        work(2, newestFirst);
        DataSave::saveWonLevel(35);
        work(1000, newestFirst);
        sync();
    }

    SlowApp* app = nullptr;
};

TEST_F(Accounts, EachFindsItsOwnProgressWheneverTheAccountChanges) {
    signInAs("Anna");
    work();
    DataSave::saveProgress();
    int coins = getCoin();
    for (const int pieces : {0, 1, 20}) {
        for (const bool newestFirst : {false, true}) {
            // A fresh veteran for each round, from Bert0a to Bert20b, so that no round profits
            // from what an earlier one has read.
            const std::string veteran = "Bert" + std::to_string(pieces) + (newestFirst ? "b" : "a");
            SCOPED_TRACE(veteran);
            addVeteran(veteran);
            INCCoin(10);
            // Anna's total, which she must find again after each veteran's 90000.
            coins += 10;
            changeTo(veteran, pieces, newestFirst);
            EXPECT_EQ(getCoin(), 90000);
            EXPECT_EQ(getReachLevel(3), 7);
            expectVeteran(veteran);

            app->failing = pieces % 3 * 2;
            // Gives 0, 2 and 4 for 0, 1 and 20 pieces: no read fails, every second or every
            // fourth.
            changeTo("Anna", pieces, newestFirst);
            app->failing = 0;
            EXPECT_EQ(getCoin(), coins);
            EXPECT_EQ(getTruckStatus(3), 0);
            EXPECT_EQ(app->cloud["Anna"]["GlobalData"]["GameCoin"], coins);
            // Anna never had truck 3, so this document could only be the veteran's.
            EXPECT_FALSE(app->cloud["Anna"].contains("TruckDoc_3"));
            expectVeteran(veteran);
        }
    }
}

TEST_F(Accounts, TheGameStartsOverForAnotherAccountAndNothingOfTheFirstIsLost) {
    int menus = 0;
    upward().MainScreen = [&] {
        ++menus;
        return std::make_unique<Scene>();
    };
    signInAs("Anna");  // the app doesn't come to read her documents
    INCCoin(500);
    EXPECT_EQ(menus, 0);
    signInAs("Cleo");
    work();
    EXPECT_EQ(menus, 1);
    EXPECT_EQ(getCoin(), 50);
    FBHelperStatic::Logout();
    // No piece runs after this, so the 550, her first 50 and the 500 added, must come from what
    // the phone has kept.
    signInAs("Anna");
    EXPECT_EQ(menus, 1);
    EXPECT_EQ(getCoin(), 550);
}

TEST_F(Accounts, ANewcomerStillHasNothingAtTheNextLaunch) {
    connectLevelData();
    signInAs("Anna");
    signInAs("Cleo");
    // Lets LoadCommonPlists load once more, as in a new launch.
    LoadDefaultPlistOnce = false;
    LoadCommonPlists();
    EXPECT_EQ(getReachLevel(35), 1);
}

TEST_F(Accounts, ANewcomerIsInTheCloudAtOnceThoughTheFirstPlayersReadsHadFailed) {
    const auto win = [this] {
        // Set before each win, so that none depends on what the win before left in the flags.
        IsUpdateGDataBase = IsUpdateTDataBase = true;
        DataSave::saveWonLevel(35);
        work();
    };
    app->failing = 1;
    signInAs("Anna");
    // Ten wins on failing reads, against two for Cleo: what went wrong for Anna must not hold up
    // Cleo's first documents.
    for (int levels = 0; levels < 10; ++levels) win();
    app->failing = 0;
    signInAs("Cleo");
    for (int levels = 0; levels < 2; ++levels) win();
    EXPECT_TRUE(app->cloud["Cleo"].contains("GlobalData") && app->cloud["Cleo"].contains("TruckDoc_35"));
}

// A game that lies open for days, and a cloud that another device writes to in the meantime.
TEST_F(Accounts, WhoComesBackHearsFirstWhatAnotherDeviceDid) {
    connectCloud();
    signInAs("Anna");
    work();
    const std::function<void()> nothing = [] {};
    const std::function<void()> readAll = [this] { SyncProgress::open(emptyScene()); };
    const struct {
        const char* name;
        std::function<void()> before;
        bool isAnsweredAway;
    } cases[] = {{"in the launch of the first sign-in", nothing, false},
                 {"with the answer to an older read", DataSave::getGlobalData, true},
                 {"in the middle of a sync", readAll, true},
                 {"after a read that got lost", [this] { DataSave::getGlobalData(), app->work.clear(); }, false}};
    for (int diamonds = 100, level = 1; const auto& [name, before, isAnsweredAway] : cases) {
        SCOPED_TRACE(name);
        GameApplication game;
        before();
        game.applicationDidEnterBackground();
        if (isAnsweredAway) {
            // Run without work(), so that no time passes for the game in the background. The piece
            // may queue others at the back, which leaves the front in place to be popped.
            app->work.front()();
            app->work.pop_front();
        }
        auto& documents = app->cloud["Anna"];
        // The other device's doing, put straight into the cloud: 200 diamonds and level 2 in the
        // first case.
        documents["GlobalData"]["GameDiamond"] = diamonds += 100;
        documents["TruckDoc_35"]["setReachLevel_35"] = ++level;

        game.applicationWillEnterForeground();
        // Won before the cloud has answered. The checks below expect the cloud's number without
        // these 3, in the game and in the cloud.
        INCDiamond(3);
        setNumberOfStar(35, 1, 1);
        DataSave::saveWonLevel(35);
        work();
        EXPECT_EQ(getDiamond(), diamonds);
        EXPECT_EQ(getReachLevel(35), level);
        EXPECT_EQ(documents["GlobalData"]["GameDiamond"], diamonds);
        EXPECT_EQ(documents["TruckDoc_35"]["setReachLevel_35"], level);

        DECDiamond(50);
        DataSave::saveProgress();
        // Checked before work(), so this save must write at once and not wait for another read.
        // The first case goes from 200 to 150, and the next one starts at 250.
        EXPECT_EQ(documents["GlobalData"]["GameDiamond"], diamonds -= 50);
        work();
        EXPECT_FALSE(isDataSyncFirstTime);
    }
}

TEST_F(Accounts, WhatWasWonOnABadLineIsSavedAtTheNextSavePointOnAGoodOne) {
    connectCloud();
    signInAs("Anna");
    DataSave::saveWonLevel(2);
    work();
    const struct {
        const char* name;
        bool isOnline;
        int failing;
        bool isAnswered;
    } lines[] = {{"no connection", false, 0, true}, {"every read fails", true, 1, true}, {"silence", true, 0, false}};
    for (int level = 1; const auto& [name, isOnline, failing, isAnswered] : lines) {
        SCOPED_TRACE(name);
        GameApplication game;
        // The game leaves on a good line and returns on the bad one, so that it's the reads of its
        // return that go wrong.
        if (isOnline) game.applicationDidEnterBackground();
        app->isOnline = isOnline;
        app->failing = failing;
        if (isOnline) game.applicationWillEnterForeground();
        for (const int truck : {3, 35}) {
            setTruckStatus(truck, 1);
            setNumberOfStar(truck, level, 2);
            DataSave::saveWonLevel(truck);
        }
        settings().setInt("d250", level);
        DataSave::SaveInAppData();
        // Drops the reads unanswered: the game hears neither of success nor of failure.
        if (!isAnswered) app->work.clear();
        work();

        // Meanwhile the player's other device wins the next level of each, and of a truck that is played here later.
        auto& documents = app->cloud["Anna"];
        for (const int truck : {2, 3, 35})
            documents[truckDocumentName(truck)][formatted("Truck_%d_Level_%d", truck, level + 1)] = 3;
        app->isOnline = true;
        app->failing = 0;
        // Another truck than those won above, so the save has to remember 3 and 35 by itself.
        RunningTruck = 4;
        DataSave::saveProgress();
        work();
        setNumberOfStar(2, level, 2);
        DataSave::saveWonLevel(2);
        work();
        for (const int truck : {2, 3, 35}) {
            auto& stored = documents[truckDocumentName(truck)];
            // A write replaces the whole document, so both levels can stand in it only if the game
            // has read the other device's win before it wrote.
            EXPECT_EQ(stored[formatted("Truck_%d_Level_%d", truck, level)], 2);
            EXPECT_EQ(stored[formatted("Truck_%d_Level_%d", truck, level + 1)], 3);
        }
        EXPECT_EQ(documents["GlobalData"]["setTruckStatus_3"], 1);
        EXPECT_EQ(documents["InAppData"]["d250"], level);
        // Each round takes two levels, one for either device: 1 and 2, then 3 and 4, then 5 and 6.
        level += 2;
    }
}

TEST_F(Accounts, WhatWasWonOfflineIsSavedOnceThereIsAConnection) {
    connectCloud();
    signInAs("Anna");
    work();
    SyncProgress::watchFor(emptyScene());
    // Tells whether the game asks for the connection within that time. It should do so only while
    // something is unsaved.
    const auto asksIn = [this](float seconds) {
        pass(0.1f);  // the last answer's save
        const int before = app->questions;
        pass(seconds);
        return app->questions > before;
    };
    EXPECT_FALSE(asksIn(10));

    app->isOnline = false;
    INCCoin(100);
    setNumberOfStar(35, 1, 3);
    DataSave::saveWonLevel(35);
    EXPECT_TRUE(asksIn(10));
    app->isOnline = true;
    // Long enough for the game to notice the connection. What it then asks for waits in the queue,
    // and the line goes bad again before the answer.
    pass(2.1f);
    app->isOnline = false;  // once more, before the answer
    app->failing = 1;
    work();
    app->isOnline = true;
    app->failing = 0;
    pass(2.1f);
    work();
    EXPECT_EQ(app->cloud["Anna"]["GlobalData"]["GameCoin"], getCoin());
    EXPECT_EQ(app->cloud["Anna"]["TruckDoc_35"]["Truck_35_Level_1"], 3);
    EXPECT_FALSE(asksIn(10));
}

TEST_F(Accounts, NothingIsWrittenOverWhatCouldNotBeRead) {
    addVeteran("Bert");
    signInAs("Cleo");  // who is new, as the app says too late
    signInAs("Bert");
    // Only the oldest piece, so an answer meant for Cleo arrives when Bert is signed in. It must
    // not pass for word that Bert has no documents.
    work(1);
    DataSave::saveWonLevel(35);
    DataSave::SaveInAppData();
    app->failing = 1;
    work();
    // Another save after the failed reads, which must still leave Bert's documents as they were.
    DataSave::saveWonLevel(35);
    work();
    expectVeteran("Bert");

    app->failing = 0;
    sync();  // it unlocks a truck of which nothing was read yet
    expectVeteran("Bert");
    EXPECT_EQ(getReachLevel(3), 7);
}

}  // namespace
