#pragma once

#include <string>

// Countdowns that go on while the game is closed. Each has a numbered slot that remembers when it was started; its
// owner knows how long it lasts and ends it.

constexpr int unlimitedHeartsSlot = 1;
constexpr int heartRefillSlot = 2;
constexpr int spinVideoSlot = 3;  // until the lucky spin offers a video again
constexpr int lollipopSlot = 4;
constexpr int askForHeartSlot = 7;  // until the team may be asked again
constexpr int dailyHeartsSlot = 8;  // the day's free unlimited hearts
constexpr int signatureDishSlot = 20, tournamentSlot = 22, iceCreamSlot = 23, diceBoardSlot = 24, aquariumSlot = 25;
constexpr int carnivalVideoSlot = 40, carnivalButtonSlot = 41;

void SaveTimeCommon(int slot, int secondsAgo = 0);  // starts it
// Seconds since the start. When the clock was set back behind it, the slot starts anew.
double getSavedTimeCommon(int slot);
bool getTimerStatus(int slot);
void setTimerStatus(int slot, bool running);
// Seconds that a slot of this length goes on; ends it when its time is over.
double timeLeft(int slot, double length);
double dailyHeartsLeft();
double unlimitedHeartsLeft();  // of any kind
// They only end when somebody asks how long they last, as the map does: so they outlast a level that began with them.
bool hasUnlimitedHearts();

// Hands out the hearts that have grown back. Returns the seconds until the next one, 0 when there is no room for more.
float InitEnergyTimer();

// Whether this is the first time today that somebody asks under this key. The caller flushes.
bool isNewDay(const std::string& key);
// Until isNewDay says so again: 0 when it would now, and 2 when the clock was put back over midnight since.
int midnightsToNewDay(const std::string& key);
// Whether the last time was yesterday.
bool wasLastAskedYesterday(const std::string& key);

// Remembers the time of day under a name; -1 takes nothing off.
void SetVideoTime(const std::string& name, int minutesBack, int secondsBack);
