/*
 * Turns the text records in LBUserDetailsNew and LBTeamDetailsNew into typed players and teams.
 * Each lookup builds its result anew from those maps, so it doesn't follow later changes, and
 * changing it alters no record. The player's own team is found in two steps, from UserID to the
 * player's record and from there to the team.
 */
#include "cloud/players_and_teams.h"

#include "foundation/globals.h"

#include <algorithm>

namespace {

PlayerRecord readPlayer(const std::string& id, const Record& record) {
    PlayerRecord player{.id = id,
                        .name = fieldOf(record, "DisplayName"),
                        .country = fieldOf(record, "Country"),
                        .team = fieldOf(record, "TeamID"),
                        .level = countIn(record, "ReachLevel"),
                        .trucks = countIn(record, "ReachTruck"),
                        .avatar = countIn(record, "AvtarPic"),
                        .frame = countIn(record, "AvtarFrame"),
                        .leagueGroup = countIn(record, "LeagueGroup"),
                        .leagueRunning = countIn(record, "LeagueRunning"),
                        .leagueReach = countIn(record, "LeagueReach"),
                        .leagueMonth = countIn(record, "LeagueMonth"),
                        .leagueBoxes = fieldOf(record, "LeagueBoxes")};
    if (player.name.empty()) player.name = "Player";
    // "0" means no team. An id without a team record is cleared as well, so a player's team stays
    // empty until that record is there.
    if (player.team == "0" || !LBTeamDetailsNew.contains(player.team)) player.team.clear();
    // The latest result comes first: "3" and "5,2" give "3,5,2". Two empty fields still leave a
    // comma, so whoever splits this has to expect empty parts.
    player.leagueResults = fieldOf(record, "LeagueResult") + "," + fieldOf(record, "EarlierLeagueResults");
    // Leagues count from 1 and the array from 0, so the first score is that of league 1.
    for (int league = 1; int& score : player.leagueScores) score = countIn(record, leagueScoreField(league++));
    return player;
}

TeamRecord readTeam(const std::string& id, const Record& record) {
    // Only the exact text "Private" in "TeamType" makes a team private; anything else leaves it
    // open.
    return {.id = id,
            .name = fieldOf(record, "TeamName"),
            .description = fieldOf(record, "TeamDESC"),
            .isPrivate = fieldOf(record, "TeamType") == "Private",
            .icon = countIn(record, "TeamIcon"),
            .requiredLevel = countIn(record, "RequiredLevel"),
            .helps = countIn(record, "Help"),
            .members = getTeamMember(record),
            .requests = readRequests(fieldOf(record, "TeamRequest"))};
}

}  // namespace

bool TeamRecord::hasMember(const std::string& user) const { return std::ranges::count(members, user) > 0; }

std::optional<PlayerRecord> findPlayer(const std::string& id) {
    const auto found = LBUserDetailsNew.find(id);
    if (found == LBUserDetailsNew.end()) return std::nullopt;
    return readPlayer(id, found->second);
}

std::optional<TeamRecord> findTeam(const std::string& id) {
    const auto found = LBTeamDetailsNew.find(id);
    if (found == LBTeamDetailsNew.end()) return std::nullopt;
    return readTeam(id, found->second);
}

std::optional<PlayerRecord> ownRecord() { return findPlayer(UserID); }

std::optional<TeamRecord> ownTeam() {
    const auto player = ownRecord();
    // Nothing without an own record. A team that readPlayer() has cleared is looked up under the
    // empty id.
    return player ? findTeam(player->team) : std::nullopt;
}

// Converts every record on each call, in the order of the map and not by rank, so a caller does
// better to keep the result than to ask again in a loop.
std::vector<PlayerRecord> allPlayers() {
    std::vector<PlayerRecord> players;
    for (const auto& [id, record] : LBUserDetailsNew) players.push_back(readPlayer(id, record));
    return players;
}

std::vector<TeamRecord> allTeams() {
    std::vector<TeamRecord> teams;
    for (const auto& [id, record] : LBTeamDetailsNew) teams.push_back(readTeam(id, record));
    return teams;
}
