#pragma once

#include <string>
#include <vector>

// One row of the friend list that the map, the level screen and the results show.
struct FriendData {
    std::string id;
    std::string firstName;
    std::string lastName;
    std::string name;
    std::string photoUrl;
    bool isSelf = false;  // the player's own row, and the rival chef's
    int score = 0;        // in the level that is shown
    int reachValue = 0;   // friends with the same value stand together on the map
};

// The player, the rival chef, then the friends as the app listed them. Empty while nobody is signed in.
inline std::vector<FriendData> FriendDetails;
