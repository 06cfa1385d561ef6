#pragma once

#include "engine/node.h"
#include "teams/friend_data.h"

// The player, the rival chef and the friends with their best scores in a level, the highest first.
std::vector<FriendData> friendsByScore(int truck, int level, int subLevel);
// The friends who have come as far as this truck, and no further.
std::vector<FriendData> friendsAt(int truck);

void addFriendPicture(Node* parent, const FriendData&, Vec2 at, float size);
