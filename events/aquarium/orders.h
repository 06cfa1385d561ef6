#pragma once

#include "events/gifts.h"

#include <vector>

// The aquarium: once the player has pressed Play, customers bring five kinds of items, from 1. The player spends them
// on orders; at 10, 20, 40 ... orders served there is a gift.
constexpr int aquariumKinds = 5;

bool isAquariumStarted();
void startAquarium();

int MEventGetItemValue(int kind);
void MEventINCItemValue(int kind, int items);
void MEventDECItemValue(int kind);
bool hasEveryAquariumItem();

// Adds the items of the level that was just won.
void creditLevelAquariumItems();
// How many of each kind that was, for the map to show, once. All 0 after a level that wasn't won.
std::vector<int> takeCreditedAquariumItems();

// An order is one of these, from 0.
constexpr int aquariumCombinations = 13;
int drawAquariumOrder();
const std::vector<int>& kindsOfOrder(int combination);
std::vector<int> kindsMissingFor(int combination);
// Takes its items, counts it and grants any gift, as one. Returns the gifts. Nothing changes while a kind is missing.
std::vector<Gift> serveAquariumOrder(int combination);

int MEventGetOrdersServed();
int MEventGetTotalOrder();  // the count that brings the next gift

void activateMEvent();
