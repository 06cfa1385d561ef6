#pragma once

class Node;

// The game's name on the main menu, which falls into place. In other languages than English it is one picture.
void addMenuTitle(Node& menu);
