/*
 * Decides which changes to user records, teams and chat the player may make, and carries them out
 * in the cloud file. apply() finds the method for each call in a table and runs the batch in
 * order, so a check sees what earlier calls of the batch have written. A method answers false to
 * refuse, which undoes the batch, and may answer true when nothing is left to do. A team's record
 * has a field named after each member, while a user's own "TeamID" says where that user belongs;
 * several rules weigh one against the other.
 */
#include "host/backend/record_writes.h"

#include "engine/system.h"

#include <algorithm>

namespace {

using Kind = CloudFile::Kind;

bool lists(const Texts& users, const std::string& user) { return std::ranges::count(users, user) > 0; }

}  // namespace

struct RecordWrites::Method {
    std::string_view name;
    bool (RecordWrites::*write)(const Call&);
    bool isAnswered;
};

const RecordWrites::Method* RecordWrites::methodOf(const Call& call) {
    static constexpr Method methods[] = {
        {"LBSubmitScore", &RecordWrites::submitUser, true},
        {"LBUpdateUser", &RecordWrites::updateUser, true},
        {"LBSubmitTeam", &RecordWrites::submitTeam, true},
        {"LBUpdateTeam", &RecordWrites::updateTeam, true},
        {"LBRemoveMemberFromTeam", &RecordWrites::removeMember, true},
        {"LBRemoveTeam", &RecordWrites::removeTeam, true},
        {"LBCopyTeamChatDoc", &RecordWrites::copyChat, false},
        {"LBChatSendMsg", &RecordWrites::post, false},
        {"LBChatUpdateKey", &RecordWrites::acceptGifts, false},
    };
    const auto* const method = std::ranges::find(methods, call.method, &Method::name);
    return method == std::end(methods) ? nullptr : method;
}

RecordWrites::RecordWrites(CloudFile& file, std::string player, Record requestsSeen)
    : file_(file), player_(std::move(player)), requestsSeen_(std::move(requestsSeen)) {}

bool RecordWrites::isWrite(const Call& call) { return methodOf(call) != nullptr; }
bool RecordWrites::isAnswered(const Call& call) { return isWrite(call) && methodOf(call)->isAnswered; }

bool RecordWrites::apply(const std::vector<Call>& writes) {
    file_.database().run("SAVEPOINT writes");
    // Stops at the first call that is refused. Without a player, any call is.
    const auto refused = std::ranges::find_if_not(writes, [this](const Call& call) {
        return !player_.empty() && isWrite(call) && (this->*methodOf(call)->write)(call);
    });
    if (refused != writes.end()) {
        logLine("The cloud refuses %s.", refused->method.c_str());
        // This undoes the writes but leaves the savepoint open, so the release below is needed in
        // both cases. What an outer transaction did before stays.
        file_.database().run("ROLLBACK TO writes");
    }
    file_.database().run("RELEASE writes");
    return refused == writes.end();
}

bool RecordWrites::submitUser(const Call& call) {
    const std::string user = call.text(0);
    const Record fields = call.pairs();
    // Players write any field of their own record, but can't give it another's "ID". In somebody
    // else's they may set "TeamID" and nothing besides.
    const bool allowed = user == player_ ? !fields.contains("ID") || fields.at("ID") == user
                                         : fields.size() == 1 && fields.contains("TeamID");
    // A record begins with its "ID"; without one, fields for an unknown user are refused.
    const bool isOrBecomesRecord = fields.contains("ID") || !file_.record(Kind::User, user).empty();
    if (!allowed || !isOrBecomesRecord) return false;
    file_.writeRecord(Kind::User, user, fields);
    return true;
}

bool RecordWrites::updateUser(const Call& call) {
    // Unlike submitUser alone, this can't begin a record, even if "ID" is among the fields.
    return !file_.record(Kind::User, call.text(0)).empty() && submitUser(call);
}

bool RecordWrites::submitTeam(const Call& call) {
    const Record fields = call.pairs();
    // A "TeamID" among the fields marks a whole team; without it the call brings one member's
    // entry.
    return fields.contains("TeamID") ? found(call.text(0), fields) : join(call.text(0), fields);
}

