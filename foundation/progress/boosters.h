#pragma once

#include <array>
#include <ranges>
#include <string>

// Saves know the boosters by these ids.
namespace booster {
constexpr int instaServe = 5000;  // serves all who wait
constexpr int calmAll = 5001;     // is never unlocked
constexpr int noBurn = 5002;
constexpr int instaCook = 5003;
constexpr int lollipop = 5004;  // makes one customer patient again
constexpr int extraTime = 5005;
constexpr int extraCustomers = 5006;
constexpr int extraChance = 5007;  // after a broken rule
constexpr int doubleCoins = 5008;
constexpr int magicServe = 5009;  // serves one customer
}  // namespace booster

inline constexpr auto allBoosters = std::views::iota(booster::instaServe, booster::magicServe + 1);
// Those that last for a whole level.
inline constexpr std::array lastingBoosters{booster::noBurn, booster::instaCook, booster::doubleCoins};

// Stores, wheels and pictures know things by their item codes: these, and the boosters' ids.
constexpr int coinsItem = 2626, diamondsItem = 2627, unlimitedHeartsItem = 5010;

// The boosters that the player holds.

std::string boosterBalance(int id);  // its key (foundation/progress/balances.h)
int getBooster(int id);
// Of lollipops only as many as the lollipop storage has room for.
void addBooster(int id, int n);
// All of them, whatever there is room for.
void addPaidBooster(int id, int n);
void decBooster(int id, int n);

// Which ones the player picked for the level about to start.
bool getBoosterSelectedFromStartUp(int id);
void setBoosterSelectedFromStartUp(int id, bool selected);
void resetAllBoosterSelectedFromStartUp();

// The picture of an item code. Empty for anything else.
std::string getBoosterImage(int code);
// The large one; unlimited hearts have none.
std::string getBoostBIGImageName(int code);

// Extra coins for a combo of so many dishes.
int getComboPrice(int dishes);
