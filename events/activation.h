#pragma once

// Starts, and starts anew, every event that the player's trucks have earned. The map does so whenever it is entered.
void activateEvents();

// Whether something waits there to be collected.
bool isEventExclamation(int id);
