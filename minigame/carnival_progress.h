#pragma once

#include "events/gifts.h"

#include <array>
#include <vector>

// The food carnival's rules and what is saved of it: fifteen levels, five of which hold a gift. The first play is free;
// every other costs diamonds, or a video once in two hours.

constexpr int MiniGameTotalLevels = 15;
constexpr std::array MiniGameWinRatio{1, 3, 6, 10, 15};  // the levels with a gift
constexpr int carnivalGifts = static_cast<int>(MiniGameWinRatio.size());

inline bool isMiniGameHintRunning = false;  // the next level begins with the tutorial

constexpr int MiniGameLevelCharacters(int level) { return 25 + (3 * (level - 1) + 1) / 2; }
// One for each customer, and one for each of their two wishes.
constexpr int carnivalSeconds(int level) { return 3 * MiniGameLevelCharacters(level); }
constexpr int carnivalPrice(int level) { return 5 * level + 30; }
constexpr float partOfCarnival(int level) { return static_cast<float>(level) / MiniGameTotalLevels; }

void resetCarnivalOnce();
int getMiniGameRunningLevel();  // the one to play
int getCompleteRewardLevel();   // how many gifts were won

bool isCarnivalFree();
void useFreePlay();
void startVideoLock();
double videoLockLeft();  // seconds

struct CarnivalWin {
    int level = 0;
    std::vector<Gift> gifts;  // none between the milestones
};
// Moves the player on to the next level and pays what the running one holds, in one flush.
CarnivalWin winCarnivalLevel();
// Back to the map, which then opens the start popup by itself.
void leaveCarnival();

// How the map shows the carnival. It is asked once for every top bar.
enum class CarnivalOnMap { Absent, Button, ButtonAndPopup };
CarnivalOnMap putCarnivalOnMap();
double carnivalButtonTimeLeft();
