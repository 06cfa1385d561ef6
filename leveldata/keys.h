#pragma once

// Keys open trucks. A level gives its key once it has more stars than its key index.

bool hasKeyOfLevel(int truck, int level);
int getAchiveKeysOfTruck(int truck);
int getAchiveKeysOfAllTruck();
int getAchiveKeysUpToTruck(int truck);  // in play order, this truck included
int getTotalKeysOfUnlockTruck();        // what the unlocked trucks have to give
int getRequiredKeysToUnlock(int truck);

// Where the player goes on: on the farthest level until it is won, then on the first that still hides its key, then on
// the first without all its stars, then on the first with an extra shift.
int getLevelToPlay(int truck);

// Once, for players from before the trucks were rebuilt: what they had unlocked counts as finished in its new form.
void checkKeyForOldUser();
