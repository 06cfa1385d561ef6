#pragma once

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
// For a founding whose end nobody saw, as when the game was closed. Only while the records are known.
void settleFounding();
