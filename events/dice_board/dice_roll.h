#pragma once

#include "events/dice_board/dice_board.h"

#include <array>
#include <vector>

// What a roll of the dice has done. The board then only plays it back.
struct DiceRoll {
    std::array<int, 2> dice{};
    int from = 1;
    int to = 1;
    SquareHolds found = SquareHolds::Nothing;
    Gift gift;  // of a reward or a surprise
};

// Takes the tokens, moves the marker, and pays what lies where it lands: all at once.
DiceRoll settleRoll(int firstDie, int secondDie);

// The five rewards in the chest, drawn when the board opens.
std::vector<Gift> drawChestGifts();
// When the chest opens, the running events put in what they collect.
void addEventGiftsTo(std::vector<Gift>& chest);
// For all four keys: pays the gifts and deals the board anew.
void claimChest(const std::vector<Gift>&);
