#pragma once

#include "cloud/documents.h"
#include "teams/membership/awaited_write.h"

std::string ownTeamId();  // empty without a team
bool isUserMemberOfTeam(const std::string& player);

bool isTeamFull(const std::string& team, int onTheirWay = 0);  // counting those whom its record doesn't show yet
bool takesAnybody(const std::string& team);                    // the others have to be asked
// Why the player can't join it as it is now; empty when nothing stands in the way.
std::string refusalOf(const std::string& team);

// For a player without a team. `step` names the counter that is awaited.
void joinTeam(Node& window, const std::string& team, const std::string& step, Outcome);

bool hasAskedToJoin(const std::string& team);
void askToJoin(const std::string& team);

// Those who wait for the player's answer. Only a leader has any.
Texts joinRequests();
void admit(const std::string& asker);
void dropJoinRequests(const Texts& askers);
