#pragma once

// Enters every truck of the game, in play order.
void addAllTrucks();
