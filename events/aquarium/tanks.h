#pragma once

class Node;

// The aquarium's scenery: stacks of pictures with bubbles, water and swimming fish between them.
void addBoardTanks(Node*);  // five, one for each kind of item
void addStartTank(Node*);
