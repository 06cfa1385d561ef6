#pragma once

// The four ingredients of the signature dish, from 1. Any other number has none of anything.
constexpr int dishIngredients = 4;

int SDishTotalIngredient(int ingredient);      // how much the dish needs
int getSDEIngredientEarnable(int ingredient);  // what a won level brings
int getSDEIngredientValue(int ingredient);
// Adds, at least what a level brings and at most what is still needed.
void setSDEIngredientValue(int ingredient, int amount);
