#pragma once

#include <string>

// What happens behind the splash picture, in this order.

// The pictures that every screen uses, the volumes, and a new player's first belongings.
void InitDefaultConfiguration();
// Makes the saved progress ready for this launch. Works once, however often it is called.
void LoadCommonPlists();
void loadTranslations();

// To a new player, and to an account that is new on a device where another one has played.
void giveFirstBelongings();
// Files in this folder come before those of the app's package, also when the app brings it only while the game runs.
void mountPackage(const std::string& folder);
