#pragma once

#include "events/gifts.h"

#include <array>

// The dice board: won levels bring tokens, ten tokens a roll of two dice, and the marker collects what lies where it
// lands. Its squares are a loop from 1 to 24; the four corners hold the keys of the chest in the middle.
constexpr int boardSquares = 24;
constexpr int chestKeys = 4;
constexpr int tokensPerRoll = 10;

// What a square can be dealt: the gift code and the amount at one index of these lists.
inline constexpr std::array<int, 15> RDEventRewardList{
    gift::extraCustomers, gift::extraTime,  gift::extraChance, gift::instaCook, gift::noBurn,
    gift::doubleCoins,    gift::instaServe, gift::magicServe,  gift::candy,     gift::diamonds,
    gift::coins,          gift::diamonds,   gift::coins,       gift::diamonds,  gift::coins};
inline std::array<int, RDEventRewardList.size()> RDEventRewardValue{};
Gift boardReward(int index);

int RD_GetEarnToken();
void RD_SetEarnToken(int more);  // adds
void RD_DECEarnToken();          // the price of a roll
bool canRollDice();

int RD_GETPlayerPos();
void RD_INCPlayerPos(int steps);
int squareAfter(int square, int steps);

enum class SquareHolds { Nothing, Reward, Surprise, Key };
SquareHolds whatSquareHolds(int square);
int RD_GetRewardsInBox(int square);  // an index of the lists; -1 before the deal, 100 once collected
bool RD_GetIsRewardCollected(int square);
void RD_SetRewardCollected(int square);
int GetMiddleKeyCollected();

void RDEventResetValues();  // no square is dealt, and the marker stands on the first
// Draws the amounts of diamonds and coins anew, and deals the squares that aren't.
void RD_SETRandomRewards();
// A run of the event begins: a fresh board, and three rolls for a player without tokens.
void startDiceBoard();
