#pragma once

#include <vector>

// A run of pick-a-plate: round after round the player opens one of four plates and keeps what it holds, until they
// leave with all of it or an empty plate takes all of it. Nothing is theirs before the claim, and no run outlives its
// popup.
constexpr int platesJackpotRound = 40;  // reaching it ends the run
constexpr int platesEntryPrice = 50;    // diamonds, when the day's free play is gone

// The gift codes of this run, in the order in which they first came.
inline std::vector<int> PPEventGlobalRewardList;

void activatePPEvent();
bool isPlatesFreePlayAvailable();
void PPEventFreePlayEnable(bool available);
// The free play of today: the launch brings it, or the date that changes while the game goes on. Never both.
void renewPlatesFreePlay();
double secondsToPlatesFreePlay();  // to the next one

void PPEventResetValues();  // a new run
int PPEventGetLevel();      // the round, from 1
void PPEventINCLevel();
int PPEventGetGiftCollected(int code);
void PPEventINCGiftCollected(int code, int amount);
std::vector<int> PPEventGetTotalGift();  // the codes, rising

// Going on after an empty plate costs diamonds or, once in a run, a video.
int platesContinuePrice();
bool isPlatesVideoAvailable();
void usePlatesVideo();

// Pays all that was collected, once.
void claimPlateGifts();
