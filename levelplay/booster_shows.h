#pragma once

class Node;

// The moving pictures of the boosters that last for the rest of a level.

void addBoosterShow(Node* tile, int booster);         // on a tile of the pause screen
void addSmallBoosterShow(Node* marker, int booster);  // on the mark at the edge of the running level
