#pragma once

#include <string>

// A purchase on its way from the app's store to the till. The store reports it while the game stands still behind its
// sheet, maybe never to run again; so it doesn't wait in memory as other reports do, but as a note in the settings.

// On the game's thread: from now on there are settings to keep them in. Those of the last launch count again.
void acceptPurchases();

// From any thread. Answers whether the purchase is kept; its flag is then set at the start of the next step, be that in
// the next launch.
bool keepPurchase(const std::string& flag);

// How many purchases the flag stands for. The second also clears it.
int purchasesOf(const std::string& flag);
int takePurchases(const std::string& flag);
