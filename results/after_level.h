#pragma once

class MSSprite;

// What follows a level, however it ended.

// The player goes on with this level of the truck: on the map, where levels are chosen.
void goToLevel(int level);

// A level that was lost or given up costs a heart, and the one shown breaks; not while the player has unlimited ones.
// Returns the seconds that it takes.
float loseHeart(MSSprite* shown);
