#pragma once

#include "cloud/records.h"

#include <array>
#include <optional>

// The records as screens read them. Other players wrote them, so nothing is taken on trust: a missing text is empty,
// and a number that is missing, negative or nonsense is 0. Whether a number fits a table is for its reader to check.

struct PlayerRecord {
    std::string id;
    std::string name;  // "Player" without one
    std::string country;
    std::string team;  // empty without one, also when the record names a team that doesn't exist
    int level = 0;
    int trucks = 0;
    int avatar = 0;
    int frame = 0;
    int leagueGroup = 0;
    int leagueRunning = 0;
    int leagueReach = 0;
    int leagueMonth = 0;                // of the last tournament that was joined, as 202401; older games write none
    std::array<int, 5> leagueScores{};  // of the leagues 1 to 5
    std::string leagueBoxes;            // how many are open, and of which month (tournament/entry.cpp)
    std::string leagueResults;          // of the last tournaments that were settled
};

struct TeamRecord {
    std::string id;  // also its leader's
    std::string name;
    std::string description;
    bool isPrivate = false;
    int icon = 0;
    int requiredLevel = 0;
    int helps = 0;
    Texts members;   // ids, in order; not all of them need have a record
    Texts requests;  // ids of those who ask to join

    bool hasMember(const std::string& user) const;
};

std::optional<PlayerRecord> findPlayer(const std::string& id);
std::optional<TeamRecord> findTeam(const std::string& id);
std::optional<PlayerRecord> ownRecord();
std::optional<TeamRecord> ownTeam();

// In the order of their ids, which is the same on every device.
std::vector<PlayerRecord> allPlayers();
std::vector<TeamRecord> allTeams();
