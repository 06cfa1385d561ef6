/*
 * Turns seconds into the texts of countdowns and works out how long it is until a local midnight.
 * The formatters share one rounding, so they agree on the same input. writeCountdown asks for the
 * time anew at each refresh, and keeps no clock of its own.
 */
#include "foundation/windows/countdown.h"

#include "engine/system.h"
#include "foundation/progress/timers.h"
#include "foundation/translation.h"

#include <algorithm>

namespace {

constexpr int minute = 60, hour = 60 * minute, day = 24 * hour;

// Drops the fraction, so 59.9 gives 59. Negative times become 0, and the upper limit keeps the
// cast within the range of int.
int whole(double seconds) { return static_cast<int>(std::clamp(seconds, 0.0, 1e9)); }

}  // namespace

std::string minutesAndSeconds(double seconds) {
    const int left = whole(seconds);
    // Minutes don't roll over into hours: 3600 s gives 60:00.
    return formatted("%.2d:%.2d", left / minute, left % minute);
}

std::string hoursMinutesAndSeconds(double seconds) {
    const int left = whole(seconds);
    return formatted("%.2d:%.2d:%.2d", left / hour, left % hour / minute, left % minute);
}

std::string daysOrHours(double seconds) {
    const int left = whole(seconds);
    if (left >= day) return formatted("%dd %dh", left / day, left % day / hour);
    return formatted("%.2d:%.2d", left / hour, left % hour / minute);
}

double secondsToMidnight() {
    const std::tm now = localTime(wallClock());
    // At 00:00:00 this is a whole day, 86400, and not 0.
    return day - (now.tm_hour * hour + now.tm_min * minute + now.tm_sec);
}

double secondsToNewDay(const std::string& key) {
    const int midnights = midnightsToNewDay(key);
    // The first midnight is part of a day away, the others whole days: at 22:00 with 3 midnights
    // to go it is 7200 + 2 * 86400 = 180000 s.
    return midnights == 0 ? 0 : secondsToMidnight() + (midnights - 1) * day;
}

Text* writeCountdown(Node* parent, Vec2 position, const TextLook& look, std::function<double()> secondsLeft,
                     std::string (*format)(double), const std::string& over) {
    return writeLiveText(parent, position, look, [secondsLeft = std::move(secondsLeft), format, over] {
        const double left = secondsLeft();
        return left > 0 ? format(left) : MultiLanguage(over);
    });
}
