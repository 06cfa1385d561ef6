/*
 * Answers questions about teams from the records in memory, and sends the writes for joining and
 * for requests. A team's id is that of its leader, so a player whose team id equals their own
 * leads it. Only joinTeam() waits until its write shows; the others send and return.
 */
#include "teams/membership/joining.h"

#include "cloud/data_save.h"
#include "cloud/players_and_teams.h"
#include "foundation/globals.h"
#include "leveldata/progress.h"
#include "teams/rankings/ranking.h"

#include <algorithm>

namespace {

constexpr std::size_t shortestId = 4;

Texts requestsTo(const std::string& team) { return readRequests(fieldOf(LBTeamDetailsNew, team, "TeamRequest")); }

// Replaces the whole field, so callers read the present list first and change that.
void writeRequests(const std::string& team, const Texts& askers) {
    DataSave::LBUpdateTeam(team, {"TeamRequest"}, {requestsText(askers)});
}

}  // namespace

// Also empty while the player's own record is missing.
std::string ownTeamId() { return ownRecord().value_or(PlayerRecord{}).team; }

bool isUserMemberOfTeam(const std::string& player) { return !findPlayer(player).value_or(PlayerRecord{}).team.empty(); }

bool isTeamFull(const std::string& team, int onTheirWay) {
    const int listed = static_cast<int>(findTeam(team).value_or(TeamRecord{}).members.size());
    // The larger of the two counts is used, as either may lag behind. With two on their way, a
    // team two short of mostMembers is full.
    return std::max(memberCount(team), listed) >= mostMembers - onTheirWay;
}

bool takesAnybody(const std::string& team) { return fieldOf(LBTeamDetailsNew, team, "TeamType") == "Public"; }

std::string refusalOf(const std::string& team) {
    const auto record = findTeam(team);
    if (!record) return "Sync Your Data Properly Or Open Leaderboard again";
    // A level equal to the required one is enough.
    if (record->requiredLevel > getReachLevelGlobal()) return "Your level is not high enough!";
    return isTeamFull(team) ? "This Team is Full!" : "";
}

void joinTeam(Node& window, const std::string& team, const std::string& step, Outcome ended) {
    // The player's record and the team's must both show the joining, and two reports are awaited.
    const auto isIn = [team] { return ownTeamId() == team && LBTeamDetailsNew.at(team).contains(UserID); };
    AwaitedWrite::start(window, {step, [team] { DataSave::LBJoinTeam(team, UserID); }, isIn, 2}, std::move(ended));
}

bool hasAskedToJoin(const std::string& team) { return std::ranges::count(requestsTo(team), UserID) > 0; }

void askToJoin(const std::string& team) {
    if (hasAskedToJoin(team)) return;
    Texts askers = requestsTo(team);
    askers.push_back(UserID);
    writeRequests(team, askers);
}

Texts joinRequests() {
    if (ownTeamId() != UserID) return {};
    Texts askers = requestsTo(UserID);
    // Such ids are left out of the answer only; the stored list keeps them.
    std::erase_if(askers, [](const auto& id) { return id.size() < shortestId || !LBUserDetailsNew.contains(id); });
    return askers;
}

void admit(const std::string& asker) {
    if (ownTeamId() == UserID && LBUserDetailsNew.contains(asker)) DataSave::LBJoinTeam(UserID, asker);
}

void dropJoinRequests(const Texts& askers) {
    if (!LBTeamDetailsNew.contains(UserID)) return;
    // Read anew, so that others stay: with A, B and C waiting, dropping A and B writes back C.
    Texts waiting = requestsTo(UserID);
    for (const auto& asker : askers) std::erase(waiting, asker);
    writeRequests(UserID, waiting);
}
