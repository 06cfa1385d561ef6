#pragma once

#include "cloud/data_save.h"
#include "cloud/players_and_teams.h"
#include "foundation/app/host_bridge.h"
#include "foundation/globals.h"
#include "host/backend/back_end.h"
#include "host/backend/record_writes.h"
#include "tests/support/game.h"

#include <algorithm>
#include <set>

// The desktop's back end behind a line that a test can spoil.
class TestHost : public BackEnd {
public:
    using BackEnd::BackEnd;

    std::vector<Call> calls;        // all that the game has called, of any kind
    std::set<std::string> lost;     // these methods never arrive, and nothing is reported
    std::set<std::string> missing;  // the app doesn't have these

    long count(const std::string& method) const { return std::ranges::count(calls, method, &Call::method); }

    std::optional<bool> call(const std::string& classPath, const std::string& method, const std::string& signature,
                             const Arguments& arguments) override {
        calls.push_back({method, arguments});
        if (missing.contains(method)) return std::nullopt;
        if (lost.contains(method)) return false;
        return BackEnd::call(classPath, method, signature, arguments);
    }
};

// A game with a cloud in memory. Anna plays; what other players do reaches her with the next step.
class CloudTest : public GameTest {
protected:
    using Kind = CloudFile::Kind;

    CloudTest() { connect({.player = "Anna"}); }
    ~CloudTest() override { connectHost(nullptr); }

    void connect(const BackEnd::Setup& setup) {
        auto made = std::make_unique<TestHost>(setup);
        host = made.get();
        connectHost(std::move(made));
    }
    CloudFile& cloud() { return host->file(); }

    // Long enough for every answer, and for what the game asks because of it.
    void settle() { pass(0.1f); }
    void signIn() {
        demoClass::signIn();
        settle();
    }
    // As on the map: the snapshots are there, and Anna has a record.
    void signInAndListen() {
        signIn();
        DataSave::LBSetBothListener();
        settle();
    }

    // These write past all rules. `fields` replace the usual ones, with any nonsense.
    void addPlayer(const std::string& id, Record fields = {}) {
        fields.merge(Record{{"ID", id}, {"DisplayName", id}, {"Country", "India"}, {"ReachLevel", "1"}});
        for (const auto* name : enum_LBUserDetail) fields.emplace(name, "0");
        cloud().addAccount(id);
        cloud().writeRecord(Kind::User, id, fields);
    }
    // The first member leads it and gives it its id. Members without a record get one.
    void addTeam(const Texts& members, Record fields = {}) {
        const std::string& id = members.front();
        fields.merge(Record{{"TeamID", id},
                            {"Leader", id},
                            {"TeamName", id + "'s team"},
                            {"Member", std::to_string(members.size())},
                            {"Country", "India"},
                            {"TeamIcon", "1"},
                            {"TeamType", "Public"},
                            {"TeamDESC", "We cook together."}});
        for (const auto* name : enum_TeamDetail) fields.emplace(name, "0");
        for (const auto& member : members) {
            if (cloud().record(Kind::User, member).empty()) addPlayer(member);
            cloud().writeRecord(Kind::User, member, {{"TeamID", id}});
            fields.emplace(member, member);
        }
        cloud().writeRecord(Kind::Team, id, fields);
    }
    // Answers the entry's key.
    std::string post(const std::string& team, const std::string& poster, const std::string& text) {
        cloud().post(team, {poster, text});
        return cloud().chat(team).rbegin()->first;
    }

    // Another player's game makes these calls in one step, by the rules. False when they are refused.
    bool as(const std::string& player, const std::vector<Call>& writes) {
        return RecordWrites(cloud(), player).apply(writes);
    }

    // What the cloud holds, whatever the game has heard.
    std::string storedUser(const std::string& id, const std::string& field) {
        return fieldOf(cloud().record(Kind::User, id), field);
    }
    std::string storedTeam(const std::string& id, const std::string& field) {
        return fieldOf(cloud().record(Kind::Team, id), field);
    }

    TestHost* host = nullptr;
};
