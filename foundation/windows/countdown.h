#pragma once

#include "foundation/windows/labels.h"

#include <functional>
#include <string>

// The ways in which the game writes a time that is left.
std::string minutesAndSeconds(double seconds);       // 29:59
std::string hoursMinutesAndSeconds(double seconds);  // 03:59:59
std::string daysOrHours(double seconds);             // 5d 23h, and on the last day 23:59

double secondsToMidnight();
double secondsToNewDay(const std::string& key);  // 0 when isNewDay would say so now

// A label that keeps telling how long something will still take, and shows `over` when no time is left.
Text* writeCountdown(Node* parent, Vec2 position, const TextLook&, std::function<double()> secondsLeft,
                     std::string (*format)(double seconds), const std::string& over = "");