// Whoever sees that a leader has left founds the team again, under the new leader's id. A record that still bears the
// id doesn't get its members into the new team.
bool RecordWrites::found(const std::string& id, const Record& fields) {
    const Texts before = getTeamMember(team(id)), members = getTeamMember(fields);
    // A team that still has members can be written anew by its leader or by one of them.
    const bool isSomebodyElses = id != player_ && !before.empty() && !lists(before, player_);
    if (isSomebodyElses || fields.at("TeamID") != id || !fields.contains(id)) return false;
    // Nobody may be dropped on the way: if a and b were members, a list of a and c is refused,
    // while a, b and c passes. includes() needs both lists sorted.
    if (!std::ranges::includes(members, before)) return false;
    // Founding a team alone needs no former team. With others, they must come together from one
    // that has lost its leader.
    if (members != Texts{player_} && !areWithoutLeader(members)) return false;
    writeTeam(id, fields);
    return true;
}

// A write that comes late may name players who have gone elsewhere since.
bool RecordWrites::areWithoutLeader(const Texts& members) const {
    // The leader is the player whose name is the team's id. Say team ann lists ann, bob and cid,
    // and ann's own record now says "0": bob may then found team bob with cid. Had cid been struck
    // from team ann, no stored team would hold them both and the write would be refused.
    return std::ranges::any_of(file_.records(Kind::Team), [&](const auto& stored) {
        const auto& [id, record] = stored;
        return std::ranges::includes(getTeamMember(record), members) && (!record.contains(id) || teamOf(id) != id);
    });
}

bool RecordWrites::join(const std::string& id, const Record& fields) {
    const Record joined = team(id);
    const Texts newcomers = getTeamMember(fields);
    if (joined.empty() || newcomers.size() != 1) return false;

    const std::string& user = newcomers.front();
    // Somebody who is already in the team may renew the entry even when the team is full.
    const bool isFull = !joined.contains(user) && std::ssize(getTeamMember(joined)) >= mostMembers;
    // A "TeamID" that names a team without a record doesn't hold anybody back.
    const bool isElsewhere = teamOf(user) != id && !team(teamOf(user)).empty();
    if ((player_ != user && player_ != id) || isFull || isElsewhere) return false;
    // Just the newcomer's entry is written; other fields in the call are dropped.
    writeTeam(id, {{user, fields.at(user)}});
    return true;
}

// Others may ask to join, and bring the numbers up to date after they have left.
bool RecordWrites::updateTeam(const Call& call) {
    const std::string id = call.text(0);
    const Record stored = team(id);
    Record fields = call.pairs();
    const auto mayWrite = [&](const auto& field) {
        const std::string& name = field.first;
        // Open to anybody. A "Member" that is sent has no effect, as writeTeam counts afresh.
        if (name == "TeamRequest" || name == "Member" || name == "TeamScore") return true;
        // Members may also write their own entry and the team's other fields, but neither its id
        // nor another member's entry.
        return stored.contains(player_) && (name == player_ || (isTeamField(name) && name != "TeamID"));
    };
    if (stored.empty() || !std::ranges::all_of(fields, mayWrite)) return false;
    if (fields.contains("TeamRequest")) fields["TeamRequest"] = changedRequests(id, fields["TeamRequest"]);
    writeTeam(id, fields);
    return true;
}

// The game sends the whole list. Only what it has added or struck out counts, so that no other request gets lost.
std::string RecordWrites::changedRequests(const std::string& id, const std::string& wanted) const {
    Texts requests = readRequests(fieldOf(team(id), "TeamRequest"));
    // When this game has been shown no list for the team, the stored one serves, so nothing counts
    // as added or struck out by mistake.
    const Texts before = requestsSeen_.contains(id) ? readRequests(requestsSeen_.at(id)) : requests;
    const Texts after = readRequests(wanted);
    // Say the game was shown a and b, and c has asked since. If the leader sends back b alone, a
    // goes, and c stays because it wasn't in the list shown. Other players can strike out just
    // themselves.
    std::erase_if(requests, [&](const std::string& user) {
        return lists(before, user) && !lists(after, user) && (player_ == id || player_ == user);
    });
    // Players can add nobody but themselves, and not twice.
    if (lists(after, player_) && !lists(before, player_) && !lists(requests, player_)) requests.push_back(player_);
    return requestsText(requests);
}

