#pragma once

#include "host/backend/call.h"
#include "host/backend/cloud_file.h"

#include <optional>

// What one game has asked to hear of the records and the chat, and how far it has heard.
class Listeners {
public:
    static bool isRequest(const Call&);
    void take(const Call& request);

    bool any() const { return hearsRecords_ || !chatTeam_.empty(); }
    bool areBehind(CloudFile&) const;
    // Whole records only, and no change before the snapshots.
    void catchUp(CloudFile&, const std::string& player, Reports&);

    const Record& requestsSeen() const { return requestsSeen_; }  // "TeamRequest" by team

private:
    void reportRecords(CloudFile&, Reports&);
    void reportChat(CloudFile&, const std::string& player, Reports&);

    std::optional<CloudFile::Seq> heardUpTo_;  // nothing: a request waits for its answer
    bool hearsRecords_ = false;
    std::optional<CloudFile::Seq> recordsUpTo_;  // nothing: the snapshots are due
    std::string chatTeam_;
    CloudFile::Seq chatUpTo_ = 0;
    std::optional<std::string> wholeChatOf_;
    bool giftsAreDue_ = false;
    Record requestsSeen_;
};
