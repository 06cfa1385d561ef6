#pragma once

#include <array>
#include <string>

// The boosters that last for a whole level: no burning, instant cooking, double coins.
inline constexpr std::array lastingBoosters{5002, 5003, 5008};

// The boosters that the player holds, by id: 5000 to 5009.

int getBooster(int id);
// Lollipops (5004) beyond the lollipop storage are lost.
void addBooster(int id, int n);
void decBooster(int id, int n);

// Which ones the player picked for the level about to start.
bool getBoosterSelectedFromStartUp(int id);
void setBoosterSelectedFromStartUp(int id, bool selected);
void resetAllBoosterSelectedFromStartUp();

// The picture of a booster, or of coins (2626), diamonds (2627) and unlimited hearts (5010). Empty for anything else.
std::string getBoosterImage(int code);
// The large one; unlimited hearts have none.
std::string getBoostBIGImageName(int code);

// Extra coins for a combo of so many dishes.
int getComboPrice(int dishes);
