#include "foundation/progress/timers.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/progress/currencies.h"

#include <algorithm>
#include <ctime>
#include <limits>

namespace {

constexpr int secondsPerHeart = 1800;
// No countdown is nearly as long, and it still fits an int with room to spare.
constexpr double longest = 1'000'000'000;

std::string keyOf(const char* part, int slot) { return formatted("SaveTimerSaved%s%d", part, slot); }

// A slot without a time stamp, from an early version or after 2038, has only its local date.
std::time_t dateOf(int slot) {
    const auto part = [slot](const char* name) { return settings().getInt(keyOf(name, slot)); };
    std::tm date{};
    date.tm_year = part("Year");
    date.tm_mon = part("Month");
    date.tm_mday = part("MonthOfTheDay");
    date.tm_hour = part("Hour");
    date.tm_min = part("Min");
    date.tm_sec = part("Sec");
    date.tm_isdst = -1;
    return std::mktime(&date);
}

std::time_t startOf(int slot) {
    const int stamp = settings().getInt(keyOf("TimeStamp", slot));
    return stamp > 0 ? stamp : dateOf(slot);
}

void start(int slot, std::time_t now = wallClock()) {
    const std::tm date = localTime(now);
    const bool fits = now <= std::numeric_limits<int>::max();
    settings().setInt(keyOf("Year", slot), date.tm_year);
    settings().setInt(keyOf("Month", slot), date.tm_mon);
    settings().setInt(keyOf("MonthOfTheDay", slot), date.tm_mday);
    settings().setInt(keyOf("Hour", slot), date.tm_hour);
    settings().setInt(keyOf("Min", slot), date.tm_min);
    settings().setInt(keyOf("Sec", slot), date.tm_sec);
    settings().setInt(keyOf("TimeStamp", slot), fits ? static_cast<int>(now) : 0);
    settings().flush();
}

}  // namespace

void SaveTimeCommon(int slot, int secondsAgo) {
    const OneFlush together;
    start(slot, wallClock() - secondsAgo);
    setTimerStatus(slot, true);
}

double getSavedTimeCommon(int slot) {
    const double elapsed = std::difftime(wallClock(), startOf(slot));
    if (elapsed >= 0) return std::min(elapsed, longest);
    start(slot);
    return 0;
}

bool getTimerStatus(int slot) { return settings().getBool(formatted("isTimerShow_%d", slot)); }

void setTimerStatus(int slot, bool running) {
    settings().setBool(formatted("isTimerShow_%d", slot), running);
    settings().flush();
}

double timeLeft(int slot, double length) {
    if (!getTimerStatus(slot)) return 0;
    const double left = length - getSavedTimeCommon(slot);
    if (left <= 0) setTimerStatus(slot, false);
    return std::max(left, 0.0);
}

double unlimitedHeartsLeft() { return std::max(timeLeft(unlimitedHeartsSlot, 1800), timeLeft(dailyHeartsSlot, 3600)); }
bool hasUnlimitedHearts() { return getTimerStatus(unlimitedHeartsSlot) || getTimerStatus(dailyHeartsSlot); }

float InitEnergyTimer() {
    if (getHearts() == mostHearts) return 0;
    const double elapsed = getSavedTimeCommon(heartRefillSlot);
    if (elapsed < secondsPerHeart) return static_cast<float>(secondsPerHeart - elapsed);
    const OneFlush together;
    INCHearts(static_cast<int>(elapsed / secondsPerHeart));
    start(heartRefillSlot);
    return secondsPerHeart;
}

bool isNewDay(const std::string& key) {
    const int today = localTime(wallClock()).tm_mday;
    if (settings().getInt(key) == today) return false;
    settings().setInt(key, today);
    return true;
}

void SetVideoTime(const std::string& name, int minutesBack, int secondsBack) {
    const std::tm now = localTime(wallClock());
    const auto save = [&name](const char* part, int value) { settings().setInt(name + "_TimerSaved" + part, value); };
    save("Month", now.tm_mon);
    save("MonthOfTheDay", now.tm_mday);
    save("Hour", now.tm_hour);
    save("Min", now.tm_min - std::max(minutesBack, 0));
    save("Sec", now.tm_sec - std::max(secondsBack, 0));
    settings().flush();
}