bool RecordWrites::removeMember(const Call& call) {
    const std::string id = call.text(0), user = call.text(1);
    // Without the second check a field such as "TeamScore", given as the user, could be deleted
    // like a member.
    if ((player_ != user && player_ != id) || isTeamField(user)) return false;
    if (!team(id).contains(user)) return true;
    file_.removeField(Kind::Team, id, user);
    // Writes no fields, but brings the count of members up to date after the removal.
    writeTeam(id, {});
    return true;
}

bool RecordWrites::removeTeam(const Call& call) {
    const std::string id = call.text(0);
    if (team(id).empty()) return true;
    // Others may clear a team away once its leader's own record no longer names it.
    if (player_ != id && teamOf(id) == id) return false;
    // This goes by the users' own records, so those who have already moved to another team keep
    // their new "TeamID".
    for (const auto& user : file_.usersInTeam(id)) file_.writeRecord(Kind::User, user, {{"TeamID", "0"}});
    file_.removeTeam(id);
    return true;
}

bool RecordWrites::copyChat(const Call& call) {
    const std::string from = call.text(0), to = call.text(1);
    if (team(from).empty()) return true;
    if (!lists(getTeamMember(team(from)), to)) return false;  // a chat only goes to one of its own members
    for (auto [key, entry] : file_.chat(from)) {
        // The mailbox drops a gift whose team is gone.
        if (auto gift = HeartGift::read(entry.text); gift && gift->team == from) {
            gift->team = to;
            entry.text = gift->text();
        }
        // The old key is kept, so that accepting a gift later changes both copies.
        file_.putChatEntry(to, key, entry);
    }
    return true;
}

bool RecordWrites::post(const Call& call) {
    const std::string id = call.text(0);
    const ChatEntry entry{call.text(1), fieldOf(call.pairs(), call.text(1))};
    const Record stored = team(id);
    // Notices may come from anybody and under any name. Other messages need a member who posts
    // under their own name.
    if (!isNotice(entry.text) && (entry.poster != player_ || !stored.contains(player_))) return false;
    // A notice to a team that is gone is dropped, yet counts as done, so it doesn't undo the rest
    // of the batch.
    if (!stored.empty()) file_.post(id, entry);
    return true;
}

// The team in the call doesn't count: it may have been founded again since the gift was read.
bool RecordWrites::acceptGifts(const Call& call) {
    const Chat gifts = file_.giftsFor(player_);
    for (const auto& [key, text] : call.pairs()) {
        const auto wanted = HeartGift::read(text);
        // Players can accept only gifts that they asked for themselves. A refusal halfway leaves
        // nothing behind, because apply() rolls back the entries already changed.
        if (!wanted || !wanted->accepted || wanted->asker != player_) return false;
        const auto entry = gifts.find(key);
        if (entry == gifts.end() || entry->second.poster != call.text(1)) continue;  // gone with its team
        // The new text is built from the stored gift; from the call comes no more than that it was
        // accepted.
        auto gift = HeartGift::read(entry->second.text);
        if (!gift) continue;
        gift->accepted = true;
        file_.changeChatText(key, gift->text());
    }
    return true;
}

Record RecordWrites::team(const std::string& id) const { return file_.record(Kind::Team, id); }

std::string RecordWrites::teamOf(const std::string& user) const {
    return fieldOf(file_.record(Kind::User, user), "TeamID");
}

void RecordWrites::writeTeam(const std::string& id, const Record& fields) {
    file_.writeRecord(Kind::Team, id, fields);
    // Counted from the stored record after the write, so it includes the entries just added. The
    // second write adds no second report, since a record has one row in the list of changes.
    file_.writeRecord(Kind::Team, id, {{"Member", std::to_string(getTeamMember(team(id)).size())}});
}
