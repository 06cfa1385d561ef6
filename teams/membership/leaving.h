#pragma once

#include "teams/membership/awaited_write.h"

// Takes the player out of the team, then puts its record in order: an empty team is deleted, and one that has lost its
// leader is founded again under its best member, since a team has its leader's id. `step` names the first counter that
// is awaited. When the outcome is a failure the player may be out all the same: ownTeamId() tells.
void leaveTeam(Node& window, const std::string& team, const std::string& step, Outcome);

// Finishes what a lost line or a closed game has left half done in the teams that have to do with the player: one that
// lacks its leader gets a new one or goes, and a player who is only half in a team is taken out. The records alone tell
// what is to do. When that is nothing, the outcome comes at once; otherwise it takes some seconds, since what looks cut
// short may still be on its way.
void mendTeams(Node& window, const Outcome&);

// By the leader.
void removeMember(Node& window, const std::string& member, Outcome);
