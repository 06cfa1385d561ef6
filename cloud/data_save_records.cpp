/*
 * Turns changes to player, team and chat records into named calls of the host app, all of which
 * leave through send(). LBUserDetailsNew and LBTeamDetailsNew are only read here, to decide
 * whether a call makes sense and what to put in it. Membership is kept twice, as "TeamID" in the
 * player's record and as an entry in the team's record, so joining, leaving and handing over have
 * to write both. A team goes by the id of its leader, which is why a new leader means a new team
 * with a copy of the old chat.
 */
#include "cloud/data_save.h"
#include "cloud/records.h"
#include "engine/engine.h"
#include "foundation/app/host_app.h"
#include "foundation/globals.h"
#include "leveldata/progress.h"

#include <map>
#include <utility>

namespace {

constexpr int firstLevelWithGifts = 11;

// Each report of a record has it mended where it is wrong, and each repair brings another report. That would never end
// where the back end doesn't take the repair, or another device undoes it.
bool isInVain(const std::string& method, const HostApp::Arguments& arguments) {
    constexpr int tries = 5;
    static std::map<std::pair<std::string, HostApp::Arguments>, int> repairs;  // in this launch
    // Only calls made while records are being mended are counted, by method and exact arguments.
    // The first five equal ones pass and the sixth is refused; one changed argument starts a count
    // of its own.
    return isMendingRecords && ++repairs[{method, arguments}] > tries;
}

// These methods of the app take texts and lists of texts, and answer nothing. False when the call didn't get there.
bool send(const std::string& method, const HostApp::Arguments& arguments) {
    // The login is checked first, so a call that couldn't go out anyway doesn't use up one of the
    // tries.
    if (!isAnyLogin() || isInVain(method, arguments)) return false;
    std::string signature = "(";
    // JNI finds a Java method by its exact signature. Two texts followed by two lists, as in
    // LBSubmitScore, give
    // "(Ljava/lang/String;Ljava/lang/String;[Ljava/lang/String;[Ljava/lang/String;)V".
    for (const auto& argument : arguments) {
        signature += std::holds_alternative<Texts>(argument) ? "[Ljava/lang/String;" : "Ljava/lang/String;";
    }
    return callHost(method, signature + ")V", arguments).has_value();
}

// Cuts off as many names at the end as there are league fields, so those have to stay last in
// enum_LBUserDetail.
Texts LBDataEntry() { return {enum_LBUserDetail.begin(), enum_LBUserDetail.end() - std::ssize(leagueFields())}; }

void LBDataSaveOnServer(const std::string& user, const Texts& names, const Texts& values) {
    send("LBSubmitScore", {user, user, names, values});
}

// The count is compared before values[0] is touched. Both ways of creating a team rely on this
// check when they take values[0] as the leader.
bool isWholeTeam(const Texts& values) { return values.size() == enum_TeamDetail.size() && !values[0].empty(); }

// `members` are ids with their names.
void submitTeam(Texts values, const Record& members) {
    // Names and values are matched by position: first the fields of the team, then one pair for
    // each member, with the id as the field's name.
    Texts names(enum_TeamDetail.begin(), enum_TeamDetail.end());
    for (const auto& [id, name] : members) {
        names.push_back(id);
        values.push_back(name);
    }
    send("LBSubmitTeam", {values[0], values[0], names, values});
}

void setTeamOf(const std::string& user, const std::string& team) { DataSave::LBUpdateUser(user, {"TeamID"}, {team}); }
std::string teamOf(const std::string& user) { return fieldOf(LBUserDetailsNew, user, "TeamID"); }
std::string nameOf(const std::string& user) { return fieldOf(LBUserDetailsNew, user, "DisplayName"); }

// After a handing over that was cut short, the new leader's own record no longer tells.
std::string teamHandedTo(const std::string& leader) {
    // The leader's own record is asked first, then whichever team lists the leader as a member.
    // When neither helps, the player's own id is taken, as a team that this player leads would
    // have it.
    if (LBTeamDetailsNew.contains(teamOf(leader))) return teamOf(leader);
    for (const auto& [id, team] : LBTeamDetailsNew) {
        if (team.contains(leader)) return id;
    }
    return UserID;
}

void announce(const std::string& team, const std::string& notice, const std::string& about) {
    if (LBTeamDetailsNew.contains(team)) DataSave::LBChatSendMsg(team, notice, about);
}

}  // namespace

void DataSave::LBSetBothListener() {
    if (!isAnyLogin()) return;
    areRecordsAskedFor = true;
    // Both flags stay false when the call didn't get there.
    isUserMAPUpdating = isTeamMAPUpdating = send("LBSetBothListner", {});
}

void DataSave::LBSaveUserFirstTime() {
    const auto profile = [](const char* key) { return fieldOf(FBUserDetails, key); };
    // The ten values are matched by position with the names from LBDataEntry(), so a field added
    // to one side needs its place on the other.
    LBDataSaveOnServer(UserID, LBDataEntry(),
                       {UserID, profile("name"), profile("email"), profile("photo_url"), profile("country"),
                        std::to_string(getReachLevelGlobal()), std::to_string(getReachTruckGlobal()), "0", "0", "0"});
}

void DataSave::setDefaultTRMData() {
    const auto own = LBUserDetailsNew.find(UserID);
    // "LeagueReach" stands for all league fields: where it exists, none of them is reset to "0".
    if (own == LBUserDetailsNew.end() || own->second.contains("LeagueReach")) return;
    LBUpdateUser(UserID, leagueFields(), Texts(leagueFields().size(), "0"));
}

