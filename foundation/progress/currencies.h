#pragma once

// The player's coins, diamonds, tools and hearts. A change is saved before the function returns, and no balance goes
// below nothing. Tools are kept and saved for later: nothing in the game costs or pays them.

int getCoin();
int getDiamond();
int getHearts();
constexpr int mostHearts = 5;

void INCCoin(int n);
void INCDiamond(int n);
void INCTools(int n);
void INCHearts(int n);

void DECCoin(int n);
void DECDiamond(int n);
void DECTools(int n);
// Takes nothing while the player has unlimited hearts, unless `forced`: a heart given to somebody else.
void DECHearts(int n, bool forced = false);

// How much more was spent than earned since the cloud last heard of the balance (foundation/progress/balances.h).
int getPurchaseCoin();
int getPurchaseDiamond();
int getPurchaseTools();
void ResetPurchaseCoin();
void ResetPurchaseDiamond();
void ResetPurchaseTools();
