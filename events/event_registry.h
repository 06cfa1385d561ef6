#pragma once

// The side activities of the truck map, by id: 1 signature dish, 2 tournament, 3 delivery box, 4 levels, 5 mini-game,
// 6 ice cream, 7 dice board, 8 pick a plate, 9 aquarium.

// Whether the player knows it already; `withTimer`: and it is running now.
bool isEventActive(int event, bool withTimer);
void setEventActive(int event, bool active);

int BPEventGetScore();  // the flowers of the ice-cream event

// Enters what the foundation needs from here.
void connectEvents();