void DataSave::LBUpdateUser(const std::string& user, const Texts& names, const Texts& values) {
    if (LBUserDetailsNew.contains(user)) send("LBUpdateUser", {user, names, values});
}

void DataSave::LBCreateTeam(const Texts& values) {
    if (!isWholeTeam(values)) return;
    const std::string& leader = values[0];
    // For a leader "A7" the player's "TeamID" becomes "A7", and submitTeam() sends the team under
    // "A7" as well.
    setTeamOf(leader, leader);
    submitTeam(values, {{leader, values[1]}});
}

void DataSave::LBCreateTeamRunTime(const Texts& values, const Texts& members) {
    if (!isWholeTeam(values)) return;
    const std::string& leader = values[0];
    Record entries;
    for (const auto& member : members) {
        setTeamOf(member, leader);
        entries[member] = nameOf(member);
    }
    // The old team is looked up by its new leader, and its chat is copied before the team is
    // submitted under the new id.
    LBCopyTeamChatDoc(teamHandedTo(leader), leader);
    submitTeam(values, entries);
}

void DataSave::LBJoinTeam(const std::string& team, const std::string& user) {
    const auto record = LBTeamDetailsNew.find(team);
    if (record == LBTeamDetailsNew.end() || user.empty()) return;
    // A newcomer to a team of 7 makes it "8". Someone whom the record lists already adds nothing,
    // so a repeated join doesn't raise the number.
    const auto members = getTeamMember(record->second).size() + (record->second.contains(user) ? 0 : 1);
    announce(team, notice::joined, user);
    send("LBSubmitTeam", {team, team, Texts{"Member", user}, Texts{std::to_string(members), nameOf(user)}});
    // Unlike setTeamOf(), this also goes out for a user whose record isn't in LBUserDetailsNew.
    LBDataSaveOnServer(user, {"TeamID"}, {team});
}

void DataSave::LBUpdateTeam(const std::string& team, const Texts& names, const Texts& values) {
    if (!team.empty()) send("LBUpdateTeam", {team, names, values});
}

void DataSave::LBRemoveMemberFromTeam(const std::string& team, const std::string& user) {
    if (!isAnyLogin()) return;
    // One who is listed may be in another team by now. One who seems to be in none may have a slow join on its way.
    const std::string named = teamOf(user);
    if (named == team || named == "0") setTeamOf(user, "0");
    // Only someone whose record names this team is announced as leaving. Since a team has its
    // leader's id, user == team means that the leader goes.
    if (named == team) announce(team, user == team ? notice::leaderLeft : notice::left, user);
    settings().setBool("isUserLeave", true);
    settings().flush();
    send("LBRemoveMemberFromTeam", {team, user});
}

void DataSave::LBRemoveTeam(const std::string& team) {
    if (const auto record = LBTeamDetailsNew.find(team); record != LBTeamDetailsNew.end()) {
        // The members are known from the team's record, so they are released before the team
        // itself is removed.
        for (const auto& member : getTeamMember(record->second)) {
            if (teamOf(member) == team) setTeamOf(member, "0");  // one who is listed may be in another team by now
        }
    }
    LBRemoveTeamRunTime(team);
}

void DataSave::LBRemoveTeamRunTime(const std::string& team) { send("LBRemoveTeam", {team}); }

void DataSave::LBCopyTeamChatDoc(const std::string& from, const std::string& to) {
    // The notice is sent ahead of the copy, so that it can be part of what is copied.
    announce(from, notice::newLeader, to);
    send("LBCopyTeamChatDoc", {from, to});
}

void DataSave::LBChatSendMsg(const std::string& team, const std::string& text, const std::string& poster) {
    LBStartTeamChatListner(team);
    send("LBChatSendMsg", {team, poster, Texts{poster}, Texts{text}});
}

void DataSave::LBStartTeamChatListner(const std::string& team) {
    constexpr auto followed = "TeamChatListner";
    // The remembered team alone isn't enough to skip the call, since the setting may come from an
    // earlier launch. The flag has to be set too.
    if (!isAnyLogin() || (IsLBChatListner && settings().getString(followed) == team)) return;
    settings().setString(followed, team);
    settings().flush();
    IsLBChatListner = true;
    send("LBStartTeamChatListner", {team});
}

void DataSave::LBChatReadAllMsg(const std::string& team) {
    if (!isAnyLogin()) return;
    // Old entries go before the new ones are asked for, so that two chats don't mix.
    forgetChat();
    send("LBChatReadAllMsg", {team});
    LBStartTeamChatListner(team);
}

void DataSave::LBChatShort(const Chat& entries) {
    if (entries.empty()) return;
    // While the flag is set, new entries join those that still wait. Once it is off, the
    // collection starts afresh.
    if (!IsChatUpdateInBox) LBTChatTemp.clear();
    LBTChatTemp.insert(entries.begin(), entries.end());
    IsChatUpdateInBox = true;
}

void DataSave::LBChatUpdateKey(const std::string& team, const std::string& poster, const Texts& keys,
                               const Texts& texts) {
    send("LBChatUpdateKey", {team, poster, keys, texts});
}

void DataSave::LBChatReadAllHeartReqest() {
    if (getReachLevelGlobal() >= firstLevelWithGifts) send("LBChatReadAllHeartReqest", {UserID});
}
