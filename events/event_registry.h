#pragma once

#include <functional>
#include <string>

// The side activities of the truck map. Some last a few days, the others stay once the player has met them.
namespace event {
enum Id { signatureDish = 1, tournament, deliveryBox, levels, miniGame, iceCream, diceBoard, pickPlate, aquarium };
}

// Whether the player knows it already; `withTimer`: and its timer has not been ended.
bool isEventActive(int id, bool withTimer);
void setEventActive(int id, bool active);

int GetEventUnlockTruckNum(int id);  // how many reached trucks bring it
std::string GetEventIconImage(int id);
int eventTimerSlot(int id);  // 0 for one without an end

// Seconds that a timed event still runs. Asking ends one whose time is over, or whose last prize is won.
double eventTimeLeft(int id);

// Starts a timed event afresh, after `reset`, if it isn't running and a further truck was reached since the last look.
// A truck that came while it ran doesn't count.
void startEventIfDue(int id, const std::function<void()>& reset);
// For an event without an end: it is there for good once its truck is reached.
void introduceEventIfDue(int id);
