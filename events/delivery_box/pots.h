#pragma once

#include "events/gifts.h"

#include <vector>

// The four pots of the delivery box, from 1. Each collects chef's tickets until it is full.
constexpr int deliveryPots = 4;
constexpr int DBTargetScore = 200;

int DeliveryBoxScoreGet(int pot);
void DeliveryBoxScoreINC(int pot, int tickets);  // what doesn't fit is lost
void DeliveryBoxResetScore(int pot);
bool isPotFull(int pot);
bool isAnyPotFull();

// Empties a full pot and grants what it holds, as one. Nothing for a pot that isn't full.
std::vector<Gift> openPot(int pot);

void activateDBEvent();
