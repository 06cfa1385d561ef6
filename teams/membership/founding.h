#pragma once

#include "cloud/players_and_teams.h"
#include "teams/membership/awaited_write.h"

// What the player decides about a new team. It has its founder's id, and asks for its founder's level.
struct NewTeam {
    std::string name;
    std::string description;
    bool isPrivate = false;
    int badge = 0;
};

constexpr int teamPrice = 5;  // diamonds

// The diamonds fly to the button, and come back if the team doesn't come about.
void foundTeam(Node& window, Node* button, const NewTeam&, Outcome);
// Sees to it that a founding whose end nobody saw has cost its price exactly if it came about: the game may have been
// closed, or the team may have come after the refund. Only while the records are known and no founding is awaited.
void settleFounding();

// What a team is founded with, or founded again, in the order of enum_TeamDetail.
Texts teamValues(const TeamRecord&, const std::string& country, int score);
