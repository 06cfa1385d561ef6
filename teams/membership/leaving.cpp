#include "teams/membership/leaving.h"

#include "cloud/data_save.h"
#include "cloud/players_and_teams.h"
#include "foundation/globals.h"
#include "teams/membership/founding.h"
#include "teams/rankings/ranking.h"

#include <algorithm>

// A player's record names a team, and a team's record lists its members. What the two can say of each other:
//
//   the player names      the team lists them   it means
//   this team             yes                   a member
//   this team             no                    a join or a removal was cut short: the player is taken out
//   no team               yes                   the same
//   another team          yes                   the player has gone there, and is struck off this list
//   a team mate's team,   yes                   still a member: a handing over to that team mate was cut short
//   which doesn't exist
//
// A team whose leader is no member is handed over to the best who remains, or deleted when nobody does. But either
// record may just be late, so nothing of this is done before both have been heard anew.

namespace {

bool names(const std::string& player, const std::string& team) {
    return fieldOf(LBUserDetailsNew, player, "TeamID") == team;
}

Texts remainingIn(const TeamRecord& team) {
    Texts remaining = team.members;
    std::erase_if(remaining, [&](const std::string& member) {
        const std::string named = fieldOf(LBUserDetailsNew, member, "TeamID");
        return named != team.id && (!team.hasMember(named) || LBTeamDetailsNew.contains(named));
    });
    return remaining;
}

// One whose record is missing, or says nothing of a team, hasn't left it.
bool hasLeader(const TeamRecord& team) {
    return team.hasMember(team.id) && (names(team.id, "") || std::ranges::count(remainingIn(team), team.id) > 0);
}

// Goes on with `next` when a write is done, and gives up when it isn't.
Outcome thenOrFail(std::function<void()> next, Outcome ended) {
    return [next = std::move(next), ended = std::move(ended)](bool done) { done ? next() : ended(false); };
}

void hearAnew(Node& window, Outcome ended) {
    AwaitedWrite::start(window, {"HearRecords", DataSave::LBSetBothListener, areRecordsKnown, 0}, std::move(ended));
}

Write removal(const std::string& step, const std::string& team, const std::string& member) {
    return {step, [=] { DataSave::LBRemoveMemberFromTeam(team, member); },
            [=] { return !names(member, team) && !findTeam(team).value_or(TeamRecord{}).hasMember(member); }};
}

Write deletion(const std::string& step, const std::string& team, void (*send)(const std::string& team)) {
    return {step, [=] { send(team); }, [=] { return !LBTeamDetailsNew.contains(team); }};
}

Write recount(const std::string& team, const Texts& members) {
    const Texts values{std::to_string(members.size()), std::to_string(teamScore(members))};
    return {members.size() == 1 ? "UpdateTeam1" : "UpdateTeam2",
            [=] {
                DataSave::LBUpdateTeam(team, {"Member", "TeamScore"}, values);
            },
            [=] { return fieldOf(LBTeamDetailsNew, team, "TeamScore") == values[1]; }};
}

// The old team's record, under the best of those who remain, or under the one whom a handing over that was cut short
// had chosen: others may have risen since.
TeamRecord successorOf(TeamRecord team) {
    Ranking ranking = rankedByLevel(remainingIn(team));
    std::ranges::stable_partition(ranking, [](const Ranked& member) { return names(member.id, member.id); });
    team.members.clear();
    for (const Ranked& member : ranking) team.members.push_back(member.id);
    team.id = team.members.front();
    return team;
}

Write refounding(const std::string& old, const TeamRecord& team) {
    const Texts values = teamValues(team, findPlayer(team.id)->country, teamScore(team.members));
    const auto hasMoved = [old](const std::string& member) { return !names(member, old); };
    return {team.members.size() == 1 ? "CreateNewTeam1" : "CreateNewTeam2",
            [=] { DataSave::LBCreateTeamRunTime(values, team.members); },
            [=] { return LBTeamDetailsNew.contains(team.id) && std::ranges::all_of(team.members, hasMoved); }};
}

// By records that were just heard anew. `waiting` are the teams that can't be handed over before this one is out of the
// way.
void handOver(Node& window, const std::string& id, const Outcome& ended, Texts waiting = {}) {
    const auto team = findTeam(id);
    if (!team || hasLeader(*team)) return ended(true);
    if (remainingIn(*team).empty()) {
        return AwaitedWrite::start(window, deletion("RemoveTeam1", id, DataSave::LBRemoveTeam), ended);
    }

    const TeamRecord successor = successorOf(*team);
    if (const auto leftOver = findTeam(successor.id)) {  // of a team that the new leader once left
        if (hasLeader(*leftOver) || std::ranges::count(waiting, successor.id) > 0) return ended(false);
        waiting.push_back(id);
        const auto again = [&window, id, ended] { handOver(window, id, ended); };
        return handOver(window, successor.id, thenOrFail(again, ended), waiting);
    }
    const auto removeOld = [&window, id, ended] {
        AwaitedWrite::start(window, deletion("RemoveTeam2", id, DataSave::LBRemoveTeamRunTime), ended);
    };
    AwaitedWrite::start(window, refounding(id, successor), thenOrFail(removeOld, ended));
}

void CheckUserLeaveResponse(Node& window, const std::string& id, const Outcome& ended) {
    const auto team = findTeam(id);
    if (!team) return ended(true);
    if (hasLeader(*team)) return AwaitedWrite::start(window, recount(id, remainingIn(*team)), ended);
    hearAnew(window, thenOrFail([&window, id, ended] { handOver(window, id, ended); }, ended));
}

// One of those that have to do with the player.
std::optional<TeamRecord> teamInDisorder() {
    for (const auto& [id, record] : LBTeamDetailsNew) {
        const bool isListed = record.contains(UserID), isNamed = names(UserID, id);
        if (id != UserID && !isListed && !isNamed) continue;
        const bool isHalfIn = isListed != isNamed && !names(UserID, "");
        const auto team = findTeam(id);
        if (isHalfIn || !hasLeader(*team)) return team;
    }
    return std::nullopt;
}

void mendOneByOne(Node& window, const Outcome& ended) {
    const auto team = teamInDisorder();
    if (!team) return ended(true);
    const Outcome goOn = thenOrFail([&window, ended] { mendOneByOne(window, ended); }, ended);
    if (!hasLeader(*team)) return handOver(window, team->id, goOn);
    leaveTeam(window, team->id, "RemoveMemberL", goOn);
}

}  // namespace

void leaveTeam(Node& window, const std::string& team, const std::string& step, Outcome ended) {
    const auto putInOrder = [&window, team, ended] { CheckUserLeaveResponse(window, team, ended); };
    AwaitedWrite::start(window, removal(step, team, UserID), thenOrFail(putInOrder, ended));
}

void mendTeams(Node& window, const Outcome& ended) {
    constexpr float mostOnTheWay = 3;
    if (!teamInDisorder()) return ended(true);
    const auto mend = [&window, ended] { mendOneByOne(window, ended); };
    FB_Loading::cover(window, FB_Loading::fetching, mostOnTheWay,
                      [&window, mend, ended] { hearAnew(window, thenOrFail(mend, ended)); });
}

void removeMember(Node& window, const std::string& member, Outcome ended) {
    Texts remaining = findTeam(UserID).value_or(TeamRecord{}).members;
    std::erase(remaining, member);
    Write write = removal("RemoveMember", UserID, member);
    write.send = [remove = write.send, count = std::to_string(remaining.size())] {
        remove();
        DataSave::LBUpdateTeam(UserID, {"Member"}, {count});
    };
    AwaitedWrite::start(window, std::move(write), std::move(ended));
}
