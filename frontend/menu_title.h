#pragma once

class Node;

// The game's English name falls into place on the main menu.
void dropMenuTitle(Node& menu);
