#pragma once

class Node;

// A pan that tosses its food twice; the second time it all flies away, and the game's name lands in its place.
void addTossingPan(Node& overlay);
