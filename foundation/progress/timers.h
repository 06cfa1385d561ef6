#pragma once

#include <string>

// Countdowns that go on while the game is closed. Each has a numbered slot that remembers when it was started; its
// owner knows how long it lasts and ends it.

constexpr int unlimitedHeartsSlot = 1;
constexpr int heartRefillSlot = 2;
constexpr int spinVideoSlot = 3;    // until the lucky spin offers a video again
constexpr int dailyHeartsSlot = 8;  // the day's free unlimited hearts

void SaveTimeCommon(int slot);  // starts it now
// Seconds since the start. When the clock was set back behind it, the slot starts anew.
double getSavedTimeCommon(int slot);
bool getTimerStatus(int slot);
void setTimerStatus(int slot, bool running);

// Hands out the hearts that have grown back. Returns the seconds until the next one, 0 when there is no room for more.
float InitEnergyTimer();

// Whether this is the first time today that somebody asks under this key. The caller flushes.
bool isNewDay(const std::string& key);

// Remembers the time of day under a name; -1 takes nothing off.
void SetVideoTime(const std::string& name, int minutesBack, int secondsBack);
