#pragma once

#include "cloud/documents.h"
#include "engine/node.h"

// Team mates help each other with hearts: one asks in the chat, the others give, and the gifts wait in the mailbox.

// False, after the player has been told why, unless they are online and in a team.
bool checkCanPost(Node* window);

double secondsUntilNextRequest();  // 0 when the player may ask
void askForHearts();

constexpr int coinsForHelp = 500;
// One of the player's hearts goes, and the coins fly from the button.
void giveHeart(const std::string& asker, const std::string& request, Node* button, Node* window);

// Asks the app for the player's gifts; they come a little later.
void fetchGifts();
// Where a gift has come again although its heart was taken, the app is told once more.
void confirmTakenGifts();
Texts waitingGifts();  // their keys in LBTChatHeartRequest
bool hasRoomForHeart();
// The heart flies from the button, if that gift is still waiting.
void acceptGift(const std::string& key, Node* button, Node* window);
