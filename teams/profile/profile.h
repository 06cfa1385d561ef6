#pragma once

#include "teams/membership/awaited_write.h"

// How the player appears to others.
struct Profile {
    std::string name;
    int avatar = 0;
    int frame = 0;
};

// Whether the player's record holds just this.
bool isSaved(const Profile&);
// The name also goes into the team's list of members.
void saveProfile(Node& window, const Profile&, Outcome);
