#pragma once

#include "events/gifts.h"

#include <array>
#include <vector>

// The ice-cream event: once the player has pressed Start, some customers bring a flower. Five gift boxes open one
// after the other at these scores, and each adds to the ice cream.
inline constexpr std::array BPEventFlowerTarget{10, 50, 200, 400, 800};
inline constexpr int iceCreamBoxes = BPEventFlowerTarget.size();

bool isIceCreamStarted();
void startIceCream();
bool customersBringFlowers();

int BPEventGetScore();
void BPEventSetScore(int flowers);  // adds them
// Adds those of the level that was just won. Returns how many they were.
int creditLevelFlowers();

int BPEventIsGiftCollected();  // how many boxes are open
bool isNextIceCreamBoxReady();
bool isIceCreamDone();
// Counts the next box and grants its gifts as one. Nothing while it isn't ready.
std::vector<Gift> openNextIceCreamBox();

void BPEventResetValues();
void activateBPEvent();
