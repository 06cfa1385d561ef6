#pragma once

// The upgrade levels of each truck's kitchen items.

int getItemLevel(int truck, int item);  // below 1: not owned yet
void setItemLevel(int truck, int item, int level);

// The level of the truck that the player must reach before an upgrade is offered: the item's first one at the level set
// here, each further one three levels later.
int getItemUnlockLevel(int truck, int item, int upgrade);
void setItemUnlockLevel(int truck, int item, int level);
