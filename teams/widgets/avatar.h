#pragma once

#include "engine/node.h"
#include "engine/pictures.h"

#include <string>

// A player's picture in its frame, `size` points wide and high, with its middle at `at`. Somebody without a record has
// the first picture and the first frame.
Node* createAvatar(Node* parent, const std::string& player, Vec2 at, float size = 70);

// The photo that the app has downloaded, which takes the place of the first picture. Empty when there is none.
Picture photoOf(const std::string& player);

constexpr int avatarCount = 12;
constexpr int avatarFrameCount = 15;
constexpr int badgeCount = 42;
constexpr int noTeamBadge = 500;
std::string avatarPicture(int number);
std::string avatarFramePicture(int number);
std::string badgePicture(int number);
