/*
 * Measures real time across restarts by saving start times, and tells whether a new day has begun.
 * A numbered slot holds a start time and a running flag; lengths come from the caller, and
 * timeLeft clears the flag once the time is up. Heart refills use a slot's start time without its
 * flag. The daily checks use keys of their own and compare local calendar days, not elapsed hours.
 */
#include "foundation/progress/timers.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/progress/currencies.h"

#include <algorithm>
#include <chrono>
#include <ctime>
#include <limits>

namespace {

using std::chrono::days, std::chrono::sys_days;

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
    // A negative value lets mktime work out whether daylight saving applied on that date.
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
    // A time too large for an int is saved as 0, which sends startOf to the date parts.
    settings().setInt(keyOf("TimeStamp", slot), fits ? static_cast<int>(now) : 0);
    settings().flush();
}

// The local date is held as a plain day count, so differences are whole days even when the clocks
// change.
sys_days today() {
    const std::tm now = localTime(wallClock());
    return std::chrono::year(now.tm_year + 1900) / (now.tm_mon + 1) / now.tm_mday;
}

int dayOfMonth(sys_days day) { return static_cast<int>(unsigned(std::chrono::year_month_day(day).day())); }

std::string dayNumberKey(const std::string& key) { return key + "Number"; }

// The key itself holds the day of the month. That is all that an early version writes: then the number beside it is
// missing, or that of an older day, and the latest such day is meant.
sys_days lastDayOf(const std::string& key) {
    const int saved = settings().getInt(key);
    const sys_days numbered{days(settings().getInt(dayNumberKey(key)))};
    // The number is believed only if it falls on the saved day of the month; otherwise the key was
    // written later without it.
    if (settings().has(dayNumberKey(key)) && dayOfMonth(numbered) == saved) return numbered;
    // One month back isn't enough, since some have no 31st: on 30 May, a saved 31 means 31 March,
    // 60 days ago.
    constexpr days twoMonths{62};
    for (days ago{0}; ago < twoMonths; ++ago) {
        if (dayOfMonth(today() - ago) == saved) return today() - ago;
    }
    // A number that is no day of the month, such as 0, gives 1 January 1970, which counts as long
    // past.
    return {};
}

}  // namespace

void SaveTimeCommon(int slot, int secondsAgo) {
    const OneFlush together;
    // A start in the past shortens the countdown: 600 seconds ago leaves 1200 of 1800.
    start(slot, wallClock() - secondsAgo);
    setTimerStatus(slot, true);
}

double getSavedTimeCommon(int slot) {
    const double elapsed = std::difftime(wallClock(), startOf(slot));
    if (elapsed >= 0) return std::min(elapsed, longest);
    // The start lies in the future when the clock was set back. Counting begins again from now, or
    // the wait would grow by the difference.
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
    // Asking is what ends a timer: the flag stays set until a call finds the time used up.
    if (left <= 0) setTimerStatus(slot, false);
    return std::max(left, 0.0);
}

double dailyHeartsLeft() { return timeLeft(dailyHeartsSlot, 3600); }
// Both timers are asked whichever is longer, so each gets its flag cleared when it runs out.
double unlimitedHeartsLeft() { return std::max(timeLeft(unlimitedHeartsSlot, 1800), dailyHeartsLeft()); }
// Looks at the flags alone. A period that has run out still counts until unlimitedHeartsLeft, or
// another call that clears the flag, has been made.
bool hasUnlimitedHearts() { return getTimerStatus(unlimitedHeartsSlot) || getTimerStatus(dailyHeartsSlot); }

float InitEnergyTimer() {
    if (getHearts() == mostHearts) return 0;
    const double elapsed = getSavedTimeCommon(heartRefillSlot);
    if (elapsed < secondsPerHeart) return static_cast<float>(secondsPerHeart - elapsed);
    const OneFlush together;
    // After 4000 seconds this adds 2 hearts; INCHearts stops at mostHearts. The cap on elapsed
    // time keeps the quotient well within an int.
    INCHearts(static_cast<int>(elapsed / secondsPerHeart));
    start(heartRefillSlot);
    return secondsPerHeart;
}

// True once a day for each key, because asking also saves today. If the saved day is tomorrow,
// nothing is written and that day stands. A second call on the same day writes again, which adds
// the day number where only the day of the month was saved.
bool isNewDay(const std::string& key) {
    const int midnights = midnightsToNewDay(key);
    if (midnights > 1) return false;
    settings().setInt(key, dayOfMonth(today()));
    settings().setInt(dayNumberKey(key), today().time_since_epoch().count());
    return midnights == 0;
}

int midnightsToNewDay(const std::string& key) {
    const sys_days last = lastDayOf(key);
    // 0 means a new day, 1 that today was already used, 2 that the saved day is tomorrow. A saved
    // day further ahead gives 0, so a clock once set far forward doesn't block the key.
    if (last == today()) return 1;
    // A clock that is put right at midnight, and a flight to the west, don't bring the same day twice.
    return last == today() + days(1) ? 2 : 0;
}

// Ask this before isNewDay, which replaces the saved day with today.
bool wasLastAskedYesterday(const std::string& key) { return lastDayOf(key) == today() - days(1); }

void SetVideoTime(const std::string& name, int minutesBack, int secondsBack) {
    const std::tm now = localTime(wallClock());
    const auto save = [&name](const char* part, int value) { settings().setInt(name + "_TimerSaved" + part, value); };
    save("Month", now.tm_mon);
    save("MonthOfTheDay", now.tm_mday);
    save("Hour", now.tm_hour);
    // Nothing is carried into the hour: 10 minutes back from 10:05 saves hour 10 and minute -5.
    // Negative arguments count as 0.
    save("Min", now.tm_min - std::max(minutesBack, 0));
    save("Sec", now.tm_sec - std::max(secondsBack, 0));
    settings().flush();
}
