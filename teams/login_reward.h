#pragma once

// What a player gets for signing in, once: from the invitation or, where that never showed, as a gift on the map.

constexpr int loginCoins = 200;
constexpr int loginDiamonds = 5;

bool isLoginRewardPaid();
// False when it was paid before.
bool payLoginReward();
// Pays the gift that a sign-in has left for the map. True when there is one to show.
bool CheckLoginReward();
