#pragma once

#include <string>

// The maker has five lollipops ready every four hours. Each video takes two hours off the wait.
constexpr int lollipopsMade = 5;
constexpr int lollipopMakingSeconds = 4 * 3600;
constexpr int lollipopVideoHours = 2;

double lollipopTimeLeft();  // 0 when they are ready
// Those that don't fit into the storage are lost. The maker starts again.
void collectLollipops();
void speedUpLollipops();

// For the map: the time left, or "Collect".
std::string lollipopClock();
