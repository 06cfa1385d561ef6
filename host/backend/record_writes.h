#pragma once

#include "host/backend/call.h"
#include "host/backend/cloud_file.h"

// One player's writes to the records and the chat: whether they are allowed, and what they do when several players
// write at once, each from a snapshot that is a moment old.
class RecordWrites {
public:
    // `requestsSeen` has each team's "TeamRequest" as this player's game last heard it.
    RecordWrites(CloudFile&, std::string player, Record requestsSeen = {});

    static bool isWrite(const Call&);
    static bool isAnswered(const Call&);  // writes to a record are; those to the chat aren't

    // All of them, or none when one is refused.
    bool apply(const std::vector<Call>& writes);

private:
    struct Method;
    static const Method* methodOf(const Call&);

    // Each answers false to refuse.
    bool submitUser(const Call&);
    bool updateUser(const Call&);
    bool submitTeam(const Call&);
    bool found(const std::string& team, const Record& fields);
    bool join(const std::string& team, const Record& fields);
    bool updateTeam(const Call&);
    bool removeMember(const Call&);
    bool removeTeam(const Call&);
    bool copyChat(const Call&);
    bool post(const Call&);
    bool acceptGifts(const Call&);

    Record team(const std::string& id) const;
    std::string teamOf(const std::string& user) const;
    bool areWithoutLeader(const Texts& members) const;  // all in one team
    std::string changedRequests(const std::string& team, const std::string& wanted) const;
    void writeTeam(const std::string& id, const Record& fields);

    CloudFile& file_;
    std::string player_;
    Record requestsSeen_;
};
