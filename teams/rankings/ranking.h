#pragma once

#include "cloud/players_and_teams.h"

// A player or a team, with the number by which it is ranked.
struct Ranked {
    std::string id;
    int score = 0;
};
using Ranking = std::vector<Ranked>;

// The highest first. Ties don't keep their order, but every device leaves them in the same one.
Ranking exchangeSort(const Ranking&);

Ranking rankedByLevel(const Texts& players);  // one without a record has level 0
int teamScore(const Texts& members);          // their levels together

Ranking TopUserList();
Ranking TopTeamList();
// The teams of others that have this text in their name, whatever its case, ranked by their number of members.
Ranking teamsNamed(const std::string& part);

int memberCount(const std::string& team);  // as its record states it
