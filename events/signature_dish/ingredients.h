#pragma once

#include "events/gifts.h"

#include <vector>

// The four ingredients of the signature dish, from 1. Any other number has none of anything.
constexpr int dishIngredients = 4;

int SDishTotalIngredient(int ingredient);      // how much the dish needs
int getSDEIngredientEarnable(int ingredient);  // what a won level brings
int getSDEIngredientValue(int ingredient);
// Adds, at least what a level brings and at most what is still needed.
void setSDEIngredientValue(int ingredient, int amount);
bool isIngredientFull(int ingredient);

// A full ingredient holds a gift; with all four opened, the dish can be cooked for a last one, which ends the event.
bool isIngredientGiftOpened(int ingredient);
bool isIngredientGiftReady(int ingredient);
bool isAnyIngredientGiftReady();
bool canCookDish();
bool isDishCooked();
// These set their mark and grant their gifts as one. Nothing when it is too early, or done already.
std::vector<Gift> openIngredientGift(int ingredient);
std::vector<Gift> cookDish();

void SDEIngredientValueReset();
void activateSDishEvent();
