#pragma once

#include "foundation/progress/boosters.h"

#include <array>

// The lucky spin: one turn of the wheel a day is free, and every further one costs a video and five minutes' wait.
struct SpinPrize {
    int item;  // a booster, or diamonds
    int count;
};
// Clockwise from the top.
inline constexpr std::array<SpinPrize, 10> spinPrizes{{
    {diamondsItem, 5},
    {booster::extraCustomers, 2},
    {booster::doubleCoins, 1},
    {booster::instaCook, 1},
    {diamondsItem, 3},
    {booster::instaServe, 1},
    {booster::extraTime, 1},
    {booster::noBurn, 2},
    {booster::instaServe, 1},
    {booster::extraTime, 2},
}};

// What lies under the pointer of a wheel that has turned clockwise by so many segments.
const SpinPrize& prizeAfterTurning(int segments);

enum class Spin { Free, Video };
// Uses the spin up and pays its prize.
void settleSpin(Spin, int segments);

bool isFreeSpinAvailable();
double spinCooldownLeft();  // until a video is offered again

// A player who comes back on the same day is shown the wheel, unless it is cooling down.
bool takeSpinOccasion();
void endSpinOccasion();
