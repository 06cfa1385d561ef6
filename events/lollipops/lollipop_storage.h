#pragma once

#include <string>

// The player can keep only so many lollipops. The storage has a level, from 1, and diamonds raise it.
constexpr int lollipopsPerLevel = 5;

int getHowManyTimeUpgradeCandyStorage();  // the level
int getCandyStorage();                    // how many it holds
int lollipopRoom();                       // how many more
std::string lollipopStockText();          // 3 / 5
int getCandyUpgradeDiamond();
void INCCandyStorage(int levels);
void DECCandyStorage(int levels);
