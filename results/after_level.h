#pragma once

class MSSprite;

// What follows a level, however it ended.

// A level ends over a kitchen in which the player still taps. For so many seconds these taps press nothing in the
// window that tells it.
inline constexpr float stillTapping = 0.5f;

// The player goes on with this level of the truck: on the map, where levels are chosen.
void goToLevel(int level);

// A level that was lost or given up costs a heart, and the one shown breaks; not while the player has unlimited ones.
// Returns the seconds that it takes.
float loseHeart(MSSprite* shown);
