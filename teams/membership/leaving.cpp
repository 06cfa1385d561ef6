#include "teams/membership/leaving.h"

#include "cloud/data_save.h"
#include "cloud/players_and_teams.h"
#include "foundation/globals.h"
#include "teams/membership/founding.h"
#include "teams/rankings/ranking.h"

#include <algorithm>

namespace {

bool names(const std::string& player, const std::string& team) {
    return fieldOf(LBUserDetailsNew, player, "TeamID") == team;
}

// Those of its list who are still in the team. When its handing over was cut short, some already name the team of a new
// leader, which doesn't exist yet.
Texts remainingIn(const TeamRecord& team) {
    Texts remaining = team.members;
    std::erase_if(remaining, [&](const std::string& member) {
        const std::string named = fieldOf(LBUserDetailsNew, member, "TeamID");
        return named != team.id && (!team.hasMember(named) || LBTeamDetailsNew.contains(named));
    });
    return remaining;
}

bool hasLeader(const TeamRecord& team) { return std::ranges::count(remainingIn(team), team.id) > 0; }

// A record that is missing, or says nothing of a team, is no sign that a member has left.
bool isInDoubt(const TeamRecord& team, const std::string& member) {
    return team.hasMember(member) && names(member, "");
}

// The app reports players and teams apart, and either news may be late. Then a record names a team that doesn't list
// the player, or one that has lost its leader while the team of an heir lists the player.
bool isHalfHeard(const std::string& player) {
    const std::string named = fieldOf(LBUserDetailsNew, player, "TeamID");
    if (named.empty() || named == "0") return false;
    const auto team = LBTeamDetailsNew.find(named);
    const bool isThere = team != LBTeamDetailsNew.end();
    if (isThere && !team->second.contains(player)) return true;
    if (isThere && team->second.contains(named)) return false;
    return std::ranges::any_of(LBTeamDetailsNew, [&](const auto& other) {
        const auto& [leader, record] = other;
        const bool mayBeHeir = !isThere || team->second.contains(leader);
        return mayBeHeir && record.contains(leader) && record.contains(player);
    });
}

bool isHalfHeard(const TeamRecord& team) {
    return isHalfHeard(team.id) ||
           std::ranges::any_of(team.members, [](const std::string& member) { return isHalfHeard(member); });
}

// Goes on with `next` when a write is done, and gives up when it isn't.
Outcome thenOrFail(std::function<void()> next, Outcome ended) {
    return [next = std::move(next), ended = std::move(ended)](bool done) { done ? next() : ended(false); };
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

// `waiting` are the teams that can't be handed over before this one is out of the way.
void CheckUserLeaveResponse(Node& window, const std::string& id, const Outcome& ended, Texts waiting = {}) {
    const auto team = findTeam(id);
    if (!team) return ended(true);
    const Texts remaining = remainingIn(*team);
    if (hasLeader(*team)) return AwaitedWrite::start(window, recount(id, remaining), ended);
    if (isHalfHeard(*team)) return ended(false);
    if (remaining.empty()) {
        return AwaitedWrite::start(window, deletion("RemoveTeam1", id, DataSave::LBRemoveTeam), ended);
    }

    const TeamRecord successor = successorOf(*team);
    if (const auto leftOver = findTeam(successor.id)) {  // of a team that the new leader once left
        if (hasLeader(*leftOver) || std::ranges::count(waiting, successor.id) > 0) return ended(false);
        waiting.push_back(id);
        const auto again = [&window, id, ended] { CheckUserLeaveResponse(window, id, ended); };
        return CheckUserLeaveResponse(window, successor.id, thenOrFail(again, ended), waiting);
    }
    const auto removeOld = [&window, id, ended] {
        AwaitedWrite::start(window, deletion("RemoveTeam2", id, DataSave::LBRemoveTeamRunTime), ended);
    };
    AwaitedWrite::start(window, refounding(id, successor), thenOrFail(removeOld, ended));
}

}  // namespace

void leaveTeam(Node& window, const std::string& team, const std::string& step, Outcome ended) {
    const auto putInOrder = [&window, team, ended] { CheckUserLeaveResponse(window, team, ended); };
    AwaitedWrite::start(window, removal(step, team, UserID), thenOrFail(putInOrder, ended));
}

void mendTeams(Node& window, const Outcome& ended) {
    if (isHalfHeard(UserID)) return ended(true);
    const Outcome goOn = thenOrFail([&window, ended] { mendTeams(window, ended); }, ended);
    for (const auto& [id, record] : LBTeamDetailsNew) {
        const bool isListed = record.contains(UserID), isNamed = names(UserID, id);
        if (id != UserID && !isListed && !isNamed) continue;
        const TeamRecord team = *findTeam(id);
        if (isInDoubt(team, id) || isInDoubt(team, UserID)) continue;
        if (!hasLeader(team)) return CheckUserLeaveResponse(window, id, goOn);
        if (isListed != isNamed) return leaveTeam(window, id, "RemoveMemberL", goOn);
    }
    ended(true);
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
