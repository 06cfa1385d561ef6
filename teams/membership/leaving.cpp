#include "teams/membership/leaving.h"

#include "cloud/data_save.h"
#include "cloud/players_and_teams.h"
#include "foundation/globals.h"
#include "teams/rankings/ranking.h"

#include <algorithm>

namespace {

bool names(const std::string& player, const std::string& team) {
    return fieldOf(LBUserDetailsNew, player, "TeamID") == team;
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

Write refounding(const TeamRecord& old, const Texts& remaining) {
    Texts members;
    for (const Ranked& member : rankedByLevel(remaining)) members.push_back(member.id);
    const PlayerRecord leader = *findPlayer(members.front());
    const Texts values{leader.id,
                       leader.name,
                       old.name,
                       std::to_string(members.size()),
                       leader.country,
                       std::to_string(old.icon),
                       old.isPrivate ? "Private" : "Public",
                       std::to_string(teamScore(members)),
                       std::to_string(old.requiredLevel),
                       std::to_string(old.helps),
                       old.description,
                       requestsText(old.requests)};
    const auto hasMoved = [id = old.id](const std::string& member) { return !names(member, id); };
    return {members.size() == 1 ? "CreateNewTeam1" : "CreateNewTeam2",
            [=] { DataSave::LBCreateTeamRunTime(values, members); },
            [=] { return LBTeamDetailsNew.contains(values[0]) && std::ranges::all_of(members, hasMoved); }};
}

void CheckUserLeaveResponse(Node& window, const std::string& id, const Outcome& ended) {
    const auto team = findTeam(id);
    if (!team) return ended(true);
    Texts remaining = team->members;
    std::erase_if(remaining, [&](const std::string& member) { return !names(member, id); });

    if (remaining.empty()) {
        return AwaitedWrite::start(window, deletion("RemoveTeam1", id, DataSave::LBRemoveTeam), ended);
    }
    if (std::ranges::count(remaining, id) > 0) return AwaitedWrite::start(window, recount(id, remaining), ended);
    AwaitedWrite::start(window, refounding(*team, remaining), [&window, id, ended](bool done) {
        if (!done) return ended(false);
        AwaitedWrite::start(window, deletion("RemoveTeam2", id, DataSave::LBRemoveTeamRunTime), ended);
    });
}

}  // namespace

void leaveTeam(Node& window, const std::string& team, const std::string& step, Outcome ended) {
    AwaitedWrite::start(window, removal(step, team, UserID), [&window, team, ended = std::move(ended)](bool done) {
        if (!done) return ended(false);
        CheckUserLeaveResponse(window, team, ended);
    });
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
