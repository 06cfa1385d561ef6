#pragma once

// From the second day on, the day's first launch starts an hour of unlimited hearts. The caller flushes.
void giveWelcomeHearts();
// True once after that, for the map to say so while the hour lasts.
bool takeWelcomeOccasion();
