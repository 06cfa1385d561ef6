/*
 * Ranks players by level, and teams by their members' levels together or by their stated size. The
 * numbers are read from the global records at the time of the call, and exchangeSort() alone
 * decides the order.
 */
#include "teams/rankings/ranking.h"

#include "foundation/globals.h"
#include "foundation/progress/sums.h"

#include <algorithm>

namespace {

int levelOf(const std::string& player) { return countIn(LBUserDetailsNew, player, "ReachLevel"); }

// Changes A to Z and leaves the bytes of other alphabets as they are, so a search ignores case for
// those letters alone.
std::string lowerCase(std::string text) {
    for (char& letter : text) {
        if (letter >= 'A' && letter <= 'Z') letter = static_cast<char>(letter - 'A' + 'a');
    }
    return text;
}

}  // namespace

// Swaps pointers, so an entry is copied once, when its place is final. Ties can turn round: a with
// 5, b with 5 and c with 9 come out as c, b, a, since c changes places with a.
Ranking exchangeSort(const Ranking& entries) {
    std::vector<const Ranked*> order;  // a thousand players make up to half a million swaps
    for (const Ranked& entry : entries) order.push_back(&entry);
    Ranking sorted;
    for (auto place = order.begin(); place != order.end(); ++place) {
        for (auto later = place + 1; later != order.end(); ++later) {
            if ((*later)->score > (*place)->score) std::iter_swap(place, later);
        }
        sorted.push_back(**place);
    }
    return sorted;
}

Ranking rankedByLevel(const Texts& players) {
    Ranking entries;
    for (const auto& id : players) entries.push_back({id, levelOf(id)});
    return exchangeSort(entries);
}

int teamScore(const Texts& members) {
    int score = 0;
    for (const auto& id : members) score = sumOf(score, levelOf(id));
    return score;
}

Ranking TopUserList() {
    Texts players;
    for (const auto& [id, record] : LBUserDetailsNew) players.push_back(id);
    return rankedByLevel(players);
}

Ranking TopTeamList() {
    Ranking entries;
    for (const TeamRecord& team : allTeams()) entries.push_back({team.id, teamScore(team.members)});
    return exchangeSort(entries);
}

Ranking teamsNamed(const std::string& part) {
    const std::string wanted = lowerCase(part);
    Ranking found;
    for (const TeamRecord& team : allTeams()) {
        if (lowerCase(team.name).find(wanted) != std::string::npos) found.push_back({team.id, memberCount(team.id)});
    }
    found = exchangeSort(found);
    // A team's record has its members' ids among its keys. The player's own team goes after the
    // sort, since leaving it out earlier could change how ties fall.
    std::erase_if(found, [](const Ranked& team) { return LBTeamDetailsNew.at(team.id).contains(UserID); });
    return found;
}

int memberCount(const std::string& team) { return countIn(LBTeamDetailsNew, team, "Member"); }
